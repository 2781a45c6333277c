import { ChevronDown } from 'lucide-react'
import { useEffect, useRef, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { cx } from '../ui/cx'
import { fillLabels } from './HelpText'
import type { HelpSection } from './helpContent'

type Props = {
  section: HelpSection
  /** The articles that were found; the first of them opens. */
  expandedIds?: readonly string[] | undefined
}

/** The articles of one section, at most one of them open. */
export function HelpSectionAccordion({ section, expandedIds }: Props) {
  const { t } = useI18n()
  const wanted = expandedIds?.join(' ')
  const first = expandedIds?.[0] ?? section.subsections[0]?.id
  const [state, setState] = useState({ wanted, openId: first })
  // A new search opens what it found; an empty one leaves things as they are.
  if (wanted !== state.wanted)
    setState(({ openId }) => ({ wanted, openId: wanted ? first : openId }))
  const heading = useRef<HTMLHeadingElement>(null)
  // A long article that closes pulls the next one out of sight, and what was found can lie below it.
  useEffect(() => {
    if (state.openId) heading.current?.scrollIntoView?.({ block: 'nearest' })
  }, [state.openId])
  useEffect(() => {
    if (wanted) heading.current?.scrollIntoView?.({ block: 'start' })
  }, [wanted])
  return (
    <div className="divide-rule border-rule bg-sheet divide-y rounded-md border">
      {section.subsections.map(({ id, title, titleBadge, content }) => {
        const isOpen = id === state.openId
        const name = `${section.id}-${id}`
        return (
          <div key={id}>
            <h3 ref={isOpen ? heading : undefined} className="scroll-mt-14">
              <button
                type="button"
                id={`${name}-button`}
                aria-expanded={isOpen}
                aria-controls={`${name}-panel`}
                onClick={() => setState({ wanted, openId: isOpen ? undefined : id })}
                className="hover:bg-quiet coarse:min-h-control flex min-h-10 w-full items-center gap-2 px-3 py-2 text-left font-medium"
              >
                <span className="min-w-0 sm:truncate">{fillLabels(title, t)}</span>
                {titleBadge}
                <ChevronDown
                  aria-hidden
                  className={cx(
                    'text-ink-soft ml-auto size-4 shrink-0 transition-transform motion-reduce:transition-none',
                    isOpen && 'rotate-180',
                  )}
                />
              </button>
            </h3>
            <section
              id={`${name}-panel`}
              aria-labelledby={`${name}-button`}
              hidden={!isOpen}
              className="px-3 pt-1 pb-4"
            >
              {content}
            </section>
          </div>
        )
      })}
    </div>
  )
}
