import type { SwissSurcharge } from '../../engine/hail/swissTariffs'

/** What a panel shows for each surcharge; the compiler asks for that of a new one. */
export type SurchargeParts<Part> = { readonly [Name in SwissSurcharge]: Part }

/** Both metals share one switch and one word. */
export const WITH_ALUMINIUM = undefined
