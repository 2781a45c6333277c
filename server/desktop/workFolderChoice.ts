import { refuseOccupied } from './occupiedFolders'
import { type Choice, readChoice, writeChoice } from './storedChoice'

/** Which folder of this machine is the work folder of a profile. It belongs to no other one. */
export async function openWorkFolderChoice(profileFolder: string) {
  let choice = await readChoice(profileFolder)
  async function store(change: Partial<Choice>) {
    choice = { ...choice, ...change }
    await writeChoice(profileFolder, choice)
  }
  const refuse = (path: string) => refuseOccupied(profileFolder, path)
  return {
    current: () => choice.workFolder,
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
