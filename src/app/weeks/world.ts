/*
 * Builds the application once into a function whose parameters take the place of the globals, and
 * calls that function anew for each opening. createWorld owns the one clock, the random source and
 * the queue of timers; openProgram hands a program versions of Date, Math, setTimeout and others
 * that draw on them. The clock moves in pass, run and sleep, and only the first two fire timers.
 * What a program stores goes to the Disk that the caller passes in, so opening again with the same
 * one finds it there.
 */
import { createRequire } from 'node:module'
import { compileFunction } from 'node:vm'
import { Dexie } from 'dexie'
import { IDBFactory } from 'fake-indexeddb'
import { build, type Rolldown } from 'vite'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { createRandom } from '../../records/merging/weeks/createRandom'

/**
 * Several devices in one process, each with the whole application, its own database, its own storage
 * and its own clock. Time passes only while nobody has anything to do, so that a week takes seconds
 * and comes out the same for the same seed.
 */

type Program = typeof import('./program')

/** What the code of a device finds in place of the globals of this process. */
const GLOBALS = [
  'globalThis',
  'window',
  'self',
  'document',
  'navigator',
  'localStorage',
  'sessionStorage',
  'indexedDB',
  'crypto',
  'console',
  'performance',
  'Date',
  'Math',
  'BroadcastChannel',
  'CompressionStream',
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
] as const

/**
 * Requires a value for each name, so that one added to the list cannot be forgotten in
 * openProgram.
 */
type Globals = { [Name in (typeof GLOBALS)[number]]: unknown }

/**
 * Everything but dexie goes into a single chunk, because free names are replaced only in code that
 * is compiled here. What is loaded through require sees the real globals.
 */
async function compileProgram() {
  const built = (await build({
    configFile: false,
    logLevel: 'silent',
    ssr: { noExternal: true },
    // Pages are made as for users, which takes a third of the time.
    define: { 'process.env.NODE_ENV': '"production"' },
    oxc: { jsx: { development: false } },
    build: {
      ssr: `${import.meta.dirname}/program.ts`,
      write: false,
      minify: false,
      target: 'esnext',
      rolldownOptions: {
        external: ['dexie'],
        output: { format: 'cjs', codeSplitting: false },
      },
    },
  })) as Rolldown.RolldownOutput
  const code = built.output[0].code
  // The order of the parameters has to match the call in openProgram: exports, require, then
  // GLOBALS. Variables of the modules become locals of this function, so each call has its own
  // set.
  return compileFunction(code, ['exports', 'require', ...GLOBALS], { filename: 'program.cjs' })
}

/**
 * Holds the promise and not its result, so that programs opened at the same time share one build.
 */
let compiled: ReturnType<typeof compileProgram> | undefined

/**
 * The field at is in world time. Without everyMs it fires once.
 */
type Timer = { at: number; order: number; run: () => void; owner: object; everyMs?: number }

/**
 * Asked after the immediate of settle itself has fired, so one that is still listed belongs to
 * somebody else.
 */
const isBusy = () => process.getActiveResourcesInfo().includes('Immediate')

export function createWorld(seed: number) {
  const random = createRandom(seed)
  const timers = new Map<number, Timer>()
  let now = Date.parse('2026-06-01T08:00:00Z')
  let order = 0

  /** Until nobody can go on without time passing. */
  async function settle() {
    // Three quiet rounds in a row are needed, and a busy one starts the count again, since work
    // can pause for a round between two steps.
    for (let quiet = 0; quiet < 3; ) {
      await new Promise((resolve) => setImmediate(resolve))
      quiet = isBusy() ? 0 : quiet + 1
    }
  }

  // Fires at most one timer, the earliest, and among equals the one set first: of two due at 100
  // with orders 3 and 5, 3 goes first. The caller must settle before the next, so that its
  // consequences can set timers of their own.
  function fireNext(until = Number.POSITIVE_INFINITY) {
    let next: [number, Timer] | undefined
    for (const entry of timers) {
      const [, { at, order: place }] = entry
      if (!next || at < next[1].at || (at === next[1].at && place < next[1].order)) next = entry
    }
    if (!next || next[1].at > until) return false
    const [id, timer] = next
    // After sleep a timer can lie in the past; the clock must not go back to it.
    now = Math.max(now, timer.at)
    // Removed or moved on before it runs, so that its action can clear it. The next time counts
    // from now: an interval of 1000 that slept through an hour fires once, then 1000 later. At
    // least 1 is added, or an interval of 0 would keep pass from ever ending.
    if (timer.everyMs === undefined) timers.delete(id)
    else timer.at = now + Math.max(1, timer.everyMs)
    timer.run()
    return true
  }

  return {
    random,
    // A function, because a plain value would stay at the start.
    now: () => now,
    async pass(milliseconds: number) {
      // Rounded up so that the clock keeps to whole milliseconds: 0.4 becomes 1.
      const until = now + Math.ceil(milliseconds)
      do await settle()
      while (fireNext(until))
      // The last timer usually lies before the end, so the rest of the time is added here.
      now = until
    },
    /** All devices sleep: what was due meanwhile comes once, after them. */
    sleep(milliseconds: number) {
      now += milliseconds
    },
    /** Time passes until it is done. */
    async run<Result>(action: Promise<Result>): Promise<Result> {
      let isDone = false
      const end = () => {
        isDone = true
      }
      // A failure ends the waiting as well; returning the action then passes it on to the caller.
      action.then(end, end)
      for (;;) {
        await settle()
        if (isDone) return action
        // With no timer left nothing can finish the action any more, and the loop would turn
        // forever.
        if (!fireNext()) throw new Error('Somebody waits for nothing')
      }
    },
    setTimer(owner: object, run: () => void, milliseconds = 0, everyMs?: number) {
      // The order serves as the id too. It starts at 1, so no id is falsy.
      order += 1
      timers.set(order, {
        at: now + Math.max(0, Math.ceil(milliseconds)),
        order,
        run,
        owner,
        everyMs,
      })
      return order
    },
    clearTimer: (id: number) => void timers.delete(id),
    stopTimers(owner: object) {
      for (const [id, timer] of timers) if (timer.owner === owner) timers.delete(id)
    },
  }
}

export type World = ReturnType<typeof createWorld>

const SILENT = { log() {}, info() {}, debug() {}, warn() {}, error() {} }

/**
 * Works directly on the map it is given, so its texts live as long as that map. A missing key
 * gives null, as in a browser.
 */
function createStorage(texts: Map<string, string>) {
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, value: string) => void texts.set(key, String(value)),
    removeItem: (key: string) => void texts.delete(key),
    clear: () => texts.clear(),
    key: (index: number) => [...texts.keys()][index] ?? null,
    get length() {
      return texts.size
    },
  }
}

/** What outlives the end of an application. */
export type Disk = { indexedDB: IDBFactory; texts: Map<string, string> }

export const createDisk = (): Disk => ({ indexedDB: new IDBFactory(), texts: new Map() })

type Machine = {
  disk: Disk
  /** Without one it is a computer that only keeps files. */
  fs?: VaultFs
  clockMs: number
}

/** Opens the application on a device. */
export async function openProgram(world: World, { disk, fs, clockMs }: Machine) {
  compiled ??= compileProgram()
  const run = await compiled
  // Serves only as an identity: each opening has its own, so that end stops its timers and no
  // others.
  const owner = {}
  const now = () => world.now() + clockMs
  // Without arguments it takes the time of the device, otherwise it behaves as the usual Date.
  // With a clockMs of 60000 it runs a minute ahead of the world.
  class DeviceDate extends Date {
    constructor(...parts: []) {
      if (parts.length > 0) super(...parts)
      else super(now())
    }
    static override now() {
      return now()
    }
  }
  const randomBytes = <Bytes extends Uint8Array>(bytes: Bytes) => {
    // A Uint8Array drops the fraction, so 255.7 is stored as 255.
    for (let index = 0; index < bytes.length; index += 1) bytes[index] = world.random() * 256
    return bytes
  }
  const hex = (length: number) =>
    Array.from({ length }, () => Math.floor(world.random() * 16).toString(16)).join('')
  const listeners = { addEventListener() {}, removeEventListener() {}, dispatchEvent() {} }
  // These texts are on the disk and survive end, while sessionStorage starts empty at each
  // opening.
  const localStorage = createStorage(disk.texts)
  const own = {
    ...listeners,
    localStorage,
    sessionStorage: createStorage(new Map()),
    indexedDB: disk.indexedDB,
    navigator: { onLine: true },
    document: { ...listeners, visibilityState: 'visible', querySelector: () => null },
    console:
      process.env.ZELVANO_DEVICE_LOG === disk.texts.get('xqb_pdr_device_id') ? console : SILENT,
    crypto: {
      // The fixed 4 and 8 are the marks for version and variant in a random UUID; the other 30
      // digits come from the world, so a seed repeats them.
      randomUUID: () => `${hex(8)}-${hex(4)}-4${hex(3)}-8${hex(3)}-${hex(12)}`,
      getRandomValues: randomBytes,
    },
    performance: { now: () => world.now() },
    Date: DeviceDate,
    Math: Object.create(Math, { random: { value: world.random } }),
    BroadcastChannel: class {
      /**
       * Messages reach nobody.
       */
      postMessage() {}
      close() {}
    },
    // It works outside of our time.
    CompressionStream: undefined,
    setTimeout: (action: () => void, milliseconds?: number) =>
      world.setTimer(owner, action, milliseconds),
    setInterval: (action: () => void, milliseconds = 0) =>
      world.setTimer(owner, action, milliseconds, milliseconds),
    clearTimeout: world.clearTimer,
    clearInterval: world.clearTimer,
    zelvanoHost: { fs },
  }
  // What is not replaced is still found through the prototype. The descriptors define own
  // properties, where assigning could meet a getter of the real global.
  const global = Object.create(globalThis, Object.getOwnPropertyDescriptors(own))
  const globals: Globals = { ...own, globalThis: global, window: global, self: global }
  const require = createRequire(import.meta.url)
  const program = {} as Program
  // Fills program with the exports. Dexie is handed over as the class itself.
  run(
    program,
    (name: string) => (name === 'dexie' ? Dexie : require(name)),
    ...GLOBALS.map((name) => globals[name]),
  )
  return {
    program,
    /** As when its power is cut. */
    end() {
      // Timers go first, so that none of them fires on a closed database. The disk is left as it
      // is.
      world.stopTimers(owner)
      program.db.close()
    },
  }
}
