import type { PhraseOptions } from '../../app/dialogs/phrase'
import { createQuestion } from '../../app/state/createQuestion'

/** Whether what is stored here is given up for what lies in another folder. */
export const folderSwitchQuestion = createQuestion<PhraseOptions, boolean>(false)
