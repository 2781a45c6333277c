import type { VaultFs } from '../../host/workFolder/vaultFs'
import { connect, isSmallTalk } from './folder'
import type { Ledger } from './ledger'
import { createDisk, type Disk, openProgram, type World } from './world'

type Opened = Awaited<ReturnType<typeof openProgram>>

export type Device = {
  name: string
  clockMs: number
  disk: Disk
  /** That of the business. */
  folder: VaultFs
  connection: ReturnType<typeof connect>
  /** Its user has chosen another folder. */
  isElsewhere: boolean
  /** Where the folder lies on the device. Gives how many files came or went. */
  synchronise: (options?: { isWhole?: boolean }) => Promise<number>
  opened: Opened
}

export type Week = {
  world: World
  ledger: Ledger
  devices: Device[]
  createFolder: () => VaultFs
  /** All that was written into the folders. */
  writes: string[]
  log: (text: string) => void
  watch: (week: Week) => unknown
}

export const chance = ({ world }: Week, probability: number) => world.random() < probability

export const pick = <Item>({ world }: Week, items: readonly Item[]): Item | undefined =>
  items[Math.floor(world.random() * items.length)]

async function open({ world }: Week, machine: Omit<Device, 'opened'>) {
  const opened = await openProgram(world, { ...machine, fs: machine.connection.fs })
  await world.run(opened.program.start())
  return opened
}

const HOUR_MS = 60 * 60_000

export async function addDevice(
  week: Week,
  name: string,
  folder: VaultFs,
  synchronise: Device['synchronise'],
) {
  const onWrite = (call: string, request: { relativePath?: string; oldPath?: string }) => {
    const path = request.relativePath ?? request.oldPath ?? ''
    if (!isSmallTalk(path)) week.writes.push(`${name} ${call} ${path}`)
  }
  await folder.setStoredPath({ path: 'business' })
  const disk = createDisk()
  disk.texts.set('xqb_pdr_device_id', `pdr-${name}`)
  const machine = {
    ...{ name, disk, folder, synchronise, isElsewhere: false },
    clockMs: Math.round((week.world.random() * 2 - 1) * HOUR_MS),
    connection: connect(week.world, folder, { chance: 0.03, onWrite }),
  }
  week.devices.push({ ...machine, opened: await open(week, machine) })
}

/** As after a power cut. */
export async function restart(week: Week, device: Device) {
  device.opened.end()
  device.connection.state.callsLeft = Number.POSITIVE_INFINITY
  device.opened = await open(week, device)
}

/** The power goes while it reads the folder. */
export async function killWhileLooking(week: Week, device: Device) {
  device.connection.state.callsLeft = Math.floor(week.world.random() * 30)
  void device.opened.program.look().catch(() => undefined)
  await week.world.pass(3000)
  await restart(week, device)
}

/** As when another work folder is chosen, and all that is stored is to be there too. */
export async function changeTo(week: Week, device: Device, folder: VaultFs) {
  device.connection.state.folder = folder
  device.isElsewhere = folder !== device.folder
  await restart(week, device)
  await week.world.run(device.opened.program.seedWorkFolder())
}

/**
 * In the place of the folder lies something else for a while, and nobody has chosen it: nothing, a note
 * of where it was moved, or the folder of another business.
 */
export async function exchangeFolder(week: Week, { folder, connection, isElsewhere }: Device) {
  const { state } = connection
  if (isElsewhere) return
  // Nobody does so in the millisecond of the last look.
  week.world.sleep(1)
  if (state.folder !== folder) {
    state.folder = folder
    return
  }
  const other = week.createFolder()
  await other.setStoredPath({ path: 'business' })
  const files = pick(week, [
    {},
    { '_moved.json': { to: 'elsewhere' } },
    {
      '_index/folder.json': { id: 'of another business' },
      '_index/customers.json': [{ id: 1, company: 'of another business' }],
      '2026/Huber/ARB-001 VW - X/_record.json': {
        id: 'of another business',
        reportNumber: 'ARB-001',
      },
    },
  ])
  for (const [relativePath, content] of Object.entries(files ?? {})) {
    await other.writeVaultFile({ relativePath, content: JSON.stringify(content), encoding: 'text' })
  }
  state.folder = other
}

export async function noteQuestions({ world, ledger }: Week, { opened }: Device) {
  ledger.noteQuestions(await world.run(opened.program.listOpenQuestions()))
}

export const lookAround = ({ world }: Week, { opened }: Device) => world.run(opened.program.look())
