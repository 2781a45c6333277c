import { stat } from 'node:fs/promises'
import { dirname } from 'node:path'
import { Refusal } from '../../src/host/refusal'
import { host as german } from '../../src/locales/de/host'
import { refuseOccupied } from './occupiedFolders'
import { type Choice, readChoice, writeChoice } from './storedChoice'

export const isDrive = async (path: string) =>
  (await stat(path)).dev !== (await stat(dirname(path))).dev

/** Which folder of this machine is the work folder of a profile. It belongs to no other one. */
export async function openWorkFolderChoice(profileFolder: string) {
  let choice = await readChoice(profileFolder)
  async function store(change: Partial<Choice>) {
    choice = { ...choice, ...change }
    await writeChoice(profileFolder, choice)
  }
  const refuse = (path: string) => refuseOccupied(profileFolder, path)
  /**
   * A drive that isn't there can leave an empty folder in its place: what were written there would be
   * missing on the drive, and what is missing there was never deleted.
   */
  async function isDriveMissing(path: string) {
    const isMounted = await isDrive(path)
    if (isMounted && choice.mountPoint !== path) await store({ mountPoint: path })
    return !isMounted && choice.mountPoint === path
  }
  return {
    current: () => choice.workFolder,
    isDriveMissing,
    /** The work folder, or why nothing can be read and written there. */
    async reachable() {
      const root = choice.workFolder
      if (!root) throw new Refusal(400, 'Kein Vault-Ordner konfiguriert')
      if (await isDriveMissing(root).catch(() => false)) {
        throw new Refusal(500, german.hostFolderAway)
      }
      return root
    },
    isPicked: (path: string) => choice.pickedFolders.includes(path),
    refuseOccupied: refuse,
    async pick(path: string) {
      await refuse(path)
      const pickedFolders = [...new Set([...choice.pickedFolders, path])]
      await store({ workFolder: path, pickedFolders })
    },
    async use(workFolder: string | null) {
      if (workFolder) await refuse(workFolder)
      await store({ workFolder })
    },
  }
}

export type WorkFolderChoice = Awaited<ReturnType<typeof openWorkFolderChoice>>
