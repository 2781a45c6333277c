import { Tooltip as Base } from '@base-ui/react/tooltip'
import { type ReactNode, useState } from 'react'
import { cx } from './cx'

const STAYS_AT_BOX = { side: 'none', align: 'none', fallbackAxisSide: 'none' } as const

/** Most sentences are shorter. */
const ROOM = 220

/** Beside the box, or above it where another field is there: that one is filled in already. */
function findPlace(box: Element) {
  const { left, right, top, bottom } = box.getBoundingClientRect()
  const isTaken = [...document.querySelectorAll('input, textarea, select')].some((field) => {
    const other = field.getBoundingClientRect()
    return (
      other.left < left && other.right > left - ROOM && other.top < bottom && other.bottom > top
    )
  })
  if (!isTaken && left >= ROOM) return { side: 'left', align: 'center' } as const
  // On the phone it would begin beyond the edge.
  return { side: 'top', align: right < ROOM ? 'start' : 'end' } as const
}

type Props = { isProblem: boolean; children: ReactNode }

/**
 * Floats beside the box that it stands in, since a row of a table has no room for a sentence: whoever goes on
 * finds the next field free, and a click reaches whatever lies below.
 */
export function BoxRemark({ isProblem, children }: Props) {
  const [place, setPlace] = useState<Element | null>(null)
  const box = place?.parentElement
  return (
    <span ref={setPlace} role="status" className="w-0">
      <span className="sr-only">{children}</span>
      {box && (
        <Base.Root
          open
          // It stays as long as its text does, and Escape is for what is around it.
          onOpenChange={(_open, details) => {
            details.cancel()
            details.allowPropagation()
          }}
        >
          <Base.Portal aria-hidden>
            <Base.Positioner
              anchor={box}
              {...findPlace(box)}
              sideOffset={4}
              collisionAvoidance={STAYS_AT_BOX}
              // It scrolls away with its box, below the bars of the screen.
              className={cx(
                'pointer-events-none data-anchor-hidden:invisible',
                box.closest('[role=dialog]') ? 'z-40' : 'z-10',
              )}
            >
              <Base.Popup
                className={cx(
                  'max-w-72 rounded-md bg-sheet px-2 py-1.5 text-xs shadow-float',
                  isProblem ? 'text-red-700' : 'text-orange-700',
                )}
              >
                {children}
              </Base.Popup>
            </Base.Positioner>
          </Base.Portal>
        </Base.Root>
      )}
    </span>
  )
}
