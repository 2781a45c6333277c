import type { VaultFs } from '../../host/workFolder/vaultFs'
import {
  heartbeatPath,
  isDevicesPath,
  VAULT_AUDIT_DIR,
} from '../../host/workFolder/workFolderLayout'
import type { World } from './world'

const NEVER = new Promise<never>(() => {})

const OUT_OF_REACH = { status: 500, body: { error: 'Der Arbeitsordner ist nicht erreichbar' } }

/** Answered by the device itself, whatever became of the folder. */
const OWN_CALLS = ['getStoredPath', 'setStoredPath', 'pickDirectory', 'clearStoredPath']

const WRITES = [
  'writeVaultFile',
  'appendVaultFile',
  'renameVaultPath',
  'removeVaultPath',
  'saveFiles',
  'cleanupSubfolder',
]

/** That a device is there, or has heard of the others, is told now and then, whatever they do. */
export const isSmallTalk = (path: string) =>
  isDevicesPath(path) || path === heartbeatPath || path.startsWith(`${VAULT_AUDIT_DIR}/activity`)

type Troubles = {
  /** How often a listing lacks some of the entries, or a record arrives in two halves. */
  chance: number
  /** Told what has changed in the folder. */
  onWrite: (call: string, request: object) => void
}

type AnyCall = (request: never) => Promise<{ status: number; body: object }>

/** The way of one device to the work folder. */
export function connect(world: World, folder: VaultFs, { chance, onWrite }: Troubles) {
  const state = {
    folder,
    isOffline: false,
    chance,
    /** So many calls come through before the device loses its power. */
    callsLeft: Number.POSITIVE_INFINITY,
  }
  const happens = () => state.chance > 0 && world.random() < state.chance

  /** As when a client copies it bit by bit: for some minutes the others see the beginning. */
  async function writeHalf(request: Parameters<VaultFs['writeVaultFile']>[0]) {
    const { folder: target } = state
    const reply = await target.writeVaultFile(request)
    if (reply.status !== 200) return reply
    const { relativePath, content, encoding } = request
    const half = { relativePath, content: content.slice(0, content.length / 2), encoding }
    const { body } = await target.writeVaultFile(half)
    const finish = () =>
      void target.writeVaultFile({ relativePath, content, encoding, ifMatch: body.etag })
    world.setTimer(target, finish, world.random() * 20 * 60_000)
    return reply
  }

  async function listInPart(request: Parameters<VaultFs['listVaultDir']>[0]) {
    const reply = await state.folder.listVaultDir(request)
    const { entries = [] } = reply.body
    const listed = entries.filter(() => world.random() < 0.5)
    return { ...reply, body: { ...reply.body, entries: listed, partialFailureCount: 1 } }
  }

  function answer(call: keyof VaultFs, request: never) {
    if (call === 'writeVaultFile') {
      const { relativePath } = request as Parameters<VaultFs['writeVaultFile']>[0]
      if (relativePath.endsWith('_record.json') && happens()) return writeHalf(request)
    }
    if (call === 'listVaultDir' && happens()) return listInPart(request)
    return (state.folder[call] as AnyCall)(request)
  }

  async function pass(call: keyof VaultFs, request: never) {
    if (OWN_CALLS.includes(call)) return (state.folder[call] as AnyCall)(request)
    if (state.callsLeft <= 0) return NEVER
    state.callsLeft -= 1
    if (state.isOffline) {
      return call === 'queryState' ? { status: 200, body: { state: 'denied' } } : OUT_OF_REACH
    }
    const reply = await answer(call, request)
    if (WRITES.includes(call) && reply.status === 200) onWrite(call, request)
    return reply
  }

  const calls = Object.keys(folder) as (keyof VaultFs)[]
  const passed = calls.map((call) => [call, (request: never) => pass(call, request)] as const)
  return { state, fs: Object.fromEntries(passed) as unknown as VaultFs }
}
