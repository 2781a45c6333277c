import { useEffect, useState } from 'react'
import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'

/** Null without one, and in a plain browser, which keeps no records in its folder. */
export function useWorkFolderPath() {
  const [path, setPath] = useState<string | null>(null)
  useEffect(() => {
    if (hasHostFileSystem()) getStoredDirectoryPath().then(setPath, () => {})
  }, [])
  return path
}
