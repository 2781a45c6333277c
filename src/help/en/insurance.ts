/*
 * Builds the English help text on insurance matters: billing an insurer directly, and having a
 * customer approve a repair by signature. The whole section is one object literal handed to
 * translateSection, with the type of the German section as its pattern, and the result is
 * exported. Each article pairs a title and a string of search words with an ordered list of
 * content blocks. Tokens in braces, such as {icon:menu} or {direktVersicherung}, remain plain
 * characters in these strings, since nothing here replaces them.
 */
import { translateSection } from '../articleTexts'
import type { insurance as german } from '../de/insurance'

/**
 * The first call passes only a type argument and the second passes the text, so the German section
 * serves for its type and the type-only import loads nothing at run time. Blocks are flat
 * siblings: a heading holds no children and belongs to what follows it, so moving a block can put
 * it under the wrong heading. Some blocks also depend on their neighbour: the courtesy car text
 * ends with "It takes three things:", and the next list has exactly three entries, so a fourth
 * would make that sentence wrong. `Abtretungserklärung_` and `Kundenbestätigung.pdf` name stored
 * files, so they stay German in the English text.
 */
export const insurance = translateSection<typeof german>()({
  title: 'Insurance',
  articles: {
    'insurance-abtretung': {
      title: 'Billing the insurer directly',
      search:
        'insurance excess deductible insurer direct billing bill directly assignment of claims insurance assignment assign claim signature split invoice two invoices claim number policy number cover letter input vat deduction company private goodwill courtesy car rental car insurer pays discount removed branch office reset comprehensive hail insurance',
      content: [
        {
          text: 'Zelvano divides the amount between two invoices: the insurer gets its part, the customer the excess. So that the insurer pays you directly, the customer first assigns the claim to you.',
        },
        { heading: '{abtretungserklaerung}' },
        {
          text: 'In the menu {icon:menu} of the job, choose {icon:sign} **{abtretungserklaerungErstellen}**. Check the insurer and the claim number, then the customer signs on the screen. After that, the icon {icon:sign} in the row opens the declaration again.',
        },
        { heading: '{direktVersicherung}' },
        {
          text: 'The entry {icon:insurance} **{direktVersicherung}** exists for reports that name an insurer. It is in the menu {icon:menu}, and in the row once the work is done. At the top of the window you see net, VAT and total.',
        },
        {
          steps: [
            '**{versicherungsfall}**: enter the **{selbstbehalt}**, and whether you pay some of it yourself as goodwill. Choose whether the customer is private or a company that reclaims all of the VAT.',
            '**{abtretungserklaerung}**: if it is still missing, click **{erstellen}** and have the customer sign.',
            '**{splitRechnung}**: the amounts are worked out while you type. If they are right, click **{splitRechnungErstellen}**. Without an excess there is only the invoice to the insurer.',
            '**{dokumenteVersenden}**: on the left you send the insurer the cover letter, report, assignment and invoice, on the right the customer their invoice and copies. You can look at everything first {icon:preview}. Below each button it then says what went out, and when.',
          ],
        },
        {
          facts: [
            [
              '{insuranceVatModePrivate}',
              'The insurer pays the amount with VAT, less the excess. The customer pays the excess.',
            ],
            [
              '{insuranceVatModeCompanyFullDeduction}',
              'The insurer pays the amount without VAT, less the excess. The customer pays the excess and all of the VAT.',
            ],
          ],
        },
        {
          warning:
            'If the report has a discount, Zelvano asks before billing and removes it. The insurer pays the full price. If you need the discount again later, you have to enter it anew.',
        },
        {
          text: 'The mark {mark:direct} stays on the job. A click on it shows what has been done, and when. As long as no invoice for it is valid, **{zuruecksetzen}** removes the whole process together with the excess.',
        },
        { heading: 'What the documents show' },
        {
          list: [
            'The address field of both invoices names the customer, and below it as a reference the claim and policy numbers. {new:4.25.28}',
            'The **{deckblatt}** carries the full address of the insurer. If there are several, choose the right one under **{insuranceOfficeSelectLabel}**.',
            'The QR bill for the insurer names no payer, since it is not the customer who pays it.',
          ],
        },
        { heading: 'If the customer had a courtesy car' },
        {
          text: 'The rental goes on the same invoices. {new:4.27} Under **{insuranceRentalPayerLabel}** you choose {insuranceRentalPayerInsurance}, {insuranceRentalPayerCustomer} or {insuranceRentalPayerNone}. The proposal follows the payment method in the rental agreement. It takes three things:',
        },
        {
          list: [
            'The rental agreement has an end date, or the return is recorded. Then the days up to it count.',
            'It is valid, not free of charge and not billed yet.',
            'Currency and VAT rate are the same as those of the job, and the job is not exempt from VAT.',
          ],
        },
        {
          text: 'For a private customer the whole rental is on one of the two invoices. For a company the insurer pays the rental without VAT. The VAT on it stands in a line of its own on the invoice of the customer. That is why their copy of the invoice to the insurer shows the rental without VAT too.',
        },
        {
          warning:
            'As long as the rental is billed, rental period, daily rate and vehicle are locked in the rental agreement. Check them before, or you will have to cancel the invoice. Everything else can still be changed.',
        },
        { note: 'Agreements that do not fit here are billed with an invoice of their own.' },
        { heading: 'What happens to the signature' },
        {
          text: 'The signature stands in the PDF and in the history and no longer changes. If you change the declaration, the customer signs once more. Once it is sent, it stays locked.',
        },
        {
          tip: 'The signed PDF also lies in the folder of the job. Its name begins with `Abtretungserklärung_`, followed by the number. Where the work folder is, you see in _{settings} › {settings.nav.speicher}_.',
        },
      ],
    },
    'insurance-customer-approval': {
      title: 'Having the customer confirm the repair on the device',
      search:
        'signature customer signature customer approval customer confirms order repair order go-ahead approve agree estimate sign tablet on site name in block letters changed after approval approve again customer says they never ordered this',
      content: [
        {
          text: 'On site, the customer signs on the tablet or phone that the estimate is right and that you may do the repair.',
        },
        {
          steps: [
            'In the menu {icon:menu} of the job, choose {icon:approve} **{customerApprovalSign}**.',
            'Give the device to the customer. They see their car, the amount and the sentence that they confirm.',
            'They write their name in block letters and sign below it.',
            'Tap **{customerApprovalConfirm}**. The PDF appears, and you can download it or send it by e-mail at once.',
          ],
        },
        {
          text: 'The row then shows the icon {icon:insurance}. Point at it, and you see who confirmed, and when. A click opens the PDF.',
        },
        {
          text: 'If the job is changed later, the mark {mark:changedAfterApproval} is added. The PDF then names the approved and the current version. The signature still applies only to the approved one. With **{customerApprovalReSign}** the customer signs the job as it is now.',
        },
        {
          tip: 'When you send the report by e-mail, tick the approval as a further attachment in the preview.',
        },
        {
          note: 'The signed PDF lies in the folder of the job as `Kundenbestätigung.pdf`. It stays as it is, even if you change the report later.',
        },
      ],
    },
  },
})
