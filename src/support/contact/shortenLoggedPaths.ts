/** A line of a program's own code says where something failed. */
const PLACE_IN_CODE = /^\s+at .*\/assets\/[\w.-]+\.js:\d+:\d+\)?$/

/**
 * Up to the first folder, and on to the next one where the path begins at a drive or an address. Names
 * of customers may hold any sign, so whatever follows is left out too.
 */
const PATH = /^([^\\/]*[\\/]+(?:(?<=(?:^|[^\p{L}\p{N}])[\\/]+)[^\\/]+[\\/])?).+$/u

/** From where the line tells who wrote it: a name may hold any sign, so nobody knows where it begins. */
const FILE_NAME =
  /^(.*?\b(?:INFO|WARN|ERROR) (?:\[[^\]]*\] )?)?([^\\/]*\S)(\.(?:zvx|zelvano|pdrkey|pdf|jpe?g|png|webp|hei[cf]|avif|tiff?|bmp|gif|zip|json|html?|txt|csv|vcf|xlsx?|xml|docx?|eml|msg))\b/iu

const hideFileName = (line: string) =>
  line.replace(
    FILE_NAME,
    (_, writer: string | undefined, name: string, ending: string) =>
      `${writer ?? ''}…(${name.length})${ending}`,
  )

/**
 * The folders and files of jobs are named after customers and their cars, which are no business of
 * support.
 */
export const shortenLoggedPaths = (log: string) =>
  log
    .split('\n')
    .map((line) => (PLACE_IN_CODE.test(line) ? line : hideFileName(line.replace(PATH, '$1…'))))
    .join('\n')
