/*
 * Dutch reuses the finished English help: titles and content stay English, and only the search
 * text gains Dutch words.
 */
import type { ArticleId } from './articleIds'
import { DUTCH_WORDS } from './dutchWords'
import { getHelpContent as getEnglishHelp } from './helpContent-en'

/**
 * The Dutch words go in front of the English ones, so a search can match either language. The
 * spreads copy each section and article instead of changing them.
 */
export const getHelpContent = () =>
  getEnglishHelp().map((section) => ({
    ...section,
    subsections: section.subsections.map((article) => ({
      ...article,
      searchText: `${DUTCH_WORDS[article.id as ArticleId]} ${article.searchText}`,
    })),
  }))
