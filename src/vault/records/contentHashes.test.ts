import { expect, test } from 'vitest'
import { contentHash64 } from './contentHashes'

// Earlier releases give the same.
test.each([
  ['abc', '1ac18c8d7a91f9f9'],
  ['', '1aee8d83488bdcb8'],
  ['Müller', '99e9bde6275aaf35'],
])('the hash of "%s"', (text, hash) => expect(contentHash64(text)).toBe(hash))
