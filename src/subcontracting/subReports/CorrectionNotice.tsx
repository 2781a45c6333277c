import { Download, Send } from 'lucide-react'
import type { ReactNode } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { EstimateRecord } from '../../records/types/estimate'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'
import { sendCorrectionToSub } from './sendCorrection'

type Props = {
  job: EstimateRecord
  /** Where no other paper of the report stands. */
  hasDownload?: boolean
  title?: string | undefined
  /** What else there is to know before the correction goes out. */
  children?: ReactNode
}

/** The subcontractor who wrote the report still has it as it was before a change. */
export function CorrectionNotice({ job, hasDownload, title, children }: Props) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const send = (channel: 'email' | 'download') => run(() => sendCorrectionToSub(job.id, channel))
  return (
    <Notice
      tone="warning"
      title={title}
      action={
        <div className="flex flex-wrap gap-2">
          <Button size="sm" icon={Send} busy={isBusy} onClick={() => void send('email')}>
            {t.subCorrectionSendBtn}
          </Button>
          {hasDownload && (
            <Button
              size="sm"
              icon={Download}
              disabled={isBusy}
              onClick={() => void send('download')}
            >
              {t.subCorrectionDownloadBtn}
            </Button>
          )}
        </div>
      }
    >
      {t.subCorrectionPendingHint}
      {children}
      {problem && <p className="font-semibold">{problem}</p>}
    </Notice>
  )
}
