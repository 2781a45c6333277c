import type { ProfileChange } from '../../records/contacts/auftraggeberProfile'
import { createQuestion } from '../../state/createQuestion'

type Changed = { company: string; changes: readonly ProfileChange[] }

/** Whether the address book shall follow a principal whose job file names other data. */
export const changedPrincipalQuestion = createQuestion<Changed, boolean>(false)
