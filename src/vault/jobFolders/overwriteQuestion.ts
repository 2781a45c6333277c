import { createTarget } from '../../state/createTarget'
import { useNavigation } from '../../state/navigation'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { whenAtRest } from '../../ui/whenAtRest'
import { noteWaitingPaper, type PaperTable } from '../papers/waitingPapers'
import { getSkipOverwriteConfirm, setSkipOverwriteConfirm } from './skipOverwriteConfirm'

/** Files of a record that are to replace what lies in the work folder. */
export type Replacement = {
  table: PaperTable
  id: string
  /** As the user knows it. */
  folder: string
  /** What would be written. */
  state: string
}

/** All that waits for one answer. */
export const overwriteTarget = createTarget<readonly Replacement[]>()

const answers = new Map<string, { isYes: boolean; state: string }>()

const keyOf = ({ table, id }: Pick<Replacement, 'table' | 'id'>) => `${table} ${id}`

/** What the next question is about, once it interrupts nobody. */
let toAsk: readonly Replacement[] = []

const withAll = (known: readonly Replacement[], added: readonly Replacement[]) => [
  ...known.filter((old) => added.every((other) => keyOf(other) !== keyOf(old))),
  ...added,
]

/** What waits for the user has no problem. */
export const countAsked = () => (overwriteTarget.get()?.length ?? 0) + toAsk.length

/** Whoever looks at the next car pauses too. */
const isInEditor = () => useNavigation.getState().activeView === 'main'

async function askAtRest() {
  await whenAtRest(isInEditor)
  overwriteTarget.open(withAll(overwriteTarget.get() ?? [], toAsk))
  toAsk = []
}

function ask(wanted: Replacement) {
  const asked = overwriteTarget.get()
  if (asked) {
    overwriteTarget.open(withAll(asked, [wanted]))
    return
  }
  const isWaiting = toAsk.length > 0
  toAsk = withAll(toAsk, [wanted])
  if (!isWaiting) void askAtRest()
}

/**
 * Whether the files may be written. Nothing while the user is asked: the paper goes on waiting and
 * holds up nobody. A no counts for what would have been written then.
 */
export function mayReplace(wanted: Replacement): boolean | undefined {
  const answer = answers.get(keyOf(wanted))
  if (answer?.isYes) return true
  if (answer?.state === wanted.state) return false
  if (getSkipOverwriteConfirm()) return true
  ask(wanted)
  return undefined
}

/** A yes counts until the files are written. */
export const forgetAnswer = (written: Pick<Replacement, 'table' | 'id'>) =>
  answers.delete(keyOf(written))

/** `skipFromNowOn` updates the folders by itself in future, whatever the answer is this time. */
export async function answerOverwrite(isYes: boolean, skipFromNowOn: boolean) {
  const asked = overwriteTarget.get() ?? []
  overwriteTarget.close()
  if (skipFromNowOn) setSkipOverwriteConfirm(true)
  if (!isYes) {
    const t = currentTexts()
    const text = asked.every(({ table }) => table === 'invoices')
      ? t.autoSaveOverwriteInvoiceSkippedToast
      : t.autoSaveOverwriteSkippedToast
    showToast({ text, tone: 'error' })
  }
  for (const replacement of asked) {
    answers.set(keyOf(replacement), { isYes, state: replacement.state })
    await noteWaitingPaper(replacement.table, replacement.id)
  }
}
