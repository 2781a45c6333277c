/*
 * Provides the English help for the documents around a job other than its ordinary invoice:
 * receipts, rental agreements, acceptance forms, the ZIP package of a job and the handover to
 * another workshop. As in the other help sections, one literal is passed through translateSection
 * against the German type and exported. The articles on rentals build on one another: the first
 * explains the agreement, the second when its cost joins an invoice or receipt, and a link leads
 * on to the insurance section for split invoices.
 */
import { translateSection } from '../articleTexts'
import type { moredocs as german } from '../de/moredocs'

/**
 * Key prefixes here are mixed ('invoices-', 'mietvertrag-', 'documents-', 'moredocs-'), so a
 * prefix does not tell which section holds an article. The link {article:insurance-abtretung}
 * points to a key in the insurance section, and that article repeats the condition that a rental
 * needs an end date or a recorded return, so both texts must change together. Backticks matter
 * around `{fahrzeug}`, `{vertrag}` and `{tage}`: there the sentence is about the placeholder
 * itself, whereas the invoices section uses {fahrzeug} without backticks as a label. The marks and
 * legend blocks are keyed objects, not pairs, so their keys, such as rentalOverdue, are
 * identifiers and must not be translated.
 */
export const moredocs = translateSection<typeof german>()({
  title: 'Further documents',
  articles: {
    'invoices-quittung': {
      title: 'Issuing a receipt when the customer pays at once',
      search:
        'receipt proof of payment cash card payment twint transfer paid at once pays on collection amount received receipted signature instead of invoice send receipt cancel receipt receipt wrong',
      content: [
        {
          text: 'The receipt is the proof that the customer has paid when collecting the car. A job gets an invoice or a receipt, never both.',
        },
        {
          steps: [
            'In the tab **{arbeitsrapporte}**, open the menu {icon:menu} of a report with the status **{statusErledigt}** and choose **{quittungSubmenuLabel}**.',
            'Choose **{receiptModalMethodLabel}** and **{receiptModalPaymentDateLabel}**. The amount comes from the report.',
            'Have the customer sign if you like.',
            'Click **{receiptModalConfirm}**. The PDF appears, and the receipt stands in the tab **{tabQuittungen}**.',
          ],
        },
        {
          text: 'You can choose {paymentMethodCash}, {paymentMethodCard}, {paymentMethodTransfer} and {paymentMethodOther}, in Switzerland also {paymentMethodTwint}.',
        },
        { heading: 'Number, filing and signature' },
        {
          list: [
            'Receipts have numbers of their own, for example {figure:receiptNumber}.',
            'The PDF lies in the work folder below the year in _{figure:receiptsFolder}_. Each receipt has its own folder there.',
            'The report carries the mark {mark:receipted} and is closed with it. A click on the mark leads to the receipt.',
            'You enter your own signature once in _{settings} › {settings.nav.dokumente} › {receiptOperatorSignatureTitle}_. It stands on every new receipt.',
          ],
        },
        { heading: 'Viewing and sending' },
        {
          text: 'A click on the row shows the receipt {icon:preview}. On the right of it you send it by e-mail {icon:mail} or print it. **{download}** and **{historie}** are in the menu {icon:menu}.',
        },
        {
          text: 'The e-mail offers the report and the rental agreement as further attachments if there are any. Tick what should go along; the receipt is always included. {new:4.27}',
        },
        { heading: 'Cancelling a receipt' },
        {
          text: 'In the menu {icon:menu} of the receipt, choose **{stornieren}** and give the reason. The job is then **{statusErledigt}** again, and you can issue a new receipt. The old one stays in the list in grey and keeps its PDF.',
        },
      ],
    },
    'invoices-mietvertrag': {
      title: 'Renting a courtesy car to the customer',
      search:
        'rental agreement rental car courtesy car replacement car loan car lend a car rent out fleet daily rate excess liability new driver calendar rental period end date open return bring back pick-up time overdue free of charge rental terms placeholders signature reissue typing error cancel rental agreement',
      content: [
        {
          text: 'The customer signs the rental agreement on the screen, and you bill the rental once the car is back. This exists in these countries: {region.switzerland}, {region.germany}, {region.austria}, {region.belgium} and {region.netherlands}. {new:4.26}',
        },
        {
          steps: [
            'In _{settings} › {settings.nav.mietfahrzeug}_, switch on **{mietfahrzeugEnableTitle}** at the very top, enter your cars below it and save.',
            'In the menu {icon:menu} of an estimate or report, choose **{rentalSubmenuLabel}** and have the customer sign.',
            'Once the car is back, click {icon:rental} **{rentalRecordReturn}** on the agreement in the tab **{tabMietvertraege}**. Enter the day on which it really came.',
            'Click {icon:invoice} **{rentalCreateInvoiceAction}** there and issue the invoice. The column **{rentalInvoicedBadge}** then shows its number.',
          ],
        },
        {
          note: 'The row shows what is due next: {icon:rental} for an overdue car, {icon:invoice} for a returned one. Otherwise you find both in the menu {icon:menu}.',
        },
        { heading: 'What you define in the settings' },
        {
          list: [
            '**{mietfahrzeugFleetTitle}**: make, model, licence plate and daily rate. The daily rate includes VAT.',
            '**{mietfahrzeugExcessTitle}**: what the renter pays after a damage, for {mietfahrzeugExcessHaftpflicht}, {mietfahrzeugExcessNeulenker}, {mietfahrzeugExcessUnder25} and {mietfahrzeugExcessVollkasko}. Empty fields are not in the agreement.',
            '**{mietfahrzeugIncludedTitle}**: what the rental price covers.',
            '**{mietfahrzeugTermsTitle}**: the text on every agreement. You can change it in a single agreement.',
            '**{mietfahrzeugInvoiceTextTitle}**: Zelvano fills in `{fahrzeug}`, `{vertrag}` and `{tage}` by itself.',
            '**{mietfahrzeugEmailTextTitle}**: with `{nummer}` and `{datum}`. If Zelvano adds your signature, leave out the closing words; they would stand there twice. {new:4.27}',
          ],
        },
        { heading: 'Rental period and price' },
        {
          list: [
            'A car that is free is already chosen.',
            'Only the start date is required. Without an end date the rental is open-ended.',
            'You can leave the pick-up and return times empty. If the car comes back on the same day, Zelvano proposes its return one hour after the pick-up.',
            'In the calendar, first choose **{rentalSelectStartHint}** or **{rentalSelectEndHint}**, then the day. The rental period appears in colour.',
            'Net, VAT and total are worked out at the bottom as you go. The first and the last day both count.',
            'You can change the daily rate for this agreement. With **{rentalKostenlosLabel}** there is no daily rate, no amount and no invoice.',
          ],
        },
        {
          warning:
            'Red days in the calendar are rented out already. Zelvano warns you but does not stop you: choose another car, or two customers will wait for the same one.',
        },
        { heading: 'What the status says' },
        {
          marks: {
            rentalPlanned: 'The rental has not begun yet.',
            rentalRunning: 'The customer has the car.',
            rentalOverdue: 'The end date has passed, and nobody has recorded the return.',
            rentalReturned: 'The car is back.',
            cancelled: 'The agreement no longer counts. The reason is in the **{historie}**.',
          },
        },
        { heading: 'Finding, correcting and cancelling agreements' },
        {
          list: [
            'All agreements are in the tab **{tabMietvertraege}**. From the job, the car {icon:rental} in its row leads there.',
            'Their numbers look like this: {figure:rentalNumber}. The PDF lies in the work folder below the year in _{figure:rentalsFolder}_.',
            'You mend typing errors in the menu with {icon:correct} **{rentalEditSubmenuLabel}**. Number and signature stay.',
            'If something else was agreed, choose **{rentalReissueAction}**. The new agreement has a new number, and the customer signs once more.',
            'You can cancel a billed agreement only after you have cancelled its invoice or receipt.',
          ],
        },
        {
          tip: 'If the rental was open-ended, settle it through the invoice: it counts the days up to the recorded return. Do not add an end date to the signed agreement. It then stays as the customer signed it.',
        },
        {
          warning:
            'If a parking damage job already contains a surcharge for a courtesy car, the rental invoice points it out. Remove one of the two, or the customer pays for the car twice.',
        },
        {
          text: 'If an insurer pays, the rental goes on the split invoice. How to do that is told under "{article:insurance-abtretung}". {new:4.27}',
        },
      ],
    },
    'mietvertrag-autobill': {
      title: 'When the rental goes on the invoice by itself',
      search:
        'bill courtesy car automatically rental car on invoice rental agreement payment method invoice to renter invoice to insurer cash free of charge end date rental missing on invoice rental billed twice billed by mistake replacement invoice receipt with rental car collective invoice older version devices',
      content: [
        {
          text: 'The **{rentalModalPayment}** in the rental agreement decides whether the rental goes on the next invoice or receipt of the job.',
        },
        {
          facts: [
            [
              '{rentalPaymentInvoiceRenter}, {rentalPaymentInvoiceInsurance}',
              'The rental is added by itself as soon as the agreement has an end date or the car is back.',
            ],
            [
              '{rentalPaymentCash}, {rentalPaymentOther}, {rentalKostenlosLabel}',
              'The rental is never added by itself.',
            ],
          ],
        },
        {
          list: [
            'A rental that is only **{rentalStatusPlanned}** is billed too. If it does not take place, cancel the agreement before.',
            'Without an end date the rental is left out until you record the return in the menu of the agreement: **{rentalRecordReturn}**. Then the days up to it count.',
            'With **{rentalCreateInvoiceAction}** on the agreement you bill the rental on its own. This works with every payment method.',
          ],
        },
        {
          tip: 'If a rental is missing on the invoice, Zelvano tells you right after issuing it which one, and why. This also goes for collective invoices and for a second rental agreement: bill these one by one.',
        },
        { heading: 'The rental is on the invoice by mistake' },
        {
          steps: [
            'Cancel the invoice, and untick **{ersatzrechnungErstellen}** as you do so.',
            'Choose another **{rentalModalPayment}** in the rental agreement, for example **{rentalPaymentCash}**.',
            'Create the invoice again. The rental is no longer on it.',
          ],
        },
        {
          warning:
            'A replacement invoice takes over the rental of the cancelled invoice, but only once. So with **{ersatzrechnungErstellen}** ticked it would be there again.',
        },
        { heading: 'On the receipt' },
        {
          text: 'The same rules apply to receipts. Before signing, the customer sees three amounts: the job, the rental and both together.',
        },
        {
          note: 'A rental paid in this way stands among the receipts in the files for your bookkeeper. It is missing in the revenue of the analytics, since only invoices count there.',
        },
        {
          warning:
            'Switch on rental agreements only once all your devices have the new version. Older versions recalculate such an invoice without the rental, and the amount is then wrong.',
        },
      ],
    },
    'documents-abnahme': {
      title: 'Having the customer confirm that the car was handed back',
      search:
        'acceptance form acceptance protocol handover hand back car collect vehicle odometer mileage fuel level defect defects reservation complaint warranty checklist signature customer workshop finished',
      content: [
        {
          text: 'In the acceptance form the customer confirms having taken over the finished car. It belongs to the report and has no number of its own. It exists in these countries: {region.switzerland}, {region.germany}, {region.austria} and {region.australia}.',
        },
        {
          legend: {
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: in the row or in the menu {icon:menu} of a finished work or parking damage report, even if it is billed already. Customer and car are filled in. You can change name and place.',
            edit: '**Details and signature**: odometer reading, fuel level and the signature on the device. Without it the field stays empty, and the customer signs on paper. Your stored signature is added by itself.',
            warning:
              '**Reservations**: if the customer is not satisfied, tick **{abnahmeWithReservationsToggle}** and write down the complaint. The declaration in the form is then worded differently. The statutory warranty stays in any case.',
            protocolSigned:
              '**Three ticks**: the repair is complete, remaining damage has been discussed, the car is clean. What is ticked stands in the PDF.',
            preview:
              '**{abnahmeSubmenuViewLabel}**: from here you print or send the form once more. After a question, **{abnahmeSubmenuResignLabel}** replaces it by a new one.',
          },
        },
        { note: 'The legal note at the end of the form follows your country.' },
      ],
    },
    'moredocs-jobpackage': {
      title: 'Passing on everything about a job in one file',
      search:
        'job package zip export everything together whole job documents file dossier insurer insurance lawyer legal case dispute court archive filing evidence readme photos attachments backup',
      content: [
        {
          text: 'In the menu {icon:menu} of the job, choose **{jobPackageExport}**. You get a ZIP file for the insurer, a legal case or your archive. Its name is made of the report number and the customer.',
        },
        { heading: 'What is in it' },
        {
          facts: [
            ['{rapport}', 'The report as a new PDF.'],
            [
              '{rechnung}',
              'The invoice that the job is on, with its credit notes or cancellation invoices. If it is split with an insurer, both parts.',
            ],
            ['{abtretungserklaerung}', 'With the signature of the customer, if there is one.'],
            ['`fotos/`', 'All photos of the job.'],
            ['`dokumente/`', 'The files that you attached.'],
            [
              '`backup/`',
              'The history, the log of all changes and a full backup of the data of the job.',
            ],
            [
              '`README.txt`',
              'The cover sheet: customer, car, licence plate, date, status and a list of the contents.',
            ],
          ],
        },
        { heading: 'If attachments are missing' },
        {
          text: 'The attachments come from the folder of the job. If it cannot be reached, or a file was moved, the package is made all the same. A message says how many attachments are missing. The `README.txt` says the same.',
        },
        {
          tip: 'Read the `README.txt` before you pass the package on. It is the proof of what is inside.',
        },
      ],
    },
    'moredocs-jobtransfer': {
      title: 'Handing a job over to another workshop, or sharing it',
      search:
        'hand over job handover share pass on give away other workshop partner colleague zvx file send import take over encrypt key shared received 50/50 get back undo handover undo sharing too much work',
      content: [
        {
          text: 'Send the job to the other workshop as a `.zvx` file. It becomes a job of its own there, with their number, letterhead and bank details. With a subcontractor, on the other hand, job and customer stay with you.',
        },
        {
          text: 'To do so, choose **{jobTransferExport}** in the menu {icon:menu} of an estimate or report. Decide on the **{jobTransferModeTitle}** and click **{emailSenden}** or **{download}**.',
        },
        { heading: 'Hand over or share' },
        {
          facts: [
            [
              '{jobTransferModeFull}',
              'The other workshop does and bills everything. Your job gets the status **{statusUebergeben}** and stands in the list in violet. You can only view and archive it. It no longer counts towards revenue or the pay of technicians.',
            ],
            [
              '{jobTransferModeShared}',
              'Both work on the car, and each bills its part. Your job stays active and carries the mark {mark:shared}.',
            ],
          ],
        },
        {
          warning:
            'Bill your part of a shared job with **{manualInvoiceCreate}** in the tab **{rechnungen}**. **{createInvoice}** on the job charges the customer the full amount.',
        },
        { heading: 'What goes along and what stays' },
        {
          facts: [
            ['Goes along', 'Customer, car, damage, prices and photos.'],
            [
              'Stays with you',
              'Signatures, acceptance form, invoices, attached documents, rental agreements and internal notes.',
            ],
          ],
        },
        {
          warning:
            'While **{direktVersicherung}** is running for the job, you can neither hand it over nor share it. Reset it first. After a handover or sharing it is no longer available for this job.',
        },
        { heading: 'Encrypting the file' },
        {
          text: '**{jobTransferEncrypt}** is off at first. If you switch it on, a key is made. **{jobTransferKeyByEmail}** sends it in an e-mail of its own, so that not both fall into the wrong hands. Later you find it in the menu of the row under **{jobTransferShowKey}**.',
        },
        {
          warning:
            'Without encryption, anyone who has the file can read the name, address and damage of the customer. Zelvano asks once before sending it by e-mail, but not on **{download}**.',
        },
        { heading: 'Taking over a file' },
        {
          text: 'On a computer, a double-click on the file is enough. Or click {icon:backup} at the top of the window and choose **{jobTransferImportMenu}**. You see sender, customer, car and the number of photos. If the file is encrypted, enter the key.',
        },
        {
          text: 'Then choose what happens to the customer: link, create or leave out. If the same name is already in the address book, even "Mueller" for "Müller", Zelvano proposes to link. If it is only similar, it asks, and otherwise creates a new customer. The same e-mail address alone is never enough.',
        },
        {
          warning:
            'If the two workshops bill hail damage in different currencies, the file is refused. First bring the setting **{swissHailCurrencyLabel}** into line.',
        },
        {
          warning:
            'A file from another country is refused too, and so is one that was taken over already, or your own.',
        },
        { heading: 'Undoing a handover' },
        {
          text: '**{jobTransferRevert}** in the menu of the row releases the job again. The history notes it. **{jobTransferRevertShared}** removes the mark {mark:shared}.',
        },
        {
          warning:
            'Undo a handover only if the other workshop has not taken the job over. Otherwise the customer gets two invoices for the same repair.',
        },
      ],
    },
  },
})
