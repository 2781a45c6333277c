import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { useRead } from '../../utils/useRead'

/** Null without one, and in a plain browser, which keeps no records in its folder. */
export function useWorkFolderPath() {
  const [path] = useRead(async () => (hasHostFileSystem() ? getStoredDirectoryPath() : null))
  return path ?? null
}
