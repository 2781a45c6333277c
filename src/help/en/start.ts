/*
 * Supplies the English help for newcomers: the layout of the window, the first setup, the path
 * from a job to its payment, separate businesses, demo data and regions. As the module loads, one
 * object literal goes through translateSection with the German section's type as its yardstick,
 * and the result is exported. The articles lean on one another by id, as the setup article points
 * to the demo one. Tax rates and the phrases a user must type are figure tokens, so their values
 * are not repeated in the prose.
 */
import { translateSection } from '../articleTexts'
import type { start as german } from '../de/start'

/**
 * Several sentences count what stands beside them, so adding or removing an entry means changing
 * the words too: four views, eleven settings tabs, seven setup steps, ten steps to the money. The
 * id 'start-demo' is also the target of {article:start-demo} in the setup article, so both must be
 * renamed together. Keys in the legend block are icon names, not text to translate; settings,
 * backup and mail recur as {icon:...} tokens elsewhere. Search words need not occur in the article
 * itself: "checklist" leads to the setup article though its content never uses it.
 */
export const start = translateSection<typeof german>()({
  title: 'Getting started',
  articles: {
    'start-orientation': {
      title: 'How Zelvano is laid out',
      search:
        'layout overview orientation new here begin first steps introduction get to know where do i find what menu header top icons symbols signs logo start page dashboard views tabs red icon start a new job back home',
      content: [
        {
          text: 'At the top of the window you start jobs, change the view and open the tools. Below it stands what you are working on.',
        },
        { heading: 'The four views' },
        {
          facts: [
            [
              '{dashboard}',
              'What is to be done today. The day begins here, and a click on the logo leads back here from everywhere.',
            ],
            [
              'Job',
              'Here you enter customer, vehicle and damage. The view opens with a new job and with each click on a saved one.',
            ],
            [
              'Lists',
              'Each kind of document has its tab below the logo: {kostenvoranschlaege}, {arbeitsrapporte}, {rechnungen} and others.',
            ],
            ['{analytics}', 'Revenue, open amounts and the work of the team in figures.'],
          ],
        },
        { heading: 'Starting a job' },
        {
          text: 'Two buttons always stand beside the logo: **{newHagelAuftrag}** and **{newParkschadenAuftrag}**.',
        },
        { heading: 'The icons at the top right' },
        {
          legend: {
            addressBook: '**{addressBook}**: customers, insurers and partners.',
            backup: '**{backupMenu}**: save all data and bring them back.',
            settings:
              '**{settings}**: all that you can adjust, in eleven tabs: {settings.nav.betrieb}, {settings.nav.finanzen}, {settings.nav.hagelschaden}, {settings.nav.parkschaden}, {settings.nav.mietfahrzeug}, {settings.nav.dokumente}, {settings.nav.email}, {settings.nav.team}, {settings.nav.anwendung}, {settings.nav.speicher} and {settings.nav.support}.',
            mail: '**{email}**: whether Zelvano can send from your mailbox. {red:Red} means: not set up yet. A click leads there. Once it is set up, a click tests the connection.',
            folderMissing:
              '**{autoSaveTitle}**: this icon is always {red:red} and only there when something is missing. Then no folder is chosen, or Zelvano cannot get in. A click puts it right.',
          },
        },
        {
          text: 'There is also {icon:search} to search in everything and {icon:language} for the language. On a phone and in a narrow window most of these icons stand in the menu {icon:headerMenu}.',
        },
        {
          tip: 'This help has a search field at the top too. A single keyword is enough, for example "reminder".',
        },
      ],
    },
    'start-setup': {
      title: 'Setting up Zelvano for your business',
      search:
        'set up setup installation new start company address logo upload hourly rate tax vat gst registration number bank iban qr bill payment slip numbers prefix e-mail email mailbox technicians work folder storage what do i have to set first checklist',
      content: [
        {
          text: 'Seven steps in the settings are enough. Open them at the top right with {icon:settings}; the tabs stand on the left.',
        },
        {
          steps: [
            '**{settings.nav.betrieb}**: first choose **{region.label}** and **{settings.nav.language}**. The region decides currency, tax and tariff tables.',
            'In the same tab, enter company, address and hourly rates, and upload your logo.',
            '**{settings.nav.finanzen}**: check the tax rate. Add your tax number and your bank details. The QR payment part only exists with an IBAN from Switzerland or Liechtenstein.',
            '**{settings.nav.dokumente}**: set the prefix and the next number for each kind of document.',
            '**{settings.nav.email}**: switch on **{smtpEnabled}** and type your business address and the password. With well-known providers Zelvano fills in server, port and IMAP server by itself.',
            '**{settings.nav.team}**: enter your technicians.',
            '**{settings.nav.speicher}**: choose the **{autoSaveTitle}** for photos, PDFs and backups, and click **{save}**. Once all is set up, no red icon is left at the top right.',
          ],
        },
        {
          warning:
            'Set region, prefixes and numbers before the first document. What has been issued keeps its number and its tax rate.',
        },
        {
          tip: 'Would you like to practise first? With demo data there is no risk: "{article:start-demo}".',
        },
      ],
    },
    'start-first-job': {
      title: 'From the first job to the payment',
      search:
        'workflow first job guide step by step how does it work cost estimate quote work report difference accepted convert status new in progress done invoice receipt cash card payment paid photo save number customer pays at once on the spot',
      content: [
        {
          text: 'Ten steps lead from the empty form to the money. Before that you decide what to begin with.',
        },
        { heading: '{kostenvoranschlag} or {arbeitsrapport}?' },
        {
          facts: [
            [
              '{kostenvoranschlag}',
              'Nothing is repaired yet; the customer wants to know the price. If he agrees, set the document to **{statusAkzeptiert}**. It then moves to the tab {arbeitsrapporte}, with the status **{statusNeu}** and a new number.',
            ],
            [
              '{arbeitsrapport}',
              'The repair is agreed. The invoice or the receipt is made from this document.',
            ],
          ],
        },
        { heading: 'Ten steps to the money' },
        {
          steps: [
            'Click **{newHagelAuftrag}** or **{newParkschadenAuftrag}** at the top. If the repair is already agreed, choose **{arbeitsrapport}** under **{documentType}** right away.',
            'Fetch the customer with **{selectFromAddressBook}**, or type him in under **{newPrivateCustomer}**.',
            'Enter the vehicle. If an insurer pays, **{insurance}** and **{schadenNr}** belong to it.',
            'Enter the damage. The total at the bottom follows.',
            'Add photos {icon:camera}, and click **{save}**. Now the job gets its number.',
            'When you begin the repair, set the report to **{statusInArbeit}** in the list. To do so, click the circle in front of the row.',
            'When the car is ready, set it to **{statusErledigt}**. Invoice and receipt are then at hand.',
            'Look at the PDF {icon:preview}, or send it to the customer {icon:mail}.',
            'Click **{createInvoice}** {icon:invoice}. If the customer pays at once in cash, by card or with TWINT, choose **{quittungSubmenuLabel}** in the menu {icon:menu} instead.',
            'When the money for the invoice has come, choose **{paymentReceivedAction}** in its menu {icon:menu}. Once all is paid, it carries the mark {mark:paid}.',
          ],
        },
        {
          warning:
            'A job ends with an invoice or with a receipt, never with both. Otherwise you ask for the money twice.',
        },
        {
          tip: 'With each save, Zelvano puts the PDF and a backup of the job into the work folder by itself.',
        },
      ],
    },
    'start-companies': {
      title: 'Running several businesses on one computer',
      search:
        'several businesses second company second business another company branch client two companies separate disconnect shortcut desktop start menu profile switch numbers mixed up',
      content: [
        {
          text: 'Each business has its own data, numbers and settings. You add another one in _{settings} › {settings.nav.betrieb} › {mehrereBetriebeTitle}_. Zelvano opens it at once in a window of its own and creates shortcuts for it on the desktop and in the start menu. This only works on a computer, not on a tablet and not in the browser.',
        },
        {
          warning:
            'Choose a work folder of its own for each business. If two share one, their numbers and their customer lists get mixed up.',
        },
      ],
    },
    'start-demo': {
      title: 'Practising with demo data',
      search:
        'demo demo data sample data example data test data practise practice try out test get to know play training learn sample company load remove delete get rid of start empty own data back',
      content: [
        {
          text: 'With an invented business you try out everything, and no real customer notices any of it.',
        },
        { heading: 'What you get' },
        {
          text: 'Customers, insurers and subcontractors, and with them estimates, reports, receipts and invoices. They stand in the middle of life: just created, delivered, paid, reminded or cancelled. All of it is calculated by the tariffs and taxes of the region you choose.',
        },
        { heading: 'How to load the demo data' },
        {
          steps: [
            'Open {icon:settings} _{settings} › {settings.nav.speicher} › {demoLoaderTitle}_. You need an empty work folder for it.',
            'Choose the **{demoLoaderRegionLabel}**, and type [{figure:demoPhrase}].',
            'Click **{demoLoaderButton}**. Zelvano first deletes the reports, invoices and customers on this device. If they are your own, it backs them up before and asks once more. After a few seconds the {dashboard} of the demo business greets you.',
          ],
        },
        {
          note: 'At the very first start it is even quicker: **{welcomeLoadDemo}** stands below the choice of the region.',
        },
        { heading: 'How to get rid of them again' },
        {
          text: 'Open **{resetDataTitle}** in the same tab, type [{figure:resetPhrase}] and click **{resetDataButton}**. Zelvano then starts empty. PDFs and photos stay in the work folder if you clear the tick at **{resetDataAlsoEraseFolder}**.',
        },
        {
          text: 'If you had data of your own before, choose {icon:backup} › **{backupRestoreButton}** instead. Zelvano removes the demo data and brings your backup back.',
        },
        {
          warning:
            'Never load demo data where you work on real jobs. These disappear from the device and only come back from the backup.',
        },
      ],
    },
    'start-regions': {
      title: 'Region, language and currency',
      search:
        'region country switzerland germany austria belgium netherlands holland italy australia currency francs euro dollar tax rate vat gst qr bill change language switch german french italian document language pdf in another language invoice in french customer speaks no german globe',
      content: [
        {
          text: 'The region decides currency, tax, tariff tables and the kinds of documents. You choose the language independently of it, separately for yourself and for your customers.',
        },
        { heading: 'What the region decides' },
        {
          facts: [
            ['{region.switzerland}', 'CHF, {figure:vatCH} tax, QR payment part on the invoice'],
            ['{region.germany}', 'EUR, {figure:vatDE}'],
            ['{region.austria}', 'EUR, {figure:vatAT}'],
            ['{region.belgium}', 'EUR, {figure:vatBE}'],
            ['{region.netherlands}', 'EUR, {figure:vatNL}'],
            ['{region.italy}', 'EUR, {figure:vatIT}'],
            ['{region.australia}', 'AUD, {figure:vatAU} GST'],
          ],
        },
        {
          text: 'You choose the region in _{settings} › {settings.nav.betrieb}_. The QR payment part only exists in Switzerland, and only with an IBAN from Switzerland or Liechtenstein.',
        },
        {
          warning:
            'If you change the region later, it only applies to new documents. If there are any yet, Zelvano asks first.',
        },
        { heading: 'The language of the application' },
        {
          text: 'It stands right beside the region. You can choose {figure:languages}, in Australia only English.',
        },
        { heading: 'The language of your documents' },
        {
          text: '{new:4.27} PDFs and e-mails can have another language than the application. Click {icon:language} beside the search: the window asks once for the language of the application and once for that of **{languageQuickDocs}**. The same stands in _{settings} › {settings.nav.betrieb}_ as **{docLangTitle}**.',
        },
        {
          text: 'At first it is the language of the application. Only who opens Zelvano for the first time in another language than is usual in his country writes to his customers in the usual one. When the application gets another language later, documents keep theirs. If they are to follow, choose **{docLangAuto}**.',
        },
        {
          warning:
            'Your own e-mail templates and invoice texts only apply in the language in which you wrote them. In documents in another language, Zelvano takes its own texts. Only the rental terms always stand there as you entered them.',
        },
        {
          warning:
            'Zelvano translates the built-in names for quick selection: damaged parts, removal and refitting, and outside services. What you typed or renamed yourself stays as it is.',
        },
        {
          text: 'If you work for a principal, his language applies. Zelvano reads it from his job file; if it is wrong, change it in his entry in the address book.',
        },
      ],
    },
  },
})
