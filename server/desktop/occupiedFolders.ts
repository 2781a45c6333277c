import { readdir, realpath } from 'node:fs/promises'
import { basename, dirname, join, resolve } from 'node:path'
import { Refusal } from '../../src/host/refusal'
import { host as german } from '../../src/locales/de/host'
import { isInside } from '../folder/resolveInside'
import { readChoice } from './storedChoice'

/** Where the system takes "Garage" and "garage" for the same folder. */
const ignoresCase = process.platform === 'win32' || process.platform === 'darwin'

/** Also of a folder that nobody has made yet. */
async function realPlace(path: string): Promise<string> {
  const parent = dirname(path)
  const fromParent = async () =>
    parent === path ? path : join(await realPlace(parent), basename(path))
  return realpath(path).catch(fromParent)
}

/** Two ways to one folder lead to the same place. */
export async function placeOf(path: string) {
  const place = await realPlace(resolve(path))
  return ignoresCase ? place.toLowerCase() : place
}

/** The work folders of all businesses of this computer. */
export async function listWorkFolders(profiles: string) {
  const found = (await readdir(profiles)).map(async (profile) => {
    const { workFolder } = await readChoice(join(profiles, profile))
    return workFolder ? [{ profile, place: await placeOf(workFolder) }] : []
  })
  return (await Promise.all(found)).flat()
}

/**
 * Two businesses in one folder would give out the same numbers and mix their customers. So each
 * keeps away from the folders of the others, from what lies in them and from what they lie in.
 */
export async function refuseOccupied(profileFolder: string, path: string) {
  const wanted = await placeOf(path)
  for (const { profile, place } of await listWorkFolders(dirname(profileFolder))) {
    if (profile === basename(profileFolder)) continue
    if (isInside(place, wanted) || isInside(wanted, place)) {
      const reason = german.hostFolderTaken
      throw new Refusal(409, reason, { code: 'FOLDER_OF_OTHER_COMPANY' })
    }
  }
}
