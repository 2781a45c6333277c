import { type ReactNode, useEffect } from 'react'
import { Card } from './Card'
import { Section } from './Section'
import { settleFields } from './unreadable'
import { useMediaQuery } from './useMediaQuery'

/** The limit of the columns around them, which grows with the letters of the browser. */
const NO_ROOM = '(width < 64rem)'

/** Where the sheets have no room beside the work, they would push it down. */
export const useIsFolded = () => useMediaQuery(NO_ROOM)

/** Sheets below each other, or closed rows of one sheet. */
export function FoldingCards({ children }: { children: ReactNode }) {
  const isFolded = useIsFolded()
  // When a tablet is turned they are built anew, and what is being typed would be gone.
  useEffect(() => {
    const settle = () => void (matchMedia(NO_ROOM).matches !== isFolded && settleFields())
    addEventListener('resize', settle)
    return () => removeEventListener('resize', settle)
  }, [isFolded])
  return isFolded ? <Card flush>{children}</Card> : <div className="grid gap-4">{children}</div>
}

type Props = {
  title: ReactNode
  largeTitle?: boolean
  /** What the closed row holds, in a few words. */
  detail: ReactNode
  badge?: ReactNode
  /** Small buttons at the right of the title. */
  action?: ReactNode
  /** The buttons are there also while the row is closed. */
  keepsAction?: boolean
  defaultOpen?: boolean
  children: ReactNode
}

/** One of the `FoldingCards`. */
export function FoldingCard({
  title,
  largeTitle,
  detail,
  badge,
  action,
  keepsAction,
  defaultOpen,
  children,
}: Props) {
  if (useIsFolded()) {
    return (
      <Section
        level={2}
        {...{ title, detail, action, keepsAction, defaultOpen, children }}
        summary={badge}
      />
    )
  }
  return (
    <Card
      {...{ title, largeTitle, children }}
      action={
        <>
          {badge}
          {action}
        </>
      }
    />
  )
}
