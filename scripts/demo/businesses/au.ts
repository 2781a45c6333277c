/*
 * Assembles the Australian business of the demo set, with English mails and with hail priced by
 * typed amounts or hours instead of counted dents. A few constants about the workshop feed the
 * settings and the mails in them, and createBook supplies the functions that make customers and
 * subcontractors. Small helpers choose how a hail job is priced, and dentTable lists parking
 * damage dent by dent. The jobs join these with a customer's place and, where there is a claim,
 * the insurer's name. Everything runs once at import, from top to bottom, and ends in the single
 * export.
 */
import type { JobPanel, JobPayload } from '../../../src/records/types/estimate'
import type { Business, DemoJob } from '../business'
import { createBook } from '../contacts'
import { car, hailEstimate, hailReport, parking } from '../entries'
import { createSettings } from '../settings'

/**
 * Given to createBook and to both insurers as their email. The workshop's own address is email
 * below, which goes into the settings and the footer of the mails.
 */
const MAILBOX = 'post@customer.example'
/**
 * Read by insured and by the first entry of the insurers, so that the name in a claim and the
 * companyName in the list are the same text. Change it here, not in one of the two places.
 */
const INSURER = 'Southland Motor Insurance Ltd'

/**
 * A plain string that ends up in many places: the name in the settings, accountName, most of the
 * mail subjects, the footer and the signature under the report mail. The template literals fill it
 * in once, while the module loads, so changing the company in the finished settings would not
 * reach the mails.
 */
const company = 'Ironbark Dent Repairs Pty Ltd'
/**
 * Signs each mail unless write is told otherwise, and is inhaber in the settings. firstName and
 * surname are typed separately there and have to change along with it. The owner is not among the
 * technicians, and no job names him in techniker.
 */
const owner = 'Callum Hargreave'
const phone = '+61 7 5550 0120'
const email = 'workshop@ironbark.example'
/**
 * Taken apart by position, so the order in the array has to stay street, postal code, city. All
 * three are strings, and a swap would pass the type check and show up only in the settings and the
 * footer. The state is not part of it: it is typed once in the settings and once more in the
 * footer.
 */
const [street, postalCode, city] = ['18 Wheelwright Street', '4350', 'Toowoomba']

/**
 * Puts greeting and closing around the text of a mail, with a blank line on either side of it. The
 * texts begin in lower case because they follow the comma of the greeting. Without a second
 * argument the owner signs; the report mail passes two lines, owner and company. Words in braces
 * without a dollar sign, such as {reportNumber}, are not filled in here and stay in the string as
 * they are.
 */
const write = (text: string, signature = owner) =>
  `Dear Sir or Madam,\n\n${text}\n\nKind regards,\n${signature}`

/**
 * Some values here belong in pairs and nothing but care keeps them equal: vatNumber is abnNumber
 * with ABN in front, and creditNoteNextNumberStr is creditNoteNextNumber padded to three digits,
 * 68 and 068. The labels and prices of auTriageTiers are typed again in the jobs that use a tier,
 * so a new price here does not reach those jobs. The days to pay are a placeholder in the invoice
 * mail and the closing text, but the 10 days of the first reminder are fixed words.
 */
const settings = createSettings('AU', {
  ...{ company, phone, email, street, postalCode, city },
  firstName: 'Callum',
  surname: 'Hargreave',
  inhaber: owner,
  state: 'QLD',
  website: 'www.ironbark.example',
  vatNumber: 'ABN 12 345 678 901',
  abnNumber: '12 345 678 901',
  bankName: 'Range Community Bank',
  swift: 'RANGAU2T',
  bsbNumber: '000-123',
  accountNumber: '12345678',
  accountName: company,
  hourlyRate: 100,
  parkschadenAnsatz: 120,
  subDefaultAwRate: 80,
  creditNoteNextNumber: 68,
  creditNoteNextNumberStr: '068',
  auTriageTiers: [
    { label: 'Tier 1', price: 1500 },
    { label: 'Tier 2', price: 2500 },
    { label: 'Tier 3', price: 4000 },
  ],
  qrSlipEnabled: false,
  technicians: ['Mitch Donovan', 'Tahlia Reeves', 'Sione Fifita'],
  invoiceClosingText: 'Payment due within {PaymentTerms} days. Thank you for your business.',
  emailSubjectRapport: `Work Report {reportNumber} - ${company}`,
  emailBodyRapport: write(
    'please find attached the work report {reportNumber} for your vehicle. Please get in touch if you have any questions.',
    `${owner}\n${company}`,
  ),
  emailSubjectPark: `Parking Damage Report {reportNumber} - ${company}`,
  emailBodyPark: write('please find attached the parking damage report {reportNumber}.'),
  emailSubjectKVA: `Cost Estimate {reportNumber} - ${company}`,
  emailBodyKVA: write('please find attached the cost estimate {reportNumber} for your vehicle.'),
  emailSubjectRechnung: `Invoice {invoiceNumber} - ${company}`,
  emailBodyRechnung: write(
    'please find attached our invoice {invoiceNumber}. Please pay within {PaymentTerms} days to the account shown on the invoice.',
  ),
  emailSubject1Mahnung: '1st Reminder – Invoice {invoiceNumber}',
  emailBody1Mahnung: write(
    'our invoice {invoiceNumber} of {invoiceDate} is still outstanding. Please pay the open amount within 10 days.',
  ),
  emailSubject2Mahnung: '2nd Reminder – Invoice {invoiceNumber}',
  emailBody2Mahnung: write(
    'despite our first reminder, invoice {invoiceNumber} is still outstanding. We ask for immediate payment.',
  ),
  emailSubjectGutschrift: 'Credit Note {invoiceNumber}',
  emailBodyGutschrift: write('please find attached the credit note for invoice {invoiceNumber}.'),
  emailFooter: `${company}\n${street}, ${city} QLD ${postalCode}\n${phone} · ${email}`,
})

/**
 * The ids start at 1_810_000_000_000, which is 20_000_000_000 above the start of the Austrian
 * book, so the two regions count from well separated numbers. The insurers below get theirs by
 * hand from 1_815_000_000_000, with the same distance to firstId as in the Austrian set. The
 * currency has to fit the one in SHARE, where AUD is typed again.
 */
const { customer, subcontractor } = createBook({
  region: 'AU',
  firstId: 1_810_000_000_000,
  mailbox: MAILBOX,
  currency: 'AUD',
})

/**
 * Jobs find a customer by his place, so the number in front must go on matching the position in
 * the list and new customers belong at the end. The order follows the Austrian list: five firms,
 * then three private persons, with the leasing firm and its billing address at 2 and the taxis at
 * 4. That lets a story have the same customer number in both regions. Each address also carries
 * the state, and so does the billing address.
 */
const customers = [
  customer(
    1,
    ['mr', 'Dean', 'Whitlock'],
    { street: '204 Ruthven Lane', postalCode: '4350', city: 'Toowoomba', state: 'QLD' },
    {
      company: 'Downs Motor Group Pty Ltd',
      officeTel: '+61 7 5550 0131',
      vatNumber: 'ABN 11 222 333 441',
      standardrabatt: 15,
      notiz: 'Partner since 2024',
    },
  ),
  customer(
    2,
    ['mrs', 'Karen', 'Doyle'],
    { street: '77 Eagle Parade', postalCode: '4000', city: 'Brisbane', state: 'QLD' },
    {
      company: 'Riverbend Fleet Leasing Pty Ltd',
      officeTel: '+61 7 5550 0132',
      vatNumber: 'ABN 11 222 333 442',
      standardrabatt: 10,
      paymentTermsDays: 14,
      billingAddress: {
        street: 'PO Box 318',
        postalCode: '4000',
        city: 'Brisbane',
        state: 'QLD',
        addressExtra: 'Accounts Department',
        country: 'AU',
        sameAsDelivery: false,
      },
    },
  ),
  customer(
    3,
    ['mr', 'Owen', 'Faraday'],
    { street: '9 Carrington Road', postalCode: '4350', city: 'Torrington', state: 'QLD' },
    {
      company: 'Faraday Couriers Pty Ltd',
      officeTel: '+61 7 5550 0133',
      vatNumber: 'ABN 11 222 333 443',
      standardrabatt: 20,
      notiz: 'Settles directly with insurers',
    },
  ),
  customer(
    4,
    ['mrs', 'Priya', 'Nair'],
    { street: '31 Stenner Street', postalCode: '4350', city: 'Middle Ridge', state: 'QLD' },
    {
      company: 'Range City Taxis Pty Ltd',
      officeTel: '+61 7 5550 0134',
      vatNumber: 'ABN 11 222 333 444',
    },
  ),
  customer(
    5,
    ['mr', 'Grant', 'Pascoe'],
    { street: '112 Railway Street', postalCode: '4343', city: 'Gatton', state: 'QLD' },
    {
      company: 'Lockyer Valley Autos Pty Ltd',
      officeTel: '+61 7 5550 0135',
      vatNumber: 'ABN 11 222 333 445',
      standardrabatt: 10,
      notiz: 'Summary invoice once a month',
    },
  ),
  customer(
    6,
    ['mrs', 'Helen', 'Osborne'],
    { street: '5 Jacaranda Court', postalCode: '4350', city: 'Rangeville', state: 'QLD' },
    { mobile: '+61 491 570 156' },
  ),
  customer(
    7,
    ['mr', 'Liam', 'Tran'],
    { street: '68 Alderley Street', postalCode: '4350', city: 'Harristown', state: 'QLD' },
    { mobile: '+61 491 570 157', notiz: 'Pays by electronic transfer' },
  ),
  customer(
    8,
    ['mrs', 'Jodie', 'Marsh'],
    { street: '14 Spring Bluff Road', postalCode: '4352', city: 'Highfields', state: 'QLD' },
    { mobile: '+61 491 570 158' },
  ),
]

/**
 * A part with its price typed in. It sets no mode by itself, so a job with such parts also needs
 * BY_PRICE among its entries. Story 1 has 420, 680 and 190, which makes 1290 for the three parts.
 */
const price = (id: string, manualPrice: number): JobPanel => ({ id, manualPrice })
/**
 * The same for working time, to be used together with BY_HOURS. Fractions are fine: story 4 has
 * 4.5, 7 and 1.5, together 13 hours.
 */
const hours = (id: string, manualHours: number): JobPanel => ({ id, manualHours })

/**
 * The as const keeps the exact word as the type; without it the checker would see just any string.
 * Jobs with a technician or other extras spread it first and add their own keys after it.
 */
const BY_PRICE = { hailPricingMode: 'MANUAL_PRICE' } as const
/**
 * Extras are given in the unit of the mode: story 17 is priced by hours and gives the roof lining
 * 2.5 hours, while story 20, priced by part, gives it an amount of 320.
 */
const BY_HOURS = { hailPricingMode: 'MANUAL_HOURS' } as const
/**
 * Needs a figure beside it, since the mode alone says nothing about the price. Story 3 adds a
 * flatPrice of 1950; story 19 switches flatUnit to HOURS and adds 22 flatHours. The list of parts
 * is empty in both.
 */
const PER_CAR = { hailPricingMode: 'FLAT' } as const
/**
 * Sets the mode together with label and price, so a job needs no parts and passes an empty list.
 * The price is copied into the job and not looked up: the pair has to match a line of
 * auTriageTiers, as Tier 3 and 4000 do in story 6. The round brackets make the braces an object;
 * without them they would be the body of the function.
 */
const tier = (triageTierLabel: string, triageTierPrice: number) =>
  ({ hailPricingMode: 'TRIAGE', triageTierLabel, triageTierPrice }) as const

/**
 * One dent as a short row, which dentTable turns into an item of parkDentItems; the list of panels
 * passed to parking stays empty. The position in the list gives the id, so ids are unique within a
 * job but start again at dent-1 in the next. A row without surcharges gets an empty list. In story
 * 5 the second row, Seitenwand R with 2 and depth-shallow, becomes dent-2 with sizeCm 2 and no
 * surchargeIds. Further entries are spread last and would replace parkDentItems if they had that
 * key.
 */
type Dent = readonly [panelName: string, sizeCm: number, depthId: string, surcharges?: string[]]

/** Priced by the size and depth of each dent. */
const dentTable = (dents: readonly Dent[], more: JobPayload = {}) =>
  parking('DENT_TABLE', [], {
    parkDentItems: dents.map(([panelName, sizeCm, depthId, surchargeIds = []], index) => ({
      ...{ id: `dent-${index + 1}`, panelName, sizeCm, depthId, surchargeIds },
    })),
    ...more,
  })

/**
 * Used by stories 1, 6, 8, 12 and 16 as the last argument of car; the other vehicles have no
 * claim. Claim number first, policy second: both are strings, so a mix-up goes unnoticed by the
 * type check.
 */
const insured = (schadenNr: string, policyNumber: string) => ({
  insurance: INSURER,
  schadenNr,
  policyNumber,
})

/**
 * The words are English, but they go with the same cars as in the Austrian set: 1 blue, 2 silver,
 * 3 white, 4 black, 5 red. Change the number of the car and the colour together, since the photos
 * show it.
 */
const blue = 'Dark blue'
const silver = 'Silver'
const white = 'White'
const black = 'Black'
const red = 'Red'

/**
 * Stories 1 to 25 and 30 have an entry; the index signature allows gaps, and reading story 26
 * gives undefined at run time. Where both regions have a story, customer, car and kind of damage
 * are the same, so change these in both. Names of panels and descriptors stay German, as in the
 * Austrian jobs, while notes and custom panels are English. The panelName in parkDentPanelRR
 * repeats that of a dent in the same job, Tür VR in story 21. Amounts in AUD also go into priceCHF
 * and parkFlatPriceCHF.
 */
const jobs: { [story: number]: DemoJob } = {
  1: {
    customer: 7,
    car: 1,
    vehicle: car(
      ['Mazda', '3', '2020', blue],
      ['418 XKD', 'JM0BP2S7A01412417'],
      '61,300',
      insured('SMI-2026-1184', 'M-2041-7713'),
    ),
    entries: hailEstimate(
      [price('hood', 420), price('roof', 680), price('trunkUpper', 190)],
      BY_PRICE,
    ),
  },
  2: {
    customer: 6,
    car: 2,
    vehicle: car(['Toyota', 'Yaris', '2022', silver], ['905 HOS', 'JTDKW3D380J190553'], '28,900'),
    entries: hailEstimate([], tier('Tier 1', 1500)),
    later: { notiz: 'Customer would like an appointment after the school holidays.' },
  },
  3: {
    customer: 4,
    car: 4,
    vehicle: car(
      ['Toyota', 'Camry Hybrid', '2019', black],
      ['T 1902', 'JTNB23HK303011902'],
      '314,500',
    ),
    entries: hailEstimate([], {
      ...PER_CAR,
      flatPrice: 1950,
      notiz: 'Taxi: repair overnight, the car has to be back on the road at five.',
    }),
  },
  4: {
    customer: 5,
    car: 1,
    vehicle: car(['Ford', 'Escape', '2021', blue], ['417 LVA', 'WF0AXXWPMAMR30417'], '74,200'),
    entries: hailEstimate(
      [hours('hood', 4.5), hours('roof', 7), hours('roofRailL', 1.5)],
      BY_HOURS,
    ),
  },
  5: {
    customer: 8,
    car: 5,
    vehicle: car(['Mazda', 'CX-30', '2023', red], ['640 JMM', 'JM0DM2W7A00127640'], '17,800'),
    entries: dentTable([
      ['Tür HR', 4, 'depth-medium', ['other-on-body-line']],
      ['Seitenwand R', 2, 'depth-shallow'],
    ]),
  },
  6: {
    customer: 3,
    car: 4,
    vehicle: car(
      ['Hyundai', 'iLoad', '2021', black],
      ['118 FDC', 'KMFWBX7HLMU033118'],
      '148,650',
      insured('SMI-2026-1207', 'F-3318-0042'),
    ),
    selbstbehalt: 600,
    entries: hailReport([], { ...tier('Tier 3', 4000), discountUsed: 0 }),
    later: { notiz: 'The assessor has been here and confirmed the extent.' },
  },
  7: {
    customer: 7,
    car: 3,
    vehicle: car(
      ['Ford', 'Transit Custom', '2020', white],
      ['084 XKD', 'WF0YXXTTGYLR61084'],
      '96,400',
    ),
    entries: parking('ITEMIZED', [
      { panelName: 'Tür VL', descriptors: ['mittel', 'in der Kante'], priceCHF: 280 },
      { panelName: 'Kotflügel VL', descriptors: ['klein'], priceCHF: 160 },
    ]),
  },
  8: {
    customer: 2,
    car: 2,
    vehicle: car(
      ['Subaru', 'Outback', '2022', silver],
      ['206 RFL', 'JF1BT9LJ0NG018206'],
      '52,100',
      insured('SMI-2026-1251', 'L-0418-2206'),
    ),
    entries: hailReport(
      [price('hood', 560), price('roof', 890), price('roofRailL', 170), price('fenderFR', 120)],
      { ...BY_PRICE, techniker: 'Mitch Donovan, Tahlia Reeves' },
    ),
  },
  9: {
    customer: 8,
    car: 5,
    vehicle: car(['Kia', 'Cerato', '2021', red], ['455 JMM', 'KNAF241CMM5070455'], '39,700'),
    entries: dentTable(
      [
        ['Seitenwand L', 6, 'depth-deep', ['other-glue-pull', 'other-poor-access']],
        ['Tür HL', 2, 'depth-medium'],
      ],
      {
        parkDentPanelRR: [
          { panelName: 'Tür HL', items: [{ itemId: 'rr-trim-panel', hours: 0.2 }] },
        ],
      },
    ),
  },
  10: {
    customer: 6,
    car: 1,
    vehicle: car(['VW', 'Passat Wagon', '2021', blue], ['771 HOS', 'WVWZZZ3C7ME052771'], '88,300'),
    entries: hailReport([hours('hood', 5), hours('roof', 8.5), hours('trunkUpper', 2)], {
      ...BY_HOURS,
      techniker: 'Sione Fifita',
    }),
  },
  11: {
    customer: 7,
    car: 3,
    vehicle: car(['Renault', 'Kangoo', '2019', white], ['366 XKD', 'VF1FW18H561019366'], '121,900'),
    entries: parking(
      'AW_BASED',
      [
        { panelName: 'Heckdeckel unten', descriptors: ['gross', 'Vordrücken'], awValue: 26 },
        { panelName: 'Rear bumper', isCustomPanel: true, descriptors: ['Kratzer'], awValue: 6 },
      ],
      { techniker: 'Tahlia Reeves' },
    ),
  },
  12: {
    customer: 6,
    car: 4,
    vehicle: car(
      ['Volvo', 'V60', '2020', black],
      ['209 HOS', 'YV1ZWA8TDL2384209'],
      '67,500',
      insured('SMI-2026-1302', 'M-8420-1190'),
    ),
    entries: hailReport(
      [price('hood', 640), price('roof', 980), price('fenderFL', 140), price('doorFL', 110)],
      { ...BY_PRICE, techniker: 'Tahlia Reeves' },
    ),
  },
  13: {
    customer: 3,
    car: 3,
    vehicle: car(['VW', 'Caddy Cargo', '2022', white], ['902 FDC', 'WV1ZZZSKZNX035902'], '43,200'),
    entries: parking('FLAT', [{ panelName: 'Tür VR', descriptors: ['gross'] }], {
      parkFlatPriceCHF: 590,
    }),
  },
  14: {
    customer: 3,
    car: 2,
    vehicle: car(['Toyota', 'HiAce', '2021', silver], ['680 FDC', 'JTFHA3AP402014680'], '102,700'),
    entries: hailReport(
      [price('hood', 380), price('roof', 1250), price('roofRailL', 180), price('roofRailR', 190)],
      { ...BY_PRICE, techniker: 'Mitch Donovan' },
    ),
  },
  15: {
    customer: 4,
    car: 5,
    vehicle: car(['Toyota', 'Corolla', '2021', red], ['T 1927', 'JTNKU3JE40J066127'], '154,900'),
    entries: dentTable([['Tür VL', 5, 'depth-medium', ['other-crease']]], {
      techniker: 'Tahlia Reeves',
    }),
  },
  16: {
    customer: 1,
    car: 4,
    vehicle: car(
      ['Audi', 'Q5', '2022', black],
      ['918 DMG', 'WAUZZZFY1N2020918'],
      '36,400',
      insured('SMI-2026-0914', 'M-2091-0118'),
    ),
    entries: hailReport(
      [
        price('hood', 890),
        price('roof', 1240),
        price('roofRailL', 260),
        price('roofRailR', 240),
        price('trunkUpper', 310),
      ],
      { ...BY_PRICE, auftragsNr: 'DMG-7714' },
    ),
  },
  17: {
    customer: 2,
    car: 1,
    vehicle: car(['Volvo', 'XC40', '2023', blue], ['311 RFL', 'YV1XZBDUDP2702311'], '21,600'),
    entries: hailReport([hours('hood', 7), hours('roof', 10.5), hours('doorFL', 1.5)], {
      ...BY_HOURS,
      hailRnRItems: [{ id: 'rnr-1', label: 'Roof lining', hours: 2.5 }],
      techniker: 'Tahlia Reeves',
    }),
  },
  18: {
    customer: 3,
    car: 2,
    vehicle: car(
      ['Škoda', 'Octavia Wagon', '2022', silver],
      ['121 FDC', 'TMBJJ7NX2N8033121'],
      '71,800',
    ),
    entries: hailReport([], { ...tier('Tier 2', 2500), techniker: 'Mitch Donovan' }),
  },
  19: {
    customer: 4,
    car: 4,
    vehicle: car(['Kia', 'Carnival', '2021', black], ['T 1907', 'KNANC81ABM6011907'], '187,200'),
    entries: hailReport([], {
      ...PER_CAR,
      flatUnit: 'HOURS',
      flatHours: 22,
      techniker: 'Sione Fifita',
      notiz: 'Hours agreed with Ms Nair on the phone.',
    }),
  },
  20: {
    customer: 5,
    car: 1,
    vehicle: car(['Cupra', 'Formentor', '2022', blue], ['803 LVA', 'VSSZZZKM7NR058403'], '33,900'),
    entries: hailReport(
      [price('hood', 780), price('roof', 1120), price('roofRailL', 210), price('trunkUpper', 260)],
      {
        ...BY_PRICE,
        techniker: 'Tahlia Reeves',
        hailRnRItems: [{ id: 'rnr-1', label: 'Roof lining', amount: 320 }],
        fremdleistungen: [{ label: 'Bonnet paintwork', price: 860 }],
        beschaedigteTeile: 'Roof mould left\nRoof mould right',
        teilePreiseEnabled: true,
        beschaedigteTeilePreise: { 'Roof mould left': 145, 'Roof mould right': 145 },
      },
    ),
  },
  21: {
    customer: 1,
    car: 5,
    vehicle: car(['Hyundai', 'Kona', '2023', red], ['019 DMG', 'KMHK281HFPU566019'], '15,300'),
    entries: dentTable(
      [
        ['Tür VR', 8, 'depth-deep', ['other-on-body-line', 'other-aluminium']],
        ['Tür HR', 4, 'depth-medium'],
        ['Seitenwand R', 3, 'depth-shallow', ['other-buff-polish']],
      ],
      {
        techniker: 'Mitch Donovan',
        parkDiscountPercent: 10,
        parkDentPanelRR: [
          { panelName: 'Tür VR', items: [{ itemId: 'rr-trim-panel', hours: 0.5 }] },
        ],
        parkDentServices: [{ serviceId: 'svc-clean-prep-delivery', enabled: true }],
      },
    ),
  },
  22: {
    customer: 5,
    car: 5,
    vehicle: car(['VW', 'Polo', '2022', red], ['288 LVA', 'WVWZZZAWZNU022288'], '24,100'),
    entries: parking(
      'ITEMIZED',
      [
        { panelName: 'Tür VL', descriptors: ['mittel', 'Aluminium'], priceCHF: 360 },
        { panelName: 'Tür HL', descriptors: ['mittel'], priceCHF: 290 },
      ],
      { techniker: 'Tahlia Reeves' },
    ),
  },
  23: {
    customer: 3,
    car: 2,
    vehicle: car(['Ford', 'Focus', '2020', silver], ['094 FDC', 'WF0PXXGCHPLK33094'], '109,400'),
    entries: hailReport(
      [price('hood', 590), price('roof', 870), price('roofRailL', 150), price('trunkUpper', 190)],
      { ...BY_PRICE, techniker: 'Sione Fifita' },
    ),
  },
  24: {
    customer: 1,
    car: 1,
    vehicle: car(['Škoda', 'Kodiaq', '2021', blue], ['036 DMG', 'TMBLK7NS6M8047036'], '57,800'),
    entries: hailReport([hours('hood', 5.5), hours('roof', 9), hours('trunkUpper', 2)], {
      ...BY_HOURS,
      techniker: 'Tahlia Reeves',
    }),
  },
  25: {
    customer: 1,
    car: 4,
    vehicle: car(
      ['Mitsubishi', 'Outlander', '2020', black],
      ['038 DMG', 'JMFXDGG3WLZ047038'],
      '69,900',
    ),
    entries: hailReport([price('hood', 710), price('roof', 1060), price('doorFR', 130)], {
      ...BY_PRICE,
      techniker: 'Mitch Donovan',
    }),
  },
  30: {
    customer: 3,
    car: 1,
    vehicle: car(
      ['Peugeot', '308 Touring', '2021', blue],
      ['107 FDC', 'VF3LCYHZPMS033107'],
      '83,600',
    ),
    entries: hailReport([], { ...tier('Tier 1', 1500), techniker: 'Mitch Donovan' }),
  },
}

/** Prices that are typed have no work units by which he could be paid. */
const SHARE = { type: 'percentage', percentage: 45, currency: 'AUD' } as const

/**
 * The insurers carry a state like the other addresses, and the claims in the jobs name the first
 * of them. Both subcontractors are given SHARE, the same object, so a new percentage applies to
 * the two at once; with 45 percent, a job of 1000 would bring 450. The first also has a prefix for
 * assigned reports, counted from 0. Unlike the Austrian set, the texts are written out right here,
 * and the type makes sure that none is forgotten.
 */
export const business: Business = {
  region: 'AU',
  settings,
  customers,
  insurers: [
    {
      id: 1_815_000_000_000,
      companyName: INSURER,
      street: '200 Harbour Street',
      postalCode: '2000',
      city: 'Sydney',
      state: 'NSW',
      phone: '+61 2 5550 0200',
      email: MAILBOX,
      website: 'www.southland-motor.example',
      contactPerson: 'Rachel Nguyen',
      notiz: 'Direct settlement available',
    },
    {
      id: 1_815_000_001_000,
      companyName: 'Yarra Mutual Insurance Ltd',
      street: '45 Flinders Walk',
      postalCode: '3000',
      city: 'Melbourne',
      state: 'VIC',
      phone: '+61 3 5550 0300',
      email: MAILBOX,
      website: 'www.yarra-mutual.example',
      contactPerson: 'Tom Ellery',
      notiz: "Claim numbers through the insurer's online portal",
    },
  ],
  subcontractors: [
    subcontractor(
      1,
      { street: '6 Brisbane Street', postalCode: '4305', city: 'Ipswich', state: 'QLD' },
      {
        companyName: 'West Moreton PDR Pty Ltd',
        contactPerson: 'Jarrod Keane',
        phone: '+61 7 5550 0141',
        assignedRapportPrefix: 'SUB-WMP-',
        assignedRapportCounter: 0,
        vatNumber: 'ABN 11 222 333 451',
        iban: '',
        swift: 'RANGAU2T',
        defaultPaymentModel: SHARE,
      },
    ),
    subcontractor(
      2,
      { street: '88 Griffith Street', postalCode: '4225', city: 'Coolangatta', state: 'QLD' },
      {
        companyName: 'Border Dent Co Pty Ltd',
        contactPerson: 'Nathan Cole',
        phone: '+61 7 5550 0142',
        vatNumber: 'ABN 11 222 333 452',
        iban: '',
        swift: 'RANGAU2T',
        defaultPaymentModel: SHARE,
      },
    ),
  ],
  jobs,
  texts: {
    photoBefore: 'Before repair',
    // The one text that depends on the job, hence a function: true gives the caption for parking
    // damage, false the one for hail.
    photoDetail: (isParking) => (isParking ? 'Parking damage detail' : 'Hail damage detail'),
    appointmentMoved: 'Customer called, appointment moved to next week.',
    carEmptied: 'Customer has taken personal belongings out of the car.',
    unsureAboutGlue: 'Customer is unsure about the glue-pull method, we will call again on Friday.',
    acceptedByMail: 'Price accepted in writing by e-mail.',
    wrongVehicle: 'Wrong vehicle entered, replacement invoice to follow.',
    workOrder: 'The car is in the yard, keys in the office.',
    fuelLevel: '1/2',
  },
}
