import type { MouseEvent } from 'react'

/** The first click may have moved the job away: the second one would mean the next job. */
export const isSecondOfDouble = ({ detail }: MouseEvent) => detail > 1
