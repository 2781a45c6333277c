import { Download, Eye, type LucideIcon, Mail } from 'lucide-react'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import { useAction } from '../panel/useAction'
import { SUB_DOCUMENTS } from './subDocuments'
import type { DelegatedJob } from './useDelegatedJob'

/** All papers of the delegation, each with what can be done with it. */
export function DocumentRows({ delegated }: { delegated: DelegatedJob }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const { job, assignment } = delegated
  const hasAddress = Boolean(assignment.subcontractorSnapshot?.email)
  const rows = SUB_DOCUMENTS.flatMap((paper) => {
    const described = paper.describe(delegated, t)
    return described ? [{ ...paper, ...described }] : []
  })
  const button = (icon: LucideIcon, label: string, work: ((id: string) => unknown) | undefined) =>
    work && (
      <IconButton
        key={label}
        icon={icon}
        label={label}
        disabled={isBusy}
        onClick={() => void run(async () => work(job.id))}
      />
    )
  return (
    <section>
      <h3 className="font-semibold">{t.subDocuments}</h3>
      <ul className="divide-rule divide-y">
        {rows.map(({ id, label, sentAt, preview, download, send }) => (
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
            {hasAddress && button(Mail, `${t.sendRapportHint}: ${label}`, send)}
          </li>
        ))}
      </ul>
      {problem && <Notice tone="error">{problem}</Notice>}
    </section>
  )
}
