import type { LucideIcon } from 'lucide-react'
import type { ReactElement } from 'react'
import type { SectionTexts } from './articleTexts'
import { ARTICLE_RELEASES, SECTION_ICONS, type SectionId } from './catalogue'
import { HelpArticle } from './HelpArticle'
import { HelpNewBadge } from './HelpBlocks'

export type HelpSubsection = {
  id: string
  title: string
  titleBadge?: ReactElement
  searchText: string
  content: ReactElement
}

export type HelpSection = {
  id: SectionId
  icon: LucideIcon
  title: string
  subsections: readonly HelpSubsection[]
}

/** The whole help of one language, in the order of the sections. */
export function buildHelpContent(texts: { readonly [id in SectionId]?: SectionTexts }) {
  const ids = (Object.keys(SECTION_ICONS) as SectionId[]).filter((id) => texts[id])
  return ids.map(
    (id): HelpSection => ({
      id,
      icon: SECTION_ICONS[id],
      title: texts[id]?.title ?? '',
      subsections: Object.entries(texts[id]?.articles ?? {}).map(
        ([id, { title, search, content }]) => ({
          id,
          title,
          searchText: search,
          content: <HelpArticle blocks={content} />,
          ...(ARTICLE_RELEASES[id] && {
            titleBadge: <HelpNewBadge version={ARTICLE_RELEASES[id]} />,
          }),
        }),
      ),
    }),
  )
}
