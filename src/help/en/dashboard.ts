/*
 * Builds the English wording of the help section about the start page: one article explains the
 * figures and lists, the other the work that can be done from there. It is nearly all data, and
 * the one call runs when the module loads. The German section is imported as a type only, so its
 * shape reaches the call through `typeof german` while its texts are not loaded from here. The
 * empty first call carries just that type argument, and the second takes the texts. Within an
 * article, `content` is an ordered array, so a heading belongs to the blocks that follow it.
 */
import { translateSection } from '../articleTexts'
import type { dashboard as german } from '../de/dashboard'

/**
 * Braced names such as `{markCompleted}` are keys, not English words, so keep their spelling when
 * rewording a sentence. The same key can recur: `{dashInArbeit}` labels a figure, a list and a
 * step in the second article. The days for unbilled jobs come in through `{figure:unbilledDays}`,
 * but the 7 days of the backup notice are typed out in both `search` and the warning, so a changed
 * limit means editing both. The overdue rule says "more days than the term": with 30 days, an
 * invoice delivered 30 days ago is not overdue, one delivered 31 days ago is. Each `facts` entry
 * pairs a label with its explanation.
 */
export const dashboard = translateSection<typeof german>()({
  title: '{dashboard}',
  articles: {
    'dashboard-overview': {
      title: 'What the dashboard shows',
      search:
        'dashboard start page home overview tiles figures numbers new jobs in progress overdue delivered open finished not billed unbilled forgotten to be invoiced payment term due who has not paid sort mixed backup notice yellow amber 7 days today what is to do',
      content: [
        {
          text: 'The dashboard says what is to be done today: which cars are waiting, which are in work and who has not paid yet. A click on a figure opens the list with exactly these documents.',
        },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Reports for hail and parking damage with the status **{statusNeu}**.',
            ],
            ['{dashInArbeit}', 'Reports that are being worked on.'],
            [
              '{dashRechnungenZugestellt}',
              'Invoices that the customer has and that are still open. Paid, cancelled and credited ones do not count.',
            ],
            [
              '{dashUnbilled}',
              'Finished jobs that have lain for days without invoice or receipt. The figure is orange and only there if such jobs exist. A draft already counts as an invoice. In the list the same jobs carry the mark {mark:unbilled}.',
            ],
            [
              '{dashOverdue}',
              'Invoices whose payment term has passed. The figure is red and only there if such invoices exist.',
            ],
          ],
        },
        {
          text: 'After how many days Zelvano reminds you of a finished job is set in _{settings} › {settings.nav.finanzen} › {settings.terms}_. It begins with {figure:unbilledDays}; with 0 it reminds you at once.',
        },
        {
          tip: 'An invoice is overdue when more days have passed since its delivery than the term allows. What counts is the term that it was issued with, else that of the customer, else your usual one. If you change the usual one later, nothing moves for old invoices.',
        },
        { heading: 'The three lists' },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'The next five, with repair date, customer, vehicle, plate, kind and report number.',
            ],
            [
              '{dashInArbeit}',
              'Up to five. With **{markCompleted}** at the end of the row you close the job.',
            ],
            [
              '{dashRechnungenZugestellt}',
              'Up to five. Overdue ones are marked in red. If an invoice covers several cars, **{dashGemischt}** stands under the vehicle.',
            ],
          ],
        },
        {
          text: 'You sort jobs with a click on **{dashRepDatum}**, **{datum}** or **{rapportNr}**; a second click turns the order round. A click on a row leads to the document in its list.',
        },
        {
          warning:
            'If a yellow notice stands at the top, the last automatic backup is more than 7 days old. If something is lost now, the work of these days is missing. Click the notice and then **{autoBackupManualButton}**.',
        },
      ],
    },
    'dashboard-actions': {
      title: 'What you get done right on the dashboard',
      search:
        'done button close finish complete end a job undo delegation delegations open handed over subcontractor sub overview how much do i owe open paid company running jobs remove cross',
      content: [
        {
          text: 'Three things work here without opening a job: closing work, keeping an eye on customers you handed over, and seeing what you owe to subcontractors.',
        },
        { heading: 'Closing a job' },
        {
          text: 'Click **{markCompleted}** under **{dashInArbeit}**. The job leaves the list and is ready to be billed. If it was the wrong one, **{vaultScanUndo}** in the message at the bottom helps.',
        },
        {
          tip: 'In the evening you tick off several finished cars this way in a few seconds.',
        },
        { heading: '{subOpenDelegationsTitle}' },
        {
          text: 'Here stand customers whom you handed over to a subcontractor and for whom there is no report yet: name, business and the day on which you sent the file. When the finished job comes back, the entry disappears by itself. With {icon:dismiss} you remove it by hand.',
        },
        { heading: '{subcontractorSummary}' },
        {
          text: 'At the very bottom each subcontractor has a row. A click on it shows all his jobs, with report number, customer, vehicle and amount.',
        },
        {
          facts: [
            [
              '{subJobsInProgress}, {subJobsCompleted}',
              'How many jobs he has in work and how many are done.',
            ],
            [
              '{subAmountOwed}',
              'What you still owe him for finished work. Francs and euros stand apart.',
            ],
            ['{subAmountPaid}', 'What he has received already.'],
          ],
        },
      ],
    },
  },
})
