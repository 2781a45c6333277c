/*
 * Follows an import from the analysis of a document to the changed job. One helper builds the
 * plan, lays the choices over it, applies it and summarizes it; tests of the bare proposal, of
 * blocking and of rate and preparation call buildImportPlan themselves. Several tests compare with
 * toBe, because an import that writes nothing has to hand back the very same job object. Expected
 * texts are German, since the context carries the German text table.
 */
import { describe, expect, it, test } from 'vitest'
import { roundChf } from '../../../engine/money'
import { de } from '../../../locales/de'
import type { JobPanel, JobPayload } from '../../../records/types/estimate'
import type { DocumentImportAnalysis, DocumentPatch, ImportedPanel } from '../documentTypes'
import { damagedCar } from '../testing/hailJob'
import { applyImportPlan } from './applyImportPlan'
import { buildImportPlan } from './buildImportPlan'
import { type ImportChoices, withChoices } from './importChoices'
import { isImportPlanBlocked, isImportPlanNoop, type PlanContext } from './importPlan'
import { summarizeImportPlan } from './summarizeImportPlan'

/**
 * An unsaved job with German texts and rounding to Swiss coins, unless a test overrides it; the
 * overrides are spread last and therefore win.
 */
const contextOf = (job: JobPayload, context: Partial<PlanContext> = {}): PlanContext => ({
  t: de.t,
  job,
  isSaved: false,
  roundMoney: roundChf,
  ...context,
})

/**
 * The smallest analysis that nothing blocks: no checks, no blockers, no panels. A test names just
 * the parts that it is about.
 */
const analysisOf = (
  patch: Partial<DocumentPatch>,
  rest: Partial<DocumentImportAnalysis> = {},
): DocumentImportAnalysis => ({
  patch: { kindId: 'silverdat', panels: [], ...patch },
  checks: [],
  blockers: [],
  notes: [],
  header: {},
  ...rest,
})

/**
 * Fixed, so that results don't depend on the clock. The batch of the earlier release below is
 * built with it too.
 */
const STAMP = { batchId: 'imp-1', appliedAt: 1 }

/**
 * The same context goes to the building of the plan and to the choices, so both see the same job
 * and the same saved state.
 */
function takeOver(
  job: JobPayload,
  patch: Partial<DocumentPatch>,
  choices: ImportChoices = {},
  context?: Partial<PlanContext>,
) {
  const all = contextOf(job, context)
  // Choices come after building, as they replace proposals; summary and job are then both derived
  // from the chosen plan.
  const plan = withChoices(buildImportPlan(analysisOf(patch), all), choices, all)
  return { plan, job: applyImportPlan(job, plan, STAMP), summary: summarizeImportPlan(plan) }
}

it('names damaged panels that the document lacks', () => {
  const dentSizes = { small: 3, medium: 0, large: 0 }
  // The roof has dents and is missing from the document, so it is named. The hood is in both, and
  // the door has no dents.
  const panels: JobPanel[] = [
    { id: 'hood', nameKey: 'hood', dentSizes },
    { id: 'roof', nameKey: 'roof', dentSizes },
    { id: 'doorFL', nameKey: 'doorFL' },
  ]
  const hood = { id: 'hood', sourceLabel: 'DECKEL V.', dentSizes }
  const { plan } = takeOver({ panels }, { panels: [hood] })
  // The pattern is anchored at the end and starts at the colon, so a second panel in the list
  // would fail it.
  expect(plan.notes).toEqual([expect.stringMatching(/: Dach$/)])
})

describe('a panel', () => {
  const none = { small: 0, medium: 0, large: 0 }
  const dents = { small: 12, medium: 3, large: 0 }
  const fewer = { small: 2, medium: 0, large: 0 }

  // The proposal is what the plan suggests without any choice; the last entry is the panel after
  // the user has chosen 'take'.
  type Case = [
    name: string,
    panel: JobPanel,
    incoming: Partial<ImportedPanel>,
    proposed: 'take' | 'keep',
    taken: JobPanel,
  ]
  test.each<Case>([
    ['without dents gets them', { dentSizes: none }, {}, 'take', { dentSizes: dents }],
    ['with other dents asks first', { dentSizes: fewer }, {}, 'keep', { dentSizes: dents }],
    [
      'of a new job loses the glue technique that the document lacks',
      { dentSizes: none, glueTech: true },
      {},
      'take',
      { dentSizes: dents, glueTech: false },
    ],
    [
      'with dents keeps its markers',
      { dentSizes: fewer, glueTech: true },
      { aluminium: true },
      'keep',
      { dentSizes: dents, glueTech: true, aluminium: true },
    ],
    [
      'of high-strength steel is not aluminium as well',
      { dentSizes: none, hfSteel: true },
      { aluminium: true },
      'take',
      { dentSizes: dents, hfSteel: true },
    ],
    [
      'that is replaced asks first, and is repaired then',
      { dentSizes: none, neuTeil: true },
      {},
      'keep',
      { dentSizes: dents, neuTeil: false },
    ],
    [
      'with work units of its own keeps them',
      { dentSizes: none, manualAW: 20 },
      { manualAW: 30 },
      'take',
      { dentSizes: dents, manualAW: 20 },
    ],
    [
      'without any gets those of the document',
      { dentSizes: none },
      { manualAW: 30 },
      'take',
      { dentSizes: dents, manualAW: 30 },
    ],
  ])('%s', (_name, panel, incoming, proposed, taken) => {
    // All cases are put on the roof, and the document brings 12 small and 3 medium dents unless
    // the case says otherwise.
    const job = { panels: [{ id: 'roof', ...panel }] }
    const panels = [{ id: 'roof', sourceLabel: 'DACH', dentSizes: dents, ...incoming }]
    // Taking is forced here, so that cases proposed as 'keep' show their result as well.
    const { plan, job: after } = takeOver(job, { panels }, { panels: { roof: 'take' } })
    // The plan above already carries the forced choice, so the proposal has to be read from one
    // built without choices.
    expect(buildImportPlan(analysisOf({ panels }), contextOf(job)).rows[0]?.decision).toBe(proposed)
    expect(after.panels).toEqual([{ id: 'roof', ...taken }])
    const kept = takeOver(job, { panels }, { panels: { roof: 'keep' } }).job
    // Without a conflict the 'keep' is ignored and the dents are written, so an untouched job can
    // be expected from conflicting rows alone.
    if (plan.rows[0]?.conflict) expect(kept).toBe(job)
  })

  it('that the job lacks is not counted as written', () => {
    const panels = [{ id: 'roof', sourceLabel: 'DACH', dentSizes: dents }]
    const { plan, job, summary } = takeOver({ panels: [] }, { panels })
    // The row's decision is still 'take', as nothing conflicts; isMissing is what keeps it from
    // being counted and written.
    expect(plan.rows[0]?.isMissing).toBe(true)
    expect(summary.panelsWritten).toBe(0)
    expect(job.panels).toEqual([])
  })

  it('gives up the work units of an earlier import when the document has none any more', () => {
    const panel = { id: 'roof', sourceLabel: 'DACH', dentSizes: dents }
    // The panel has no work units yet, so the document's 30 are written, and the batch remembers
    // the roof as filled by an import.
    const first = takeOver({ panels: [{ id: 'roof' }] }, { panels: [{ ...panel, manualAW: 30 }] })
    expect(first.job.docImportBatch?.manualAwPanels).toEqual(['roof'])
    // The same dents without work units: the remembered 30 are taken out, and the roof leaves the
    // batch's list.
    const second = takeOver(first.job, { panels: [panel] })
    expect(second.summary.manualAwCleared).toBe(1)
    expect(second.job.panels?.[0]).toEqual({ id: 'roof', dentSizes: dents })
    expect(second.job.docImportBatch?.manualAwPanels).toEqual([])
    const kept = takeOver(first.job, { panels: [panel] }, { manualAw: { roof: false } })
    expect(kept.plan.rows[0]?.clearManual).toBe(false)
    // With the clearing declined nothing is left to write, since the dents already agree, and the
    // job comes back as the same object.
    expect(kept.job).toBe(first.job)
  })
})

describe('vehicle and order', () => {
  const vehicle = { make: 'Skoda', licensePlate: 'ZH 1', kmStand: '45210' }
  // Reduces the plan to a map from field to proposed decision, with no choices made. Only the
  // saved state varies between the calls.
  const decisions = (job: JobPayload, isSaved: boolean) =>
    Object.fromEntries(
      takeOver(job, { vehicle, auftragsNr: 'A-1' }, {}, { isSaved }).plan.vehicleRows.map(
        ({ field, decision }) => [field, decision],
      ),
    )

  it('fill what is empty, but rename no folder by themselves', () => {
    // The plate is a single blank, which counts as empty. The make is filled, so the document's
    // spelling doesn't replace it.
    const job = { vehicle: { make: 'skoda', licensePlate: ' ' } }
    expect(decisions(job, false)).toEqual({
      make: 'keep',
      licensePlate: 'take',
      kmStand: 'take',
      auftragsNr: 'take',
    })
    // Once the job is saved, filling the plate would rename its folder, so it waits for the user;
    // the mileage has no part in that name.
    expect(decisions(job, true)).toMatchObject({ licensePlate: 'keep', kmStand: 'take' })
  })

  it('are one line that a folder can be called', () => {
    // The line break becomes a space, and the text is cut to 80 characters: 5 for the make, 1
    // space and 74 of the 10,000 that follow.
    const { job } = takeOver({}, { vehicle: { make: `Skoda\n${'x'.repeat(10_000)}` } })
    expect(job.vehicle?.make).toMatch(/^Skoda x{74}$/)
  })
})

describe('money', () => {
  const line = (label: string, price: number) => ({ label, price, sourceLabel: label })
  const work = (label: string, amount: number) => ({ label, amount, sourceLabel: label })
  const first: Partial<DocumentPatch> = {
    demontageItems: [work('Himmel', 100)],
    nebenkosten: [line('Reinigung', 20)],
    lackierung: [line('Lackierung Dach', 300)],
    teile: { lines: ['Antenne'], prices: { Antenne: 46.1 }, documentTotal: 46.1 },
  }
  // Rows that the user entered. None of their labels occurs in the document, so no import may
  // touch them.
  const own: JobPayload = {
    demontageItems: [{ label: 'Reling', aw: 5 }],
    nebenkosten: [{ label: 'Parkplatz', price: 10 }],
    fremdleistungen: [{ label: 'Glas', price: 99 }],
  }

  it('of a corrected document replaces what the first one wrote, and no row of the user', () => {
    const before = takeOver(own, first).job
    // The second document corrects removal work from 100 to 120 and adds a row, but says nothing
    // about extras.
    const { job } = takeOver(before, {
      ...first,
      demontageItems: [work('Himmel', 120), work('Antenne', 15)],
      nebenkosten: undefined,
    })
    expect(job.demontageItems).toEqual([
      { label: 'Reling', aw: 5 },
      { label: 'Himmel', amount: 120 },
      { label: 'Antenne', amount: 15 },
    ])
    // With no incoming extras nothing is replaced, so the row of the first import stays beside the
    // user's own.
    expect(job.nebenkosten).toEqual([
      { label: 'Parkplatz', price: 10 },
      { label: 'Reinigung', price: 20 },
    ])
    // The user's glass and one paint row: the paint of the second import has replaced that of the
    // first instead of doubling it.
    expect(job.fremdleistungen).toHaveLength(2)
    // The kept 'Reinigung' is still remembered as imported, which lets a later document replace
    // it.
    expect(job.docImportBatch).toMatchObject({
      demontageLabels: ['Himmel', 'Antenne'],
      nebenkostenLabels: ['Reinigung'],
      lackierungLabels: ['Lackierung Dach'],
      teileLines: ['Antenne'],
    })
  })

  it('stays out where the user says so, and the consequences follow', () => {
    // Leaving out the prices doesn't leave out the part itself: its name still reaches the job,
    // but part prices aren't switched on.
    const { plan, job } = takeOver(own, first, { lackierungImport: false, importPrices: false })
    expect(job.fremdleistungen).toBe(own.fremdleistungen)
    expect(job).toMatchObject({ beschaedigteTeile: 'Antenne' })
    expect(job.teilePreiseEnabled).toBeUndefined()
    // Paint and part prices are gone from both sentences, because the disclosures are worked out
    // again after the choices.
    expect(plan.disclosures).toEqual([
      'Nicht mehr an einen Subunternehmer vergebbar: De-/Montage · Nebenkosten. Zum Delegieren diese Beträge zuerst entfernen.',
      'Erscheint auf dem Rapport in den Abschnitten «De-/Montage» und «Nebenkosten».',
    ])
    // A French report adds the note on German names, for 3 new rows: one each of removal work,
    // extras and paint. The part that the job already lists gives the last note its 1.
    const all = takeOver(
      { ...own, beschaedigteTeile: 'Leiste' },
      first,
      {},
      { documentLocale: 'fr' },
    )
    expect(all.plan.disclosures).toEqual([
      expect.stringContaining('De-/Montage · Nebenkosten · Fremdleistungen · Teilpreise'),
      expect.stringContaining('«De-/Montage», «Nebenkosten» und «Fremdleistungen»'),
      expect.stringMatching(/^3 /),
      expect.stringMatching(/^1 bestehende/),
    ])
  })

  it('removes services that earlier releases wrote for removal work', () => {
    // The batch knows 'Himmel' as an outside service, while the new document brings it as removal
    // work.
    const docImportBatch = {
      ...{ kindId: 'silverdat', ...STAMP, fremdLabels: ['Himmel'], teileLines: [] },
      ...{ demontageLabels: [], nebenkostenLabels: [], lackierungLabels: [], manualAwPanels: [] },
    }
    const job = { fremdleistungen: [{ label: 'Himmel', price: 9 }], docImportBatch }
    const { job: after, summary } = takeOver(job, { demontageItems: [work('Himmel', 100)] })
    expect(summary.legacyFremdRowsRemoved).toBe(1)
    // It was the last service, so the whole list goes and no empty one stays behind.
    expect(after.fremdleistungen).toBeUndefined()
    expect(after.docImportBatch?.fremdLabels).toEqual([])
  })
})

it('takes over rate and preparation only where they differ', () => {
  // The document's 12 work units differ from the 10 of the rule, so they become an override.
  const ruestzeit = { documentAW: 12, ruleAW: 10 }
  const apply = (job: JobPayload, analysis: Partial<DocumentImportAnalysis>) =>
    applyImportPlan(
      job,
      buildImportPlan(analysisOf({ hourlyRate: 150 }, analysis), contextOf(job)),
      STAMP,
    )
  expect(apply({}, { ruestzeit })).toEqual({
    hourlyRateUsed: 150,
    preparationAWOverride: 12,
    preparationManual: true,
  })
  // A job with an override of its own keeps it: 7 stays, although the document says 12.
  expect(apply({ preparationAWOverride: 7 }, { ruestzeit }).preparationAWOverride).toBe(7)
  // Where document and rule agree on 10, no override is written, and only the rate remains.
  expect(apply({}, { ruestzeit: { documentAW: 10, ruleAW: 10 } })).toEqual({ hourlyRateUsed: 150 })
})

it('a failed check holds back the whole import, or the part that it names', () => {
  const blocked = (rest: Partial<DocumentImportAnalysis>) =>
    isImportPlanBlocked(buildImportPlan(analysisOf({}, rest), contextOf({})))
  // The same failed check is tried with and without a part to withhold; naming paint holds back
  // the paint and lets the rest through.
  const failed = { id: 'c', state: 'fail', label: '' } as const
  expect(blocked({ checks: [{ ...failed, withholds: 'lackierung' }] })).toBe(false)
  expect(blocked({ checks: [failed] })).toBe(true)
  expect(blocked({ blockers: ['x'] })).toBe(true)
})

it('a document that says the same changes nothing', () => {
  const job = damagedCar()
  // Builds the document from the job itself. Missing sizes are filled with 0, and markers or work
  // units that aren't set are left out.
  const panels = (job.panels ?? []).map(({ id = '', dentSizes, aluminium, manualAW }) => ({
    id,
    sourceLabel: id,
    dentSizes: { small: 0, medium: 0, large: 0, ...dentSizes },
    ...(aluminium && { aluminium }),
    ...(manualAW && { manualAW }),
  }))
  const { plan, job: after } = takeOver(job, { panels })
  expect(isImportPlanNoop(plan)).toBe(true)
  // Sameness of the object matters here: an equal copy would count as a change.
  expect(after).toBe(job)
})
