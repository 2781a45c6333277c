import { createTarget } from '../state/createTarget'

interface Notice {
  text: string
  /** Runs once, after the notice was read. */
  afterClose?: (() => void) | undefined
}

export const noticeTarget = createTarget<Notice>()

/** Words of the application that need to be read before going on. */
export function showAlert(text: string, afterClose?: () => void) {
  noticeTarget.open({ text, afterClose })
}

/** Puts a message above one that is still open, so that neither is missed. */
export function addAlert(text: string) {
  const open = noticeTarget.get()
  noticeTarget.open(open ? { ...open, text: `${text}\n\n${open.text}` } : { text })
}

export function closeNotice() {
  const notice = noticeTarget.get()
  noticeTarget.close()
  notice?.afterClose?.()
}
