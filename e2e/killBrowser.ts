import type { BrowserContext } from '@playwright/test'

/** Without a chance to finish anything, as when the battery is empty. */
export async function killBrowser(context: BrowserContext) {
  const browser = context.browser()
  const session = await browser?.newBrowserCDPSession()
  const { processInfo = [] } = (await session?.send('SystemInfo.getProcessInfo')) ?? {}
  const isClosed = new Promise((resolve) => context.once('close', resolve))
  process.kill(processInfo.find(({ type }) => type === 'browser')?.id ?? Number.NaN, 'SIGKILL')
  await isClosed
}
