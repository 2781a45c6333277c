/*
 * Turns one text of the help, with its light markup, into React nodes. `HelpText` walks through
 * the matches of one pattern, copies the plain text between them and renders what is inside a
 * match by calling itself again, so bold text can hold a label or a key. Tokens in curly brackets
 * go to `fill`, which looks up labels, icons, marks, figures and links in their tables. Language
 * and region come from hooks, so the same text reads differently from reader to reader.
 */
import { Fragment, type ReactNode } from 'react'
import { getDefaultCurrencyCode } from '../engine/regions/regions'
import { useI18n } from '../locales/LocaleProvider'
import type { TextKey, TextTable } from '../locales/types'
import { Badge } from '../ui/Badge'
import { useRegion } from '../ui/region'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { localizeTemplatePlaceholders } from '../utils/templateVariables'
import { HELP_FIGURES, type HelpFigure } from './figures'
import { HelpKey, HelpNewBadge, HelpUiChip } from './HelpBlocks'
import { HELP_ICONS, type HelpIconName } from './helpIcons'
import { HELP_LINKS, type HelpLink } from './helpLinks'
import { HELP_MARKS, type HelpMark, type MarkLook } from './helpMarks'

/**
 * The five alternatives begin with different characters, so whichever starts first in the text
 * wins and swallows what it encloses. Emphasis steps over a whole `{…}` or a pair of backticks,
 * because an underscore in there must not end it. A curly token ends at the first closing bracket
 * and so cannot contain another one.
 */
const MARKUP = /`([^`]+)`|\*\*(.+?)\*\*|_((?:\{[^}]*\}|`[^`]*`|[^_])+)_|\[([^\]]+)\]|\{([^}]+)\}/g

/**
 * Captures just the name: `video` in `{link:video:…}`. A text without links gives no matches, and
 * `every` on none is true, so it passes.
 */
const LINK = /\{link:([^:}]+):/g

/** Whether each link in a text leads somewhere in this build. */
export const hasItsLinks = (text: string) =>
  [...text.matchAll(LINK)].every(([, name]) => HELP_LINKS[name as HelpLink])

/** The signs that French sets apart and the percent sign never begin a line. */
const joinSigns = (text: string) => text.replace(/ (?=[:;!?»%])/g, '\u00a0')

/** The text with the labels of the screen, for a heading or a search. */
export const fillLabels = (text: string, t: TextTable) =>
  joinSigns(text.replace(/\{([^}:]+)\}/g, (_, key: TextKey) => t[key]))

/** One text of an article; how it is written stands at `HelpBlock`. */
export function HelpText({ text }: { text: string }) {
  const { t, locale } = useI18n()
  // Gathered here because `fill` is a plain function and may not call hooks.
  const reader = { t, currency: getDefaultCurrencyCode(useRegion()), isEnglish: locale === 'en' }
  const parts: ReactNode[] = []
  // Where the last match ended. In `a **b** c` the match starts at 2 and is 5 long: `a ` is
  // copied, `b` becomes bold, `end` is 7, and the rest ` c` follows after the loop.
  let end = 0
  for (const match of text.matchAll(MARKUP)) {
    const [whole, code, bold, emphasis, key, name] = match
    parts.push(joinSigns(text.slice(end, match.index)))
    // The only branch that does not go through `inner`: between backticks, asterisks and brackets
    // stay what they are. Each group needs at least one character, so testing for truth finds the
    // one that matched.
    if (code) parts.push(<code className={CODE}>{localizeTemplatePlaceholders(code, locale)}</code>)
    else if (bold) parts.push(<strong className="font-semibold">{inner(bold)}</strong>)
    else if (emphasis) parts.push(<em>{inner(emphasis)}</em>)
    else if (key) parts.push(<HelpKey>{inner(key)}</HelpKey>)
    else if (name) parts.push(fill(name, reader))
    end = match.index + whole.length
  }
  parts.push(joinSigns(text.slice(end)))
  return parts.map((part, index) => <Fragment key={index}>{part}</Fragment>)
}

/**
 * The recursion ends, because the delimiters are gone and the text gets shorter each time.
 */
const inner = (text: string) => <HelpText text={text} />

type Reader = { t: TextTable; currency: string; isEnglish: boolean }

/** As the label stands on the reader's screen, when it counts or names something there. */
const writeLabel = (key: string, { t, currency }: Reader) =>
  joinSigns(fillPlaceholders(t[key as TextKey], { currency, count: 3 }).replace(/\{\w+\}/g, '…'))

function fill(token: string, reader: Reader): ReactNode {
  // Text after the second colon can hold colons itself, so the remaining pieces are joined again:
  // `link:video:See: here` gives `link`, `video` and `See: here`.
  const [kind = '', name = '', ...rest] = token.split(':')
  // Without a colon the whole token is the key of a label.
  if (!name) return writeLabel(kind, reader)
  if (kind === 'icon') return <HelpUiChip icon={HELP_ICONS[name as HelpIconName]} />
  if (kind === 'mark') return <MarkSample mark={name as HelpMark} />
  if (kind === 'figure') return HELP_FIGURES[name as HelpFigure](reader.isEnglish ? '.' : ',')
  if (kind === 'new') return <HelpNewBadge version={name} />
  if (kind === 'link') return <OutsideLink to={name as HelpLink}>{rest.join(':')}</OutsideLink>
  // For a colour, `name` is already the beginning of the text, so it is put back in front: `red:a:
  // b` shows `a: b`.
  const colour = kind === 'green' ? 'text-emerald-700' : 'text-red-700'
  return <span className={`font-medium ${colour}`}>{inner([name, ...rest].join(':'))}</span>
}

export function MarkSample({ mark }: { mark: HelpMark }) {
  const { t } = useI18n()
  // Text and label are both optional; the filter drops a missing one, so no stray space remains.
  const { tone, icon, text, label }: MarkLook = HELP_MARKS[mark]
  return (
    <Badge tone={tone} {...(icon && { icon })} className="align-middle">
      {[text, label && t[label]].filter(Boolean).join(' ')}
    </Badge>
  )
}

/**
 * Opens in a new browser tab, so the program stays where it is; `noopener` keeps the opened page
 * from getting a handle on this window. The children are shown as they are, without markup.
 */
function OutsideLink({ to, children }: { to: HelpLink; children: string }) {
  return (
    <a href={HELP_LINKS[to]} target="_blank" rel="noopener noreferrer" className="underline">
      {children}
    </a>
  )
}

const CODE = 'rounded-sm bg-quiet px-1 py-px font-mono text-[0.85em] wrap-anywhere'
