import { useEffect } from 'react'
import { create } from 'zustand'
import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import type { InvoiceRecord } from '../../records/types/invoice'

const useCell = create<{ isInUse: boolean }>(() => ({ isInUse: false }))

/** Asked once the invoices are looked at. */
export function useWorkFolderCheck() {
  useEffect(() => {
    void isWorkFolderInUse().then((isInUse) => useCell.setState({ isInUse }))
  }, [])
}

/** Without other devices there is nobody with whom a number could be verified. */
export const isUnverified = ({ issueIncomplete }: InvoiceRecord) =>
  Boolean(issueIncomplete) && useCell.getState().isInUse
