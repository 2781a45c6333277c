/*
 * Wraps Button for actions that return a promise, and ties its busy state and error toast to that
 * promise.
 */
import { type ReactNode, useState } from 'react'
import { Button } from '../../ui/Button'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'

type Props = {
  variant?: 'primary' | 'secondary' | 'ghost'
  title: string | undefined
  onPress: () => Promise<unknown>
  children: ReactNode
}

/** Busy while it works; what fails is told, and it can be pressed again. */
export function DuplicateButton({ onPress, ...button }: Props) {
  const [isBusy, setBusy] = useState(false)
  async function press() {
    setBusy(true)
    try {
      // Awaited inside the try, or a rejection would slip past the catch and busy would end too
      // early.
      await onPress()
    } catch (error) {
      showToast({ text: errorText(error), tone: 'error' })
    } finally {
      setBusy(false)
    }
  }
  return <Button size="sm" {...button} busy={isBusy} onClick={() => void press()} />
}
