import type { MouseEvent } from 'react'

/**
 * The first click may have moved the document away, or offers its next step by now: the second one
 * would mean something else.
 */
export const isSecondOfDouble = ({ detail }: MouseEvent) => detail > 1
