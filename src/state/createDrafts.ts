import { create } from 'zustand'
import { createJSONStorage, persist } from 'zustand/middleware'

/** What was begun waits by the id of its record, also after a reload, until it is used or emptied. */
export const createDrafts = <Draft>(name: string) =>
  create(
    persist<{ readonly [id: string]: Draft | undefined }>(() => ({}), {
      name,
      storage: createJSONStorage(() => sessionStorage),
    }),
  )
