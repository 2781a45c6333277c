/*
 * Prints the page on which a customer approved an amount. The facts come from one snapshot, either
 * the one kept with the approval or one made now by `describeApproval`, while signature, day,
 * place and version are read from the job itself. `renderSignedPage` puts the frame around it.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney } from '../../engine/format'
import type { TextTable, TranslationSet } from '../../locales/types'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { FactList } from '../page/FactList'
import { describeApproval, labelApprovedAmount } from './describeApproval'
import { listCarFacts, renderSignedPage, SignedHere } from './SignedPage'

/** Which state of the job was approved, and that there is a newer one. */
function VersionNote({ job, t }: { job: EstimateRecord; t: TextTable }) {
  // With version 3 approved and 3 current, the note is a plain "v3". With 5 current it becomes a
  // caution that names both. A missing current version counts as 0 and so raises no caution.
  const { customerApprovalVersion: approved, currentVersion = 0 } = job
  if (!approved) return null
  // The text has a place for the number. Filled with nothing and trimmed, it leaves the bare
  // label, to which "v" and the number are added in the same way for both versions.
  const label = fillPlaceholders(t.approvedVersionLabel, { n: '' }).trim()
  const text = `${label} v${approved}`
  if (currentVersion <= approved) return <small>{text}</small>
  return (
    <small className="caution">
      <b>{text}</b> · {t.currentVersionLabel} v{currentVersion}
    </small>
  )
}

/**
 * The complete page. Amount, customer, car and sentence are those that were signed. Approvals from
 * before they were kept show the job as it stands.
 */
export function renderApprovalHtml(
  job: EstimateRecord,
  settings: AppSettings,
  texts: TranslationSet,
) {
  const { t } = texts
  // The snapshot is taken whole or not at all: a field missing in a kept one isn't filled from the
  // job.
  const approved = job.customerApprovalSnapshot ?? describeApproval(job, t)
  const { total = 0, currency, customerCountry } = approved
  const day = formatDate(job.customerApprovedAt)
  // Without a recorded place the city of the business is printed. An empty place or day is left
  // out further down together with its comma.
  const place = job.customerApprovalPlace || settings.city
  return renderSignedPage({
    title: t.customerApprovalTitle,
    number: approved.reportNumber,
    ...{ day, settings, texts, customerCountry },
    note: <VersionNote job={job} t={t} />,
    children: (
      <>
        <div className="columns">
          <FactList
            title={t.kunde}
            facts={[
              { label: t.kunde, value: approved.customerName },
              { label: t.address, value: approved.customerAddress },
            ]}
          />
          <FactList title={t.fahrzeug} facts={listCarFacts(approved, t)} />
        </div>
        <section className="declared approved">
          <p>{labelApprovedAmount(job, settings, t)}</p>
          <b>{formatMoney(total, getCurrencyFormat(currency))}</b>
        </section>
        <section className="declared">{approved.consentText}</section>
        <SignedHere
          placeAndDay={`${t.placeAndDateLabel}: ${[place, day].filter(Boolean).join(', ')}`}
          caption={t.customerApprovalSignatureLabel}
          signature={job.customerApprovalSignature}
          signatureType={job.customerApprovalSignatureType ?? 'canvas'}
          signedBy={job.customerApprovedBy}
        />
      </>
    ),
  })
}
