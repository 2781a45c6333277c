import { useEffect, useEffectEvent, useState } from 'react'
import type { MailAttachment } from '../mailAttachment'

/** What is still printed while the mail is on screen gets its size once it is there. */
export function useMadeFiles(attachments: readonly MailAttachment[]): readonly MailAttachment[] {
  const [sizes, setSizes] = useState<{ readonly [id: string]: number }>({})
  const waitForAll = useEffectEvent(() => {
    for (const { id, isBeingMade, getFile } of attachments) {
      if (!isBeingMade) continue
      const show = (file: File | null) =>
        setSizes((others) => ({ ...others, [id]: file?.size ?? 0 }))
      // What went wrong is told when the mail is to go out.
      getFile().then(show, () => show(null))
    }
  })
  useEffect(() => waitForAll(), [])
  return attachments.map((attachment) => {
    const sizeBytes = sizes[attachment.id]
    return sizeBytes === undefined ? attachment : { ...attachment, sizeBytes, isBeingMade: false }
  })
}
