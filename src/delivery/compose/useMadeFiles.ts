import { useEffect, useEffectEvent, useState } from 'react'
import type { MailAttachment } from '../mailAttachment'

/** What nobody has begun to print is made for its size once it is to go along. */
const isToMake = ({ isBeingMade, isTicked, sizeBytes }: MailAttachment) =>
  isBeingMade || (isTicked && sizeBytes === 0)

/** What is still printed while the mail is on screen gets its size once it is there. */
export function useMadeFiles(attachments: readonly MailAttachment[]): readonly MailAttachment[] {
  const [sizes, setSizes] = useState<{ readonly [id: string]: number | 'asked' }>({})
  const waitForAll = useEffectEvent(() => {
    const setSize = (id: string, size: number | 'asked') =>
      setSizes((others) => ({ ...others, [id]: size }))
    for (const attachment of attachments) {
      const { id, getFile } = attachment
      if (id in sizes || !isToMake(attachment)) continue
      setSize(id, 'asked')
      const show = (file: File | null) => setSize(id, file?.size ?? 0)
      // What went wrong is told when the mail is to go out.
      getFile().then(show, () => show(null))
    }
  })
  // Each may be ticked any time.
  useEffect(() => waitForAll())
  return attachments.map((attachment) => {
    const sizeBytes = sizes[attachment.id]
    if (sizeBytes === undefined) return attachment
    return sizeBytes === 'asked'
      ? { ...attachment, isBeingMade: true }
      : { ...attachment, sizeBytes, isBeingMade: false }
  })
}
