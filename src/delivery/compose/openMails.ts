import { create } from 'zustand'
import { generateUUID } from '../../utils/uuid'
import type { MailDraft } from '../mailDraft'

export type OpenMail = {
  id: string
  draft: MailDraft
  /** Why it is here again after it was left to be sent. */
  failure?: string
}

const useOpenMails = create<{ mails: readonly OpenMail[] }>(() => ({ mails: [] }))

/** Shows the mail, to be changed and sent. While another one is on screen, it waits behind that. */
export function openMail(draft: MailDraft, failure?: string) {
  const mail = { id: generateUUID(), draft, failure }
  useOpenMails.setState(({ mails }) => ({ mails: [...mails, mail] }))
}

export const closeMail = (id: string) =>
  useOpenMails.setState(({ mails }) => ({ mails: mails.filter((mail) => mail.id !== id) }))

export const isMailOpen = (id: string) =>
  useOpenMails.getState().mails.some((mail) => mail.id === id)

export const shownMail = {
  use: () => useOpenMails(({ mails }) => mails[0]) ?? null,
  get: () => useOpenMails.getState().mails[0],
}
