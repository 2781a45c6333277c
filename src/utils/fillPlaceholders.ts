import { ownEntry } from '../engine/values'

/** Fills all places at once. A value is taken as it stands, also with a "$" or "{name}" in it. */
export const fillPlaceholders = (
  text: string,
  values: { [name: string]: string | number | undefined },
) => text.replace(/\{([^{}]+)\}/g, (place, name) => String(ownEntry(values, name) ?? place))
