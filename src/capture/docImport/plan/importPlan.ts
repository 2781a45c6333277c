import { DENT_SIZES, type DentCounts } from '../../../engine/hail/panelAw'
import type { RoundFn } from '../../../engine/types'
import type { TextTable } from '../../../locales/types'
import type { JobPayload } from '../../../records/types/estimate'
import type {
  DocKindId,
  DocumentImportAnalysis,
  ImportedMarker,
  ImportedPanel,
  ImportedVehicleField,
} from '../documentTypes'

export type Decision = 'take' | 'keep'

export type PanelRow = Pick<
  ImportedPanel,
  'id' | 'sourceLabel' | 'manualAW' | 'manualSource' | 'manualReason' | 'computedAW'
> & {
  document: DentCounts
  current: DentCounts
  newFlags: { [Marker in ImportedMarker]?: true }
  /** Markers of a panel without damage, such as the glue technique of a new job: the document knows. */
  droppedFlags: readonly (ImportedMarker | 'hfSteel')[]
  conflict: boolean
  unchanged: boolean
  decision: Decision
  /** The job lacks the panel, and an import adds none. */
  isMissing?: true
  /** The job replaces the panel, so that dents would cost nothing there. */
  isNewPart?: true
  currentManualAW?: number
  manualFromImport?: true
  /** Write the document's work units; only where they differ from the job's. */
  takeManual?: boolean
  /** Take out those of an earlier import; only where the document has none any more. */
  clearManual?: boolean
}

export type VehicleRow = {
  field: ImportedVehicleField | 'auftragsNr'
  document: string
  current: string
  conflict: boolean
  /** Part of the name of the job's folder. */
  folderBearing: boolean
  decision: Decision
}

export type MoneyRow = {
  label: string
  price: number
  sourceLabel: string
  state: 'new' | 'replaced' | 'kept'
  ze?: number
  std?: number
  fromPreviousImport?: true
}

export type PartsPlan = {
  incoming: { line: string; price: number | null }[]
  existing: string[]
  documentTotal: number
  /** As the job rounds them. */
  appTotal: number
  importPrices: boolean
}

export type DocumentImportPlan = Pick<
  DocumentImportAnalysis,
  'checks' | 'blockers' | 'notes' | 'header' | 'tailgate' | 'readOnlyMoney'
> & {
  kindId: DocKindId
  rows: PanelRow[]
  vehicleRows: VehicleRow[]
  demontageRows: MoneyRow[]
  nebenkostenRows: MoneyRow[]
  nebenkostenRabattApplies: boolean
  lackierungRows: MoneyRow[]
  lackierungImport: boolean
  lackierungRabattApplies: boolean
  lackierungTotals?: { documentTotal: number; appTotal: number }
  /** Removal work that earlier releases imported as outside services. */
  legacyFremdRows: MoneyRow[]
  discountPercent: number
  teile?: PartsPlan
  preparationOverride?: {
    documentAW: number
    ruleAW: number
    currentOverride?: number
    take: boolean
  }
  hourlyRate?: { document: number; current?: number; take: boolean }
  /** What follows from the import, beside the figures. */
  disclosures: string[]
}

export type PlanContext = {
  t: TextTable
  job: JobPayload
  isSaved: boolean
  currentHourlyRate?: number
  discountPercent?: number
  roundMoney: RoundFn
  documentLocale?: string
}

export const isNew = ({ state }: MoneyRow) => state === 'new'

export const hasOtherDents = ({ document, current }: Pick<PanelRow, 'document' | 'current'>) =>
  DENT_SIZES.some((size) => document[size] !== current[size])

/** Taking over a row that leaves the panel as it is writes nothing. */
export const isPanelWritten = (row: PanelRow) =>
  row.decision === 'take' &&
  !row.isMissing &&
  (hasOtherDents(row) ||
    Object.keys(row.newFlags).length + row.droppedFlags.length > 0 ||
    row.takeManual === true ||
    row.clearManual === true)

export const isVehicleRowTaken = ({ decision }: VehicleRow) => decision === 'take'

/** The paint that is really taken over. */
export const listNewPaint = ({ lackierungImport, lackierungRows }: DocumentImportPlan) =>
  lackierungImport ? lackierungRows.filter(isNew) : []

export const isImportPlanBlocked = ({ blockers, checks }: DocumentImportPlan) =>
  blockers.length > 0 || checks.some(({ state, withholds }) => state === 'fail' && !withholds)

export const isImportPlanNoop = (plan: DocumentImportPlan) =>
  !plan.rows.some(isPanelWritten) &&
  !plan.vehicleRows.some(isVehicleRowTaken) &&
  [...plan.demontageRows, ...plan.nebenkostenRows].every(({ state }) => state === 'kept') &&
  (!plan.lackierungImport || plan.lackierungRows.every(({ state }) => state === 'kept')) &&
  plan.legacyFremdRows.length === 0 &&
  !plan.teile &&
  !plan.preparationOverride?.take &&
  !plan.hourlyRate?.take
