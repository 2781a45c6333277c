/*
 * Assembles the Swiss demo workshop as one Business object: settings, customers, insurers, partner
 * firms and a table of numbered jobs. Everything is plain data built once, when the module loads,
 * with helpers from the sibling modules. The company data feeds both the settings and the mail
 * texts, a single createBook call supplies the builders for customers and partners, and the jobs
 * point at customers by number instead of holding them. Constants and builders must stand above
 * their first use, because reading a const before its line has run throws. The German workshop in
 * de.ts follows the same layout, story by story.
 */
import type { Business, DemoJob } from '../business'
import { createBook } from '../contacts'
import { car, dents, hailEstimate, hailReport, listDents, ownPanel, parking } from '../entries'
import { writeGermanMails } from '../germanMails'
import { GERMAN_TEXTS } from '../germanTexts'
import { createSettings } from '../settings'

/**
 * Goes into the address book and is also the email of both insurers and of the branch offices, so
 * one edit moves them all together. The workshop's own email is a separate value in company. Keep
 * the .example ending when changing the name: it is reserved and can't be registered, so a demo
 * mail sent by mistake has no real domain to arrive at.
 */
const MAILBOX = 'post@kundschaft.example'
/**
 * Needed in two places that must agree: insured() writes it onto vehicles, and the first entry of
 * insurers takes it as companyName. A vehicle carries the insurer's name and not its id, so with
 * two separate literals a spelling change in one of them would leave jobs naming an insurer that
 * the list doesn't contain.
 */
const INSURER = 'Baloise Versicherung AG'

/**
 * Kept apart from settings because it has two readers: it is spread into the settings and passed
 * to writeGermanMails, so both work from the same name, address and phone number. The owner's name
 * is here in one piece and again in settings as firstName and surname; change the three together.
 * The postal code is text, not a number, like the others in the address data.
 */
const company = {
  region: 'CH',
  inhaber: 'Reto Caviezel',
  company: 'Rätikon Drücktechnik AG',
  street: 'Löserstrasse 18',
  postalCode: '7302',
  city: 'Landquart',
  phone: '+41 81 123 45 60',
  email: 'werkstatt@raetikon.example',
}

/**
 * Order matters in this literal, since a later key replaces an earlier one with the same name:
 * company comes first, the mail texts may override it, and the fields written out below win over
 * both. With qrSlipEnabled on, the Swiss account needs two numbers. Payments with a QR reference
 * use the qrIban, whose bank part 31999 lies in the range 30000 to 31999 set aside for that
 * purpose, while the bank part of the ordinary iban, 00762, lies outside it. The jobs repeat the
 * names in technicians as plain text, so a renamed technician has to be changed there too.
 */
const settings = createSettings('CH', {
  ...company,
  ...writeGermanMails(company),
  firstName: 'Reto',
  surname: 'Caviezel',
  website: 'www.raetikon.example',
  vatNumber: 'CHE-123.456.789 MWST',
  bankName: 'Talbank Landquart',
  iban: 'CH93 0076 2011 6238 5295 7',
  qrIban: 'CH44 3199 9123 0008 8901 2',
  swift: 'TALBCH22XXX',
  hourlyRate: 145,
  parkschadenAnsatz: 120,
  qrSlipEnabled: true,
  technicians: ['Andrin Jenal', 'Luca Zala', 'Milena Hug'],
})

/**
 * Both builders come out of one call, so customers and partner firms share the same region,
 * mailbox, currency and starting id. No partnerRate is passed here, unlike in de.ts. The insurers
 * don't go through this book and bring ids written by hand; the first lies 5_000_000_000 above
 * firstId. When adding an insurer, choose an id that no other entry uses.
 */
const { customer, subcontractor } = createBook({
  region: 'CH',
  firstId: 1_770_000_000_000,
  mailbox: MAILBOX,
  currency: 'CHF',
})

/**
 * The first argument is the number that jobs refer to: job 19 has customer 4, and its note
 * mentions a phone call with that same person. Renumbering or removing an entry therefore means
 * going through the jobs as well. Customers 1 to 5 are firms with a company name, office phone and
 * VAT number; 6 to 8 are private people with just a mobile number. Customer 2 has a billing
 * address that differs from its street, hence sameAsDelivery false. Customer 5 sits outside
 * Switzerland and states its own country, next to a payment term of 60 days. Customer 4 has no
 * standardrabatt, which covers the case without a discount.
 */
const customers = [
  customer(
    1,
    ['mr', 'Ursin', 'Camenisch'],
    { street: 'Rossbodenweg 41', postalCode: '7000', city: 'Chur' },
    {
      company: 'Autocenter Plessurfeld AG',
      officeTel: '+41 81 123 45 11',
      vatNumber: 'CHE-111.222.331 MWST',
      kostenStellNr: 'AP-110',
      standardrabatt: 20,
      notiz: 'Stammkunde seit 2019',
    },
  ),
  customer(
    2,
    ['mr', 'Patrick', 'Ammann'],
    { street: 'Hohlweg 7', postalCode: '8048', city: 'Zürich' },
    {
      company: 'Alpenring Leasing AG',
      officeTel: '+41 44 123 45 22',
      vatNumber: 'CHE-111.222.332 MWST',
      kostenStellNr: 'AL-204',
      standardrabatt: 10,
      paymentTermsDays: 14,
      notiz: 'Leasingpartner, zahlt innert 10 Tagen',
      billingAddress: {
        street: 'Postfach 318',
        postalCode: '8048',
        city: 'Zürich',
        addressExtra: 'Abteilung Kreditoren',
        country: 'CH',
        sameAsDelivery: false,
      },
    },
  ),
  customer(
    3,
    ['mrs', 'Claudia', 'Derungs'],
    { street: 'Industriestrasse 63', postalCode: '7304', city: 'Maienfeld' },
    {
      company: 'Valtrans Flotten AG',
      officeTel: '+41 81 123 45 33',
      vatNumber: 'CHE-111.222.333 MWST',
      standardrabatt: 15,
      notiz: 'Grosskunde, Sammelrechnung einmal im Monat',
    },
  ),
  customer(
    4,
    ['mr', 'Gion', 'Deflorin'],
    { street: 'Via Glion 5', postalCode: '7130', city: 'Ilanz' },
    {
      company: 'Bergtaxi Surselva GmbH',
      officeTel: '+41 81 123 45 44',
      vatNumber: 'CHE-111.222.334 MWST',
      kostenStellNr: 'BT-012',
    },
  ),
  customer(
    5,
    ['mr', 'Markus', 'Frey'],
    { street: 'Bregenzer Weg 12', postalCode: '88131', city: 'Lindau' },
    {
      company: 'Autohaus Seerose GmbH',
      country: 'DE',
      officeTel: '+49 89 99998 105',
      vatNumber: 'DE111222335',
      kundeUstIdNr: 'DE111222336',
      kostenStellNr: 'SR-EU',
      standardrabatt: 10,
      paymentTermsDays: 60,
      notiz: 'Geschäftskunde in der EU, Reverse Charge',
    },
  ),
  customer(
    6,
    ['mrs', 'Annina', 'Willi'],
    { street: 'Via Nova 22', postalCode: '7013', city: 'Domat/Ems' },
    { mobile: '+41 79 000 12 36' },
  ),
  customer(
    7,
    ['mr', 'Marco', 'Tscharner'],
    { street: 'Kantonsstrasse 109', postalCode: '7205', city: 'Zizers' },
    { mobile: '+41 79 000 12 37', notiz: 'Zahlt bar' },
  ),
  customer(
    8,
    ['mrs', 'Seraina', 'Joos'],
    { street: 'Rebweg 4', postalCode: '7208', city: 'Malans' },
    { mobile: '+41 79 000 12 38' },
  ),
]

/**
 * The colour names are constants because each one is tied to a car number in the jobs: 1 goes with
 * this blue, 2 with silver, 3 with white, 4 with black and 5 with red. Job 1, for instance, has
 * car 1 and bluish, and job 3 has car 4 and black. Change the number and the colour of a job
 * together, or the pairing no longer holds.
 */
const bluish = 'Nachtblau'
/**
 * Belongs to car 2, which appears in hail jobs, both estimates and reports, and in no parking job.
 * Job 2 is such an estimate and job 8 such a report.
 */
const silver = 'Silber'
/**
 * Spelled with ss, because Swiss German doesn't use ß; de.ts has the other spelling. It belongs to
 * car 3, and the jobs with it, 7, 11 and 13, are all vans with parking damage.
 */
const white = 'Weiss'
/**
 * Belongs to car 4, used for hail jobs. The two jobs with a lump sum instead of counted dents, 3
 * and 19, are among them. They pass an empty panel list with the profile "pauschal", and
 * pauschalMode tells which amount field is filled: "AW" goes with pauschalAW 95 in job 3, "CHF"
 * with pauschalCHF 1850 in job 19. Switch the mode and the amount field together.
 */
const black = 'Schwarz'
/**
 * Belongs to car 5, which like white appears in parking jobs and in no hail job. The parking mode
 * decides where the amounts stand: "ITEMIZED" has a priceCHF on each panel, "AW_BASED" an awValue,
 * "SMART" and "BVAT" a bvatSize, and "FLAT" a single parkFlatPriceCHF in the options with no price
 * on the panel. In job 21 the panel prices 380, 220 and 180 make 780, and the surcharge of 60 is
 * listed separately.
 */
const red = 'Rot'

/**
 * Gives the insurance part of a vehicle, which jobs 1, 6, 8, 12, 16 and 29 spread into the last
 * argument of car(); the other jobs leave that argument out and so have no insurer. Both
 * parameters are strings, so swapping them still compiles: the claim number comes first, then the
 * policy number. For job 1 the result holds schadenNr "BA-2026-1184" and policyNumber
 * "MFK-2041-7713".
 */
const insured = (schadenNr: string, policyNumber: string) => ({
  insurance: INSURER,
  schadenNr,
  policyNumber,
})

/**
 * Keys are story numbers, and de.ts uses the same number for the same kind of job, so keep the two
 * tables in step. The index type accepts any number, and a story that isn't listed reads as
 * undefined at run time. Jobs 1 to 4 are estimates; the rest are hail reports or parking damage.
 * Job 4, for the customer in Germany, differs from the other hail jobs by using listDents together
 * with its own profileId. In job 16 the keys of beschaedigteTeilePreise repeat the lines of
 * beschaedigteTeile exactly, so rename a part in both.
 */
const jobs: { [story: number]: DemoJob } = {
  1: {
    customer: 7,
    car: 1,
    vehicle: car(
      ['VW', 'Golf Variant', '2020', bluish],
      ['GR 48 217', 'WVWZZZAUZLP012417'],
      '61 300',
      {
        ...insured('BA-2026-1184', 'MFK-2041-7713'),
      },
    ),
    entries: hailEstimate([
      dents('hood', [34, 6]),
      dents('roof', [58, 12]),
      dents('roofRailL', [9]),
      dents('roofRailR', [7]),
      dents('trunkUpper', [12, 2]),
    ]),
  },
  2: {
    customer: 6,
    car: 2,
    vehicle: car(
      ['Toyota', 'Yaris Hybrid', '2022', silver],
      ['GR 90 553', 'VNKKBAC3X0A024553'],
      '28 900',
    ),
    entries: hailEstimate(
      [dents('hood', [21, 4]), dents('roof', [38, 5]), dents('fenderFL', [6])],
      {
        profileId: 'zurich-2024',
      },
    ),
    later: { notiz: 'Kundin wünscht Termin nach den Sommerferien.' },
  },
  3: {
    customer: 4,
    car: 4,
    vehicle: car(
      ['Mercedes-Benz', 'E 220 d T-Modell', '2019', black],
      ['GR 11 902', 'WDD2132041A611902'],
      '214 500',
    ),
    entries: hailEstimate([], {
      profileId: 'pauschal',
      pauschalMode: 'AW',
      pauschalAW: 95,
      notiz: 'Taxi: Reparatur über das Wochenende, Fahrzeug muss am Montag fahren.',
    }),
  },
  4: {
    customer: 5,
    car: 1,
    vehicle: car(
      ['Audi', 'A4 Avant', '2021', bluish],
      ['LI SR 417', 'WAUZZZF48MA030417'],
      '74 200',
    ),
    entries: hailEstimate(
      [
        listDents('hood', [14, 22, 3]),
        listDents('roof', [25, 41, 6]),
        listDents('trunkUpper', [4, 7]),
        listDents('doorFL', [3, 2]),
      ],
      { profileId: 'bvat_2025' },
    ),
  },
  5: {
    customer: 8,
    car: 5,
    vehicle: car(['Mazda', 'CX-30', '2023', red], ['GR 27 640', 'JMZDM6WE600127640'], '17 800'),
    entries: parking('SMART', [
      { panelName: 'Tür HR', bvatSize: 40, bvatMerkmale: ['KANTE'], dentCount: 1 },
      { panelName: 'Seitenwand R', bvatSize: 20, dentCount: 2 },
    ]),
  },
  6: {
    customer: 3,
    car: 4,
    vehicle: car(
      ['Škoda', 'Superb Combi', '2023', black],
      ['GR 33 118', 'TMBAH7NP5P7033118'],
      '48 650',
      {
        ...insured('BA-2026-01207', 'FLO-3318-0042'),
      },
    ),
    selbstbehalt: 500,
    entries: hailReport(
      [
        dents('hood', [96, 31, 2], { aluminium: true }),
        dents('roof', [148, 52, 4]),
        dents('roofRailL', [22, 4]),
        dents('roofRailR', [19, 3]),
        dents('trunkUpper', [31, 9]),
        dents('fenderFL', [14, 2]),
        dents('doorFL', [11, 1]),
        dents('quarterPanelL', [9]),
      ],
      { discountUsed: 0, demontageItems: [{ label: 'Dachhimmel', aw: 22 }] },
    ),
    later: { notiz: 'Experte der Versicherung war vor Ort, Umfang bestätigt.' },
  },
  7: {
    customer: 7,
    car: 3,
    vehicle: car(
      ['Ford', 'Transit Custom', '2020', white],
      ['GR 61 084', 'WF0YXXTTGYLR61084'],
      '96 400',
    ),
    entries: parking('ITEMIZED', [
      { panelName: 'Tür VL', descriptors: ['mittel', 'in der Kante'], priceCHF: 240 },
      { panelName: 'Kotflügel VL', descriptors: ['klein'], priceCHF: 140 },
    ]),
  },
  8: {
    customer: 2,
    car: 2,
    vehicle: car(
      ['BMW', '320d Touring', '2022', silver],
      ['ZH 418 206', 'WBA6L71090FM18206'],
      '52 100',
      {
        ...insured('BA-2026-01251', 'LEA-0418-2206'),
      },
    ),
    entries: hailReport(
      [
        dents('hood', [44, 9], { aluminium: true, techniker: 'Andrin Jenal' }),
        dents('roof', [71, 18], { techniker: 'Luca Zala' }),
        dents('roofRailL', [11], { techniker: 'Luca Zala' }),
        dents('roofRailR', [8], { techniker: 'Luca Zala' }),
        dents('fenderFR', [7, 1], { techniker: 'Andrin Jenal' }),
      ],
      {
        techniker: 'Andrin Jenal, Luca Zala',
        vorbereitungTechniker: 'Andrin Jenal',
        materialTechniker: 'Andrin Jenal',
      },
    ),
  },
  9: {
    customer: 8,
    car: 5,
    vehicle: car(['Seat', 'Leon ST', '2021', red], ['GR 70 455', 'VSSZZZKL3MR070455'], '39 700'),
    entries: parking('BVAT', [
      { panelName: 'Seitenwand L', bvatSize: 50, bvatMerkmale: ['KLEBE', 'UEBERDEHNT'] },
      { panelName: 'Tür HL', bvatSize: 20, dentCount: 2 },
    ]),
  },
  10: {
    customer: 8,
    car: 1,
    vehicle: car(
      ['VW', 'Passat Variant', '2021', bluish],
      ['GR 52 771', 'WVWZZZ3CZME052771'],
      '88 300',
    ),
    entries: hailReport([
      dents('hood', [52, 11]),
      dents('roof', [83, 20, 1]),
      dents('trunkUpper', [17, 4]),
      dents('roofRailL', [13, 2]),
      dents('roofRailR', [12]),
    ]),
  },
  11: {
    customer: 7,
    car: 3,
    vehicle: car(
      ['Renault', 'Kangoo', '2019', white],
      ['GR 19 366', 'VF1FW18H561019366'],
      '121 900',
    ),
    entries: parking('AW_BASED', [
      { panelName: 'Heckdeckel unten', descriptors: ['gross', 'überdehnt'], awValue: 26 },
      { panelName: 'Tür HR', descriptors: ['klein'], awValue: 9 },
    ]),
  },
  12: {
    customer: 6,
    car: 4,
    vehicle: car(['Volvo', 'V60', '2020', black], ['GR 84 209', 'YV1ZWA8TDL2384209'], '67 500', {
      ...insured('BA-2026-01302', 'MFK-8420-1190'),
    }),
    entries: hailReport(
      [
        dents('hood', [61, 14], { aluminium: true }),
        dents('roof', [92, 21]),
        dents('fenderFL', [8, 2]),
        dents('fenderFR', [10, 1]),
        dents('doorFL', [6]),
      ],
      { profileId: 'zurich-2024', techniker: 'Milena Hug' },
    ),
  },
  13: {
    customer: 3,
    car: 3,
    vehicle: car(
      ['VW', 'Caddy Cargo', '2022', white],
      ['GR 35 902', 'WV1ZZZSKZNX035902'],
      '43 200',
    ),
    entries: parking(
      'FLAT',
      [{ panelName: 'Tür VR', descriptors: ['gross', 'Zugang erschwert'] }],
      {
        parkFlatPriceCHF: 520,
      },
    ),
  },
  14: {
    customer: 4,
    car: 2,
    vehicle: car(
      ['Subaru', 'Outback', '2021', silver],
      ['GR 14 680', 'JF1BT9LJ0MG014680'],
      '102 700',
    ),
    entries: hailReport(
      [
        dents('hood', [39, 7], { aluminium: true }),
        dents('roof', [64, 13]),
        dents('trunkUpper', [9]),
      ],
      { techniker: 'Luca Zala', demontageItems: [{ label: 'Dachreling', aw: 8 }] },
    ),
  },
  15: {
    customer: 6,
    car: 5,
    vehicle: car(['Fiat', '500', '2018', red], ['GR 66 127', 'ZFA3120000JD66127'], '54 900'),
    entries: parking('SMART', [{ panelName: 'Tür VL', bvatSize: 50, bvatMerkmale: ['SPITZE'] }], {
      techniker: 'Milena Hug',
    }),
  },
  16: {
    customer: 1,
    car: 4,
    vehicle: car(['Audi', 'Q5', '2022', black], ['GR 20 918', 'WAUZZZFY1N2020918'], '36 400', {
      ...insured('BA-2026-00914', 'MFK-2091-0118'),
    }),
    entries: hailReport(
      [
        dents('hood', [118, 36, 3], { aluminium: true, techniker: 'Andrin Jenal' }),
        dents('roof', [164, 61, 5], { techniker: 'Luca Zala' }),
        dents('roofRailL', [26, 7], { techniker: 'Luca Zala' }),
        dents('roofRailR', [24, 5], { techniker: 'Luca Zala' }),
        dents('trunkUpper', [33, 8], { aluminium: true, techniker: 'Andrin Jenal' }),
        dents('fenderFL', [15, 4], { techniker: 'Andrin Jenal' }),
        dents('fenderFR', [12, 3], { techniker: 'Andrin Jenal' }),
      ],
      {
        techniker: 'Andrin Jenal, Luca Zala',
        vorbereitungTechniker: 'Andrin Jenal',
        materialTechniker: 'Luca Zala',
        demontageTechniker: 'Andrin Jenal',
        demontageItems: [
          { label: 'Dachhimmel', aw: 24 },
          { label: 'Dachreling', aw: 10 },
        ],
        beschaedigteTeile: 'Dachzierleiste Links\nDachzierleiste Rechts',
        teilePreiseEnabled: true,
        beschaedigteTeilePreise: { 'Dachzierleiste Links': 118.5, 'Dachzierleiste Rechts': 118.5 },
        auftragsNr: 'AP-7714',
      },
    ),
  },
  17: {
    customer: 2,
    car: 1,
    vehicle: car(['Volvo', 'XC40', '2023', bluish], ['ZH 702 311', 'YV1XZBDUDP2702311'], '21 600'),
    entries: hailReport(
      [
        dents('hood', [73, 19], { aluminium: true }),
        dents('roof', [101, 33, 2]),
        dents('roofRailL', [14]),
        dents('roofRailR', [16, 2]),
        dents('doorFL', [9, 1]),
        dents('doorRL', [7]),
      ],
      { techniker: 'Milena Hug' },
    ),
  },
  18: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Škoda', 'Octavia Combi', '2022', silver],
      ['GR 33 121', 'TMBJJ7NX2N8033121'],
      '71 800',
    ),
    entries: hailReport(
      [dents('hood', [47, 8]), dents('roof', [79, 16]), dents('trunkLower', [6, 2])],
      {
        profileId: 'zurich-2024',
        techniker: 'Luca Zala',
      },
    ),
  },
  19: {
    customer: 4,
    car: 4,
    vehicle: car(
      ['Mercedes-Benz', 'V 250 d', '2021', black],
      ['GR 11 907', 'WDF44781313811907'],
      '187 200',
    ),
    entries: hailReport([], {
      profileId: 'pauschal',
      pauschalMode: 'CHF',
      pauschalCHF: 1850,
      techniker: 'Andrin Jenal',
      notiz: 'Pauschale mit Herrn Deflorin am Telefon vereinbart.',
    }),
  },
  20: {
    customer: 1,
    car: 1,
    vehicle: car(
      ['Cupra', 'Formentor', '2022', bluish],
      ['GR 58 403', 'VSSZZZKM7NR058403'],
      '33 900',
    ),
    entries: hailReport(
      [
        dents('hood', [88, 27, 4], { vordrucken: true }),
        dents('roof', [109, 30, 1]),
        dents('roofRailL', [18, 3]),
        dents('roofRailR', [15, 2]),
        dents('trunkUpper', [22, 5]),
      ],
      {
        techniker: 'Andrin Jenal, Milena Hug',
        fremdleistungen: [{ label: 'Lackierarbeiten Motorhaube', price: 740 }],
        auftragsNr: 'AP-7802',
      },
    ),
  },
  21: {
    customer: 2,
    car: 5,
    vehicle: car(['Hyundai', 'Kona', '2023', red], ['ZH 566 019', 'KMHK281HFPU566019'], '15 300'),
    entries: parking(
      'ITEMIZED',
      [
        { panelName: 'Tür VR', descriptors: ['gross', 'in der Kante'], priceCHF: 380 },
        { panelName: 'Tür HR', descriptors: ['mittel'], priceCHF: 220 },
        { panelName: 'Seitenwand R', descriptors: ['klein', 'Klebetechnik'], priceCHF: 180 },
      ],
      {
        techniker: 'Luca Zala',
        parkSurcharges: [{ id: 'polish', type: 'Schleif-/Polierarbeiten', priceCHF: 60 }],
      },
    ),
  },
  22: {
    customer: 5,
    car: 5,
    vehicle: car(['VW', 'Polo', '2022', red], ['LI SR 288', 'WVWZZZAWZNU022288'], '24 100'),
    entries: parking(
      'ITEMIZED',
      [
        { panelName: 'Tür VL', descriptors: ['mittel', 'Aluminium'], priceCHF: 310 },
        { panelName: 'Tür HL', descriptors: ['mittel'], priceCHF: 240 },
      ],
      { techniker: 'Milena Hug' },
    ),
  },
  23: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Ford', 'Focus Turnier', '2020', silver],
      ['GR 33 094', 'WF0PXXGCHPLK33094'],
      '109 400',
    ),
    entries: hailReport(
      [
        dents('hood', [66, 15]),
        dents('roof', [95, 24, 1]),
        dents('roofRailL', [12, 1]),
        dents('fenderFL', [9, 2]),
        dents('trunkUpper', [15, 3]),
      ],
      { techniker: 'Andrin Jenal' },
    ),
  },
  24: {
    customer: 1,
    car: 1,
    vehicle: car(['Škoda', 'Kodiaq', '2021', bluish], ['GR 47 036', 'TMBLK7NS6M8047036'], '57 800'),
    entries: hailReport(
      [dents('hood', [57, 12]), dents('roof', [86, 19]), dents('trunkUpper', [14, 2])],
      {
        techniker: 'Milena Hug',
      },
    ),
  },
  25: {
    customer: 1,
    car: 4,
    vehicle: car(['Seat', 'Ateca', '2020', black], ['GR 47 038', 'VSSZZZ5FZL6547038'], '69 900'),
    entries: hailReport(
      [
        dents('hood', [74, 21, 1]),
        dents('roof', [112, 28, 2]),
        dents('roofRailL', [15, 3]),
        dents('roofRailR', [17, 2]),
        dents('doorFR', [8, 1]),
      ],
      { techniker: 'Luca Zala' },
    ),
  },
  26: {
    customer: 4,
    car: 2,
    vehicle: car(
      ['Toyota', 'Proace Verso', '2022', silver],
      ['GR 11 911', 'YARVEEHT8GZ011911'],
      '93 100',
    ),
    entries: hailReport(
      [
        dents('hood', [31, 6]),
        dents('roof', [69, 15]),
        dents('roofRailL', [10]),
        dents('roofRailR', [12]),
      ],
      {
        techniker: 'Luca Zala',
        customPanels: [ownPanel('Dachluke', dents('', [14, 3]))],
      },
    ),
  },
  27: {
    customer: 7,
    car: 1,
    vehicle: car(
      ['Opel', 'Astra Sports Tourer', '2021', bluish],
      ['GR 75 310', 'W0VBD8EK7MG075310'],
      '58 200',
    ),
    entries: hailReport([dents('hood', [42, 7]), dents('roof', [55, 11]), dents('fenderFR', [6])], {
      techniker: 'Andrin Jenal',
    }),
    later: { notiz: 'Kratzer an der Beifahrertür war schon da, mit Kunde besprochen.' },
  },
  28: {
    customer: 1,
    car: 4,
    vehicle: car(['Jeep', 'Compass', '2022', black], ['GR 58 417', '3C4NJDCS9NT158417'], '30 400'),
    entries: hailReport(
      [
        dents('hood', [68, 16, 1], { aluminium: true }),
        dents('roof', [104, 26]),
        dents('trunkUpper', [19, 4]),
      ],
      { techniker: 'Milena Hug' },
    ),
  },
  29: {
    customer: 8,
    car: 2,
    vehicle: car(
      ['Suzuki', 'Vitara', '2022', silver],
      ['GR 40 126', 'TSMLYEA1S00940126'],
      '26 500',
      {
        ...insured('BA-2026-01377', 'MFK-4012-6610'),
      },
    ),
    entries: hailReport([dents('hood', [28, 5]), dents('roof', [47, 9]), dents('doorFL', [4])]),
  },
  30: {
    customer: 3,
    car: 1,
    vehicle: car(
      ['Peugeot', '308 SW', '2021', bluish],
      ['GR 33 107', 'VF3LCYHZPMS033107'],
      '83 600',
    ),
    entries: hailReport(
      [
        dents('hood', [51, 10]),
        dents('roof', [77, 17, 1]),
        dents('roofRailR', [9]),
        dents('trunkUpper', [11, 2]),
      ],
      { techniker: 'Luca Zala', demontageItems: [{ label: 'Dachhimmel', aw: 18 }] },
    ),
  },
}

/**
 * Collects the parts under the names that Business asks for, and the type annotation makes the
 * compiler check the whole shape here. The region is written four times, in company,
 * createSettings, createBook and this object, and all four have to agree. One insurer has branch
 * offices and the other none, and one partner firm has a report prefix with a counter starting at
 * 0 while the other gives neither, so both shapes occur in the demo. GERMAN_TEXTS is shared with
 * de.ts, which means an edit there changes both workshops. Since de.ts exports the same name, a
 * module importing both must rename one.
 */
export const business: Business = {
  region: 'CH',
  settings,
  customers,
  insurers: [
    {
      id: 1_775_000_000_000,
      companyName: INSURER,
      street: 'Aeschengraben 21',
      postalCode: '4002',
      city: 'Basel',
      phone: '+41 61 123 45 00',
      email: MAILBOX,
      website: 'www.schadendienst.example',
      contactPerson: 'Nadja Brunner',
      notiz: 'Schadennummern in der Form BA-2026-1234',
    },
    {
      id: 1_774_804_845_277,
      companyName: 'Bergschutz Versicherungen AG',
      street: 'Gäuggelistrasse 60',
      postalCode: '7000',
      city: 'Chur',
      phone: '+41 81 123 45 70',
      email: MAILBOX,
      website: 'www.bergschutz.example',
      contactPerson: 'Flurin Maissen',
      notiz: 'Schäden per E-Mail melden',
      offices: [
        {
          id: 'office-bergschutz-GR',
          name: 'Generalagentur Landquart',
          street: 'Bahnhofstrasse 31',
          postalCode: '7302',
          city: 'Landquart',
          email: MAILBOX,
          phone: '+41 81 123 45 71',
        },
        {
          id: 'office-bergschutz-SG',
          name: 'Generalagentur Sargans',
          street: 'Städtchenstrasse 8',
          postalCode: '7320',
          city: 'Sargans',
          email: MAILBOX,
          phone: '+41 81 123 45 72',
        },
      ],
    },
  ],
  subcontractors: [
    subcontractor(
      1,
      { street: 'Feldweg 9', postalCode: '7214', city: 'Grüsch' },
      {
        companyName: 'Dellentechnik Walser GmbH',
        contactPerson: 'Jonas Walser',
        phone: '+41 81 123 45 81',
        vatNumber: 'CHE-111.222.341 MWST',
        iban: 'CH56 0483 5012 3456 7800 9',
        swift: 'TALBCH22XXX',
        assignedRapportPrefix: 'SUB-WAL-',
        assignedRapportCounter: 0,
      },
    ),
    subcontractor(
      2,
      { street: 'Kanalstrasse 27', postalCode: '8867', city: 'Niederurnen' },
      {
        companyName: 'Smart Repair Linth AG',
        contactPerson: 'Fabio Kunz',
        phone: '+41 55 123 45 82',
        vatNumber: 'CHE-111.222.342 MWST',
        iban: 'CH58 0079 1123 0008 8901 2',
        swift: 'LINTCH22',
      },
    ),
  ],
  jobs,
  texts: GERMAN_TEXTS,
}
