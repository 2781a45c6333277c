/*
 * Turns a finished probe report into text: the write outcome, a warning where nothing was found,
 * two lists of facts, and the read errors. It reads nothing itself and keeps no state. The facts
 * are built as pairs of icon and text first, so that both lists share one way of drawing.
 */
import {
  Banknote,
  Car,
  Image,
  type LucideIcon,
  MonitorCheck,
  ReceiptText,
  Settings,
  Users,
} from 'lucide-react'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { VaultProbeReport } from './buildVaultProbeReport'

/**
 * Further problems are cut off without a word. buildVaultProbeReport names two at most.
 */
const SHOWN_PROBLEMS = 6

/**
 * The text is also the React key in Facts, so two facts of one list must not read the same.
 */
type Fact = [icon: LucideIcon, text: string]

/** Whether the folder can be used comes first, then what lies in it. */
export function VaultProbeReportView({ report }: { report: VaultProbeReport }) {
  const { t } = useI18n()
  const { customerCount, primaryDeviceName, settingsUpdatedAt, readErrors } = report
  // A customer count of null means that the list is absent or unusable and gets its own words; 0
  // is a real count and is written as one.
  const records: Fact[] = [
    [Car, writeCount(t, 'webdavProbeRapports', report.rapportYearFolders)],
    [
      Users,
      customerCount === null
        ? t.webdavProbeCustomersUnknown
        : writeCount(t, 'webdavProbeCustomers', customerCount),
    ],
    [ReceiptText, writeCount(t, 'webdavProbeInvoices', report.invoiceCount)],
  ]
  const business: Fact[] = [
    [
      MonitorCheck,
      primaryDeviceName
        ? fillPlaceholders(t.webdavProbePrimary, { name: primaryDeviceName })
        : t.webdavProbePrimaryNone,
    ],
    [
      Settings,
      settingsUpdatedAt
        ? fillPlaceholders(t.webdavProbeSettingsFresh, {
            date: formatDateTime(new Date(settingsUpdatedAt).toISOString()),
          })
        : t.webdavProbeSettingsNone,
    ],
    [Image, report.hasLogo ? t.webdavProbeLogoPresent : t.webdavProbeLogoAbsent],
    [Banknote, report.hasIban ? t.webdavProbeIbanPresent : t.webdavProbeIbanAbsent],
  ]
  // With a read error the zeros prove nothing, so the folder isn't called empty then. Invoices
  // need no check of their own: they are counted inside year folders, and without those their
  // count is 0.
  const isEmpty =
    !report.rapportYearFolders && !customerCount && !settingsUpdatedAt && readErrors.length === 0
  return (
    <div className="space-y-3">
      <WriteOutcome report={report} />
      {isEmpty && (
        <Notice tone="warning" title={t.webdavProbeEmptyTitle}>
          {t.webdavProbeEmptyHint}
        </Notice>
      )}
      <Facts facts={records} />
      <hr className="border-rule" />
      <Facts facts={business} />
      {readErrors.length > 0 && (
        <Notice tone="warning" title={t.webdavProbeReadErrorsHeading}>
          {readErrors.slice(0, SHOWN_PROBLEMS).map((problem) => (
            <p key={problem} className="font-mono text-xs wrap-anywhere">
              {problem}
            </p>
          ))}
        </Notice>
      )}
    </div>
  )
}

function WriteOutcome({ report: { writeTestPassed, writeGuard } }: { report: VaultProbeReport }) {
  const { t } = useI18n()
  if (!writeTestPassed) return <Notice tone="error">{t.webdavProbeWriteFail}</Notice>
  // A passed test comes with a guard, so whatever isn't 'guarded' here ends in the warning below.
  // That folder still counts as usable, since FolderReport passes on the write test alone.
  if (writeGuard === 'guarded') return <Notice tone="success">{t.webdavProbeWriteOk}</Notice>
  return (
    <Notice tone="warning" title={t.folderUnguardedTitle} className="whitespace-pre-line">
      {t.folderUnguardedMessage}
    </Notice>
  )
}

const Facts = ({ facts }: { facts: readonly Fact[] }) => (
  <ul className="space-y-1.5">
    {facts.map(([Icon, text]) => (
      <li key={text} className="flex gap-2">
        <Icon aria-hidden className="text-ink-soft mt-0.5 size-4 shrink-0" />
        {text}
      </li>
    ))}
  </ul>
)
