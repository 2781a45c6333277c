/*
 * Packages are written with writePackage, opened again with readPackage and compared, and broken
 * or misleading archives are built by hand to see them refused. The photos take the whole way:
 * rows become picture bytes in packPhotos, files in the archive, and rows of a new job in
 * storablePhotos. The hand-made archives skip writePackage, since it would never number two photos
 * alike or give a false size. A second group of tests hands plain objects to readForeignJob and
 * checks which fields of another workshop's job survive.
 */
import { describe, expect, it } from 'vitest'
import { pngHead } from '../../host/testing/imageHeads'
import { openSubJobBuffer } from '../../records/jobFiles/container'
import { readForeignJob } from '../../records/jobFiles/readForeignJob'
import type { PhotoRecord } from '../../records/types/photo'
import { packPhotos, storablePhotos } from './packagePhotos'
import { readPackage, TOO_LARGE } from './readPackage'
import { writePackage } from './writePackage'

/** The start of a JPEG, and something by which it is told from others. */
const picture = (mark: number) => Uint8Array.of(255, 216, 255, 224, mark)
/**
 * btoa takes one character per byte, hence the detour through fromCharCode. The type is announced
 * as JPEG even where the bytes are a PNG head, as for the logos below.
 */
const dataUrlOf = (bytes: Uint8Array) =>
  `data:image/jpeg;base64,${btoa(String.fromCharCode(...bytes))}`
/**
 * The id has to be a number in text form, because it becomes the fifth byte of the picture: photo
 * '2' holds 255, 216, 255, 224, 2. So a swapped picture shows up in a comparison.
 */
const photoRow = (id: string, fields: Partial<PhotoRecord> = {}): PhotoRecord => ({
  id,
  estimateId: 'a',
  compressedDataUrl: dataUrlOf(picture(Number(id))),
  ...fields,
})

const bytesOf = async (file: Blob) => new Uint8Array(await file.arrayBuffer())

/**
 * Level 0 stores the contents unchanged, as writePackage does. Paths are written just as they are
 * given, so a test can use names that describePhotos would not produce.
 */
async function zipOf(files: { [path: string]: string | Uint8Array }) {
  const { BlobReader, Uint8ArrayWriter, ZipWriter } = await import('@zip.js/zip.js')
  const zip = new ZipWriter(new Uint8ArrayWriter(), { level: 0, useWebWorkers: false })
  for (const [path, content] of Object.entries(files)) {
    await zip.add(path, new BlobReader(new Blob([content as Uint8Array<ArrayBuffer>])))
  }
  return zip.close()
}

/** The archive then says that the file unpacks to so many bytes. */
function claimSize(zip: Uint8Array<ArrayBuffer>, path: string, size: number) {
  // The signature of an entry in the central directory, the list at the end of a zip from which
  // its files and their sizes are read.
  const directory = 'PK\x01\x02'
  const text = Array.from(zip, (byte) => String.fromCharCode(byte)).join('')
  // With one character per byte, a position in the text is also an offset in the bytes. The last
  // mention of the path lies in the central directory, behind all contents, and the nearest
  // signature before it starts the entry of that file.
  const at = text.lastIndexOf(directory, text.lastIndexOf(path))
  // The unpacked size is stored 24 bytes into the entry, as four bytes with the lowest first.
  // Writing through zip.buffer needs an array that starts at the beginning of its buffer.
  new DataView(zip.buffer).setUint32(at + 24, size, true)
  return zip
}

describe('the package of a job file', () => {
  it('brings back what was put into it, each photo with its own picture', async () => {
    const rows = [
      photoRow('1', { sortOrder: 3, caption: 'Dach / links', rotation: 90 }),
      photoRow('2', { sortOrder: 3, originalFilename: 'IMG.JPG', addedAt: '2026-07-01' }),
      photoRow('3', { compressedDataUrl: undefined }),
    ]
    // The key has its prefix here and goes without it to openSubJobBuffer below, so both forms
    // must open the same file. It isn't embedded, so the reader has to bring it.
    const file = await writePackage({
      manifest: { kind: 'transfer' },
      record: { path: 'payload/estimate.json', content: { rego: 'ZH 1' } },
      photos: await packPhotos(rows),
      key: 'PDR-AAECAwQFBgcICQoLDA0ODw',
    })
    const { zip = new Uint8Array() } = await openSubJobBuffer(await bytesOf(file), [
      'AAECAwQFBgcICQoLDA0ODw',
    ])
    const { manifest, readRecord, readPhotos } = await readPackage(zip)
    expect(manifest).toEqual({ kind: 'transfer' })
    expect(await readRecord('payload/estimate.json')).toEqual({ rego: 'ZH 1' })
    // Both rows had the number 3 and come back as 0 and 1, each with its own data URL. The third
    // had no picture and is gone. Only the first takes the date handed in, since the second
    // brought its own.
    expect(storablePhotos((await readPhotos()).photos, 'b', '2026-08-01')).toMatchObject([
      { ...rows[0], id: expect.any(String), estimateId: 'b', sortOrder: 0, addedAt: '2026-08-01' },
      { ...rows[1], id: expect.any(String), estimateId: 'b', sortOrder: 1 },
    ])
    // Nothing is compressed, and the names stand in the archive as plain text, so decoding all of
    // it is enough to find them. The blank, slash and blank of "Dach / links" become three
    // underscores.
    const names = new TextDecoder().decode(zip)
    expect(names).toContain('photos/00_Dach___links.jpg')
    expect(names).toContain('photos/01_IMG.JPG.jpg')
  })

  it('gives each of two photos with one number its own picture, and leaves out what nobody could show', async () => {
    // Five entries meet four files. The first 4 takes 04_a.jpg out of the list, which leaves
    // 04_b.jpg for the second. The file for 5 is no picture, 6 has no file, and 7 has too many
    // pixels: only that last one counts as oversized.
    const index = [4, 4, 5, 6, 7].map((sortOrder) => ({ sortOrder, caption: `${sortOrder}` }))
    const zip = await zipOf({
      'manifest.json': '{}',
      'photos/index.json': JSON.stringify(index),
      'photos/04_a.jpg': picture(1),
      'photos/04_b.jpg': picture(2),
      'photos/05_c.jpg': '<script>',
      'photos/07_d.jpg': pngHead(23_000, 23_000),
    })
    const { photos, oversized } = await (await readPackage(zip)).readPhotos()
    expect(oversized).toBe(1)
    expect(photos.map(({ content }) => content[4])).toEqual([1, 2])
  })

  it('refuses what is damaged, cut off or no package', async () => {
    const whole = await bytesOf(
      await writePackage({ manifest: {}, photos: await packPhotos([photoRow('7')]) }),
    )
    // The photos have to be read as well: damage inside a picture isn't noticed while the manifest
    // is read.
    const readAll = async (zip: Uint8Array<ArrayBuffer>) => (await readPackage(zip)).readPhotos()
    expect((await readAll(whole)).photos).toHaveLength(1)
    for (let length = 0; length < whole.length; length += 13) {
      await expect(readAll(whole.slice(0, length))).rejects.toThrow()
    }
    // Finds the fourth byte of the stored picture, 224 after 255. Flipping its lowest bit gives
    // 225 and leaves every length as it was, so the checksum has to give it away.
    const at = whole.findIndex((byte, index) => byte === 224 && whole[index - 1] === 255)
    const damaged = whole.map((byte, index) => (index === at ? byte ^ 1 : byte))
    await expect(readAll(damaged)).rejects.toThrow()
    await expect(readPackage(await zipOf({ 'a.txt': 'a' }))).rejects.toThrow(
      'missing manifest.json',
    )
    // An array is valid JSON but no record, so this passes readJson and fails at the check after
    // it.
    await expect(readPackage(await zipOf({ 'manifest.json': '[]' }))).rejects.toThrow(
      'Invalid manifest format',
    )
  })

  it('unpacks nothing that is larger than a job can be', async () => {
    const files = { 'manifest.json': '{}', 'photos/01_a.jpg': picture(1) }
    // The files are tiny and only claim their size. 21 MB is over the 20 MB that readJson allows
    // for one JSON file; the photo's 201 MB count in the sum that listFiles takes before anything
    // is unpacked.
    const claim = async (path: string, megabytes: number) =>
      readPackage(claimSize(await zipOf(files), path, megabytes * 1024 * 1024))
    await expect(claim('manifest.json', 21)).rejects.toThrow(TOO_LARGE)
    await expect(claim('photos/01_a.jpg', 201)).rejects.toThrow(TOO_LARGE)
    const logo = async (width: number, end = '') => {
      const logoDataUrl = `${dataUrlOf(pngHead(width, 23_000))}${end}`
      const manifest = JSON.stringify({ sender: { logoDataUrl } })
      return (await readPackage(await zipOf({ 'manifest.json': manifest }))).manifest
    }
    expect(await logo(40)).toMatchObject({ sender: {} })
    // A "#" or an escaped blank behind the base64 must not hide the picture: readInlineImage cuts
    // at the first and decodes the second before the pixels are counted.
    for (const end of ['', '#', '%20']) await expect(logo(23_000, end)).rejects.toThrow(TOO_LARGE)
  })
})

describe('a job from another workshop', () => {
  // Numbers that arrive as text become numbers, '120.5' giving 120.5, and panels that are no list
  // are dropped. An unknown field such as ownField stays, while the id and the links to the other
  // workshop's papers don't.
  it('loses what was never to go along, and gets the types that are counted on', () => {
    const job = readForeignJob(
      {
        id: 'theirs',
        invoiceId: 'i',
        isArchived: true,
        quittungId: 'q',
        transferredTo: { transferId: 't', encryptionKey: 'PDR-x' },
        customerName: 'Muster',
        totalCHF: '120.5',
        ownField: 1,
        estimatePayload: { hourlyRateUsed: '145', panels: 'none' },
      },
      'transfer',
      'CH',
    )
    expect(job).toMatchObject({
      region: 'CH',
      customerName: 'Muster',
      totalCHF: 120.5,
      ownField: 1,
    })
    expect(job?.estimatePayload?.panels).toBeUndefined()
    expect(job?.id).not.toBe('theirs')
    for (const name of ['invoiceId', 'isArchived', 'quittungId', 'transferredTo']) {
      expect(job).not.toHaveProperty(name)
    }
  })

  it('is none without entries', () => {
    // An estimatePayload that is only a text counts as none.
    for (const value of [null, [], {}, { estimatePayload: 'a text' }]) {
      expect(readForeignJob(value, 'transfer', 'CH')).toBeUndefined()
    }
  })

  it.each([
    ['data:image/png;base64,AA', true],
    ['data:image/svg+xml;base64,AA', false],
    ['data:image/svg+xml,<svg/>', false],
    ['https://example.com/logo.png', false],
  ])('brings logo and signature only as pictures of a known size: %s %s', (image, isKept) => {
    // The signature type decides how the same text is treated: drawn on a canvas it has to be an
    // inline picture, typed it is just words and stays whatever it looks like.
    const read = (customerApprovalSignatureType: string) =>
      readForeignJob(
        {
          subJobOrigin: { senderBranding: { logoDataUrl: image } },
          customerApprovalSignature: image,
          customerApprovalSignatureType,
          estimatePayload: {},
        },
        'report',
        'CH',
      )
    const drawn = read('canvas')
    expect(drawn?.subJobOrigin?.senderBranding?.logoDataUrl).toBe(isKept ? image : undefined)
    expect(drawn?.customerApprovalSignature).toBe(isKept ? image : undefined)
    expect(read('typed')?.customerApprovalSignature).toBe(image)
  })
})
