import { hasHostFileSystem } from '../detect'
import { getStoredDirectoryPath } from './baseDirectory'
import { isWorkFolderMirrorAttached } from './workFolderMirror'

/** Whether other devices may share the records of this one. It need not be within reach. */
export const isWorkFolderInUse = async () =>
  isWorkFolderMirrorAttached() && hasHostFileSystem() && Boolean(await getStoredDirectoryPath())
