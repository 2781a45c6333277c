import { isCodeMissing } from './missingCode'
import { wait } from './wait'

const TRY_AGAIN_MS = 3000

/** The server has a newer release by now, which brings other files: only a page that is loaded anew finds them. */
async function isPageReplaced() {
  const script = document.querySelector<HTMLScriptElement>('script[type=module]')?.src
  if (!script) return false
  const page = await fetch(location.href, { cache: 'no-cache' }).catch(() => undefined)
  return Boolean(page?.ok) && !(await page?.text())?.includes(new URL(script).pathname)
}

/** Code that the screen waits for: where the connection is lost, it comes with the next one. */
export async function loadPatiently<Code>(load: () => Promise<Code>): Promise<Code> {
  for (;;) {
    try {
      return await load()
    } catch (failure) {
      if (!isCodeMissing(failure) || (await isPageReplaced())) throw failure
      console.warn('[app] a part of the program is not here yet', failure)
      await wait(TRY_AGAIN_MS)
    }
  }
}
