/*
 * Turns the texts of one language into the sections and articles that the help displays. The
 * structure comes from the shared catalogue and id lists, and a language supplies only the
 * wording, so order, icons and badges agree between languages. References between articles are
 * filled in while building, and forThisHost afterwards removes what does not apply to the current
 * platform.
 */
import type { LucideIcon } from 'lucide-react'
import type { ReactElement } from 'react'
import { isAndroid } from '../host/detect'
import { ANDROID_ONLY_HELP_IDS, ARTICLE_IDS, type ArticleId } from './articleIds'
import type { ArticleTexts, HelpBlock } from './articleTexts'
import { ARTICLE_RELEASES, SECTION_ICONS, type SectionId } from './catalogue'
import { HelpArticle } from './HelpArticle'
import { HelpNewBadge } from './HelpBlocks'

/**
 * The id is a plain string here, so code that uses it to look up a table keyed by ArticleId has to
 * cast, as the Dutch help does.
 */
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

/** Every section with all its articles. */
type Texts = {
  /**
   * Ties each section to its own ids in ARTICLE_IDS, so an article missing from a translation, or
   * placed in the wrong section, is a type error.
   */
  readonly [Id in SectionId]: {
    title: string
    articles: Readonly<Record<(typeof ARTICLE_IDS)[Id][number], ArticleTexts>>
  }
}

/** The whole help of one language. */
export function buildHelpContent(texts: Texts) {
  // Merges the articles of all sections into one table, so a reference finds its target by id
  // alone, whichever section it is in. Ids must therefore be unique across sections; with a
  // duplicate, the later one would win.
  const articles: Readonly<Record<ArticleId, ArticleTexts>> = Object.assign(
    {},
    ...Object.values(texts).map((section) => section.articles),
  )

  /** Articles name others by their titles, which follow when one is changed. */
  const nameTitles = (blocks: readonly HelpBlock[]): readonly HelpBlock[] =>
    JSON.parse(JSON.stringify(blocks), (_, value) =>
      typeof value === 'string'
        ? value
            .replace(/\{article:([^}]+)\}/g, (_, id: ArticleId) => articles[id].title)
            .replace(/\{section:([^}]+)\}/g, (_, id: SectionId) => texts[id].title)
        : value,
    )

  // Fills in the references on a copy: the JSON round trip visits every string at any depth and
  // leaves the imported texts unchanged. "{section:payments}" becomes that section's title, while
  // other placeholders such as "{icon:new}" pass through. An unknown id throws, as there is no
  // title to read. Blocks must stay plain data, since JSON would drop functions and undefined
  // values.
  function buildArticle(id: ArticleId): HelpSubsection {
    const { title, search, content } = articles[id]
    const release = ARTICLE_RELEASES[id]
    // Title and search text are passed on as written, without the replacement done for the
    // content. Without a release the spread adds nothing, so titleBadge is absent rather than
    // undefined.
    return {
      id,
      title,
      searchText: search,
      content: <HelpArticle blocks={nameTitles(content)} />,
      ...(release && { titleBadge: <HelpNewBadge version={release} /> }),
    }
  }

  // The key order of SECTION_ICONS decides the order of the sections, and ARTICLE_IDS that of the
  // articles within them.
  return (Object.keys(SECTION_ICONS) as SectionId[]).map(
    (id): HelpSection => ({
      id,
      icon: SECTION_ICONS[id],
      title: texts[id].title,
      subsections: ARTICLE_IDS[id].map(buildArticle),
    }),
  )
}

/**
 * On Android the list comes back as it is. Elsewhere the Android articles are taken out first and
 * the sections left empty by that afterwards, so no heading stands without an article. The input
 * is not changed.
 */
export const forThisHost = (sections: readonly HelpSection[]) =>
  isAndroid()
    ? sections
    : sections
        .map((section) => ({
          ...section,
          subsections: section.subsections.filter(({ id }) => !ANDROID_ONLY_HELP_IDS.has(id)),
        }))
        .filter(({ subsections }) => subsections.length > 0)
