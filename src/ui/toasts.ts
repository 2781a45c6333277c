import { Toast } from '@base-ui/react/toast'
import { generateUUID } from '../utils/uuid'

export type ToastTone = 'info' | 'success' | 'warning' | 'error'

type ToastAction = { label: string; onClick: () => void }

export type ToastMessage = {
  text: string
  tone?: ToastTone
  action?: ToastAction | undefined
  /** Leads to what the message is about. The message stays, for its other action. */
  link?: ToastAction
  /** Gives way to any other message, and never takes the keyboard from one that can be answered. */
  isPassing?: boolean
}

export type ToastData = Pick<ToastMessage, 'link'>

export const toastManager = Toast.createToastManager<ToastData>()

const SHORT_MS = 4_000
/** Long enough to read a warning or to reach the action. */
const LONG_MS = 10_000

type Told = Parameters<typeof toastManager.add>[0]

/** Told before the messages had their place on the page, or while nothing may move there; else nothing. */
let waiting: Told[] | undefined = []

export function tellWaitingToasts() {
  const told = waiting ?? []
  waiting = undefined
  for (const message of told) toastManager.add(message)
}

type Stillness = { over: Promise<void>; end: () => void }

let stillness: Stillness | undefined
let endOfStillness: ReturnType<typeof setTimeout> | undefined

/** Dialogs make room for messages. From now on none comes, and none that goes gives its room back. */
export function keepStill() {
  clearTimeout(endOfStillness)
  if (stillness) return
  waiting ??= []
  let end = () => {}
  const over = new Promise<void>((resolve) => {
    end = resolve
  })
  stillness = { over, end }
}

export function endStillness(inMs: number) {
  clearTimeout(endOfStillness)
  if (!stillness) return
  endOfStillness = setTimeout(() => {
    tellWaitingToasts()
    stillness?.end()
    stillness = undefined
  }, inMs)
}

export const whenNotStill = () => stillness?.over

function add(message: Told) {
  const id = stillness ? generateUUID() : toastManager.add(message)
  waiting?.push({ ...message, id })
  return id
}

function close(id: string) {
  waiting = waiting?.filter((message) => message.id !== id)
  toastManager.close(id)
}

let passing: string | undefined
let answerableUntil = 0

/** Tells the result of something that went on by itself. Errors that need an answer are dialogs. */
export function showToast(message: ToastMessage): void {
  const { text, tone = 'info', action, isPassing = false, ...data } = message
  if (isPassing && Date.now() < answerableUntil) return
  if (passing) close(passing)
  if (action && !isPassing) answerableUntil = Date.now() + LONG_MS
  let isPressed = false
  const id = add({
    title: text,
    type: tone,
    timeout: action || tone === 'warning' || tone === 'error' ? LONG_MS : SHORT_MS,
    priority: tone === 'error' ? 'high' : 'low',
    data,
    actionProps: action && {
      children: action.label,
      // Pressed again while it fades, it would take back what has been done since.
      onClick() {
        if (isPressed) return
        isPressed = true
        close(id)
        action.onClick()
      },
    },
  })
  passing = isPassing ? id : undefined
}
