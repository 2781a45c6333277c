/*
 * Supplies the English help texts on working with subcontractors, for the workshop that gives a
 * job away as well as the one that does it. It passes a single object literal to translateSection,
 * typed by the German section, and exports the result. Articles are keyed by id; each has a title,
 * a string of search words and an ordered list of content blocks. The articles lean on each other:
 * assignment comes first, then pay, corrections, encryption and forwarding, with some texts
 * linking to another article by its id. The German import is type-only, so it is erased and loads
 * no German text at run time.
 */
import { translateSection } from '../articleTexts'
import type { subcontractor as german } from '../de/subcontractor'

/**
 * The empty first call takes the German type explicitly, the second takes the texts. Keep article
 * ids and brace tokens such as {subMarkPaid} or {mark:subOpen} intact when rewording; they are
 * references, not prose. Renaming 'sub-correction' or 'sub-vonsub-vergutung' also means changing
 * the {article:...} links in the pay articles. In facts, each entry is a pair of label and
 * explanation, so order matters. Figures must agree across articles: ten work units make an hour,
 * so 25 units are paid as 2.5 hours, and a 25 % customer discount leaves the 75 % consumables
 * share, while an empty field means 100 %.
 */
export const subcontractor = translateSection<typeof german>()({
  title: 'Subcontractors',
  articles: {
    'sub-auftraggeber': {
      title: 'Giving a job to a subcontractor',
      search:
        'subcontractor sub give away assign job pass on outside workshop partner job file zvx send appointment pay consumables preparation customer contact permissions edit report delegation without report customer only bookkeeping mark booked reply import too much work get help film video',
      content: [
        {
          text: 'You assign the report to a subcontractor and send them the job file. Customer and invoice stay with you.',
        },
        {
          warning:
            'The feature is off at first. Switch on the **{subcontractorEnabledLabel}** in _{settings} › {settings.nav.team}_ and enter the subcontractor in the address book. Before that, everything told here is missing.',
        },
        {
          steps: [
            'Open the report and choose the workshop further down under **{assignSubcontractor}**.',
            'Check what they get. The proposal for hail and parking damage comes from their contact; a click on the blue line beside it changes it for this job. Then click **{assignButton}**.',
            'Click **{subSendShort}**: they get the file by e-mail. You can download it under **{subManage}** at **{subExportFileSection}**. The report now has a number such as {figure:subReportNumber} and is in the tab **{subArbeit}**.',
            'When their reply arrives, open the file at the top of the window with {icon:importDocument} **{subJobImportShort}**. Your report then shows their work, and only the payment is left.',
          ],
        },
        { text: 'A {link:video:short film} shows all of it.' },
        { heading: 'What you define for each job' },
        {
          text: 'When you assign the job, these details are behind the blue line, and after that under **{subEditTerms}**.',
        },
        {
          facts: [
            ['{subAppointmentLabel}', 'It stands in the e-mail to the subcontractor.'],
            [
              '{subInclConsumables}',
              'Untick it if you supply them. If you pay by the hour, consumables come on top with the Swiss tables. With the calculations for Germany and Austria they are not included.',
            ],
            ['{subInclVorbereitung}', 'Untick it if you prepare the car yourself.'],
            [
              '{subPermNoCustomerContact}',
              'The subcontractor then sends nothing to the customer. You inform the customer.',
            ],
            [
              '{delegationAttachTitle}',
              'Only for a job without a report, see below. If the later report has a discount, the customer gets their own version, the one for the insurer, or both. The proposal comes from the contact of the customer. {new:4.27}',
            ],
            ['{subCanEditRapport}', 'Otherwise they can only view the report and report it done.'],
            ['{subCanCreateRapports}', 'They may write reports for you without a file too.'],
          ],
        },
        {
          warning:
            'They may write new reports as long as the file sent last allows it. A new file without this permission takes it away again. All permissions require **{hasZelvano}** to be ticked in their contact. Those who do not use Zelvano get PDFs only.',
        },
        { heading: 'Passing on a customer without a report' },
        {
          text: 'If nobody has seen the car yet, click **{subNewCustomerAction}** in the tab **{subArbeit}**. You send only the customer and the pay; the subcontractor records the damage on site. Until the report arrives, the job stands on the start page under **{subOpenDelegationsTitle}**. After that it carries the mark {mark:subOpen}. {new:4.27}',
        },
        { heading: 'Marking jobs for your bookkeeping' },
        {
          text: 'If you keep your books elsewhere, switch on **{subBookedMarkerSettingLabel}** in _{settings} › {settings.nav.team}_ and give it a name. In the tab **{subArbeit}** you then set it in the menu {icon:menu} of the job, and the filter finds it. It is for you alone: nobody receives it, and status, invoice and statement stay the same.',
        },
      ],
    },
    'sub-vonsub-vergutung': {
      title: 'Checking what a subcontractor gets for a report',
      search:
        'check pay subcontractor asks too much amount wrong terms flat fee adjust difference deviation send new terms change rate recalculate payment basis cut reduced from sub report from sub',
      content: [
        {
          text: 'In the tab **{subArbeit}**, click the mark {mark:subOpen} of the report. The window shows the amount and how it comes about.',
        },
        {
          text: 'The agreed terms stand there in words, for a flat fee with its amount. A flat fee stays the same, whatever the work units, net amount and discount are. {new:4.27}',
        },
        { heading: 'Paying just this report differently' },
        {
          text: 'Click **{vonSubOverrideEdit}**. This only counts in your workshop: the subcontractor goes on with the agreed terms. That is why the window shows both amounts and the difference. Once the report is paid, nothing can be adjusted any more.',
        },
        {
          warning:
            'An invoice that the subcontractor has already issued stays at the old amount. Agree on the adjustment before you pay.',
        },
        { heading: 'New terms for the future' },
        {
          text: 'Change the pay in their contact in the address book and save. Then open the contact with {icon:preview} and click **{subSendTermsAction}**. The new pay counts from their next report on. Existing reports and open jobs keep the old terms.',
        },
        { heading: 'After you have cut a report' },
        {
          text: 'Zelvano adjusts the pay when you save. If it is wrong for an older report, the button **{vonSubRefreshExtras}** helps, in the window under **{subcontractors}**. What is paid stays.',
        },
        {
          tip: 'Send a correction after each change: "{article:sub-correction}". Only the next file of the subcontractor shows whether it has arrived.',
        },
      ],
    },
    'sub-sub': {
      title: 'Doing a job for a principal',
      search:
        'principal job received got zvx open file import double-click work as a subcontractor report done completion send report to customer invoice to principal deviation explain change note several companies wrong company duplicate principal merge',
      content: [
        {
          text: 'Open the file that the principal sends you. It becomes a complete job. Its name ends in `.zvx`, and it mostly comes by e-mail.',
        },
        {
          steps: [
            'At the top of the window, click {icon:importDocument} **{subJobImportShort}** and choose the file. On Windows a double-click on it is enough, or you drag it into the window. Then click **{subJobImportConfirm}**.',
            'Edit the job if the principal allows it.',
            'In the row, click {icon:partner} **{subAuftragModalTitle}** and then **{subSendRapportToCustomer}**. Tax and currency are those of the principal.',
            'Click **{subSendInvoiceNoDeviation}**. This also reports the work as done, and the step gets a tick.',
          ],
        },
        {
          note: 'If you do not see **{subJobImportShort}**, click {icon:backup} and choose **{jobTransferImportMenu}**. It opens the same files.',
        },
        {
          text: 'The last two steps do not depend on each other. What is done has a tick and the time.',
        },
        {
          text: 'If you have changed something in the report, Zelvano asks briefly what is different before you reply. The button is then called **{subSendDeviationAndInvoice}**. If you change a report only after the invoice, **{subReplaceInvoiceAndSend}** puts a new one in its place.',
        },
        {
          text: 'If you run several companies on one computer, the window offers to open the file in another one. It mostly belongs there if it cannot be decrypted or the matching job is missing.',
        },
        {
          tip: 'Zelvano recognises the principal with each file, even after a change of address. If there are two entries in the address book all the same, a notice appears there with which you merge the two.',
        },
      ],
    },
    'sub-konditionen': {
      title: 'Which pay applies to your next report',
      search:
        'terms update pay changed new terms from principal principal pays less jobs received job without report delegation received open job remove cross wrong rate old terms zvx',
      content: [
        {
          text: 'The usual terms that the principal sent last apply to your next report, unless an open job of theirs says something else. What they agree for a single car applies to that car only.',
        },
        {
          text: 'New terms come as a file without a job. Open it like any other and click **{subTermsUpdateImportConfirm}**. They apply to new reports only. {new:4.27}',
        },
        { heading: 'Jobs that come without a report' },
        {
          text: 'They stand with their terms on the start page under **{subReceivedDelegationsTitle}**. From there you begin the report for hail or parking damage right away. As long as a new report names no customer, the oldest open job sets the pay. After that, the job for this customer counts.',
        },
        {
          warning:
            'Use the cross to remove each job that was called off or that you will never do. Otherwise it goes on setting the pay, even if new terms arrived long ago.',
        },
      ],
    },
    'sub-originated': {
      title: 'Writing a report for a principal yourself',
      search:
        'in the name of the principal create report new report for principal without file sub report sub- number prefix enter rates of principal parking damage percent agreed amount no pay invoice does not go customers of the principal hide merge net gross report customer gets zvx',
      content: [
        {
          text: 'Choose the principal in a new job, and Zelvano uses their country, their tax rate and their rates. You need no file from them.',
        },
        {
          warning:
            'This only works if they allow it: with **{subCanCreateRapports}** or with a job without a report. Otherwise they are greyed out in the selection. Then ask them for a new file with this permission.',
        },
        {
          steps: [
            'Begin a new job and choose the workshop on the left under **{auftraggeber}**. If Zelvano does not know their rates yet, enter them; this happens only once.',
            'Enter customer and damage, and save. The report gets a number such as {figure:subReportNumber}: a code for the two of you and a running number.',
            'Set the report to **{statusErledigt}** once the work is done.',
            'In the row, click {icon:partner} **{subAuftragModalTitle}** and then **{subSendOriginatedRapportAndInvoice}**. The invoice goes out with the file of the report, and the row shows {mark:billed}.',
          ],
        },
        {
          text: 'For parking damage you can choose **{parkModePauschalpreis}** and **{parkModeEinzelpreise}**. The principal sets the pay for it separately; {figure:parkingShare} is usual.',
        },
        {
          warning:
            'If the terms give no amount, the window asks for the **{subAgreedAmount}**. Without it there is no invoice. Enter only what you have agreed on. {new:4.26.40}',
        },
        {
          tip: 'Your invoice goes to the principal. The principal settles with the customer.',
        },
        { heading: 'Customers of the principal' },
        {
          text: 'Open the principal in the address book with {icon:preview}: the entry shows the customers whom they have sent you. You can edit them {icon:edit}. **{aufCustHide}** takes one out of the selection until the principal sends that customer again. Duplicates you merge for good. {new:4.27}',
        },
        { heading: 'Which report the customer gets' },
        {
          text: 'If a report has a discount, there are two versions: net for the customer and gross for the insurer. Under **{subAttachSectionTitle}** you define for the customer which one goes out by e-mail. {new:4.27}',
        },
      ],
    },
    'sub-billing': {
      title: 'How the pay comes about and how you pay it',
      search:
        'payment model hourly rate work units aw percentage share flat amount fixed amount consumables share preparation exclude statement subcontractor pay mark as paid reset payment small material removal refitting surcharges sub invoice details discount 25 % 75 %',
      content: [
        {
          text: 'There are three ways to pay a subcontractor. You choose one in their contact, and change it for a single job if need be.',
        },
        {
          facts: [
            [
              '{subPayModelAwRate}',
              'An hourly rate for the work units done, ten of them to the hour. Consumables and fixed surcharges come on top.',
            ],
            [
              '{subPayModelPercentage}',
              'A share of the net after discount, without tax. While you type, you see what each of you gets.',
            ],
            ['{subPayModelFixed}', 'A fixed amount for the job.'],
          ],
        },
        { heading: 'Hail and parking damage separately' },
        {
          text: 'Each contact has a **{subHagelPaymentModel}** and a **{subParkPaymentModel}**. Jobs with both follow the pay for hail.',
        },
        { heading: 'Leaving out consumables and preparation' },
        {
          text: 'If you supply the material or prepare the car yourself, remove the tick. The amount goes down, and invoice and statement note it. With a flat amount nothing changes. Once a job is sent, its terms are fixed; others apply only from the next one on.',
        },
        { heading: 'Paying only part of the material' },
        {
          text: 'With the **{subPayModelAwRate}** you define under **{subConsumablesShareLabel}** how much of the consumables the subcontractor gets. If the customer pays with a 25 % discount, 75 % is fair. An empty field means 100 %. You find the field in the contact, in the assignment, in the job without a report and under **{vonSubOverrideEdit}**.',
        },
        {
          warning:
            'This share only counts if both workshops have the new version. An older one uses all of the material. Then compare the amounts before you pay.',
        },
        { heading: 'The statement' },
        {
          text: 'Once the work is done, the document **{subBillingDocument}** is in the window of the job. It names date, vehicle, report number, calculation and amount. With the **{subPayModelAwRate}**, dent work, small material, removal and refitting, and surcharges are listed one by one. The subcontractor can open the same statement too. With **{invoiceRowFiguresSubLabel}** in _{settings} › {settings.nav.dokumente}_ the calculation also stands on their invoice.',
        },
        { heading: 'Paying' },
        {
          text: 'The payment is first **{subPayOffen}**, then **{subPayAbrechnungErstellt}** and in the end **{subPayBezahlt}**. **{subPayTeilbezahlt}** stands there when a report comes to more after the payment; **{subMarkPaid}** settles the rest. Each change is noted in the **{historie}**. You can do three things:',
        },
        {
          facts: [
            [
              '{icon:mail} {subBillingDocument}',
              'The subcontractor gets the statement by e-mail. From then on its amount counts, even if the job still changes.',
            ],
            ['{subMarkPaid}', 'After the transfer. The amount is then fixed.'],
            ['{zuruecksetzen}', 'Takes back a payment that you marked by mistake.'],
          ],
        },
        {
          text: 'A report that the subcontractor wrote is paid in the window of that report: "{article:sub-vonsub-vergutung}".',
        },
      ],
    },
    'sub-encryption': {
      title: 'Encrypting job files',
      search:
        'encryption encrypt key key file pdrkey zvx data protection safe file does not open wrong key key lost new computer reinstalled send again unencrypted pending confirmed',
      content: [
        {
          text: 'You need not do anything: the key is made with the first job and travels in its file. On import the subcontractor takes it over without entering anything. From then on all files are encrypted in both directions.',
        },
        { heading: 'Passing on the key as a file' },
        {
          text: 'In the address book under _{subcontractors}_, open the contact for editing and click **{subKeyExport}**. The subcontractor reads the file in with **{subKeyImport}**, in the entry for you under _{auftraggeber}_.',
        },
        {
          note: 'This entry exists only after the first job was imported.',
        },
        { heading: 'If the key was lost' },
        {
          text: 'If the subcontractor has a new computer, open {icon:partner} **{subcontractors}** on one of their jobs, and there **{subEncryptionKey}**. With **{subKeyRetransmit}** the key comes along again with the next job file. {new:4.27}',
        },
        {
          tip: 'The contact says how far it is: **{subKeyStatusNone}**, **{subKeyStatusPending}** or **{subKeyStatusConfirmed}**. Only the last one means that the key has surely arrived.',
        },
      ],
    },
    'sub-forward': {
      title: 'Forwarding a report to another subcontractor',
      search:
        'forward forwarding other subcontractor no time ill overloaded pass on job hand on report third workshop forwarded archived undo forwarding notify principal',
      content: [
        {
          text: 'If you cannot do the work yourself, forward your report with its photos. The other workshop does the job and bills the principal directly.',
        },
        {
          text: 'This works with reports that you wrote for a principal yourself. You cannot forward reports that the principal assigned to you, that are billed already, or that somebody forwarded to you.',
        },
        {
          steps: [
            'In the row, click {icon:partner} **{subAuftragModalTitle}** and at the bottom {icon:handOn} **{subForwardOpenBtn}**.',
            'Choose the workshop from your contacts, or type its company and e-mail. With **{subForwardSaveContact}** it is kept for the next time, together with its key.',
            'Tick **{subForwardNotifyAuftraggeber}** if the principal is to hear of it. A second e-mail to the principal then opens.',
            'Click **{subForwardSendBtn}** or **{subForwardDownloadBtn}**. Your report is then archived and carries the mark {mark:forwarded}.',
          ],
        },
        {
          text: 'If you change your mind, bring it back into view with **{archiviertAnzeigen}** in the menu {icon:menu} above the list. Click the mark and then **{subForwardRevokeBtn}**. Tell the other workshop too, since it keeps the file.',
        },
        {
          text: 'At the other workshop the report keeps its number. Its own terms with the principal apply. If it has none yet, Zelvano asks once for the agreed share.',
        },
        {
          warning:
            'Your key to the principal is not passed on. So the files between the two are unencrypted at first, until the principal sends the new workshop a job of its own.',
        },
      ],
    },
    'sub-correction': {
      title: 'Correcting a report of the subcontractor',
      search:
        'correction correct report from sub wrong mistake in report changed send correction correction file import correction principal has changed replacement invoice invoice adjusted cancellation amount changed',
      content: [
        {
          text: 'Change the report, and then send the correction to the subcontractor. Both workshops then have the same figures again.',
        },
        { heading: 'As the principal' },
        {
          steps: [
            'After saving, click {mark:correctionDue} in the row. The mark reminds you as long as the subcontractor has the old report.',
            'In the window, click **{subCorrectionSendBtn}**, or download the **{subCorrectionDownloadBtn}**. The mark disappears.',
          ],
        },
        { heading: 'As the subcontractor' },
        {
          text: 'Open the file like a new job. You see which report it changes and what happens to your invoice. Only **{subCorrectionImportConfirm}** takes it over.',
        },
        {
          text: 'If the report is billed already and your amount changes, the button is called **{subCorrectionImportInvoiceConfirm}**. Zelvano cancels the old invoice, creates the new one and proposes the e-mail to the principal.',
        },
        {
          warning:
            'Zelvano does not touch paid or cancelled invoices. It names the difference, and you settle it yourself.',
        },
        {
          warning:
            'If you have changed the report since you last sent it, the correction replaces your changes. The window warns you. Before that, settle with the principal what is to count.',
        },
      ],
    },
  },
})
