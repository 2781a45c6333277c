import { Toast } from '@base-ui/react/toast'
import { CircleAlert, CircleCheck, Info, TriangleAlert, X } from 'lucide-react'
import { type FocusEvent, type MouseEvent, useCallback, useEffect, useRef } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { cx } from './cx'
import {
  type ToastData,
  type ToastTone,
  tellWaitingToasts,
  toastManager,
  whenNotStill,
} from './toasts'

const TONES = {
  info: { icon: Info, look: 'text-sky-300' },
  success: { icon: CircleCheck, look: 'text-emerald-300' },
  warning: { icon: TriangleAlert, look: 'text-amber-300' },
  error: { icon: CircleAlert, look: 'text-red-300' },
}

/** Where the messages of `showToast` appear. Stands once in the frame. */
export function Toasts() {
  const { t } = useI18n()
  useEffect(() => {
    // While developing, React mounts everything twice, and the first one's messages are gone.
    const timer = setTimeout(tellWaitingToasts)
    return () => clearTimeout(timer)
  }, [])
  return (
    <Toast.Provider toastManager={toastManager} limit={4}>
      <Toast.Portal>
        <Toast.Viewport
          ref={useRoom()}
          {...useWayBack()}
          aria-label={t.notifications}
          className={cx(
            'fixed inset-x-3 bottom-(--toast-bottom,0.75rem) z-60 flex flex-col gap-2 sm:right-auto sm:left-4 sm:w-96',
            UNDER_DIALOG,
            BESIDE_DIALOG,
          )}
        >
          <Messages />
        </Toast.Viewport>
      </Toast.Portal>
    </Toast.Provider>
  )
}

/** Tells dialogs how much of the screen the messages take, so that they never cover a control there. */
function useRoom() {
  return useCallback((viewport: HTMLElement | null) => {
    if (!viewport || typeof ResizeObserver === 'undefined') return undefined
    const { style } = document.documentElement
    async function giveRoom(viewport: HTMLElement) {
      await whenNotStill()
      const height = viewport.offsetHeight
      if (height > 0) style.setProperty('--toast-room', `${height + 12}px`)
      else style.removeProperty('--toast-room')
    }
    const observer = new ResizeObserver(() => void giveRoom(viewport))
    observer.observe(viewport)
    return () => observer.disconnect()
  }, [])
}

/** A message goes with the button that was pressed in it; the keyboard goes on where it was before. */
function useWayBack() {
  const before = useRef<EventTarget>(null)
  return {
    onFocus({ currentTarget, relatedTarget }: FocusEvent) {
      if (!currentTarget.contains(relatedTarget)) before.current = relatedTarget
    },
    onClick({ target }: MouseEvent<HTMLElement>) {
      const isPressed = target instanceof Element && target.closest('button')
      if (isPressed && before.current instanceof HTMLElement) {
        before.current.focus({ preventScroll: true })
      }
    },
  }
}

function Messages() {
  const { toasts } = Toast.useToastManager<ToastData>()
  const { t } = useI18n()
  return toasts.map((toast) => {
    const { icon: Icon, look } = TONES[(toast.type ?? 'info') as ToastTone]
    const link = toast.data?.link
    return (
      <Toast.Root
        data-toast
        key={toast.id}
        toast={toast}
        swipeDirection={['down', 'left']}
        className={ROOT}
      >
        <Toast.Content className="flex items-center gap-2 py-1 pr-1 pl-3">
          <Icon aria-hidden className={cx('size-4 shrink-0', look)} />
          <div className="flex min-w-0 flex-1 flex-wrap items-center justify-end gap-x-2">
            <Toast.Title className="min-w-0 flex-1 basis-36 py-1.5 wrap-anywhere whitespace-pre-line" />
            <div className="flex shrink-0">
              {link && (
                <button type="button" className={ACTION} onClick={link.onClick}>
                  {link.label}
                </button>
              )}
              <Toast.Action className={ACTION} />
            </div>
          </div>
          <Toast.Close
            aria-label={t.schliessen}
            className="size-control grid shrink-0 place-items-center rounded-md text-white/80 hover:bg-white/10"
          >
            <X aria-hidden className="size-4" />
          </Toast.Close>
        </Toast.Content>
      </Toast.Root>
    )
  })
}

/**
 * A message beside a dialog holds up nobody who answers there; its own buttons still work. On the phone
 * it stands above the dialog, whose buttons below stay where the thumb expects them.
 */
const UNDER_DIALOG =
  '[body:has([role$=dialog]:not([data-toast]))_&]:pointer-events-none [&_button]:pointer-events-auto sm:[body:has([role$=dialog]:not([data-toast]))_&]:bottom-3 max-sm:[body:has([role$=dialog]:not([data-toast]))_&]:top-2 max-sm:[body:has([role$=dialog]:not([data-toast]))_&]:bottom-auto'

/** Where a wide dialog leaves room at its side, a message hides none of it. */
const BESIDE_DIALOG =
  'min-[88rem]:[body:has([role$=dialog]:not([data-toast]))_&]:w-[calc(50vw-30rem)] max-w-96'

const ACTION = 'h-control shrink-0 rounded-md px-2 font-semibold hover:bg-white/10'

const ROOT =
  'rounded-lg bg-ink text-white shadow-float transition-[opacity,transform] data-ending-style:opacity-0 data-limited:hidden data-starting-style:translate-y-2 data-starting-style:opacity-0'
