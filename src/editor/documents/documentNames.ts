import { splitFileName } from '../../host/jobFolders/freeFileName'

/** Whoever types no ending keeps the one before. The dots of a date or of "Fa. Hofer" begin none. */
export const withEnding = (typed: string, before: string) =>
  /.\.[a-z][a-z\d]*$/i.test(typed) ? typed : typed + splitFileName(before)[1]
