import { CircleAlert, CircleCheck, TriangleAlert } from 'lucide-react'
import { useState } from 'react'
import {
  runScanSelfTest,
  type ScanTestOutcome,
  type ScanTestResult,
} from '../../host/scan/runScanSelfTest'
import { getScanAccess } from '../../host/scan/scanAccess'
import { formatScanDiagnostic } from '../../host/scan/scanDiagnostic'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { drawTestDocument, TEST_PLATE } from './drawTestDocument'

const TEXTS: { [Outcome in ScanTestOutcome]: TextKey } = {
  ok: 'settingsScanTestSuccess',
  ok_no_read: 'settingsScanTestNoRead',
  format: 'settingsScanTestFormat',
  config: 'settingsScanTestConfig',
  auth: 'scanAuthError',
  quota: 'scanFailRateLimit',
  network: 'settingsScanTestNetwork',
  failed: 'settingsScanTestFailed',
}

const LOOKS = {
  ok: { icon: CircleCheck, tone: 'text-emerald-800' },
  ok_no_read: { icon: TriangleAlert, tone: 'text-orange-700' },
}
const FAILED = { icon: CircleAlert, tone: 'text-red-700' }

/** Has the provider read a document that names nobody. */
export function ScanKeyTest() {
  const { t } = useI18n()
  const { canAsk, ...access } = getScanAccess(useSettings())
  const [isTesting, setTesting] = useState(false)
  const [result, setResult] = useState<ScanTestResult>()
  async function run() {
    setTesting(true)
    setResult(undefined)
    const scan = { ...access, ...drawTestDocument(), country: 'CH' }
    setResult(await runScanSelfTest(scan, { licensePlate: TEST_PLATE }))
    setTesting(false)
  }
  const outcome = result?.outcome ?? 'failed'
  const { icon: Icon, tone } =
    outcome === 'ok' || outcome === 'ok_no_read' ? LOOKS[outcome] : FAILED
  const labels = { chars: t.scanDiagChars, attempt: t.scanDiagAttempt }
  return (
    <div className="flex flex-wrap items-start gap-3">
      <Button busy={isTesting} disabled={!canAsk} onClick={() => void run()}>
        {isTesting ? t.settingsScanTesting : t.settingsScanTest}
      </Button>
      {result && (
        <div role="status" className={`flex min-w-0 flex-1 basis-64 gap-2 py-1.5 ${tone}`}>
          <Icon aria-hidden className="mt-0.5 size-4 shrink-0" />
          <div className="min-w-0">
            <p>{t[TEXTS[outcome]]}</p>
            {result.diagnostic && (
              <p className="text-ink-soft text-xs wrap-anywhere">
                {t.scanDiagTitle}: {formatScanDiagnostic(result.diagnostic, labels)}
              </p>
            )}
          </div>
        </div>
      )}
    </div>
  )
}
