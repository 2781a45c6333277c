/*
 * Packs photos with buildPhotosZip, unpacks the result and compares names and contents in their
 * order. The text of each photo is its id and its bytes, so a mixed-up file shows.
 */
import { BlobReader, TextWriter, ZipReader } from '@zip.js/zip.js'
import { expect, it } from 'vitest'
import { buildPhotosZip } from './buildPhotosZip'

const photo = (originalFilename: string | undefined, text: string) => ({
  id: text,
  sortOrder: 0,
  ...(originalFilename && { originalFilename }),
  compressedDataUrl: `data:image/jpeg;base64,${btoa(text)}`,
})

async function unzip(zip: Blob | undefined) {
  const entries = await new ZipReader(new BlobReader(zip ?? new Blob())).getEntries()
  const files = entries.filter((entry) => !entry.directory)
  return Promise.all(
    files.map(async (file) => [file.filename, await file.getData(new TextWriter())]),
  )
}

it('keeps every photo under a name that all systems take', async () => {
  // The lost photo has no data and is left out, yet its number 004 is not given to the next. The
  // ending backup7 is too long for an extension, so that file becomes a jpg. Of ??? nothing usable
  // remains, which gives foto.
  const zip = await buildPhotosZip([
    photo('IMG_0012.HEIC', 'a'),
    photo('Tür links.jpeg', 'b'),
    photo('Tür links.jpeg', 'c'),
    { id: 'lost', originalFilename: 'lost.jpg' },
    photo('scan', 'd'),
    photo('photo.backup7', 'e'),
    photo('???.png', 'f'),
    photo(undefined, 'g'),
  ])
  expect(await unzip(zip)).toEqual([
    ['001_IMG_0012.heic', 'a'],
    ['002_T_r_links.jpeg', 'b'],
    ['003_T_r_links.jpeg', 'c'],
    ['005_scan.jpg', 'd'],
    ['006_photo.jpg', 'e'],
    ['007_foto.png', 'f'],
    ['008_foto_8.jpg', 'g'],
  ])
})

it('is nothing without a photo that can be read', async () => {
  expect(await buildPhotosZip([{ id: 'lost' }])).toBeUndefined()
})
