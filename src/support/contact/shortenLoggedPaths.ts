/** A line of a program's own code says where something failed. */
const PLACE_IN_CODE = /^\s+at .*\/assets\/[\w.-]+\.js:\d+:\d+\)?$/

/**
 * Up to the first folder, and on to the next one where the path begins at a drive or an address. Names
 * of customers may hold any sign, so whatever follows is left out too.
 */
const PATH = /^([^\\/]*[\\/]+(?:(?<=(?:^|[^\p{L}\p{N}])[\\/]+)[^\\/]+[\\/])?).+$/u

/** The folders of jobs are named after customers and their cars, which are no business of support. */
export const shortenLoggedPaths = (log: string) =>
  log
    .split('\n')
    .map((line) => (PLACE_IN_CODE.test(line) ? line : line.replace(PATH, '$1…')))
    .join('\n')
