import type { PhraseOptions } from '../../dialogs/phrase'
import { createQuestion } from '../../state/createQuestion'

/** Whether what is stored here is given up for what lies in another folder. */
export const folderSwitchQuestion = createQuestion<PhraseOptions, boolean>(false)
