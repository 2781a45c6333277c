/*
 * Lists papers with up to three icon buttons each, for preview, download and sending. The rows
 * share one useAction, so its busy state disables the buttons of the whole list, and its problem
 * is shown once below them.
 */
import { Download, Eye, type LucideIcon, Mail } from 'lucide-react'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'

/** Each throws what to tell the user. */
type Work = (jobId: string) => Promise<unknown>

/**
 * The three kinds of work are optional, and one that is left out gets no button. Without sentAt
 * the line with the date is missing too.
 */
export type PaperRow = {
  id: string
  label: string
  sentAt?: string | undefined
  preview?: Work
  download?: Work
  send?: Work
}

/** The papers between two workshops, each with what can be done with it. */
export function PaperRows({ jobId, papers }: { jobId: string; papers: readonly PaperRow[] }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  // Gives undefined for missing work, which React renders as nothing. The job's id is passed in
  // here, so a row can be built without binding it. Callers put the paper's name in the label,
  // which tells apart the same icon in different rows.
  const button = (icon: LucideIcon, label: string, work: Work | undefined) =>
    work && (
      <IconButton
        key={label}
        icon={icon}
        label={label}
        disabled={isBusy}
        onClick={() => void run(() => work(jobId))}
      />
    )
  return (
    <section>
      <h3 className="font-semibold">{t.subDocuments}</h3>
      <ul className="divide-rule divide-y">
        {papers.map(({ id, label, sentAt, preview, download, send }) => (
          <li key={id} className="flex min-h-10 items-center gap-2">
            <span className="min-w-0 flex-1">
              {label}
              {sentAt && (
                <span className="block text-xs text-emerald-800">
                  {t.subSentOn} {formatDateTime(sentAt)}
                </span>
              )}
            </span>
            {button(Eye, `${t.subPreviewPdf}: ${label}`, preview)}
            {button(Download, `${t.subDownloadPdf}: ${label}`, download)}
            {button(Mail, `${t.sendRapportHint}: ${label}`, send)}
          </li>
        ))}
      </ul>
      {problem && <Notice tone="error">{problem}</Notice>}
    </section>
  )
}
