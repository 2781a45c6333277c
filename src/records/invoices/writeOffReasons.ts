import type { TextKey } from '../../locales/types'
import type { WriteOffReason } from '../types/invoice'

/** In the order in which the reasons are offered. */
export const WRITE_OFF_REASON_LABEL_KEYS = {
  assessment_kuerzung: 'writeOffReasonAssessment',
  stundensatz_cap: 'writeOffReasonRateCap',
  betterment_abzug: 'writeOffReasonBetterment',
  kulanz: 'writeOffReasonGoodwill',
  uneinbringlich: 'writeOffReasonUncollectible',
} as const satisfies Record<WriteOffReason, TextKey>
