import { translateSection } from '../articleTexts'
import type { invoices as german } from '../de/invoices'

export const invoices = translateSection<typeof german>()({
  title: '{rechnungen}',
  articles: {
    'invoices-create': {
      title: 'Billing a job',
      search:
        'create invoice write invoice bill a job billing make invoice from report new invoice billing address amount net vat tax discount currency finished done green tick',
      content: [
        {
          text: 'Two clicks turn any finished job into an invoice. It takes everything over from the job.',
        },
        {
          steps: [
            'Open the tab **{arbeitsrapporte}** and point at the row of the job.',
            'Click {icon:invoice} **{createInvoice}**. If the job is not finished yet, the entry stands in the menu {icon:menu}.',
            'Confirm with **{invoiceCreateConfirmConfirm}**. If the invoice lacks something, the question names it and leads you there.',
            'The invoice appears with its number. **{emailSenden}** brings it to the customer. You now find it in the tab **{rechnungen}**, and the job is set to **{statusErledigt}**.',
          ],
        },
        {
          note: '**{invoiceCreateConfirmDontAskAgain}** switches the question off for good on this device.',
        },
        { heading: 'What the invoice takes from the job' },
        {
          facts: [
            ['{kunde}', 'The customer. If he has a {billingAddress} of his own, that one counts.'],
            ['{fahrzeug}', 'Make and model.'],
            ['{datum}', 'The repair date, else the date of the document, with the report number.'],
            ['{betrag}', 'The total after the discount as the net amount. Tax is added.'],
            [
              'Tax',
              'The rate in _{settings} › {settings.nav.finanzen}_. For customers abroad the right rules apply by themselves.',
            ],
            ['{currency}', 'The currency of the job.'],
          ],
        },
        {
          tip: 'The invoice stays linked to the job. If you change a price there, it follows as long as it is not locked. The mark {mark:billed} in the row of the job leads to it.',
        },
      ],
    },
    'invoices-batch': {
      title: 'Putting several jobs on one invoice',
      search:
        'combined invoice several jobs one invoice bill together merge three cars monthly invoice fleet company same customer principal sub invoice completion report mixed currencies',
      content: [
        {
          text: 'Tick all jobs of a customer and make one combined invoice of them.',
        },
        {
          steps: [
            'In the tab **{arbeitsrapporte}**, tick the box at the left of at least two jobs of the same customer.',
            'In the dark bar at the bottom, click {icon:invoice} **{batchInvoiceTooltip}**. The figure tells how many they are.',
            'The invoice appears: one number, and for each job a line with date, vehicle, report number and amount, the newest first.',
          ],
        },
        { heading: 'What may share an invoice' },
        {
          facts: [
            ['The same customer', 'Else no invoice is made, and a message says why.'],
            ['Not billed yet', 'None of the jobs stands on an invoice or a receipt already.'],
            ['One currency', 'All jobs are billed in the same currency.'],
          ],
        },
        {
          tip: 'It does not matter which subcontractor did the work. Only the customer must be the same.',
        },
        { heading: 'If you work for a principal' },
        {
          text: 'Jobs of the same principal go on one invoice to him in the same way. Each line names the amount that you agreed with him. Completion reports that he does not have yet go along with the invoice, one file for each job. Jobs of different principals cannot be mixed.',
        },
        {
          warning:
            'Zelvano refuses jobs in different currencies and names the currencies. Make an invoice for each of them.',
        },
      ],
    },
    'invoices-manual': {
      title: 'Writing an invoice without a job',
      search:
        'manual invoice free invoice invoice without job by hand sell tools service pass on costs item line quantity unit price category label colour type hail parking damage intro text closing text euro francs qr payment slip edit',
      content: [
        {
          text: 'For tools, services or costs that you pass on, write the invoice by hand. To do so, click **{manualInvoiceCreate}** at the top right of the tab **{rechnungen}**.',
        },
        {
          steps: [
            'Type the name of the customer. If he stands in the address book, choose him; else enter his address. Companies abroad also need their VAT number.',
            'Write the items: **{manualInvoiceColBeschreibung}**, **{manualInvoiceColDatum}**, **{manualInvoiceColMenge}** and **{manualInvoiceColPreis}**. The total is worked out by itself; [Enter] begins the next line.',
            'Check **{rechnungsdatum}** and **{manualInvoiceCurrency}**. The currency of your country is chosen; for customers abroad you can change it. It stands in the list, on the PDF and in the files for your accountant.',
            'Give the invoice a **{invoiceCategoryLabel}** if you want to mark it in colour in the list. {new:4.27}',
            'Choose the **{manualInvoiceDamageTypeLabel}** if the invoice is about {invoiceDamageTypeHagel} or {invoiceDamageTypePark}. {new:4.27}',
            'Change **{manualInvoiceIntroText}** and **{manualInvoiceClosingText}** if the usual ones do not fit. The closing text stands below the totals.',
            'Click **{manualInvoiceSubmit}**. The invoice has its number at once and stands highlighted in the list.',
          ],
        },
        { heading: 'Category and type' },
        {
          facts: [
            [
              '{invoiceCategoryLabel}',
              'A name of your own choice. It only stands in the list of invoices, never on the PDF and never in the analytics.',
            ],
            [
              'Managing categories',
              'In _{settings} › {settings.nav.dokumente} › {invoiceCategoryManageTitle}_. New names count for old invoices too. Deleted categories stay on them.',
            ],
            ['{manualInvoiceDamageTypeLabel}', 'The filter of the list finds the invoice by it.'],
            [
              'Type on the PDF',
              'It only stands there if you switch on **{invoiceShowDamageTypeLabel}** in _{settings} › {settings.nav.dokumente}_.',
            ],
            [
              'Changing them later',
              'At any time in the menu {icon:menu} with **{invoiceCategoryTypeChangeTitle}**, also after sending or payment. A new type only stands on PDFs that are made from then on.',
            ],
          ],
        },
        {
          tip: 'The number comes from the same gap-free sequence as for all invoices, and the same tax rules apply. In Switzerland the QR payment part is added if you have an IBAN from Switzerland or Liechtenstein; with any other IBAN it is missing.',
        },
        {
          warning:
            'The invoice can only be changed while it is **{statusRechnungErstellt}**, with **{bearbeiten}** in the menu {icon:menu}. After the first sending it is locked. Mistakes are then corrected by a credit note or a cancellation.',
        },
      ],
    },
    'invoices-status': {
      title: 'What the status of an invoice says',
      search:
        'status invoice created sent delivered paid partly paid partially paid part payment payment reminder 1st reminder 2nd reminder dunning level overdue settled written off cancelled course where is the invoice',
      content: [
        {
          text: 'The status tells where the invoice stands: still with you, with the customer, or paid. Click it to choose another one.',
        },
        {
          invoiceFlow: {
            created: '{statusRechnungErstellt}',
            delivered: '{statusRechnungZugestellt}',
            paid: '{statusRechnungBezahlt}',
            dunning: '{statusZahlungserinnerung}',
            cancelled: '{statusStorniert}',
            caption: 'The course of an invoice',
          },
        },
        {
          facts: [
            [
              '{statusRechnungErstellt}',
              'It has its number, the customer does not have it yet. Only now can it be changed freely everywhere.',
            ],
            [
              '{statusRechnungZugestellt}',
              'The customer has it. Zelvano sets this by itself once the e-mail is out. If you printed the invoice, choose it by hand.',
            ],
            ['{partiallyPaidBadge}', 'Less money came in than was asked for. The rest stays open.'],
            ['{statusRechnungBezahlt}', 'You have confirmed the payment.'],
            [
              '{statusZahlungserinnerung}, {status1Mahnung}, {status2Mahnung}',
              'The three levels if the customer does not pay. Once the time is over, date and amount also stand in red in the list.',
            ],
            [
              '{settledBadge}',
              'The open rest is written off. Nothing is open any more, the case is closed.',
            ],
            [
              '{statusStorniert}',
              'It no longer counts, and the reason is on record. The row stays in the list in grey.',
            ],
          ],
        },
      ],
    },
    'invoices-draft-issue': {
      title: 'How invoice numbers stay without gaps',
      search:
        'invoice number numbering sequence gap gap-free consecutive missing number free number duplicate number draft issue delete invoice two devices offline without internet german vat act tax office tax audit',
      content: [
        {
          text: 'Each invoice gets its number when it is created, and no number goes to two customers. Zelvano looks it up in the work folder and enters it there, so that no other device gives it out.',
        },
        { heading: 'Draft' },
        {
          text: 'Only if issuing was refused or interrupted, a {mark:draft} without a number is left. Click **{issueInvoiceButton}** in its row, then it gets one.',
        },
        { heading: 'Deleting an invoice' },
        {
          text: 'You may delete an invoice that was never sent. Its number becomes free. If it was the last one, Zelvano counts back, on your other devices too. If it lay in between, it is offered for the next invoice.',
        },
        {
          text: 'Cancelled invoices give their number back when they are deleted as well. If the customer already had the invoice, Zelvano warns you first. Cancelled credit notes keep their number.',
        },
        { heading: 'Closing a gap' },
        {
          text: 'If a number is free, the next invoice asks about it: take the free number, which is recommended, or the next one. **{gapFillNeverAgain}** ends the question for this number.',
        },
        {
          text: 'Older gaps are only offered if you switch on **{offerExistingInvoiceGapsLabel}** in _{settings} › {settings.nav.dokumente}_. It is off because a customer could already have such a number.',
        },
        { heading: 'Without a connection and with several devices' },
        {
          text: 'Invoices can be made without the internet. If several devices work together, it is best to issue while connected. Should a number occur twice all the same, it stands in red above the list of invoices. **{duplicateAssignNewNumber}** mends it; if both are with their customers already, use **{duplicateResolveStorno}**.',
        },
        {
          warning:
            'In Germany, Austria and the other EU countries the sequence must have no gaps (in Germany by the VAT act, UStG). If there are newer numbers, an invoice cannot be deleted there. Zelvano offers to cancel it.',
        },
      ],
    },
    'invoices-regions': {
      title: 'How long an invoice can be changed',
      search:
        'change invoice edit invoice correct invoice wrong invoice wrong amount locked padlock lock switzerland germany austria australia eu country region wrong licence plate cancel & edit',
      content: [
        {
          text: 'That depends on the country and on the status. Change the amount in the job and save: Zelvano asks you and then brings the invoice up to date.',
        },
        {
          facts: [
            [
              'Switzerland, Australia',
              '**{statusRechnungErstellt}**: can be changed freely. From **{statusRechnungZugestellt}** on and at each dunning level: can be changed if you confirm the question. The version that the customer has stays in the **{historie}**.',
            ],
            [
              'Germany, Austria and the rest of the EU',
              '**{statusRechnungErstellt}**: can be changed if you confirm the question. From **{statusRechnungZugestellt}** on and at each dunning level: only by cancelling it and issuing a new one.',
            ],
            [
              'Everywhere',
              '**{statusRechnungBezahlt}**: locked. Mistakes are corrected by a credit note or a cancellation.',
            ],
          ],
        },
        {
          text: 'The padlock {icon:lock} at the status shows that the invoice is locked. Open its job, and it offers **{stornierenUndBearbeiten}**: the invoice is cancelled, and saving the job makes the right one.',
        },
        {
          tip: 'If the customer has a wrong invoice, "{article:invoices-cancel}" helps. If only an amount was too high, "{article:invoices-credit}" is enough.',
        },
        { heading: 'What is still possible with a locked invoice' },
        {
          text: 'Technician, note, vehicle details, job number and date can still be changed in the job, prices and amounts cannot. The invoice stays as it is, even if you print it again. If it shows a wrong licence plate, the only way is to cancel it and issue a new one.',
        },
      ],
    },
    'invoices-credit': {
      title: 'Issuing a credit note',
      search:
        'credit note cancellation invoice partial credit overcharged amount too high wrong invoice customer complains discount afterwards money back refund correction',
      content: [
        {
          text: 'With a credit note you take back an invoice that the customer already has, as a whole or in part. In Germany, Austria and the rest of the EU it is called a cancellation invoice.',
        },
        {
          text: 'In the menu {icon:menu} of the invoice choose **{gutschriftErstellen}**, in the EU **{stornorechnungErstellen}**. This is possible once it was sent, paid or reminded of. A reason is required.',
        },
        {
          facts: [
            ['The whole amount', 'The invoice was wrong as a whole, or the work was not done.'],
            ['{teilgutschrift}', 'Only a part was too much. You enter the amount.'],
          ],
        },
        {
          text: 'The credit note is a document of its own with its own sequence of numbers. Prefix and next number stand in _{settings} › {settings.nav.dokumente} › {numberingSettings}_. You find the credit note in the tab **{rechnungen}**. An invoice that was credited as a whole stands there in grey; without **{storniertAnzeigen}** it is hidden.',
        },
        {
          tip: 'A draft without a number cannot be credited; issue it first. A credit note has no QR payment part.',
        },
      ],
    },
    'invoices-cancel': {
      title: 'Cancelling and replacing an invoice',
      search:
        'cancel cancellation void wrong invoice wrong customer billed twice take back invoice replacement invoice new invoice replace correct annul cannot delete invoice correct a sent invoice',
      content: [
        {
          text: 'An invoice that the customer already has is cancelled, not deleted. You may only delete what was never sent; in Germany, Austria and the rest of the EU not even that if there are newer numbers.',
        },
        { heading: 'How to do it' },
        {
          steps: [
            'In the menu {icon:menu} of the invoice choose **{cancelInvoiceAction}**.',
            'Write the reason, for example "wrong customer" or "billed twice".',
            'Leave **{ersatzrechnungErstellen}** ticked if the same jobs are to be billed anew. The new invoice can be changed again.',
            'Click **{confirmCancellation}**. The old invoice stands in the list in grey, and the new one has the next number.',
          ],
        },
        { heading: 'What counts then' },
        {
          facts: [
            ['Number', 'It stays with the cancelled invoice and is not given out again.'],
            [
              'PDF',
              'The invoice is first kept as the customer has it. You can download it again in the **{historie}**.',
            ],
            ['Job', 'It is free again and can be billed anew.'],
            [
              'Replacement invoice',
              'It has a new number. Both invoices name each other, and money that came in already counts for the new one.',
            ],
            [
              'List',
              'Cancelled invoices stand there in grey. **{storniertAnzeigen}** under {icon:menu} above the list hides and shows them.',
            ],
            ['{historie}', 'Reason, time and jobs are kept for ever.'],
          ],
        },
        {
          warning:
            'A cancellation cannot be undone. If only an amount was too high, a **{teilgutschrift}** is enough.',
        },
      ],
    },
    'invoices-copy': {
      title: 'Sending an invoice once more',
      search:
        'copy duplicate invoice lost send again once more second copy watermark stamp avoid double payment print copy e-mail copy download copy report copy',
      content: [
        {
          text: 'Send a copy. "{pdfKopieWatermark}" stands across it, so that nobody pays twice.',
        },
        {
          text: 'In the menu {icon:menu} of the invoice, **{kopieAction}** offers {drucken}, {emailAlsKopie} and {download}. This helps, for example, if',
        },
        {
          list: [
            'the customer has lost the invoice,',
            'the insurer pays and the customer gets the invoice for information.',
          ],
        },
        {
          tip: 'A copy changes neither the status nor the date of sending. Mistakes are corrected by a credit note or a cancellation.',
        },
        {
          warning:
            'Do not send a copy in place of the invoice. Its file name ends with "{kopieFilenameSuffix}", the subject begins with "{kopieEmailSubjectPrefix}", the **{historie}** lists it on its own, and it lacks the data of an e-invoice.',
        },
        { heading: 'Copies of estimates and reports {new:4.27}' },
        {
          text: 'Estimates, work reports and parking damage reports have the same menu **{kopieAction}**. If the job has a discount, you choose the version for the customer or for the insurer.',
        },
        {
          tip: 'A copy by e-mail does not count as delivery. The sign {icon:mailSent}, the date of sending and the mark {mark:versionSent} stay as they were.',
        },
      ],
    },
  },
})
