import { Images } from 'lucide-react'
import { hasHostFileSystem } from '../../host/detect'
import type { JobAction } from '../../jobs/jobActions'

/** Whether the photos of a job are all where they should be. */
export const checkPhotos: JobAction = {
  describe: ({ lastFolderPath }, t) =>
    hasHostFileSystem() && lastFolderPath ? { icon: Images, label: t.fotosPruefen } : undefined,
  run: async (id) => (await import('./runPhotoCheck')).runPhotoCheck(id),
}
