import type { VaultFolderPath } from './vaultFs'

/** Stands for a segment of which nothing is left. */
export const UNKNOWN_SEGMENT = 'Unbekannt'

/**
 * No disk takes these signs in a name. Accents become one with their letter, as most systems write
 * them: a name that was typed on two of them would else be two names.
 */
export const withoutForbiddenSigns = (name: string, replacement = '-') =>
  name.normalize().replace(/[/\\:*?"<>|]/g, replacement)

/**
 * The form in which a name can be one segment of a path on every system. No path with two dots in a
 * row is ever taken, so the records of "Garage Meier..." would not reach the work folder.
 */
export function sanitizePathSegment(name: string | null | undefined) {
  return withoutForbiddenSigns(name ?? '')
    .replace(/\.{2,}/g, '.')
    .replace(/\s{2,}/g, ' ')
    .trim()
}

export const sanitizeFolderSegment = sanitizePathSegment

export const sanitizeSegmentWithFallback = (name: string | null | undefined) =>
  sanitizePathSegment(name) || UNKNOWN_SEGMENT

export const segmentsOf = ({ year, firma, jobFolder }: VaultFolderPath) =>
  jobFolder ? [year, firma, jobFolder] : [year, firma]

/** Where the hosts keep the files of a job or company folder. */
export const folderPathToSafeRelative = (folderPath: VaultFolderPath) =>
  segmentsOf(folderPath).map(sanitizeSegmentWithFallback).join('/')
