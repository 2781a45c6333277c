/*
 * Gathers what the history of one job or invoice shows and hands it to React. The related
 * documents are collected first, because the story covers all of them, while the log covers the
 * target alone and is limited. The hook reads again when the target, the limit or its counter
 * changes, and a failed read leaves the last history in place beside the failure flag.
 */
import { useEffect, useState } from 'react'
import type { HistoryTarget } from '../state/historyTarget'
import { readArchiveCutoff } from '../storage/audit/archiveFiles'
import { readHistory, readStory } from '../storage/audit/readHistory'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { collectRelatedEntities } from './collectRelatedEntities'
import { isTimelineEvent } from './timelineEvents'

export type DocumentHistory = Awaited<ReturnType<typeof readDocumentHistory>>

async function readDocument({ id, entityType }: HistoryTarget) {
  if (entityType === 'estimate') {
    const job = await estimateRepo.get(id)
    return job && { ...job, number: job.reportNumber }
  }
  const invoice = await estimateRepo.getInvoice(id)
  return invoice && { ...invoice, number: invoice.invoiceNumber }
}

export async function readDocumentHistory(target: HistoryTarget, logLimit: number) {
  const { id: entityId, entityType } = target
  const related = await collectRelatedEntities(entityType, entityId)
  const listed = (type: string, ids: ReadonlySet<string>) =>
    [...ids].map((id) => ({ entityType: type, entityId: id }))
  // Assignment ids are looked up under three entity types, so events stored under any of these are
  // found.
  const entities = [
    ...listed('estimate', related.estimateIds),
    ...listed('invoice', related.invoiceIds),
    ...listed('assignment', related.assignmentIds),
    ...listed('sub_assignment', related.assignmentIds),
    ...listed('sub_billing', related.assignmentIds),
  ]
  const own = { entityType, entityId }
  // One failing read rejects them all, so a caller never gets a partial history that looks
  // complete.
  const [document, history, story, cutoff] = await Promise.all([
    readDocument(target),
    readHistory(own, logLimit),
    // A deleted document has no links any more, but its own story.
    readStory(entities.length > 0 ? entities : [own], isTimelineEvent),
    readArchiveCutoff(),
  ])
  return { ...history, document, related, story, archivedBefore: cutoff }
}

/** Nobody knows since when there was a document that is deleted. */
export const hasArchivedEntries = ({ document, archivedBefore }: DocumentHistory) =>
  (document?.createdAt ?? '') < archivedBefore

/**
 * The effect compares `target` by identity. An object built anew on each render would start
 * another read after each result.
 */
export function useHistory(target: HistoryTarget, logLimit: number) {
  const [history, setHistory] = useState<DocumentHistory>()
  const [hasFailed, setFailed] = useState(false)
  const [reading, setReading] = useState(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever counts up reads again
  useEffect(() => {
    // Belongs to one run of the effect. A slow answer for an earlier target finds it false and
    // cannot overwrite the newer one.
    let isWanted = true
    async function read() {
      try {
        const found = await readDocumentHistory(target, logLimit)
        if (isWanted) setHistory(found)
        if (isWanted) setFailed(false)
      } catch (failure) {
        console.error('[HistorySidebar] the history was not read:', failure)
        if (isWanted) setFailed(true)
      }
    }
    void read()
    return () => {
      isWanted = false
    }
  }, [target, logLimit, reading])
  return { history, hasFailed, readAgain: () => setReading((count) => count + 1) }
}
