/*
 * Small building blocks from which help articles are put together: coloured asides, numbered
 * steps, chips, tables, legends and badges. They hold no state and know nothing of the markup in
 * the texts; whoever uses them passes children that are already rendered. The tip and the warning
 * share one frame and differ in icon and colours, and the framed boxes share the classes in `BOX`,
 * which the diagrams use too.
 */
import { Lightbulb, type LucideIcon, TriangleAlert } from 'lucide-react'
import type { ReactNode } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Badge } from '../ui/Badge'
import { cx } from '../ui/cx'
import { Kbd } from '../ui/Kbd'

type Inner = { children: ReactNode }

export function HelpTip({ children }: Inner) {
  return (
    <Aside icon={Lightbulb} look="border-sky-600 bg-sky-50 text-sky-950">
      {children}
    </Aside>
  )
}

export function HelpWarning({ children }: Inner) {
  return (
    <Aside icon={TriangleAlert} look="border-amber-500 bg-amber-50 text-amber-950">
      {children}
    </Aside>
  )
}

/**
 * The children land in a `<p>`, so they must be inline content; a list or a `<div>` in there would
 * be invalid HTML.
 */
function Aside({ icon: Icon, look, children }: Inner & { icon: LucideIcon; look: string }) {
  return (
    <div className={cx('flex gap-2 rounded-r-md border-l-4 px-3 py-2', look)}>
      <Icon aria-hidden className="mt-0.5 size-4 shrink-0" />
      <p className="min-w-0">{children}</p>
    </div>
  )
}

/**
 * The circle replaces the marker of the list, which a flex `<li>` does not show. The caller
 * counts, starting at 1, and the number is hidden from screen readers.
 */
export function HelpStep({ n, children }: Inner & { n: number }) {
  return (
    <li className="flex gap-2.5">
      <span
        aria-hidden
        className="bg-accent flex size-5 shrink-0 items-center justify-center rounded-full text-xs font-semibold text-white"
      >
        {n}
      </span>
      <span className="min-w-0">{children}</span>
    </li>
  )
}

/** A key, or a phrase that is typed to confirm something. */
export function HelpKey({ children }: Inner) {
  return <Kbd>{children}</Kbd>
}

/** A control as it looks on the screen. */
export function HelpUiChip({ icon: Icon, label }: { icon: LucideIcon; label?: string }) {
  // Built from a `<span>`, not a block element, so that it can stand in the middle of a sentence
  // inside a paragraph.
  return (
    <span className="border-rule bg-sheet text-ink-soft mx-px inline-flex h-5 min-w-5 items-center justify-center gap-1 rounded-sm border px-0.5 align-middle text-xs">
      <Icon aria-hidden className="size-3.5" />
      {label}
    </span>
  )
}

export function HelpFactTable({ children }: Inner) {
  return <dl className={cx(BOX, 'divide-rule divide-y')}>{children}</dl>
}

/**
 * HTML allows a `<div>` around a `<dt>` and its `<dd>` within a `<dl>`; it carries the padding and
 * lets the two stand side by side on wider screens.
 */
export function HelpFactRow({ k, children }: Inner & { k: ReactNode }) {
  return (
    <div className="px-3 py-2 sm:flex sm:gap-3">
      <dt className="shrink-0 font-semibold sm:w-44">{k}</dt>
      <dd className="min-w-0">{children}</dd>
    </div>
  )
}

/** Signs or marks in a column, each with what it means. */
export function HelpLegend({ rows }: { rows: readonly (readonly [ReactNode, ReactNode])[] }) {
  // On wider screens the list defines two columns and each row takes them over as a subgrid, so
  // all meanings begin at the same edge, set by the widest sign. On narrow ones a row is a
  // wrapping flex line. The index is the key because signs and meanings are nodes and offer no
  // text to use.
  return (
    <ul className={cx(BOX, 'grid gap-y-1.5 gap-x-3 p-3 sm:grid-cols-[auto_1fr]')}>
      {rows.map(([sign, meaning], index) => (
        <li
          key={index}
          className="flex flex-wrap gap-x-2.5 sm:col-span-2 sm:grid sm:grid-cols-subgrid"
        >
          <span>{sign}</span>
          {/* Below a long mark where the phone has no room beside it. */}
          <span className="min-w-0 flex-1 basis-40">{meaning}</span>
        </li>
      ))}
    </ul>
  )
}

/**
 * An `h4`, because the accordion puts the title of an article in an `h3`.
 */
export function HelpSubheading({ children }: Inner) {
  return <h4 className="pt-2 font-semibold">{children}</h4>
}

/** Tells in which release something came. */
export function HelpNewBadge({ version }: { version: string }) {
  // Only the word before the number is translated: version `4.27` ends as `· v4.27` after it.
  const { t } = useI18n()
  return (
    <Badge tone="green" className="align-middle">
      {t['help.new']} · v{version}
    </Badge>
  )
}

/**
 * Can stand below the components that use it, as they read it when they render and not while the
 * module loads.
 */
export const BOX = 'rounded-md border border-rule bg-quiet'
