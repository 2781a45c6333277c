import type { LucideIcon } from 'lucide-react'
import type { ReactElement } from 'react'
import { ARTICLE_IDS, type ArticleId } from './articleIds'
import type { HelpBlock, SectionTexts } from './articleTexts'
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

type Texts = { readonly [id in SectionId]?: SectionTexts }

/** The whole help of one language, in the order of the sections. */
export function buildHelpContent(texts: Texts) {
  const nameTitles = createTitleWriter(texts)
  const ids = (Object.keys(SECTION_ICONS) as SectionId[]).filter((id) => texts[id])
  return ids.map(
    (id): HelpSection => ({
      id,
      icon: SECTION_ICONS[id],
      title: texts[id]?.title ?? '',
      subsections: ARTICLE_IDS[id].flatMap((articleId): HelpSubsection[] => {
        const article = texts[id]?.articles[articleId]
        if (!article) return []
        const { title, search, content } = article
        const release = ARTICLE_RELEASES[articleId]
        return [
          {
            id: articleId,
            title,
            searchText: search,
            content: <HelpArticle blocks={nameTitles(content)} />,
            ...(release && { titleBadge: <HelpNewBadge version={release} /> }),
          },
        ]
      }),
    }),
  )
}

/** Articles name others by their titles, which follow when one is changed. */
function createTitleWriter(texts: Texts) {
  const articles: SectionTexts['articles'] = Object.assign(
    {},
    ...Object.values(texts).map((section) => section.articles),
  )
  const write = (text: string) =>
    text
      .replace(/\{article:([^}]+)\}/g, (_, id: ArticleId) => articles[id]?.title ?? '')
      .replace(/\{section:([^}]+)\}/g, (_, id: SectionId) => texts[id]?.title ?? '')
  return (blocks: readonly HelpBlock[]): readonly HelpBlock[] =>
    JSON.parse(JSON.stringify(blocks), (_, value) =>
      typeof value === 'string' ? write(value) : value,
    )
}
