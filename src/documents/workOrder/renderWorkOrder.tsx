/*
 * Renders the work order that a subcontractor gets: a main page, then a page of parts to remove
 * and pages of photos. Each section is a component that takes the whole input and leaves itself
 * out or shortens itself when its data is missing. The damages come from listDamages and the
 * wording of the pay from describeAgreedPay. The layout decides only about the title and whether
 * the pay is shown. Nothing is stored, but the date and time printed are those of the moment of
 * rendering.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { demontageItemsList } from '../../engine/extras'
import { formatDate, formatMoney } from '../../engine/format'
import { getVatLabel, listAddressLines } from '../../engine/regions/regionTexts'
import type { TextTable, TranslationSet } from '../../locales/types'
import { writeDays } from '../../locales/writeDays'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { translateDemontagePart, translateDemontageParts } from '../../records/jobs/partLabels'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubCalcInput } from '../../records/types/paymentModel'
import type { PhotoRecord } from '../../records/types/photo'
import type { AppSettings } from '../../records/types/settings'
import type { SubAssignment } from '../../records/types/subAssignment'
import { joinNameParts } from '../../utils/joinTexts'
import { listCarFacts } from '../claims/SignedPage'
import { CompanyFooter } from '../page/CompanyFooter'
import { FactList, FactRows } from '../page/FactList'
import { Logo } from '../page/Logo'
import { Page } from '../page/Page'
import { renderDocument } from '../page/renderDocument'
import { PhotoPages } from '../report/PhotoPages'
import { getRecipientFacts } from '../report/reportFacts'
import { describeAgreedPay } from './agreedPay'
import { listDamages } from './damages'
import WORK_ORDER_CSS from './workOrder.css?inline'

/**
 * Goes to the components as their props by spreading, so a field added here reaches each of them.
 * renderFullWorkOrder takes the same input.
 */
export type WorkOrderInput = {
  /**
   * Tells about the car, its damage and the customer. What was agreed with the subcontractor is in
   * the assignment.
   */
  job: EstimateRecord
  assignment: SubAssignment
  /**
   * Of the order, not of the report. It also stands in for the report number on the later pages
   * when the job has none.
   */
  number: string
  /** With their bytes. */
  photos?: readonly PhotoRecord[]
  /** By it the terms name only what the job has. */
  calcInput?: SubCalcInput
  /** Of the business that gives the work away. */
  settings: AppSettings
  /**
   * Its locale becomes the language of the document.
   */
  texts: TranslationSet
}

/**
 * Leaves out missing and blank texts, so no empty lines arise. If nothing is left the result is an
 * empty string, which lets JobDetails fall back with "||".
 */
const lines = (...texts: (string | undefined)[]) => texts.filter((text) => text?.trim()).join('\n')

function Damages({ job, settings, texts }: WorkOrderInput) {
  const { t } = texts
  // A job without a payload counts as one without damage. The section then yields false, which
  // React renders as nothing, so no heading stands above an empty table.
  const rows = listDamages(job.estimatePayload ?? {}, settings, texts)
  return (
    rows.length > 0 && (
      <section className="damages">
        <h2>{t.beschaedigteTeile}</h2>
        <table className="rows">
          <thead>
            <tr>
              <th style={{ width: '40%' }}>{t.panel}</th>
              <th>{t.damage}</th>
            </tr>
          </thead>
          <tbody>
            {rows.map(({ name, damage }, index) => (
              <tr key={index}>
                <td>{name}</td>
                <td>{damage}</td>
              </tr>
            ))}
          </tbody>
        </table>
      </section>
    )
  )
}

function AgreedPay({ job, assignment, calcInput, settings, texts }: WorkOrderInput) {
  const { t } = texts
  const { paymentModel, parkPaymentModel, agreedAmount, paymentTermsDays, currency } = assignment
  // The job decides which of the two models applies. Parking damage has terms of its own.
  const model = pickPaymentModel(job, paymentModel, parkPaymentModel)
  // The amount is compared with undefined and not tested for truth, because an agreed 0 has to be
  // printed. A term of 0 days, on the other hand, leaves its value empty. The amount is shown as
  // agreed and isn't worked out from the model here.
  return (
    <section className="facts">
      <h2>{t.subAgreedPayment}</h2>
      <FactRows
        facts={[
          { label: t.subPaymentModel, value: describeAgreedPay(model, calcInput, t, currency) },
          {
            label: t.subPaymentTerms,
            value: paymentTermsDays ? writeDays(t, paymentTermsDays) : '',
          },
        ]}
      />
      {agreedAmount !== undefined && (
        <p className="pay">
          <span>{t.subContractorPayment}</span>
          <b>{formatMoney(agreedAmount, getCurrencyFormat(currency))}</b>
          <small>
            ({t.exclPrefix} {getVatLabel(t, settings.region)})
          </small>
        </p>
      )}
    </section>
  )
}

/** Who waits for the car, where it stands and when. */
function JobDetails({ job, assignment, settings, texts }: WorkOrderInput) {
  const { t } = texts
  const { customerSnapshot } = job
  const { appointmentDate, appointmentTime, isExternallyBilled } = assignment
  const { company, firstName, surname, name, email, address } = customerSnapshot ?? {}
  // The lines come from the address that resolveCustomerAddress picks. If they are all empty, the
  // plain address text of the customer is shown in their place.
  const place = lines(
    ...listAddressLines(resolveCustomerAddress(customerSnapshot), settings.region),
  )
  // The time is shown only together with a date: "2026-03-05" and "08:30" give "05.03.2026 08:30",
  // while a time alone gives nothing. The customer is written as company and person on two lines,
  // and the single name field is used only when both are empty.
  return (
    <FactList
      title={isExternallyBilled ? `${t.jobDetails} (${t.directBilling})` : t.jobDetails}
      facts={[
        {
          label: t.subAppointmentLabel,
          value: joinNameParts(formatDate(appointmentDate), appointmentDate && appointmentTime),
        },
        { label: t.kunde, value: lines(company, joinNameParts(firstName, surname)) || name },
        { label: t.address, value: place || address },
        { label: t.email, value: email },
      ]}
    />
  )
}

function Notes({ job, assignment, texts }: WorkOrderInput) {
  const { t } = texts
  const { demontageErforderlich, notiz } = job.estimatePayload ?? {}
  const removals = translateDemontageParts(demontageErforderlich, t)
  // The first note belongs to the job and the second to the assignment. Each has its own title,
  // which also serves as its key below, so the two titles have to differ.
  const notes = [
    [t.notiz, notiz],
    [t.notes, assignment.notes],
  ] as const
  // The box is there even when it is empty. Within it, blank notes are left out with their titles.
  return (
    <div className="order-notes">
      {removals && (
        <p>
          <b>{t.demontageErforderlich}:</b> {removals}
        </p>
      )}
      {notes.map(
        ([title, text]) =>
          text?.trim() && (
            <section key={title}>
              <h3>{title}</h3>
              <p className="free-text">{text.trim()}</p>
            </section>
          ),
      )}
    </div>
  )
}

/**
 * Either part may be missing. RemovalPage filters out an empty result, so that no dash is left
 * behind the reference.
 */
const describeCar = ({ estimatePayload }: EstimateRecord) =>
  joinNameParts(estimatePayload?.vehicle?.make, estimatePayload?.vehicle?.model)

/** What has to come off before the dents can be reached. */
function RemovalPage({ job, number, texts }: WorkOrderInput) {
  const { t } = texts
  // Labels are translated first and blank ones dropped after that, so the check for an empty list
  // counts only what would be printed.
  const parts = demontageItemsList(job.estimatePayload ?? {})
    .map(({ label }) => translateDemontagePart(label ?? '', t))
    .filter((label) => label.trim())
  // Without parts there must be no Page at all, or the document would get an empty sheet.
  if (parts.length === 0) return null
  // The number of the report comes first, as the parts belong to the job. An empty string falls
  // back to the number of the order too, which "??" would not do.
  const reference = `${t.rapportNr} ${job.reportNumber || number}`
  return (
    <Page>
      <p className="reference">{[reference, describeCar(job)].filter(Boolean).join(' — ')}</p>
      <section className="extras">
        <h2>{t.demontageSectionTitle}</h2>
        <table className="rows">
          <tbody>
            {parts.map((part, index) => (
              <tr key={index}>
                <td>{part}</td>
              </tr>
            ))}
          </tbody>
        </table>
      </section>
    </Page>
  )
}

function writeStamp(t: TextTable, number: string) {
  // Read once, so that date and time belong to the same moment. Both are in the local time of the
  // device.
  const now = new Date()
  // Pads each part to two digits, so five past nine is written 09:05.
  const time = [now.getHours(), now.getMinutes()]
    .map((part) => `${part}`.padStart(2, '0'))
    .join(':')
  return `${t.erstelltAm} ${formatDate(now)} ${t.um} ${time} · ${number}`
}

/** "damages" tells what there is to repair, and nothing of the pay. */
export type PlainLayout = 'pauschal' | 'damages'

/** What the subcontractor takes along to the car: what, where, when and for how much. */
export function renderWorkOrderHtml(input: WorkOrderInput, layout: PlainLayout = 'pauschal') {
  const { job, assignment, number, photos, settings, texts } = input
  const { t } = texts
  // The one switch between the layouts. 'damages' gets a longer title and no AgreedPay; all other
  // sections are the same.
  const isPaid = layout === 'pauschal'
  const title = isPaid ? t.workOrderTitle : `${t.workOrderTitle} — ${t.woModeDamageList}`
  // The title of the document has the number added, while the heading on the page shows it on a
  // line of its own. The removal page and the photos follow as siblings of the first Page, since
  // they start pages of their own.
  return renderDocument({
    title: `${title} ${number}`,
    language: texts.locale,
    kind: 'report',
    footer: <CompanyFooter settings={settings} texts={texts} />,
    pages: (
      <>
        <Page>
          <style>{WORK_ORDER_CSS}</style>
          <header className="report-header">
            <Logo settings={settings} />
            <div className="report-title">
              <h1>{title}</h1>
              <p className="report-number">{number}</p>
              <p>{formatDate(new Date())}</p>
            </div>
          </header>
          <section className="work-order">
            <div className="columns">
              <FactList
                title={t.subcontractor}
                facts={getRecipientFacts(assignment.subcontractorSnapshot ?? {}, input)}
              />
              <FactList
                title={t.fahrzeug}
                facts={listCarFacts(job.estimatePayload?.vehicle ?? {}, t)}
              />
            </div>
            <Damages {...input} />
            <div className="columns">
              {isPaid && <AgreedPay {...input} />}
              <JobDetails {...input} />
            </div>
            <Notes {...input} />
            <p className="created">{writeStamp(t, number)}</p>
          </section>
        </Page>
        <RemovalPage {...input} />
        <PhotoPages
          photos={photos}
          title={t.photoTitle}
          reportNumber={job.reportNumber || number}
          company={settings.company}
          vehicle={describeCar(job)}
        />
      </>
    ),
  })
}
