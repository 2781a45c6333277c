/*
 * Renders what a subcontractor receives: work orders in several layouts and billing statements.
 * `order` joins a hail job with the shared assignment, and `plain` and `full` hand the result to
 * different renderers, while `statement` stands on its own typed lines and totals. The job is made
 * afresh on each render, because `order` runs only once the texts are known.
 */
import type { TranslationSet } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { renderStatementHtml } from '../statement/renderStatement'
import { type FullLayout, renderFullWorkOrder } from '../workOrder/fullWorkOrder'
import {
  type PlainLayout,
  renderWorkOrderHtml,
  type WorkOrderInput,
} from '../workOrder/renderWorkOrder'
import { SAMPLE_CUSTOMER, sampleHailJob } from './sampleJobs'
import { SAMPLE_SETTINGS, samplePhotos } from './sampleRecords'

const SUB = {
  companyName: 'Costa PDR',
  contactPerson: 'Milo Costa',
  email: 'milo@example.com',
  phone: '+41 81 123 45 67',
  street: 'Gürtelstrasse 11',
  postalCode: '7000',
  city: 'Chur',
}

/**
 * Serves workOrderSmall on both sides, as the workshop's own company and as the subcontractor, so
 * that two long names meet on one page.
 */
const LONG_NAME = 'Dellen- und Hageltechnik Oberwil-Lieli Müller & Söhne GmbH'

/**
 * agreedAmount is typed in, not worked out from the rate. It matches the statement's line, where
 * 1140 for dents and 190 for dismantling make 1330; change them together.
 */
const ASSIGNMENT: SubAssignment = {
  id: 'assignment',
  subcontractorSnapshot: SUB,
  paymentModel: { type: 'aw_rate', awRate: 95, subGetsConsumables: false },
  agreedAmount: 1330,
  currency: 'CHF',
  paymentTermsDays: 30,
  appointmentDate: '2026-07-20',
  appointmentTime: '08:30',
  notes: 'Schlüssel beim Empfang.\nBitte vorher anrufen.',
}

/**
 * The two items add up to 14 + 6 = 20 units, the same 20.00 AW that the statement lists for
 * dismantling. The report number is repeated there as well.
 */
const WORK = {
  documentType: 'arbeitsrapport',
  reportNumber: 'SUB-QWE-005',
  notiz: 'Dachhimmel ist schon gelöst.',
  demontageErforderlich: 'Dachverkleidung\nRückleuchten',
  demontageItems: [
    { label: 'Dachverkleidung', aw: 14 },
    { label: 'Rückleuchten', aw: 6 },
  ],
} as const

/**
 * demontageItems is copied because `as const` makes it readonly, and a readonly list does not fit
 * where a mutable array is expected. The report number goes onto both payload and record, and
 * selbstbehalt 0 replaces sampleHailJob's 500. `fields` replaces whole values, so workOrderSmall
 * spreads ASSIGNMENT itself to keep the appointment and notes.
 */
const order = (
  panels: number,
  texts: TranslationSet,
  fields: Partial<WorkOrderInput> = {},
): WorkOrderInput => ({
  job: sampleHailJob(
    panels,
    SAMPLE_SETTINGS,
    { ...WORK, demontageItems: [...WORK.demontageItems] },
    { reportNumber: WORK.reportNumber, customerSnapshot: SAMPLE_CUSTOMER, selbstbehalt: 0 },
  ),
  assignment: ASSIGNMENT,
  number: 'AA-017',
  settings: SAMPLE_SETTINGS,
  texts,
  ...fields,
})

const plain =
  (panels: number, layout: PlainLayout, fields?: Partial<WorkOrderInput>) =>
  (texts: TranslationSet) =>
    renderWorkOrderHtml(order(panels, texts, fields), layout)

/**
 * The full layouts need the work order and the input of a job report side by side. Both get the
 * same settings and texts, and the job is fixed at 6 panels.
 */
const full = (layout: FullLayout) => (texts: TranslationSet) =>
  renderFullWorkOrder(layout, order(6, texts), {
    customer: SAMPLE_CUSTOMER,
    rateCustomer: undefined,
    settings: SAMPLE_SETTINGS,
    ownSettings: SAMPLE_SETTINGS,
    texts,
    withDiscount: true,
  })

/**
 * `lines` and `totals` are replaced as a whole, so an override must be complete. statementExempt
 * therefore repeats the net amount and sets rate and VAT to 0, which makes gross equal to net at
 * 1330; by default it is 1330 + 107.75 = 1437.75.
 */
const statement =
  (fields: Partial<SubBillingStatement> = {}, settings: AppSettings = {}) =>
  (texts: TranslationSet) =>
    renderStatementHtml(
      {
        id: 'statement',
        statementNumber: 'SUB-007',
        subcontractorSnapshot: SUB,
        createdAt: '2026-07-24T08:00:00Z',
        periodFrom: '2026-07-23',
        periodTo: '2026-07-23',
        currency: 'CHF',
        lines: [
          {
            date: '2026-07-23',
            vehicle: 'Škoda Octavia Combi 2.0 TDI · ZH 123 456',
            reportNumber: 'SUB-QWE-005',
            subAmount: 1330,
            paymentModelDetail:
              "PDR: 95.00/Std · 120.00 AW (CHF 1'140.00)\nDe-/Montage Arbeit: 20.00 AW (CHF 190.00)",
          },
        ],
        totals: { netTotal: 1330, vatRate: 8.1, vatAmount: 107.75, gross: 1437.75 },
        ...fields,
      },
      { ...SAMPLE_SETTINGS, ...settings },
      texts,
    )

/** What subcontractors get on paper. */
export const SUB_SAMPLES = {
  workOrder: {
    label: 'Arbeitsauftrag, 14 Bauteile mit Fotos',
    render: plain(14, 'pauschal', { photos: samplePhotos(3) }),
  },
  workOrderSmall: {
    label: 'Arbeitsauftrag, ein Bauteil, langer Name, ohne Logo',
    render: plain(1, 'pauschal', {
      settings: { ...SAMPLE_SETTINGS, logo: '', company: LONG_NAME },
      assignment: {
        ...ASSIGNMENT,
        subcontractorSnapshot: { ...SUB, companyName: LONG_NAME },
        paymentModel: { type: 'fixed', fixedAmount: 425 },
        agreedAmount: 425,
      },
    }),
  },
  workOrderDamages: { label: 'Arbeitsauftrag, nur Schadenliste', render: plain(6, 'damages') },
  workOrderFull: { label: 'Arbeitsauftrag, Vollrapport', render: full('vollrapport') },
  workOrderUnits: { label: 'Arbeitsauftrag, Arbeitswerte', render: full('aw_detail') },
  statement: { label: 'Subunternehmer-Abrechnung', render: statement() },
  statementExempt: {
    label: 'Subunternehmer-Abrechnung ohne MwSt, langer Name',
    render: statement(
      {
        subcontractorSnapshot: { ...SUB, companyName: LONG_NAME },
        currency: 'EUR',
        lines: [
          {
            date: '2026-07-23',
            vehicle: 'Škoda Octavia Combi · TMBJJ7NE8L0123456',
            reportNumber: 'SUB-QWE-005',
            subAmount: 1330,
            paymentModelDetail: '80% von Nettobetrag nach Rabatt (ohne MwSt)',
          },
        ],
        totals: {
          netTotal: 1330,
          vatRate: 0,
          vatAmount: 0,
          gross: 1330,
          vatExemptionType: 'reverse_charge',
        },
      },
      { region: 'DE' },
    ),
  },
}
