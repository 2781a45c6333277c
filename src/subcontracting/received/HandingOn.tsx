/*
 * Covers both sides of passing a received job to another workshop. HandingOn leads to the
 * forwarding dialog or says why that is blocked; HandedOn names the workshop that has the work and
 * lets the user take it back.
 */
import { Forward, Undo2 } from 'lucide-react'
import { revokeSubForward } from '../../jobs/subWork/markForwarded'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { forwardTarget } from '../handingOn/forwardTarget'
import type { ReceivedJob } from './describeReceivedJob'
import { receivedJobTarget } from './receivedJobTarget'

/**
 * Returns the first reason that applies, so a job that is both imported and billed names only the
 * import. Undefined means that nothing blocks.
 */
function findBlock({ isOwnReport, isBilled, origin }: ReceivedJob, t: TextTable) {
  if (!isOwnReport) return t.subForwardBlockedImported
  if (isBilled) return t.subForwardBlockedInvoiced
  // An absent forwardedFrom has to come out as undefined, because the button is disabled for any
  // other value.
  return origin.forwardedFrom && t.subForwardBlockedChained
}

/** Another workshop can do the work in place of this one, and bill it. */
export function HandingOn({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { job } = received
  const block = findBlock(received, t)
  function open() {
    // Closes the received job before the forwarding target opens; only the id is handed over.
    receivedJobTarget.close()
    forwardTarget.open({ jobId: job.id })
  }
  return (
    <div>
      <Button icon={Forward} disabled={block !== undefined} onClick={open}>
        {t.subForwardOpenBtn}
      </Button>
      {block && <p className="text-ink-soft mt-1 text-xs">{block}</p>}
    </div>
  )
}

/** The work is the business of another workshop by now. */
export function HandedOn({ received: { job, origin } }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  // This return has to stay below the hooks, since React needs them called in the same order on
  // each render.
  if (!origin.forwardedTo) return null
  const { subCompany: sub = '—' } = origin.forwardedTo
  // An archived job gets a plain notice; until then the tone is a warning and a second sentence is
  // added.
  return (
    <Notice
      tone={job.isArchived ? 'info' : 'warning'}
      action={
        <Button
          size="sm"
          icon={Undo2}
          disabled={isBusy}
          onClick={() => void run(() => revokeSubForward(job.id))}
        >
          {t.subForwardRevokeBtn}
        </Button>
      }
    >
      <p>{fillPlaceholders(t.subForwardActiveHint, { sub })}</p>
      {!job.isArchived && <p>{t.subForwardUnarchivedWarn}</p>}
      {problem && <p className="font-medium">{problem}</p>}
    </Notice>
  )
}
