import { History } from 'lucide-react'
import { historyTarget } from '../app/state/historyTarget'
import type { JobAction } from '../jobs/jobActions'

export const openHistorie: JobAction = {
  describe: (_, t) => ({ icon: History, label: t.historie }),
  key: 'h',
  open: (id) => historyTarget.open({ id, entityType: 'estimate' }),
}
