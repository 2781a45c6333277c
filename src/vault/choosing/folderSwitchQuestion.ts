import { createQuestion } from '../../app/state/createQuestion'

type FolderSwitch = { title: string; message: string; confirmLabel: string; confirmPhrase: string }

/** Whether what is stored here is given up for what lies in another folder. */
export const folderSwitchQuestion = createQuestion<FolderSwitch, boolean>(false)
