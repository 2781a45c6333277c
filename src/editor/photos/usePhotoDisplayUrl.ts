import { useEffect, useState } from 'react'
import { resolveVaultPhotoUrlAsync } from '../../host/photos/photoBlobCache'
import { getPhotoDisplaySource } from '../../host/photos/photoDisplay'
import type { PhotoRecord } from '../../records/types/photo'
import type { Attached } from '../../state/openJob'

/** Where the picture comes from: missing until that is known, empty when there is none. */
export function usePhotoDisplayUrl(photo: Attached<PhotoRecord>) {
  const { file, relativePath, contentHash } = photo
  const [lookedAt] = useState(Date.now)
  const direct = file ? '' : getPhotoDisplaySource(photo, lookedAt)
  const [url, setUrl] = useState<string>()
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
        if (isWanted) setUrl(address)
        else release()
      })
    return () => {
      isWanted = false
      release()
      setUrl(undefined)
    }
  }, [direct, file, relativePath, contentHash])
  return direct || url
}
