import type { TextTable } from '../locales/types'
import type { AuditActor, DocumentVersion } from '../records/types/audit'
import { buildUserActor } from '../storage/audit/auditActors'
import { auditService } from '../storage/audit/auditService'
import type { EventName } from '../storage/audit/eventNames'
import type { NewAuditEvent } from '../storage/audit/logActivity'
import { currentTexts, writeLinesForAll } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import type { DocumentPolicy } from './documentPolicy'

/** "always" where nothing locks: restoring, a mail sent, a payment. */
type Right = Extract<keyof DocumentPolicy, `can${string}`> | 'always'

/** A line in the history. It is the user's, unless an actor is named. */
export type HistoryLine = Partial<AuditActor> &
  Pick<NewAuditEvent, 'eventCategory' | 'severity' | 'summary' | 'metadata'> & {
    eventName: EventName
  }

type HistoryLines = HistoryLine | readonly HistoryLine[] | undefined

/** The state before a change, to be looked up later. */
export type KeptState = {
  trigger: string
  metadata: { [name: string]: unknown }
  /** The changed document doesn't count as a new version. */
  isSnapshot?: boolean
}

type KeepRule<Row> = (before: Row, after: Row, right: Right) => KeptState | undefined

export type StoredChange<Row> = {
  /** Without it the change is refused. */
  right: Right
  /** Throws what to tell the user when the document, as it stands by now, does not allow the change. */
  check?: (row: Row) => void
  /**
   * Runs several times, each time on the newest state, so ids and times are made before.
   * `currentVersion` is already that of the changed document.
   */
  change: (row: Row) => Row
  event: (before: Row, after: Row) => HistoryLines
  /** Which state is kept, where the usual rule doesn't do. */
  keep?: KeepRule<Row>
  /** The change doesn't count as an edit. */
  preserveUpdatedAt?: boolean
  /** Nobody did this: what a person entered on another device wins over it. */
  isAutomatic?: boolean
  /** Parts that somebody has decided about, though their values may stay. */
  decided?: readonly string[]
}

/** What the kinds of documents differ in. */
export type StoredKind<Row> = {
  entityType: 'estimate' | 'invoice' | 'sub_assignment'
  /** Whose history tells of a change, where it isn't that of the document. */
  historyOf?: (row: Row) => string
  read: (id: string) => Promise<Row | undefined>
  write: (
    id: string,
    change: (row: Row) => Row,
    options: {
      preserveUpdatedAt: boolean
      isAutomatic: boolean
      changedBeside: readonly string[]
    },
  ) => Promise<Row | undefined>
  /** Without one nothing locks it. */
  getPolicy?: (row: Row) => DocumentPolicy
  keep: KeepRule<Row>
  /** What follows from each change of the document. Reads first what it needs. */
  complete?: (id: string) => Promise<(row: Row) => Row>
}

export type Written<Row> = {
  before: Row
  after: Row
  /** The kept state before. */
  version: DocumentVersion | undefined
  /** What was done, to be done to copies of the document too. */
  change: (row: Row) => Row
}

export const getLockText = ({ lockMessage }: DocumentPolicy) =>
  currentTexts()[lockMessage ?? 'lockMessageDocument']

/** A history that fails never costs the change that it tells of. `describe` runs twice, see `writeLinesForAll`. */
export function logHistory(
  { entityType }: { entityType: StoredKind<never>['entityType'] | 'assignment' | 'sub_billing' },
  entityId: string,
  describe: (t: TextTable) => HistoryLines,
) {
  const { company, region = 'CH' } = useSettings.getState()
  try {
    for (const line of writeLinesForAll(() => [describe(currentTexts()) ?? []].flat())) {
      const event = { ...buildUserActor(company), ...line, entityType, entityId, region }
      void auditService.logActivity(event)
    }
  } catch (failure) {
    console.error('[history] a change was not described', failure)
  }
}

/**
 * What comes before a change is written: the right to it, and the version before. `change` makes it
 * to the newest row, and throws when the document is locked by now; `finish` comes after.
 */
export async function prepareChange<Row extends { id: string; currentVersion?: number }>(
  kind: StoredKind<Row>,
  id: string,
  { right, check, event, keep = kind.keep, ...wanted }: StoredChange<Row>,
) {
  const complete = await kind.complete?.(id)
  const change = (row: Row) => complete?.(wanted.change(row)) ?? wanted.change(row)
  const checked = (row: Row) => {
    const policy = kind.getPolicy?.(row)
    if (policy && right !== 'always' && !policy[right]) throw new Error(getLockText(policy))
    check?.(row)
    return row
  }
  const stored = await kind.read(id)
  if (!stored) return undefined
  const kept = keep(checked(stored), change(stored), right)
  const version =
    kept &&
    (await auditService.createVersion(kind.entityType, id, kept.trigger, stored, kept.metadata))
  const currentVersion = version && !kept.isSnapshot ? version.versionNumber + 1 : undefined
  const numberedChange = (row: Row) => change(currentVersion ? { ...row, currentVersion } : row)

  let before = stored
  return {
    id,
    change(newest: Row) {
      before = checked(newest)
      return numberedChange(newest)
    },
    finish(after: Row): Written<Row> {
      logHistory(kind, kind.historyOf?.(after) ?? id, () => event(before, after))
      return { before, after, version, change: numberedChange }
    },
  }
}

/** The one road of a change to a single stored document. Nothing comes back when it is gone. */
export async function writeChange<Row extends { id: string; currentVersion?: number }>(
  kind: StoredKind<Row>,
  id: string,
  change: StoredChange<Row>,
): Promise<Written<Row> | undefined> {
  const { preserveUpdatedAt = false, isAutomatic = false, decided = [] } = change
  const prepared = await prepareChange(kind, id, change)
  const options = { preserveUpdatedAt, isAutomatic, changedBeside: decided }
  const after = prepared && (await kind.write(id, prepared.change, options))
  return after && prepared.finish(after)
}
