import { type ComponentProps, useRef } from 'react'
import { Button } from './Button'

type Props = Omit<ComponentProps<typeof Button>, 'onClick' | 'type'> & {
  /** As in HTML: `image/*` or `.json,.zip`. */
  accept?: string
  multiple?: boolean
  /** Takes a picture with the camera at the back, where the device has one. */
  capture?: boolean
  onFiles: (files: File[]) => void
}

/** Lets the user choose files of the device. */
export function FileButton({ accept, multiple, capture, onFiles, ...button }: Props) {
  const input = useRef<HTMLInputElement>(null)
  return (
    <>
      <Button {...button} onClick={() => input.current?.click()} />
      <input
        ref={input}
        type="file"
        hidden
        accept={accept}
        multiple={multiple}
        capture={capture && 'environment'}
        onChange={({ currentTarget }) => {
          const files = [...(currentTarget.files ?? [])]
          // The same file can be chosen again, for example after it was mended.
          currentTarget.value = ''
          if (files.length > 0) onFiles(files)
        }}
      />
    </>
  )
}
