import type { FollowedCopy } from './followTakenCopies'

let met: FollowedCopy[] = []

/**
 * Another device had changed what this one was about to write: the next look into the folder finds
 * nothing new there, but tells of it.
 */
export const noteMetCopy = (copy: FollowedCopy) => void met.push(copy)

export function takeMetCopies() {
  const copies = met
  met = []
  return copies
}
