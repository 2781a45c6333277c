import { withinTime } from '../utils/withinTime'

/**
 * - `verified`: it stands in the work folder, and nobody else has it
 * - `offline`: it is stored on this device alone
 * - `taken`: another device has it
 */
export type ClaimOutcome = 'verified' | 'offline' | 'taken'

/** What is given a number, of whatever kind. */
export type Claim<Next, Row extends { id: string }> = {
  /** What stands in the work folder under the number of a record. */
  folder: {
    read: (row: Row) => Promise<{ id: string } | null>
    write: (row: Row) => Promise<boolean>
    remove: (row: Row) => Promise<boolean>
  }
  /** The records as they would be stored under the number. */
  numberRows: (next: Next) => readonly Row[]
  /** Gives nothing when somebody on this device was given the number meanwhile. */
  store: (next: Next) => Promise<readonly Row[] | undefined>
  findNext: (taken: Next) => Promise<Next>
  /** It stays without one that nobody else has, rather than to change it. */
  keepsNumber?: () => Promise<boolean>
}

/** Who issues a document waits for it: a folder that answers later counts as out of reach. */
const LONGEST_ANSWER_MS = 5000

/** So many numbers in a row are given up, then something else is wrong. */
const MAX_COLLISIONS = 3

/** Devices that share a work folder never give one number to two customers. Runs in the queue. */
export async function claimNumber<Next, Row extends { id: string }>(
  claim: Claim<Next, Row>,
  first: Next,
) {
  let next = first
  for (let collisions = 0; ; collisions += 1) {
    const outcome = await tryNumber(claim, next)
    const isLast = outcome !== 'taken' || collisions === MAX_COLLISIONS
    if (isLast || (await claim.keepsNumber?.())) return { next, outcome }
    console.warn('[numbering] a number belongs to another document — taking the next one', next)
    next = await claim.findNext(next)
  }
}

type Owner = 'own' | 'other' | undefined

async function tryNumber<Next, Row extends { id: string }>(
  { folder, numberRows, store }: Claim<Next, Row>,
  next: Next,
): Promise<ClaimOutcome> {
  /** Whose record stands under the number of each. */
  const readOwners = (rows: readonly Row[]): Promise<Owner[] | 'late'> => {
    const reading = rows.map(async (row) => {
      const found = await folder.read(row)
      if (!found) return undefined
      return found.id === row.id ? 'own' : 'other'
    })
    return withinTime<Owner[] | 'late'>(Promise.all(reading), LONGEST_ANSWER_MS, 'late')
  }
  const owners = await readOwners(numberRows(next))
  if (owners.includes('other')) return 'taken'

  const stored = await store(next)
  if (!stored) return 'taken'
  if (owners === 'late') return 'offline'
  const writing = Promise.all(stored.map(folder.write))
  if ((await withinTime(writing, LONGEST_ANSWER_MS, [false])).includes(false)) return 'offline'

  const found = await readOwners(stored)
  if (found === 'late') return 'offline'
  if (found.every((owner) => owner === 'own')) return 'verified'
  if (!found.includes('other')) return 'offline'
  // Beside the file of the other device, too.
  await Promise.all(stored.map(folder.remove))
  return 'taken'
}
