import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { writeAtomically } from '../folder/writeAtomically'
import { hasCode } from '../hasCode'

export interface Choice {
  workFolder: string | null
  /** Every folder that the user ever picked in a dialog of this host. No other is touched. */
  pickedFolders: string[]
  /** The work folder, where it is a drive of its own. */
  mountPoint?: string
}

const NOTHING: Choice = { workFolder: null, pickedFolders: [] }

const fileIn = (profileFolder: string) => join(profileFolder, 'host.json')

export async function readChoice(profileFolder: string): Promise<Choice> {
  const file = fileIn(profileFolder)
  try {
    return { ...NOTHING, ...JSON.parse(await readFile(file, 'utf8')) }
  } catch (error) {
    if (hasCode(error, 'ENOENT', 'ENOTDIR')) return NOTHING
    throw new Error(`${file} is damaged`, { cause: error })
  }
}

export const writeChoice = (profileFolder: string, choice: Choice) =>
  writeAtomically(fileIn(profileFolder), JSON.stringify(choice, null, 2), 0o600)
