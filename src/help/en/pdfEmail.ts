import { translateSection } from '../articleTexts'
import type { pdfEmail as german } from '../de/pdfEmail'

export const pdfEmail = translateSection<typeof german>()({
  title: 'PDF, printing and e-mail',
  articles: {
    'pdf-email-send': {
      title: 'Setting up and sending e-mails',
      search:
        'e-mail email mail send set up mailbox smtp auto-setup server port password app password gmail gmx outlook hotmail microsoft 365 yahoo icloud t-online bluewin swisscom sunrise hispeed test connection certificate self-signed connection lost error does not go out does not arrive attachment too large reply address sender recipient subject template salutation formal informal first name',
      content: [
        {
          text: 'It is best if Zelvano sends from your own mailbox. You set that up once, in four steps.',
        },
        {
          facts: [
            [
              '{smtpSectionTitle} (recommended)',
              'The customer sees your business address as the sender. With **{imapCopyToSent}** a copy lies in your mailbox.',
            ],
            [
              'Mail service',
              'It needs no set-up. The sender is then not your mailbox, but replies of the customers still reach your company address. If it is not available, Zelvano asks for your mailbox when you send.',
            ],
          ],
        },
        {
          note: 'On a tablet you also choose under **{androidEmailModeTitle}** whether Zelvano sends by itself or opens your mail app.',
        },
        { heading: 'Setting up the mailbox' },
        {
          steps: [
            'Open _{settings} › {settings.nav.email}_ and switch on **{smtpEnabled}**.',
            'Type your business address as **{smtpUser}**. With known providers the server fills itself in; **{smtpProviderAutoSetup}** brings these details back if you changed them.',
            'Enter the **{smtpPass}**. Most providers ask for an app password of its own.',
            'Click **{smtpTestConnection}**. If it does not work at once, Zelvano tries the other usual settings and asks whether to keep them. When it says "{smtpTestSuccess}", click **{save}**.',
          ],
        },
        {
          note: 'Known by themselves are {figure:mailProviders}. For all others enter the server that your provider names.',
        },
        {
          tip: 'You create an app password at your provider; it only counts for Zelvano. It is needed with {figure:mailProvidersWithHint}. With {figure:mailProvidersToOpen} also allow other programs in the web mail. As soon as Zelvano knows the provider, it shows where to do so.',
        },
        {
          note: '**{smtpReplyToLabel}**: the replies of the customers go there if you wish. If you leave the field empty, they come to the sender. {new:4.27}',
        },
        { heading: 'If the certificate is refused' },
        {
          text: 'Zelvano checks that it really talks to your mail server. This fails almost only with a server in your own house that has issued its certificate itself, or that you address by its IP address. The connection test then says so.',
        },
        {
          tip: '**{smtpTlsInsecureLabel}** helps, but only for your own server. Else a stranger could read your password.',
        },
        { heading: 'If the connection breaks off while sending' },
        {
          text: 'Your settings are mostly right then. The cause is a virus scanner that checks e-mails, the firewall of the router, a VPN or a short outage.',
        },
        {
          steps: [
            'Send the e-mail once more.',
            'If that does not work, divide the attachments between two e-mails.',
            'If that does not help either, check virus scanner and firewall or take another network, for example the hotspot of your phone. When the e-mail is out, Zelvano tells you.',
          ],
        },
        {
          note: 'The last line of the error message, "{emailErrorTechnicalDetail}", is for support.',
        },
        { heading: 'Sending an e-mail' },
        {
          text: 'Before anything is sent, the **{emailPreviewTitle}** opens. There you change recipient, subject and text and tick the PDFs that go along. If the customer has several addresses, you choose them by their ticks; they follow the field **{emailPreviewTo}**. Invoices go to the **{billingEmail}** if there is one.',
        },
        {
          text: '**{emailPreviewSend}** sends the e-mail. The invoice is then set to **{statusRechnungZugestellt}**, and the **{historie}** names day and recipient.',
        },
        {
          tip: 'If the attachments are very large, the preview warns you. Then leave some out or send two e-mails.',
        },
        { heading: 'Formal or informal {new:4.27}' },
        {
          text: 'Tick **{perDu}** for a customer in the {addressBook}, and Zelvano proposes his e-mails in the informal tone. Below the text of the preview you can change between **{emailToneFormal}** and **{emailToneInformal}** at any time. If you have edited the text, Zelvano asks before it replaces it. It also offers to remember your choice for the customer.',
        },
        {
          text: 'The texts of both tones stand in _{settings} › {settings.nav.email} › {emailVorlagenSection}_; **{emailToneEditLabel}** changes between them. The informal tone only exists in German and Dutch, and not in Australia. In all other languages the choice is missing.',
        },
        {
          text: 'Under **{emailPerDuLabel}** you write the **{emailAnredeDuLabel}**. `{Vorname}` becomes the first name and is dropped if there is none; the preview below shows both. If you switch the informal tone off there, your business writes to everybody formally.',
        },
        {
          warning:
            'The documents themselves always stay formal. A PDF is filed, forwarded and read by others.',
        },
      ],
    },
    'pdf-types': {
      title: 'Which documents exist as PDF',
      search:
        'pdf documents kinds estimate work report parking damage report invoice cancellation invoice credit note receipt insurance assignment customer approval acceptance form rental agreement cover letter work order subcontractor statement qr bill qr payment part payment slip iban missing version for insurer without discount',
      content: [
        {
          text: 'Each document is made as a finished PDF. Which ones there are depends on how far the job has come and on your country.',
        },
        {
          facts: [
            ['{kostenvoranschlag}', 'What the repair will cost.'],
            [
              'Work report',
              'The work on a hail damage. It is the basis of the invoice and of the claim against the insurer.',
            ],
            [
              'Parking damage report',
              'The same for parking damage, with the calculation that you chose.',
            ],
            ['{rechnung}', 'Also as a corrected invoice, {gutschrift} or {stornorechnung}.'],
            [
              '{quittung}',
              'Confirms a payment without an invoice, for customers who pay in cash or at once.',
            ],
            [
              '{abtretungserklaerung}',
              'The customer assigns his claim against the insurer to the workshop. Signed.',
            ],
            [
              '{customerApprovalTitle}',
              'The customer agrees to the price and orders the repair. Signed.',
            ],
            [
              '{abnahmePdfTitle}',
              'The return of the finished car, with reservations if there are any. Signed.',
            ],
            ['{mietvertrag}', 'For the replacement car, in countries with rental agreements.'],
            ['{deckblatt}', 'The letter to the insurer if he pays directly.'],
            ['{workOrderTitle}', 'What a subcontractor has to do.'],
            ['{subBillingTitle}', 'What he gets for each job.'],
          ],
        },
        {
          text: 'Only in Switzerland the invoice has the QR payment part with IBAN and amount, for customers in Switzerland and Liechtenstein. It needs **{qrSlipEnabledLabel}** in _{settings} › {settings.nav.finanzen}_, an IBAN from Switzerland or Liechtenstein and your whole address with postal code and town. With any other IBAN the invoice comes without it.',
        },
        {
          tip: 'If a job has a discount, there are two versions: for the customer with the discount, for the insurer without. You choose when you download the document, put it on paper or send it.',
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
            'Choose {icon:print} **{drucken}**. Zelvano makes the PDF and opens the print window with it.',
            'Choose printer, pages and number as usual. The document comes out of the printer.',
          ],
        },
        { heading: 'Reports with a discount, and copies' },
        {
          text: 'If a report has a discount, you first choose the version for **{variantKunde}** or **{variantVersicherung}**. If the paper is not to count as the document itself, take **{druckenAlsKopie}** in the menu **{kopieAction}**. Then "{pdfKopieWatermark}" stands on it.',
        },
        { heading: 'From the preview' },
        {
          text: 'Each preview has the button {icon:print} **{drucken}** at its foot too, for invoices as well as for the insurance assignment, the customer approval and the papers for the insurer.',
        },
        {
          tip: 'If nothing happens or the PDF cannot be made, the document is mostly too large, or the PDF service was out of reach for a moment. Try again, or take out some photos.',
        },
      ],
    },
  },
})
