/*
 * Turns the text of a printed calculation into what a job can take over, along with the checks,
 * notes and blockers that go with it. The text is parsed once, with the size bands of the job's
 * profile, and all later steps read that one printout. Their order is fixed by what they pass on:
 * extras feed the probe, the probe feeds checks and panels, and the checks decide what importMoney
 * is told about the paint.
 */
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { normalizeVin } from '../../../utils/vin'
import type {
  AnalysisContext,
  DocumentHeader,
  DocumentImportAnalysis,
  DocumentPatch,
  PdfTextDocument,
} from '../documentTypes'
import { getSizeBands, listBandBlockers } from '../sizeBands'
import { importMoney } from './importMoney'
import { importPanels } from './importPanels'
import { listReadOnlyMoney } from './listReadOnlyMoney'
import { parseSilverdat } from './parseSilverdat'
import { groupExtras, probeAw } from './probeAw'
import { silverdatChecks } from './silverdatChecks'
import { silverdatNotes } from './silverdatNotes'
import type { SilverdatPrintout, SilverdatVehicle } from './silverdatPrintout'

const joinWords = (...texts: (string | undefined)[]) =>
  texts.filter(Boolean).join(' ').replace(/\s+/g, ' ').trim()

/**
 * Takes innermost pairs only and leaves a space, which joinWords then tidies: 'Octavia (5E)'
 * becomes 'Octavia'.
 */
const withoutBrackets = (text: string | undefined) => text?.replace(/\([^()]*\)/g, ' ')

/** The day of the reading can stand behind it. */
const readMileage = (printed = '') => /\d+(?:['’. ]\d{3}\b)*/.exec(printed)?.[0].replace(/\D/g, '')

function readVin(printed = '') {
  const vin = printed.toUpperCase().replace(/\s/g, '')
  // Letters that no such number has were misprinted; which ones, only the car can tell.
  return normalizeVin(vin) === vin ? vin : undefined
}

/**
 * Fields that come out empty are dropped, and if none is left the result is undefined, so that the
 * patch has no vehicle at all.
 */
function importVehicle(printed: SilverdatVehicle): DocumentPatch['vehicle'] {
  const { make = '', haupttyp, untertyp, licensePlate, firstRegistration, kmStand } = printed
  const fields = {
    make: make.charAt(0).toUpperCase() + make.slice(1),
    model: joinWords(withoutBrackets(haupttyp), withoutBrackets(untertyp)),
    year: firstRegistration,
    licensePlate: joinWords(licensePlate?.toUpperCase()),
    chassisNr: readVin(printed.vin),
    kmStand: readMileage(kmStand),
  }
  const read = Object.entries(fields).filter(([, value]) => value)
  return read.length > 0 ? Object.fromEntries(read) : undefined
}

/**
 * Shows the car as printed: a VIN that readVin turns down for the patch still appears here.
 */
function describeHeader({ vehicle, auftragsNr }: SilverdatPrintout): DocumentHeader {
  const { make, haupttyp, licensePlate, vin } = vehicle
  const header = {
    vehicle: joinWords(make, haupttyp),
    plate: licensePlate,
    vin,
    jobNumber: auftragsNr,
  }
  return Object.fromEntries(Object.entries(header).filter(([, value]) => value))
}

/**
 * Only a set-up line outside the panels counts, and the first one found. Ten ZE are one AW,
 * rounded to two decimals, so 105 ZE become 10.5. Without such a line or without a figure of the
 * job there is nothing to compare.
 */
function compareSetUp({ lsfrExtras }: SilverdatPrintout, ruleAW: number | undefined) {
  const line = lsfrExtras.find(
    ({ parentIndex, label }) => parentIndex < 0 && /^R(?:Ü|UE)STZEIT/i.test(label),
  )
  if (!line || ruleAW === undefined) return undefined
  return { documentAW: Math.round(line.ze * 10) / 100, ruleAW }
}

/** Surcharges that no marker of a panel stands for. */
const listOtherExtras = ({ lsfrExtras }: SilverdatPrintout) =>
  lsfrExtras
    .filter(({ kind, parentIndex, label }) =>
      parentIndex < 0 ? !/^R(?:Ü|UE)STZEIT/i.test(label) : kind === 'other',
    )
    .map(({ label }) => label)

export function analyzeSilverdat(
  doc: PdfTextDocument,
  context: AnalysisContext,
): DocumentImportAnalysis {
  const { t, profileId, money } = context
  const printout = parseSilverdat(doc, getSizeBands(profileId))
  const extras = groupExtras(printout)
  const probe = probeAw(printout, extras, context)
  const checks = silverdatChecks(printout, context, probe)
  // Has to be known before importMoney runs; a failed check without withholds changes nothing
  // here.
  const isPaintWithheld = checks.some(({ state, withholds }) => state === 'fail' && withholds)
  const { panels, tailgate, ...fromPanels } = importPanels(printout, context, probe, extras)
  const fromMoney = importMoney(printout, context, isPaintWithheld)
  const vehicle = importVehicle(printout.vehicle)
  const { auftragsNr } = printout
  const patch: DocumentPatch = {
    kindId: 'silverdat',
    panels,
    ...(vehicle && { vehicle }),
    ...(auftragsNr && { auftragsNr }),
    ...fromMoney.patch,
  }
  // Gathers what found no place in the patch from all steps, so that silverdatNotes can name it.
  const leftOut = [
    ...printout.unrecognised,
    ...listOtherExtras(printout),
    ...fromPanels.leftOut,
    ...fromMoney.leftOut,
  ]
  // Needs the finished patch, so it can't move above it.
  const readOnlyMoney = listReadOnlyMoney(printout, patch, context)
  const { currency } = printout
  const ruestzeit = compareSetUp(printout, money.preparationAW)
  // A printout without dents gets that one blocker, and its size bands are not looked at. The
  // currency note stands before all others, and optional fields are left out entirely when there
  // is nothing to show.
  return {
    patch,
    checks,
    blockers:
      printout.lsfr.length === 0
        ? [t.docImportBlockNoLsfr]
        : listBandBlockers(printout.bands, context),
    notes: [
      ...(currency === 'CHF' ? [] : [fillPlaceholders(t.docImportNoteOtherCurrency, { currency })]),
      ...silverdatNotes(printout, context, probe, leftOut),
      ...fromPanels.notes,
      ...(isPaintWithheld && printout.lackierung.length > 0 ? [t.docImportNoteLackWithheld] : []),
    ],
    header: describeHeader(printout),
    ...(tailgate && { tailgate }),
    ...(readOnlyMoney.length > 0 && { readOnlyMoney }),
    ...(ruestzeit && { ruestzeit }),
  }
}
