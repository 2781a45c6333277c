/*
 * Lists the vehicle details that the plan would change, each with a button that switches between
 * the document's text and the job's own. A click doesn't alter the row: it records a choice
 * through `review.choose`, and the plan that follows brings the row back with its new decision. In
 * a saved job, rows that bear on the folder add a warning above the list, and another line below
 * it as soon as one of them is taken.
 */
import { Folder } from 'lucide-react'
import { useI18n } from '../../../locales/LocaleProvider'
import type { TextTable } from '../../../locales/types'
import { Notice } from '../../../ui/Notice'
import type { VehicleRow } from '../plan/importPlan'
import { PickButton } from './PickButton'
import { Sheet } from './Sheet'
import type { Review } from './useDocumentImport'

/**
 * The mapped type demands a label for every field a row can have, so a new field without one
 * doesn't compile.
 */
const labelsOf = (t: TextTable): { [Field in VehicleRow['field']]: string } => ({
  make: t.make,
  model: t.model,
  licensePlate: t.licensePlate,
  chassisNr: t.chassisNr,
  year: t.erstzulassung,
  kmStand: t.kmStand,
  auftragsNr: t.auftragsNr,
})

export function VehicleRows({ review }: { review: Review }) {
  const { t } = useI18n()
  const { vehicleRows } = review.plan
  if (vehicleRows.length === 0) return null
  const labels = labelsOf(t)
  // An unsaved job gets an empty list, which silences both folder texts. The icon in a row looks
  // at `folderBearing` alone and shows either way.
  const folderRows = review.job.plan.isSaved
    ? vehicleRows.filter(({ folderBearing }) => folderBearing)
    : []
  // Both spreads are needed: they keep the other choices and the other vehicle fields. Turning
  // `make` from keep to take leaves a choice for `model` as it was.
  const turn = ({ field, decision }: VehicleRow) =>
    review.choose((now) => ({
      ...now,
      vehicle: { ...now.vehicle, [field]: decision === 'take' ? 'keep' : 'take' },
    }))
  return (
    <Sheet title={t.docImportSectionVehicle} count={vehicleRows.length}>
      {folderRows.length > 0 && (
        <Notice tone="warning" className="m-3">
          {t.docImportVehicleFolderWarning}
        </Notice>
      )}
      <dl className="px-3 py-1">
        {vehicleRows.map((row) => (
          <div
            key={row.field}
            className="border-rule flex min-h-9 flex-wrap items-center gap-x-3 py-1 not-last:border-b"
          >
            <dt className="text-ink-soft flex min-w-0 flex-1 basis-28 items-center gap-1.5">
              {labels[row.field]}
              {row.folderBearing && (
                <Folder
                  role="img"
                  aria-label={t.docImportFolderBearing}
                  className="size-3.5 shrink-0"
                />
              )}
            </dt>
            <dd className="flex max-w-full min-w-0 items-center gap-3">
              {row.decision === 'keep' && row.current && (
                <span className="min-w-0 truncate text-xs" title={row.current}>
                  {row.current}
                </span>
              )}
              <PickButton
                isPicked={row.decision === 'take'}
                title={row.document}
                onClick={() => turn(row)}
                className="max-w-64 truncate"
              >
                {row.document}
              </PickButton>
            </dd>
          </div>
        ))}
      </dl>
      {folderRows.some(({ decision }) => decision === 'take') && (
        <p className="px-3 pb-2 text-xs text-amber-800">{t.docImportVehicleFolderWillRename}</p>
      )}
    </Sheet>
  )
}
