/*
 * Recognises a file by a manifest that holds both a sender and a job, and shows which company sent
 * it.
 */
import { isRecord } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { stringOrEmpty } from '../../utils/texts'
import { FactList } from '../FactList'
import { JobFileFrame } from './JobFileFrame'
import type { JobFileKind } from './jobFileKind'

/** What goes between a principal and his subcontractors. So far it is only named. */
export const partnerFiles: JobFileKind = {
  isMeant: ({ sender, job }) => isRecord(sender) && isRecord(job),
  // isMeant gives back a plain boolean, which does not narrow the type of the sender here. So it
  // is checked again.
  open: async ({ manifest: { sender } }) => (
    <PartnerFile company={isRecord(sender) ? stringOrEmpty(sender.company) : ''} />
  ),
}

function PartnerFile({ company }: { company: string }) {
  const { t } = useI18n()
  return (
    <JobFileFrame title={t.jobTransferIsSubFileTitle}>
      <FactList facts={[[t.jobTransferFrom, company]]} />
    </JobFileFrame>
  )
}
