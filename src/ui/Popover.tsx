import { Popover as Base } from '@base-ui/react/popover'
import { type ReactElement, type ReactNode, useState } from 'react'
import { useAndroidBackButton } from '../utils/useAndroidBackButton'

type Props = {
  /** The button that opens it: a `Button` or `IconButton`. */
  trigger: ReactElement
  label: string
  children: ReactNode
}

/** A few fields beside their button, while the page behind them follows every choice. */
export function Popover({ trigger, label, children }: Props) {
  const [isOpen, setOpen] = useState(false)
  useAndroidBackButton(() => setOpen(false), isOpen)
  return (
    <Base.Root open={isOpen} onOpenChange={setOpen}>
      <Base.Trigger render={trigger} />
      <Base.Portal>
        <Base.Positioner align="end" sideOffset={4} collisionPadding={8} className="z-40">
          <Base.Popup
            aria-label={label}
            className="bg-sheet shadow-float flex w-72 flex-col gap-3 rounded-lg p-4 outline-none"
          >
            {children}
          </Base.Popup>
        </Base.Positioner>
      </Base.Portal>
    </Base.Root>
  )
}
