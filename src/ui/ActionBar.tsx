import type { ReactNode } from 'react'

/** Keeps the total and the next step in sight while the sheets scroll behind it. */
export function ActionBar({ children }: { children: ReactNode }) {
  return (
    <>
      {/* Makes room for the bar below the page. */}
      <span data-action-bar hidden />
      <div className="border-rule bg-sheet fixed inset-x-0 bottom-0 z-20 border-t pb-[env(safe-area-inset-bottom)] shadow-[0_-4px_16px_oklch(0.26_0.025_255/0.06)]">
        <div className="mx-auto flex h-16 max-w-7xl items-center gap-6 px-4 [contain:size_layout]">
          {children}
        </div>
      </div>
    </>
  )
}
