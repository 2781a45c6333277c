import { createTarget } from './createTarget'

/** Whose history is shown beside the screen. */
export type HistoryTarget = {
  id: string
  entityType: 'estimate' | 'invoice'
  /** In place of the document's own number. */
  label?: string
  /** Opens at the versions, not at the story. */
  showsVersions?: boolean
}

export const historyTarget = createTarget<HistoryTarget>()

export const showJobVersions = (id: string) =>
  historyTarget.open({ id, entityType: 'estimate', showsVersions: true })
