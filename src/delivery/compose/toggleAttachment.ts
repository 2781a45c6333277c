import type { MailAttachment } from '../mailAttachment'

/** Of a group only one goes along: ticking one takes the others out. */
export function toggleAttachment(attachments: readonly MailAttachment[], id: string) {
  const chosen = attachments.find((attachment) => attachment.id === id)
  const isTicked = !chosen?.isTicked
  return attachments.map((attachment) => {
    if (attachment === chosen) return { ...attachment, isTicked }
    const isReplaced = isTicked && chosen?.group && attachment.group === chosen.group
    return isReplaced ? { ...attachment, isTicked: false } : attachment
  })
}

/** Those of all jobs on a collective invoice, with one press. */
export const tickReports = (attachments: readonly MailAttachment[], isTicked: boolean) =>
  attachments.map((attachment) =>
    attachment.isMainReport ? { ...attachment, isTicked } : attachment,
  )
