import { isAndroid } from '../detect'
import { phoneApp } from './phoneBridge'

/** Answers false to leave the press to the handler below; anything else has used it up. */
export type BackHandler = () => unknown

/** Open dialogs, the newest last. */
const handlers: BackHandler[] = []

let isListening = false

/** Whether somebody has used the press up. */
export const offerBackPress = () =>
  handlers.findLast((handler) => handler() !== false) !== undefined

function handleBackPress() {
  if (offerBackPress()) return
  phoneApp.exit().catch((error: unknown) => console.error('[back] The app did not close', error))
}

/** On Android only. Where it fails, the next handler tries again. */
export async function ensureBackButtonListener() {
  if (!isAndroid() || isListening) return
  isListening = true
  try {
    await phoneApp.onBackButton(handleBackPress)
  } catch (error) {
    isListening = false
    console.error('[back] The back button could not be heard', error)
  }
}

/** Gives the function that takes the handler off again. */
export function pushBackHandler(handler: BackHandler): () => void {
  void ensureBackButtonListener()
  handlers.push(handler)
  return () => {
    const index = handlers.lastIndexOf(handler)
    if (index >= 0) handlers.splice(index, 1)
  }
}
