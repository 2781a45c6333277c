import { useCallback, useEffect, useState } from 'react'
import { resolveVaultPhotoUrlAsync } from '../../host/photos/photoBlobCache'
import { getPhotoDisplaySource } from '../../host/photos/photoDisplay'
import type { PhotoRecord } from '../../records/types/photo'
import type { Attached } from '../../state/openJob'

/** Another device may still be sending the picture, and reception come back. */
const LOOK_AGAIN_MS = 4000

/** Where the picture comes from, and whether it is seen or missing; neither until that is known. */
export function usePhotoDisplayUrl(photo: Attached<PhotoRecord>) {
  const { file, relativePath, contentHash } = photo
  const [lookedAt, setLookedAt] = useState(Date.now)
  const direct = file ? '' : getPhotoDisplaySource(photo, lookedAt)
  const [url, setUrl] = useState<string>()
  const [isSeen, setSeen] = useState(false)
  /** When it was last looked for in vain. Stays while it is looked for again, so that nothing flickers. */
  const [missedAt, setMissedAt] = useState<number>()
  const onLoad = useCallback(() => {
    setSeen(true)
    setMissedAt(undefined)
  }, [])
  const onError = useCallback(() => {
    setSeen(false)
    setMissedAt(lookedAt)
  }, [lookedAt])
  useEffect(() => {
    if (direct) return
    let isWanted = true
    let made = ''
    const release = () => made && URL.revokeObjectURL(made)
    const make = async () =>
      file ? URL.createObjectURL(file) : resolveVaultPhotoUrlAsync(relativePath, contentHash)
    void make()
      .catch(() => '')
      .then((address) => {
        made = address
        if (!isWanted) release()
        else if (address) setUrl(address)
        else onError()
      })
    return () => {
      isWanted = false
      release()
      setUrl(undefined)
    }
  }, [direct, file, relativePath, contentHash, onError])
  useEffect(() => {
    if (file || missedAt === undefined) return
    // A page that nobody sees paints nothing, and so asks for nothing.
    const lookAgain = () => requestAnimationFrame(() => setLookedAt(Date.now()))
    const timer = setTimeout(lookAgain, LOOK_AGAIN_MS)
    return () => clearTimeout(timer)
  }, [file, missedAt])
  const isMissing = !file && missedAt !== undefined
  return { url: direct || url, isSeen, isMissing, onLoad, onError }
}
