/*
 * Writes a job as a repair calculation in HTML, which the tests read back and compare by price.
 * Times are held in ZE, 100 to the hour, and turned into money by one hourly rate. Dents, labour,
 * parts, costs and paint are first reduced to rows and subtotals; the page is then written section
 * by section, with a summary at the end built from those subtotals. Money is rounded at each step,
 * so the place where a sum is rounded decides whether the printed figures agree.
 */
import { calculatePanelAw, countDents, getDentCounts } from '../../../engine/hail/panelAw'
import { HAIL_PROFILES } from '../../../engine/hail/swissTariffs'
import { round2 } from '../../../engine/money'
import { sum } from '../../../engine/sum'
import { numberOrZero, ownEntry, readNumber } from '../../../engine/values'
import type { JobPanel, JobPayload } from '../../../records/types/estimate'
import { getSizeBands } from '../sizeBands'
import { type Cell, type PrintedLook, writeHeading, writePage, writeTable } from './printedPage'

type SilverdatLook = PrintedLook & {
  /** Times in hours in place of time units. */
  countsHours?: boolean
  /**
   * Changes the printed currency only; amounts are not converted.
   */
  currency?: string
}

/**
 * Code and name as printed; the order of the keys is the order of the rows.
 */
const PARTS = {
  roof: ['0110', 'DACH'],
  roofRailL: ['0130', 'DACHHOLM L.A.'],
  roofRailR: ['0140', 'DACHHOLM R.A.'],
  hood: ['44210', 'DECKEL V.'],
  fenderFL: ['43711', 'KOTFLUEGEL V.L.'],
  fenderFR: ['43712', 'KOTFLUEGEL V.R.'],
  doorFL: ['20111', 'TUER V.L.'],
  doorFR: ['20112', 'TUER V.R.'],
  doorRL: ['24111', 'TUER H.L.'],
  doorRR: ['24112', 'TUER H.R.'],
  quarterPanelL: ['53111', 'SEITENTEIL H.L.'],
  quarterPanelR: ['53112', 'SEITENTEIL H.R.'],
  trunkUpper: ['54010', 'RUECKWANDKLAPPE'],
} as const

/**
 * Given out by position, starting anew in each section; from the ninth row on the cell stays
 * empty.
 */
const LABOUR_CODES = ['60110', '60120', '60130', '60140', '60150', '60160', '60170', '60180']

const money = (amount: number | undefined) => (amount === undefined ? undefined : amount.toFixed(2))

/** What belongs to the panel by the time that is printed for it. */
function describePanel(panel: JobPanel, job: JobPayload) {
  // A job without a known profile is timed by vffs-2025.
  const tariff = ownEntry(HAIL_PROFILES, job.profileId) ?? HAIL_PROFILES['vffs-2025']
  // Only the base time is taken, since the surcharges are printed as lines of their own.
  const { baseAW } = calculatePanelAw(
    panel,
    tariff,
    HAIL_PROFILES,
    undefined,
    undefined,
    job.vdRateUsed,
    job.calcRuleVersion,
  )
  const manualAW = readNumber(panel.manualAW)
  // Aluminium and hfSteel share one surcharge, so a panel with both gets a single line for them.
  const surcharges = [
    (panel.aluminium || panel.hfSteel) && '25 % LEICHTMETALL',
    panel.glueTech && '25 % KLEBETECHNIK',
  ].filter((name) => typeof name === 'string')
  // One AW is 10 ZE. A time set by hand goes before the calculated one: 12.5 AW become 125 ZE.
  const ze = Math.round((manualAW ?? baseAW) * 10)
  // Each surcharge is a quarter of the panel's time and does not build on the other: 200 ZE with
  // both give 50 and 50. A time set by hand gets none.
  return {
    ze,
    isManual: manualAW !== undefined,
    surcharges: (manualAW === undefined ? surcharges : []).map((name) => ({
      name,
      ze: Math.round(ze / 4),
    })),
  }
}

/** The whole job as a repair calculation of another program. */
export function printSilverdat(job: JobPayload, look: SilverdatLook = {}): string {
  const { countsHours = false, currency = 'CHF' } = look
  const rate = job.hourlyRateUsed ?? 145
  // 250 ZE at 145 an hour are 362.50.
  const priceOf = (ze: number) => round2((ze * rate) / 100)
  const time = (ze: number) => (countsHours ? (ze / 100).toFixed(2) : ze)
  const unit = countsHours ? 'Std.' : 'ZE'
  const bands = getSizeBands(job.profileId)

  // Panels without dents are left out, unlike in the dent protocol, where they keep their row.
  const panels = Object.entries(PARTS).flatMap(([id, [code, name]]) => {
    const panel = job.panels?.find((one) => one.id === id)
    const counts = getDentCounts(panel ?? {})
    return panel && countDents(counts) > 0
      ? [{ code, name, counts, ...describePanel(panel, job) }]
      : []
  })
  const setUpZe = 100
  // The hour of set-up is part of the sum, as it has its own row in the same section.
  const dentZe =
    setUpZe + sum(panels.flatMap(({ ze, surcharges }) => [ze, ...surcharges.map((one) => one.ze)]))

  // A size without dents gets no line, and a single dent reads DELLE.
  const detail = (count: number, size: string): Cell[][] =>
    count > 0
      ? [[undefined, undefined, `${count} ${count === 1 ? 'DELLE' : 'DELLEN'} GROESSE ${size} MM`]]
      : []
  // A panel takes its own row, then one per size, then one per surcharge. The star marks a time
  // set by hand; the pattern for figures in printedPage allows for it.
  const dentRows = panels.flatMap(({ code, name, counts, ze, isManual, surcharges }): Cell[][] => [
    [code, '10', name, countDents(counts), `${time(ze)}${isManual ? '*' : ''}`, money(priceOf(ze))],
    ...detail(counts.small, `<= ${bands?.smallMax}`),
    ...detail(counts.medium, `> ${bands?.mediumMin}`),
    ...detail(counts.large, `> ${bands?.largeMin}`),
    ...surcharges.map((one) => [
      undefined,
      undefined,
      one.name,
      undefined,
      time(one.ze),
      money(priceOf(one.ze)),
    ]),
  ])

  // A stored AW counts first; otherwise the time is worked back from the amount. At 145 an hour
  // 362.50 gives 250 ZE and 72.50 gives 50, together 300.
  const labour = (job.demontageItems ?? []).map((item, index) => {
    const aw = readNumber(item.aw)
    const ze = aw === undefined ? Math.round((numberOrZero(item.amount) * 100) / rate) : aw * 10
    return { code: LABOUR_CODES[index], name: (item.label ?? '').toUpperCase(), ze }
  })
  const labourZe = sum(labour.map(({ ze }) => ze))
  // Adds the rounded amounts of the rows, so that the subtotal matches what is printed above it.
  const labourMoney = round2(sum(labour.map(({ ze }) => priceOf(ze))))

  const parts = (job.beschaedigteTeile ?? '').split('\n').filter(Boolean)
  const partPrice = (line: string) => numberOrZero(job.beschaedigteTeilePreise?.[line])
  const partsMoney = round2(sum(parts.map(partPrice)))

  const costs = (job.nebenkosten ?? []).map((row) => ({
    name: (row.label ?? '').toUpperCase(),
    price: numberOrZero(row.price),
  }))
  const costsMoney = round2(sum(costs.map(({ price }) => price)))

  // A row without a label counts as paint work, not as material.
  const isMaterial = (label: string | undefined) => label?.startsWith('Lackmaterial') ?? false
  const services = job.fremdleistungen ?? []
  const paint = services
    .filter(({ label }) => !isMaterial(label))
    .map(({ label, price }, index) => {
      // 60 % of the price is taken as wage and turned into hours of two decimals: 412.35 gives
      // 247.41, or 1.71 hours at 145.
      const std = round2((numberOrZero(price) * 0.6) / rate)
      // Worked out again from the rounded hours, so that hours times rate gives the printed wage:
      // 1.71 at 145 is 247.95. The material takes the rest, 164.40, and both still add up to
      // 412.35.
      const wage = round2(std * rate)
      return {
        code: LABOUR_CODES[index],
        name: (label ?? '').toUpperCase(),
        std,
        wage,
        material: round2(numberOrZero(price) - wage),
        price: numberOrZero(price),
      }
    })
  const paintRest = round2(
    sum(services.filter(({ label }) => isMaterial(label)).map((row) => numberOrZero(row.price))),
  )
  // Paint material is printed in two lines: 88.80 splits into 66.60 and, by subtraction, 22.20, so
  // no cent is lost.
  const constant = round2(paintRest * 0.75)
  const paintStd = round2(sum(paint.map(({ std }) => std)))
  const paintWage = round2(sum(paint.map(({ wage }) => wage)))
  const paintMoney = round2(sum(paint.map(({ price }) => price)) + paintRest)

  // Priced once from the whole time. At 145 an hour one ZE is 1.45, so the rows add up to the
  // same; at a rate such as 152.50 the rounding of single rows can make a difference.
  const dentMoney = priceOf(dentZe)
  const workMoney = round2(dentMoney + labourMoney)
  // No discount is taken off here. For the sample car this is 130.35 + 35.50 + 2794.15 + 501.15 =
  // 3461.15.
  const net = round2(partsMoney + costsMoney + workMoney + paintMoney)
  // Four decimals keep the rate per ZE exact: 152.50 an hour is 1.5250.
  const rateText = countsHours
    ? `${rate.toFixed(2)} ${currency}/Std`
    : `${(rate / 100).toFixed(4)} ${currency}/ZE`
  const rateLine = (label: string, ze: number, amount: number): Cell[] => [
    label,
    countsHours ? time(ze) : `${ze} ZE`,
    rateText,
    money(amount),
  ]
  const { make, model, licensePlate, chassisNr, year, kmStand } = job.vehicle ?? {}

  // Yields an empty list where there are no rows, so the spread below drops title and header along
  // with the table.
  const section = (title: string, widths: number[], header: Cell[], rows: Cell[][]) =>
    rows.length > 0 ? [writeHeading(title), writeTable({ widths, header, rows })] : []
  const dentWidths = [50, 40, 210, 50, 70, 70]
  const partWidths = [50, 90, 210, 50, 70, 70]

  // Summary lines depend on their group having rows, apart from the dents, the sum of wages and
  // the final amounts. Tax and gross are both worked out from the net at a fixed 8.1 %: 3461.15
  // gives 280.35 and 3741.50.
  return writePage(
    [
      '<h1>SilverDAT calculatePro</h1>',
      writeHeading('Auftragsdaten'),
      writeTable({ widths: [130, 200], rows: [['Vorgangsbezeichnung', job.auftragsNr ?? '-']] }),
      writeHeading('Halter und Fahrzeugdaten'),
      writeTable({
        widths: [110, 150, 110, 140],
        rows: [
          ['Hersteller', make ?? '-', 'Kontrollschild', licensePlate ?? '-'],
          ['Haupttyp', model ?? '-', 'VIN', chassisNr ?? '-'],
          ['1. Inverkehrssetzung', year ?? '-', 'Laufleistung', kmStand ? `${kmStand} km` : '-'],
        ],
      }),
      ...section(
        'Ersatzteile',
        partWidths,
        ['DVN', 'ETN', 'Benennung', 'Anzahl', 'Preis', 'Gesamtpr.'],
        parts.map((line, index) => [
          LABOUR_CODES[index],
          'E',
          line.toUpperCase(),
          1,
          money(partPrice(line)),
          money(partPrice(line)),
        ]),
      ),
      ...section(
        'Nebenkosten',
        [50, 40, 80, 170, 50, 60, 70],
        ['DVN', 'RC', 'ETN', 'Benennung', 'Anzahl', 'Preis', 'Gesamtpr.'],
        costs.map(({ name, price }, index) => [
          LABOUR_CODES[index],
          '40',
          undefined,
          name,
          1,
          money(price),
          money(price),
        ]),
      ),
      ...section(
        'Arbeitslohn',
        [50, 30, 60, 190, 30, 40, 60, 70],
        ['DVN', 'RC', 'APN', 'Benennung', 'Art', 'Stufe', unit, 'Gesamtpr.'],
        labour.map(({ code, name, ze }) => [
          code,
          '12',
          undefined,
          name,
          'K',
          '1',
          time(ze),
          money(priceOf(ze)),
        ]),
      ),
      ...section(
        'Lackschadenfreie Reparatur:',
        dentWidths,
        ['DVN', 'RC', 'Benennung', 'Dellen', unit, 'Gesamtpr.'],
        [
          ...dentRows,
          [undefined, undefined, 'RÜSTZEIT', undefined, time(setUpZe), money(priceOf(setUpZe))],
        ],
      ),
      ...section(
        'Lackierung',
        [50, 30, 90, 140, 50, 60, 50, 70],
        ['DVN', 'LS', 'Stufe', 'Benennung', 'Material', 'Material', 'Std.', 'Gesamtpr.'],
        paint.map(({ code, name, std, material, price }) => [
          code,
          '2',
          'OBERFLAECHE',
          name,
          '12.0',
          money(material),
          std.toFixed(2),
          money(price),
        ]),
      ),
      writeHeading('Zusammenfassung'),
      writeTable({
        widths: [190, 90, 90, 80],
        rows: [
          ...(parts.length > 0
            ? [
                ['laut Einzelaufstellung', undefined, undefined, money(partsMoney)],
                ['Summe Ersatzteile', undefined, undefined, money(partsMoney)],
              ]
            : []),
          ...(costs.length > 0
            ? [['Summe Nebenkosten', undefined, undefined, money(costsMoney)]]
            : []),
          ...(labour.length > 0 ? [rateLine('Karosserie', labourZe, labourMoney)] : []),
          rateLine('Lackschadenfreie Reparatur', dentZe, dentMoney),
          rateLine('Summe Arbeitslöhne', labourZe + dentZe, workMoney).with(2, undefined),
          ...(paint.length > 0
            ? [
                ['Summenblock Lackierung'],
                ['Lohn'],
                [undefined, paintStd.toFixed(2), rate.toFixed(2), money(paintWage)],
                [
                  'Lackmaterial',
                  undefined,
                  undefined,
                  money(round2(sum(paint.map(({ material }) => material)))),
                ],
                ...(paintRest > 0
                  ? [
                      ['Konstante', undefined, undefined, money(constant)],
                      [
                        'Entsorgungskosten',
                        undefined,
                        undefined,
                        money(round2(paintRest - constant)),
                      ],
                    ]
                  : []),
                ['Summe Lackierung', undefined, undefined, money(paintMoney)],
                ['Summenblock Gesamt'],
              ]
            : []),
          ['Reparaturkosten netto', undefined, undefined, money(net)],
          [`Mehrwertsteuer 8.1 % ${currency}`, undefined, undefined, money(round2(net * 0.081))],
          ['Reparaturkosten brutto', undefined, undefined, money(round2(net * 1.081))],
        ],
      }),
    ],
    look,
  )
}
