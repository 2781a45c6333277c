/*
 * Builds the Austrian business of the demo set as one constant. The workshop's own data goes
 * through the mail writer into the settings, and the functions from createBook turn short entries
 * into customers and subcontractors. Jobs are keyed by the number of the story; they point at a
 * customer by his place in the list, counted from 1, and at the insurer by name. All of it runs
 * once, from top to bottom, when the module is imported, so the helpers and colours have to stand
 * above the jobs that use them. Only the finished business is exported.
 */
import type { Business, DemoJob } from '../business'
import { createBook } from '../contacts'
import { car, dents, hailEstimate, hailReport, listDents, parking } from '../entries'
import { writeGermanMails } from '../germanMails'
import { GERMAN_TEXTS } from '../germanTexts'
import { createSettings } from '../settings'

/**
 * Shared by the contacts: createBook gets it, and both insurers below carry it as their email.
 * Typing a different address in just one of those places would split the contacts over two
 * mailboxes. The workshop's own email is a separate value in company.
 */
const MAILBOX = 'post@kunden.example'
/**
 * The text itself is the link between a job and its insurer: insured puts it into the data of the
 * vehicle, and the first of the insurers has it as companyName. No id goes along with the claim,
 * so two spellings of the name would break the link. Reading both from here keeps them equal.
 */
const INSURER = 'Murtal Versicherung AG'

/**
 * Stands apart from the settings because it is used twice: it is spread into them and also handed
 * to writeGermanMails, so settings and mails start from the same name, address and phone. The keys
 * are therefore those of the settings, which is why the object has a field company of its own. The
 * owner's name is here in one piece, again as firstName and surname in the settings, and once more
 * as the first of the technicians; a new owner has to be entered in all three places.
 */
const company = {
  region: 'AT',
  inhaber: 'Magdalena Prutsch',
  company: 'Dellenhof Smart Repair GmbH',
  street: 'Puntigamer Werkstraße 36',
  postalCode: '8055',
  city: 'Graz',
  phone: '+43 316 123 450',
  email: 'werkstatt@dellenhof.example',
}

/**
 * Later keys win in an object literal. The workshop's data comes first, the mails next and the
 * values typed here last, so a line added below the two spreads replaces a key of the same name
 * from either. The region is the first argument and is also inside company; the two have to agree.
 * Jobs repeat the names from technicians as plain text in techniker, joined by a comma where two
 * people worked on a car, so renaming somebody here means going through the jobs as well.
 */
const settings = createSettings('AT', {
  ...company,
  ...writeGermanMails(company),
  firstName: 'Magdalena',
  surname: 'Prutsch',
  website: 'www.dellenhof.example',
  vatNumber: 'ATU12345678',
  steuernummer: '12 345/6789',
  bankName: 'Grazer Feldbank',
  iban: 'AT61 1904 3002 3457 3201',
  swift: 'FELDAT2G',
  hourlyRate: 160,
  parkschadenAnsatz: 130,
  qrSlipEnabled: false,
  technicians: ['Magdalena Prutsch', 'Stefan Gollob', 'Ivana Horvat'],
})

/**
 * Both functions come out of one call, so customers and subcontractors start from the same region,
 * mailbox, currency and firstId. The insurers don't go through the book: their ids are typed by
 * hand from 1_795_000_000_000, which is 5_000_000_000 above firstId, and lie 1_000 apart. Remember
 * that distance when changing firstId, so that the ranges don't meet. The call has to come before
 * the lists, which use the functions while the module loads.
 */
const { customer, subcontractor } = createBook({
  region: 'AT',
  firstId: 1_790_000_000_000,
  mailbox: MAILBOX,
  currency: 'EUR',
})

/**
 * The number in front repeats the place in the list, and jobs count on that place: customer 1 is
 * at index 0, customer 8 at index 7. Somebody inserted in the middle would shift jobs to the wrong
 * person, so new ones belong at the end. The first five are firms, the last three private persons
 * with just a mobile number. Place 2 has a separate billing address, hence sameAsDelivery false.
 * Place 5 is in Germany, with its own country code and 60 days to pay; his hail jobs, 4 and 20,
 * use listDents and the profile bvat_2025.
 */
const customers = [
  customer(
    1,
    ['mr', 'Johannes', 'Ertl'],
    { street: 'Kalvarienweg 61', postalCode: '8020', city: 'Graz' },
    {
      company: 'Autohaus Ertl & Sohn GmbH',
      officeTel: '+43 316 123 451',
      vatNumber: 'ATU11122231',
      kostenStellNr: 'AE-110',
      standardrabatt: 15,
      notiz: 'Stammkunde seit 2018',
    },
  ),
  customer(
    2,
    ['mrs', 'Petra', 'Lindner'],
    { street: 'Lagergasse 204', postalCode: '8020', city: 'Graz' },
    {
      company: 'Steirische Fahrzeugleasing GmbH',
      officeTel: '+43 316 123 452',
      vatNumber: 'ATU11122232',
      kostenStellNr: 'SF-20',
      standardrabatt: 10,
      paymentTermsDays: 14,
      billingAddress: {
        street: 'Lagergasse 206',
        postalCode: '8020',
        city: 'Graz',
        addressExtra: 'Abteilung Rechnungswesen',
        country: 'AT',
        sameAsDelivery: false,
      },
    },
  ),
  customer(
    3,
    ['mr', 'Martin', 'Kofler'],
    { street: 'Gewerbepark 12', postalCode: '8401', city: 'Kalsdorf' },
    {
      company: 'Kofler Pflegefahrten GmbH',
      officeTel: '+43 316 123 453',
      vatNumber: 'ATU11122233',
      kostenStellNr: 'KP-031',
      standardrabatt: 20,
      notiz: 'Sammelrechnung einmal im Monat',
    },
  ),
  customer(
    4,
    ['mrs', 'Sabine', 'Winkler'],
    { street: 'Triester Zeile 88', postalCode: '8073', city: 'Feldkirchen bei Graz' },
    {
      company: 'Taxi Winkler KG',
      officeTel: '+43 316 123 454',
      vatNumber: 'ATU11122234',
      kostenStellNr: 'TW-007',
    },
  ),
  customer(
    5,
    ['mr', 'Lukas', 'Brandl'],
    { street: 'Innlände 3', postalCode: '94032', city: 'Passau' },
    {
      company: 'Autohandel Dreiflüsse GmbH',
      country: 'DE',
      officeTel: '+49 89 99998 155',
      vatNumber: 'DE111222355',
      kundeUstIdNr: 'DE111222356',
      kostenStellNr: 'AD-EU',
      standardrabatt: 10,
      paymentTermsDays: 60,
      notiz: 'Geschäftskunde in der EU, Reverse Charge',
    },
  ),
  customer(
    6,
    ['mrs', 'Elisabeth', 'Maier'],
    { street: 'Rosenhang 7', postalCode: '8010', city: 'Graz' },
    { mobile: '+43 664 123 4536' },
  ),
  customer(
    7,
    ['mr', 'Thomas', 'Fuchs'],
    { street: 'Weinzettlweg 40', postalCode: '8045', city: 'Graz' },
    { mobile: '+43 664 123 4537', notiz: 'Zahlt bar' },
  ),
  customer(
    8,
    ['mrs', 'Verena', 'Pichler'],
    { street: 'Dorfplatz 2', postalCode: '8046', city: 'Stattegg' },
    { mobile: '+43 664 123 4538' },
  ),
]

/**
 * Makes the optional last argument of car, for a vehicle with an insurance claim. The insurer is
 * fixed, so a job for the second one would have to write the object itself. Both arguments are
 * strings and the type check can't tell them apart: the claim number comes first. Story 1 gives
 * MV-26-10114 as schadenNr and KK-882013 as policyNumber. Stories 1, 6, 8, 12, 16 and 29 have a
 * claim; the others leave the argument out.
 */
const insured = (schadenNr: string, policyNumber: string) => ({
  insurance: INSURER,
  schadenNr,
  policyNumber,
})

/**
 * Colours follow the photos, not the make: car 1 is blue in each of its jobs, car 2 silver, car 3
 * white, car 4 black and car 5 red. Stories 1 and 27 are different makes, but both have car 1 and
 * so both are blue. A job that gets another car number needs the matching colour too, or its text
 * contradicts the picture.
 */
const blue = 'Nachtblau'
const silver = 'Silber'
/**
 * Goes with car 3, the one without a picture of a detail. It appears in stories 7, 11 and 13, all
 * of them parking damage.
 */
const white = 'Weiß'
/**
 * Goes with car 4, which appears in hail jobs alone: stories 3, 6, 12, 16, 19, 25 and 28.
 */
const black = 'Schwarz'
/**
 * Goes with car 5, whose stories 5, 9, 15, 21 and 22 are all built with parking. A hail job with
 * this number would break the pattern that ties the cars to the kind of damage.
 */
const red = 'Rot'

/**
 * The keys are story numbers, not places in a list. Hail is an estimate in stories 1 to 4 and a
 * report in the later ones. For parking damage the mode decides which field holds the value:
 * bvatSize for SMART and BVAT, priceCHF for ITEMIZED, awValue for AW_BASED, and one
 * parkFlatPriceCHF outside the panels for FLAT. Story 7 lists 210 and 120, together 330. In story
 * 16 the keys of beschaedigteTeilePreise repeat the lines of beschaedigteTeile letter by letter.
 * Plates go with the customer: those of customer 3 end in KP, so a job moved to somebody else
 * needs a new plate.
 */
const jobs: { [story: number]: DemoJob } = {
  1: {
    customer: 7,
    car: 1,
    vehicle: car(
      ['Škoda', 'Fabia Combi', '2019', blue],
      ['G 418 TF', 'TMBJR6NJ9K4012417'],
      '84 600',
      insured('MV-26-10114', 'KK-882013'),
    ),
    entries: hailEstimate([
      dents('hood', [18, 4]),
      dents('roof', [34, 9]),
      dents('trunkUpper', [7, 1]),
    ]),
  },
  2: {
    customer: 6,
    car: 2,
    vehicle: car(['Suzuki', 'Swift', '2021', silver], ['G 905 EM', 'TSMMZC83S00190553'], '22 300'),
    entries: hailEstimate([dents('hood', [12, 3]), dents('roof', [21, 4])]),
    later: { notiz: 'Kundin hat erst nach Schulschluss Zeit.' },
  },
  3: {
    customer: 4,
    car: 4,
    vehicle: car(
      ['Mercedes-Benz', 'E 200 d', '2018', black],
      ['GU 19 TX', 'WDD2130041A511902'],
      '287 900',
    ),
    entries: hailEstimate([dents('hood', [26, 6]), dents('roof', [45, 12]), dents('doorFL', [4])], {
      notiz: 'Taxi: Reparatur über Nacht, Fahrzeug wird morgens um fünf abgeholt.',
    }),
  },
  4: {
    customer: 5,
    car: 1,
    vehicle: car(
      ['Audi', 'A3 Sportback', '2022', blue],
      ['PA DF 417', 'WAUZZZGY8NA030417'],
      '17 400',
    ),
    entries: hailEstimate(
      [listDents('hood', [9, 14]), listDents('roof', [16, 24, 2]), listDents('roofRailL', [3, 2])],
      { profileId: 'bvat_2025', notiz: 'Kunde rechnet in Deutschland nach der AW-Liste ab.' },
    ),
  },
  5: {
    customer: 8,
    car: 5,
    vehicle: car(['Mazda', 'CX-3', '2020', red], ['GU 27 VP', 'JMZDK6W7A01127640'], '48 800'),
    entries: parking('SMART', [
      { panelName: 'Tür HR', bvatSize: 40, bvatMerkmale: ['KANTE'] },
      { panelName: 'Seitenwand R', bvatSize: 20, dentCount: 2 },
    ]),
  },
  6: {
    customer: 3,
    car: 4,
    vehicle: car(
      ['VW', 'Caravelle', '2023', black],
      ['GU 118 KP', 'WV2ZZZ7HZPH033118'],
      '39 200',
      insured('MV-26-10231', 'FL-310442'),
    ),
    selbstbehalt: 350,
    entries: hailReport(
      [
        dents('hood', [48, 16, 2], { aluminium: true }),
        dents('roof', [78, 28, 4]),
        dents('roofRailL', [14, 3]),
        dents('roofRailR', [12, 4]),
        dents('fenderFL', [7, 2]),
      ],
      { discountUsed: 0 },
    ),
    later: { notiz: 'Sachverständiger war da, Umfang bestätigt.' },
  },
  7: {
    customer: 7,
    car: 3,
    vehicle: car(
      ['Ford', 'Transit Connect', '2020', white],
      ['G 84 TF', 'WF0RXXWPGRLR71084'],
      '92 700',
    ),
    entries: parking('ITEMIZED', [
      { panelName: 'Tür VL', descriptors: ['mittel', 'in der Kante'], priceCHF: 210 },
      { panelName: 'Kotflügel VL', descriptors: ['klein'], priceCHF: 120 },
    ]),
  },
  8: {
    customer: 2,
    car: 2,
    vehicle: car(
      ['BMW', '320d Touring', '2022', silver],
      ['G 231 SF', 'WBA6L71050FM18231'],
      '44 100',
      insured('MV-26-10288', 'LE-041822'),
    ),
    entries: hailReport(
      [
        dents('hood', [31, 8], { aluminium: true, techniker: 'Stefan Gollob' }),
        dents('roof', [52, 14, 1], { techniker: 'Ivana Horvat' }),
        dents('roofRailL', [8, 1], { techniker: 'Ivana Horvat' }),
        dents('roofRailR', [6], { techniker: 'Ivana Horvat' }),
        dents('fenderFR', [5, 1], { techniker: 'Stefan Gollob' }),
      ],
      {
        techniker: 'Stefan Gollob, Ivana Horvat',
        vorbereitungTechniker: 'Stefan Gollob',
        materialTechniker: 'Stefan Gollob',
      },
    ),
  },
  9: {
    customer: 8,
    car: 5,
    vehicle: car(['Seat', 'Arona', '2020', red], ['GU 455 VP', 'VSSZZZKJ2LR070455'], '37 500'),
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
      ['G 771 EM', 'WVWZZZ3C0ME052771'],
      '76 900',
    ),
    entries: hailReport([
      dents('hood', [36, 9]),
      dents('roof', [61, 18, 2]),
      dents('trunkUpper', [12, 3]),
      dents('roofRailL', [9, 2]),
    ]),
  },
  11: {
    customer: 7,
    car: 3,
    vehicle: car(
      ['Renault', 'Kangoo', '2019', white],
      ['G 366 TF', 'VF1FW18H361019366'],
      '113 800',
    ),
    entries: parking('AW_BASED', [
      { panelName: 'Heckdeckel unten', descriptors: ['gross', 'überdehnt'], awValue: 25 },
      { panelName: 'Stoßfänger hinten', isCustomPanel: true, descriptors: ['Kratzer'], awValue: 5 },
    ]),
  },
  12: {
    customer: 6,
    car: 4,
    vehicle: car(
      ['Volvo', 'V60', '2020', black],
      ['G 209 EM', 'YV1ZWA8T7L2384209'],
      '69 400',
      insured('MV-26-10340', 'KK-550871'),
    ),
    entries: hailReport(
      [
        dents('hood', [39, 10, 1], { aluminium: true }),
        dents('roof', [64, 15, 1]),
        dents('fenderFL', [6, 1]),
        dents('doorFL', [4]),
      ],
      { techniker: 'Ivana Horvat' },
    ),
  },
  13: {
    customer: 3,
    car: 3,
    vehicle: car(['VW', 'Caddy Maxi', '2022', white], ['GU 902 KP', 'WV1ZZZSK6NX035902'], '58 300'),
    entries: parking(
      'FLAT',
      [{ panelName: 'Tür VR', descriptors: ['gross', 'Zugang erschwert'] }],
      { parkFlatPriceCHF: 480 },
    ),
  },
  14: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Ford', 'Tourneo Custom', '2020', silver],
      ['GU 680 KP', 'WF03XXTTG3LR14680'],
      '121 700',
    ),
    entries: hailReport(
      [dents('hood', [22, 6]), dents('roof', [58, 17, 1]), dents('roofRailL', [7, 1])],
      { techniker: 'Stefan Gollob', demontageItems: [{ label: 'Dachreling', aw: 0.8 }] },
    ),
  },
  15: {
    customer: 4,
    car: 5,
    vehicle: car(
      ['Toyota', 'Corolla Touring Sports', '2021', red],
      ['GU 27 TX', 'SB1Z53BE10E066127'],
      '138 200',
    ),
    entries: parking('SMART', [{ panelName: 'Tür VL', bvatSize: 50, bvatMerkmale: ['SPITZE'] }], {
      techniker: 'Ivana Horvat',
    }),
  },
  16: {
    customer: 1,
    car: 4,
    vehicle: car(
      ['Audi', 'Q5', '2022', black],
      ['G 918 AE', 'WAUZZZFY9N2020918'],
      '31 600',
      insured('MV-26-09877', 'KK-114209'),
    ),
    entries: hailReport(
      [
        dents('hood', [62, 21, 3], { aluminium: true, techniker: 'Stefan Gollob' }),
        dents('roof', [94, 36, 5], { techniker: 'Ivana Horvat' }),
        dents('roofRailL', [17, 5], { techniker: 'Ivana Horvat' }),
        dents('roofRailR', [15, 4], { techniker: 'Ivana Horvat' }),
        dents('trunkUpper', [20, 6, 1], { aluminium: true, techniker: 'Stefan Gollob' }),
        dents('fenderFL', [9, 2], { techniker: 'Stefan Gollob' }),
      ],
      {
        techniker: 'Stefan Gollob, Ivana Horvat',
        vorbereitungTechniker: 'Stefan Gollob',
        materialTechniker: 'Ivana Horvat',
        demontageTechniker: 'Stefan Gollob',
        demontageItems: [
          { label: 'Dachhimmel', aw: 2.4 },
          { label: 'Dachreling', aw: 1 },
        ],
        beschaedigteTeile: 'Dachzierleiste Links\nDachzierleiste Rechts',
        teilePreiseEnabled: true,
        beschaedigteTeilePreise: { 'Dachzierleiste Links': 98.2, 'Dachzierleiste Rechts': 98.2 },
        auftragsNr: 'AE-7714',
      },
    ),
  },
  17: {
    customer: 2,
    car: 1,
    vehicle: car(['Volvo', 'XC40', '2023', blue], ['G 311 SF', 'YV1XZBDU9P2702311'], '16 200'),
    entries: hailReport(
      [
        dents('hood', [44, 13, 1], { aluminium: true }),
        dents('roof', [69, 22, 2]),
        dents('roofRailL', [10, 2]),
        dents('doorFL', [5, 1]),
      ],
      { techniker: 'Ivana Horvat' },
    ),
  },
  18: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Škoda', 'Octavia Combi', '2022', silver],
      ['GU 121 KP', 'TMBJJ7NX8N8033121'],
      '79 900',
    ),
    entries: hailReport(
      [dents('hood', [29, 7]), dents('roof', [54, 13, 1]), dents('trunkLower', [4, 1])],
      { techniker: 'Magdalena Prutsch' },
    ),
  },
  19: {
    customer: 4,
    car: 4,
    vehicle: car(
      ['Mercedes-Benz', 'V 250 d', '2021', black],
      ['GU 107 TX', 'WDF44781813811907'],
      '196 300',
    ),
    entries: hailReport(
      [
        dents('hood', [35, 9], { aluminium: true }),
        dents('roof', [82, 25, 3]),
        dents('roofRailL', [12, 3]),
        dents('roofRailR', [11, 2]),
      ],
      { techniker: 'Stefan Gollob', notiz: 'Endpreis mit Frau Winkler am Telefon besprochen.' },
    ),
  },
  20: {
    customer: 5,
    car: 1,
    vehicle: car(
      ['Cupra', 'Formentor', '2022', blue],
      ['PA DF 803', 'VSSZZZKM2NR058403'],
      '25 800',
    ),
    entries: hailReport(
      [
        listDents('hood', [32, 49, 10], { vordrucken: true }),
        listDents('roof', [39, 52, 5]),
        listDents('roofRailL', [8, 6]),
        listDents('trunkUpper', [9, 10]),
      ],
      {
        profileId: 'bvat_2025',
        techniker: 'Ivana Horvat',
        fremdleistungen: [{ label: 'Lackierarbeiten Motorhaube', price: 640 }],
      },
    ),
  },
  21: {
    customer: 1,
    car: 5,
    vehicle: car(['Hyundai', 'Kona', '2023', red], ['G 19 AE', 'KMHK281H2PU566019'], '8 700'),
    entries: parking(
      'ITEMIZED',
      [
        { panelName: 'Tür VR', descriptors: ['gross', 'in der Kante'], priceCHF: 340 },
        { panelName: 'Tür HR', descriptors: ['mittel'], priceCHF: 195 },
        { panelName: 'Seitenwand R', descriptors: ['klein', 'Klebetechnik'], priceCHF: 160 },
      ],
      {
        techniker: 'Stefan Gollob',
        parkDiscountPercent: 10,
        parkSurcharges: [{ id: 'polish', type: 'Schleif-/Polierarbeiten', priceCHF: 55 }],
      },
    ),
  },
  22: {
    customer: 5,
    car: 5,
    vehicle: car(['VW', 'Polo', '2022', red], ['PA DF 288', 'WVWZZZAW7NU022288'], '20 600'),
    entries: parking(
      'ITEMIZED',
      [
        { panelName: 'Tür VL', descriptors: ['mittel', 'Aluminium'], priceCHF: 280 },
        { panelName: 'Tür HL', descriptors: ['mittel'], priceCHF: 205 },
      ],
      { techniker: 'Ivana Horvat' },
    ),
  },
  23: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Ford', 'Focus Turnier', '2020', silver],
      ['GU 94 KP', 'WF0PXXGCHPLK43094'],
      '107 800',
    ),
    entries: hailReport(
      [
        dents('hood', [41, 11, 1]),
        dents('roof', [66, 19, 1]),
        dents('roofRailL', [8, 2]),
        dents('trunkUpper', [11, 2]),
      ],
      { techniker: 'Magdalena Prutsch' },
    ),
  },
  24: {
    customer: 1,
    car: 1,
    vehicle: car(['Škoda', 'Kodiaq', '2021', blue], ['G 36 AE', 'TMBLK7NS2M8047036'], '59 700'),
    entries: hailReport(
      [dents('hood', [33, 8]), dents('roof', [57, 14, 1]), dents('trunkUpper', [9, 2])],
      { techniker: 'Ivana Horvat' },
    ),
  },
  25: {
    customer: 1,
    car: 4,
    vehicle: car(['Seat', 'Ateca', '2020', black], ['G 38 AE', 'VSSZZZ5F3L6547038'], '71 200'),
    entries: hailReport(
      [
        dents('hood', [46, 14, 1]),
        dents('roof', [73, 21, 2]),
        dents('roofRailL', [10, 2]),
        dents('roofRailR', [12, 3]),
      ],
      { techniker: 'Stefan Gollob' },
    ),
  },
  26: {
    customer: 4,
    car: 2,
    vehicle: car(
      ['Toyota', 'Proace Verso', '2022', silver],
      ['GU 111 TX', 'YARVEEHT5GZ011911'],
      '85 100',
    ),
    entries: hailReport(
      [dents('hood', [20, 4]), dents('roof', [48, 12, 1]), dents('roofRailR', [7, 1])],
      { techniker: 'Stefan Gollob' },
    ),
  },
  27: {
    customer: 7,
    car: 1,
    vehicle: car(
      ['Opel', 'Astra Sports Tourer', '2021', blue],
      ['G 310 TF', 'W0VBD8EK1MG075310'],
      '52 900',
    ),
    entries: hailReport(
      [dents('hood', [26, 5]), dents('roof', [37, 8]), dents('fenderFR', [4, 1])],
      { techniker: 'Ivana Horvat' },
    ),
    later: { notiz: 'Kratzer an der Beifahrertür war schon da, mit dem Kunden besprochen.' },
  },
  28: {
    customer: 1,
    car: 4,
    vehicle: car(['Jeep', 'Compass', '2022', black], ['G 417 AE', '3C4NJDCS3NT158417'], '26 400'),
    entries: hailReport(
      [
        dents('hood', [42, 12, 1], { aluminium: true }),
        dents('roof', [68, 18, 1]),
        dents('trunkUpper', [12, 3]),
      ],
      { techniker: 'Magdalena Prutsch' },
    ),
  },
  29: {
    customer: 8,
    car: 2,
    vehicle: car(
      ['Suzuki', 'Vitara', '2022', silver],
      ['GU 126 VP', 'TSMLYEA1S00950126'],
      '21 500',
      insured('MV-26-10418', 'KK-907755'),
    ),
    entries: hailReport([dents('hood', [17, 4]), dents('roof', [29, 6])]),
  },
  30: {
    customer: 3,
    car: 1,
    vehicle: car(['Peugeot', '308 SW', '2021', blue], ['GU 107 KP', 'VF3LCYHZ1MS033107'], '89 300'),
    entries: hailReport(
      [dents('hood', [32, 7]), dents('roof', [51, 12, 1]), dents('roofRailR', [6, 1])],
      { techniker: 'Stefan Gollob', demontageItems: [{ label: 'Dachhimmel', aw: 1.8 }] },
    ),
  },
}

/**
 * Brings the parts together under the type shared by the regions, so a required field that is left
 * out fails the type check. A module runs once, so importers all hold this same object, and a
 * change made to one of its lists is seen by the others. The insurers are written out in full, and
 * the claims above name the first of them. The subcontractors count from 1 again, as the customers
 * do. The first has a prefix for assigned reports with the counter at 0, the second has neither.
 * The texts are the German ones from a module of their own.
 */
export const business: Business = {
  region: 'AT',
  settings,
  customers,
  insurers: [
    {
      id: 1_795_000_000_000,
      companyName: INSURER,
      street: 'Herrengartenstraße 18',
      postalCode: '8010',
      city: 'Graz',
      phone: '+43 316 123 460',
      email: MAILBOX,
      website: 'www.murtal-versicherung.example',
      contactPerson: 'Mag. Birgit Stangl',
      notiz: '',
    },
    {
      id: 1_795_000_001_000,
      companyName: 'Donaukreis Versicherungs-AG',
      street: 'Praterkai 5',
      postalCode: '1020',
      city: 'Wien',
      phone: '+43 1 123 4570',
      email: MAILBOX,
      website: 'www.donaukreis.example',
      contactPerson: 'Dr. Andreas Haller',
      notiz: 'Direktverrechnung möglich',
    },
  ],
  subcontractors: [
    subcontractor(
      1,
      { street: 'Pyhrnstraße 21', postalCode: '8940', city: 'Liezen' },
      {
        companyName: 'Ennstaler Dellentechnik e.U.',
        contactPerson: 'Georg Schweiger',
        phone: '+43 3612 123 450',
        vatNumber: 'ATU11122241',
        iban: 'AT48 3200 0000 1234 5864',
        swift: 'FELDAT2G',
        assignedRapportPrefix: 'SUB-ENN-',
        assignedRapportCounter: 0,
      },
    ),
    subcontractor(
      2,
      { street: 'Draugasse 4', postalCode: '9500', city: 'Villach' },
      {
        companyName: 'Spot Repair Villach GmbH',
        contactPerson: 'Marko Zupan',
        phone: '+43 4242 123 450',
        vatNumber: 'ATU11122242',
        iban: 'AT02 2050 3021 0102 3600',
        swift: 'DRAUAT2K',
      },
    ),
  ],
  jobs,
  texts: GERMAN_TEXTS,
}
