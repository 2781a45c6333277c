import { blobBytesToBase64 } from '../../utils/base64'

/** As the mail routes take it. */
export type EncodedAttachment = {
  filename: string
  /** Base64 */
  content: string
  contentType: string
  inline?: boolean
  cid?: string
}

export const encodeAttachment = async (file: File): Promise<EncodedAttachment> => ({
  filename: file.name,
  content: await blobBytesToBase64(file),
  contentType: file.type || 'application/pdf',
})
