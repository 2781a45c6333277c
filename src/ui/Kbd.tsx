import type { ReactNode } from 'react'

/** A key of the keyboard. */
export function Kbd({ children }: { children: ReactNode }) {
  return (
    <kbd className="border-rule bg-quiet text-ink-soft inline-flex h-5 min-w-5 items-center justify-center rounded-sm border px-1 font-sans text-xs">
      {children}
    </kbd>
  )
}

/** Stands in the button that Enter in the search field presses. */
export function EnterKey() {
  return (
    <span className="coarse:hidden ml-2">
      <Kbd>↵</Kbd>
    </span>
  )
}
