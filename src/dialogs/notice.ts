import { createTarget } from '../state/createTarget'

interface Notice {
  text: string
  /** Something went well. */
  isGood?: boolean
  /** Runs once, after the notice was read. */
  afterClose?: (() => void) | undefined
}

export const noticeTarget = createTarget<Notice>()

/** Words of the application that need to be read before going on. */
export function showAlert(text: string, afterClose?: () => void) {
  noticeTarget.open({ text, afterClose })
}

export const showGoodNews = (text: string, afterClose?: () => void) =>
  noticeTarget.open({ text, afterClose, isGood: true })

/** Puts a message above one that is still open, so that neither is missed. */
export function addAlert(text: string) {
  const open = noticeTarget.get()
  noticeTarget.open(open ? { ...open, isGood: false, text: `${text}\n\n${open.text}` } : { text })
}

/** For what would hide it, such as the print dialog of the system. */
export const untilNoticeIsRead = () =>
  new Promise<void>((resolve) => {
    const notice = noticeTarget.get()
    if (!notice) return resolve()
    const afterClose = () => {
      notice.afterClose?.()
      resolve()
    }
    noticeTarget.open({ ...notice, afterClose })
  })

export function closeNotice() {
  const notice = noticeTarget.get()
  noticeTarget.close()
  notice?.afterClose?.()
}
