/*
 * Builds the English help section on setting up a mailbox, sending e-mails, the PDF documents and
 * printing them. As in the payments section, a single data object goes through translateSection,
 * typed against the German section by an import that is erased at compile time. The articles build
 * on one another in content rather than in code: one explains sending, one lists the documents,
 * and one covers putting them on paper. Two of them describe the customer and insurer versions of
 * a discounted document, so a change to that behaviour has to be made in both texts.
 */
import { translateSection } from '../articleTexts'
import type { pdfEmail as german } from '../de/pdfEmail'

/**
 * "In four steps" in the first article counts the entries of the mailbox `steps` list, so adding
 * or splitting a step makes that sentence wrong. Provider names occur twice in different forms:
 * the visible text uses `{figure:…}` tokens, while `search` spells them out by hand, so a new
 * provider has to be added to the search words separately. Labels in `facts` may be a token, plain
 * words such as "Work report", or both together. Headings can hold tokens too, as the one on the
 * formal and informal tone does. The typographic apostrophe in "customers’ replies" does not end
 * the single-quoted string; a straight one would need escaping.
 */
export const pdfEmail = translateSection<typeof german>()({
  title: 'PDF, printing and e-mail',
  articles: {
    'pdf-email-send': {
      title: 'Setting up and sending e-mails',
      search:
        'e-mail email mail send set up mailbox smtp auto-setup server port password app password gmail gmx outlook hotmail microsoft 365 yahoo icloud t-online bluewin swisscom sunrise hispeed test connection certificate self-signed connection lost error not working does not go out does not arrive attachment too large reply address sender recipient subject template salutation formal informal first name',
      content: [
        {
          text: 'It is best to let Zelvano send from your own mailbox. You set this up once, in four steps.',
        },
        {
          facts: [
            [
              '{smtpSectionTitle} (recommended)',
              'The customer sees your business address as the sender. With **{imapCopyToSent}** there is a copy in your mailbox.',
            ],
            [
              'Mail service',
              'Needs no set-up. The sender is not your mailbox then, but customers’ replies still reach your company address. If the service is not available, Zelvano asks for your mailbox when you send.',
            ],
          ],
        },
        {
          note: 'On a tablet, **{androidEmailModeTitle}** also lets you choose whether Zelvano sends by itself or opens your mail app.',
        },
        { heading: 'Setting up the mailbox' },
        {
          steps: [
            'Open _{settings} › {settings.nav.email}_ and turn on **{smtpEnabled}**.',
            'Type your business address as the **{smtpUser}**. For known providers, the server fills itself in; if you have changed it, **{smtpProviderAutoSetup}** brings it back.',
            'Enter the **{smtpPass}**. Most providers want a special app password here.',
            'Click **{smtpTestConnection}**. If it does not work straight away, Zelvano tries the other usual settings and asks whether to keep them. When you see "{smtpTestSuccess}", click **{save}**.',
          ],
        },
        {
          note: 'Zelvano knows these providers: {figure:mailProviders}. For any other, enter the server that your provider gives you.',
        },
        {
          tip: 'You create an app password with your provider; it only works for Zelvano. You need one with {figure:mailProvidersWithHint}. With {figure:mailProvidersToOpen}, you also have to allow other programs in the webmail. As soon as Zelvano recognises the provider, it shows you where.',
        },
        {
          note: '**{smtpReplyToLabel}**: if you want customers to reply to a different address, enter it here. If you leave this empty, they reply to the sender. {new:4.27}',
        },
        { heading: 'If the certificate is rejected' },
        {
          text: 'Zelvano checks that it is really talking to your mail server. This hardly ever fails, except with a server on your own premises that issued its certificate itself or that you reach by its IP address. The connection test then tells you so.',
        },
        {
          tip: '**{smtpTlsInsecureLabel}** helps, but only use it for your own server. Otherwise a stranger could read your password.',
        },
        { heading: 'If the connection drops while sending' },
        {
          text: 'Your settings are usually right then. The cause is a virus scanner that checks e-mails, the firewall of the router, a VPN or a short outage.',
        },
        {
          steps: [
            'Send the e-mail again.',
            'If that does not work, split the attachments between two e-mails.',
            'If that does not help either, check the virus scanner and the firewall or use another network, such as the hotspot of your phone. Zelvano tells you when the e-mail is out.',
          ],
        },
        {
          note: 'The last line of the error message, "{emailErrorTechnicalDetail}", is for support.',
        },
        { heading: 'Sending an e-mail' },
        {
          text: 'The **{emailPreviewTitle}** opens before anything is sent. There you can change the recipient, the subject and the text and tick the PDFs to send. If the customer has several addresses, tick the ones you want; they go into the field **{emailPreviewTo}**. Invoices go to the **{billingEmail}** if there is one.',
        },
        {
          text: '**{emailPreviewSend}** sends the e-mail. The invoice is then set to **{statusRechnungZugestellt}**, and the **{historie}** shows the day and the recipient.',
        },
        {
          tip: 'If the attachments are very large, the preview warns you. Leave some out or send two e-mails.',
        },
        { heading: 'Formal or informal {new:4.27}' },
        {
          text: 'If you tick **{perDu}** for a customer in the {addressBook}, Zelvano suggests the informal tone for their e-mails. Below the text in the preview, you can switch between **{emailToneFormal}** and **{emailToneInformal}** at any time. If you have already edited the text, Zelvano asks before replacing it. It also offers to remember your choice for the customer.',
        },
        {
          text: 'You find the texts for both tones in _{settings} › {settings.nav.email} › {emailVorlagenSection}_; **{emailToneEditLabel}** switches between them. The informal tone only exists in German and Dutch, and not in Australia. In all other languages you do not see this choice.',
        },
        {
          text: 'Under **{emailPerDuLabel}** you write the **{emailAnredeDuLabel}**. `{FirstName}` turns into the first name and is dropped if there is none; the preview below shows both. If you turn the informal tone off there, your business writes to everybody formally.',
        },
        {
          warning:
            'The documents themselves always stay formal. A PDF gets filed, forwarded and read by others.',
        },
      ],
    },
    'pdf-types': {
      title: 'Which documents you get as a PDF',
      search:
        'pdf documents kinds estimate work report parking damage report invoice cancellation invoice credit note receipt insurance assignment customer approval acceptance form rental agreement cover letter work order subcontractor statement qr bill qr code payment part payment slip iban missing version for insurer without discount',
      content: [
        {
          text: 'Every document is a finished PDF. Which ones there are depends on the stage of the job and on your country.',
        },
        {
          facts: [
            ['{kostenvoranschlag}', 'What the repair will cost.'],
            [
              'Work report',
              'The work on hail damage. The invoice and the claim against the insurer are based on it.',
            ],
            [
              'Parking damage report',
              'The same for parking damage, with the calculation you have chosen.',
            ],
            ['{rechnung}', 'Also as a corrected invoice, {gutschrift} or {stornorechnungLabel}.'],
            [
              '{quittung}',
              'Confirms a payment without an invoice, for customers who pay in cash or on the spot.',
            ],
            [
              '{abtretungserklaerung}',
              'The customer assigns their claim against the insurer to the workshop. Signed.',
            ],
            [
              '{customerApprovalTitle}',
              'The customer agrees to the price and orders the repair. Signed.',
            ],
            [
              '{abnahmePdfTitle}',
              'The handover of the finished car, with reservations if there are any. Signed.',
            ],
            ['{mietvertrag}', 'For the replacement car, in countries with rental agreements.'],
            ['{deckblatt}', 'The letter to the insurer if they pay you directly.'],
            ['{workOrderTitle}', 'What a subcontractor has to do.'],
            ['{subBillingTitle}', 'What they get for each job.'],
          ],
        },
        {
          text: 'Only Swiss invoices have a QR payment part with the IBAN and the amount, for customers in Switzerland and Liechtenstein. It needs **{qrSlipEnabledLabel}** in _{settings} › {settings.nav.finanzen}_, an IBAN from Switzerland or Liechtenstein and your full address with postcode and town. With any other IBAN, the invoice comes without it.',
        },
        {
          tip: 'If a job has a discount, there are two versions: one for the customer with the discount, one for the insurer without. You choose between them when you download, print or send.',
        },
      ],
    },
    'pdf-print': {
      title: 'Printing a document',
      search:
        'print printer print out paper print window pages copies print a copy does not print pdf fails too large too many photos ctrl+p',
      content: [
        {
          text: 'You can print any PDF directly, without downloading it first.',
        },
        {
          steps: [
            'Open the menu {icon:menu} in the row of the document.',
            'Choose {icon:print} **{drucken}**. Zelvano creates the PDF and opens the print window with it.',
            'Choose the printer, the pages and the number of copies as usual. The document comes out of the printer.',
          ],
        },
        { heading: 'Reports with a discount, and copies' },
        {
          text: 'If a report has a discount, you first choose the version: **{variantKunde}** or **{variantVersicherung}**. If the paper should not count as the document itself, choose **{druckenAlsKopie}** in the menu **{kopieAction}**. It then has "{pdfKopieWatermark}" printed across it.',
        },
        { heading: 'From the preview' },
        {
          text: 'Every preview also has the button {icon:print} **{drucken}** at the bottom, whether it shows an invoice, an insurance assignment, a customer approval or the papers for the insurer.',
        },
        {
          tip: 'If nothing happens or the PDF cannot be created, the document is usually too large, or the PDF service was briefly out of reach. Try again, or take out some photos.',
        },
      ],
    },
  },
})
