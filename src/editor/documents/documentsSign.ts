/*
 * Keeps a map of document counts per job and turns it into a mark for the job list, whose press
 * opens that job in the editor. The map is loaded on mount and again on writes to 'documents'.
 * Opening through the mark also notes the job id in a module variable, which the editor can test
 * and which pointAtDocuments clears.
 */
import { FileText } from 'lucide-react'
import { useEffect } from 'react'
import { create } from 'zustand'
import type { JobSign, MarkSource } from '../../jobs/jobMarks'
import { openRecordInEditor } from '../../jobs/openRecord'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listenToWrites } from '../../storage/writtenRows'
import { joinRun } from '../../utils/joinedRuns'

/** How many documents each job has; jobs without any are missing. */
const useDocumentCounts = create(() => ({ documentCountMap: new Map<string, number>() }))

const loadDocumentCounts = () =>
  joinRun('document counts', async () => {
    try {
      useDocumentCounts.setState({ documentCountMap: await estimateRepo.countDocuments() })
    } catch (failure) {
      // A failed count leaves the earlier map standing.
      console.warn('[documents] not counted', failure)
    }
  })

export function useLiveDocumentCounts() {
  useEffect(() => {
    void loadDocumentCounts()
    // The returned function becomes the effect's cleanup.
    return listenToWrites('documents', loadDocumentCounts)
  }, [])
}

let soughtIn: string | undefined

/** Whether the job was opened for its documents. */
export const areDocumentsSought = (jobId: string | null) => jobId !== null && jobId === soughtIn

export function pointAtDocuments(panel: Element | null | undefined) {
  // Cleared even without a panel, so one press points there once.
  soughtIn = undefined
  panel?.scrollIntoView({ block: 'center', behavior: 'smooth' })
  panel?.animate({ outline: ['3px solid orange', '3px solid transparent'] }, 2_000)
}

function viewDocuments(jobId: string) {
  // Set before opening, so the editor can already ask for it.
  soughtIn = jobId
  void openRecordInEditor(jobId)
}

export const documentsSign: MarkSource<JobSign> = {
  useDescribe() {
    const { documentCountMap } = useDocumentCounts()
    return ({ id }, t) => {
      const count = documentCountMap.get(id)
      const text = `${count} ${count === 1 ? t.auditDocument : t.documentsTitle}`
      // A missing job gives undefined here and gets no mark.
      return count ? { icon: FileText, text, count, open: viewDocuments } : undefined
    }
  },
}
