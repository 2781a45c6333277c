import { Fragment, type ReactNode } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import type { TextKey, TextTable } from '../locales/types'
import { Badge } from '../ui/Badge'
import { HELP_FIGURES, type HelpFigure } from './figures'
import { HelpKey, HelpNewBadge, HelpUiChip } from './HelpBlocks'
import { HELP_ICONS, type HelpIconName } from './helpIcons'
import { HELP_LINKS, type HelpLink } from './helpLinks'
import { HELP_MARKS, type HelpMark } from './helpMarks'

const MARKUP = /`([^`]+)`|\*\*(.+?)\*\*|_((?:\{[^}]*\}|`[^`]*`|[^_])+)_|\[([^\]]+)\]|\{([^}]+)\}/g

const LINK = /\{link:([^:}]+):/g

/** Whether each link in a text leads somewhere in this build. */
export const hasItsLinks = (text: string) =>
  [...text.matchAll(LINK)].every(([, name]) => HELP_LINKS[name as HelpLink])

/** The text with the labels of the screen, for a heading or a search. */
export const fillLabels = (text: string, t: TextTable) =>
  text.replace(/\{([^}:]+)\}/g, (_, key: TextKey) => t[key])

/** One text of an article; how it is written stands at `HelpBlock`. */
export function HelpText({ text }: { text: string }) {
  const { t, locale } = useI18n()
  const parts: ReactNode[] = []
  let end = 0
  for (const match of text.matchAll(MARKUP)) {
    const [whole, code, bold, emphasis, key, name] = match
    parts.push(text.slice(end, match.index))
    if (code) parts.push(<code className={CODE}>{code}</code>)
    else if (bold) parts.push(<strong className="font-semibold">{inner(bold)}</strong>)
    else if (emphasis) parts.push(<em>{inner(emphasis)}</em>)
    else if (key) parts.push(<HelpKey>{key}</HelpKey>)
    else if (name) parts.push(fill(name, t, locale === 'en' ? '.' : ','))
    end = match.index + whole.length
  }
  parts.push(text.slice(end))
  return parts.map((part, index) => <Fragment key={index}>{part}</Fragment>)
}

const inner = (text: string) => <HelpText text={text} />

function fill(token: string, t: TextTable, decimalSign: string): ReactNode {
  const [kind = '', name = '', ...rest] = token.split(':')
  if (!name) return t[kind as TextKey]
  if (kind === 'icon') return <HelpUiChip icon={HELP_ICONS[name as HelpIconName]} />
  if (kind === 'mark') return <MarkSample mark={name as HelpMark} />
  if (kind === 'figure') return HELP_FIGURES[name as HelpFigure](decimalSign)
  if (kind === 'new') return <HelpNewBadge version={name} />
  if (kind === 'link') return <OutsideLink to={name as HelpLink}>{rest.join(':')}</OutsideLink>
  const colour = kind === 'green' ? 'text-emerald-700' : 'text-red-700'
  return <span className={`font-medium ${colour}`}>{inner([name, ...rest].join(':'))}</span>
}

export function MarkSample({ mark }: { mark: HelpMark }) {
  const { t } = useI18n()
  const { tone, ...look } = HELP_MARKS[mark]
  const label = 'label' in look ? t[look.label as TextKey] : look.text
  return (
    <Badge tone={tone} {...('icon' in look && { icon: look.icon })} className="align-middle">
      {label}
    </Badge>
  )
}

function OutsideLink({ to, children }: { to: HelpLink; children: string }) {
  return (
    <a href={HELP_LINKS[to]} target="_blank" rel="noopener noreferrer" className="underline">
      {children}
    </a>
  )
}

const CODE = 'rounded-sm bg-quiet px-1 py-px font-mono text-[0.85em] wrap-anywhere'
