import { createTarget } from './createTarget'

/** The job that opens where its customer is chosen, because an invoice or a mail lacks him. */
export const customerWanted = createTarget<string>()
