/*
 * Puts the parts of a received job together in one dialog. `receivedJobTarget` holds the id of the
 * job, `useReceivedJob` turns it into one description, and the sections all draw on that same
 * object. Closing the dialog goes through the target as well.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Dialog } from '../../ui/Dialog'
import { joinNameParts } from '../../utils/joinTexts'
import { PaperRows } from '../papers/PaperRows'
import { AgreedAmount } from './AgreedAmount'
import { AgreedTerms } from './AgreedTerms'
import type { ReceivedJob } from './describeReceivedJob'
import { HandedOn, HandingOn } from './HandingOn'
import { JobFacts } from './JobFacts'
import { JobPrice } from './JobPrice'
import { NextStep } from './NextStep'
import { PrincipalFacts } from './PrincipalFacts'
import { receivedJobTarget } from './receivedJobTarget'
import { listReceivedPapers } from './receivedPapers'
import { useReceivedJob } from './useReceivedJob'

/** All that is between this business and the principal of a job, and what comes next. */
export function ReceivedSubJobModal() {
  // Hooks have to run on every render, so a missing target becomes an empty id instead of an early
  // return.
  const { jobId = '' } = receivedJobTarget.use() ?? {}
  const { t } = useI18n()
  const received = useReceivedJob(jobId)
  // `null` and `undefined` differ here: `null` brings the message that this is no such job, while
  // `undefined` leaves the dialog with its title alone.
  return (
    <Dialog
      title={joinNameParts(t.subAuftragModalTitle, received?.job.reportNumber)}
      onClose={receivedJobTarget.close}
    >
      {received === null && <p>{t.subNotASubRapport}</p>}
      {received && <Received received={received} />}
    </Dialog>
  )
}

function Received({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  // Sections without content, such as the price, return nothing by themselves. Handing on is the
  // exception and is decided here: a job that has been forwarded is not offered for it again.
  return (
    <div className="grid grid-cols-1 gap-4">
      <HandedOn received={received} />
      <AgreedAmount received={received} />
      <JobFacts received={received} />
      <NextStep received={received} />
      <PaperRows jobId={received.job.id} papers={listReceivedPapers(received, t)} />
      <div className="border-rule -mx-4 border-y">
        <JobPrice received={received} />
        <AgreedTerms received={received} />
        <PrincipalFacts received={received} />
      </div>
      {!received.origin.forwardedTo && <HandingOn received={received} />}
    </div>
  )
}
