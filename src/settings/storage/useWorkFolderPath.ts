import { hasHostFileSystem } from '../../host/detect'
import { useWorkFolder } from '../../vault/useWorkFolder'

/** Null without one, and in a plain browser, which keeps no records in its folder. */
export function useWorkFolderPath() {
  const path = useWorkFolder((folder) => folder.path)
  return (hasHostFileSystem() && path) || null
}
