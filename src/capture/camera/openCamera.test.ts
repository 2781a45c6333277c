/*
 * Runs the camera functions against a stubbed navigator whose fake device lets one camera run at a
 * time. The set returned by deviceWith holds the labels of the running cameras: starting adds a
 * label and stopping its track removes it. The tests can therefore see a stream that was left open
 * as well as the one that was chosen.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { classifyCameraFailure, nextCamera, openCamera } from './openCamera'

afterEach(() => vi.unstubAllGlobals())

const fault = (name: string) => Object.assign(new Error(name), { name })

/** A device with these cameras, whose default is the first one. */
function deviceWith(labels: string[], broken: string[] = []) {
  const running = new Set<string>()
  const cameras = labels.map((label) => ({ kind: 'videoinput', deviceId: label, label }))
  async function getUserMedia({ video }: { video: { deviceId?: { exact: string } } | true }) {
    // The wish for a facing mode is ignored here, so without an exact id the first label answers.
    const wanted = (video !== true && video.deviceId?.exact) || labels[0]
    if (!wanted) throw fault('NotFoundError')
    // A request fails while another camera runs, so the front one has to be stopped before the
    // rear one is asked for.
    if (broken.includes(wanted) || running.size > 0) throw fault('NotReadableError')
    running.add(wanted)
    const track = {
      label: wanted,
      getSettings: () => ({ deviceId: wanted }),
      stop: () => running.delete(wanted),
    }
    return { getTracks: () => [track], getVideoTracks: () => [track] }
  }
  const enumerateDevices = async () => [{ kind: 'audioinput' }, ...cameras]
  vi.stubGlobal('navigator', { mediaDevices: { getUserMedia, enumerateDevices } })
  return running
}

// A switch needs a front label on the running camera and a rear label on another. "Webcam" is no
// front label, so it stays although "Rear" exists.
test.each([
  [['Front camera', 'Back camera'], 'Back camera'],
  [['User facing', 'Camera 2'], 'User facing'],
  [['Webcam', 'Rear'], 'Webcam'],
])('of %j the camera %s runs, and no other', async (labels, expected) => {
  const running = deviceWith(labels)
  await openCamera()
  expect([...running]).toEqual([expected])
})

test('a broken camera at the back leaves the one at the front', async () => {
  const running = deviceWith(['front', 'back'], ['back'])
  await openCamera()
  expect([...running]).toEqual(['front'])
})

test('the cameras follow each other in a ring', async () => {
  deviceWith(['a', 'b'])
  expect(nextCamera(await openCamera())).toBe('b')
  // A fresh device is needed, since the camera opened above still runs and would make the next
  // request fail.
  deviceWith(['a', 'b'])
  expect(nextCamera(await openCamera('b'))).toBe('a')
})

test.each([
  ['NotAllowedError', 'permission'],
  ['NotFoundError', 'no_device'],
  ['NotReadableError', 'start_failed'],
])('%s is told as %s', (name, failure) => {
  expect(classifyCameraFailure(fault(name))).toBe(failure)
})
