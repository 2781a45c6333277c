/*
 * Writes a dent protocol as HTML, from which the tests make a PDF to read back. It looks up each
 * panel of PANEL_NAMES in the job, prints its dents in three size columns and adds a line of sums
 * under them; the vehicle stands in a table above.
 */
import { type DentCounts, getDentCounts } from '../../../engine/hail/panelAw'
import { sum } from '../../../engine/sum'
import type { JobPanel, JobPayload } from '../../../records/types/estimate'
import { getSizeBands } from '../sizeBands'
import { type PrintedLook, writePage, writeTable } from './printedPage'

/**
 * The order here is the order of the printed rows. A panel that is not listed appears in neither
 * the rows nor the sums.
 */
const PANEL_NAMES = {
  hood: 'Motorhaube',
  fenderFL: 'Kotflügel links',
  fenderFR: 'Kotflügel rechts',
  doorFL: 'Tür vorne links',
  doorRL: 'Tür hinten links',
  doorFR: 'Tür vorne rechts',
  doorRR: 'Tür hinten rechts',
  roof: 'Dach',
  quarterPanelL: 'Seitenwand links',
  quarterPanelR: 'Seitenwand rechts',
  roofRailL: 'Dachholm links',
  roofRailR: 'Dachholm rechts',
  trunkUpper: 'Heckklappe oben',
  trunkLower: 'Heckklappe unten',
}

/**
 * A hood with aluminium and vordrucken set is printed as Motorhaube (A) (VD).
 */
const writeMarkers = (panel: JobPanel) =>
  [panel.aluminium && ' (A)', panel.glueTech && ' (K)', panel.vordrucken && ' (VD)']
    .filter(Boolean)
    .join('')

/**
 * A count of 0 becomes an empty cell: 24, 3 and 0 print as 24, 3 and nothing.
 */
const writeCounts = ({ small, medium, large }: DentCounts) =>
  [small, medium, large].map((count) => count || undefined)

/** The dents of a job as another program prints them. */
export function printDentProtocol(job: JobPayload, look?: PrintedLook): string {
  const bands = getSizeBands(job.profileId)
  const panels = Object.entries(PANEL_NAMES).map(([id, name]) => {
    // A panel that the job lacks still gets its row.
    const panel = job.panels?.find((one) => one.id === id) ?? {}
    return { name: name + writeMarkers(panel), counts: getDentCounts(panel) }
  })
  // Adds up the same counts that the rows show; the table in hailJob comes to 118 small, 24 medium
  // and 1 large.
  const total = (size: keyof DentCounts) => sum(panels.map(({ counts }) => counts[size]))
  const { make, model, licensePlate, chassisNr } = job.vehicle ?? {}
  return writePage(
    [
      '<h1>Dellenprotokoll</h1>',
      writeTable({
        widths: [110, 220],
        rows: [
          ['Fahrzeug:', [make, model].filter(Boolean).join(' ') || '-'],
          ['Kennzeichen:', licensePlate ?? '-'],
          ['FIN:', chassisNr ?? '-'],
          ['Vorgangsnummer:', job.auftragsNr ?? '-'],
        ],
      }),
      writeTable({
        widths: [190, 90, 90, 90],
        header: [
          'Bauteil',
          `≤ ${bands?.smallMax} mm`,
          `> ${bands?.mediumMin} mm`,
          `> ${bands?.largeMin} mm`,
        ],
        rows: [
          ...panels.map(({ name, counts }) => [name, ...writeCounts(counts)]),
          ['Summe Dellen', total('small'), total('medium'), total('large')],
        ],
      }),
      '<p>* manuell erfasst</p>',
    ],
    look,
  )
}
