import { translateSection } from '../articleTexts'
import type { documents as german } from '../de/documents'

export const documents = translateSection<typeof german>()({
  title: 'Managing documents',
  articles: {
    'documents-icons': {
      title: 'What the icons and menus of a row do',
      search:
        'icons symbols buttons menu three dots actions pencil edit eye preview envelope send e-mail email folder open download pdf print printer bin trash delete hard hat handshake subcontractor create invoice issue receipt credit note cancellation invoice rental agreement assignment signature acceptance form check photos duplicate copy export zip restore history what does this icon mean',
      content: [
        {
          text: 'A click on the row opens the document. What else you can do with it stands on the right: the next steps as icons, everything else in the menu {icon:menu}.',
        },
        {
          text: 'On a computer, the icons of a job appear as soon as you point at its row. On a phone, press and hold the row; they then stand at the bottom of the screen.',
        },
        { heading: 'Icons of a job' },
        {
          legend: {
            preview: '**{vorschau}**: shows the finished PDF. Nothing is sent.',
            mail: '**{emailSenden}**: opens the preview of the e-mail. If there is an acceptance form, you first choose what to send: the report or the form.',
            done: 'The next status, for example **{statusAkzeptiert}** or **{statusErledigt}**.',
            insurance: '**{direktVersicherung}**: splits the invoice between insurer and customer.',
            invoice: '**{createInvoice}**: bills the finished work.',
            receipt: '**{quittungSubmenuLabel}**: the customer pays at once, no invoice is needed.',
            partner:
              '**{subcontractors}** or **{subAuftragModalTitle}**: pay, documents and payment of work that you gave away or received. A figure such as 2/4 tells how far it has come.',
            menu: '**{invoiceTableActions}**: everything else.',
          },
        },
        {
          note: 'If a principal has not allowed changes, his job does not open. The row says so when you click it.',
        },
        { heading: 'Row of an invoice' },
        {
          text: 'A click on the row shows the invoice. The next step stands beside it by name: **{issueInvoiceButton}** for a draft, since only issuing gives it a number, then **{emailSenden}**, **{remindCustomer}** or **{statusBezahlt}**. In the menu {icon:menu} you find:',
        },
        {
          legend: {
            history: '**{historie}**: who did what with the invoice, and when.',
            mail: '**{emailSenden}**: the reports are offered as further attachments in the preview.',
            print: '**{drucken}**: opens the print window with the PDF.',
            download: '**{download}**: saves the PDF.',
            folder: '**{ordnerOeffnen}**: the folder with the saved PDFs, on a computer.',
            payment: '**{paymentReceivedAction}**: what really came in.',
            creditNote:
              '**{gutschriftErstellen}**: corrects an invoice that the customer already has. In the EU countries the entry is called **{stornorechnungErstellen}**.',
            cancel: '**{cancelInvoiceAction}**: the invoice no longer counts, its number stays.',
            delete:
              '**{delete}**: removes drafts and invoices that were never sent. With all others the entry leads to their cancellation.',
          },
        },
        { heading: 'Menu of a job' },
        {
          legend: {
            history: '**{historie}**: what happened, e-mails sent and earlier versions.',
            print:
              '**{drucken}**: opens the print window. For a job with a discount you choose the version for the customer or for the insurer.',
            download: '**{downloadPDF}**: with the same choice.',
            copy: '**{kopieAction}**: the same document, marked "{pdfKopieWatermark}".',
            folder: '**{ordnerOeffnen}**: the folder of the job, if there is a work folder.',
            photos:
              '**{fotosPruefen}**: checks whether all photos lie in the work folder, and finds those that were moved. It says how many are missing and never deletes one. {new:4.27}',
            sign: '**{abtretungserklaerungErstellen}**: the customer assigns his claim against the insurer to you. Later the entry shows the declaration.',
            insurance: '**{direktVersicherung}**: only if the job names an insurer.',
            approve:
              '**{customerApprovalSign}**: the customer approves the job on your device. After that the entry shows the approval.',
            rental:
              '**{rentalSubmenuLabel}**: for the replacement car. If there is no rental car yet, the entry leads to where you add one.',
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: the customer signs when he collects the car. After that the form can be shown or signed anew.',
            billedElsewhere: '**{externBilledMenuSet}**: for work that you billed outside Zelvano.',
            duplicate: '**{parkDuplicate}**: a new job with the same entries.',
            package:
              '**{jobPackageExport}**: everything about the job in one file, for the insurer, a lawyer or your archive.',
            transfer: '**{jobTransferExport}**: to another business with Zelvano.',
            restore: '**{wiederherstellen}**: brings back an archived or cancelled document.',
            delete:
              '**{delete}**, in red: removes new jobs. What was sent or billed only goes to the archive.',
          },
        },
        { note: 'The menu only shows what is possible for the document at this moment.' },
        {
          tip: '{new:4.25.28} Before an invoice is made, Zelvano asks you. **{invoiceCreateConfirmDontAskAgain}** switches the question off for good on this device. If the invoice lacks something, it asks all the same.',
        },
      ],
    },
    'documents-tabs': {
      title: 'Which document stands in which tab',
      search:
        'tabs lists estimate quote offer work report job sub work subcontractor invoice credit note receipt cash paid rental car replacement car rental agreement where do i find tab missing not visible',
      content: [
        {
          text: 'Each kind of document has its own tab at the top of the window. Each row shows date, customer, vehicle and status, and what you can do next.',
        },
        {
          facts: [
            [
              '{kostenvoranschlaege}',
              'Quotes that bind nobody, hail and parking damage together. Once accepted, an estimate goes on as a report.',
            ],
            [
              '{arbeitsrapporte}',
              'The repairs. **{typ}** in the filter {icon:filter} tells hail and parking damage apart.',
            ],
            ['{subArbeit}', 'Jobs that you gave to a subcontractor or received from a principal.'],
            [
              '{rechnungen}',
              'Invoices and credit notes or cancellation invoices, in a table of their own with amounts and due dates.',
            ],
            [
              '{tabQuittungen}',
              'Jobs that were paid on the spot. The receipt replaces the invoice; there are never both.',
            ],
            ['{tabMietvertraege}', 'Agreements on replacement cars.'],
          ],
        },
        {
          warning:
            'A missing tab is switched off. **{tabMietvertraege}** exists only in countries with rental agreements, and only once you switch it on in _{settings} › {settings.nav.mietfahrzeug}_. **{subArbeit}** needs the **{subcontractorEnabledLabel}** in _{settings} › {settings.nav.team}_.',
        },
      ],
    },
    'documents-search': {
      title: 'Searching, filtering and sorting documents',
      search:
        'search find search everywhere global search ctrl+k magnifier licence plate number plate registration vin chassis customer name number filter reset status type hail parking manual category insurer sub company sort order date amount discount insurance amount job gone disappeared not found',
      content: [
        {
          text: 'Type into the search field above the list whatever you know of the car or the customer. A part is enough, and the order of the words does not matter.',
        },
        { heading: 'Search field of the list' },
        {
          text: 'In {kostenvoranschlaege}, {arbeitsrapporte} and {subArbeit} it finds document number, customer, company, licence plate, VIN, make, model, insurer, job number and technician. Blanks and hyphens do not matter. If a car was found by its VIN, the last six characters stand in the row. {new:4.27}',
        },
        {
          text: 'In the other tabs it searches number, customer, vehicle and report number. If nothing is found here, the list names the tabs that have hits.',
        },
        { heading: '{globalSearchTitle}' },
        {
          text: 'The magnifier {icon:search} in the header or [{globalSearchKeys}] searches jobs, invoices, receipts, rental agreements and customers at once. Choose with [↓] and [↑], open with [Enter], close with [Esc]. A document appears highlighted in its tab, a customer in the address book. {new:4.27}',
        },
        { heading: '{listFilters}' },
        {
          text: 'The statuses stand as buttons above the list, all other filters behind {icon:filter}. While one is chosen, **{zuruecksetzen}** shows everything again.',
        },
        {
          facts: [
            [
              '{status}',
              'Different ones in each tab. The figure tells how many documents there are.',
            ],
            ['{typ}: {arbeitsrapporte}', '{hagelschaden} or {parkBadge}.'],
            [
              '{typ}: {rechnungen}',
              '{hagelschaden}, {parkBadge}, {invoiceTypeMix}, {invoiceTypeManual}, {gutschrift} and your own categories.',
            ],
            ['{versicherung}', 'All that occur in the list.'],
            ['{subFirma}', 'Only in {subArbeit}.'],
            [
              '{subStateFilterLabel}',
              'Only in {subArbeit}: how far the work and its payment have come.',
            ],
            ['{kunde}', 'Suggestions come while you type.'],
          ],
        },
        { heading: 'Order' },
        {
          text: 'Click the title of a column: **{kunde}**, **{versicherung}**, **{betrag}** or **{datum}**. A second click turns the order round. Invoices are sorted by **{invoiceTableNr}** or **{datum}**, the newest first. The device remembers your choice.',
        },
        { heading: 'Amount for customer or insurer' },
        {
          text: 'Under {icon:menu} above the list you choose the **{betrag}**: **{variantKunde}** or **{variantVersicherung}**. The insurer sees the total without the discount of the customer; it is then shown in blue. Nothing is stored or calculated anew. Small rounding differences are possible, and sorting still goes by the amount of the customer. {new:4.27}',
        },
        { heading: 'Date of a report' },
        {
          text: 'The row shows the day on which the report was last set to **{statusInArbeit}** or **{statusErledigt}**. So current work stands at the top. Repair date and invoice date stay as they are.',
        },
      ],
    },
    'documents-badges': {
      title: 'What the marks of a row mean',
      search:
        'marks badges labels colours billed not billed receipted overdue red green orange yellow draft version v2 v3 changed after sending padlock locked sub open sub-in direct technicians paperclip attachments replacement car credit note cancellation invoice partially paid what does this label mean',
      content: [
        {
          text: 'The marks tell where a job stands. A coloured mark means: something is to be done here.',
        },
        {
          facts: [
            [
              'Circle before the row',
              'The status. Click it to choose another one. Green means finished.',
            ],
            ['Small icons', 'Further documents of the job. A click opens them.'],
            [
              'Word before the amount',
              'The most important one first. If there are more, a figure such as +2 stands beside it; a click shows all.',
            ],
          ],
        },
        { note: 'The phone only shows coloured marks.' },
        { heading: 'Words of a job' },
        {
          marks: {
            billed: 'There is an invoice. A click leads to it.',
            billOverdue: 'The invoice is overdue.',
            unbilled: 'The work was finished some days ago, but nobody has billed it.',
            receipted: 'Paid on the spot. A click leads to the receipt.',
            billedElsewhere: 'Billed outside Zelvano.',
            direct: 'The invoice is split between insurer and customer.',
            subOpen:
              'A subcontractor has the job. It is {subStateZugewiesen}, {subStateInArbeit}, {subStateOffen} (the work is back, you still owe the money) or {subStateBezahlt}. {new:4.27}',
            subOutdated: 'The subcontractor still has the figures from before a change.',
            received: 'The job came from a principal.',
            technicians: 'So many technicians work on it. Point at it to see their names.',
            version: 'Edited later; nobody had the document before that.',
            versionSent: 'Edited after it was sent, approved or billed. The mark names the reason.',
            photosMissing: 'Photos are missing after a restore.',
          },
        },
        { heading: 'Icons of a job' },
        {
          legend: {
            rental: 'There is a rental agreement on a replacement car.',
            mailSent: 'Sent by e-mail. Point at it to see the day and the recipient.',
            sign: 'The customer has assigned his claim.',
            insurance: 'The customer has approved the job.',
            protocolSigned: 'The customer has signed the acceptance form.',
            report: 'So many documents are attached.',
          },
        },
        { heading: 'Marks of an invoice' },
        {
          marks: {
            draft: 'It has no number yet. It gets one when it is issued.',
            partlyPaid: 'A part is paid, the rest stays open.',
            overpaid: 'More money came in than was asked for.',
            settled: 'The open rest is written off.',
            paid: 'The padlock says: the status no longer changes. Corrections are made by a credit note or a cancellation.',
          },
        },
        {
          note: 'Credit notes, in the EU countries cancellation invoices, have red amounts. The arrow in their row leads to the invoice.',
        },
        {
          warning:
            'With {mark:versionSent} the customer or the insurer holds another version than you. Read the **{historie}** before you send the document again.',
        },
      ],
    },
    'documents-batch': {
      title: 'Working on several documents at once',
      search:
        'several select select all tick box selection batch bulk together combined invoice bulk e-mail several pdf download delete many at once mark as paid',
      content: [
        {
          text: 'Tick the documents; what you then choose at the bottom of the screen is done with all of them.',
        },
        {
          steps: [
            'Tick the box at the left of each row. The box in the head of the list selects all rows that you see.',
            'A dark bar appears at the bottom. It says how many documents are selected and what they come to.',
            'In the bar, click what is to be done with all of them. A message tells when it is done.',
          ],
        },
        {
          note: 'On a phone, press and hold the first row, then tap the others.',
        },
        {
          facts: [
            ['{downloadPDF}', 'Each document as a PDF of its own.'],
            [
              '{emailSenden}',
              'A single e-mail with all documents. They must belong to the same customer, and no more than ten can go.',
            ],
            ['{batchInvoiceTooltip}', 'One invoice for finished jobs of the same customer.'],
            ['{statusBezahlt}', 'For invoices: the whole open amount came in today.'],
            [
              '{delete}',
              'Removes new documents and archives the others. Invoices that the customer already has stay.',
            ],
          ],
        },
        {
          tip: 'For a combined invoice, first choose the customer in the filter {icon:filter}. The box in the head of the list then only selects his jobs.',
        },
        {
          warning:
            'Before deleting, Zelvano asks only once for all. Check the count and the names in the question. Documents that a new search has hidden stay selected too; the bar tells how many they are.',
        },
      ],
    },
    'documents-archive': {
      title: 'Deleting, archiving and bringing back',
      search:
        'delete archive archived restore bring back bin trash cancel cancelled deleted by mistake document gone disappeared job missing undo keep records for good',
      content: [
        {
          text: 'Only what nobody but you has can be deleted for good. Everything else goes to the archive, and you can bring it back from there.',
        },
        {
          facts: [
            [
              'New job',
              'If it is {statusEntwurf} or {statusNeu} and was never sent or billed, **{delete}** removes it for good.',
            ],
            [
              'Everything sent, accepted or done',
              '**{delete}** puts it into the archive. It only leaves the list.',
            ],
            [
              'Invoice',
              'If the customer has it, it is cancelled with a reason instead of deleted. A cancelled invoice does not come back; a replacement invoice takes its place.',
            ],
            [
              'Status {statusStorniert}',
              'Zelvano asks for a reason, for drafts only for a yes. The status field cannot undo it, but **{wiederherstellen}** can.',
            ],
          ],
        },
        { heading: 'Bringing a document back' },
        {
          steps: [
            'Open {icon:menu} above the list and choose **{archiviertAnzeigen}**. In the tab {rechnungen} it is called **{storniertAnzeigen}**.',
            'Look for the document at the end of the list. It is grey.',
            'In its menu {icon:menu} choose **{wiederherstellen}** {icon:restore}. It stands among the others again. Cancelled invoices do not have this entry.',
          ],
        },
        {
          tip: 'Is a document missing? First show the archived ones, then click **{zuruecksetzen}** if a filter is still chosen.',
        },
        {
          warning:
            'Whoever deletes an archived document once more loses it with its photos and attachments. Zelvano asks first. The log keeps that the document existed and who deleted it, so customer and tax office can still follow the numbering.',
        },
      ],
    },
  },
})
