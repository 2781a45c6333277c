import { useState } from 'react'
import type { AuditEvent } from '../records/types/audit'
import type { HistoryTarget } from '../state/historyTarget'
import { auditService } from '../storage/audit/auditService'
import { newestFirst } from '../storage/audit/readActivityLog'

export type ArchivedLogs = ReturnType<typeof useArchivedLogs>

/** What was moved out of the log into the work folder, read only when it is asked for. */
export function useArchivedLogs({ entityType, id }: HistoryTarget) {
  const [isShown, setShown] = useState(false)
  const [isLoading, setLoading] = useState(false)
  const [archived, setArchived] = useState<readonly AuditEvent[]>([])

  async function show(isWanted: boolean) {
    setShown(isWanted)
    if (!isWanted || archived.length > 0) return
    setLoading(true)
    setArchived(await auditService.getArchivedLogsForEntity(entityType, id))
    setLoading(false)
  }

  function addTo(live: readonly AuditEvent[]) {
    if (!isShown) return live
    const known = new Set(live.map((event) => event.id))
    return [...live, ...archived.filter((event) => !known.has(event.id))].sort(newestFirst)
  }

  return { isShown, isLoading, count: archived.length, show, addTo }
}
