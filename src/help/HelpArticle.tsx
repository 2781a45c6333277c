/*
 * Turns the blocks of a help article, plain objects with one key each, into React elements. The
 * key names the kind of block and picks a function from a table; the value under it is handed to
 * that function. Texts pass through `HelpText`, which reads the markup inside them, while the
 * three diagram kinds hand over their labels as they are. The types at the top derive the kinds
 * from `HelpBlock`, so table and data cannot drift apart unnoticed.
 */
import type { ReactNode } from 'react'
import type { HelpBlock } from './articleTexts'
import {
  HelpFactRow,
  HelpFactTable,
  HelpLegend,
  HelpStep,
  HelpSubheading,
  HelpTip,
  HelpUiChip,
  HelpWarning,
} from './HelpBlocks'
import { HelpInvoiceFlow, HelpPanelMap, HelpThreeColumns } from './HelpDiagrams'
import { HelpText, hasItsLinks, MarkSample } from './HelpText'
import { HELP_ICONS, type HelpIconName } from './helpIcons'
import type { HelpMark } from './helpMarks'

/**
 * Distributes over a union. `keyof` on the whole of `HelpBlock` would give only the keys that its
 * members share, and they share none.
 */
type All<Union> = Union extends unknown ? Union : never
type BlockKind =
  All<HelpBlock> extends infer Block ? (Block extends unknown ? keyof Block : never) : never
/**
 * What stands under one key: `BlockContent<'text'>` is `string`, `BlockContent<'facts'>` the list
 * of pairs.
 */
type BlockContent<Kind extends BlockKind> = Extract<HelpBlock, Record<Kind, unknown>>[Kind]

const write = (text: string) => <HelpText text={text} />

/**
 * `Object.entries` keeps the order in which the rows were written, so that is the order on the
 * screen. It widens the names to `string`, hence the cast; a row whose meaning is undefined gets
 * an empty one.
 */
const writeRows = <Name extends string>(
  rows: { readonly [name in Name]?: string },
  draw: (name: Name) => ReactNode,
) => (
  <HelpLegend
    rows={Object.entries<string | undefined>(rows).map(([name, meaning = '']) => [
      draw(name as Name),
      write(meaning),
    ])}
  />
)

/**
 * The mapped type asks for one function a kind: a new member of `HelpBlock` does not compile until
 * it has its drawing here.
 */
const DRAWINGS: { [Kind in BlockKind]: (content: BlockContent<Kind>) => ReactNode } = {
  text: (text) => <p>{write(text)}</p>,
  note: (text) => <p className="text-ink-soft text-sm">{write(text)}</p>,
  heading: (text) => <HelpSubheading>{write(text)}</HelpSubheading>,
  // The text itself is the React key, so two items of one list must differ. The same holds for
  // steps and for the terms of a fact table.
  list: (items) => (
    <ul className="list-disc space-y-1 pl-5">
      {items.map((item) => (
        <li key={item}>{write(item)}</li>
      ))}
    </ul>
  ),
  steps: (steps) => (
    <ol className="space-y-1.5">
      {steps.map((step, index) => (
        <HelpStep key={step} n={index + 1}>
          {write(step)}
        </HelpStep>
      ))}
    </ol>
  ),
  facts: (rows) => (
    <HelpFactTable>
      {rows.map(([term, meaning]) => (
        <HelpFactRow key={term} k={write(term)}>
          {write(meaning)}
        </HelpFactRow>
      ))}
    </HelpFactTable>
  ),
  tip: (text) => <HelpTip>{write(text)}</HelpTip>,
  warning: (text) => <HelpWarning>{write(text)}</HelpWarning>,
  legend: (rows) => writeRows<HelpIconName>(rows, (name) => <HelpUiChip icon={HELP_ICONS[name]} />),
  marks: (rows) => writeRows<HelpMark>(rows, (name) => <MarkSample mark={name} />),
  panelMap: (labels) => <HelpPanelMap labels={labels} />,
  invoiceFlow: (labels) => <HelpInvoiceFlow labels={labels} />,
  threeColumns: (labels) => <HelpThreeColumns labels={labels} />,
}

/**
 * Only the first entry of a block is read: `{ tip: 'x' }` becomes `['tip', 'x']` and ends in
 * `DRAWINGS.tip('x')`. A second key in the same object would be ignored.
 */
function draw<Kind extends BlockKind>(block: HelpBlock) {
  const [[kind, content]] = Object.entries(block) as [[Kind, BlockContent<Kind>]]
  // A text with a link that has no target here is left out as a whole, since the sentence around
  // it would make no sense without the link.
  if (typeof content === 'string' && !hasItsLinks(content)) return null
  return DRAWINGS[kind](content)
}

export function HelpArticle({ blocks }: { blocks: readonly HelpBlock[] }) {
  return (
    <div className="max-w-prose space-y-2.5 leading-relaxed">
      {blocks.map((block, index) => (
        <div key={index}>{draw(block)}</div>
      ))}
    </div>
  )
}
