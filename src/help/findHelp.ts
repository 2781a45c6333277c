import { matchesWords } from '../data/search/matchesWords'
import type { TextTable } from '../locales/types'
import { fillLabels } from './HelpText'
import type { HelpSection } from './helpContent'

type Hit = {
  section: HelpSection
  /** Undefined while nothing is looked for. */
  articleIds: readonly string[] | undefined
}

/** The sections in which something is found, each with its articles; all of them for an empty query. */
export function findHelp(sections: readonly HelpSection[], query: string, t: TextTable): Hit[] {
  if (!query.trim()) return sections.map((section) => ({ section, articleIds: undefined }))
  return sections.flatMap((section) => {
    const found = section.subsections.filter(({ title, searchText }) =>
      matchesWords([fillLabels(title, t), searchText], query),
    )
    if (found.length > 0) return [{ section, articleIds: found.map(({ id }) => id) }]
    const hasTitle = matchesWords([fillLabels(section.title, t)], query)
    return hasTitle ? [{ section, articleIds: section.subsections.map(({ id }) => id) }] : []
  })
}
