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
const world = globalThis as typeof globalThis & {
  [KEPT]?: Descriptors
  __vitest_mocker__?: { reset: () => void }
}

vi.useRealTimers()
vi.restoreAllMocks()
vi.unstubAllGlobals()
vi.unstubAllEnvs()
vi.resetModules()
// Vitest counts all that a worker mocks for its first file.
world.__vitest_mocker__?.reset()

const first = world[KEPT]
if (first) {
  for (const name of Object.getOwnPropertyNames(world))
    if (!(name in first) && name !== KEPT && !name.startsWith('__vitest'))
      Reflect.deleteProperty(world, name)
  for (const [name, descriptor] of Object.entries(first)) {
    const now = Object.getOwnPropertyDescriptor(world, name)
    if (!now || now.value !== descriptor.value || now.get !== descriptor.get)
      Reflect.defineProperty(world, name, descriptor)
  }
} else {
  Object.defineProperty(world, KEPT, {
    value: Object.getOwnPropertyDescriptors(world),
    enumerable: false,
  })
}

world.indexedDB = new IDBFactory()
if (typeof localStorage !== 'undefined') localStorage.clear()
if (typeof sessionStorage !== 'undefined') sessionStorage.clear()
if (typeof document !== 'undefined') {
  document.head.replaceChildren()
  document.body.replaceChildren()
}
