import 'fake-indexeddb/auto'
import { IDBFactory } from 'fake-indexeddb'
import { vi } from 'vitest'

/**
 * All test files of a worker share its process, because starting one costs more than most files
 * take. So each begins here: with fresh modules, an empty database, and nothing that an earlier
 * file left in the globals.
 */

type Descriptors = ReturnType<typeof Object.getOwnPropertyDescriptors>

const KEPT = '__globalsOfAnEmptyFile'

/** What a test waits for comes later on a busy machine, and what never comes still ends. */
const LONGEST_WAIT_MS = 15_000

type Timer = ReturnType<typeof setTimeout>
const world = globalThis as typeof globalThis & {
  [KEPT]?: Descriptors
  __timersOfFile?: Set<Timer>
  __vitest_mocker__?: { reset: () => void }
}

// Before the modules are fresh: another copy of the library would know nothing of the page that is
// left behind.
if (typeof document !== 'undefined') (await import('@testing-library/react')).cleanup()
vi.useRealTimers()
vi.restoreAllMocks()
vi.unstubAllGlobals()
vi.unstubAllEnvs()
vi.resetModules()
// Vitest counts all that a worker mocks for its first file.
world.__vitest_mocker__?.reset()

/** Code that an earlier file was about to load would otherwise come into this one, past its mocks. */
function endTimersWithFile(timers: Set<Timer>) {
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const original = world[name]
    const noting = (...args: Parameters<typeof setTimeout>) => {
      const timer = original(...args)
      timers.add(timer)
      return timer
    }
    world[name] = Object.defineProperties(
      noting,
      Object.getOwnPropertyDescriptors(original),
    ) as never
  }
  return timers
}

const first = world[KEPT]
if (first) {
  for (const timer of world.__timersOfFile ?? []) clearTimeout(timer)
  world.__timersOfFile?.clear()
  for (const name of Object.getOwnPropertyNames(world))
    if (!(name in first) && name !== KEPT && !name.startsWith('__vitest'))
      Reflect.deleteProperty(world, name)
  for (const [name, descriptor] of Object.entries(first)) {
    const now = Object.getOwnPropertyDescriptor(world, name)
    if (!now || now.value !== descriptor.value || now.get !== descriptor.get)
      Reflect.defineProperty(world, name, descriptor)
  }
} else {
  const { waitFor } = vi
  vi.waitFor = (callback, options = { timeout: LONGEST_WAIT_MS }) => waitFor(callback, options)
  Object.defineProperty(world, '__timersOfFile', {
    value: endTimersWithFile(new Set()),
    enumerable: false,
  })
  Object.defineProperty(world, KEPT, {
    value: Object.getOwnPropertyDescriptors(world),
    enumerable: false,
  })
}

world.indexedDB = new IDBFactory()
if (typeof localStorage !== 'undefined') localStorage.clear()
if (typeof sessionStorage !== 'undefined') sessionStorage.clear()
if (typeof document !== 'undefined') {
  const { configure } = await import('@testing-library/react')
  configure({ asyncUtilTimeout: LONGEST_WAIT_MS })
  document.head.replaceChildren()
  document.body.replaceChildren()
}
