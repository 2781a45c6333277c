import { createQuestion } from '../../state/createQuestion'
import type { DeliveredMail } from '../mailDraft'

/** About a mail that was being sent when its window died. */
export const leftMailQuestion = createQuestion<DeliveredMail, 'sent' | 'unsent' | 'later'>('later')
