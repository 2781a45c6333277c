/*
 * Explains in English how a document's past can be traced: the log of actions, the earlier
 * versions with their PDFs, and the archive for old log entries. The three articles build on each
 * other, from finding the history, through what a version holds and when one is made, to keeping,
 * handing over and checking the log. All of it is plain data in one object, given to
 * translateSection when the module loads and typed against the German section. That import is for
 * types only and leaves no trace at run time.
 */
import { translateSection } from '../articleTexts'
import type { audit as german } from '../de/audit'

/**
 * Names in braces, such as {historie} or {statusErledigt}, are keys and stay as they are even
 * where they look like German words; only the text around them is translated. Several sentences
 * count what follows: three things kept, two tabs, four moments, two options. Adding or removing a
 * row means changing the number too. The triggers for a version and the moments for a PDF are
 * separate lists: a report that is sent and then edited meets {versionTriggerSend} and
 * {versionTriggerEdit}, but only the sending is among the four PDF moments. The retention choices
 * are written out in the prose, so a changed choice must be changed there as well.
 */
export const audit = translateSection<typeof german>()({
  title: 'History and proof',
  articles: {
    'audit-trail': {
      title: 'Who changed what, and when?',
      search:
        'history log activity log clock who changed when was it sent e-mail arrived delivered proof evidence trace tax office auditor inspector insurer asks tampering tamper-proof timeline details note audit trail',
      content: [
        {
          text: 'For each document, Zelvano records who created, changed, sent or cancelled it, and when. You do not have to switch anything on. Three things are kept:',
        },
        {
          facts: [
            [
              '{activityLog}',
              'Every action, such as creating, editing, sending, cancelling and archiving. Each comes with the date, the time and who triggered it.',
            ],
            [
              '{emailHistory}',
              'Every e-mail you sent, with its recipient and time, and whether it was delivered.',
            ],
            [
              '{documentVersions}',
              'The state before each important change, with the PDF that the customer received at the time.',
            ],
          ],
        },
        { heading: 'Why the log counts as proof' },
        {
          text: 'Each entry is chained to the one before. If somebody changes an entry later, the chain no longer fits together, and a check shows the place.',
        },
        { heading: 'Where to see the history' },
        {
          text: 'Open {icon:menu} in the row of the document and click {icon:history} **{historie}**. The history opens on the right, with two tabs:',
        },
        {
          facts: [
            [
              '{timelineStory}',
              'The main steps on a timeline: created, in progress, done, invoiced, paid.',
            ],
            [
              '{timelineDetails}',
              'Everything, including saves in between and recalculations. The e-mails and the versions are here too.',
            ],
          ],
        },
        {
          text: 'The colours on the timeline: grey means created, blue in progress, {green:green} done, sent or paid, {red:red} cancelled. At the top you can write down a note, for example after a phone call.',
        },
      ],
    },
    'audit-versions': {
      title: 'Earlier versions and the PDF of the time',
      search:
        'version versions v2 v3 earlier state old copy before after pdf of the time what did the customer receive complaint dispute deduction insurer pays less proof overwritten changed after sending original report invoice find again',
      content: [
        {
          text: 'If you change a document that was already sent, its earlier state is kept. In the history {icon:history} you find every version under **{timelineDetails}** › **{documentVersions}**.',
        },
        {
          text: 'In the list, the document then carries a mark: {mark:version}, later v3 and so on. For jobs, a click on it opens the versions.',
        },
        { heading: 'When a version is created' },
        {
          facts: [
            ['{versionTriggerSend}', 'Before the document goes out by e-mail.'],
            ['{versionTriggerHandOut}', 'When an invoice is printed or downloaded.'],
            ['{versionTriggerEdit}', 'Before you change a document that was sent.'],
            [
              '{versionTriggerStatus}',
              'When the status changes, for example to **{statusErledigt}**.',
            ],
            ['{versionTriggerCancel}', 'Before you cancel an invoice.'],
            ['{versionTriggerCreditNote}', 'Before you create a credit note.'],
            ['{versionTriggerRecalc}', 'Before the amount is calculated again.'],
            [
              '{versionTriggerCustomerApproval}',
              'When the customer signs the work report on the screen.',
            ],
            ['{versionTriggerSyncMerge}', 'Before a change from another device is taken over.'],
          ],
        },
        { heading: 'The PDF of the time' },
        {
          text: 'Each time you send or complete something, Zelvano keeps the PDF exactly as it was at that moment. You download it beside its version with {icon:download}. This needs a work folder. It is deleted only if you switch that on under _{settings} › {settings.nav.speicher} › {pdfArchiv}_.',
        },
        { text: 'It happens at four moments:' },
        {
          list: [
            'You send a report, an invoice, a credit note or an assignment of claims by e-mail.',
            'A job changes to **{statusErledigt}** or an invoice to **{statusRechnungZugestellt}**.',
            'You cancel an invoice.',
            'You create a credit note.',
          ],
        },
        {
          tip: 'If a customer complains or an insurer cuts the amount, answer with this PDF. It shows exactly what you sent.',
        },
      ],
    },
    'audit-retention': {
      title: 'Keeping, exporting and checking the log',
      search:
        'retention keep archive archiving 10 years gobd gebüv law legal duty tax audit tax office accountant bookkeeper auditor export json log hand over chain check break breaks seal forensic package expert old entries gone missing',
      content: [
        {
          text: 'Old entries of the log move to an archive by themselves. This keeps Zelvano fast, and nothing is lost.',
        },
        { heading: 'How long entries stay here' },
        {
          text: 'You choose the period on the computer under _{settings} › {settings.nav.speicher} › {auditRetentionTitle}_. The default is **{auditRetention24}**. You can also choose {auditRetention12}, {auditRetention60}, {auditRetention120} or **{auditRetentionUnlimited}**. The archive consists of files in the work folder, so it belongs to its backups.',
        },
        {
          text: 'With **{auditRetentionRunButton}** you archive at once. Under **{auditRetentionRestoreSection}** you bring single years back. In the history of a document, tick **{auditRetentionShowArchived}** to see the archive as well.',
        },
        {
          warning:
            'The archive counts towards the retention required by law: 10 years under GeBüV in Switzerland and under GoBD in Germany. Zelvano deletes nothing from it. But if the work folder is lost, the archive is lost too. So always back up the whole work folder.',
        },
        { heading: 'Handing the log over' },
        {
          text: 'If your accountant or an auditor asks for the log, click **{auditExport}** under _{settings} › {settings.nav.speicher} › {auditProtokoll}_. The file contains the whole log.',
        },
        { heading: 'Checking that nothing was changed' },
        {
          text: 'Click **{chainCheckButton}** on the same card. If all is well, it says: "{chainAllValid}".',
        },
        {
          text: 'The check skips entries from a backup or a second device. It lists every break that it cannot explain, with its date, document and trigger. You then have two options:',
        },
        {
          facts: [
            [
              '{chainForensicExport}',
              'Saves the entry, its neighbours and the document that belongs to it in one file. An expert can examine the case with it.',
            ],
            [
              '{chainSealButton}',
              'You accept breaks that come from old backups or from syncing between devices. Later changes are still checked. The sealing itself is recorded in the log too.',
            ],
          ],
        },
      ],
    },
  },
})
