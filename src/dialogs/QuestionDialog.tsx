import { AlertDialog } from '@base-ui/react/alert-dialog'
import type { LucideIcon } from 'lucide-react'
import { type ReactNode, useRef } from 'react'
import { cx } from '../ui/cx'
import { ignoreHeldEnter } from '../ui/ignoreHeldEnter'
import { useFocusReturn } from '../ui/useFocusReturn'
import { useAndroidBackButton } from '../utils/useAndroidBackButton'

/** The same word in every language. */
export const OK = 'OK'

interface Props {
  icon: LucideIcon
  /** Colours of the round badge. */
  badge: string
  title: string
  message: string
  /** Where one of the answers changes nothing: Escape and a click beside the card give it. */
  onCancel?: () => void
  /** For what has one answer alone: a click for the page below would take it away unread. */
  onEscape?: (() => void) | undefined
  /** The button marked with `data-first` has the focus, so Enter answers with it. */
  children: ReactNode
}

/** A short card above everything else that only its buttons answer. */
export function QuestionDialog({
  icon: Icon,
  badge,
  title,
  message,
  onCancel,
  onEscape = onCancel,
  children,
}: Props) {
  const popup = useRef<HTMLDivElement>(null)
  useAndroidBackButton(() => onEscape?.())
  useFocusReturn()
  return (
    <AlertDialog.Root
      open
      onOpenChange={(_open, { cancel, reason, event }) => {
        cancel()
        if (reason !== 'escape-key') return
        // Else the dialog below would hear the same key.
        event.preventDefault()
        onEscape?.()
      }}
    >
      <AlertDialog.Portal>
        <AlertDialog.Backdrop
          forceRender
          // The second half of a double click on what asks comes before anybody has read the question.
          onClick={({ detail }) => detail < 2 && onCancel?.()}
          className="bg-ink/40 fixed inset-0 z-50"
        />
        <AlertDialog.Popup
          ref={popup}
          initialFocus={() => {
            // At once: the next key may come before the next frame.
            popup.current?.querySelector<HTMLElement>('[data-first]')?.focus()
            return false
          }}
          finalFocus={false}
          onKeyDown={ignoreHeldEnter}
          className="bg-sheet shadow-float fixed inset-x-3 top-1/2 z-50 mx-auto max-h-[calc(100dvh-1.5rem)] max-w-md -translate-y-1/2 overflow-y-auto rounded-lg p-4 outline-none"
        >
          <div className="flex gap-3">
            <span className={cx('grid size-9 shrink-0 place-items-center rounded-full', badge)}>
              <Icon aria-hidden className="size-5" />
            </span>
            <div className="min-w-0 pt-1.5">
              <AlertDialog.Title className="text-lg leading-6 font-semibold">
                {title}
              </AlertDialog.Title>
              <AlertDialog.Description className="mt-1 wrap-break-word whitespace-pre-line">
                {message}
              </AlertDialog.Description>
            </div>
          </div>
          <div className="mt-5 flex flex-wrap gap-2 *:flex-1">{children}</div>
        </AlertDialog.Popup>
      </AlertDialog.Portal>
    </AlertDialog.Root>
  )
}
