/*
 * Builds the English help section on getting paid: recording payments, reminders, write-offs,
 * foreign currency, invoices without tax and e-invoices. It is pure data with no logic of its own,
 * handed as one object to translateSection together with the type of the German section. Because
 * the German module is imported with `import type`, only its shape is used at compile time and no
 * German text is loaded through this import. Inside an article, a title and a string of search
 * words come first, then an ordered list of content blocks that reads from top to bottom. The
 * words in braces are tokens inside ordinary strings, so the compiler does not see a misspelt one
 * as an error in the string itself.
 */
import { translateSection } from '../articleTexts'
import type { payments as german } from '../de/payments'

/**
 * The empty first call carries only the type argument; the object goes to the function it returns.
 * A content block has one key, which sets its kind, and a `facts` row is a pair: label first,
 * explanation second. Some prose depends on its neighbours: "The three levels" and "all three
 * points apply" are each followed by three rows, so adding a row means changing the wording.
 * `{InvoiceNo}` stands in backticks because users type it themselves. On totals, the text promises
 * no netting: if one customer owes 100 and another overpaid by 30, it shows 100 outstanding and 30
 * overpaid, not 70.
 */
export const payments = translateSection<typeof german>()({
  title: 'Payments and tax',
  articles: {
    'invoices-payment': {
      title: 'Recording a payment',
      search:
        'payment payment money received mark as paid insurer pays less reduction reduced payment deduction cash discount shortfall part payment partly paid partially paid deposit overpaid paid too much open amount balance bank statement total outstanding received transfer',
      content: [
        {
          text: 'If the whole amount came in, click **{markPaidShort}** in the row of the invoice. If the insurer or the customer paid less, record what you really received.',
        },
        {
          text: 'To do this, choose **{paymentReceivedAction}** {icon:payment} in the menu {icon:menu} of the invoice:',
        },
        {
          facts: [
            [
              '{paymentAmountLabel}',
              'What arrived in your account. If more comes in later, enter it as **{paymentFurther}**.',
            ],
            ['{paymentDateLabel}', 'The day on the bank statement.'],
            [
              '{paymentNoteLabel}',
              'Why it was less, for example "insurer did not accept the paintwork".',
            ],
          ],
        },
        {
          text: 'As you type, you see what will still be missing as **{invoiceTableOutstanding}**, and what is too much as **{paymentOverpayment}**. In the list the invoice is marked {mark:partlyPaid}. The rest stays open until it is paid or written off.',
        },
        {
          text: '{new:4.27} Each payment is listed above. **{paymentClear}** takes out a wrong one; if the invoice was paid by it, it is open again. Enter what you pay back to the customer as **{paymentReturned}**.',
        },
        { heading: 'The totals above the list' },
        {
          text: '{new:4.26} They show for each currency how much money is still to come. Only the invoices that the filter shows are counted.',
        },
        {
          facts: [
            ['{invoiceTableOutstanding}', 'What customers still owe you. Never below zero.'],
            ['{invoiceTableReceived}', 'All payments you have recorded.'],
            ['{invoiceTableInvoiced}', 'The amounts of all invoices.'],
            ['{invoiceTableDeducted}', '{invoiceTableDeductedTooltip}, if there are any.'],
            [
              '{overpaidBadge}',
              'Only if somebody paid too much. You pay it back or set it off. {new:4.27}',
            ],
            ['{waitingPayments}', '{waitingPaymentsTooltip}. {new:4.27}'],
          ],
        },
        {
          note: 'Overpaid money is shown separately. This way the money of one customer never hides what another one owes.',
        },
        {
          tip: 'You can record a payment at any time, whatever the status of the invoice, unless it is cancelled. If a paid invoice is cancelled and replaced, its money counts for the new one to the same payer. In the **{exportCenter}**, the amount paid, the part written off and the date have their own columns.',
        },
      ],
    },
    'invoices-dunning': {
      title: 'If a customer does not pay',
      search:
        'first reminder send a reminder dunning reminder payment reminder 1st reminder 2nd reminder first reminder second reminder dunning level customer does not pay overdue late payment term due date reminder interval reminder text receivables outstanding who owes money remind',
      content: [
        {
          text: 'Once an invoice is overdue, its row offers **{remindCustomer}**. One click opens the right e-mail.',
        },
        {
          warning:
            'Zelvano never sends reminders by itself. It sets an overdue invoice to **{statusZahlungserinnerung}**, but it sends nothing and does not raise the level. If you do nothing, the customer hears nothing.',
        },
        { heading: 'The three levels' },
        {
          facts: [
            ['{statusZahlungserinnerung}', 'Friendly, as soon as the payment term is over.'],
            ['{status1Mahnung}', 'The first formal one.'],
            ['{status2Mahnung}', 'The last one before you take further steps.'],
          ],
        },
        { heading: 'How to send a reminder' },
        {
          steps: [
            'Click **{remindCustomer}**, or {icon:mail} **{emailSenden}** in the menu {icon:menu}. If the customer already has the letter of the present level, Zelvano suggests the next one; the invoice takes that level once it is sent. To send another letter, or the last one again, choose it in the e-mail under **{mailReminderLetter}**.',
            'Read the e-mail, change what you like and click **{emailPreviewSend}**. The **{historie}** of the invoice now shows the reminder in red.',
          ],
        },
        {
          text: 'You can change the subject and text of all three levels in _{settings} › {settings.nav.email} › {emailVorlagenSection}_. There, `{InvoiceNo}` turns into the invoice number.',
        },
        { heading: 'Who owes how much?' },
        {
          text: 'An invoice is overdue when its payment term is over, whatever its reminder level. You set the usual term in _{settings} › {settings.nav.finanzen}_, and that of a single customer in the {addressBook}.',
        },
        {
          text: 'Under **{analytics}**, **{analyticsArAging}** sorts the open money by days ({figure:agingBands}), and **{analyticsTopOverdueCustomersTitle}** shows who owes the most. An invoice only disappears from there when you record its payment.',
        },
        { heading: 'What the history records' },
        {
          text: '{new:4.27} Reminders are red in the **{historie}**, under **{timelineStory}** as well as under **{timelineDetails}**. There you also find **{dunningInfoDueSince}**, **{dunningInfoSentAt}** and **{dunningInfoNextNotice}**.',
        },
        {
          text: 'The time until the next level is usually {figure:reminderDays} days. You can change it in _{settings} › {settings.nav.finanzen}_ under **{reminderIntervalDaysLabel}**. After that, the row offers **{remindCustomer}** again. If you enter `0`, it does not, and the last detail is left out.',
        },
        {
          tip: 'You can also cancel or credit an invoice after a reminder. Whether you can still change its amount depends on your country: see "{article:invoices-regions}".',
        },
      ],
    },
    'invoices-writeoff': {
      title: 'Writing off an open balance',
      search:
        'write off balance rest open accept reduction insurer cuts assessment hourly rate cap betterment new for old goodwill uncollectible bad debt loss settled undo write-off customer will not pay bankrupt',
      content: [
        {
          text: '{new:4.26} If you accept a reduction, or if the money will never come, close the balance with **{writeOffShortfallAction}**. You find this in the menu {icon:menu} of the invoice once part of it is paid and something is still open.',
        },
        { heading: 'The reason' },
        {
          facts: [
            [
              '{writeOffReasonAssessment}',
              'The insurer reduced the amount after an assessment, and you agree.',
            ],
            ['{writeOffReasonRateCap}', 'The insurer only pays a lower hourly rate.'],
            [
              '{writeOffReasonBetterment}',
              'The insurer deducts the value that new parts added to the car.',
            ],
            ['{writeOffReasonGoodwill}', 'You meet the customer halfway.'],
            ['{writeOffReasonUncollectible}', 'The customer cannot or will not pay.'],
          ],
        },
        { heading: 'How it is booked' },
        {
          facts: [
            [
              '{writeOffTreatmentCredit}',
              'Creates a partial credit note. This reduces the invoice including its tax. Right for a reduction you accept.',
            ],
            [
              '{writeOffTreatmentExpense}',
              'The balance counts as an expense. You do not get the tax back.',
            ],
          ],
        },
        {
          text: 'After that, nothing is open any more, and the invoice is marked {mark:settled}. Point at the mark to see how it was booked. The **{historie}** lists the write-off too.',
        },
        {
          warning:
            'The amount of the invoice itself never changes. **{writeOffUndoAction}** in the menu {icon:menu} reopens the balance and cancels the credit note that was created for it.',
        },
      ],
    },
    'invoices-currency': {
      title: 'Invoices in a foreign currency',
      search:
        'foreign currency euro francs dollar chf eur aud convert rate exchange rate bank statement amount in francs bookkeeping abroad customer germany',
      content: [
        {
          text: 'The list shows each invoice in its own currency, with a separate total for each currency above. You can also record what the bank credited in your own currency.',
        },
        { heading: 'Recording the amount from the bank' },
        {
          steps: [
            'Open the menu {icon:menu} of the invoice in the foreign currency.',
            'Choose **{manualLocalAmountAction}**. The entry names your own currency.',
            'Type the amount from the bank statement. In the note, say where it comes from: "{manualChfNotePlaceholder}".',
            'Click **{save}**. The amount appears in small print below that of the invoice. **{manualChfClear}** removes it again.',
          ],
        },
        {
          tip: 'This is only a note for your bookkeeping. Zelvano does not convert anything or look up exchange rates; the amount of the invoice stays as it is.',
        },
      ],
    },
    'invoices-reverse-charge': {
      title: 'When an invoice to another country has no tax',
      search:
        'reverse charge vat abroad 0 percent tax-free eu customer company abroad vat id uid swiss customer from germany german workshop export third country why no vat value added tax',
      content: [
        {
          text: 'With a company abroad, it is often the customer who owes the tax. Zelvano recognises this and issues the invoice with 0 %.',
        },
        { heading: 'A company in an EU country' },
        {
          text: 'If all three points apply, the PDF says that the recipient owes the tax (reverse charge) and shows their VAT number in the address. The tax offices of both countries require this. It also applies if your business is in Switzerland.',
        },
        {
          facts: [
            [
              'You',
              'You are registered for VAT, and your number is in _{settings} › {settings.nav.finanzen}_.',
            ],
            ['The country', 'The customer is in the EU, but not in your country.'],
            ['Their number', 'Their **{kundeUstIdNr}** is in the {addressBook}.'],
          ],
        },
        {
          warning:
            'Without this number, the usual tax rate of your country applies, even abroad. For private customers that is right. Zelvano does not check with the tax office whether a number is valid. That is up to you.',
        },
        { heading: 'A workshop in the EU, a company outside' },
        {
          text: 'If a German or Austrian workshop bills a Swiss company, the work is not taxable in the workshop’s own country (section 3a (2) of the German VAT act, UStG). Enter the UID of the company in the same field, for example `CHE-123.456.789`. The invoice is then in euros with 0 %, and the customer pays the tax at home.',
        },
        {
          note: 'This applies to invoices from jobs and to manual ones. While you write a manual invoice, a message tells you as soon as it applies.',
        },
      ],
    },
    'invoices-zugferd': {
      title: 'E-invoice (ZUGFeRD)',
      search:
        'zugferd e-invoice einvoice electronic invoice xrechnung factur-x xml en 16931 comfort mandatory germany business customer public authority small business § 19 ustg tax number read in accounting software datev',
      content: [
        {
          text: 'An e-invoice is a normal PDF that also carries its amounts as data, so that the customer’s accounting software can read them. In Germany, companies have to accept such invoices, and sending them is becoming mandatory step by step. The format is called ZUGFeRD.',
        },
        { heading: 'Turning it on' },
        {
          text: 'Turn on **{zugferdEnabledLabel}** in _{settings} › {settings.nav.finanzen}_. The switch only exists in the region Germany. It is off at first, and on in the demo data.',
        },
        {
          text: 'The profile is EN 16931 (COMFORT) for business customers. XRechnung for public authorities will follow later. From now on, every invoice that you download or e-mail carries the data. **{zugferdExportXmlAction}** in the menu {icon:menu} saves the data alone.',
        },
        {
          text: 'If a customer does not want e-invoices, untick **{customerAcceptsEInvoicesLabel}** in the {addressBook}. They then get normal PDFs.',
        },
        {
          warning:
            'If a detail is missing, there is no e-invoice, and Zelvano tells you what it needs. From you: company, VAT ID, street, postcode, town and IBAN. From the customer: name, street, postcode, town and country. Add what is missing before you send the e-mail, or a normal PDF goes out.',
        },
        { heading: 'Small businesses and special cases' },
        {
          text: 'If you are a small business that charges no VAT (section 19 UStG), your tax number is enough instead of the VAT ID. The invoice says that you are exempt. With either number the recipient accepts it; without both it is rejected.',
        },
        {
          text: 'Invoices to a principal and the part invoices of **{direktVersicherung}** are always normal PDFs, because the one who pays is not the customer. The menu entry for the data is missing there too.',
        },
        {
          tip: 'A copy never carries the data.',
        },
      ],
    },
  },
})
