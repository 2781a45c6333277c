import { encryptBlob, wrapWithEmbeddedKey } from '../../records/jobFiles/container'
import { describePhotos, type PackedPhoto, PHOTO_INDEX_PATH } from './packagePhotos'

export const MANIFEST_PATH = 'manifest.json'

type Bytes = Uint8Array<ArrayBuffer>

type PackageContent = {
  manifest: object
  record?: { path: string; content: object }
  photos?: readonly PackedPhoto[]
  /** Whatever else goes along, by its path. */
  papers?: { [path: string]: Blob | undefined }
  /** With it the file is encrypted. */
  key?: string | undefined
  /** For a partner who doesn't have the key yet: it goes in front, in the clear. */
  isKeyEmbedded?: boolean | undefined
}

const asJson = (value: unknown): Bytes => new TextEncoder().encode(JSON.stringify(value, null, 2))

/** In their order: whoever reads the start of the file knows what it is. */
function listEntries({ manifest, record, photos = [] }: PackageContent): [string, Bytes][] {
  const described = describePhotos(photos)
  return [
    [MANIFEST_PATH, asJson(manifest)],
    ...(record ? [[record.path, asJson(record.content)] as [string, Bytes]] : []),
    ...(described.length > 0
      ? [[PHOTO_INDEX_PATH, asJson(described.map(({ entry }) => entry))] as [string, Bytes]]
      : []),
    ...described.map(({ path, content }): [string, Bytes] => [path, content]),
  ]
}

async function readPapers(papers: PackageContent['papers'] = {}) {
  const found: [string, Bytes][] = []
  for (const [path, paper] of Object.entries(papers)) {
    if (paper) found.push([path, new Uint8Array(await paper.arrayBuffer())])
  }
  return found
}

async function writeZip(entries: readonly [string, Bytes][]): Promise<Bytes> {
  const { Uint8ArrayReader, Uint8ArrayWriter, ZipWriter } = await import('@zip.js/zip.js')
  // Photos are compressed already.
  const zip = new ZipWriter(new Uint8ArrayWriter(), { level: 0, useWebWorkers: false })
  for (const [path, content] of entries) await zip.add(path, new Uint8ArrayReader(content))
  return zip.close()
}

async function encrypt(zip: Bytes, { key, isKeyEmbedded }: PackageContent) {
  if (!key) return zip
  const container = await encryptBlob(zip, key)
  return isKeyEmbedded ? wrapWithEmbeddedKey(container, key) : container
}

/** The whole of a job file, as it goes to another workshop. */
export async function writePackage(content: PackageContent) {
  const zip = await writeZip([...listEntries(content), ...(await readPapers(content.papers))])
  return new Blob([await encrypt(zip, content)], { type: 'application/octet-stream' })
}
