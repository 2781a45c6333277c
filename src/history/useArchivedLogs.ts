/*
 * Reads the archived part of a document's history on request and merges it into the live one. show
 * starts the reading and keeps the result in state, and addTo lays it over a given history while
 * it is shown. Hiding it keeps what was read, so showing it again needs no second read.
 */
import { useState } from 'react'
import type { HistoryTarget } from '../state/historyTarget'
import { type ArchivedHistory, readArchivedHistory } from '../storage/audit/archiveFiles'
import { newestFirst } from '../storage/audit/readActivityLog'
import { showToast } from '../ui/toasts'
import { errorText } from '../utils/errorText'
import type { DocumentHistory } from './useHistory'

export type ArchivedLogs = ReturnType<typeof useArchivedLogs>

/** A row may stand in the archive and here. */
const join = <Row extends { id: string; timestamp: string }>(
  live: readonly Row[],
  archived: readonly Row[],
) => {
  // For an id found in both, the live row is kept.
  const known = new Set(live.map(({ id }) => id))
  return [...live, ...archived.filter(({ id }) => !known.has(id))].sort(newestFirst)
}

/**
 * Snapshots are merged by addTo but not counted.
 */
const countOf = ({ logs, mails, versions }: ArchivedHistory) =>
  logs.length + mails.length + versions.length

/** What was moved out of the database into the work folder, read only when it is asked for. */
export function useArchivedLogs({ entityType, id }: HistoryTarget) {
  const [isShown, setShown] = useState(false)
  const [isLoading, setLoading] = useState(false)
  const [archived, setArchived] = useState<ArchivedHistory>()

  async function show(isWanted: boolean) {
    setShown(isWanted)
    // After a failed read archived is still unset, so the next show(true) tries again.
    if (!isWanted || archived) return
    setLoading(true)
    try {
      setArchived(await readArchivedHistory(entityType, id))
    } catch (failure) {
      // Nothing was read, so the view goes back to hidden.
      setShown(false)
      showToast({ text: errorText(failure), tone: 'error' })
    }
    setLoading(false)
  }

  function addTo(history: DocumentHistory): DocumentHistory {
    // While the archive is hidden or still loading, the same history object is returned unchanged.
    if (!isShown || !archived) return history
    const { logs, mails, versions, snapshots } = archived
    return {
      ...history,
      logs: join(history.logs, logs),
      mails: join(history.mails, mails),
      versions: join(history.versions, versions),
      snapshots: join(history.snapshots, snapshots),
      story: join(history.story, logs),
    }
  }

  const unread = isShown && archived ? archived.unread : []
  return { isShown, isLoading, count: archived ? countOf(archived) : 0, unread, show, addTo }
}
