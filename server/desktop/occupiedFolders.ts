import { readdir, realpath } from 'node:fs/promises'
import { basename, dirname, join, resolve } from 'node:path'
import { Refusal } from '../../src/host/refusal'
import { isInside } from '../folder/resolveInside'
import { readChoice } from './storedChoice'

/** Where the system takes "Garage" and "garage" for the same folder. */
const ignoresCase = process.platform === 'win32' || process.platform === 'darwin'

async function placeOf(path: string) {
  const place = await realpath(path).catch(() => resolve(path))
  return ignoresCase ? place.toLowerCase() : place
}

/**
 * Two businesses in one folder would give out the same numbers and mix their customers. So each
 * keeps away from the folders of the others, from what lies in them and from what they lie in.
 */
export async function refuseOccupied(profileFolder: string, path: string) {
  const profiles = dirname(profileFolder)
  const wanted = await placeOf(path)
  for (const name of await readdir(profiles)) {
    if (name === basename(profileFolder)) continue
    const { workFolder } = await readChoice(join(profiles, name))
    const place = workFolder && (await placeOf(workFolder))
    if (place && (isInside(place, wanted) || isInside(wanted, place))) {
      const reason = 'Dieser Ordner gehört zu einem anderen Betrieb. Bitte einen eigenen wählen.'
      throw new Refusal(409, reason, { code: 'FOLDER_OF_OTHER_COMPANY' })
    }
  }
}
