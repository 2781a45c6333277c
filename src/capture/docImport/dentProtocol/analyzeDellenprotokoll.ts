/*
 * Turns a parsed dent protocol into what the import needs: a patch of panels, checks, blockers,
 * notes and the car's header data. The parser reads the table first, and everything else is
 * derived from its rows, totals and unmapped lines. Failed checks don't stop the import here; only
 * missing rows or unfitting size bands end up as blockers. Rows with implausible counts are left
 * out of the patch but still take part in the sums and checks.
 */
import { DENT_SIZES, getOutOfTariffFlags } from '../../../engine/hail/panelAw'
import { sum } from '../../../engine/sum'
import { sanitizeDentCount } from '../../../records/jobs/panelRules'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type {
  AnalysisContext,
  DocumentImportAnalysis,
  DocumentImportCheck,
  ImportedPanel,
  PdfTextDocument,
} from '../documentTypes'
import { listNames } from '../listNames'
import { listBandBlockers } from '../sizeBands'
import { DELLENPROTOKOLL_PANELS } from './panelNames'
import {
  type Dellenprotokoll,
  type ProtocolRow,
  parseDellenprotokoll,
} from './parseDellenprotokoll'

type Texts = AnalysisContext['t']

const PANEL_COUNT = Object.keys(DELLENPROTOKOLL_PANELS).length

/**
 * A count must be whole and pass through sanitizeDentCount unchanged. A value that this would
 * alter is refused rather than quietly corrected.
 */
const isCount = (count: number) => Number.isInteger(count) && sanitizeDentCount(count) === count

const isPlausible = ({ counts }: ProtocolRow) => DENT_SIZES.every((size) => isCount(counts[size]))

/**
 * Gives one check per dent size. Without readable totals there is nothing to compare with, so all
 * three are "na" and not "fail".
 */
function checkSums({ rows, totals }: Dellenprotokoll, t: Texts): DocumentImportCheck[] {
  const names = {
    small: t.docImportCheckBandSmall,
    medium: t.docImportCheckBandMedium,
    large: t.docImportCheckBandLarge,
  }
  return DENT_SIZES.map((size) => {
    const id = `c-d1-${size}`
    const band = names[size]
    if (!totals) {
      const label = fillPlaceholders(t.docImportCheckSumMissing, { band })
      return { id, state: 'na', label }
    }
    const printed = totals[size]
    // Lines that ended up in unmapped are missing here, so one that carried dents also shows as a
    // difference from the printed sum.
    const read = sum(rows.map(({ counts }) => counts[size]))
    const label = fillPlaceholders(t.docImportCheckSum, { band, printed, read })
    return { id, state: read === printed ? 'pass' : 'fail', label }
  })
}

function checkPanels({ rows, unmapped }: Dellenprotokoll, t: Texts): DocumentImportCheck {
  const read = new Set(rows.map(({ id }) => id)).size
  // Both numbers are needed: a panel printed twice in place of another gives 14 rows but 13 ids,
  // and a surplus duplicate gives 15 rows with 14 ids.
  const isWhole = rows.length === PANEL_COUNT && read === PANEL_COUNT && unmapped.length === 0
  const label = fillPlaceholders(t.docImportCheckCardinality, { read, expected: PANEL_COUNT })
  // What stood in the way is named, since the protocol has to be looked up there.
  const rest = listNames(unmapped)
  return {
    id: 'c-d2',
    state: isWhole ? 'pass' : 'fail',
    label: rest ? `${label} — ${rest}` : label,
  }
}

function checkCounts({ rows }: Dellenprotokoll, t: Texts): DocumentImportCheck {
  // The ids of these rows go along with the check, so that the dialog can lead to them.
  const wrong = rows.filter((row) => !isPlausible(row))
  if (wrong.length === 0) return { id: 'c-d3', state: 'pass', label: t.docImportCheckDomainOk }
  return {
    id: 'c-d3',
    state: 'fail',
    label: fillPlaceholders(t.docImportCheckDomainBad, { n: wrong.length }),
    rowIds: wrong.map(({ id }) => id),
  }
}

/**
 * The markers hold just the marks that were found, so a panel without any gets no such keys.
 */
const toPanel = ({ id, sourceLabel, counts, markers }: ProtocolRow): ImportedPanel => ({
  id,
  dentSizes: counts,
  sourceLabel,
  ...markers,
})

export function analyzeDellenprotokoll(
  doc: PdfTextDocument,
  context: Pick<AnalysisContext, 't' | 'profileId'>,
): DocumentImportAnalysis {
  const { t } = context
  const protocol = parseDellenprotokoll(doc)
  const { rows, bands, header, nextPage } = protocol
  // Rows outside the tariff are still imported if their counts are plausible; they only add a
  // note.
  const outside = rows.filter(
    ({ counts }) => getOutOfTariffFlags({ dentSizes: counts }).isOutOfTariff,
  )
  return {
    patch: { kindId: 'dellenprotokoll', panels: rows.filter(isPlausible).map(toPanel) },
    checks: [
      ...checkSums(protocol, t),
      checkPanels(protocol, t),
      checkCounts(protocol, t),
      { id: 'c-d4', state: 'na', label: t.docImportCheckNoAwColumn },
    ],
    blockers: rows.length === 0 ? [t.docImportBlockNoRows] : listBandBlockers(bands, context),
    notes: [
      ...(nextPage === undefined
        ? []
        : [fillPlaceholders(t.docImportNoteNextPage, { page: nextPage })]),
      ...outside.map(({ sourceLabel }) =>
        fillPlaceholders(t.docImportOutOfTariffRow, { label: sourceLabel }),
      ),
    ],
    header,
  }
}
