/*
 * Draws the three diagrams of the help out of ordinary HTML boxes rather than images, so that
 * their labels can be translated, wrap and follow the reader's settings. Each diagram receives its
 * labels as one object, arranges them with grids and percentages, and wraps the result in
 * `Picture`, which adds the frame and the caption. Captions and labels go through `HelpText`, so
 * they may hold the same markup and placeholders as the text of an article.
 */
import { ArrowDown } from 'lucide-react'
import type { ReactNode } from 'react'
import { cx } from '../ui/cx'
import type { InvoiceFlowLabels, PanelMapLabels, ThreeColumnsLabels } from './articleTexts'
import { BOX } from './HelpBlocks'
import { HelpText } from './HelpText'

function Picture({ caption, children }: { caption: string; children: ReactNode }) {
  return (
    <figure className={cx(BOX, 'p-3')}>
      {children}
      <figcaption className="text-ink-soft mt-2 text-center text-xs">
        <HelpText text={caption} />
      </figcaption>
    </figure>
  )
}

/**
 * Takes a string and not nodes, because `HelpText` has to parse it. `min-w-0` lets a box become
 * narrower than its longest word, and the wrapping classes then break that word; without them a
 * long label would push its grid column wider on a phone.
 */
function Box({ look, children }: { look: string; children: string }) {
  return (
    <div
      className={cx(
        'flex min-h-9 min-w-0 items-center justify-center rounded-sm border px-1 py-1 text-center text-xs wrap-anywhere hyphens-auto',
        look,
      )}
    >
      <span>
        <HelpText text={children} />
      </span>
    </div>
  )
}

/**
 * One look for both sides of the car, so left and right match. The class names are written out in
 * full because Tailwind finds them by scanning the source; names assembled at run time would get
 * no styles.
 */
const PANEL_LOOKS = {
  hood: 'border-blue-300 bg-blue-100',
  fender: 'border-emerald-300 bg-emerald-100',
  frontDoor: 'border-amber-300 bg-amber-100',
  roofRail: 'border-violet-300 bg-violet-100',
  roof: 'border-slate-300 bg-slate-200',
  rearDoor: 'border-orange-300 bg-orange-100',
  quarter: 'border-rose-300 bg-rose-100',
  trunk: 'border-teal-300 bg-teal-100',
}

/** The panels of a car, seen from above with its front at the top. */
export function HelpPanelMap({ labels }: { labels: PanelMapLabels }) {
  const look = PANEL_LOOKS
  // The rows run from front to rear. Hood and trunk have 20 % padding on both sides, which leaves
  // them 60 % of the width. In the rows with `1fr 2fr 1fr` the empty `<span>` fills the middle
  // column; without it the right-hand panel would slide into the middle. The row of the front
  // doors has five equal columns and needs no filler.
  return (
    <Picture caption={labels.caption}>
      <div className="mx-auto max-w-md space-y-1">
        <div className="px-[20%]">
          <Box look={cx(look.hood, 'rounded-t-2xl')}>{labels.hood}</Box>
        </div>
        <div className="grid grid-cols-[1fr_2fr_1fr] gap-1">
          <Box look={look.fender}>{labels.fenderFL}</Box>
          <span />
          <Box look={look.fender}>{labels.fenderFR}</Box>
        </div>
        <div className="grid grid-cols-5 gap-1">
          <Box look={look.frontDoor}>{labels.doorFL}</Box>
          <Box look={look.roofRail}>{labels.roofRailL}</Box>
          <Box look={look.roof}>{labels.roof}</Box>
          <Box look={look.roofRail}>{labels.roofRailR}</Box>
          <Box look={look.frontDoor}>{labels.doorFR}</Box>
        </div>
        <div className="grid grid-cols-[1fr_2fr_1fr] gap-1">
          <Box look={look.rearDoor}>{labels.doorRL}</Box>
          <span />
          <Box look={look.rearDoor}>{labels.doorRR}</Box>
        </div>
        <div className="grid grid-cols-[1fr_2fr_1fr] gap-1">
          <Box look={look.quarter}>{labels.quarterL}</Box>
          <span />
          <Box look={look.quarter}>{labels.quarterR}</Box>
        </div>
        <div className="space-y-1 px-[20%]">
          <Box look={look.trunk}>{labels.trunkUpper}</Box>
          <Box look={cx(look.trunk, 'rounded-b-2xl')}>{labels.trunkLower}</Box>
        </div>
      </div>
    </Picture>
  )
}

const Arrow = () => <ArrowDown aria-hidden className="text-ink-soft mx-auto my-1 size-4" />

/** The ways that an invoice can go. */
export function HelpInvoiceFlow({ labels }: { labels: InvoiceFlowLabels }) {
  // The first two boxes stand one below the other in the middle 40 % of the width, then the path
  // splits into three outcomes side by side, each under its own arrow. `as const` keeps look and
  // label as a pair for the destructuring. The look doubles as React key, so the three must stay
  // different.
  return (
    <Picture caption={labels.caption}>
      <div className="mx-auto max-w-md">
        <div className="px-[30%]">
          <Box look="border-blue-300 bg-blue-100">{labels.created}</Box>
          <Arrow />
          <Box look="border-indigo-300 bg-indigo-100">{labels.delivered}</Box>
        </div>
        <div className="grid grid-cols-3 gap-2">
          {(
            [
              ['border-emerald-300 bg-emerald-100', labels.paid],
              ['border-amber-300 bg-amber-100', labels.dunning],
              ['border-red-300 bg-red-100', labels.cancelled],
            ] as const
          ).map(([look, label]) => (
            <div key={look}>
              <Arrow />
              <Box look={look}>{label}</Box>
            </div>
          ))}
        </div>
      </div>
    </Picture>
  )
}

/** Where things stand in the window of a job: the price below the damage. */
export function HelpThreeColumns({ labels }: { labels: ThreeColumnsLabels }) {
  // The order matters, since the grid places the boxes by itself. The first spans both rows of the
  // left column, so the second goes to the top right and the third, finding the left column taken,
  // lands below the second. Put another one first and the picture falls apart. Here too the look
  // is the key and has to be unique.
  const fields = [
    ['row-span-2 border-emerald-300 bg-emerald-50', labels.left, labels.leftItems],
    ['border-slate-300 bg-sheet pb-8', labels.center, labels.centerItems],
    ['border-blue-300 bg-blue-50', labels.right, labels.rightItems],
  ] as const
  // The columns share the width 1 to 2, so the box on the left gets about a third of it.
  return (
    <Picture caption={labels.caption}>
      <div className="mx-auto grid max-w-md grid-cols-[1fr_2fr] gap-1.5">
        {fields.map(([look, heading, items]) => (
          <div key={look} className={cx('min-w-0 rounded-sm border p-2 text-xs', look)}>
            <p className="font-semibold wrap-anywhere hyphens-auto">
              <HelpText text={heading} />
            </p>
            <p className="text-ink-soft mt-1 wrap-anywhere hyphens-auto">
              <HelpText text={items} />
            </p>
          </div>
        ))}
      </div>
    </Picture>
  )
}
