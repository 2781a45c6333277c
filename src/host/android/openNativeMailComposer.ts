import { blobBytesToBase64 } from '../../utils/base64'
import { logWarn } from '../hostLog'
import { cacheSharedFiles, fileUriToPath } from './androidSharing'
import { openPhoneMail } from './phoneBridge'

type CachedFile = Awaited<ReturnType<typeof cacheSharedFiles>>[number]

async function toAttachment({ name, uri, blob }: CachedFile) {
  const path = fileUriToPath(uri)
  if (path) return { type: 'absolute' as const, path, name }
  logWarn('[email]', 'non-file URI, falling back to base64:', uri)
  return { type: 'base64' as const, path: await blobBytesToBase64(blob), name }
}

type NewMail = { to?: string; cc?: string; subject: string; body: string; files: readonly File[] }

const fieldOf = (text: string | undefined) => (text ? [text] : [])

/** Whether the user then sends the mail, only the mail app knows. */
export async function openNativeMailComposer({ to, cc, subject, body, files }: NewMail) {
  const cached = await cacheSharedFiles(files.map((file) => ({ blob: file, filename: file.name })))
  const attachments = await Promise.all(cached.map(toAttachment))
  const fields = { to: fieldOf(to), cc: fieldOf(cc), subject, body }
  await openPhoneMail({ ...fields, isHtml: false, attachments })
}
