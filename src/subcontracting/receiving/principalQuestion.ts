import { createQuestion } from '../../app/state/createQuestion'
import type { ProfileChange } from '../../data/contacts/auftraggeberProfile'

type Changed = { company: string; changes: readonly ProfileChange[] }

/** Whether the address book shall follow a principal whose job file names other data. */
export const changedPrincipalQuestion = createQuestion<Changed, boolean>(false)
