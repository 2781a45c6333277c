/*
 * Supplies the English help texts on configuring the application, from numbering and invoice
 * details to updates, support and data protection. The texts pass once through translateSection
 * when the module loads, and the result is exported. Each article pairs a title and search words
 * with a list of content blocks, whose order carries the explanation. Nothing here resolves the
 * tokens in braces; they stay plain text within the strings, so button and tab names are referred
 * to by key instead of being typed out. The German section comes in as a type alone, so this
 * import adds no German text at run time.
 */
import { translateSection } from '../articleTexts'
import type { settings as german } from '../de/settings'

/**
 * The empty first call fixes the German type, the second takes the texts. Article ids are keys,
 * not wording, and stay untranslated. Braces inside backticks, such as `{No}` or `{Rego}`, are
 * what the user types into a template, unlike tokens such as {save}. Some facts are written out
 * and need editing by hand when behaviour changes: the 100 pixels, the five invoice details, and
 * the pay formula. By that formula, 25 AW at a rate of 60 and a 50 % share is 2.5 hours × 60 × 0.5
 * = 75; an empty share gives 150.
 */
export const settings = translateSection<typeof german>()({
  title: 'Settings',
  articles: {
    'settings-overview': {
      title: 'Where to set what',
      search:
        'settings gear wheel cog options preferences change save not saved where do i find tab search region country language company data address logo vat hourly rate payment term bank iban tariff table rental car team application storage',
      content: [
        {
          text: 'The gear {icon:settings} at the top right opens the settings. Choose the tab on the left and change something on the right. It is only saved when you click **{save}** at the bottom.',
        },
        {
          facts: [
            [
              '{settings.nav.betrieb}',
              'Region and language, company data, hourly rates, the logo and an image for the invoice.',
            ],
            [
              '{settings.nav.finanzen}',
              'Tax, payment terms, bank details, e-invoice and the reports for your bookkeeping.',
            ],
            [
              '{settings.nav.hagelschaden}',
              'The tariff tables you offer, the deduction for push for paint (P2P) and the parts that customers remove and refit themselves.',
            ],
            [
              '{settings.nav.parkschaden}',
              'The ways of calculating that you offer, and their values.',
            ],
            [
              '{settings.nav.mietfahrzeug}',
              'Your replacement cars, excesses, services and rental terms. This tab only exists in countries with rental agreements.',
            ],
            [
              '{settings.nav.dokumente}',
              'Numbers, file names, the texts of the invoice and what it shows in addition.',
            ],
            [
              '{settings.nav.email}',
              'Mailbox, sender, signature and templates. You test the connection here too.',
            ],
            ['{settings.nav.team}', 'Technicians, their pay and the work with subcontractors.'],
            [
              '{settings.nav.anwendung}',
              'Quality of the photos, photos from the phone, vehicle scanner and display.',
            ],
            [
              '{settings.nav.speicher}',
              'Work folder, devices, syncing, backups, storage space, PDF archive and how long the log is kept. At the very bottom you delete all data.',
            ],
            ['{settings.nav.support}', 'Updates, diagnosis and how to reach support.'],
          ],
        },
        {
          tip: 'Not sure which tab something is in? Type a word at the top under **{settings.search}**, for example "logo".',
        },
        { note: 'How to back up your data is told in the chapter "{section:data}".' },
      ],
    },
    'settings-numbering': {
      title: 'Setting numbers and file names',
      search:
        'number numbering document number invoice number report number prefix counter next number change higher start again new year wrong number file name pdf name placeholder other program continue counting',
      content: [
        {
          text: 'Each document gets the next number by itself. What it begins with and where it goes on, you decide in _{settings} › {settings.nav.dokumente} › {numberingSettings}_.',
        },
        { heading: 'What a number begins with' },
        {
          facts: [
            ['{numberingGroupKvHagel}', '{figure:hailEstimatePrefix}'],
            ['{numberingGroupKvPark}', '{figure:parkingEstimatePrefix}'],
            ['{numberingGroupRapportHagel}', '{figure:hailReportPrefix}'],
            ['{numberingGroupRapportPark}', '{figure:parkingReportPrefix}'],
            ['{numberingGroupQuittung}', '{figure:receiptPrefix}'],
            ['{numberingGroupRechnung}', '{figure:invoicePrefix}'],
            [
              '{numberingGroupGutschrift}',
              '{figure:creditNotePrefixCH} in Switzerland, {figure:creditNotePrefixEU} in the euro countries',
            ],
            ['{numberingGroupAbtretung}', '{figure:assignmentPrefix}'],
          ],
        },
        {
          note: 'Under **{praefixLabel}** you can type something else. In Australia the usual ones are English ({figure:australianPrefixes}); only the invoice begins with {figure:invoicePrefix} there too. Under a new prefix Zelvano counts from 1 again.',
        },
        { heading: 'Choosing the next number yourself {new:4.26}' },
        {
          text: 'You need this, for example, if you have worked with another program so far.',
        },
        {
          steps: [
            'Type the number under **{naechsteNr}** and leave the field.',
            'Read what it says below it under **{vorschau}**: that is what the next document will really be called.',
            'Click **{save}**. From now on all devices on the same work folder go on counting from there.',
          ],
        },
        {
          note: 'A number that was given out does not come again, unless you have gaps in the invoices filled with **{offerExistingInvoiceGapsLabel}**. If yours is too low, Zelvano takes the next free one above it; the preview shows it. Credit notes have a prefix of their own and count for themselves.',
        },
        { heading: 'What the PDFs are called' },
        {
          text: 'Under **{filenameTemplateTitle}** you decide what the files in the work folder are called, separately for reports and invoices. Zelvano fills in the placeholders `{No}`, `{Vehicle}`, `{Rego}`, `{Customer}` and `{Date}`. You see an example right below, and **{zuruecksetzen}** brings back the usual name.',
        },
        {
          warning:
            'Choose the prefixes before your first document. A later change only applies to new documents, and you have two series side by side.',
        },
      ],
    },
    'settings-invoice-layout': {
      title: 'What the invoice can show in addition',
      search:
        'invoice design look layout customise detail line plate rego order number chassis number vin damage type cost centre calculation details break down price customer does not understand the invoice customer discount show discount gross seal certificate advertising image bottom right',
      content: [
        {
          text: 'You switch on five details if you need them. Four of them stand in _{settings} › {settings.nav.dokumente} › {invoiceRowDetailTemplateTitle}_, the image in _{settings} › {settings.nav.betrieb}_.',
        },
        { heading: 'Plate and order number' },
        {
          text: '**{invoiceRowDetailEnabledLabel}** puts a small line below each vehicle. If the plate is missing, it shows the end of the chassis number; empty details are left out. You can rewrite the line, with the placeholders `{Rego}` and `{OrderNo}`.',
        },
        { heading: 'Type of damage' },
        {
          text: '**{invoiceShowDamageTypeLabel}** writes below the cost centre what it was about: hail damage, parking damage or both.',
        },
        { heading: 'How the price comes about {new:4.27}' },
        {
          text: '**{invoiceRowFiguresLabel}** shows below each vehicle what its amount is made of:',
        },
        {
          list: [
            'the AW for dent repair and for removing and refitting',
            'the vehicle flat rates of the German AW list or the preparation of the Austrian tariff',
            'hourly rate, consumables and, last, the customer discount',
          ],
        },
        {
          text: 'Together they make the amount of the line. What a report does not contain is left out. Invoices to principals have a switch of their own, **{invoiceRowFiguresSubLabel}**.',
        },
        { heading: 'The customer discount {new:4.27}' },
        {
          text: '**{invoiceShowDiscountLabel}** shows below each vehicle the amount before the discount, and the discount with its percentage. This also helps a customer who knows the report for the insurer. The charged amount, the total, the tax and the QR payment part do not change. If the invoice already shows how the price comes about, the discount stands only there.',
        },
        { heading: 'A seal or advertising' },
        {
          text: 'Upload an image under **{certImageTitle}**, as JPG or PNG. It stands at the bottom right of the invoice. The slider makes it larger or smaller; at first it is at most 100 pixels high. **{invoicePreview}** shows the finished invoice.',
        },
        {
          warning:
            'Invoices to insurers and credit notes never show price details or discounts, invoices to principals never a customer discount. An issued invoice keeps its figures.',
        },
      ],
    },
    'settings-team': {
      title: 'Entering technicians and their pay',
      search:
        'technician employee staff new employee team enter dent repairer pay wage payout percent commission hourly rate r&r remove refit customer removes parts star default switch on subcontractor',
      content: [
        {
          text: 'Enter each person once in _{settings} › {settings.nav.team}_. In the job you then choose them with one click.',
        },
        { heading: 'The two lists' },
        {
          facts: [
            [
              '{technikerliste}',
              'Who pushes out the dents. **{technikerPayoutPctLabel}** is their share of the job value, without tax. Type 100 if they get all of it; with an empty field the analytics only show a dash.',
            ],
            [
              '{demontageTechnikerliste}',
              'Who removes and refits parts. Often that is the customer, who is therefore already there. Besides the share there is an hourly rate here. The pay is AW × rate × share; 10 AW are one hour. An empty share means 100 %.',
            ],
          ],
        },
        {
          text: 'With the star {icon:standard} you make a person of the second list the default. That name stands on the PDF if nobody is chosen in the job.',
        },
        { heading: '{subcontractorEnabledLabel}' },
        {
          text: 'Switch it on if you pass on jobs or get some from other businesses. Only then are there the tab in the address book, the assigning and the work orders. A **{subDefaultAwRateLabel}** is then already there in each new assignment.',
        },
        {
          tip: 'What somebody earned last month is shown under {analytics}. More about it: "{article:analytics-team}".',
        },
      ],
    },
    'settings-swiss-hail-currency': {
      title: 'Billing hail damage in francs',
      search:
        'francs chf euro eur swiss table vffs zurich hail work in switzerland border german business austrian business billing currency change currency switch batch invoice not possible',
      content: [
        {
          text: 'A business from Germany, Austria, Belgium, the Netherlands or Italy can enter and bill jobs with a Swiss hail table in francs. This is about {figure:vffs} and {figure:zurich}.',
        },
        {
          text: 'To do so, choose francs (CHF) in _{settings} › {settings.nav.hagelschaden}_ under **{swissHailCurrencyLabel}**. All other tables stay in euros. In Switzerland and in Australia this setting does not exist.',
        },
        {
          facts: [
            [
              'Rate',
              'Your rate for dent repair counts as an amount in francs for these jobs; nothing is converted. If you need another one, enter it for the customer or in the job.',
            ],
            ['Flat rate or by hand', 'Jobs without dent counts follow the chosen table too.'],
            [
              'Existing jobs',
              'They change their currency as soon as you save them again. Back to euros works the same way.',
            ],
            [
              '{awListProfileName} {new:4.27}',
              'It is always billed in euros, by a Swiss business too. The tables {austrianProfileLabel} and {upexProfileName} stay in the currency of your business.',
            ],
            ['Sent documents', 'Invoices and sent reports keep their currency.'],
          ],
        },
        {
          tip: 'An invoice has only one currency. If you select jobs in francs and in euros together, Zelvano says that it cannot make a batch invoice of them.',
        },
      ],
    },
    'settings-update-check': {
      title: 'Updating Zelvano',
      search:
        'update upgrade new version download install restart apk tablet permission what is new which version do i have no internet blocked update fails backup before update hangs stuck takes long skip onedrive downloads folder',
      content: [
        {
          text: 'If there is a new version, a small card appears at the bottom right. Nothing is installed before you agree.',
        },
        { heading: 'How to update' },
        {
          steps: [
            'Click **{updaterDownloadButton}** on the card. You can go on working meanwhile.',
            'Click **{updaterInstallButton}** as soon as the card offers it. On the computer, Zelvano opens in the new version at once, in the place where you were. On the tablet, Android asks the first time whether Zelvano may install something: allow it.',
          ],
        },
        {
          text: 'Your version stands in _{settings} › {settings.nav.support} › {updaterTitle}_; **{updaterCheckButton}** looks for a new one at once. If there is no internet or the address is blocked, no card appears, and you work on as usual.',
        },
        { heading: 'The backup before the update' },
        {
          text: 'First Zelvano backs up your data outside the work folder. On the computer that is the folder `Zelvano Backups` among your documents.',
        },
        {
          text: '{new:4.27} You choose another folder in _{settings} › {settings.nav.speicher} › {preUpdateBackupTitle}_. It only applies to this device. If nothing can be saved there at the moment, the backup goes to the usual folder and, if need be, to the downloads. Zelvano then tells you where it is.',
        },
        {
          text: 'In each folder the last {figure:backupsBeforeUpdates} full backups stay and the last {figure:backupsBeforeUpdates} without photos, even if several devices back up there. Zelvano never tidies up the downloads. The file name tells the day, the time and the old version, for example `2026-03-14--081500--pre-update-v4.26.63.zip`.',
        },
        {
          text: 'If the full backup fails, one without photos is made; its name ends with `--daten`. If that fails too, Zelvano asks whether you want to update all the same.',
        },
        {
          text: 'A window shows how long the backup has been running. If it is stuck, click **{preUpdateBackupSkipButton}** and decide yourself whether to go on without it. Mostly OneDrive has redirected the usual folder then. In this case there is a notice in the tab {settings.nav.speicher}; choose a folder there that is only on this computer.',
        },
        {
          tip: 'You bring back a backup at the top of the window with {icon:backup} › **{backupRestoreButton}**.',
        },
      ],
    },
    'settings-support': {
      title: 'Getting help from support',
      search:
        'support help i need help report a problem error does not work slow crashed hotline developer maker contact write diagnosis diagnostics report log orphaned photos maintenance script',
      content: [
        {
          text: 'In _{settings} › {settings.nav.support}_ you see whether something is wrong, and write to support.',
        },
        {
          facts: [
            ['{updaterTitle}', 'Your version and whether there is a new one.'],
            [
              '{diagnoseTitle}',
              'Version, kind of device, region, number of entries, work folder with its last sync, storage space and photos without a report. {green:Green} means fine, yellow is a hint, {red:red} an error. A click on a hint leads to where you mend it.',
            ],
            [
              '{supportContactTitle}',
              'Opens an e-mail to support with the diagnosis report attached. On the Windows computer, the log of the program of the last days is added. You can change subject and text.',
            ],
            [
              '{supportScriptTitle}',
              'Only if support sends you a file that mends a fault: open it here.',
            ],
          ],
        },
        {
          warning:
            'Report and log contain technical data only, such as version, storage, tables, warnings and errors. Nothing of your customers and jobs is in them. So add which report it is about.',
        },
      ],
    },
    'settings-privacy': {
      title: 'Data protection: which rights you have',
      search:
        'data protection privacy gdpr swiss data protection act privacy statement privacy policy access information erasure delete my data objection personal data rights who sees my data',
      content: [
        {
          text: 'You can ask for **access** to your personal data, have them **erased** and **object** to their use.',
        },
        { text: 'To do so, write the maker an {link:privacyMail:e-mail}.' },
        {
          text: 'Your jobs, invoices and customers are on your devices and in your work folder. What Zelvano sends where, and when, is told at the bottom of the window under **{footerDatenschutz}**.',
        },
        { tip: 'You also find the {link:privacy:full privacy statement} on the internet.' },
      ],
    },
  },
})
