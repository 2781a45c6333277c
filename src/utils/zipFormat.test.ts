import { open } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { canReadZip, readZip } from '../../server/testing/readZip'
import { temporaryFolder } from '../../server/testing/temporaryFolder'
import { type ZipEntry, zipHeader, zipList } from './zipFormat'

test.skipIf(!canReadZip)(
  'more photos, and further back, than an old archive can tell',
  async () => {
    const path = join(await temporaryFolder(), 'large.zip')
    const file = await open(path, 'wx')
    const now = new Date()
    const start = 5 * 1024 ** 3
    const headers: Uint8Array[] = []
    let position = start
    const entries = Array.from({ length: 66_000 }, (_, index): ZipEntry => {
      const name = Buffer.from(`photos/${index}/00_Tür.jpg`)
      const entry = { name, isStored: true, offset: position, crc: 0, size: 0, packedSize: 0 }
      const header = zipHeader(entry, now)
      headers.push(header)
      position += header.length
      return entry
    })
    const bytes = Buffer.concat([...headers, zipList(entries, position, now)])
    // The gigabytes before them are a hole that takes no room on the disk.
    await file.write(bytes, 0, bytes.length, start)
    await file.close()
    expect(Object.keys(readZip(path))).toHaveLength(66_000)
  },
)
