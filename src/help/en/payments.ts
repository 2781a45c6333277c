import { translateSection } from '../articleTexts'
import type { payments as german } from '../de/payments'

export const payments = translateSection<typeof german>()({
  title: 'Payments and tax',
  articles: {
    'invoices-payment': {
      title: 'Recording a payment',
      search:
        'payment money received mark as paid insurer pays less reduction shortfall part payment partly paid partially paid deposit overpaid paid too much open amount balance bank statement total outstanding received transfer',
      content: [
        {
          text: 'If the whole amount came in, click **{statusBezahlt}** in the row of the invoice. If the insurer or the customer paid less, record what really came.',
        },
        {
          text: 'To do so, choose **{paymentReceivedAction}** {icon:payment} in the menu {icon:menu} of the invoice:',
        },
        {
          facts: [
            [
              '{paymentAmountLabel}',
              'What arrived in your account. If more comes later, enter it as **{paymentFurther}**.',
            ],
            ['{paymentDateLabel}', 'The day on the bank statement.'],
            [
              '{paymentNoteLabel}',
              'Why it was less, for example "insurer did not accept the painting".',
            ],
          ],
        },
        {
          text: 'What is missing stands there in red as **{paymentShortfall}** while you type, and what is too much as **{paymentOverpayment}**. In the list the invoice gets the mark {mark:partlyPaid}. Its rest stays open until it is paid or written off.',
        },
        { heading: 'The totals above the list' },
        {
          text: '{new:4.26} For each currency they tell how much money is still to come. They count the invoices that the filter shows.',
        },
        {
          facts: [
            ['{invoiceTableOutstanding}', 'What the customers still owe. Never below zero.'],
            ['{invoiceTableReceived}', 'All recorded payments.'],
            ['{invoiceTableInvoiced}', 'The amounts of all invoices.'],
            ['{invoiceTableDeducted}', '{invoiceTableDeductedTooltip}, if there are any.'],
            [
              '{overpaidBadge}',
              'Only if somebody paid too much: you pay it back or set it off. {new:4.27}',
            ],
          ],
        },
        {
          note: 'What was overpaid stands on its own. So the money of one customer never makes the debt of another look smaller.',
        },
        {
          tip: 'You can record a payment at any time, whatever the status of the invoice; only cancelled ones take none. In the **{exportCenter}**, amount, shortfall and date have columns of their own.',
        },
      ],
    },
    'invoices-dunning': {
      title: 'If a customer does not pay',
      search:
        'dunning reminder payment reminder 1st reminder 2nd reminder first reminder second reminder dunning level customer does not pay overdue late payment term due date reminder interval reminder text receivables outstanding who owes money remind',
      content: [
        {
          text: 'Once the time to pay is over, the row of the invoice offers **{remindCustomer}**. A click opens the fitting e-mail.',
        },
        {
          warning:
            'Zelvano never reminds anybody by itself. It sets an overdue invoice to **{statusZahlungserinnerung}**, but it sends nothing and raises no level. If you do nothing, the customer hears nothing.',
        },
        { heading: 'The three levels' },
        {
          facts: [
            ['{statusZahlungserinnerung}', 'Friendly, as soon as the payment term is over.'],
            ['{status1Mahnung}', 'The first formal one.'],
            ['{status2Mahnung}', 'The last one before you take further steps.'],
          ],
        },
        { heading: 'How to remind' },
        {
          steps: [
            'Click the status in the row and choose the level. The first one is set already.',
            'Click **{remindCustomer}**, or {icon:mail} **{emailSenden}** in the menu {icon:menu}. The text fits the level by itself.',
            'Read the e-mail, change what you like and click **{emailPreviewSend}**. The **{historie}** of the invoice shows the reminder in red.',
          ],
        },
        {
          text: 'Subject and text of the three levels are changed in _{settings} › {settings.nav.email} › {emailVorlagenSection}_. There `{RechnungNr}` becomes the number of the invoice.',
        },
        { heading: 'Who owes how much?' },
        {
          text: 'An invoice is overdue when its payment term is over; the dunning level does not matter. The usual term stands in _{settings} › {settings.nav.finanzen}_, that of a single customer in the {addressBook}.',
        },
        {
          text: 'Under **{analytics}**, **{analyticsArAging}** sorts the open money by days ({figure:agingBands}), and **{analyticsTopOverdueCustomersTitle}** names where most of it is stuck. An invoice only leaves them when you record its payment.',
        },
        { heading: 'What the history keeps' },
        {
          text: '{new:4.27} Reminders stand in red in the **{historie}**, under **{timelineStory}** as well as under **{timelineDetails}**. There you also read **{dunningInfoDueSince}**, **{dunningInfoSentAt}** and **{dunningInfoNextNotice}**.',
        },
        {
          text: 'The time until the next level, usually {figure:reminderDays} days, is changed in _{settings} › {settings.nav.finanzen}_ as **{reminderIntervalDaysLabel}**. After that the row offers **{remindCustomer}** again. With `0` it does not, and the last detail is left out.',
        },
        {
          tip: 'You can cancel or credit an invoice that was reminded of as well. Whether its amount can still be changed is told in "{article:invoices-regions}".',
        },
      ],
    },
    'invoices-writeoff': {
      title: 'Writing off an open rest',
      search:
        'write off balance rest open accept reduction insurer cuts assessment hourly rate cap betterment new for old goodwill uncollectible bad debt loss settled undo write-off customer will not pay bankrupt',
      content: [
        {
          text: '{new:4.26} If you accept a reduction or the money will not come any more, close the rest with **{writeOffShortfallAction}**. The entry stands in the menu {icon:menu} of the invoice once a part is paid and something is still open.',
        },
        { heading: 'The reason' },
        {
          facts: [
            [
              '{writeOffReasonAssessment}',
              'The insurer cut the amount after an assessment, and you agree.',
            ],
            ['{writeOffReasonRateCap}', 'He only pays a lower hourly rate.'],
            [
              '{writeOffReasonBetterment}',
              'He deducts what the car gained in value through new parts.',
            ],
            ['{writeOffReasonGoodwill}', 'You meet the customer halfway.'],
            ['{writeOffReasonUncollectible}', 'The customer cannot or will not pay.'],
          ],
        },
        { heading: 'The booking' },
        {
          facts: [
            [
              '{writeOffTreatmentCredit}',
              'A partial credit note is made. The invoice becomes smaller, tax included. Right for an accepted reduction.',
            ],
            [
              '{writeOffTreatmentExpense}',
              'The rest counts as an expense. You do not get the tax back.',
            ],
          ],
        },
        {
          text: 'After that nothing is open any more, and the invoice carries the mark {mark:settled}. Point at it to see the booking. The **{historie}** names the write-off too.',
        },
        {
          warning:
            'The amount of the invoice itself always stays. **{writeOffUndoAction}** in the menu {icon:menu} opens the rest again and cancels the credit note that was made for it.',
        },
      ],
    },
    'invoices-currency': {
      title: 'Invoices in a foreign currency',
      search:
        'foreign currency euro francs dollar chf eur aud convert rate exchange rate bank statement amount in francs bookkeeping abroad customer germany',
      content: [
        {
          text: 'Each invoice stands in the list in its own currency, and above it each currency has its own total. What the bank credited in your currency is recorded beside it.',
        },
        { heading: 'Recording the amount of the bank' },
        {
          steps: [
            'Open the menu {icon:menu} of the invoice in a foreign currency.',
            'Choose **{manualLocalAmountAction}**. The entry names your own currency.',
            'Type the amount on the bank statement. In the note write where it comes from: "{manualChfNotePlaceholder}".',
            'Click **{save}**. The amount stands in small print below that of the invoice. **{manualChfClear}** takes it away later.',
          ],
        },
        {
          tip: 'This is only a note for your bookkeeping. Zelvano converts nothing and fetches no rates; the amount of the invoice stays as it is.',
        },
      ],
    },
    'invoices-reverse-charge': {
      title: 'When an invoice abroad carries no tax',
      search:
        'reverse charge vat abroad 0 percent tax-free eu customer company abroad vat id uid swiss customer german workshop export third country why no vat value added tax',
      content: [
        {
          text: 'For a company abroad it is often the customer who owes the tax. Zelvano sees that by itself and issues the invoice with 0 %.',
        },
        { heading: 'A company in another EU country' },
        {
          text: 'If all three points are true, the PDF says that the recipient owes the tax (reverse charge), and his VAT number stands in the address. The tax offices of both countries ask for both.',
        },
        {
          facts: [
            [
              'You',
              'You are registered for VAT, and your number stands in _{settings} › {settings.nav.finanzen}_.',
            ],
            ['The country', 'The customer is not in your country.'],
            ['His number', 'His **{kundeUstIdNr}** stands in the {addressBook}.'],
          ],
        },
        {
          warning:
            'Without this number the usual rate of your country applies, abroad too. For private customers that is right. Zelvano does not ask the tax office whether a number is valid. You answer for that.',
        },
        { heading: 'A workshop in the EU, a company outside' },
        {
          text: 'If a German or Austrian workshop bills a Swiss company, the work is not taxable at home (§ 3a (2) of the German VAT act, UStG). Enter the UID of the company in the same field, for example `CHE-123.456.789`. The invoice is then in euros with 0 %, and the customer pays the tax in his own country.',
        },
        {
          note: 'This holds for invoices from jobs and for manual ones. While you write a manual invoice, a notice says so as soon as it applies.',
        },
      ],
    },
    'invoices-zugferd': {
      title: 'E-invoice (ZUGFeRD)',
      search:
        'zugferd e-invoice einvoice electronic invoice xrechnung factur-x xml en 16931 comfort mandatory germany business customer public authority small business § 19 ustg tax number read in accounting software datev',
      content: [
        {
          text: 'An e-invoice is a usual PDF that also holds its amounts in a form that the bookkeeping of the customer can read in. In Germany companies must accept such invoices; sending them becomes mandatory step by step. The format is called ZUGFeRD.',
        },
        { heading: 'Switching it on' },
        {
          text: 'Switch on **{zugferdEnabledLabel}** in _{settings} › {settings.nav.finanzen}_. The switch only exists in the region Germany. At first it is off; in the demo data it is on.',
        },
        {
          text: 'The profile is EN 16931 (COMFORT) for business customers. XRechnung for public authorities follows later. From then on all invoices that you download or send by e-mail hold the data. In the menu {icon:menu}, **{zugferdExportXmlAction}** saves the data alone.',
        },
        {
          text: 'If a customer wants none, untick **{customerAcceptsEInvoicesLabel}** in the {addressBook}. He then gets usual PDFs.',
        },
        {
          warning:
            'If a detail is missing, no e-invoice is made, and Zelvano names what is missing. Needed from you are company, VAT ID, street, postal code, city and IBAN, from the customer name, street, postal code, city and country. Complete it before you send the e-mail: else a usual PDF goes out.',
        },
        { heading: 'Small businesses and special cases' },
        {
          text: 'If you are a small business without VAT (§ 19 of the German VAT act, UStG), the tax number is enough in place of the VAT ID. The invoice says that it is exempt. With one of the two numbers the recipient accepts it, without both he rejects it.',
        },
        {
          text: 'Invoices to a principal and the part invoices of **{direktVersicherung}** are always usual PDFs, since whoever pays them is not the customer. The entry for the data is missing there too.',
        },
        {
          tip: 'A copy never holds the data.',
        },
      ],
    },
  },
})
