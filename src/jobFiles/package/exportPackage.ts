/*
 * Describes the package export as a job action and loads its code only when it runs.
 */
import { Package } from 'lucide-react'
import type { JobAction } from '../../jobs/jobActions'

export const exportPackage: JobAction = {
  describe: (_, t) => ({
    icon: Package,
    label: t.jobPackageExport,
    note: t.jobPackageExportTooltip,
  }),
  run: async (id) => (await import('./exportJobPackage')).exportJobPackage(id),
}
