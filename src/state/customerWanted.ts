import { createTarget } from './createTarget'

/** The job that opens where its customer is chosen, because an invoice lacks him. */
export const customerWanted = createTarget<string>()
