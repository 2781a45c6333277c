import type { PhotoOutcome } from '../../src/host/companion/companion'
import { sniffImageType } from '../../src/host/photos/imageBytes'
import { hasTooManyPixels, isWebP, MOST_PHONE_PIXELS } from '../../src/host/photos/imageSize'
import { phone } from '../../src/locales/de/phone'

export type PhonePhoto = { filename: string; contentType: string; bytes: Uint8Array<ArrayBuffer> }

/** What the phone is told. */
export type PhoneAnswer = { status: 200 | 400 | 409 | 413 | 415 | 422 | 503 | 507; text: string }

const ANSWERS: { [Outcome in PhotoOutcome]: PhoneAnswer } = {
  taken: { status: 200, text: '' },
  full: { status: 409, text: phone.phoneFull },
  unreadable: { status: 422, text: phone.phoneUnreadable },
  'no-space': { status: 507, text: phone.phoneNoSpace },
  unavailable: { status: 503, text: phone.phoneAway },
}

const CUT_OFF: PhoneAnswer = { status: 400, text: phone.phoneCutOff }
const NO_PHOTO: PhoneAnswer = { status: 415, text: phone.phoneNoPhoto }
const OVERSIZED: PhoneAnswer = { status: 413, text: phone.phoneOversized }

/** Takes photos from phones as long as there is room; each counts only once the job has it. */
export function createPhoneInbox(
  maxPhotos: number,
  deliver: (photo: PhonePhoto) => Promise<PhotoOutcome>,
  onFull: () => void,
) {
  let receivedCount = 0
  const underWay = new Set<Promise<PhoneAnswer>>()
  /** A phone that missed the answer sends its photo again. */
  const known = new Map<string, Promise<PhoneAnswer>>()

  async function take(filename: string, contentType: string, read: () => Promise<ArrayBuffer>) {
    const body = await read().catch(() => null)
    if (!body) return CUT_OFF
    const bytes = new Uint8Array(body)
    if (!sniffImageType(bytes) && !isWebP(bytes)) return NO_PHOTO
    if (hasTooManyPixels(bytes, MOST_PHONE_PIXELS)) return OVERSIZED
    const outcome = await deliver({ filename, contentType, bytes })
    if (outcome === 'taken' && ++receivedCount === maxPhotos) onFull()
    return ANSWERS[outcome]
  }

  function receive(id: string, ...photo: Parameters<typeof take>) {
    const before = known.get(id)
    if (before) return before
    if (receivedCount + underWay.size >= maxPhotos) return Promise.resolve(ANSWERS.full)
    const answer = take(...photo).finally(() => underWay.delete(answer))
    underWay.add(answer)
    if (id) known.set(id, answer)
    void answer.then(({ status }) => status !== 200 && known.delete(id))
    return answer
  }

  return {
    receive,
    count: () => receivedCount,
    allDone: () => Promise.all(underWay),
  }
}

export type PhoneInbox = ReturnType<typeof createPhoneInbox>
