import { expect, test } from 'vitest'
import { sanitizeImageUrl } from './sanitizeImageUrl'

test.each([
  [' https://example.com/logo.png ', 'https://example.com/logo.png'],
  ['data:IMAGE/PNG;BASE64,AAAA', 'data:IMAGE/PNG;BASE64,AAAA'],
  ['data:image/svg+xml;base64,AAAA', 'data:image/svg+xml;base64,AAAA'],
  ['DATA:image/png;base64,AAAA', ''],
  ['data:image/bmp;base64,AAAA', ''],
  ['data:text/html;base64,AAAA', ''],
  ['javascript:alert(1)', ''],
  ['logo.png', ''],
  [undefined, ''],
])('%s', (value, image) => {
  expect(sanitizeImageUrl(value)).toBe(image)
})
