import { Mail } from 'lucide-react'
import type { BatchAction, JobAction } from '../jobs/jobActions'
import { findBulkMailFault } from './jobMails/bulkMailFault'

/** The mails with their texts in all languages are loaded with the first one. */
const loadJobMail = () => import('./jobMails/emailJobPDF')

export const mailJob: JobAction = {
  describe: (_, t) => ({ icon: Mail, label: t.emailSenden }),
  key: 'm',
  run: async (id) => (await loadJobMail()).emailJobPDF(id),
}

export const mailSelected: BatchAction = {
  describe(jobs, t) {
    const note = findBulkMailFault(jobs, t)
    return { icon: Mail, label: t.emailSenden, note, disabled: note !== undefined }
  },
  run: async (ids) => (await import('./jobMails/emailBulkPDFs')).emailBulkPDFs(ids),
}
