import { X } from 'lucide-react'
import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { useI18n } from '../locales/LocaleProvider'
import { IconButton } from '../ui/IconButton'
import { useAndroidBackButton } from '../utils/useAndroidBackButton'
import { clearSelection } from './selection'

type Props = {
  /** How much is selected. */
  summary: ReactNode
  /** What can be done with it. */
  children: ReactNode
}

/** Floats above the end of a list as long as something in it is selected. */
export function SelectionFrame({ summary, children }: Props) {
  const { t } = useI18n()
  useAndroidBackButton(clearSelection)
  return (
    <>
      {/* Makes room for the bar below the page. */}
      <span data-action-bar="selection" hidden />
      {/* Inside a card it would stand at the end of the card, not of the window. */}
      {createPortal(
        <section aria-label={t.selection} className={BAR}>
          <div className="flex items-center gap-x-3">{summary}</div>
          <div className="-mr-2 ml-auto flex items-center">
            {children}
            <IconButton icon={X} label={t.clearSelection} tone="light" onClick={leave} />
          </div>
        </section>,
        document.body,
      )}
    </>
  )
}

/** The keyboard goes on in the list. */
function leave() {
  clearSelection()
  document.querySelector<HTMLElement>('[data-row][tabindex="0"]')?.focus({ preventScroll: true })
}

const BAR =
  'fixed inset-x-3 bottom-[max(1.25rem,env(safe-area-inset-bottom))] z-20 mx-auto flex min-h-11 flex-wrap items-center gap-x-4 rounded-lg bg-ink px-4 py-1 text-white shadow-float sm:w-fit'
