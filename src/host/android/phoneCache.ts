import { phoneFiles } from './phoneBridge'

const CACHE = { path: '', directory: 'CACHE' } as const

/** Of pages that are printed or shown. What else is a folder there belongs to the system. */
const OWN_FOLDERS = ['pdf-render', 'preview-render']

/** Whatever was shared lies there until the phone needs the room: invoices, and whole backups. */
export async function clearPhoneCache() {
  for (const { name, type } of (await phoneFiles.readdir(CACHE)).files) {
    const place = { ...CACHE, path: name }
    if (type === 'file') await phoneFiles.deleteFile(place)
    else if (OWN_FOLDERS.includes(name)) await phoneFiles.rmdir({ ...place, recursive: true })
  }
  return true
}
