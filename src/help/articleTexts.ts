import type { TextKey } from '../locales/types'
import type { ArticleId } from './articleIds'
import type { SectionId } from './catalogue'
import type { HelpFigure } from './figures'
import type { HelpIconName } from './helpIcons'
import type { HelpLink } from './helpLinks'
import type { HelpMark } from './helpMarks'

/**
 * One piece of an article. In its texts `**…**` is bold, `_…_` a path or a field, `[…]` a key, and
 * between backticks stands the name of a file or a pattern as it is; placeholders of templates are
 * written with their German names, and shown as on the reader's screen. Curly brackets hold what the
 * program knows itself: `{speichern}` is the label of that button, `{icon:edit}` the sign of a
 * control, `{mark:draft}` the mark of a row, `{figure:vatCH}` a figure, `{new:4.27}` the release in
 * which something came, `{green:…}` and `{red:…}` colour where the screen has it too, and
 * `{link:video:…}` leads out of the program. `{article:pdf-print}` and `{section:documents}` are the
 * titles of others.
 */
export type HelpBlock =
  | { text: string }
  | { note: string }
  | { heading: string }
  | { list: readonly string[] }
  | { steps: readonly string[] }
  | { facts: readonly (readonly [term: string, meaning: string])[] }
  | { tip: string }
  | { warning: string }
  /** Signs of controls, each with what it does. */
  | { legend: { readonly [icon in HelpIconName]?: string } }
  /** Marks of a row, each with its meaning. */
  | { marks: { readonly [mark in HelpMark]?: string } }
  | { panelMap: PanelMapLabels }
  | { invoiceFlow: InvoiceFlowLabels }
  | { threeColumns: ThreeColumnsLabels }

export type PanelMapLabels = Readonly<
  Record<
    | 'hood'
    | 'fenderFL'
    | 'fenderFR'
    | 'doorFL'
    | 'doorFR'
    | 'doorRL'
    | 'doorRR'
    | 'roofRailL'
    | 'roofRailR'
    | 'roof'
    | 'quarterL'
    | 'quarterR'
    | 'trunkUpper'
    | 'trunkLower'
    | 'caption',
    string
  >
>

export type InvoiceFlowLabels = Readonly<
  Record<'created' | 'delivered' | 'paid' | 'dunning' | 'cancelled' | 'caption', string>
>

export type ThreeColumnsLabels = Readonly<
  Record<
    'left' | 'leftItems' | 'center' | 'centerItems' | 'right' | 'rightItems' | 'caption',
    string
  >
>

export type ArticleTexts = {
  title: string
  /** Words by which people look for it, in small letters. */
  search: string
  content: readonly HelpBlock[]
}

export type SectionTexts = {
  title: string
  /** By their ids, in the order in which they stand. */
  articles: { readonly [id: string]: ArticleTexts }
}

type Known =
  | TextKey
  | `icon:${HelpIconName}`
  | `mark:${HelpMark}`
  | `figure:${HelpFigure}`
  | `link:${HelpLink}:${string}`
  | `article:${ArticleId}`
  | `section:${SectionId}`
  | `new:${string}`
  | `green:${string}`
  | `red:${string}`

type WithoutCode<Text extends string> = Text extends `${infer Before}\`${string}\`${infer After}`
  ? `${Before}${WithoutCode<After>}`
  : Text

type UnknownName<Text extends string> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? (Name extends Known ? never : Name) | UnknownName<Rest>
  : never

type UnknownIn<Texts> = Texts extends string
  ? UnknownName<WithoutCode<Texts>>
  : Texts extends readonly unknown[]
    ? UnknownIn<Texts[number]>
    : { [Key in keyof Texts]: UnknownIn<Texts[Key]> }[keyof Texts]

/** The compiler refuses a text that names a label which no longer exists, and says which. */
type Checked<Texts> = [UnknownIn<Texts>] extends [never]
  ? unknown
  : { 'there is no label or sign called': UnknownIn<Texts> }

/** The same articles, blocks and rows, in other words. */
type Translated<Texts> = Texts extends string
  ? string
  : { readonly [Key in keyof Texts]: Translated<Texts[Key]> }

/** German defines what all languages have to tell. */
export const writeSection = <const Texts extends SectionTexts>(texts: Texts & Checked<Texts>) =>
  texts as Texts

/** `translateSection<typeof german>()({ … })`: the compiler asks for whatever is missing. */
export const translateSection =
  <German extends SectionTexts>() =>
  <const Texts extends Translated<German>>(texts: Texts & Checked<Texts>): Translated<German> =>
    texts
