/*
 * Prints made-up dent protocols as positioned text, analyzes them and compares the state of each
 * check by its id. PANELS, HEADING and TOTALS agree with each other and give the GREEN states. The
 * other tests change one thing in them and expect just the affected checks, blockers or notes to
 * differ.
 */
import { expect, it, test } from 'vitest'
import { de } from '../../../locales/de'
import { DOC_IMPORT_ACCEPT_SCORE, detectKinds } from '../documentKinds'
import { textDocument } from '../testing/textDocument'
import { analyzeDellenprotokoll } from './analyzeDellenprotokoll'

type Line = (string | number | undefined)[]

/**
 * The figures add up to TOTALS: 12 + 4 + 7 + 40 + 3 = 66 small, 3 + 10 = 13 medium and 2 large.
 * Whoever changes a count here has to change the totals too.
 */
const PANELS: Line[] = [
  ['Motorhaube (A)', 12, 3],
  ['Kotflügel links', 4],
  ['Kotflügel rechts'],
  ['Tür vorne links'],
  ['Tür hinten links'],
  ['Tür vorne rechts', '7*'],
  ['Tür hinten rechts'],
  ['Dach (A)(K)', 40, 10, 2],
  ['Seitenwand links'],
  ['Seitenwand rechts'],
  ['Dachholm links'],
  ['Dachholm rechts'],
  ['Heckklappe oben (VD)', 3],
  ['Heckklappe unten'],
]

const HEADING = ['Bauteil', '≤ 25 mm', '> 25 mm', '> 50 mm']
const TOTALS: Line = ['Summe Dellen', 66, 13, 2]

/**
 * The "Dach" line with 99 stands below the totals, where reading has to have stopped. If it were
 * read, the roof would appear twice and the small sum would be off by 99.
 */
const print = (rows: Line[], { heading = HEADING, totals = TOTALS } = {}) =>
  textDocument(
    [40, 200, 290, 380],
    [
      ['Dellenprotokoll'],
      ['Fahrzeug:', 'Skoda Octavia'],
      ['FIN:', '-'],
      heading,
      ...rows,
      totals,
      ['Dach', 99],
    ],
  )

const read = (doc: ReturnType<typeof print>, profileId = 'vffs-2025') =>
  analyzeDellenprotokoll(doc, { t: de.t, profileId })

const statesOf = (doc: ReturnType<typeof print>) =>
  Object.fromEntries(read(doc).checks.map(({ id, state }) => [id, state]))

/**
 * The check c-d4 is "na" whatever the document holds, so no case below changes it.
 */
const GREEN = {
  'c-d1-small': 'pass',
  'c-d1-medium': 'pass',
  'c-d1-large': 'pass',
  'c-d2': 'pass',
  'c-d3': 'pass',
  'c-d4': 'na',
}

it('reads dents, marks and the car', () => {
  const doc = print(PANELS)
  const { patch, blockers, header } = read(doc)
  expect(statesOf(doc)).toEqual(GREEN)
  expect(blockers).toEqual([])
  expect(header).toEqual({ vehicle: 'Skoda Octavia' })
  expect(patch.panels).toHaveLength(14)
  expect(patch.panels.find(({ id }) => id === 'roof')).toEqual({
    id: 'roof',
    sourceLabel: 'Dach (A)(K)',
    dentSizes: { small: 40, medium: 10, large: 2 },
    aluminium: true,
    glueTech: true,
  })
  expect(patch.panels.find(({ id }) => id === 'trunkUpper')?.vordrucken).toBe(true)

  const context = { region: 'CH', profileId: 'vffs-2025', dispatchModel: 'swiss' }
  expect(detectKinds(doc, context)[0]?.score).toBeGreaterThanOrEqual(DOC_IMPORT_ACCEPT_SCORE)
  expect(detectKinds(doc, { ...context, region: 'DE' })).toEqual([])
})

const withLine = (index: number, line: Line) => PANELS.map((row, i) => (i === index ? line : row))

// A line that can't be read leaves the sums alone if it carried no count, so "x" fails c-d2 only.
// The 2.5 is read as a figure: the panel is found, but the small sum becomes 68.5 instead of 66
// and the count is not whole. A repeated name still gives 14 rows, but only 13 different panels.
test.each([
  ['a count that is none', withLine(2, ['Kotflügel rechts', 'x']), { 'c-d2': 'fail' }],
  ['half a dent', withLine(2, ['Kotflügel rechts', 2.5]), { 'c-d1-small': 'fail', 'c-d3': 'fail' }],
  ['an unknown name', withLine(2, ['Spiegel']), { 'c-d2': 'fail' }],
  ['the same name twice', withLine(2, ['Kotflügel links']), { 'c-d2': 'fail' }],
  [
    'figures without a name',
    [...PANELS.slice(0, 13), ['Heckklappe unten'], [undefined, 5, 1]],
    { 'c-d2': 'fail' },
  ],
  ['another figure', withLine(1, ['Kotflügel links', 5]), { 'c-d1-small': 'fail' }],
])('%s turns its check red', (_name, rows, states) => {
  expect(statesOf(print(rows))).toEqual({ ...GREEN, ...states })
})

// The extra cell falls into the first column beside the 4. The whole line is then dropped, so its
// 4 is missing from the small sum, which comes to 62 against the printed 66.
it('two figures in one column make the line unreadable', () => {
  const doc = print(PANELS)
  const line = doc.lines.find(({ text }) => text.startsWith('Kotflügel links'))
  line?.cells.push({ x: 215, w: 5, s: '3' })
  expect(statesOf(doc)).toMatchObject({ 'c-d2': 'fail', 'c-d1-small': 'fail' })
})

it('says that a table on two pages is read from the first one alone', () => {
  const doc = print(PANELS)
  // The first four lines are title, car and heading, so the page breaks after the eighth panel and
  // the totals lie on the second page.
  const lines = doc.lines.map((line, index) => ({ ...line, page: index < 12 ? 1 : 2 }))
  expect(statesOf({ ...doc, lines })).toMatchObject({ 'c-d2': 'fail' })
  expect(read({ ...doc, lines }).notes).toEqual([expect.stringContaining('auf Seite 2 weiter')])
  expect(read(doc).notes).toEqual([])
})

it('is only for a job that sorts its dents alike', () => {
  expect(read(print(PANELS), 'zurich-2024').blockers).toEqual([
    expect.stringMatching(/≤ 25 mm .* Zürich 2024 \(≤ 20 mm \/ > 20 mm \/ > 35 mm\)/),
  ])
  // Without "mm" the middle heading gives no bound, though its column is still found and the rows
  // are read.
  const unreadable = print(PANELS, { heading: ['Bauteil', '≤ 25 mm', 'mittel', '> 50 mm'] })
  expect(read(unreadable).blockers).toEqual([de.t.docImportBlockBandsUnreadable])
  // With two columns no row is read at all, and that blocker comes before any about the size
  // bands.
  const twoColumns = print(PANELS, { heading: ['Bauteil', '≤ 25 mm', '> 25 mm'] })
  expect(read(twoColumns).blockers).toEqual([de.t.docImportBlockNoRows])
})
