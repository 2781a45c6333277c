import { Dialog as Base } from '@base-ui/react/dialog'
import { X } from 'lucide-react'
import { type KeyboardEvent, type ReactNode, type SubmitEvent, useRef, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { errorText } from '../utils/errorText'
import { useAndroidBackButton } from '../utils/useAndroidBackButton'
import { cx } from './cx'
import { DialogBusyContext } from './dialogBusy'
import { focusFirst } from './focusFirst'
import { IconButton } from './IconButton'
import { ignoreHeldEnter } from './ignoreHeldEnter'
import { isCovered } from './isLayerOpen'
import { Notice } from './Notice'
import { focusUnreadable } from './unreadable'
import { useFocusReturn } from './useFocusReturn'

/** `side` stands at the right edge, beside what it is about; `page` has room for a printed sheet. */
type Size = 'sm' | 'md' | 'lg' | 'xl' | 'page' | 'side'

type Props = {
  title: ReactNode
  /** Leave it out where the question must be answered by a button. */
  onClose?: (() => void) | undefined
  /**
   * Called by Enter, in a long text by Ctrl+Enter, and by a button with `type="submit"`. While its promise runs, the dialog is
   * busy by itself; what it throws is shown to the user.
   */
  onSubmit?: (() => unknown) | undefined
  /** Work is under way: the dialog can neither be closed nor sent again. */
  busy?: boolean
  /** The buttons, the next step last. */
  footer?: ReactNode
  size?: Size
  /** A click beside the dialog closes it; only where nothing typed can be lost. */
  closeOnBackdrop?: boolean
  /** Without inner margins, for lists and pictures that reach the edges. */
  flush?: boolean
  children?: ReactNode
}

/** On screen exactly while it is rendered. On the phone it fills the screen, a short question aside. */
export function Dialog({
  title,
  onClose,
  onSubmit,
  busy = false,
  footer,
  size = 'md',
  closeOnBackdrop = false,
  flush = false,
  children,
}: Props) {
  const { t } = useI18n()
  const popup = useRef<HTMLDivElement>(null)
  const { isSending, failure, send } = useSending(onSubmit, busy)
  const isBusy = busy || isSending
  useFocusReturn()
  useAndroidBackButton(() => {
    if (!isBusy) onClose?.()
  })
  const content = (
    <>
      <div
        ref={(body) => makeScrollable(body)}
        className={cx(
          'min-h-0 flex-1 overflow-y-auto overscroll-contain',
          !flush && 'px-4 pt-1 pb-4',
        )}
      >
        {children}
      </div>
      {failure !== undefined && (
        <Notice tone="error" band className="whitespace-pre-line">
          {failure || t.errorSaving}
        </Notice>
      )}
      {footer && (
        <footer data-action-bar className={FOOTER}>
          {footer}
        </footer>
      )}
    </>
  )
  return (
    <Base.Root
      open
      disablePointerDismissal={!closeOnBackdrop}
      onOpenChange={(_open, { cancel, reason, event }) => {
        // Where nothing has the focus, all open dialogs hear the key: it is for the uppermost.
        const isForOther =
          reason === 'escape-key' && (event.defaultPrevented || isCovered(popup.current))
        if (isBusy || !onClose || isForOther) cancel()
        else onClose()
      }}
    >
      <Base.Portal>
        <Base.Backdrop forceRender className="bg-ink/40 fixed inset-0 z-40" />
        <Base.Popup
          ref={popup}
          aria-busy={isBusy || undefined}
          initialFocus={() => takeFocus(popup.current)}
          finalFocus={false}
          onKeyDown={ignoreHeldEnter}
          className={cx(
            POPUP,
            size === 'sm' ? SHORT : FULL_ON_PHONE,
            size !== 'side' && CENTERED,
            SIZES[size],
          )}
        >
          <DialogBusyContext value={isBusy}>
            <header className="flex min-h-13 shrink-0 items-center py-2 pr-13 pl-4">
              <Base.Title className="min-w-0 text-lg font-semibold wrap-anywhere">
                {title}
              </Base.Title>
            </header>
            {onSubmit ? (
              <form
                noValidate
                onSubmit={send}
                onKeyDown={sendByKey}
                className="flex min-h-0 flex-1 flex-col"
              >
                {content}
              </form>
            ) : (
              content
            )}
            {/* Last in the order of the keyboard, so that the first field comes first. */}
            {onClose && (
              <IconButton
                icon={X}
                label={t.schliessen}
                disabled={isBusy}
                onClick={onClose}
                className="coarse:top-1 coarse:right-1 absolute top-2.5 right-2.5"
              />
            )}
          </DialogBusyContext>
        </Base.Popup>
      </Base.Portal>
    </Base.Root>
  )
}

function useSending(onSubmit: Props['onSubmit'], isBusy: boolean) {
  const [isSending, setSending] = useState(false)
  const [failure, setFailure] = useState<string>()
  async function send(event: SubmitEvent<HTMLFormElement>) {
    event.preventDefault()
    // React hands the event on to a form around the dialog, though the page has none there.
    event.stopPropagation()
    if (isBusy || isSending || focusUnreadable(event.currentTarget)) return
    setFailure(undefined)
    try {
      const work = onSubmit?.()
      if (!(work instanceof Promise)) return
      setSending(true)
      await work
    } catch (error) {
      console.error('[dialog]', error)
      setFailure(errorText(error))
    } finally {
      setSending(false)
    }
  }
  return { isSending, failure, send }
}

/** Enter alone begins a new line in a text. */
function sendByKey(event: KeyboardEvent<HTMLFormElement>) {
  if (event.key !== 'Enter' || !(event.ctrlKey || event.metaKey)) return
  event.preventDefault()
  event.currentTarget.querySelector<HTMLButtonElement>('button[type=submit]')?.click()
}

/** A long text without fields must be reached by the keyboard to be scrolled. */
function makeScrollable(body: HTMLElement | null) {
  // Asked first: measuring makes the browser lay out the page with each letter that is typed.
  if (!body || body.querySelector('a, button, input, select, textarea')) return
  if (body.scrollHeight > body.clientHeight) body.tabIndex = 0
}

/** An `autoFocus` inside wins. With a finger the keyboard stays away until a field is touched. */
function takeFocus(popup: HTMLElement | null) {
  if (popup?.contains(document.activeElement)) return false
  if (matchMedia('(pointer: coarse)').matches) popup?.focus({ preventScroll: true })
  else focusFirst(popup)
  return false
}

const POPUP = 'fixed z-40 flex flex-col overflow-hidden bg-sheet shadow-float outline-none'

/** Where messages have no room beside it, a tall dialog makes some above or below itself. */
const CENTERED =
  'sm:inset-auto sm:top-1/2 sm:left-1/2 sm:max-h-[min(100dvh-3rem,100dvh-2*var(--toast-room,0px)-1.5rem)] sm:w-[calc(100vw-3rem)] sm:-translate-x-1/2 sm:-translate-y-1/2 sm:rounded-lg'

const FULL_ON_PHONE = 'inset-0 max-sm:top-(--toast-room,0px)'
const SHORT =
  'inset-x-3 top-1/2 max-h-[calc(100dvh-1.5rem-2*var(--toast-room,0px))] -translate-y-1/2 rounded-lg'

const ROOM_BESIDE = 'min-[88rem]:max-h-[calc(100dvh-3rem)]'

const SIZES: Record<Size, string> = {
  sm: `sm:max-w-md ${ROOM_BESIDE}`,
  md: `sm:max-w-xl ${ROOM_BESIDE}`,
  lg: `sm:max-w-4xl ${ROOM_BESIDE}`,
  xl: 'sm:max-w-7xl',
  page: `sm:h-full sm:max-w-4xl ${ROOM_BESIDE}`,
  side: 'transition-transform duration-200 sm:max-[52.5rem]:bottom-(--toast-room,0px) sm:left-auto sm:w-[26.25rem] sm:max-w-[90vw] starting:translate-x-full motion-reduce:transition-none',
}

const FOOTER =
  'flex shrink-0 flex-wrap items-center justify-end gap-2 border-rule border-t bg-quiet px-4 py-3 max-sm:*:grow'
