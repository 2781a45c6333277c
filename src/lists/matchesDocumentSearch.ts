import { listJobTexts } from '../records/search/listJobTexts'
import { matchesWords } from '../records/search/matchesWords'
import type { EstimateRecord } from '../records/types/estimate'

export const matchesDocumentSearch = (job: EstimateRecord, search: string) =>
  matchesWords(listJobTexts(job), search)
