const INLINE_IMAGE = /^data:image\/(png|jpe?g|gif|svg\+xml|webp);base64,/i

/** An image that is its own address; the empty text for any other. */
export function sanitizeInlineImage(value: unknown): string {
  const url = typeof value === 'string' ? value.trim() : ''
  return INLINE_IMAGE.test(url) ? url : ''
}

/** An address that a document or mail may show as an image; the empty text for any other. */
export function sanitizeImageUrl(value: unknown): string {
  const url = typeof value === 'string' ? value.trim() : ''
  if (url.startsWith('data:')) return sanitizeInlineImage(url)
  return URL.canParse(url) && /^https?:$/.test(new URL(url).protocol) ? url : ''
}
