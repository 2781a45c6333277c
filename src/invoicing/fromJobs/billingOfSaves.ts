import type { Billing } from '../../jobs/saving/billingPort'
import { askToCancelInvoice } from '../takingBack/cancelInvoice'
import { findNewRecipient } from './newRecipient'
import { updateBilling } from './updateBilling'

/** What the save of a job does with its invoice. */
export const billingOfSaves: Billing = { updateBilling, findNewRecipient, askToCancelInvoice }
