/*
 * Renders the two notices about jobs that stand in the way of a transfer or resemble it. A block
 * is an error, with its text chosen by kind and a button where the user can act on it: to the
 * existing job for a duplicate, to the settings for a currency. A similar job is only a warning,
 * with a link to its preview.
 */
import { previewJobPDF } from '../../delivery/preview/previewJob'
import { showJob } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import type { EstimateRecord } from '../../records/types/estimate'
import { openSettings } from '../../settings/openSettings'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { shownFile } from '../opening/receivedFiles'
import type { TransferBlock } from './findTransferBlock'

/**
 * There is no default on purpose of the types: with strict checks, a new kind in TransferBlock
 * fails to compile here until it has its texts. Only the region and duplicate texts have
 * placeholders to fill.
 */
function describe(block: TransferBlock, t: TextTable): [title: string, text: string] {
  switch (block.kind) {
    case 'version':
      return [t.jobTransferBlockVersionTitle, t.jobTransferBlockVersionBody]
    case 'region':
      return [
        t.jobTransferBlockRegionTitle,
        fillPlaceholders(t.jobTransferBlockRegionBody, { from: block.from, to: block.to }),
      ]
    case 'currency':
      return [t.jobTransferBlockCurrencyTitle, t.jobTransferBlockCurrencyBody]
    case 'own':
      return [t.jobTransferBlockSelfTitle, t.jobTransferBlockSelfBody]
    case 'duplicate': {
      const nr = block.job.reportNumber || '—'
      return [
        t.jobTransferBlockDuplicateTitle,
        fillPlaceholders(t.jobTransferBlockDuplicateBody, { nr }),
      ]
    }
  }
}

/**
 * The handler's result is ignored, so it may return anything, a promise included.
 */
type LinkProps = { job: EstimateRecord; onClick: () => unknown }

const JobLink = ({ job, onClick }: LinkProps) => (
  <Button size="sm" onClick={onClick}>
    {job.reportNumber || '—'}
  </Button>
)

/**
 * For a duplicate there is nothing left to import, so the file is closed before the list moves to
 * the job. SameJobWarning leaves the file open instead.
 */
function leadTo(job: EstimateRecord) {
  shownFile.close()
  showJob(job)
}

/** Why the job can't be taken over, and the way to what can be done about it. */
export function TransferBlockNotice({ block }: { block: TransferBlock }) {
  const { t } = useI18n()
  const [title, text] = describe(block, t)
  return (
    <Notice
      tone="error"
      title={title}
      action={
        <>
          {block.kind === 'duplicate' && (
            <JobLink job={block.job} onClick={() => leadTo(block.job)} />
          )}
          {block.kind === 'currency' && (
            <Button size="sm" onClick={() => openSettings('hagelschaden', 'swiss-currency')}>
              {t.settings}
            </Button>
          )}
        </>
      }
    >
      {text}
    </Notice>
  )
}

/** The job is looked at above the file, which may still be taken over. */
export function SameJobWarning({ job }: { job: EstimateRecord }) {
  const { t } = useI18n()
  // A job without a number shows a dash, here as on the button.
  const text = fillPlaceholders(t.jobTransferWarnSameJob, { nr: job.reportNumber || '—' })
  return (
    <Notice tone="warning" action={<JobLink job={job} onClick={() => previewJobPDF(job.id)} />}>
      {text}
    </Notice>
  )
}
