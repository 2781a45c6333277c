import { type DragEvent, type ReactNode, useState } from 'react'
import { cx } from './cx'

type Props = { onFiles: (files: File[]) => void; className?: string; children: ReactNode }

/** Takes files that are dropped on it. Beside it stands a `FileButton` for keyboard and finger. */
export function DropArea({ onFiles, className, children }: Props) {
  const [isOver, setOver] = useState(false)
  const hover = (event: DragEvent) => {
    if (!event.dataTransfer.types.includes('Files')) return
    event.preventDefault()
    setOver(true)
  }
  const drop = (event: DragEvent) => {
    const files = [...event.dataTransfer.files]
    setOver(false)
    // Somebody else has taken them already.
    if (files.length === 0 || event.isDefaultPrevented()) return
    event.preventDefault()
    onFiles(files)
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: dropping has no counterpart on the keyboard
    <div
      onDragOver={hover}
      onDragLeave={(event) => {
        if (!event.currentTarget.contains(event.relatedTarget as Node | null)) setOver(false)
      }}
      onDrop={drop}
      className={cx(
        'rounded-md border border-rule-strong border-dashed p-4',
        isOver && 'border-accent bg-accent-soft',
        className,
      )}
    >
      {children}
    </div>
  )
}
