/*
 * Renders what the customer reads before he signs: his car and name, the insurer with the claim
 * number, and the two paragraphs around the name of the assignee. It keeps no state, so each
 * change of the form that it is given shows at once. The labels come from the surrounding locale,
 * which the dialog sets to the language of the papers.
 */
import type { Declaration } from '../../documents/claims/declaration'
import { getInsured } from '../../documents/claims/describeCustomer'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import { joinSearchDetails } from '../../utils/joinTexts'
import { SignedCar } from '../SignedCar'
import type { AssignmentForm } from './assignmentForm'

type Props = { job: EstimateRecord; form: AssignmentForm; declaration: Declaration }

/** What the customer puts his name to. */
export function DeclarationToSign({ job, form, declaration }: Props) {
  const { t } = useI18n()
  // Read from the form and not from the job, which does not have these entries until the paper is
  // saved.
  const { insuranceCompany, claimNumber } = form
  // The same declaration object goes into the stored record, so the text on the screen and the
  // text kept with the signature agree.
  const { abtretungPara1, abtretungPara2, assignee } = declaration
  // A job without entries gives an empty vehicle instead of failing. A selbstbehalt of 0 or none
  // leaves its text empty.
  const { selbstbehalt = 0, estimatePayload: { vehicle = {} } = {} } = job
  return (
    <div className="grid content-start gap-3">
      <SignedCar
        {...vehicle}
        licensePlate={vehicle.licensePlate || job.rego}
        customerName={customerDisplayName(getInsured(job), false) || job.customerName}
      />
      <div>
        <p className="text-ink-soft text-xs font-medium">{t.versicherung}</p>
        <p className="font-semibold">{insuranceCompany.trim() || '—'}</p>
        <p className="text-ink-soft">
          {joinSearchDetails([
            claimNumber && `${t.schadenNr} ${claimNumber}`,
            selbstbehalt > 0
              ? `${t.selbstbehalt} ${formatMoney(selbstbehalt, getJobCurrencyFormat(job))}`
              : '',
          ])}
        </p>
      </div>
      <div className="border-accent bg-quiet grid gap-2 border-l-4 px-3 py-2">
        <p>{abtretungPara1}</p>
        <p className="text-center font-semibold">{assignee.name}</p>
        <p>{abtretungPara2}</p>
      </div>
    </div>
  )
}
