import {
  answerPhoto,
  type CompanionEvent,
  type CompanionOptions,
  onCompanionEvent,
  type PhotoOutcome,
  startCompanion,
} from '../../host/companion/companion'
import { hasTooManyPixels, MOST_PHONE_PIXELS } from '../../host/photos/imageSize'
import { phone } from '../../locales/de/phone'
import { currentTexts } from '../../storage/stores/currentTexts'
import { pickFields } from '../../utils/pickFields'

/** Where the photos of one session go. */
export type PhoneInbox = {
  /** Answers once the photo is where it belongs. */
  take: (file: File) => Promise<PhotoOutcome>
  /** No photo comes any more. */
  close?: () => void
}

type PhotoEvent = Extract<CompanionEvent, { type: 'photo-received' }>

const isDrawable = (file: File) =>
  createImageBitmap(file).then(
    (image) => {
      image.close()
      return true
    },
    () => false,
  )

async function handOver({ photoId, bytes, filename, contentType }: PhotoEvent, inbox: PhoneInbox) {
  const file = new File([bytes], filename, { type: contentType })
  // The server of a tablet looks at no photo.
  const isReadable = async () =>
    !hasTooManyPixels(bytes, MOST_PHONE_PIXELS) && (await isDrawable(file))
  const take = async () => ((await isReadable()) ? inbox.take(file) : 'unreadable')
  const outcome = await take().catch((failure): PhotoOutcome => {
    console.warn('[companion] photo not taken:', failure)
    return 'unavailable'
  })
  await answerPhoto(photoId, outcome)
  return outcome
}

/**
 * Opens the way for phones. It is listened to until the host tells the end, also when the dialog has
 * gone by then: photos that were on their way still arrive.
 */
export async function beginPhoneSession(
  options: CompanionOptions,
  inbox: PhoneInbox,
  onEvent: (event: Exclude<CompanionEvent, PhotoEvent> | { type: 'photo-taken' }) => void,
) {
  let token: string | undefined
  const stopListening = onCompanionEvent((event) => {
    if (event.token !== token) return
    if (event.type === 'photo-received') {
      void handOver(event, inbox).then(
        (outcome) => outcome === 'taken' && onEvent({ type: 'photo-taken' }),
      )
      return
    }
    if (event.type === 'session-ended') end()
    onEvent(event)
  })
  function end() {
    stopListening()
    inbox.close?.()
  }
  try {
    const words = pickFields(currentTexts(), Object.keys(phone) as (keyof typeof phone)[])
    const session = await startCompanion({ ...options, words })
    token = session.token
    return session
  } catch (failure) {
    end()
    throw failure
  }
}
