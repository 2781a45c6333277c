import { expect, test } from 'vitest'
import { formatFileSize } from './formatFileSize'

test.each([
  [1023, '1023 B'],
  [1536, '2 KB'],
  [1_048_576, '1.0 MB'],
  [5_000_000_000, '4.66 GB'],
])('%i bytes are %s', (bytes, text) => {
  expect(formatFileSize(bytes)).toBe(text)
})
