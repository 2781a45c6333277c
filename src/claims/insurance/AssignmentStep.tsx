/*
 * Shows the assignment of a case with its number and time, and lets the user print it or open the
 * page where it is signed. The step keeps no copy of the assignment: it draws what the facts hold,
 * so it changes when they do. Both buttons run through the same useWork, which blocks them while
 * one is busy and gives the failure shown below.
 */
import { loadAssignmentPage } from '../../documents/claims/assignmentPdf'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { isAssignmentSigned } from '../../records/assignments'
import { Button } from '../../ui/Button'
import { describeFormerInsurer } from '../assignment/describeFormerInsurer'
import type { CaseFacts } from './caseFacts'
import { Failure } from './Failure'
import { useWork } from './useWork'

/** The customer gives his claim to the workshop. Better before the insurer is asked, but no must. */
export function AssignmentStep({ facts: { job, assignment } }: { facts: CaseFacts }) {
  const { t } = useI18n()
  const { isBusy, failure, start } = useWork()
  const open = async () => (await import('../assignment/openAssignment')).openAssignment(job.id)
  // The printing code is loaded on the first click. The check is for the type, as the button is
  // there only with an assignment.
  const print = async () => {
    const { printPaper } = await import('../../delivery/files/paperFiles')
    if (assignment) await printPaper(await loadAssignmentPage(assignment, job))
  }
  // Without a signature the line recommends getting one. With one it speaks only if
  // describeFormerInsurer has something to say.
  const warning = isAssignmentSigned(assignment)
    ? describeFormerInsurer(job, assignment, t)
    : t.abtretungEmpfehlung
  return (
    <div className="grid gap-2">
      <div className="flex flex-wrap items-center justify-between gap-2">
        <p className="min-w-0">
          {assignment?.assignmentNumber}
          {assignment && (
            <span className="text-ink-soft">
              {' '}
              {formatDateTime(assignment.signedAt ?? assignment.createdAt)}
            </span>
          )}
          {warning && <span className="text-ink-soft block">{warning}</span>}
        </p>
        <div className="flex gap-2">
          {assignment && (
            <Button size="sm" disabled={isBusy} onClick={() => start(print)}>
              {t.drucken}
            </Button>
          )}
          <Button size="sm" disabled={isBusy} onClick={() => start(open)}>
            {assignment ? t.anzeigen : t.erstellen}
          </Button>
        </div>
      </div>
      <Failure text={failure} />
    </div>
  )
}
