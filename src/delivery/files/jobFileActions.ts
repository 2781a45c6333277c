/*
 * Menu items for printing, downloading and copying the reports of a job. Small factories build
 * them from an icon, a text key and a function that does the work for one variant. The discount
 * shapes the menu: without one an action is a single item, with one it splits by variant. The code
 * behind the actions is imported when an item is run.
 */
import { Copy, Download, type LucideIcon, Mail, Printer } from 'lucide-react'
import type { BatchAction, JobAction } from '../../jobs/jobActions'
import type { TextKey, TextTable } from '../../locales/types'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { JobVariant } from '../jobVariant'

/** The documents are loaded with the first one. */
const loadPrinting = () => import('./printJobPDF')
const loadDownloads = () => import('./downloadJobPDFs')

type Work = (id: string, variant: JobVariant) => Promise<unknown>

const VARIANTS = { mit: 'variantKunde', ohne: 'variantVersicherung' } as const

/**
 * Gives the wording for the variant's recipient, "mit" for the customer and "ohne" for the
 * insurer.
 */
const nameVariant = (variant: JobVariant, t: TextTable) => t[VARIANTS[variant]]

const ofVariant = (variant: JobVariant, icon: LucideIcon, work: Work): JobAction => ({
  describe: (_, t) => ({ icon, label: nameVariant(variant, t) }),
  run: (id) => work(id, variant),
})

/** A job with a discount has a report for the customer and one for the insurer: the item unfolds. */
const forReports = (
  icon: LucideIcon,
  label: TextKey,
  work: Work,
  more: readonly JobAction[] = [],
): readonly JobAction[] => [
  {
    // This item and the next exclude each other, so a job shows exactly one of the two.
    describe: (job, t) => (hasDiscount(job) ? undefined : { icon, label: t[label] }),
    // For a download the variant makes no difference here: a job without a discount has one report
    // either way.
    run: (id) => work(id, 'ohne'),
  },
  {
    describe: (job, t) => (hasDiscount(job) ? { icon, label: t[label] } : undefined),
    actions: [ofVariant('mit', icon, work), ofVariant('ohne', icon, work), ...more],
  },
]

const print: Work = async (id, variant) => (await loadPrinting()).printJobPDF(id, variant)
const download: Work = async (id, variant) => (await loadDownloads()).downloadJobPDFs(id, variant)

/**
 * Listed only under the unfolding item, as "beide" yields two files only when there is a discount.
 */
const downloadBoth: JobAction = {
  describe: (_, t) => ({
    icon: Download,
    label: `${nameVariant('mit', t)} + ${nameVariant('ohne', t)}`,
  }),
  run: async (id) => (await loadDownloads()).downloadJobPDFs(id, 'beide'),
}

export const printJob = forReports(Printer, 'drucken', print)
/**
 * Printing has no such extra entry; its two reports are printed one at a time.
 */
export const downloadJob = forReports(Download, 'downloadPDF', download, [downloadBoth])

/** One item for each report that the job has. */
const asCopy = (icon: LucideIcon, label: TextKey, work: Work): readonly JobAction[] =>
  (['mit', 'ohne'] as const).map((variant) => ({
    describe(job, t) {
      // Both variants show, each with its name in brackets. With three ways to send a copy, such a
      // job offers six items.
      if (hasDiscount(job)) return { icon, label: `${t[label]} (${nameVariant(variant, t)})` }
      // One of the pair has to vanish, or the single report would be listed twice.
      return variant === 'ohne' ? { icon, label: t[label] } : undefined
    },
    run: (id) => work(id, variant),
  }))

/** Marked as copies, for those who have had the document already. */
export const copyJobDocument: JobAction = {
  // Leaving out the parent item hides all copy actions below it.
  describe: (job, t) =>
    isAuftraggeberBilledJob(job) ? undefined : { icon: Copy, label: t.kopieAction },
  actions: [
    ...asCopy(Printer, 'druckenAlsKopie', async (id, variant) =>
      (await loadPrinting()).printJobPDF(id, variant, { asCopy: true }),
    ),
    ...asCopy(Mail, 'emailAlsKopie', async (id, variant) =>
      (await import('../jobMails/emailJobPDF')).emailJobPDF(id, {
        asCopy: true,
        withDiscount: variant === 'mit',
      }),
    ),
    ...asCopy(Download, 'pdfHerunterladenAlsKopie', async (id, variant) =>
      (await loadDownloads()).downloadJobCopy(id, variant),
    ),
  ],
}

export const downloadSelected: BatchAction = {
  // The note with the count appears from two jobs on; for one, the spread of false adds nothing.
  describe: ({ length: count }, t) => ({
    icon: Download,
    label: t.downloadPDF,
    ...(count > 1 && { note: fillPlaceholders(t.batchDownloadTooltip, { count }) }),
  }),
  run: async (ids) => (await loadDownloads()).downloadSeveralJobs(ids),
}
