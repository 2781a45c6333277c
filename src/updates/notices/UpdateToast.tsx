/*
 * Shows the updater's state as a small floating notice. The phase in the shared updater state
 * decides what it contains: an offer, the progress, the installation or an error. The buttons call
 * actions of updaterState, and the notice changes when that state does, so it holds no copy of its
 * own. All phases share one frame, whose cross dismisses the update just as the "later" button
 * does.
 */
import { X } from 'lucide-react'
import type { ReactNode } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { useNavigation } from '../../state/navigation'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { DownloadProgress } from '../DownloadProgress'
import { explainUpdaterError } from '../explainUpdaterError'
import { checkNow, dismissUpdate, downloadNow, installNow, useUpdater } from '../updaterState'
import { NotesButton } from './NotesButton'

/**
 * Offers an update wherever the user is, above the bar with the next step. In the editor the fields of
 * a job lie there, so the offer waits until he leaves it.
 */
export function UpdateToast() {
  const { t } = useI18n()
  const { status, underWay } = useUpdater()
  const isInEditor = useNavigation(({ activeView }) => activeView === 'main')
  // An error is shown in the editor too; the other phases stay hidden there. The hooks above must
  // come before this return.
  if (isInEditor && status.phase !== 'error') return null
  const later = (
    <Button variant="ghost" onClick={dismissUpdate}>
      {t.updateToastLater}
    </Button>
  )
  switch (status.phase) {
    // The notes dialog gets the same download action, so the user can start it from there. If the
    // release has no notes, that button is missing and the other two remain.
    case 'available':
      return (
        <Frame
          title={fillPlaceholders(t.updateToastAvailableTitle, { version: status.version })}
          hint={t.updateToastAvailableHint}
        >
          <Button onClick={downloadNow}>{t.updaterDownloadButton}</Button>
          {later}
          <NotesButton release={status} onDownload={downloadNow} />
        </Frame>
      )
    // Has no buttons beside the progress, but the cross of the frame still works. The padding on
    // the right keeps the bar clear of it.
    case 'downloading':
      return (
        <Frame>
          <div className="flex-1 pr-8">
            <DownloadProgress percent={status.percent} />
          </div>
        </Frame>
      )
    // The button shows as busy while "install" is among the actions under way.
    case 'ready':
      return (
        <Frame
          title={fillPlaceholders(t.updateToastReadyTitle, { version: status.version })}
          hint={t.updateToastReadyHint}
        >
          <Button busy={underWay.includes('install')} onClick={installNow}>
            {t.updaterInstallButton}
          </Button>
          {later}
        </Frame>
      )
    // The raw message is explained here and not in the state, so the text follows the chosen
    // language.
    case 'error': {
      const { title, subtitle } = explainUpdaterError(status.message, t)
      return (
        <Frame title={title} hint={subtitle}>
          <Button busy={underWay.includes('check')} onClick={checkNow}>
            {t.updaterCheckButton}
          </Button>
          {later}
        </Frame>
      )
    }
    // A phase without a case above shows nothing.
    default:
      return null
  }
}

type FrameProps = { title?: string; hint?: string; children: ReactNode }

/**
 * The class constants stand further down, which works because they are read when the component
 * renders, after the module has loaded. When the frame gives way to a dialog it turns invisible
 * but stays mounted. Without title and hint the row of children comes first and gets no top
 * margin.
 */
function Frame({ title, hint, children }: FrameProps) {
  const { t } = useI18n()
  return (
    <div role="status" className={cx(FRAME, GIVES_WAY)}>
      <IconButton
        icon={X}
        label={t.close}
        onClick={dismissUpdate}
        className="absolute top-1 right-1"
      />
      {title && <p className="pr-8 font-semibold">{title}</p>}
      {hint && <p className="text-ink-soft mt-0.5 pr-8 text-sm wrap-anywhere">{hint}</p>}
      <div className="flex flex-wrap items-center gap-2 not-first:mt-2">{children}</div>
    </div>
  )
}

/**
 * The distance from the bottom comes from --toast-bottom, or is 0.75rem where that isn't set.
 * Narrow screens get the full width less a margin, wider ones a fixed width at the right.
 */
const FRAME =
  'border-rule bg-sheet shadow-float fixed inset-x-3 bottom-(--toast-bottom,0.75rem) z-50 rounded-lg border p-3 sm:right-4 sm:left-auto sm:w-96'

/** To every dialog, and on the phone to the messages that appear in the same place. */
const GIVES_WAY =
  '[body:has([role$=dialog]:not([data-toast]))_&]:invisible max-sm:[body:has([data-toast])_&]:invisible'
