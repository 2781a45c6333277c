/*
 * Renders the controls for a delegation's terms and keeps no copy of them: the form comes in as a
 * prop, and each change goes out through onChange as a whole new form. The job's figures decide
 * which payment types are offered, which extras are reported as missing and whether a separate
 * price for parking damage is asked for.
 */
import { numberOrZero } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { HailPayment } from '../terms/HailPayment'
import { ParkPayment } from '../terms/ParkPayment'
import { PaymentDaysField } from '../terms/PaymentDaysField'
import { SubPermissionFields } from '../terms/SubPermissionFields'
import { effectiveModel, hasWorkUnits, type JobFigures, type TermsForm } from './termsForm'

type Props = {
  form: TermsForm
  figures: JobFigures
  hasApp: boolean
  onChange: (form: TermsForm) => void
}

/** How the open job is paid, and what its subcontractor may do with it. */
export function TermsFields({ form, figures, hasApp, onChange }: Props) {
  const { t } = useI18n()
  const { input, isParking } = figures
  // Only a strict true counts. An unset flag picks the text for a job without preparation, not the
  // one for a customer who keeps it.
  const isLeftToCustomer = useOpenJob(
    (job) => job.currentEstimate.vorbereitungBelongsToCustomer === true,
  )
  // Lays one changed field over the form of this render, so the other fields go out unchanged.
  const change = (changes: Partial<TermsForm>) => onChange({ ...form, ...changes })
  // With no work units a stored aw_rate is shown as a percentage. The form itself keeps aw_rate
  // until HailPayment reports a change.
  const model = effectiveModel(form.model, input)
  const isByHour = model.type === 'aw_rate'
  const consumables = isByHour ? input.consumables : input.consumablesNet
  const preparation = isByHour ? input.preparationAW : input.preparationCost
  return (
    <div className="grid items-start gap-x-8 gap-y-5 lg:grid-cols-2">
      <HailPayment
        label={isParking ? t.subParkPaymentModel : t.subHagelPaymentModel}
        {...(!hasWorkUnits(input) && { hint: t.subRateNeedsUnits })}
        types={hasWorkUnits(input) ? ['aw_rate', 'percentage', 'fixed'] : ['percentage', 'fixed']}
        discountPercent={numberOrZero(input.customerDiscountPercent)}
        missing={{
          consumables: !numberOrZero(consumables) && t.subConsumablesNoneOnJob,
          preparation:
            !numberOrZero(preparation) &&
            (isLeftToCustomer ? t.subVorbereitungCustomerKeeps : t.subVorbereitungNoneOnJob),
        }}
        model={model}
        onChange={(changed) => change({ model: changed })}
      />
      {!isParking && (
        <ParkPayment
          hint={t.subParkTermsAssignHint}
          model={form.parkModel}
          onChange={(parkModel) => change({ parkModel })}
        />
      )}
      <SubPermissionFields
        permissions={form.permissions}
        hasApp={hasApp}
        onChange={(permissions) => change({ permissions })}
      />
      <PaymentDaysField
        className="max-w-48"
        value={form.paymentTermsDays}
        onChange={(paymentTermsDays) => change({ paymentTermsDays })}
      />
    </div>
  )
}
