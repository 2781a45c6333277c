/*
 * Shows the address of a folder and the outcome of a probe that reads it and tries to write there.
 * The outer component holds a counter that is the key of the inner one, so a retry mounts the
 * inner one anew and the probe starts over behind a spinner. The caller hears of each outcome
 * through onReport.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Spinner } from '../../ui/Spinner'
import { useRead } from '../../utils/useRead'
import { buildVaultProbeReport } from './buildVaultProbeReport'
import { readableAddress } from './joinWebDavUrl'
import { VaultProbeReportView } from './VaultProbeReportView'

type Props = {
  /**
   * Shown as text and nothing more: the probe takes no address and looks into the folder that is
   * chosen when it runs.
   */
  baseUrl: string
  /** Whether the folder can be used. */
  onReport?: (isUsable: boolean) => void
}

/** Looks into the folder at once, and again where it can't be written. */
export function FolderReport({ baseUrl, onReport }: Props) {
  const [attempt, setAttempt] = useState(0)
  return (
    <div className="space-y-3">
      <p className="font-mono text-xs wrap-anywhere">{readableAddress(baseUrl)}</p>
      <Report key={attempt} onReport={onReport} onRetry={() => setAttempt(attempt + 1)} />
    </div>
  )
}

type ReportProps = { onReport: Props['onReport']; onRetry: () => void }

function Report({ onReport, onRetry }: ReportProps) {
  const { t } = useI18n()
  const [report] = useRead(async () => {
    const read = await buildVaultProbeReport()
    // Told before the report is drawn. Read errors don't count against the folder, just a failed
    // write test.
    onReport?.(read.writeTestPassed)
    return read
  })
  if (!report) {
    return (
      <p role="status" className="text-ink-soft flex items-center gap-2 py-4">
        <Spinner />
        {t.webdavLooking}
      </p>
    )
  }
  return (
    <>
      <VaultProbeReportView report={report} />
      {!report.writeTestPassed && <Button onClick={onRetry}>{t.cameraRetry}</Button>}
    </>
  )
}
