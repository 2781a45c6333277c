/*
 * Draws the frame that item rows and panel cards share: a header button that folds, figures beside
 * it, and a body below. It holds no state; the caller decides through isOpen and gets clicks back
 * through onToggle.
 */
import { ChevronRight } from 'lucide-react'
import type { ReactNode } from 'react'
import { getFullLabel } from '../../locales/getFullLabel'
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { cx } from '../../ui/cx'

type Props = {
  /**
   * Ends up in data-damage on the list element. It is a panel name for a card and an item id, or a
   * position, for a single damage.
   */
  id: string
  panelName: string
  isCustom: boolean
  /** What a folded row holds. */
  detail: string
  isOpen: boolean
  /**
   * Takes no id, so callers wrap their own toggle and add the key there.
   */
  onToggle: () => void
  /** Price or work, and buttons; in sight whether folded or not. */
  figures: ReactNode
  children: ReactNode
}

/** One damaged panel in the list: a line that unfolds. */
export function DamageRow(props: Props) {
  // figures is placed next to the header button, not in it, because HTML allows no fields or
  // buttons inside a button. children is mounted just while the row is open, so local state in
  // there, such as an unfolded note, is gone after folding.
  const { id, panelName, isCustom, detail, isOpen, onToggle, figures, children } = props
  const { t, pdfFullLabels } = useI18n()
  return (
    <li data-damage={id} className="border-rule border-b">
      <div className="flex items-center gap-1 pr-2">
        <button
          type="button"
          aria-expanded={isOpen}
          title={isOpen ? t.parkCollapse : t.parkExpand}
          onClick={onToggle}
          className="hover:bg-quiet coarse:min-h-12 flex min-h-10 min-w-0 flex-1 items-center gap-2 py-1 pl-4 text-left -outline-offset-2"
        >
          <ChevronRight
            aria-hidden
            className={cx(
              'text-ink-soft size-4 shrink-0 transition-transform',
              isOpen && 'rotate-90',
            )}
          />
          <span className="flex min-w-0 flex-1 gap-x-2 max-sm:flex-col">
            <span className="font-semibold sm:shrink-0 sm:truncate">
              {getFullLabel(pdfFullLabels, panelName) || '—'}
            </span>
            {!isOpen && <span className="text-ink-soft truncate max-sm:text-xs">{detail}</span>}
          </span>
          {isCustom && isOpen && <Badge className="max-sm:hidden">{t.benutzerdefiniert}</Badge>}
        </button>
        {figures}
      </div>
      {isOpen && <div className="grid gap-3 px-4 pt-1 pb-4 sm:pl-10">{children}</div>}
    </li>
  )
}
