/*
 * A job action with icon, label and key that opens the history target for the job's id, as an
 * 'estimate'.
 */
import { History } from 'lucide-react'
import type { JobAction } from '../jobs/jobActions'
import { historyTarget } from '../state/historyTarget'

export const openHistorie: JobAction = {
  describe: (_, t) => ({ icon: History, label: t.historie }),
  key: 'h',
  open: (id) => historyTarget.open({ id, entityType: 'estimate' }),
}
