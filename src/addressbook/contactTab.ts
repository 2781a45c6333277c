import type { ReactNode } from 'react'
import type { TextKey } from '../locales/types'
import type { MasterLists } from '../records/types/masterLists'
import type { AppSettings } from '../records/types/settings'
import type { PartyId } from '../records/types/stamp'
import type { ContactKind } from '../state/addressBookTarget'

export type Contact = {
  id?: PartyId
  /** False for one that is only listed on request. */
  isActive?: boolean
}

type Text = string | null | undefined

export type CardProps<Row> = {
  row: Row
  onEdit: () => void
  onClose: () => void
}

export type FormProps<Row> = {
  /** Without an id it is a new one, with what is known of it. */
  row: Row
  /** With the id of what was stored; the list then marks it. */
  onClose: (savedId?: PartyId) => void
  /** Leads to the form of another contact in place of this one. */
  onOther: (row: Row) => void
}

/** One kind of contacts in the address book: how they are listed and found, and what opens. */
export interface ContactTab<Row extends Contact = Contact> {
  kind: ContactKind
  label: TextKey
  /** Behind the number of contacts in the title: for a single one, and for several. */
  countLabels: readonly [one: TextKey, several: TextKey]
  /** While there are none yet. */
  emptyLabel: TextKey
  /** Where they come from, if nobody enters them. */
  emptyHint?: TextKey
  /** Missing where every business has it. */
  isOffered?(settings: AppSettings): boolean
  /** Another way to get some, while there are none. */
  EmptyAction?(): ReactNode
  /** Those that the address book shows, in any order. */
  list(lists: MasterLists): readonly Row[]
  /** By which the list is sorted, and a letter leads to its part. */
  sortKey(row: Row): string
  name(row: Row): string
  /** What tells the row from others of its name. */
  details(row: Row): readonly Text[]
  /** Each word that is looked for stands in one of them. */
  texts(row: Row): readonly Text[]
  /** What a click on the row opens. */
  opens: 'card' | 'form'
  Card(props: CardProps<Row>): ReactNode
  Form(props: FormProps<Row>): ReactNode
  remove(id: PartyId): unknown
  /** Stands above the list. */
  Above?(props: { query: string; kind: ContactKind }): ReactNode
  /** Missing where contacts come by themselves. */
  create?: {
    label: TextKey
    /** With the name or number that was looked for in vain. */
    row(text: string): Row
  }
}
