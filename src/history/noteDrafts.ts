import { createDrafts } from '../state/createDrafts'

export const NOTE_CATEGORY_KEYS = {
  general: 'noteCategoryGeneral',
  technical: 'noteCategoryTechnical',
  customer_request: 'noteCategoryCustomerRequest',
} as const

export type NoteCategory = keyof typeof NOTE_CATEGORY_KEYS
export type NoteDraft = { text: string; category: NoteCategory }

const EMPTY: NoteDraft = { text: '', category: 'general' }

/** A note that was begun waits for its document until it is saved or emptied. */
const useDrafts = createDrafts<NoteDraft>('xqb_pdr_note_drafts')

export const useNoteDraft = (documentId: string) =>
  useDrafts((drafts) => drafts[documentId]) ?? EMPTY

export const keepNoteDraft = (documentId: string, draft: NoteDraft) =>
  useDrafts.setState({ [documentId]: draft })

/** What was typed on while the note was saved stays. */
export const settleNoteDraft = (documentId: string, saved: NoteDraft) =>
  useDrafts.setState((drafts) =>
    drafts[documentId] === saved ? { [documentId]: undefined } : drafts,
  )
