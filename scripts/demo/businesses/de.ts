/*
 * Builds the German demo workshop as a Business object, from the same kinds of parts and in the
 * same order as ch.ts. Company data flows into the settings and mail texts, createBook yields the
 * builders for customers and partner firms, and the jobs refer to customers by number. Each story
 * number has the same car number and the same kind of entries as its Swiss counterpart, while
 * customers, amounts and dents may differ. Peculiar to this side are the euro, a separate rate for
 * partner firms and one job billed to a Swiss insurer. All of it is evaluated once on import, so
 * definitions have to precede their use.
 */
import type { Business, DemoJob } from '../business'
import { createBook } from '../contacts'
import { car, dents, hailEstimate, hailReport, listDents, ownPanel, parking } from '../entries'
import { writeGermanMails } from '../germanMails'
import { GERMAN_TEXTS } from '../germanTexts'
import { createSettings } from '../settings'

/**
 * Handed to createBook and set as the email of both insurers, while the workshop's own address
 * stays in company. It differs from the mailbox in ch.ts, which keeps the contacts of the two demo
 * workshops apart. The reserved .example ending should survive any change, because no real mail
 * server can be registered under it.
 */
const MAILBOX = 'post@kundenpost.example'
/**
 * Ties the vehicles to the insurer list: insured() puts this name on a car, and the first insurer
 * below uses it as companyName. The match is by text alone, so both must keep reading the
 * constant. Job 8 doesn't use it, because its car is registered in Switzerland and names an
 * insurer from there.
 */
const INSURER = 'Nordwall Versicherung AG'

/** Per hour. At the usual 120 the workshop would pay more than it gets. */
const PARTNER_RATE = 90

/**
 * Feeds the mail texts and the settings from one place, so a new phone number or street can't end
 * up in just one of them. The owner's name appears again as firstName and surname in settings, and
 * also as the first entry of technicians, so a change of owner touches all of these. The postal
 * code has to stay text, because German codes can begin with a zero that a number would drop.
 */
const company = {
  region: 'DE',
  inhaber: 'Tobias Reindl',
  company: 'Wellenau Beulendoktor GmbH',
  street: 'Lochfeldstraße 212',
  postalCode: '81249',
  city: 'München',
  phone: '+49 89 99998 120',
  email: 'werkstatt@wellenau.example',
}

/**
 * The fields written out here come after the two spreads and so win over a key of the same name
 * from either. Work is charged at 110 and partner firms get PARTNER_RATE, so 110 minus 90 leaves
 * the workshop 20 an hour; at 120 it would lose 10. swissHailBillingCurrency is set for cars like
 * the one in job 8, whose insurer pays in francs. The QR slip is a Swiss payment form, so it is
 * off and no qrIban is given, unlike in ch.ts. The accounting numbers at the end are identifiers,
 * not amounts, and stay strings.
 */
const settings = createSettings('DE', {
  ...company,
  ...writeGermanMails(company),
  firstName: 'Tobias',
  surname: 'Reindl',
  website: 'www.wellenau.example',
  vatNumber: 'DE123456789',
  steuernummer: '143/123/45678',
  bankName: 'Isartaler Bank eG',
  iban: 'DE89 3704 0044 0532 0130 00',
  swift: 'ISARDEM1XXX',
  hourlyRate: 110,
  bvatAwRate: 110,
  parkschadenAnsatz: 120,
  subDefaultAwRate: PARTNER_RATE,
  swissHailBillingCurrency: 'CHF',
  qrSlipEnabled: false,
  technicians: ['Tobias Reindl', 'Emre Yildiz', 'Nina Pohl'],
  datevBeraterNr: '1234567',
  datevMandantenNr: '10042',
  datevKontoErloes: '8400',
  datevKontoForderungen: '1400',
})

/**
 * PARTNER_RATE goes in here as well as into subDefaultAwRate above, so the partner firms in the
 * book and the default in the settings can't drift apart. The starting id is 10_000_000_000 higher
 * than the one in ch.ts, which leaves a wide gap between the two books. The insurers have ids of
 * their own, starting 5_000_000_000 above firstId, and any new one must not repeat an id already
 * taken.
 */
const { customer, subcontractor } = createBook({
  region: 'DE',
  firstId: 1_780_000_000_000,
  mailbox: MAILBOX,
  currency: 'EUR',
  partnerRate: PARTNER_RATE,
})

/**
 * Jobs find their customer through the number in the first argument, so these numbers are fixed
 * once jobs use them. Firms are 1 to 5 and private customers 6 to 8, as in ch.ts. Customer 1 is
 * the one set up for electronic invoices, with a preferred format and a buyer reference. Customer
 * 2 has its billing address in another building, so sameAsDelivery is false. Customer 5 is the
 * business customer in another EU country: it states its country, and its VAT number stands in
 * both vatNumber and kundeUstIdNr, which must be kept equal when edited.
 */
const customers = [
  customer(
    1,
    ['mr', 'Stefan', 'Aigner'],
    { street: 'Am Lerchenfeld 3', postalCode: '85221', city: 'Dachau' },
    {
      company: 'Autohaus Lerchenfeld GmbH',
      officeTel: '+49 89 99998 131',
      vatNumber: 'DE111222331',
      kostenStellNr: 'AL-110',
      standardrabatt: 15,
      notiz: 'Stammkunde, 30 Tage netto',
      acceptsEInvoices: true,
      preferredInvoiceFormat: 'zugferd',
      buyerReference: 'BESTELLUNG-4711',
    },
  ),
  customer(
    2,
    ['mrs', 'Katrin', 'Vogel'],
    { street: 'Isarbogen 18', postalCode: '80469', city: 'München' },
    {
      company: 'Isarbogen Leasing GmbH',
      officeTel: '+49 89 99998 132',
      vatNumber: 'DE111222332',
      kostenStellNr: 'IL-204',
      standardrabatt: 10,
      paymentTermsDays: 14,
      billingAddress: {
        street: 'Isarbogen 20',
        postalCode: '80469',
        city: 'München',
        addressExtra: 'Abteilung Buchhaltung',
        country: 'DE',
        sameAsDelivery: false,
      },
    },
  ),
  customer(
    3,
    ['mr', 'Jürgen', 'Hartl'],
    { street: 'Industriestraße 44', postalCode: '82256', city: 'Fürstenfeldbruck' },
    {
      company: 'Flottendienst Amperland GmbH',
      officeTel: '+49 89 99998 133',
      vatNumber: 'DE111222333',
      kostenStellNr: 'FA-031',
      standardrabatt: 20,
      notiz: 'Versicherungsschäden werden direkt abgerechnet',
    },
  ),
  customer(
    4,
    ['mr', 'Christian', 'Obermeier'],
    { street: 'Fürstenrieder Weg 70', postalCode: '80686', city: 'München' },
    {
      company: 'Taxi Obermeier OHG',
      officeTel: '+49 89 99998 134',
      vatNumber: 'DE111222334',
      kostenStellNr: 'TO-007',
    },
  ),
  customer(
    5,
    ['mr', 'Alois', 'Mitterer'],
    { street: 'Salzachgasse 11', postalCode: '5700', city: 'Zell am See' },
    {
      company: 'Kfz-Handel Pinzgau GmbH',
      country: 'AT',
      officeTel: '+43 6542 123 450',
      vatNumber: 'ATU11122235',
      kundeUstIdNr: 'ATU11122235',
      kostenStellNr: 'KP-EU',
      standardrabatt: 10,
      paymentTermsDays: 60,
      notiz: 'Geschäftskunde in der EU, Reverse Charge',
    },
  ),
  customer(
    6,
    ['mrs', 'Heike', 'Sommerfeld'],
    { street: 'Lindenring 9', postalCode: '82110', city: 'Germering' },
    { mobile: '+49 171 3920036' },
  ),
  customer(
    7,
    ['mr', 'Daniel', 'Kraus'],
    { street: 'Bachweg 27', postalCode: '82131', city: 'Gauting' },
    { mobile: '+49 171 3920037', notiz: 'Zahlt per Überweisung' },
  ),
  customer(
    8,
    ['mrs', 'Birgit', 'Lohse'],
    { street: 'Ahornstraße 5', postalCode: '82178', city: 'Puchheim' },
    { mobile: '+49 171 3920038' },
  ),
]

/**
 * Returns a new object for each call, which jobs 1, 6, 12, 16 and 29 pass straight to car() as its
 * last argument. Claim number first, policy number second; the compiler can't notice a swap, since
 * both are strings. Job 1 gets schadenNr "NW-2026-20114" and policyNumber "41-882013". Job 8
 * writes its insurance object by hand, with another insurer and without a policy number.
 */
const insured = (schadenNr: string, policyNumber: string) => ({
  insurance: INSURER,
  schadenNr,
  policyNumber,
})

/**
 * As in ch.ts, a colour stands for a car number: 1 is this blue, 2 silver, 3 white, 4 black, 5
 * red. The pairing holds in every job below, and the car number of a story is the same in both
 * files. Replacing the car of one story therefore means changing its number and colour here and in
 * ch.ts.
 */
const blue = 'Dunkelblau'
/**
 * Goes with car 2, which is used for hail jobs. One of them is job 8, the Swiss car: its panels
 * are entered with dents() and the profile "vffs-2025", where the other hail jobs here use
 * listDents() and name no profile. Its five standard panels carry the same numbers as job 8 in
 * ch.ts, and a roof hatch is added through ownPanel because it is an extra part beside them.
 */
const silver = 'Silber'
/**
 * Written with ß as usual in Germany, so it is not the same string as the white in ch.ts; don't
 * merge the two. It goes with car 3 in the parking jobs 7, 11 and 13. Job 11 also shows a part
 * entered by hand, the rear bumper, which is marked with isCustomPanel.
 */
const white = 'Weiß'
/**
 * Goes with car 4, which is used for hail jobs. Unlike in ch.ts, jobs 3 and 19 are not lump sums
 * here: they list dents panel by panel, and the taxi firm's special wishes or agreements are kept
 * in notiz.
 */
const black = 'Schwarz'
/**
 * Goes with car 5 in parking jobs. In job 21 the panels cost 320, 185 and 150, together 655, with
 * a surcharge of 50 listed apart. That job also sets parkDiscountPercent to 10, although its
 * customer has a standardrabatt of 15, so the job's figure is not a copy of the customer's. Fields
 * such as priceCHF keep that name here even though the book's currency is EUR, so don't read the
 * currency off the field name.
 */
const red = 'Rot'

/**
 * Plates follow the customer: "DAH AL" is customer 1, "FFB FA" customer 3, "M TX" customer 4, "STA
 * DK" customer 7. Moving a job to someone else therefore calls for a new plate too. Job 6 has a
 * selbstbehalt of 300 and sets discountUsed to 0, although customer 3 has a standardrabatt of 20.
 * Job 16 lists two damaged parts in one string, separated by a line break, and prices them under
 * exactly the same names, 96.4 each. Notes under later, in jobs 2, 6 and 27, stand apart from the
 * entries. Technician names repeat the spelling in settings.
 */
const jobs: { [story: number]: DemoJob } = {
  1: {
    customer: 7,
    car: 1,
    vehicle: car(
      ['Opel', 'Insignia Sports Tourer', '2019', blue],
      ['STA DK 418', 'W0VZM8ED1K1041841'],
      '88 100',
      insured('NW-2026-20114', '41-882013'),
    ),
    entries: hailEstimate([
      listDents('hood', [12, 16, 2]),
      listDents('roof', [21, 33, 4]),
      listDents('trunkUpper', [5, 6]),
    ]),
  },
  2: {
    customer: 6,
    car: 2,
    vehicle: car(['VW', 'up!', '2020', silver], ['FFB HS 90', 'WVWZZZAAZLD090553'], '31 700'),
    entries: hailEstimate([listDents('hood', [8, 7]), listDents('roof', [14, 12, 1])]),
    later: { notiz: 'Kundin möchte vor dem Sommerurlaub einen Termin.' },
  },
  3: {
    customer: 4,
    car: 4,
    vehicle: car(
      ['Mercedes-Benz', 'E 200 d', '2018', black],
      ['M TX 1902', 'WDD2130041A411902'],
      '312 400',
    ),
    entries: hailEstimate(
      [listDents('hood', [18, 20, 1]), listDents('roof', [30, 37, 3]), listDents('doorFL', [4, 2])],
      { notiz: 'Taxi: Reparatur über Nacht, Fahrzeug wird morgens um fünf abgeholt.' },
    ),
  },
  4: {
    customer: 5,
    car: 1,
    vehicle: car(
      ['Audi', 'A3 Sportback', '2022', blue],
      ['ZE 417 KP', 'WAUZZZGY2NA030417'],
      '19 800',
    ),
    entries: hailEstimate([
      listDents('hood', [9, 14]),
      listDents('roof', [16, 24, 2]),
      listDents('roofRailL', [3, 2]),
      listDents('roofRailR', [4, 1]),
    ]),
  },
  5: {
    customer: 8,
    car: 5,
    vehicle: car(['Mazda', '2', '2021', red], ['FFB BL 27', 'JMZDJ6HC2M1127640'], '26 300'),
    entries: parking('SMART', [
      { panelName: 'Tür HR', bvatSize: 40, bvatMerkmale: ['KANTE'] },
      { panelName: 'Seitenwand R', bvatSize: 20, dentCount: 2 },
    ]),
  },
  6: {
    customer: 3,
    car: 4,
    vehicle: car(
      ['Škoda', 'Superb Combi', '2023', black],
      ['FFB FA 118', 'TMBAH7NP8P7033118'],
      '57 900',
      insured('NW-2026-20231', '77-310442'),
    ),
    selbstbehalt: 300,
    entries: hailReport(
      [
        listDents('hood', [31, 48, 7], { aluminium: true }),
        listDents('roof', [52, 74, 11]),
        listDents('roofRailL', [9, 8]),
        listDents('roofRailR', [7, 9, 1]),
        listDents('trunkUpper', [11, 13, 1]),
        listDents('fenderFL', [5, 4]),
      ],
      { discountUsed: 0 },
    ),
    later: { notiz: 'Gutachten der Versicherung liegt vor, Umfang stimmt überein.' },
  },
  7: {
    customer: 7,
    car: 3,
    vehicle: car(
      ['Ford', 'Transit Connect', '2020', white],
      ['STA DK 84', 'WF0RXXWPGRLR61084'],
      '101 200',
    ),
    entries: parking('ITEMIZED', [
      { panelName: 'Tür VL', descriptors: ['mittel', 'in der Kante'], priceCHF: 195 },
      { panelName: 'Kotflügel VL', descriptors: ['klein'], priceCHF: 110 },
    ]),
  },
  8: {
    customer: 2,
    car: 2,
    vehicle: car(
      ['BMW', '320d Touring', '2022', silver],
      ['ZH 418 231', 'WBA6L71080FM18231'],
      '48 600',
      { insurance: 'Bergschutz Versicherungen AG', schadenNr: 'BS-26-3307' },
    ),
    entries: hailReport(
      [
        dents('hood', [44, 9], { aluminium: true, techniker: 'Emre Yildiz' }),
        dents('roof', [71, 18], { techniker: 'Nina Pohl' }),
        dents('roofRailL', [11], { techniker: 'Nina Pohl' }),
        dents('roofRailR', [8], { techniker: 'Nina Pohl' }),
        dents('fenderFR', [7, 1], { techniker: 'Emre Yildiz' }),
      ],
      {
        profileId: 'vffs-2025',
        techniker: 'Emre Yildiz, Nina Pohl',
        vorbereitungTechniker: 'Emre Yildiz',
        materialTechniker: 'Emre Yildiz',
        customPanels: [ownPanel('Dachluke', dents('', [9, 2]))],
        notiz: 'In der Schweiz zugelassen: Die Versicherung dort zahlt in Franken.',
      },
    ),
  },
  9: {
    customer: 8,
    car: 5,
    vehicle: car(['Seat', 'Ibiza', '2020', red], ['FFB BL 455', 'VSSZZZKJZLR070455'], '44 900'),
    entries: parking('BVAT', [
      { panelName: 'Seitenwand L', bvatSize: 50, bvatMerkmale: ['KLEBE', 'UEBERDEHNT'] },
      { panelName: 'Tür HL', bvatSize: 20, dentCount: 2 },
    ]),
  },
  10: {
    customer: 6,
    car: 1,
    vehicle: car(
      ['VW', 'Passat Variant', '2021', blue],
      ['FFB HS 771', 'WVWZZZ3CZME052771'],
      '79 300',
    ),
    entries: hailReport([
      listDents('hood', [19, 27, 3]),
      listDents('roof', [34, 46, 6]),
      listDents('trunkUpper', [8, 9]),
      listDents('roofRailL', [6, 5]),
    ]),
  },
  11: {
    customer: 7,
    car: 3,
    vehicle: car(
      ['Renault', 'Kangoo', '2019', white],
      ['STA DK 366', 'VF1FW18H961019366'],
      '118 700',
    ),
    entries: parking('AW_BASED', [
      { panelName: 'Heckdeckel unten', descriptors: ['gross', 'überdehnt'], awValue: 24 },
      { panelName: 'Stoßfänger hinten', isCustomPanel: true, descriptors: ['Kratzer'], awValue: 6 },
    ]),
  },
  12: {
    customer: 6,
    car: 4,
    vehicle: car(
      ['Volvo', 'V60', '2020', black],
      ['FFB HS 209', 'YV1ZWA8TXL2384209'],
      '72 800',
      insured('NW-2026-20340', '19-550871'),
    ),
    entries: hailReport(
      [
        listDents('hood', [22, 25, 2], { aluminium: true }),
        listDents('roof', [35, 41, 5]),
        listDents('fenderFL', [4, 3]),
        listDents('doorFL', [3, 2]),
      ],
      { techniker: 'Nina Pohl' },
    ),
  },
  13: {
    customer: 3,
    car: 3,
    vehicle: car(
      ['VW', 'Caddy Cargo', '2022', white],
      ['FFB FA 902', 'WV1ZZZSK0NX035902'],
      '51 600',
    ),
    entries: parking(
      'FLAT',
      [{ panelName: 'Tür VR', descriptors: ['gross', 'Zugang erschwert'] }],
      { parkFlatPriceCHF: 450 },
    ),
  },
  14: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Ford', 'Mondeo Turnier', '2020', silver],
      ['FFB FA 680', 'WF0FXXWPCFLR14680'],
      '96 200',
    ),
    entries: hailReport(
      [
        listDents('hood', [14, 18, 1]),
        listDents('roof', [26, 31, 3]),
        listDents('trunkUpper', [4, 3]),
      ],
      { techniker: 'Emre Yildiz', demontageItems: [{ label: 'Dachreling', aw: 8 }] },
    ),
  },
  15: {
    customer: 4,
    car: 5,
    vehicle: car(
      ['Toyota', 'Corolla Touring Sports', '2021', red],
      ['M TX 1927', 'SB1Z53BE40E066127'],
      '143 900',
    ),
    entries: parking('SMART', [{ panelName: 'Tür VL', bvatSize: 50, bvatMerkmale: ['SPITZE'] }], {
      techniker: 'Nina Pohl',
    }),
  },
  16: {
    customer: 1,
    car: 4,
    vehicle: car(
      ['Audi', 'Q5', '2022', black],
      ['DAH AL 918', 'WAUZZZFY5N2020918'],
      '33 400',
      insured('NW-2026-19877', '60-114209'),
    ),
    entries: hailReport(
      [
        listDents('hood', [38, 57, 9], { aluminium: true }),
        listDents('roof', [61, 88, 14]),
        listDents('roofRailL', [12, 11, 1], { glueTech: true }),
        listDents('roofRailR', [10, 12, 2], { glueTech: true }),
        listDents('trunkUpper', [14, 15, 2], { aluminium: true }),
        listDents('fenderFL', [7, 5]),
      ],
      {
        techniker: 'Emre Yildiz, Nina Pohl',
        demontageTechniker: 'Emre Yildiz',
        demontageItems: [
          { label: 'Dachhimmel', aw: 24 },
          { label: 'Dachreling', aw: 10 },
        ],
        beschaedigteTeile: 'Dachzierleiste Links\nDachzierleiste Rechts',
        teilePreiseEnabled: true,
        beschaedigteTeilePreise: { 'Dachzierleiste Links': 96.4, 'Dachzierleiste Rechts': 96.4 },
        auftragsNr: 'AL-7714',
      },
    ),
  },
  17: {
    customer: 2,
    car: 1,
    vehicle: car(['Volvo', 'XC40', '2023', blue], ['M IL 2311', 'YV1XZBDU3P2702311'], '18 900'),
    entries: hailReport(
      [
        listDents('hood', [25, 34, 4], { aluminium: true }),
        listDents('roof', [41, 55, 7]),
        listDents('roofRailL', [7, 6]),
        listDents('doorFL', [4, 3]),
      ],
      { techniker: 'Nina Pohl' },
    ),
  },
  18: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Škoda', 'Octavia Combi', '2022', silver],
      ['FFB FA 121', 'TMBJJ7NX4N8033121'],
      '83 500',
    ),
    entries: hailReport(
      [
        listDents('hood', [17, 21, 2]),
        listDents('roof', [29, 36, 3]),
        listDents('trunkLower', [3, 2]),
      ],
      { techniker: 'Tobias Reindl' },
    ),
  },
  19: {
    customer: 4,
    car: 4,
    vehicle: car(
      ['Mercedes-Benz', 'V 250 d', '2021', black],
      ['M TX 1907', 'WDF44781913811907'],
      '204 600',
    ),
    entries: hailReport(
      [
        listDents('hood', [20, 26, 2], { aluminium: true }),
        listDents('roof', [48, 66, 8]),
        listDents('roofRailL', [8, 7]),
        listDents('roofRailR', [9, 6]),
      ],
      { techniker: 'Emre Yildiz', notiz: 'Endpreis mit Herrn Obermeier am Telefon besprochen.' },
    ),
  },
  20: {
    customer: 5,
    car: 1,
    vehicle: car(
      ['Cupra', 'Formentor', '2022', blue],
      ['ZE 803 KP', 'VSSZZZKM9NR058403'],
      '27 200',
    ),
    entries: hailReport(
      [
        listDents('hood', [32, 49, 10], { vordrucken: true }),
        listDents('roof', [39, 52, 5]),
        listDents('roofRailL', [8, 6]),
        listDents('trunkUpper', [9, 10]),
      ],
      {
        techniker: 'Nina Pohl',
        fremdleistungen: [{ label: 'Lackierarbeiten Motorhaube', price: 620 }],
      },
    ),
  },
  21: {
    customer: 1,
    car: 5,
    vehicle: car(['Hyundai', 'Kona', '2023', red], ['DAH AL 19', 'KMHK281HXPU566019'], '9 800'),
    entries: parking(
      'ITEMIZED',
      [
        { panelName: 'Tür VR', descriptors: ['gross', 'in der Kante'], priceCHF: 320 },
        { panelName: 'Tür HR', descriptors: ['mittel'], priceCHF: 185 },
        { panelName: 'Seitenwand R', descriptors: ['klein', 'Klebetechnik'], priceCHF: 150 },
      ],
      {
        techniker: 'Emre Yildiz',
        parkDiscountPercent: 10,
        parkSurcharges: [{ id: 'polish', type: 'Schleif-/Polierarbeiten', priceCHF: 50 }],
      },
    ),
  },
  22: {
    customer: 5,
    car: 5,
    vehicle: car(['VW', 'Polo', '2022', red], ['ZE 288 KP', 'WVWZZZAW2NU022288'], '21 700'),
    entries: parking(
      'ITEMIZED',
      [
        { panelName: 'Tür VL', descriptors: ['mittel', 'Aluminium'], priceCHF: 265 },
        { panelName: 'Tür HL', descriptors: ['mittel'], priceCHF: 195 },
      ],
      { techniker: 'Nina Pohl' },
    ),
  },
  23: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Ford', 'Focus Turnier', '2020', silver],
      ['FFB FA 94', 'WF0PXXGCHPLK33094'],
      '112 300',
    ),
    entries: hailReport(
      [
        listDents('hood', [23, 30, 3]),
        listDents('roof', [36, 44, 5]),
        listDents('roofRailL', [6, 4]),
        listDents('trunkUpper', [7, 6]),
      ],
      { techniker: 'Tobias Reindl' },
    ),
  },
  24: {
    customer: 1,
    car: 1,
    vehicle: car(['Škoda', 'Kodiaq', '2021', blue], ['DAH AL 36', 'TMBLK7NS8M8047036'], '61 400'),
    entries: hailReport(
      [
        listDents('hood', [18, 24, 2]),
        listDents('roof', [31, 38, 4]),
        listDents('trunkUpper', [5, 5]),
      ],
      { techniker: 'Nina Pohl' },
    ),
  },
  25: {
    customer: 1,
    car: 4,
    vehicle: car(['Seat', 'Ateca', '2020', black], ['DAH AL 38', 'VSSZZZ5F9L6547038'], '74 100'),
    entries: hailReport(
      [
        listDents('hood', [27, 36, 5]),
        listDents('roof', [44, 53, 6]),
        listDents('roofRailL', [7, 6]),
        listDents('roofRailR', [8, 7]),
      ],
      { techniker: 'Emre Yildiz' },
    ),
  },
  26: {
    customer: 4,
    car: 2,
    vehicle: car(
      ['Toyota', 'Proace Verso', '2022', silver],
      ['M TX 1911', 'YARVEEHT1GZ011911'],
      '87 300',
    ),
    entries: hailReport(
      [listDents('hood', [11, 14]), listDents('roof', [25, 33, 4]), listDents('roofRailR', [5, 4])],
      { techniker: 'Emre Yildiz' },
    ),
  },
  27: {
    customer: 7,
    car: 1,
    vehicle: car(
      ['Opel', 'Astra Sports Tourer', '2021', blue],
      ['STA DK 310', 'W0VBD8EK9MG075310'],
      '54 700',
    ),
    entries: hailReport(
      [
        listDents('hood', [15, 17, 1]),
        listDents('roof', [20, 26, 2]),
        listDents('fenderFR', [3, 2]),
      ],
      { techniker: 'Nina Pohl' },
    ),
    later: { notiz: 'Kratzer an der Beifahrertür war schon da, mit dem Kunden besprochen.' },
  },
  28: {
    customer: 1,
    car: 4,
    vehicle: car(['Jeep', 'Compass', '2022', black], ['DAH AL 417', '3C4NJDCS1NT158417'], '28 800'),
    entries: hailReport(
      [
        listDents('hood', [24, 31, 3], { aluminium: true }),
        listDents('roof', [38, 49, 6]),
        listDents('trunkUpper', [8, 7]),
      ],
      { techniker: 'Tobias Reindl' },
    ),
  },
  29: {
    customer: 8,
    car: 2,
    vehicle: car(
      ['Suzuki', 'Vitara', '2022', silver],
      ['FFB BL 126', 'TSMLYEA1S00940126'],
      '23 900',
      insured('NW-2026-20418', '33-907755'),
    ),
    entries: hailReport([listDents('hood', [10, 12]), listDents('roof', [17, 21, 2])]),
  },
  30: {
    customer: 3,
    car: 1,
    vehicle: car(
      ['Peugeot', '308 SW', '2021', blue],
      ['FFB FA 107', 'VF3LCYHZ7MS033107'],
      '92 600',
    ),
    entries: hailReport(
      [
        listDents('hood', [19, 22, 2]),
        listDents('roof', [28, 34, 3]),
        listDents('roofRailR', [4, 3]),
      ],
      { techniker: 'Emre Yildiz', demontageItems: [{ label: 'Dachhimmel', aw: 18 }] },
    ),
  },
}

/**
 * Joins the parts into the object that the demo reads for region "DE"; the same region is also
 * given to company, createSettings and createBook and must match in all of them. The first insurer
 * takes its name from INSURER so that insured vehicles agree with the list. Partner firms come
 * from the same book as the customers and so share its mailbox, currency and partner rate. The
 * first of them has its own report prefix and a counter at 0, the second has neither. The texts
 * are the very object that ch.ts uses, so a wording change for one country reaches the other.
 */
export const business: Business = {
  region: 'DE',
  settings,
  customers,
  insurers: [
    {
      id: 1_785_000_000_000,
      companyName: INSURER,
      street: 'Wallgraben 1',
      postalCode: '20095',
      city: 'Hamburg',
      phone: '+49 40 66969 200',
      email: MAILBOX,
      website: 'www.nordwall.example',
      contactPerson: 'Ulrike Behrens',
      notiz: 'Direktabrechnung möglich, immer mit Schadennummer',
    },
    {
      id: 1_785_000_001_000,
      companyName: 'Rheinauer Kraftfahrt-Versicherung AG',
      street: 'Rheinauufer 90',
      postalCode: '50667',
      city: 'Köln',
      phone: '+49 221 4710 300',
      email: MAILBOX,
      website: 'www.rheinauer.example',
      contactPerson: 'Holger Wirtz',
      notiz: '',
    },
  ],
  subcontractors: [
    subcontractor(
      1,
      { street: 'Donaulände 14', postalCode: '93047', city: 'Regensburg' },
      {
        companyName: 'Dellenteam Donau GmbH',
        contactPerson: 'Florian Beck',
        phone: '+49 89 99998 141',
        vatNumber: 'DE111222341',
        iban: 'DE02 1203 0000 0000 2020 51',
        swift: 'DONADEM1',
        assignedRapportPrefix: 'SUB-DON-',
        assignedRapportCounter: 0,
      },
    ),
    subcontractor(
      2,
      { street: 'Schwabengasse 2', postalCode: '86150', city: 'Augsburg' },
      {
        companyName: 'Lech Smart Repair GmbH',
        contactPerson: 'Murat Kaya',
        phone: '+49 89 99998 142',
        vatNumber: 'DE111222342',
        iban: 'DE02 5001 0517 0137 0750 30',
        swift: 'LECHDEM1',
      },
    ),
  ],
  jobs,
  texts: GERMAN_TEXTS,
}
