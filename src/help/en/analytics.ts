/*
 * Supplies the English help on the figures page: what the key figures mean, which filters and
 * sections exist, and how the value of a job is shared among technicians. The module does one
 * thing: it passes a single object of texts through translateSection on load and exports the
 * result. The German section is imported as a type only, so it serves as the shape to translate
 * against, and this import brings no German text in at run time. Inside an article, the key of
 * each block, such as text, facts, steps or warning, tells its kind, and markers in braces stand
 * within the strings.
 */
import { translateSection } from '../articleTexts'
import type { analytics as german } from '../de/analytics'

/**
 * The empty first call carries only the type argument; the texts go to the function it returns, so
 * both pairs of brackets are needed. "Seven boxes" and "seven sections" count the facts rows
 * beneath them and must change with them. {article:analytics-team} names a key of this object, so
 * renaming that key breaks the match. In the pay rule, 10 AW make an hour: 25 AW at 60 an hour and
 * 50 per cent give 75. A share typed by hand stays a proportion: 600 of 1000 becomes 720 if the
 * job grows to 1200. It outranks the panel split, which outranks even sharing.
 */
export const analytics = translateSection<typeof german>()({
  title: '{analytics}',
  articles: {
    'analytics-overview': {
      title: 'What the key figures mean',
      search:
        'key figures numbers statistics revenue turnover how much did i earn payments received money in outstanding receivables average job value days until payment when do customers pay conversion rate accepted empty no data server',
      content: [
        {
          text: 'The tab **{analytics}** turns your reports and invoices into figures: what you billed, what is still open and how fast customers pay.',
        },
        {
          warning:
            'Zelvano works all this out on your device, with the data that is here. Nothing goes to a server for it.',
        },
        { heading: 'The seven boxes at the top' },
        {
          facts: [
            [
              '{analyticsKpiReceived}',
              '{new:4.27} What really came in on invoices. If an insurer pays too much, that counts here, but not in the revenue. So the figures agree with the tables for the tax. Receipts do not count.',
            ],
            [
              '{analyticsKpiOutstanding}',
              '{new:4.27} What customers still owe, after part payments and write-offs. The same total stands above the list of invoices.',
            ],
            [
              '{analyticsKpiRevenue}',
              'What you billed in the period, one line for each currency. It does not matter whether it has been paid yet.',
            ],
            ['{analyticsKpiAvgJob}', 'What a job brings in on average.'],
            ['{analyticsKpiPaidJobs}', 'How many of the jobs are paid, in per cent too.'],
            ['{analyticsKpiLeadTime}', 'How many days customers take on average.'],
            ['{analyticsKpiConversion}', 'How many of the jobs became an invoice.'],
          ],
        },
        {
          text: 'If you have no reports and invoices yet, the page stays empty. It does not show zeros then.',
        },
      ],
    },
    'analytics-filters': {
      title: 'Choosing period and filters',
      search:
        'period filter date from to month quarter this year last year last 30 days 90 days 12 months currency region hail parking damage type narrow down compare francs euros add up',
      content: [
        {
          text: 'What you choose in the bar at the top applies to all figures of the page.',
        },
        {
          facts: [
            ['{analyticsDateRange_all}', 'Everything you ever entered.'],
            ['{analyticsDateRange_ytd}', 'Since 1 January.'],
            ['{analyticsDateRange_last12m}', 'One year back from today.'],
            ['{analyticsDateRange_last90d}', 'About a quarter.'],
            ['{analyticsDateRange_last30d}', 'About a month.'],
            ['{analyticsDateRange_custom}', 'You choose the first and the last day yourself.'],
          ],
        },
        {
          text: 'Beside it you choose currency, region and type of damage, that is hail or parking damage. Currency and region only stand there if you really work with more than one.',
        },
        {
          warning:
            'Zelvano never adds up amounts in different currencies. Francs, euros and dollars each have a line of their own.',
        },
        {
          tip: 'Click a row, for example an overdue customer. You then see their invoices at once.',
        },
      ],
    },
    'analytics-sections': {
      title: 'The seven sections',
      search:
        'sections blocks chart monthly revenue cash flow best customers top customers insurers overdue customers funnel conversion dent sizes most frequent panels makes discount margin subcontractors principals arrange move order fold section missing',
      content: [
        {
          text: 'Each section answers one question about your business. If there is no data for it, it is missing. So whoever works alone sees no empty boxes.',
        },
        {
          facts: [
            [
              '{analyticsRevenueTitle}',
              'The revenue of each month as bars, open invoices by their age and the five customers who have not paid for longest.',
            ],
            [
              '{analyticsCustomersTitle}',
              'Your best customers with their last job, the main insurers and the split into companies, private people and insurers.',
            ],
            [
              '{analyticsFunnelTitle}',
              'How jobs become invoices and invoices become payments, with the rate of each step.',
            ],
            [
              '{analyticsOperationsTitle}',
              'The value of the jobs by type of damage, the size of the dents, the most frequent panels and makes and what discounts cost you.',
            ],
            [
              '{analyticsTeamTitle}',
              'What each technician did and gets for it. More about it: "{article:analytics-team}".',
            ],
            [
              '{analyticsSubTitle}',
              'Only if you pass on jobs: pay, margin, what is paid and what is open and how long it takes until payment, for each business. What it reported itself has a row of its own.',
            ],
            [
              '{analyticsAufTitle}',
              'Only if you work for other businesses: how many jobs you got from each one, finished, billed and were paid for.',
            ],
          ],
        },
        {
          tip: 'With **{analyticsArrange}** at the top right you drag the sections by {icon:drag} into your order. **{analyticsArrangeDone}** ends that, **{analyticsLayoutReset}** brings back the usual one. A click on a title folds the section in or out. All this only applies to this device.',
        },
      ],
    },
    'analytics-team': {
      title: 'What each technician earned',
      search:
        'technician wage wages pay payout bonus commission paid out mark as paid employee performance revenue per technician split job value share change adjust two technicians r&r remove refit aw copy excel spreadsheet week calendar week hourly pay',
      content: [
        {
          text: 'The section **{analyticsTeamTitle}** shows what each technician worked and is due for it. It is the basis for wages and bonuses.',
        },
        { heading: 'How the revenue is shared' },
        {
          text: 'The value of each job, after the discount and without tax, is shared among the dent repair technicians named with the vehicle. So it measures the work and not the invoices; their full amounts are shown by **{analyticsCustomersTitle}**.',
        },
        {
          text: 'If nobody is named in the job, it counts for the main user. That is whoever is entered with first and last name in _{settings} › {settings.nav.betrieb} › {unternehmensdaten}_. Only finished work reports count, on the date shown in the list, and no archived ones.',
        },
        { heading: 'The jobs of a technician' },
        {
          text: 'Click a name to see the jobs. A click on one of them opens the preview of the report; you can print it there too.',
        },
        {
          facts: [
            [
              'Each row',
              'Date, company, make, model, plate or chassis number and the value of the job.',
            ],
            ['H and P', 'Hail and parking damage, in every language.'],
            ['Star *', 'Several technicians share the job.'],
            [
              '{analyticsRrWorkload}',
              'Those who remove and refit parts have a table of their own. It shows AW in place of an amount, since the value of the job goes entirely to those who repair the dents.',
            ],
          ],
        },
        { heading: 'Pay and "{techJobsColPaid}" {new:4.26}' },
        {
          text: 'Those who repair dents get a percentage of their share. Those who remove and refit parts get AW × hourly rate × percentage; 10 AW are one hour. Both stand in _{settings} › {settings.nav.team}_. As long as nothing is entered there, there is a dash here.',
        },
        {
          text: 'Once you have paid out a job, tick it under **{techJobsColPaid}**. At the bottom it then says what is still missing. If work is added later, the row names the rest; a click on the box notes that as paid too. The main user does not have this column: nobody pays themselves.',
        },
        { heading: 'Changing a share by hand' },
        {
          steps: [
            'Click the value of the job in the row.',
            'Type the amount and press [Enter].',
            'The other technicians get the rest. The total of the job stays the same.',
            'The sign † shows that somebody has changed the share.',
            'If you want to share evenly again, click the value once more and then {icon:undo}. The † is gone after that.',
          ],
        },
        {
          text: 'This amount too is after the discount and without tax. Zelvano remembers the proportion: if the report changes, all shares change with it. Removing and refitting is always shared evenly.',
        },
        {
          text: 'If you assigned single panels in the hail job, that split applies. The sign ‡ shows it. An amount by hand comes first, and {icon:undo} leads back to the panels. Jobs are only shared evenly without an assignment.',
        },
        { heading: 'Jobs with other businesses' },
        {
          warning:
            'Jobs that you passed on, received or did as a subcontractor do not count for the dent repair technicians, since their report names the full price for the customer. Their money stands under **{analyticsSubTitle}** and **{analyticsAufTitle}**. The table for removing and refitting contains them.',
        },
        { heading: 'Handing on the list' },
        {
          text: '**{copy}** at the top right takes the whole list along. In an e-mail you paste it as a table, in Excel as figures. **{techJobsGroupByWeek}** gives each week a title and a total, and with {icon:copy} you copy a single week.',
        },
      ],
    },
  },
})
