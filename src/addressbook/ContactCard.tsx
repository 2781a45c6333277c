/*
 * Lays out a contact for reading: a dialog with an edit button, filled with titled parts, lines
 * and a note. Empty values need no check by the caller, since a line without a value renders
 * nothing, and a part whose lines are all gone is hidden by its style.
 */
import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'

type Props = {
  title: ReactNode
  onEdit: () => void
  /**
   * Also called by a click beside the card, which has no entries to lose.
   */
  onClose: () => void
  /** Further buttons; the next step last. */
  actions?: ReactNode
  children: ReactNode
}

/** A contact as it is read: made of `CardPart`s with `CardLine`s. */
export function ContactCard({ title, onEdit, onClose, actions, children }: Props) {
  const { t } = useI18n()
  return (
    <Dialog
      closeOnBackdrop
      title={title}
      onClose={onClose}
      footer={
        <>
          <Button onClick={onEdit}>{t.edit}</Button>
          {actions}
        </>
      }
    >
      <div className="grid gap-4">{children}</div>
    </Dialog>
  )
}

/** Gone when all of its lines are empty. */
export function CardPart({ title, children }: { title: string; children: ReactNode }) {
  // The style asks whether the dl is empty, so children must render nothing at all when they have
  // no value; even an empty element would keep the heading visible.
  return (
    <section className="has-[dl:empty]:hidden">
      <h3 className="pb-1 font-semibold">{title}</h3>
      <dl className="grid gap-1">{children}</dl>
    </section>
  )
}

export function CardNote({ text }: { text: string | undefined }) {
  const { t } = useI18n()
  // A missing or empty text leaves out the heading as well. Line breaks in the note are kept.
  return (
    text && (
      <section>
        <h3 className="pb-1 font-semibold">{t.notiz}</h3>
        <p className="wrap-break-word whitespace-pre-line">{text}</p>
      </section>
    )
  )
}

type LineProps = {
  label: string
  /**
   * Null, false and undefined are allowed so that a caller can pass an optional field or a
   * condition as it is.
   */
  value: string | number | false | null | undefined
  icon?: LucideIcon
  /** Calls, writes or leads there. */
  href?: string | undefined
}

export function CardLine({ label, value, icon: Icon, href }: LineProps) {
  // Each empty value is named because 0 is a real value and must be shown; a plain check for falsy
  // values would drop it.
  if (value === undefined || value === null || value === '' || value === false) return null
  // With an href the value becomes a link. Web addresses open in a new tab, while others such as
  // tel: or mailto: get no target. The icon is drawn only inside a link.
  return (
    <div className="coarse:items-center grid grid-cols-[8.5rem_1fr] gap-x-3">
      <dt className="text-ink-soft">{label}</dt>
      <dd className="min-w-0 wrap-break-word whitespace-pre-line">
        {href ? (
          <a
            href={href}
            target={href.startsWith('http') ? '_blank' : undefined}
            rel="noreferrer"
            className="text-accent coarse:min-h-control inline-flex items-center gap-1.5 hover:underline"
          >
            {Icon && <Icon aria-hidden className="size-4 shrink-0" />}
            <span className="min-w-0 wrap-anywhere">{value}</span>
          </a>
        ) : (
          value
        )}
      </dd>
    </div>
  )
}
