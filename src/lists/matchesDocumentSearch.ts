import type { EstimateRecord } from '../data/records/estimate'
import { listJobTexts } from '../data/search/listJobTexts'
import { matchesWords } from '../data/search/matchesWords'

export const matchesDocumentSearch = (job: EstimateRecord, search: string) =>
  matchesWords(listJobTexts(job), search)
