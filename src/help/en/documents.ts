/*
 * Supplies the English help articles about the lists of jobs, invoices and other documents as one
 * nested object, with no logic of its own. Each article pairs a title and a string of search words
 * with an ordered `content` array, whose entries are blocks with one key, such as `text`, `facts`
 * or `steps`. That key tells which shape the value has, and the array order carries the
 * explanation, since notes and warnings refer to the blocks before them. The German section enters
 * only as a type: it is passed to `translateSection` as a type argument, while the English object
 * is the runtime argument.
 */
import { translateSection } from '../articleTexts'
import type { documents as german } from '../de/documents'

/**
 * The first call takes only the type argument, the second the texts. Labels, icons and marks stand
 * as tokens in braces, so the sentences must read properly around whatever replaces them;
 * translating a token's name would break its key. `legend` and `marks` are keyed objects, while
 * `facts` are pairs of label and explanation. The same key can need different wording: `delete`
 * under an invoice leads to cancellation once it was sent, under a job to the archive. The
 * deletion rule recurs in `documents-icons`, `documents-batch` and `documents-archive`, so a
 * change to it has to reach all three.
 */
export const documents = translateSection<typeof german>()({
  title: 'Managing documents',
  articles: {
    'documents-icons': {
      title: 'What the icons and menus of a row do',
      search:
        'icons symbols buttons menu three dots actions pencil edit eye preview envelope send e-mail email folder open download pdf print printer bin trash delete hard hat handshake subcontractor invoice issue receipt credit note cancellation invoice rental agreement assignment signature acceptance form check photos duplicate copy export zip restore history what does this icon mean',
      content: [
        {
          text: 'Click a row to open the document. Everything else you can do with it is on the right: the next steps as icons, the rest in the menu {icon:menu}.',
        },
        {
          text: 'On a computer, the icons of a job appear when you point at its row. On a phone or tablet, the menu {icon:menu} is always beside the job, on the phone together with the next step.',
        },
        { heading: 'Icons of a job' },
        {
          legend: {
            preview: '**{vorschau}**: shows the finished PDF. Nothing is sent.',
            mail: '**{emailSenden}**: opens the preview of the e-mail. If there is an acceptance form, you first choose what to send: the report or the form.',
            done: 'The next status, for example **{markAccepted}** or **{markCompleted}**.',
            insurance:
              '**{direktVersicherung}**: splits the invoice between the insurer and the customer.',
            invoice: '**{createInvoice}**: bills the finished work.',
            receipt:
              '**{quittungSubmenuLabel}**: the customer pays on the spot and needs no invoice.',
            partner:
              '**{subcontractors}** or **{subAuftragModalTitle}**: terms, documents and payment for work you have given away or taken on. A figure such as 2/4 shows how far it has got.',
            menu: '**{invoiceTableActions}**: everything else.',
          },
        },
        {
          note: 'If a principal has not allowed you to change a job, it does not open. The row tells you so when you click it.',
        },
        { heading: 'Row of an invoice' },
        {
          text: 'Click the row to see the invoice. The next step is named beside it: **{issueInvoiceButton}** for a draft, because it only gets its number when it is issued, then **{emailSenden}**, **{remindCustomer}** or **{markPaidShort}**. In the menu {icon:menu} you find:',
        },
        {
          legend: {
            history: '**{historie}**: who did what with the invoice, and when.',
            mail: '**{emailSenden}**: the preview also offers the reports as attachments.',
            print: '**{drucken}**: opens the print window with the PDF.',
            download: '**{download}**: saves the PDF.',
            folder: '**{ordnerOeffnen}**: the folder with the saved PDFs, on a computer.',
            payment: '**{paymentReceivedAction}**: the money that really came in.',
            creditNote:
              '**{gutschriftErstellen}**: corrects an invoice the customer already has. In EU countries the entry is called **{stornorechnungErstellen}**.',
            cancel:
              '**{cancelInvoiceAction}**: the invoice no longer counts, but its number stays.',
            delete:
              '**{delete}**: removes drafts and invoices that were never sent. For all others it leads to the cancellation.',
          },
        },
        { heading: 'Menu of a job' },
        {
          legend: {
            history: '**{historie}**: what happened, the e-mails sent and earlier versions.',
            print:
              '**{drucken}**: opens the print window. If the job has a discount, you choose the version for the customer or the insurer.',
            download: '**{downloadPDF}**: with the same choice.',
            copy: '**{kopieAction}**: the same document, marked "{pdfKopieWatermark}".',
            folder: '**{ordnerOeffnen}**: the folder of the job, if you have a work folder.',
            photos:
              '**{fotosPruefen}**: checks that all photos are in the work folder and finds any that were moved. It tells you how many are missing and never deletes one. {new:4.27}',
            sign: '**{abtretungserklaerungErstellen}**: the customer assigns their claim against the insurer to you. Later this entry shows the document.',
            insurance: '**{direktVersicherung}**: only if the job names an insurer.',
            approve:
              '**{customerApprovalSign}**: the customer approves the job on your device. After that this entry shows the approval.',
            rental:
              '**{rentalSubmenuLabel}**: for the replacement car. If you have not entered any rental car yet, it takes you there.',
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: the customer signs when collecting the car. After that you can show the form or do it again.',
            billedElsewhere: '**{externBilledMenuSet}**: for work you billed outside Zelvano.',
            duplicate: '**{parkDuplicate}**: a new job with the same details.',
            package:
              '**{jobPackageExport}**: everything about the job in one file, for the insurer, a lawyer or your records.',
            transfer: '**{jobTransferExport}**: with another business that uses Zelvano.',
            restore: '**{wiederherstellen}**: brings back an archived or cancelled document.',
            delete:
              '**{delete}**, in red: removes new jobs. Anything sent or billed only goes to the archive.',
          },
        },
        {
          note: 'The menu only shows what is possible right now. The step that comes next moves into the row as an icon, for example the invoice once the work is done.',
        },
        {
          tip: '{new:4.25.28} Zelvano asks before it creates an invoice. **{invoiceCreateConfirmDontAskAgain}** turns the question off for good on this device. If something is missing on the invoice, it still asks.',
        },
      ],
    },
    'documents-tabs': {
      title: 'Which document is in which tab',
      search:
        'tabs lists estimate quote offer work report job sub work subcontractor invoice credit note receipt cash paid rental car replacement car rental agreement where do i find tab missing not visible',
      content: [
        {
          text: 'Each kind of document has its own tab at the top of the window. Each row shows the date, customer, vehicle and status, and what you can do next.',
        },
        {
          facts: [
            [
              '{kostenvoranschlaege}',
              'Non-binding quotes, for hail and parking damage alike. Once accepted, an estimate becomes a report.',
            ],
            [
              '{arbeitsrapporte}',
              'The repairs. To see only hail or only parking damage, use **{typ}** in the filter {icon:filter}.',
            ],
            ['{subArbeit}', 'Jobs you have given to a subcontractor or received from a principal.'],
            [
              '{rechnungen}',
              'Invoices and credit notes or cancellation invoices, in a table of their own with amounts and due dates.',
            ],
            [
              '{tabQuittungen}',
              'Jobs that were paid on the spot. A receipt replaces the invoice; a job never has both.',
            ],
            ['{tabMietvertraege}', 'Agreements for replacement cars.'],
          ],
        },
        {
          warning:
            'If a tab is missing, it is turned off. **{tabMietvertraege}** only exists in countries with rental agreements, and only once you turn it on in _{settings} › {settings.nav.mietfahrzeug}_. **{subArbeit}** needs the **{subcontractorEnabledLabel}** in _{settings} › {settings.nav.team}_.',
        },
      ],
    },
    'documents-search': {
      title: 'Searching, filtering and sorting documents',
      search:
        'search find search everywhere global search ctrl+k magnifier licence plate number plate registration vin chassis customer name number filter reset status type hail parking manual category insurer sub company sort order date amount discount insurance amount job gone disappeared not found',
      content: [
        {
          text: 'Type what you know about the car or the customer into the search field above the list. Part of it is enough, and the order of the words does not matter.',
        },
        { heading: 'Search field of the list' },
        {
          text: 'In the tabs {kostenvoranschlaege}, {arbeitsrapporte} and {subArbeit} it finds the document number, customer, company, licence plate, VIN, make, model, insurer, order number and technician. Spaces and hyphens do not matter. If a car was found by its VIN, the row shows the last six characters. {new:4.27}',
        },
        {
          text: 'In the other tabs it searches the number, customer, vehicle and report number. If there is nothing here, the list names the tabs where there is.',
        },
        { heading: '{globalSearchTitle}' },
        {
          text: 'The magnifier {icon:search} in the header or [{globalSearchKeys}] searches jobs, invoices, receipts, rental agreements and customers all at once. Choose with [↓] and [↑], open with [Enter], close with [Esc]. A document appears highlighted in its tab, a customer in the address book. {new:4.27}',
        },
        { heading: '{listFilters}' },
        {
          text: 'The statuses are buttons above the list; all other filters are behind {icon:filter}. When a filter is on, **{zuruecksetzen}** shows everything again.',
        },
        {
          facts: [
            [
              '{status}',
              'Each tab has its own. The figure tells you how many documents there are. The single statuses of an invoice are behind {icon:filter}.',
            ],
            ['{typ}: {arbeitsrapporte}', '{hagelschaden} or {parkBadge}.'],
            [
              '{typ}: {rechnungen}',
              '{hagelschaden}, {parkBadge}, {invoiceTypeMix}, {invoiceTypeManual}, {gutschrift} and your own categories.',
            ],
            ['{versicherung}', 'All insurers in the list.'],
            ['{subFirma}', 'Only in {subArbeit}.'],
            [
              '{subStateFilterLabel}',
              'Only in {subArbeit}: how far the work and its payment have got.',
            ],
            ['{kunde}', 'You get suggestions as you type.'],
          ],
        },
        { heading: 'Order' },
        {
          text: 'Click a column title: **{kunde}**, **{versicherung}**, **{betrag}** or **{datum}**. A second click reverses the order. Invoices are sorted by **{invoiceTableNr}** or **{datum}**, newest first. The device remembers your choice. On smaller screens, choose the order of the jobs under {icon:menu} above the list.',
        },
        {
          note: 'There is no such menu on a phone. Everything in it is behind {icon:filter} there.',
        },
        { heading: 'Amount for the customer or the insurer' },
        {
          text: 'Under {icon:menu} above the list, set the **{betrag}** to **{variantKunde}** or **{variantVersicherung}**. The insurer sees the total without the customer discount; it is then shown in blue. Nothing is saved or recalculated. Small rounding differences are possible, and the list is still sorted by the amount for the customer. {new:4.27}',
        },
        { heading: 'Date of a report' },
        {
          text: 'The row shows the day on which the report was last set to **{statusInArbeit}** or **{statusErledigt}**. This keeps current work at the top. The repair date and the invoice date stay as they are.',
        },
      ],
    },
    'documents-badges': {
      title: 'What the marks of a row mean',
      search:
        'marks badges labels colours billed not billed receipted overdue red green orange yellow draft version v2 v3 changed after sending padlock locked sub open sub-in direct technicians paperclip attachments replacement car credit note cancellation invoice partially paid what does this label mean',
      content: [
        {
          text: 'The marks show you where a job stands. If a mark is coloured, there is something for you to do.',
        },
        {
          facts: [
            [
              'Circle before the row',
              'The status. Click it to choose another one. Green means finished.',
            ],
            ['Small icons', 'Further documents of the job. Click one to open it.'],
            [
              'Word before the amount',
              'The most important mark. If there are more, you see a figure such as +2; click it to see them all.',
            ],
          ],
        },
        { note: 'On a phone, the word and the icons are below the job.' },
        { heading: 'Words on a job' },
        {
          marks: {
            billed: 'There is an invoice. Click to go to it.',
            billOverdue: 'The invoice is overdue.',
            unbilled: 'The work was finished some days ago, but nobody has billed it.',
            receipted: 'Paid on the spot. Click to go to the receipt.',
            billedElsewhere: 'Billed outside Zelvano.',
            direct: 'The invoice is split between the insurer and the customer.',
            subOpen:
              'A subcontractor has the job. It is {subStateZugewiesen}, {subStateInArbeit}, {subStateOffen} (the work is back, you still owe the money) or {subStateBezahlt}. {new:4.27}',
            subOutdated: 'The subcontractor still has the figures from before a change.',
            received: 'The job came from a principal.',
            technicians: 'How many technicians work on it. Point at it to see their names.',
            version: 'Edited later, but nobody had received the document before.',
            versionSent: 'Edited after it was sent, approved or billed. The mark tells you which.',
            photosMissing: 'Photos are missing after a restore.',
          },
        },
        { heading: 'Icons on a job' },
        {
          legend: {
            rental: 'There is a rental agreement for a replacement car.',
            mailSent: 'Sent by e-mail. Point at it to see the day and the recipient.',
            sign: 'The customer has assigned their claim to you.',
            insurance: 'The customer has approved the job.',
            protocolSigned: 'The customer has signed the acceptance form.',
            report: 'How many documents are attached.',
          },
        },
        { heading: 'Marks on an invoice' },
        {
          marks: {
            draft: 'It has no number yet. It gets one when you issue it.',
            partlyPaid: 'Part of it is paid, the rest is still open.',
            overpaid: 'More money came in than you asked for.',
            settled: 'The open balance has been written off.',
            paid: 'The padlock means that the status can no longer change. To correct the invoice, use a credit note or cancel it.',
          },
        },
        {
          note: 'Credit notes, called cancellation invoices in EU countries, have red amounts. The arrow in their row takes you to the invoice.',
        },
        {
          warning:
            '{mark:versionSent} means that the customer or the insurer has a different version from yours. Read the **{historie}** before you send the document again.',
        },
      ],
    },
    'documents-batch': {
      title: 'Working on several documents at once',
      search:
        'several select select all tick box selection batch bulk together combined invoice bulk e-mail several pdf download delete many at once mark as paid',
      content: [
        {
          text: 'Tick the documents. What you then choose at the bottom of the screen applies to all of them.',
        },
        {
          steps: [
            'Tick the box on the left of each row. The box at the top of the list selects all the rows you see.',
            'A dark bar appears at the bottom. It shows how many documents are selected and what they add up to.',
            'In the bar, click what you want to do with them. A message tells you when it is done.',
          ],
        },
        {
          note: 'On a phone, press and hold the first row, then tap the others. This works for jobs, not for invoices.',
        },
        {
          facts: [
            ['{downloadPDF}', 'A separate PDF for each document.'],
            [
              '{emailSenden}',
              'One e-mail with all the documents. They must be for the same customer, and there can be no more than ten.',
            ],
            ['{batchInvoiceTooltip}', 'One invoice for several jobs of the same customer.'],
            ['{techJobsMarkPaid}', 'For invoices: the whole open amount came in today.'],
            [
              '{delete}',
              'Removes new documents and archives the others. Invoices the customer already has stay.',
            ],
          ],
        },
        {
          tip: 'For a combined invoice, first choose the customer in the filter {icon:filter}. The box at the top of the list then selects only their jobs.',
        },
        {
          warning:
            'Zelvano asks only once before it deletes them all. Check the number and the names in the question. Documents that a new search has hidden stay selected; the bar tells you how many there are.',
        },
      ],
    },
    'documents-archive': {
      title: 'Deleting, archiving and restoring',
      search:
        'delete a job delete a report archive archived restore bring back bin trash cancel cancelled deleted by mistake document gone disappeared job missing undo keep records for good',
      content: [
        {
          text: 'You can only delete for good what nobody else has received. Everything else goes to the archive, and you can bring it back from there.',
        },
        {
          facts: [
            [
              'New job',
              'If it is {statusEntwurf} or {statusNeu} and was never sent or billed, **{delete}** removes it for good.',
            ],
            [
              'Any other job',
              'Whether sent, accepted or billed: **{delete}** moves it to the archive. It only disappears from the list.',
            ],
            [
              'Invoice',
              'If the customer has it, you cancel it with a reason instead of deleting it. A cancelled invoice does not come back; a replacement invoice takes its place.',
            ],
            [
              'Status {statusStorniert}',
              'Zelvano asks for a reason, or just for a yes if it is a draft. You cannot undo this in the status field, but **{wiederherstellen}** can.',
            ],
          ],
        },
        { heading: 'Bringing a document back' },
        {
          steps: [
            'Open {icon:menu} above the list, or {icon:filter} on a phone, and choose **{archiviertAnzeigen}**. In the tab {rechnungen} it is called **{storniertAnzeigen}**.',
            'Look for the document at the end of the list. It is grey.',
            'In its menu {icon:menu}, choose **{wiederherstellen}** {icon:restore}. It is back among the others. Cancelled invoices do not have this entry.',
          ],
        },
        {
          tip: 'Is a document missing? Show the archived ones first, then click **{zuruecksetzen}** if a filter is still on.',
        },
        {
          warning:
            'If you delete an archived document once more, it is gone with its photos and attachments. Zelvano asks first. The log keeps a record that the document existed and who deleted it, so that customers and the tax office can still follow the numbering.',
        },
      ],
    },
  },
})
