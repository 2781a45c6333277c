import { detectKinds } from '../../src/capture/docImport/documentKinds'
import { readPdfText } from '../../src/capture/docImport/reading/readPdfText'
import { de } from '../../src/locales/de'

const PROFILE = 'vffs-2025'

/** The longest time for which the window would not have answered a click. */
async function watchPauses(work: () => Promise<unknown>) {
  let [longest, last] = [0, performance.now()]
  const note = () => {
    const now = performance.now()
    longest = Math.max(longest, now - last)
    last = now
  }
  const watch = setInterval(note, 1)
  await work()
  clearInterval(watch)
  note()
  return longest
}

async function readAndAnalyze(base64: string) {
  const data = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0))
  const file = new File([data], 'estimate.pdf')
  let outcome = ''
  const pause = await watchPauses(async () => {
    const result = await readPdfText(file)
    outcome = result.ok ? `${result.doc.lines.length} lines` : result.reason
    if (!result.ok) return
    const context = { region: 'CH', profileId: PROFILE, dispatchModel: 'swiss' }
    const money = { fremdAllowed: true, teilePricingAllowed: true }
    for (const { kind } of detectKinds(result.doc, context))
      kind.analyze(result.doc, { t: de.t, profileId: PROFILE, money })
  })
  return { outcome, pause }
}

const works = { readAndAnalyze }
export type Works = typeof works
Object.assign(globalThis, { works })
