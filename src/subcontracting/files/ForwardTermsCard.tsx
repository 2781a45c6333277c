/*
 * Shows the terms on which a forwarded report is taken on from its principal. Standing terms are
 * merely displayed; otherwise, if terms are asked for, two fields edit the texts held by the
 * forward entry, and the terms it gives in return feed the preview. PartnerFileImport reads the
 * same entry for its button and for the takeover, so the state has to stay there and not in this
 * card. What the file says about the sending workshop's terms is shown apart, for reading only.
 */
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { writeDays } from '../../locales/writeDays'
import { describeSubPaymentModelShort } from '../../records/subPayment/termsTexts'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { TextField } from '../../ui/TextField'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { ForwardEntry } from './useForwardTerms'

type Props = { file: PartnerFile; forward: ForwardEntry }

/** Under which terms this business works for the principal of a forwarded report. */
export function ForwardTermsCard({ file, forward }: Props) {
  const { t } = useI18n()
  const auftraggeber = file.manifest.forwardOrigin?.companyName ?? '—'
  const { terms } = forward
  // Comes before the look at isAsked, so standing terms never show the fields, whatever that flag
  // says.
  if (forward.isStanding) {
    // Figures are written for a percentage only; with another type the notice keeps just its text.
    // Missing payment days are passed on as 0 here.
    const { type, percentage } = terms?.paymentModel ?? {}
    return (
      <Notice title={t.subForwardStandingTermsTitle}>
        <p>{fillPlaceholders(t.subForwardStandingTermsBody, { auftraggeber })}</p>
        {type === 'percentage' && (
          <p className="tabular-nums">
            {percentage}% · {writeDays(t, terms?.paymentTermsDays ?? 0)}
          </p>
        )}
      </Notice>
    )
  }
  if (!forward.isAsked) return null
  return (
    <section className="grid gap-3">
      <div>
        <h3 className="font-semibold">{t.subForwardTermsTitle}</h3>
        <p className="text-ink-soft">{fillPlaceholders(t.subForwardTermsBody, { auftraggeber })}</p>
      </div>
      <TermsFields forward={forward} />
      <OtherTerms file={file} currency={forward.currency} />
    </section>
  )
}

function TermsFields({ forward }: Pick<Props, 'forward'>) {
  const { t } = useI18n()
  const { terms, percentText, setPercentText, daysText, setDaysText } = forward
  // A blank field is not marked as wrong, only text that leads to no terms. As long as there are
  // none, PartnerFileImport keeps the button of a forward disabled.
  const isInvalid = percentText.trim() !== '' && !terms
  // Exists only with terms. Where no days are set, 0 goes in as the count for the wording, while
  // the placeholder for the days is left blank.
  const preview =
    terms &&
    writeCount(t, 'subForwardTermsPreview', terms.paymentTermsDays ?? 0, {
      percent: terms.paymentModel?.percentage ?? '',
      days: terms.paymentTermsDays ?? '',
    })
  return (
    <Fields isLong>
      <TextField
        autoFocus
        label={t.subForwardTermsPercentLabel}
        inputMode="decimal"
        placeholder="95"
        value={percentText}
        onChange={setPercentText}
        error={isInvalid ? t.subForwardTermsPercentInvalid : undefined}
      />
      <TextField
        label={t.subForwardTermsDaysLabel}
        inputMode="numeric"
        placeholder="30"
        value={daysText}
        onChange={setDaysText}
      />
      {preview && <p className="text-ink-soft col-span-full tabular-nums">{preview}</p>}
    </Fields>
  )
}

/** What the workshop gets that passes the report on: it says nothing about one's own terms. */
function OtherTerms({ file, currency }: { file: PartnerFile; currency: string }) {
  const { t } = useI18n()
  const { forwardReference, sender } = file.manifest
  const { paymentModel, paymentTermsDays } = forwardReference ?? {}
  if (!paymentModel) return null
  // Days are written with a percentage only. A share of 80 without days gives "80% · —", so
  // unknown days are not mistaken for 0 days.
  const text =
    paymentModel.type === 'percentage'
      ? `${paymentModel.percentage ?? '—'}% · ${paymentTermsDays === undefined ? '—' : writeDays(t, paymentTermsDays)}`
      : describeSubPaymentModelShort(paymentModel, t, currency)
  return (
    <Notice title={fillPlaceholders(t.subForwardReferenceTitle, { sub: sender.company || '—' })}>
      <p className="tabular-nums">{text}</p>
    </Notice>
  )
}
