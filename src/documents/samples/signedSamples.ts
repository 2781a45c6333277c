/*
 * Renders samples of what is signed at the counter: receipts, acceptance protocols and rental
 * agreements. Its three factories share a customer, a signature and one long sentence; each lays a
 * sample's fields over complete defaults and its settings over SAMPLE_SETTINGS, then waits for the
 * texts. Fields come last, so a signature given there replaces the drawn one. Amounts are typed in
 * and not computed, so a variant that changes one has to bring the others that depend on it.
 */
import { de } from '../../locales/de'
import type { TranslationSet } from '../../locales/types'
import type { AbnahmeProtokoll } from '../../records/types/acceptanceProtocol'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { AppSettings } from '../../records/types/settings'
import { acceptanceLegalFooter, getAcceptanceText } from '../protocol/protocolTexts'
import { renderAcceptanceProtocolHtml } from '../protocol/renderProtocol'
import { renderReceiptHtml } from '../receipt/renderReceipt'
import { renderRentalAgreementHtml } from '../rental/renderRental'
import { SAMPLE_CAR, SAMPLE_SETTINGS, sampleSignature } from './sampleRecords'

const CUSTOMER = {
  customerCompany: 'Garage Seefeld GmbH',
  customerName: 'Frau Zoë Brändli',
  customerAddress: 'Seestrasse 140\n8008 Zürich',
}

/**
 * `as const` keeps `canvas` a literal type, which would otherwise widen to string and no longer
 * fit a field that allows only certain kinds.
 */
const SIGNATURE = {
  place: 'Zürich',
  signature: sampleSignature,
  signatureType: 'canvas',
  signedBy: 'Zoë Brändli',
} as const

/**
 * Replaces only the signature and its type; place and signer remain those of SIGNATURE. The two
 * keys belong together, since a typed signature holds the name itself where a drawn one holds a
 * picture.
 */
const TYPED = { signature: 'Zoë Brändli-Wiśniewska', signatureType: 'typed' } as const

/**
 * The rental agreement includes this by default. Receipts and protocols carry the workshop's
 * signature only in the samples that spread it in.
 */
const WORKSHOP = {
  operatorSignature: 'Łukasz Müller',
  operatorSignatureType: 'typed',
  operatorSignedBy: 'Łukasz Müller',
} as const

const AUSTRALIAN: AppSettings = {
  region: 'AU',
  city: 'Sydney',
  state: 'NSW',
  postalCode: '2000',
  abnNumber: '51 824 753 556',
  bsbNumber: '062-000',
  accountNumber: '1234 5678',
}

/**
 * Both number keys are listed so that the Swiss VAT number of SAMPLE_SETTINGS does not remain.
 * rentalOpen puts a German number back by setting vatNumber after spreading this.
 */
const GERMAN: AppSettings = { region: 'DE', city: 'München', vatNumber: '', uidNumber: '' }

/**
 * Repeated 12, 24 or 30 times to test long texts: joined with spaces it makes one long paragraph
 * for the receipt, with line breaks separate lines for rental terms and remarks.
 */
const LONG =
  'Dachzierleiste links steht hinten etwa zwei Millimeter ab und klappert bei schneller Fahrt; der Kunde bringt das Fahrzeug deswegen nochmals vorbei.'

/**
 * The default sums fit together: 365.4 net at 8.1 % is 29.6 VAT, which makes 395. receiptRental
 * adds a car of 185 + 15 = 200, so its totals must rise to 550.4, 44.6 and 595. The Australian
 * receipt keeps the net amount and brings only the new rate, VAT and gross: 36.54 and 401.94.
 */
const receipt =
  (fields: Partial<ReceiptRecord> = {}, settings: AppSettings = {}) =>
  (texts: TranslationSet) =>
    renderReceiptHtml(
      {
        id: 'receipt',
        receiptNumber: 'QUT-007',
        createdAt: '2026-07-20T08:00:00Z',
        rapportNumber: 'RA-2026-0142',
        status: 'active',
        ...CUSTOMER,
        vehicleSummary: 'Škoda · Octavia Combi · ZH 123456',
        repairDate: '2026-07-18',
        currency: 'CHF',
        netTotal: 365.4,
        vatRate: 8.1,
        vatAmount: 29.6,
        grossTotal: 395,
        isMwstPflichtig: true,
        items: [{ lineTotal: 365.4 }],
        paymentMethod: 'twint',
        paymentDate: '2026-07-20',
        ...SIGNATURE,
        ...fields,
      },
      { ...SAMPLE_SETTINGS, ...settings },
      texts,
    )

/**
 * Remarks alone decide whether the car is accepted with reservations: the flag and the acceptance
 * text both derive from `fields.remarks`, so a sample sets only that and the two agree. The
 * snapshot's wording is taken from the German texts whatever language is rendered, as text fixed
 * at signing. The legal footer gets the region from the overrides, not from the merged settings,
 * so a sample without settings passes undefined.
 */
const protocol =
  (fields: Partial<AbnahmeProtokoll> = {}, settings: AppSettings = {}) =>
  (texts: TranslationSet) =>
    renderAcceptanceProtocolHtml(
      {
        signedAt: '2026-07-20T08:00:00Z',
        ...SIGNATURE,
        kmStand: '48 200',
        fuelLevel: 'threeQuarter',
        acceptedWithReservations: Boolean(fields.remarks),
        checklistRepairComplete: true,
        checklistVehicleClean: true,
        snapshot: {
          ...CUSTOMER,
          reportNumber: 'RA-2026-0142',
          ...SAMPLE_CAR,
          acceptanceText: getAcceptanceText(de.t, Boolean(fields.remarks)),
          legalFooter: acceptanceLegalFooter(de.t, settings.region),
        },
        ...fields,
      },
      { ...SAMPLE_SETTINGS, ...settings },
      texts,
    )

/**
 * Days count both ends, so 20 to 22 July is 3, and 3 × 80 = 240 equals 222 net plus 18 VAT. The
 * terms come from the texts passed in and thus follow the rendered language, unlike the protocol's
 * snapshot. rentalOpen lists endDate, days and grossTotal as `undefined` because omitting them
 * would keep these defaults.
 */
const rental =
  (fields: Partial<RentalAgreementRecord> = {}, settings: AppSettings = {}) =>
  (texts: TranslationSet) =>
    renderRentalAgreementHtml(
      {
        id: 'rental',
        rentalNumber: 'MV-017',
        signedAt: '2026-07-20T08:00:00Z',
        status: 'active',
        ...CUSTOMER,
        vehicleSnapshot: { make: 'Škoda', model: 'Fabia', plate: 'ZH 98765', colour: 'Silber' },
        startDate: '2026-07-20',
        startTime: '08:00',
        endDate: '2026-07-22',
        endTime: '17:30',
        days: 3,
        dailyRateGross: 80,
        currency: 'CHF',
        vatRate: 8.1,
        netTotal: 222,
        vatAmount: 18,
        grossTotal: 240,
        termsSnapshot: texts.t.rentalTermsDefault,
        excessSnapshot: { haftpflicht: 500, neulenker: 1500, vollkasko: 1000 },
        includedSnapshot: {
          unlimitedKm: true,
          haftpflicht: true,
          vollkasko: true,
          insassen: true,
          assistance: true,
        },
        paymentMethod: 'invoice_insurance',
        ...SIGNATURE,
        ...WORKSHOP,
        ...fields,
      },
      { ...SAMPLE_SETTINGS, ...settings },
      texts,
    )

/** What customers sign at the counter. */
export const SIGNED_SAMPLES = {
  receipt: { label: 'Quittung', render: receipt() },
  receiptRental: {
    label: 'Quittung mit Ersatzwagen, beide unterschrieben',
    render: receipt({
      ...TYPED,
      ...WORKSHOP,
      netTotal: 550.4,
      vatAmount: 44.6,
      grossTotal: 595,
      rental: {
        rentalNumber: 'MV-17',
        vehicleStr: 'Škoda Fabia',
        plate: 'ZH98765',
        periodLabel: '16.07.2026–19.07.2026',
        days: 4,
        dailyRateGross: 50,
        netTotal: 185,
        vatAmount: 15,
        grossTotal: 200,
        vatRate: 8.1,
      },
    }),
  },
  receiptCancelled: {
    label: 'Quittung, storniert, ohne Unterschrift',
    render: receipt({
      status: 'cancelled',
      cancelledAt: '2026-07-21T08:00:00Z',
      cancellationReason: 'Der Kunde möchte eine Rechnung',
      signature: '',
      signatureType: 'none',
    }),
  },
  receiptAustralian: {
    label: 'Quittung in Australien',
    render: receipt(
      { currency: 'AUD', vatRate: 10, vatAmount: 36.54, grossTotal: 401.94 },
      AUSTRALIAN,
    ),
  },
  receiptSmallBusiness: {
    label: 'Quittung eines Kleinunternehmers',
    render: receipt(
      { currency: 'EUR', isMwstPflichtig: false, vatRate: 0, vatAmount: 0, grossTotal: 365.4 },
      GERMAN,
    ),
  },
  receiptLong: {
    label: 'Quittung mit sehr langen Texten',
    render: receipt({
      ...WORKSHOP,
      vehicleSummary: `Mercedes-Benz · Sprinter 316 CDI Kastenwagen · ${LONG}`,
      paymentMethod: 'other',
      paymentMethodOther: LONG,
      signedBy: 'Maria Magdalena von Hohenstein-Wartenberg zu Oberwil-Lieli',
      status: 'cancelled',
      cancellationReason: Array.from({ length: 12 }, () => LONG).join(' '),
    }),
  },
  rental: { label: 'Mietvertrag', render: rental() },
  rentalOpen: {
    label: 'Mietvertrag ohne Ende, nicht unterschrieben, in Deutschland',
    render: rental(
      {
        currency: 'EUR',
        endDate: undefined,
        days: undefined,
        grossTotal: undefined,
        signatureType: 'none',
        operatorSignature: undefined,
        customerCountry: 'CH',
      },
      { ...GERMAN, vatNumber: 'DE123456789' },
    ),
  },
  rentalCancelled: {
    label: 'Mietvertrag, storniert, kostenlos, mit langen Texten',
    render: rental({
      kostenlos: true,
      dailyRateGross: 0,
      status: 'cancelled',
      cancelledAt: '2026-07-21T08:00:00Z',
      cancellationReason: LONG,
      termsSnapshot: Array.from({ length: 24 }, () => LONG).join('\n'),
    }),
  },
  protocol: { label: 'Abnahmeprotokoll', render: protocol() },
  protocolReservations: {
    label: 'Abnahmeprotokoll mit Vorbehalt, beide unterschrieben',
    render: protocol({ ...TYPED, ...WORKSHOP, remarks: `${LONG}\nDachhimmel hinten gelöst.` }),
  },
  protocolLong: {
    label: 'Abnahmeprotokoll, mehrere Seiten',
    render: protocol({
      ...WORKSHOP,
      remarks: Array.from({ length: 30 }, (_, index) => `${index + 1}. ${LONG}`).join('\n'),
    }),
  },
  protocolAustralian: {
    label: 'Abnahmeprotokoll in Australien, nicht unterschrieben',
    render: protocol({ signature: '', signatureType: 'none' }, AUSTRALIAN),
  },
}
