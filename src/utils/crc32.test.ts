import { randomBytes } from 'node:crypto'
import { crc32 as platformCrc32 } from 'node:zlib'
import { expect, it } from 'vitest'
import { crc32 } from './crc32'

it('gives the checksum that other programs give, in one piece or in several', () => {
  for (const length of [0, 1, 3, 4, 5, 1_000, 100_003]) {
    const bytes = randomBytes(length)
    const cut = Math.floor(length / 3)
    expect(crc32(bytes)).toBe(platformCrc32(bytes))
    expect(crc32(bytes.subarray(cut), crc32(bytes.subarray(0, cut)))).toBe(platformCrc32(bytes))
  }
})
