/*
 * Lays out the whole review of a document that was read, from warnings and checks through panels,
 * vehicle and money to what stays unchanged. It splits the panel rows into groups and holds the
 * focused ids, which ChecksBar sets and the panel groups read. Choices aren't kept here but go
 * through the review that is passed down. OtherVehicle comes first and compares the vehicle in the
 * document with that of the job.
 */
import { useState } from 'react'
import { useI18n } from '../../../locales/LocaleProvider'
import { Notice } from '../../../ui/Notice'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { ChecksBar } from './ChecksBar'
import { MoneySection } from './MoneySection'
import { PanelGroup } from './PanelGroup'
import { ReadOnlyMoney } from './ReadOnlyMoney'
import { TailgateCard } from './TailgateCard'
import type { Review } from './useDocumentImport'
import { VehicleRows } from './VehicleRows'

/** What has to be decided stands first, what stays as it is folds away at the end. */
export function ReviewSheet({ review }: { review: Review }) {
  const { t } = useI18n()
  const [focused, setFocused] = useState<readonly string[]>([])
  const { plan } = review
  const needsCare = plan.rows.filter((row) => row.conflict || row.isMissing)
  // The rows are compared by identity, so each one lands in exactly one of the two lists. Of ten
  // rows with two conflicts and one other that is missing, seven are settled, and these are
  // divided again by unchanged.
  const settled = plan.rows.filter((row) => !needsCare.includes(row))
  const group = { review, focused }
  return (
    <>
      <OtherVehicle review={review} />
      {plan.checks.length > 0 && (
        <ChecksBar checks={plan.checks} rows={plan.rows} onFocus={setFocused} />
      )}
      {plan.blockers.map((blocker) => (
        <Notice key={blocker} tone="error">
          {blocker}
        </Notice>
      ))}
      {plan.notes.map((note, index) => (
        <Notice key={index} tone="warning" className="wrap-anywhere">
          {note}
        </Notice>
      ))}
      {plan.tailgate && <TailgateCard review={review} tailgate={plan.tailgate} />}
      <PanelGroup {...group} title={t.docImportSectionConflicts} rows={needsCare} isConflict />
      <VehicleRows review={review} />
      <MoneySection review={review} />
      <PanelGroup
        {...group}
        title={t.docImportSectionChanges}
        rows={settled.filter(({ unchanged }) => !unchanged)}
      />
      <PanelGroup
        {...group}
        title={t.docImportSectionUnchanged}
        rows={settled.filter(({ unchanged }) => unchanged)}
        isFolded
      />
      {plan.readOnlyMoney && <ReadOnlyMoney rows={plan.readOnlyMoney} />}
    </>
  )
}

/**
 * Reduces a text to capital letters and digits, so that spelling doesn't matter: "ab-1 2" becomes
 * "AB12". A missing text becomes empty.
 */
const onlySigns = (text = '') => text.toUpperCase().replace(/[^A-Z0-9]/g, '')

/**
 * An empty side is no difference, because there is nothing to compare. "AB-12" and "ab 12" count
 * as equal, "AB12" and "AB13" don't.
 */
const differ = (one: string | undefined, other: string | undefined) =>
  onlySigns(one) !== '' && onlySigns(other) !== '' && onlySigns(one) !== onlySigns(other)

/** Whoever has taken the wrong file notices it here. */
function OtherVehicle({ review: { plan, job } }: { review: Review }) {
  const { t } = useI18n()
  const { plate, vin } = plan.header
  // A job without a vehicle yields two undefined values, which never differ, so no warning
  // appears.
  const { licensePlate, chassisNr } = job.plan.job.vehicle ?? {}
  // One mismatch is enough for the warning, even if the other value agrees.
  if (!differ(plate, licensePlate) && !differ(vin, chassisNr)) return null
  const join = (...texts: (string | undefined)[]) => texts.filter(Boolean).join(' · ') || '—'
  return (
    <Notice tone="warning" className="font-medium">
      {fillPlaceholders(t.docImportVehicleMismatch, {
        doc: join(plate, vin),
        job: join(licensePlate, chassisNr),
      })}
    </Notice>
  )
}
