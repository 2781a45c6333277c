import { access, constants, rm, stat } from 'node:fs/promises'
import { homedir } from 'node:os'
import { basename, dirname, join, resolve } from 'node:path'
import { selectPreUpdatePruneCandidates } from '../../src/backup/pruning'
import { Refusal } from '../../src/host/refusal'
import { withKeyedLock } from '../../src/utils/keyedLock'
import { listWorkFolders, placeOf } from '../desktop/occupiedFolders'
import { isDrive } from '../desktop/workFolderChoice'
import { readIfPresent } from '../folder/files'
import { isInside } from '../folder/resolveInside'
import { writeAtomically } from '../folder/writeAtomically'

interface Written {
  path: string
  /** Photos are missing in it. */
  isPartial: boolean
}

interface Notes {
  /** The user's choice. */
  folder: string | null
  pickedFolders: string[]
  /** Another business or computer may keep its backups in the same folder, under the same names. */
  written: Written[]
}

const NOTHING: Notes = { folder: null, pickedFolders: [], written: [] }

export interface Place {
  folder: string
  /** Which folder stands in for the one that was asked for. */
  fallbackTier: 'none' | 'documents' | 'data'
  /** One that the user chose was there: its drive may be unplugged. */
  isMade: boolean
}

async function isUsable(folder: string) {
  const ofTheSystem = [dirname(folder), homedir(), dirname(homedir())]
  if (ofTheSystem.includes(folder) || (await isDrive(folder))) return false
  await access(folder, constants.R_OK | constants.W_OK)
  return (await stat(folder)).isDirectory()
}

function selectOld(written: readonly Written[], folder: string) {
  const inFolder = written.filter(({ path }) => dirname(path) === folder)
  const namesOf = (isPartial: boolean) =>
    inFolder.filter((file) => file.isPartial === isPartial).map(({ path }) => basename(path))
  // One without its photos must push out none that has them.
  return [false, true]
    .flatMap((isPartial) => selectPreUpdatePruneCandidates(namesOf(isPartial)))
    .map((name) => join(folder, name))
}

/** Where the backups of a business lie that outlive its work folder. */
export function createSafeFolder(
  profileFolder: string,
  workFolder: () => string | null,
  documents: () => Promise<string>,
) {
  const file = join(profileFolder, 'backups.json')
  async function read(): Promise<Notes> {
    const bytes = await readIfPresent(file)
    try {
      return bytes ? { ...NOTHING, ...JSON.parse(bytes.toString('utf8')) } : NOTHING
    } catch {
      // It is no reason to make no backups.
      return NOTHING
    }
  }
  const change = (makeChange: (notes: Notes) => Partial<Notes> | Promise<Partial<Notes>>) =>
    withKeyedLock(file, async () => {
      const notes = await read()
      const changed = { ...notes, ...(await makeChange(notes)) }
      await writeAtomically(file, JSON.stringify(changed, null, 2), 0o600)
    })

  async function isOutside(folder: string) {
    const root = workFolder()
    return !root || !isInside(await placeOf(root), await placeOf(folder))
  }

  /** The usual folder, and the one that is always there. */
  async function standardPlaces(): Promise<Place[]> {
    const usual = join(await documents(), 'Zelvano Backups')
    const last = join(profileFolder, 'backups')
    return [
      ...((await isOutside(usual))
        ? [{ folder: usual, fallbackTier: 'documents' as const, isMade: true }]
        : []),
      { folder: last, fallbackTier: 'data', isMade: true },
    ]
  }

  async function describe() {
    const { folder } = await read()
    const [standard] = await standardPlaces()
    const defaultDir = standard?.folder ?? ''
    const home = await documents()
    const isElsewhere = dirname(await placeOf(home)) !== (await placeOf(homedir()))
    return {
      safeDir: folder ?? defaultDir,
      defaultDir,
      isCustom: folder !== null,
      ...(isElsewhere && { defaultDirRedirect: home }),
    }
  }

  async function refuseUnfit(folder: string) {
    const place = await placeOf(folder)
    const profiles = dirname(profileFolder)
    if (isInside(await placeOf(dirname(profiles)), place)) throw new Refusal(400, 'inside-app')
    const occupied = await listWorkFolders(profiles)
    if (occupied.some((taken) => isInside(taken.place, place))) {
      throw new Refusal(400, 'inside-vault')
    }
    if (!(await isUsable(folder).catch(() => false))) throw new Refusal(400, 'invalid')
  }

  const remove = (select: (written: readonly Written[]) => readonly string[]) =>
    change(async ({ written }) => {
      const old = select(written)
      const isGone = await Promise.all(
        old.map((path) =>
          rm(path, { force: true }).then(
            () => true,
            () => false,
          ),
        ),
      )
      const gone = old.filter((_, index) => isGone[index])
      return { written: written.filter(({ path }) => !gone.includes(path)) }
    })

  async function listOwn() {
    const paths = (await read()).written.map(({ path }) => path)
    const areThere = await Promise.all(
      paths.map((path) =>
        access(path).then(
          () => true,
          () => false,
        ),
      ),
    )
    return paths.filter((_, index) => areThere[index])
  }

  return {
    describe,
    /** Answers none when the user cancelled. */
    async pick(picked: string) {
      if (!picked) return { ...(await describe()), canceled: true }
      const folder = resolve(picked)
      await refuseUnfit(folder)
      await change(({ pickedFolders }) => ({
        folder,
        pickedFolders: [...new Set([...pickedFolders, folder])],
      }))
      return describe()
    },
    /** Without a folder the usual one counts again. */
    async use(folder: string | undefined) {
      if (folder) {
        const { pickedFolders } = await read()
        if (!pickedFolders.includes(folder)) throw new Refusal(400, 'invalid')
        await refuseUnfit(folder)
      }
      await change(() => ({ folder: folder ?? null }))
      return describe()
    },
    /** The folder for a new backup, and those that stand in for it. */
    async places(): Promise<Place[]> {
      const { folder } = await read()
      const standard = await standardPlaces()
      if (folder === null) {
        return standard.map((place, index) =>
          index === 0 ? { ...place, fallbackTier: 'none' } : place,
        )
      }
      const chosen: Place = { folder, fallbackTier: 'none', isMade: false }
      return (await isOutside(folder)) ? [chosen, ...standard] : standard
    },
    /** Before it has its name: a file of which nobody knows would stay for ever. */
    note: (path: string, isPartial: boolean) =>
      change(({ written }) => ({
        written: [...written.filter((known) => known.path !== path), { path, isPartial }],
      })),
    /** Only what this business wrote on this computer. */
    prune: (folder: string) => remove((written) => selectOld(written, folder)),
    listOwn,
    /** Gives what stays: its drive may be away, or written by nobody any more. */
    async removeOwn() {
      await remove((written) => written.map(({ path }) => path))
      return listOwn()
    },
  }
}
