import type { TextKey } from '../../locales/types'
import { joinSearchDetails } from '../../utils/joinTexts'
import { matchesWords, splitWords } from './matchesWords'
import { createRanking, rankSearchHits } from './searchRanking'
import { describeHit, nameHit, type SearchRule } from './searchRules'

const HITS_PER_GROUP = 5

export type SearchHit = { name: string; details: string; open: () => void }

/** `hits` are the best, `total` counts all that matched. */
export type SearchResult = { heading: TextKey; hits: readonly SearchHit[]; total: number }

export type Search = (query: string) => SearchResult

type Show<Value> = (value: Value) => void

/** Reads its records when the search is opened, and gives a search that is asked at every key. */
export type SearchGroup = (show: Show<Search>) => Promise<unknown>

type Parts<Item> = {
  rule: SearchRule<Item>
  /** May show the newest records before it has read all. */
  read: (show: Show<readonly Item[]>) => Promise<unknown>
  /** Leads to the record. */
  open: (item: Item) => void
}

/** One kind of records in the search over everything. */
export const createSearchGroup =
  <Item>({ rule, read, open }: Parts<Item>): SearchGroup =>
  (show) =>
    read((items) =>
      show((query) => {
        const { hits, total } = findBest(rule, items, query)
        const describe = (item: Item) => ({
          ...tellWhy(rule, item, query),
          open: () => open(item),
        })
        return { heading: rule.heading, hits: hits.map(describe), total }
      }),
    )

const germanOrder = new Intl.Collator('de')

function findBest<Item>(rule: SearchRule<Item>, items: readonly Item[], query: string) {
  const { isOffered = () => true, texts, keys = texts, time } = rule
  if (!query.trim()) return { hits: [], total: 0 }
  const rank = createRanking(query)
  const matching = items.filter((item) => isOffered(item) && matchesWords(texts(item), query))
  const scored = matching.map((hit) => ({
    rank: rank(keys(hit)),
    time: time?.(hit) ?? 0,
    hit,
  }))
  const compareNames = (a: Item, b: Item) => germanOrder.compare(nameHit(rule, a), nameHit(rule, b))
  return rankSearchHits(scored, HITS_PER_GROUP, time ? undefined : compareNames)
}

/** A job found by its VIN shows it, though its hit usually doesn't. */
function tellWhy<Item>(rule: SearchRule<Item>, item: Item, query: string) {
  const { name, details } = describeHit(rule, item)
  const unseen = splitWords(query).filter((word) => !matchesWords([name, details], word))
  const reasons = unseen.map((word) => rule.texts(item).find((text) => matchesWords([text], word)))
  return { name, details: joinSearchDetails([details, ...new Set(reasons)]) }
}
