/*
 * Runs analyzeSilverdat on small printouts and looks at the patch, checks, notes and blockers that
 * come out. Each printout is a list of rows whose cells stand at eight fixed columns; print sets
 * the dent table between optional lines before and after it, and analyze adds a shared context
 * that a test can change in part. The expected work units follow from the real tariff engine, so a
 * change to the tariff can turn these tests red as well.
 */
import { describe, expect, it, test } from 'vitest'
import { calculatePanelAw, type DentCounts } from '../../../engine/hail/panelAw'
import { HAIL_PROFILES, VFFS_PROFILE_ID } from '../../../engine/hail/swissTariffs'
import { de } from '../../../locales/de'
import type { AnalysisContext } from '../documentTypes'
import { textDocument } from '../testing/textDocument'
import { analyzeSilverdat } from './analyzeSilverdat'

type Line = (string | number | undefined)[]

const VFFS = HAIL_PROFILES[VFFS_PROFILE_ID]
const none = undefined

const context: AnalysisContext = {
  t: de.t,
  profileId: VFFS_PROFILE_ID,
  // The same engine that prices a job gives the tariff's work units here, so the checks compare
  // the document with real figures.
  baseAwFor: (dentSizes: DentCounts) =>
    calculatePanelAw({ dentSizes }, VFFS, HAIL_PROFILES, none, none, none, 6).baseAW,
  mixedSecondaryFactor: VFFS.rules.mixedSizeSecondaryFactor,
  money: { fremdAllowed: true, teilePricingAllowed: true, preparationAW: 10 },
}

/**
 * A cell's index decides its column, and undefined leaves one empty: 'Dellen' is the fifth and
 * stands at 260, 'ZE' the seventh and stands at 340.
 */
const DENT_HEADER = ['DVN', 'RC', 'Benennung', none, 'Dellen', none, 'ZE', 'Gesamtpr.']
const PART_HEADER = ['DVN', 'ETN', 'Benennung', none, 'Anzahl', none, 'Preis', 'Gesamtpr.']

/**
 * Builds one row for the panel, with its time under ZE, and below it one row for each size with
 * the text under Benennung. Ten ZE are one AW, so 126 stands for 12.6 AW. Without sizes only the
 * panel row is left.
 */
const dents = (
  code: string,
  name: string,
  time: string | number | undefined,
  ...sizes: string[]
) => [[code, '10', name, none, none, none, time], ...sizes.map((size): Line => [none, none, size])]
const small = (n: number) => `${n} DELLEN GROESSE <= 25 MM`
const medium = (n: number) => `${n} DELLEN GROESSE > 25 MM`
/**
 * Twelve small dents at 100 ZE agree with the tariff, so a test that builds on this panel sees
 * only the failure it adds itself.
 */
const ROOF: Line[] = dents('0110', 'DACH', 100, small(12))

type Parts = { dents?: Line[]; before?: Line[]; after?: Line[]; summary?: Line[] }

const print = ({ dents: rows = ROOF, before = [], after = [], summary = [] }: Parts) =>
  textDocument(
    [40, 80, 120, 200, 260, 300, 340, 400],
    [
      ...before,
      ['Lackschadenfreie Reparatur:'],
      DENT_HEADER,
      ...rows,
      ...after,
      ['Zusammenfassung'],
      ...summary,
    ],
  )

/**
 * The fields in more replace those of the context whole: a test that passes its own money loses
 * preparationAW unless it gives one.
 */
const analyze = (parts: Parts, more: Partial<AnalysisContext> = {}) =>
  analyzeSilverdat(print(parts), { ...context, ...more })

describe('dents', () => {
  // Both sums fit a factor of 0.7 for the size that isn't counted in full. The tariff takes the
  // medium dents in full, 8 + 0.7 × 7 = 12.9, and the document the small ones, 7 + 0.7 × 8 = 12.6.
  // The time check still passes, and the document's figure goes in as manualAW with its reason.
  it('of another weight of mixed sizes bring the work units of the document', () => {
    // Seven small dents are 7 AW, four medium ones 8: the tariff counts these in full, and the
    // document those that are more.
    const rows = dents('0110', 'DACH', 126, small(7), medium(4))
    const { patch, checks, notes } = analyze({ dents: rows })
    expect(checks.find(({ id }) => id === 'c-s5')?.state).toBe('pass')
    expect(patch.panels).toEqual([
      {
        id: 'roof',
        sourceLabel: 'DACH',
        dentSizes: { small: 7, medium: 4, large: 0 },
        manualAW: 12.6,
        manualSource: '126 ZE',
        manualReason: 'mixed-size',
        computedAW: 12.9,
      },
    ])
    expect(notes).toEqual([expect.stringContaining('12.9 AW, das Dokument 12.6 AW')])
  })

  // Expected values read small/medium. Without a given upper part each size is halved and the odd
  // dent goes up: 3 small become 2 and 1, 1 medium becomes 1 and 0. With upper 0/1 the lower half
  // gets what is left of 3/1, which is 3/0.
  test.each([
    ['upper', none, ['trunkUpper 3/1']],
    ['lower', none, ['trunkLower 3/1']],
    ['split', none, ['trunkUpper 2/1', 'trunkLower 1/0']],
    ['split', { small: 0, medium: 1, large: 0 }, ['trunkUpper 0/1', 'trunkLower 3/0']],
  ] as const)('of the boot lid go to its halves: %s', (choice, upper, expected) => {
    // The star marks a time typed by hand, so 120 ZE would come in as 12 AW if the panel stayed
    // whole.
    const rows = dents('54010', 'RUECKWANDKLAPPE', '120*', small(3), medium(1))
    const tailgate = { choice, ...(upper && { upper }) }
    const { patch, notes } = analyze({ dents: rows }, { tailgate })
    const written = patch.panels.map(
      ({ id, dentSizes: sizes }) => `${id} ${sizes.small}/${sizes.medium}`,
    )
    expect(written).toEqual(expected)
    // Nobody knows how a time typed by hand would be shared out.
    const isSplit = choice === 'split'
    expect(patch.panels.some(({ manualAW }) => manualAW === 12)).toBe(!isSplit)
    expect(notes).toHaveLength(isSplit ? 1 : 0)
  })

  // Only the glue line has a marker on the panel. The other one has none, so its label has to turn
  // up in the notes instead of getting lost.
  it('bring the glue technique, and any other surcharge is named', () => {
    const rows: Line[] = [
      ...ROOF,
      [none, none, '25 % KLEBETECHNIK', none, none, none, 25],
      [none, none, '25 % ERSCHWERNIS', none, none, none, 25],
    ]
    const { patch, notes } = analyze({ dents: rows })
    expect(patch.panels[0]).toMatchObject({ id: 'roof', glueTech: true })
    expect(notes).toEqual([expect.stringContaining('25 % ERSCHWERNIS')])
  })

  // The address line stands between the two sizes of one panel. If it ended the panel, the medium
  // dent would be lost and the 13 of the row would no longer match 12 + 1. The time is not the
  // subject here, so c-s5 may fail.
  it('stay with their panel when a page begins between them', () => {
    const rows: Line[] = [
      ['0110', '10', 'DACH', none, 13, none, 108],
      [none, none, small(12)],
      ['8000', none, 'Zürich'],
      [none, none, medium(1)],
    ]
    const { patch, checks } = analyze({ dents: rows })
    expect(checks.filter(({ id, state }) => state === 'fail' && id !== 'c-s5')).toEqual([])
    expect(patch.panels).toMatchObject([{ id: 'roof', dentSizes: { small: 12, medium: 1 } }])
  })

  // The limit of 35 mm differs from the 25 mm of the roof, so the note has to name the panel
  // together with its own limit.
  it('of another size than those of the other panels are named', () => {
    const rows = [...ROOF, ...dents('44210', 'DECKEL V.', 100, '12 DELLEN GROESSE <= 35 MM')]
    expect(analyze({ dents: rows }).notes).toEqual([expect.stringMatching(/DECKEL V\. ≤ 35 mm/)])
  })

  it('that are missing beside a time leave the panel alone', () => {
    const { patch, notes } = analyze({ dents: [...ROOF, ...dents('44210', 'DECKEL V.', 90)] })
    expect(patch.panels.map(({ id }) => id)).toEqual(['roof'])
    expect(notes).toEqual([expect.stringContaining('DECKEL V. 90 ZE')])
  })

  // The whole list of failed checks is compared, so each fault must turn exactly one check red.
  // The row says 13 dents where 12 follow, 140 ZE stand against 100 by the tariff, and a surcharge
  // of 25 % on 100 ZE should be 25 and not 30.
  test.each([
    [
      'another number than below the row',
      [
        ['0110', '10', 'DACH', none, 13, none, 100],
        [none, none, small(12)],
      ],
      'c-s1',
    ],
    ['another time than by the tariff', dents('0110', 'DACH', 140, small(12)), 'c-s5'],
    ['an unknown code', dents('999', 'SPIEGEL', 100, small(12)), 'c-s7'],
    [
      'the same panel twice',
      [...dents('130', 'DACHHOLM L.A.', 100, small(12)), ...dents('311', 'RAHMEN', 100, small(12))],
      'c-s7',
    ],
    [
      'a surcharge that is no quarter',
      [...ROOF, [none, none, '25 % LEICHTMETALL', none, none, none, 30]],
      'c-s6',
    ],
  ] satisfies [string, Line[], string][])('with %s turn a check red', (_name, rows, id) => {
    const failed = analyze({ dents: rows }).checks.filter(({ state }) => state === 'fail')
    expect(failed.map((check) => check.id)).toEqual([id])
    // For a panel named twice the label points to the second row, 311, and not to the first.
    if (id === 'c-s7') expect(failed[0]?.label).toMatch(/ — (999 SPIEGEL|311 RAHMEN)$/)
  })
})

describe('parts', () => {
  const part = (name: string, total: number): Line => [
    '60110',
    'E',
    name,
    none,
    1,
    none,
    total,
    total,
  ]
  const rows = [part('ZIERLEISTE', 40), part('ZIERLEISTE', 42), part('RABATT', -12)]
  const before: Line[] = [['Ersatzteile'], PART_HEADER, ...rows]

  // Both strips share one name and add up to 40 + 42 = 82. The discount keeps its line but gets no
  // price, so the total stays at 82 and not 70.
  it('that are equal add up, and a discount is named', () => {
    const { patch, notes } = analyze({ before })
    expect(patch.teile).toEqual({
      lines: ['ZIERLEISTE', 'RABATT'],
      prices: { ZIERLEISTE: 82 },
      documentTotal: 82,
    })
    expect(notes).toEqual([expect.stringContaining('RABATT -12.00')])
  })

  it('without a name or a readable price are named', () => {
    const unreadable: Line[] = [part('LEISTE', 8), ['60120', none, none, none, 1, none, 9, 9]]
    // The total becomes a text that is no plain figure, while the second row has figures but no
    // name. Either lack alone is enough for a row to be named in the note.
    unreadable[0]?.splice(-1, 1, '8.- ')
    const { notes } = analyze({ before: [...before, ...unreadable] })
    expect(notes.at(-1)).toMatch(/LEISTE 1 8 8\.- +· 60120 1 9 9/)
  })

  // 'Ersatzteile bestellt' starts like the heading of the parts but has no table below it. The
  // search has to go on to the real one, whose three rows give two names.
  it('are found also after a remark that begins like their heading', () => {
    const remarks: Line[] = [
      ['Bemerkungen'],
      ['DVN', none, 'Benennung', none, none, none, 'Bemerkungen'],
      ['0110', none, 'DACH', none, none, none, 'Innen'],
      ['Ersatzteile bestellt'],
    ]
    expect(analyze({ before: [...remarks, ...before] }).patch.teile?.lines).toHaveLength(2)
  })

  // 70 is 40 + 42 - 12. With another currency the patch keeps only the kind and the panels, the
  // currency note comes first, and the amount is still shown as read only.
  it('of a job in euros stay out with all other amounts', () => {
    const summary: Line[] = [['laut Einzelaufstellung', none, none, none, none, none, 'EUR', 70]]
    const { patch, notes, readOnlyMoney } = analyze({ before, summary })
    expect(Object.keys(patch)).toEqual(['kindId', 'panels'])
    expect(notes[0]).toContain('rechnet in EUR, der Auftrag in CHF')
    expect(readOnlyMoney).toEqual([expect.objectContaining({ value: '70.00 EUR' })])
  })

  it('of a job for a principal are read only', () => {
    const money = { fremdAllowed: false, teilePricingAllowed: false }
    expect(analyze({ before }, { money }).patch.teile).toBeUndefined()
  })
})

// Covers the tidying of each field: the bracket leaves the model, the double space leaves the
// plate, and the mileage stops before its date. Below, a VIN with the letter O in place of a zero
// stays out of the patch, while the header still shows it as printed.
it('reads the car as the job writes it', () => {
  const before: Line[] = [
    ['Auftragsdaten'],
    ['Vorgangsbezeichnung', none, none, 'A-17'],
    ['Halter und Fahrzeugdaten'],
    ['Hersteller', none, 'skoda', none, 'Kontrollschild', none, 'zh  123'],
    ['Haupttyp', none, 'Octavia (5E)', none, 'VIN', none, 'TMBJJ7NE8J0123456'],
    ['Untertyp', none, none, none, 'VIN', none, 'TMBJJ7NE8J0123456'],
    ['Laufleistung', none, "45'210 km (12.03.2024)", none, '1. Inverkehrssetzung', none, '03.2018'],
  ]
  const { patch } = analyze({ before })
  expect(patch.auftragsNr).toBe('A-17')
  expect(patch.vehicle).toEqual({
    make: 'Skoda',
    model: 'Octavia',
    licensePlate: 'ZH 123',
    chassisNr: 'TMBJJ7NE8J0123456',
    kmStand: '45210',
    year: '03.2018',
  })
  const misprinted = before.map((line) =>
    line.map((text) => (text === 'TMBJJ7NE8J0123456' ? 'TMBJJ7NE8JO123456' : text)),
  )
  const other = analyze({ before: misprinted })
  expect(other.patch.vehicle?.chassisNr).toBeUndefined()
  expect(other.header.vin).toBe('TMBJJ7NE8JO123456')
})

it('is no use without dents or with other sizes of them', () => {
  expect(analyzeSilverdat(textDocument([40], [['SilverDAT']]), context).blockers).toEqual([
    de.t.docImportBlockNoLsfr,
  ])
  // The default printout does have dents, so this blocker can only come from the size bands of the
  // other profile, which it names.
  const [blocker] = analyze({}, { profileId: 'zurich-2024' }).blockers
  expect(blocker).toContain('Zürich 2024')
})
