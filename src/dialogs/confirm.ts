import { createQuestion } from '../state/createQuestion'

export type ConfirmVariant = 'question' | 'info' | 'warning' | 'danger'

export interface ConfirmOptions {
  title: string
  message: string
  variant?: ConfirmVariant
  confirmLabel?: string
  cancelLabel?: string
  /** Another way out, which answers no. */
  instead?: { label: string; onClick: () => void }
}

export const confirmQuestion = createQuestion<ConfirmOptions, boolean>(false)

/** `if (!(await showConfirm({...}))) return` */
export const showConfirm = confirmQuestion.ask
