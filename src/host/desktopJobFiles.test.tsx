import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { OpenedJobFile } from './jobFileMagic'

type Payload = { bytes: Uint8Array; filename: string; sourcePath?: string }

let open: (payload: Payload) => void

/** A page of the desktop host, each time with fresh modules as after a reload. */
async function loadPage() {
  vi.resetModules()
  const onSubJobOpen = (listener: typeof open) => {
    open = listener
    return () => {}
  }
  vi.stubGlobal('zelvanoHost', { file: { onSubJobOpen } })
  const channel = await import('./desktopJobFiles')
  channel.initDesktopJobFileChannel()
  channel.initDesktopJobFileChannel()
  return channel
}

const jobFile = (filename: string, text = 'PK…') => ({
  bytes: new TextEncoder().encode(text),
  filename,
  sourcePath: `/mail/${filename}`,
})

const nextTask = () => new Promise((resolve) => setTimeout(resolve))

beforeEach(() => {
  sessionStorage.clear()
  vi.spyOn(console, 'warn').mockReturnValue()
})

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

test('files wait for the first listener, also over a reload, and come once', async () => {
  await loadPage()
  open(jobFile('a.zvx'))
  open(jobFile('b.zvx', 'ZELVANO_KEYü'))
  await nextTask()
  const { subscribeDesktopJobFile } = await loadPage()
  const got: OpenedJobFile[] = []
  subscribeDesktopJobFile((file) => got.push(file))
  expect(got).toEqual([])
  await nextTask()
  expect(got).toMatchObject([
    { filename: 'a.zvx', sourcePath: '/mail/a.zvx' },
    { filename: 'b.zvx', sourcePath: '/mail/b.zvx' },
  ])
  expect(await got[1]?.blob.text()).toBe('ZELVANO_KEYü')
  expect(sessionStorage.length).toBe(0)
})

test('a file that is taken while it is being stored is not stored any more', async () => {
  const { subscribeDesktopJobFile } = await loadPage()
  open(jobFile('a.zvx'))
  subscribeDesktopJobFile(() => {})
  await nextTask()
  expect(sessionStorage.length).toBe(0)
})

test('every listener gets a new file, whatever the others do; once they are gone it waits', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { subscribeDesktopJobFile } = await loadPage()
  const listener = vi.fn()
  const endings = [
    subscribeDesktopJobFile(() => {
      throw new Error('no')
    }),
    subscribeDesktopJobFile(listener),
  ]
  open(jobFile('a.zvx'))
  expect(listener).toHaveBeenCalledTimes(1)
  for (const end of endings) end()
  open(jobFile('b.zvx'))
  subscribeDesktopJobFile(listener)
  await nextTask()
  expect(listener).toHaveBeenCalledTimes(2)
})

test.each([
  ['', false],
  ['P', false],
  ['PK', true],
  ['ZELVANO_EN', false],
  ['ZELVANO_KEY', true],
  ['%PDF-1.7', false],
])('a file that begins with «%s» is taken: %s', async (text, isTaken) => {
  const { subscribeDesktopJobFile, subscribeDesktopJobFileError } = await loadPage()
  const [listener, onError] = [vi.fn(), vi.fn()]
  subscribeDesktopJobFile(listener)
  subscribeDesktopJobFileError(onError)
  open(jobFile('a.pdf', text))
  expect(listener).toHaveBeenCalledTimes(isTaken ? 1 : 0)
  expect(onError).toHaveBeenCalledTimes(isTaken ? 0 : 1)
})
