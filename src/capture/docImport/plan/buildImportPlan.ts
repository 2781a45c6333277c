/*
 * Compares what a document says with the job and gathers the differences as proposals, without
 * writing to either. Panels, vehicle, money and parts are each planned on their own, then joined
 * with the checks and blockers of the analysis. `withDisclosures` comes last, as it works on the
 * assembled plan. The user's choices are laid over the result afterwards, and `applyImportPlan`
 * writes it.
 */
import { teileLines } from '../../../engine/extras'
import { getPanelLabel } from '../../../engine/format'
import { readNumber } from '../../../engine/values'
import { hasDamage } from '../../../records/jobs/panelRules'
import type { JobPayload } from '../../../records/types/estimate'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import {
  type DocumentImportAnalysis,
  type DocumentPatch,
  IMPORTED_VEHICLE_FIELDS,
  type ImportedVehicleField,
} from '../documentTypes'
import type { DocumentImportPlan, PlanContext, VehicleRow } from './importPlan'
import { comparePrices, planMoneyRows, planParts } from './planMoney'
import { planPanels } from './planPanels'
import { withDisclosures } from './withDisclosures'

const IS_FOLDER_BEARING: { [Field in ImportedVehicleField]: boolean } = {
  make: true,
  model: true,
  licensePlate: true,
  chassisNr: true,
  year: false,
  kmStand: false,
}

/**
 * Counted in characters after white space has been folded. The cut can fall right behind a word,
 * which is why the text is trimmed once more.
 */
const LONGEST_TEXT = 80

/** These texts name folders, so they are one line that a folder can be called. */
const toLine = (text: string | undefined) =>
  (text ?? '').replace(/\s+/g, ' ').trim().slice(0, LONGEST_TEXT).trim()

/**
 * The order number joins the vehicle fields here, so that it gets the same comparison and the same
 * kind of row.
 */
function planVehicle(patch: DocumentPatch, job: JobPayload, isSaved: boolean): VehicleRow[] {
  const { vehicle, auftragsNr } = patch
  const pairs = [
    ...IMPORTED_VEHICLE_FIELDS.map((field) => ({
      field,
      document: toLine(vehicle?.[field]),
      current: (job.vehicle?.[field] ?? '').trim(),
      folderBearing: IS_FOLDER_BEARING[field],
    })),
    {
      field: 'auftragsNr' as const,
      document: toLine(auftragsNr),
      current: (job.auftragsNr ?? '').trim(),
      folderBearing: false,
    },
  ]
  // A field that the document leaves empty makes no row, so an import can't clear what the job
  // has. Equal texts make none either.
  return pairs
    .filter(({ document, current }) => document && document !== current)
    .map((pair) => {
      // Overwriting a value, or filling one that bears on the folder of a saved job, has to be
      // chosen by the user. With both fields empty in a saved job, `model` starts as keep and
      // `kmStand` as take; in an unsaved one both start as take.
      const conflict = pair.current !== ''
      const isRisky = conflict || (pair.folderBearing && isSaved)
      return { ...pair, conflict, decision: isRisky ? 'keep' : 'take' }
    })
}

/** The document lists damaged panels alone, so it can't tell that one isn't damaged any more. */
function notePanelsLeft({ panels }: DocumentPatch, { t, job }: PlanContext): string[] {
  // These are panels with damage in the job that the document doesn't mention. They stay as they
  // are, and the note names them. A document without any panels gives no note, as it would
  // otherwise list every damaged panel.
  const left = (job.panels ?? []).filter(
    (panel) => hasDamage(panel) && !panels.some(({ id }) => id === panel.id),
  )
  const names = left.map((panel) => getPanelLabel(panel, t)).join(' · ')
  return names && panels.length > 0
    ? [fillPlaceholders(t.docImportNotePanelsLeft, { panels: names })]
    : []
}

/** What a document would change in the job, each thing with a proposal that the user can turn. */
export function buildImportPlan(
  analysis: DocumentImportAnalysis,
  context: PlanContext,
): DocumentImportPlan {
  const { job, isSaved, currentHourlyRate, discountPercent = 0, roundMoney } = context
  const { patch, checks, blockers, notes, header, tailgate, readOnlyMoney, ruestzeit } = analysis
  const { lackierung, teile, hourlyRate } = patch
  // An override already in the job is respected: with 12 in the document and 10 by the rule, the
  // proposal starts ticked if there is none, and unticked if there is one. Where document and rule
  // agree, there is nothing to propose.
  const currentOverride = readNumber(job.preparationAWOverride)
  // The conditional spreads leave a key out altogether where the document has nothing for it, so
  // later code can ask for its mere presence.
  const plan: DocumentImportPlan = {
    kindId: patch.kindId,
    rows: planPanels(patch.panels, job),
    vehicleRows: planVehicle(patch, job, isSaved),
    checks,
    blockers,
    notes: [...notes, ...notePanelsLeft(patch, context)],
    header,
    ...(tailgate && { tailgate }),
    ...(readOnlyMoney && { readOnlyMoney }),
    ...planMoneyRows(patch, job),
    nebenkostenRabattApplies: true,
    lackierungImport: true,
    lackierungRabattApplies: job.fremdleistungenRabattApplies === true,
    ...(lackierung && {
      lackierungTotals: comparePrices(
        lackierung.map(({ price }) => price),
        roundMoney,
      ),
    }),
    discountPercent,
    ...(teile && { teile: planParts(teile, teileLines(job), roundMoney) }),
    ...(ruestzeit &&
      ruestzeit.documentAW !== ruestzeit.ruleAW && {
        preparationOverride: {
          ...ruestzeit,
          ...(currentOverride !== undefined && { currentOverride }),
          take: currentOverride === undefined,
        },
      }),
    ...(hourlyRate !== undefined && {
      hourlyRate: {
        document: hourlyRate,
        ...(currentHourlyRate !== undefined && { current: currentHourlyRate }),
        take: true,
      },
    }),
    disclosures: [],
  }
  return withDisclosures(plan, context)
}
