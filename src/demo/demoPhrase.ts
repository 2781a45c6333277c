/** The same in every language. */
export const DEMO_CONFIRM_PHRASE = 'DEMO'
