/*
 * Asks each entry of SUB_DOCUMENTS whether it applies to this delegation and lists those that do.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { PaperRows } from '../papers/PaperRows'
import { SUB_DOCUMENTS } from './subDocuments'
import type { DelegatedJob } from './useDelegatedJob'

/** All papers of the delegation, each with what can be done with it. */
export function DocumentRows({ delegated }: { delegated: DelegatedJob }) {
  const { t } = useI18n()
  const { job, assignment } = delegated
  const hasAddress = Boolean(assignment.subcontractorSnapshot?.email)
  // A paper whose describe returns nothing is left out. Its send action is taken off first and put
  // back only if the assignment's snapshot has an email address.
  const papers = SUB_DOCUMENTS.flatMap(({ send, ...paper }) => {
    const described = paper.describe(delegated, t)
    return described ? [{ ...paper, ...described, ...(hasAddress && send && { send }) }] : []
  })
  return <PaperRows jobId={job.id} papers={papers} />
}
