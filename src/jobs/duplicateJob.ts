import { CopyPlus } from 'lucide-react'
import { estimateRepo } from '../data/repository/estimateRepo'
import type { JobAction } from './jobActions'
import { openRecordInEditor } from './openRecord'

export const duplicateJob: JobAction = {
  describe: (_, t) => ({ icon: CopyPlus, label: t.parkDuplicate }),
  async run(id) {
    const copy = await estimateRepo.duplicate(id)
    await openRecordInEditor(copy.id)
  },
}
