/*
 * Supplies the English help articles on the life of an invoice, from billing one or several jobs
 * through status, numbering and locking to credit notes, cancellation and copies. The text is
 * static data that goes through translateSection once, when the module loads, and leaves as one
 * exported section. Articles point to each other with tokens such as {article:invoices-cancel},
 * which contain the key of the target article. Several rules are told in more than one article, so
 * a change in how invoices behave usually touches several entries here.
 */
import { translateSection } from '../articleTexts'
import type { invoices as german } from '../de/invoices'

/**
 * Article keys double as link targets: 'invoices-regions' names 'invoices-cancel' and
 * 'invoices-credit' inside its tip, so renaming a key means changing that string too. The rule
 * that an unsent invoice cannot be deleted in the EU once newer numbers exist stands in both
 * 'invoices-draft-issue' and 'invoices-cancel'; keep the two in step. A facts entry is a pair,
 * first the term, then its explanation, and the term may hold several tokens, as with the three
 * reminder levels. In 'invoices-copy' the list finishes the sentence before it, so its two items
 * end in a comma and a full stop and cannot simply be swapped.
 */
export const invoices = translateSection<typeof german>()({
  title: '{rechnungen}',
  articles: {
    'invoices-create': {
      title: 'Billing a job',
      search:
        'create invoice write invoice bill a job billing make invoice from report new invoice billing address amount net vat tax discount currency finished done green tick',
      content: [
        {
          text: 'Two clicks turn any finished job into an invoice. It takes everything from the job.',
        },
        {
          steps: [
            'Open the tab **{arbeitsrapporte}** and point at the row of the job. On a phone, press and hold it.',
            'Click {icon:invoice} **{createInvoice}**. If the job is not finished yet, you find this in the menu {icon:menu}.',
            'Confirm with **{invoiceCreateConfirmConfirm}**. If something is missing on the invoice, Zelvano tells you what it is and takes you there.',
            'The invoice appears with its number. Send it to the customer with **{emailSenden}**. From now on it is in the tab **{rechnungen}**, and the job is set to **{statusErledigt}**.',
          ],
        },
        {
          note: '**{invoiceCreateConfirmDontAskAgain}** turns the question off for good on this device.',
        },
        { heading: 'What the invoice takes from the job' },
        {
          facts: [
            ['{kunde}', 'Name and address. A separate {billingAddress} comes first.'],
            ['{fahrzeug}', 'Make and model.'],
            [
              '{datum}',
              'The repair date, or else the date of the document, with the report number.',
            ],
            ['{betrag}', 'The total after the discount as the net amount. Tax is added.'],
            [
              'Tax',
              'The rate in _{settings} › {settings.nav.finanzen}_. For customers abroad, the right rules apply automatically.',
            ],
            ['{currency}', 'The currency of the job.'],
          ],
        },
        {
          tip: 'The invoice stays linked to the job. If you change a price there, the invoice follows as long as it is not locked. The mark {mark:billed} in the row of the job takes you to it.',
        },
      ],
    },
    'invoices-batch': {
      title: 'Putting several jobs on one invoice',
      search:
        'combined invoice several jobs one invoice bill together merge three cars monthly invoice fleet company same customer principal sub invoice completion report mixed currencies several cars',
      content: [
        {
          text: 'Tick all the jobs of a customer and turn them into one combined invoice.',
        },
        {
          steps: [
            'In the tab **{arbeitsrapporte}**, tick the box on the left of at least two jobs of the same customer. On a phone, press and hold the first row, then tap the others.',
            'In the dark bar at the bottom, click {icon:invoice} **{batchInvoiceTooltip}**. The figure shows how many there are.',
            'The invoice appears: one number, and a line for each job with its date, vehicle, report number and amount, newest first.',
          ],
        },
        { heading: 'What can share an invoice' },
        {
          facts: [
            ['The same customer', 'Otherwise there is no invoice, and a message tells you why.'],
            ['Not billed yet', 'None of the jobs is on an invoice or a receipt already.'],
            ['One currency', 'All jobs are billed in the same currency.'],
          ],
        },
        {
          tip: 'It does not matter which subcontractor did the work. Only the customer has to be the same.',
        },
        { heading: 'If you work for a principal' },
        {
          text: 'This is also how you put several jobs of one principal on an invoice to them. Each line shows the amount you agreed on. Completion reports they have not received yet go out with the invoice, one file for each job. You cannot mix the jobs of different principals.',
        },
        {
          warning:
            'Zelvano does not accept jobs in different currencies and tells you which they are. Create one invoice for each currency.',
        },
      ],
    },
    'invoices-manual': {
      title: 'Writing an invoice without a job',
      search:
        'manual invoice free invoice invoice without job by hand sell tools service pass on costs item line quantity unit price category label colour type hail parking damage intro text closing text euro francs qr payment slip edit',
      content: [
        {
          text: 'For tools, services or costs you pass on, write the invoice by hand. Click **{manualInvoiceCreate}** at the top right of the tab **{rechnungen}**.',
        },
        {
          steps: [
            'Type the name of the customer. If they are in the address book, choose them; if not, enter their address. For companies abroad, add their VAT number.',
            'Enter the items: **{manualInvoiceColBeschreibung}**, **{manualInvoiceColDatum}**, **{manualInvoiceColMenge}** and **{manualInvoiceColPreis}**. The total adds itself up; [Enter] starts the next line.',
            'Check the **{rechnungsdatum}** and the **{manualInvoiceCurrency}**. It is set to the currency of your country, and you can change it for customers abroad. It appears in the list, on the PDF and in the files for your accountant.',
            'To give the invoice a coloured mark in the list, open **{invoiceCategoryLabel}** and type a name. {new:4.27}',
            'If it is about a damage, set the **{manualInvoiceDamageTypeLabel}** beside it to {invoiceDamageTypeHagel} or {invoiceDamageTypePark}. {new:4.27}',
            'Change the **{manualInvoiceIntroText}** and the **{manualInvoiceClosingText}** if the usual ones do not fit. The closing text goes below the totals. If you clear a text, the invoice has none.',
            'Click **{manualInvoiceSubmit}**. The invoice has its number straight away and is highlighted in the list.',
          ],
        },
        { heading: 'Category and type' },
        {
          facts: [
            [
              '{invoiceCategoryLabel}',
              'A name you choose yourself. It only appears in the list of invoices, never on the PDF or in the analytics.',
            ],
            [
              'Managing categories',
              'In _{settings} › {settings.nav.dokumente} › {invoiceCategoryManageTitle}_. If you rename one, old invoices follow. If you delete one, it stays on them.',
            ],
            [
              '{manualInvoiceDamageTypeLabel}',
              'Lets you find the invoice with the filter of the list.',
            ],
            [
              'Type on the PDF',
              'Only if you turn on **{invoiceShowDamageTypeLabel}** in _{settings} › {settings.nav.dokumente}_.',
            ],
            [
              'Changing them later',
              'At any time with **{invoiceCategoryTypeChangeTitle}** in the menu {icon:menu}, even after sending or payment. A new type only appears on PDFs created from then on.',
            ],
          ],
        },
        {
          tip: 'The number comes from the same gap-free sequence as on all invoices, and the same tax rules apply. In Switzerland the QR payment part is added if you have a Swiss or Liechtenstein IBAN; with any other IBAN it is left out.',
        },
        {
          warning:
            'You can only change the invoice while it is **{statusRechnungErstellt}**, with **{bearbeiten}** in the menu {icon:menu}. Once sent, it is locked. To correct it, use a credit note or cancel it.',
        },
      ],
    },
    'invoices-status': {
      title: 'What the status of an invoice means',
      search:
        'status invoice created sent delivered paid partly paid partially paid part payment payment reminder 1st reminder 2nd reminder dunning level overdue settled written off cancelled course where is the invoice',
      content: [
        {
          text: 'The status shows where the invoice is: still with you, with the customer, or paid. Click it to choose another one.',
        },
        {
          invoiceFlow: {
            created: '{statusRechnungErstellt}',
            delivered: '{statusRechnungZugestellt}',
            paid: '{statusRechnungBezahlt}',
            dunning: '{statusZahlungserinnerung}',
            cancelled: '{statusStorniert}',
            caption: 'The life of an invoice',
          },
        },
        {
          facts: [
            [
              '{statusRechnungErstellt}',
              'It has its number, but the customer does not have it yet. This is the only time you can change it freely in every country.',
            ],
            [
              '{statusRechnungZugestellt}',
              'The customer has it. Zelvano sets this by itself as soon as the e-mail is out. If you printed the invoice, set it by hand.',
            ],
            ['{partiallyPaidBadge}', 'Less money came in than you asked for. The rest stays open.'],
            ['{statusRechnungBezahlt}', 'You have confirmed the payment.'],
            [
              '{statusZahlungserinnerung}, {status1Mahnung}, {status2Mahnung}',
              'The three levels if the customer does not pay. Once the invoice is overdue, its date and amount are also red in the list.',
            ],
            [
              '{settledBadge}',
              'The open balance has been written off. Nothing is owed any more, and the case is closed.',
            ],
            [
              '{statusStorniert}',
              'It no longer counts, and the reason is on record. The row stays in the list, in grey.',
            ],
          ],
        },
      ],
    },
    'invoices-draft-issue': {
      title: 'How invoice numbers stay free of gaps',
      search:
        'invoice number numbering sequence gap gap-free consecutive missing number free number duplicate number draft issue delete invoice two devices offline without internet german vat act tax office tax audit',
      content: [
        {
          text: 'Every invoice gets its number when you create it, and no number goes to two customers. Zelvano checks the work folder and enters the number there, so that no other device can give it out.',
        },
        { heading: 'Drafts' },
        {
          text: 'A {mark:draft} without a number is only left behind if issuing was refused or interrupted. Click **{issueInvoiceButton}** in its row to give it one.',
        },
        { heading: 'Deleting an invoice' },
        {
          text: 'You can delete an invoice that was never sent. Its number becomes free. If it was the last one, Zelvano counts back, on your other devices too. If it was in between, you are offered it for the next invoice.',
        },
        {
          text: 'Whatever the customer had or has paid stays stored under its number, even when cancelled. That includes everything that was sent, printed, downloaded or marked as delivered, copies too.',
        },
        { heading: 'Closing a gap' },
        {
          text: 'If a number is free, Zelvano asks you about it at the next invoice: take the free number, which is recommended, or the next one. **{gapFillNeverAgain}** stops the question for this number.',
        },
        {
          text: 'You are only offered older gaps if you turn on **{offerExistingInvoiceGapsLabel}** in _{settings} › {settings.nav.dokumente}_. It is off because a customer might already have such a number.',
        },
        { heading: 'Offline and with several devices' },
        {
          text: 'You can create invoices without internet. If several devices work together, it is best to issue them while connected. If a number does turn up twice, you see it in red above the list of invoices. **{duplicateAssignNewNumber}** puts it right; if both are with the customers already, use **{duplicateResolveStorno}**.',
        },
        {
          warning:
            'In Germany, Austria and the other EU countries, the sequence must have no gaps (in Germany under the VAT act, UStG). If there are newer numbers, you cannot delete an invoice there. Zelvano offers to cancel it instead.',
        },
      ],
    },
    'invoices-regions': {
      title: 'How long you can change an invoice',
      search:
        'change invoice edit invoice correct invoice wrong invoice wrong amount locked padlock lock switzerland germany austria australia eu country region wrong licence plate cancel & edit',
      content: [
        {
          text: 'That depends on your country and on the status. Change the amount in the job and save: Zelvano asks you first and then updates the invoice.',
        },
        {
          facts: [
            [
              'Switzerland, Australia',
              '**{statusRechnungErstellt}**: you can change it freely. From **{statusRechnungZugestellt}** on and at every reminder level: you can change it after confirming the question. The version the customer has stays in the **{historie}**.',
            ],
            [
              'Germany, Austria and the rest of the EU',
              '**{statusRechnungErstellt}**: you can change it after confirming the question. From **{statusRechnungZugestellt}** on and at every reminder level: you can only cancel it and issue a new one.',
            ],
            [
              'Everywhere',
              '**{statusRechnungBezahlt}**: locked. To correct it, use a credit note or cancel it.',
            ],
          ],
        },
        {
          text: 'The padlock {icon:lock} beside the status shows that the invoice is locked. When you open its job, you can choose **{stornierenUndBearbeiten}**: this cancels the invoice, and saving the job creates the right one.',
        },
        {
          tip: 'If the customer has a wrong invoice, see "{article:invoices-cancel}". If only an amount was too high, "{article:invoices-credit}" is enough.',
        },
        { heading: 'What you can still do when the invoice is locked' },
        {
          text: 'In the job you can still change the technician, the note, the vehicle details, the order number and the date, but not prices and amounts. The invoice stays as it is, even if you print it again. If it shows a wrong licence plate, you have to cancel it and issue a new one.',
        },
      ],
    },
    'invoices-credit': {
      title: 'Issuing a credit note',
      search:
        'credit note cancellation invoice partial credit overcharged amount too high wrong invoice customer complains discount afterwards money back refund correction',
      content: [
        {
          text: 'With a credit note you take back all or part of an invoice the customer already has. In Germany, Austria and the rest of the EU it is called a cancellation invoice.',
        },
        {
          text: 'In the menu {icon:menu} of the invoice, choose **{gutschriftErstellen}**, or **{stornorechnungErstellen}** in the EU. You can do this once the invoice was sent, paid or reminded. You have to give a reason.',
        },
        {
          facts: [
            ['The whole amount', 'The whole invoice was wrong, or the work was not done.'],
            ['{teilgutschrift}', 'Only part of it was too much. You enter the amount.'],
          ],
        },
        {
          text: 'The credit note is a document of its own with its own sequence of numbers. You set the prefix and the next number in _{settings} › {settings.nav.dokumente} › {numberingSettings}_. You find the credit note in the tab **{rechnungen}**. An invoice that was credited in full is grey there; without **{storniertAnzeigen}** it is hidden.',
        },
        {
          tip: 'You cannot credit a draft without a number; issue it first. A credit note has no QR payment part.',
        },
      ],
    },
    'invoices-cancel': {
      title: 'Cancelling and replacing an invoice',
      search:
        'cancel cancellation void wrong invoice wrong customer billed twice take back invoice replacement invoice new invoice replace correct annul cannot delete invoice correct a sent invoice invoice already sent',
      content: [
        {
          text: 'If the customer already has an invoice, you cancel it instead of deleting it. You can only delete what the customer never had, and in Germany, Austria and the rest of the EU not even that if there are newer numbers.',
        },
        { heading: 'How to do it' },
        {
          steps: [
            'In the menu {icon:menu} of the invoice, choose **{cancelInvoiceAction}**.',
            'Enter the reason, for example "wrong customer" or "billed twice".',
            'Leave **{ersatzrechnungErstellen}** ticked if you want to bill the same jobs again. You can change the new invoice.',
            'Click **{confirmCancellation}**. The old invoice is now grey in the list, and the new one has the next number.',
          ],
        },
        { heading: 'What happens then' },
        {
          facts: [
            ['Number', 'It stays with the cancelled invoice and is not used again.'],
            [
              'PDF',
              'Zelvano first saves the invoice just as the customer has it. You can download it again in the **{historie}**.',
            ],
            ['Job', 'It is free again, so you can bill it anew.'],
            [
              'Replacement invoice',
              'It has a new number. The two invoices refer to each other, and money that has already come in counts towards the new one.',
            ],
            [
              'List',
              'Cancelled invoices are grey. **{storniertAnzeigen}** under {icon:menu} above the list hides and shows them.',
            ],
            ['{historie}', 'The reason, the time and the jobs stay on record for good.'],
          ],
        },
        {
          warning:
            'You cannot undo a cancellation. If only an amount was too high, a **{teilgutschrift}** is enough.',
        },
      ],
    },
    'invoices-copy': {
      title: 'Sending an invoice again',
      search:
        'copy duplicate invoice lost resend send again once more second copy watermark stamp avoid double payment print copy e-mail copy download copy report copy',
      content: [
        {
          text: 'Send a copy. It has "{pdfKopieWatermark}" printed across it, so that nobody pays twice.',
        },
        {
          text: 'In the menu {icon:menu} of the invoice, choose {drucken}, {emailAlsKopie} or {download} under **{kopieAction}**. This helps, for example, when',
        },
        {
          list: [
            'the customer has lost the invoice,',
            'the insurer pays and the customer gets the invoice for information.',
          ],
        },
        {
          tip: 'A copy changes neither the status nor the date of sending. To correct an invoice, use a credit note or cancel it.',
        },
        {
          warning:
            'Do not send a copy instead of the invoice. Its file name ends with "{kopieFilenameSuffix}", the subject starts with "{kopieEmailSubjectPrefix}", the **{historie}** lists it separately, and it has no e-invoice data.',
        },
        { heading: 'Copies of estimates and reports {new:4.27}' },
        {
          text: 'Estimates, work reports and parking damage reports have the same menu **{kopieAction}**. If the job has a discount, you choose the version for the customer or the insurer.',
        },
        {
          tip: 'A copy sent by e-mail does not count as delivery. The icon {icon:mailSent}, the date of sending and the mark {mark:versionSent} stay as they were.',
        },
      ],
    },
  },
})
