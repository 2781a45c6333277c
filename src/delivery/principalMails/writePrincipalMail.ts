/*
 * Builds the mail that tells the principal about a job done for him: greeting, a text chosen by
 * the kind of completion, facts on customer and vehicle, the figures, and the closing. Optional
 * lines are written as false, undefined or empty, and are dropped only when the blocks are joined
 * at the end. The subject is put together from the same title, customer and vehicle, so body and
 * subject cannot name different ones.
 */
import { formatDateTime, formatMoney } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { getEffectiveSettings } from '../../jobs/effectiveSettings'
import { describeVehicle, nameCustomer } from '../../jobs/partnerFiles/writing/partnerFile'
import { computeJobFigures } from '../../jobs/pricing/receivedJobFigures'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import type { TextTable } from '../../locales/types'
import { getTranslations } from '../../records/getTranslations'
import { getOutsideNumber } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { joinNameParts } from '../../utils/joinTexts'
import type { ReceivedJob } from './readReceivedJob'
import type { SentCompletion } from './sentCompletion'

/**
 * Anything falsy stands for a line that does not apply. The helpers may return it freely, since
 * writePrincipalMail filters before joining.
 */
type Line = string | false | undefined

/**
 * An empty value yields no line at all, so a label never stands there alone.
 */
const listFacts = (facts: readonly [label: string, value: string | undefined][]) =>
  facts.map(([label, value]): Line => value && `${label}: ${value}`)

/**
 * Takes out the first comma only, so date and time read as one item beside the dash that joins
 * them to the address.
 */
const writeTime = (time: string | undefined) => formatDateTime(time).replace(',', '')

/** What the customer's work costs, as the principal's own program works it out. */
function writeFigures(job: EstimateRecord, t: TextTable): Line[] {
  const settings = useSettings.getState()
  const { auftraggeber } = useMasterLists.getState()
  const figures = computeJobFigures(job, getSubPricing())
  // Without figures the block holds at most the change note, and it disappears if there is none.
  if (!figures) return []
  const { subtotal, discount, discountPercent, net, vat, vatRate, gross, currency } = figures
  const region = getEffectiveSettings(job, settings, auftraggeber).region || 'CH'
  const money = (amount: number) => formatMoney(amount, currency)
  // A rate of 0 gives no brackets: 8.1 becomes " (8.1%)", 0 becomes nothing.
  const percent = (rate: number) => (rate === 0 ? '' : ` (${rate}%)`)
  const vatLabel = getVatLabel(t, region)
  const hasDiscount = subtotal !== 0 && discount > 0
  // A net of 0 drops net, tax and total together, while a discount can still be listed. Where
  // gross is 0 the total falls back to net: net 100, tax 0 and gross 0 give a total of 100 and no
  // tax line.
  return [
    hasDiscount && `${t.zwischentotal}: ${money(subtotal)}`,
    hasDiscount && `${t.subCustomerDiscount}${percent(discountPercent)}: -${money(discount)}`,
    net !== 0 && `${t.totalExcl} ${t.exclPrefix} ${vatLabel}: ${money(net)}`,
    net !== 0 && vat > 0 && `${vatLabel}${percent(vatRate)}: ${money(vat)}`,
    net !== 0 && `${t.gesamttotal}: ${money(gross || net)}`,
  ]
}

function chooseWords(
  { isOwnReport }: ReceivedJob,
  { isModified, withInvoice }: SentCompletion,
  t: TextTable,
) {
  // For an own report only the invoice decides; isModified has no influence on its words. For the
  // others it is the reverse, and withInvoice is not looked at.
  if (isOwnReport) {
    return withInvoice
      ? [t.subFertigmeldungEmailSubject, t.subOriginatedInvoiceEmailBody]
      : [t.subOriginatedEmailSubject, t.subOriginatedEmailBody]
  }
  return isModified
    ? [t.subCompletionEmailSubject, t.subCompletionEmailBody]
    : [t.subFertigmeldungEmailSubject, t.subFertigmeldungEmailBody]
}

/** In the language of the principal, who knows the job by his own number. */
export function writePrincipalMail(received: ReceivedJob, completion: SentCompletion) {
  const { job } = received
  const settings = useSettings.getState()
  const { t } = getTranslations(resolveEstimateDocumentLanguage(settings, job))
  const [title, text] = chooseWords(received, completion, t)
  const { estimatePayload: payload, updatedAt } = job
  const { customerNotifiedAt, customerNotifiedTo } = job
  const customer = nameCustomer(job)
  const { make, model, plate } = describeVehicle(payload)
  // Used only if a time of notification is stored. An address without a time gives no line, a time
  // without an address gives the time alone.
  const told = [writeTime(customerNotifiedAt), customerNotifiedTo]
  const blocks: readonly (readonly Line[])[] = [
    [t.subEmailGreeting],
    [text],
    listFacts([
      [t.subCustomer, customer],
      [t.fahrzeug, [joinNameParts(make, model), plate].filter(Boolean).join(' — ')],
      [t.chassisNr, payload?.vehicle?.chassisNr],
      [t.subCompletionUpdatedOn, writeTime(updatedAt)],
      [
        t.subAuftraggeberCustomerInformedLine,
        customerNotifiedAt && told.filter(Boolean).join(' — '),
      ],
    ]),
    [
      ...writeFigures(job, t),
      completion.changeNote && `${t.subChangesLabel}: ${completion.changeNote}`,
    ],
    [t.subEmailRegards, settings.company],
  ]
  const car = joinNameParts(joinNameParts(make, model), plate)
  // Filtering happens twice: first the lines within a block, then blocks that came out empty.
  // Without the second step an empty block would leave extra blank lines between its neighbours.
  return {
    subject: [`${title} ${getOutsideNumber(job)}`.trim(), customer, car]
      .filter(Boolean)
      .join(' - '),
    body: blocks
      .map((lines) => lines.filter(Boolean).join('\n'))
      .filter(Boolean)
      .join('\n\n'),
  }
}
