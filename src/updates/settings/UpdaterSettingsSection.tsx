/*
 * Shows the version of the program and, below it, whatever fits the updater's present phase: a
 * line, a notice or a progress bar. Phase and running work are read from the shared updater store,
 * and the buttons call actions that write their outcome back there, so the section holds no state
 * of its own. A phase without a branch here ends in the idle line, which offers a check.
 */
import { CircleCheck, RefreshCw } from 'lucide-react'
import type { ReactNode } from 'react'
import { getHostBridge } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { Spinner } from '../../ui/Spinner'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { APP_BUILD_VERSION } from '../../utils/version'
import { DownloadProgress } from '../DownloadProgress'
import { explainUpdaterError } from '../explainUpdaterError'
import { NotesButton } from '../notices/NotesButton'
import { checkNow, downloadNow, installNow, useUpdater } from '../updaterState'

export function UpdaterSettingsSection() {
  const { t } = useI18n()
  // Without a host bridge, or with one that names no version, the version built into the page is
  // shown.
  const version = getHostBridge()?.appVersion ?? APP_BUILD_VERSION
  return (
    <div className="space-y-3">
      <p>{fillPlaceholders(t.updaterVersionLabel, { version })}</p>
      <UpdaterPhase />
      <p className="text-ink-soft text-sm">{t.updaterDescription}</p>
    </div>
  )
}

function UpdaterPhase() {
  const { t } = useI18n()
  const { status, underWay } = useUpdater()
  // Built once for the three phases that offer it: up to date, error and idle. It stays busy as
  // long as 'check' stands in underWay, whichever phase is drawn meanwhile.
  const check = (
    <Button icon={RefreshCw} busy={underWay.includes('check')} onClick={checkNow}>
      {t.updaterCheckButton}
    </Button>
  )
  switch (status.phase) {
    case 'unavailable-dev':
      return <Notice>{t.updaterDevNotice}</Notice>
    case 'checking':
      return (
        <Line>
          <Spinner className="size-4" />
          {t.updaterChecking}
        </Line>
      )
    case 'not-available':
      return <Line actions={check}>{<Done text={t.updaterUpToDate} />}</Line>
    case 'available': {
      const { version } = status
      const actions = (
        <>
          <Button variant="primary" busy={underWay.includes('download')} onClick={downloadNow}>
            {t.updaterDownloadButton}
          </Button>
          <NotesButton release={status} />
        </>
      )
      return <Line actions={actions}>{fillPlaceholders(t.updaterAvailable, { version })}</Line>
    }
    case 'downloading':
      return <DownloadProgress percent={status.percent} />
    case 'ready': {
      const install = (
        <Button variant="primary" busy={underWay.includes('install')} onClick={installNow}>
          {t.updaterInstallButton}
        </Button>
      )
      return (
        <Line actions={install}>
          <Done text={fillPlaceholders(t.updaterReady, { version: status.version })} />
        </Line>
      )
    }
    case 'error': {
      // The raw message is put into words before it is shown; the check button beside it is the
      // way to try again.
      const { title, subtitle } = explainUpdaterError(status.message, t)
      return (
        <Notice tone="error" title={title} action={check}>
          {subtitle}
        </Notice>
      )
    }
    default:
      return <Line actions={check}>{t.updaterIdle}</Line>
  }
}

function Line({ children, actions }: { children: ReactNode; actions?: ReactNode }) {
  // The status role lets screen readers announce a new phase by itself. The buttons stand outside
  // that paragraph, so they are not read out as part of the message.
  return (
    <div className="flex flex-wrap items-center gap-x-4 gap-y-2">
      <p className="min-h-control flex items-center gap-2" role="status">
        {children}
      </p>
      {actions && <div className="flex flex-wrap gap-2">{actions}</div>}
    </div>
  )
}

const Done = ({ text }: { text: string }) => (
  <>
    <CircleCheck aria-hidden className="size-4 shrink-0 text-emerald-700" />
    {text}
  </>
)
