export type CameraFailure = 'permission' | 'no_device' | 'start_failed'

export type Camera = {
  stream: MediaStream
  deviceId: string | undefined
  /** All that the device has; their names are known once one of them runs. */
  cameras: MediaDeviceInfo[]
}

const SIZE = { width: { ideal: 1920 }, height: { ideal: 1080 } }

const FRONT = /front|user|face/i
const REAR = /back|rear|world|environment/i
const isFront = (label: string) => FRONT.test(label) && !REAR.test(label)
const isRear = (label: string) => REAR.test(label) && !FRONT.test(label)

const nameOf = (failure: unknown) => (failure instanceof Error ? failure.name : '')

export function classifyCameraFailure(failure: unknown): CameraFailure {
  const name = nameOf(failure)
  if (['NotAllowedError', 'PermissionDeniedError', 'SecurityError'].includes(name)) {
    return 'permission'
  }
  return ['NotFoundError', 'DevicesNotFoundError'].includes(name) ? 'no_device' : 'start_failed'
}

/** Where they can't be listed, none is offered. */
export async function listCameras(): Promise<MediaDeviceInfo[]> {
  try {
    const devices = await navigator.mediaDevices.enumerateDevices()
    return devices.filter(({ kind }) => kind === 'videoinput')
  } catch {
    return []
  }
}

export function stopStream(stream: MediaStream | undefined) {
  for (const track of stream?.getTracks() ?? []) track.stop()
}

const ask = (video: MediaTrackConstraints | true) =>
  navigator.mediaDevices.getUserMedia({ video, audio: false })

const askFor = (deviceId: string) => ask({ ...SIZE, deviceId: { exact: deviceId } })

async function askForAny() {
  try {
    return await ask({ ...SIZE, facingMode: { ideal: 'environment' } })
  } catch (failure) {
    const isAnyWorthATry = ['OverconstrainedError', 'NotFoundError'].includes(nameOf(failure))
    if (!isAnyWorthATry) throw failure
    return ask(true)
  }
}

/** Some phones answer the wish for the camera at the back with the one at the front. */
async function preferRear(camera: Camera): Promise<Camera> {
  const label = camera.stream.getVideoTracks()[0]?.label ?? ''
  const rear = isFront(label) && camera.cameras.find((other) => isRear(other.label))
  if (!rear) return camera
  // Phones run one camera at a time.
  stopStream(camera.stream)
  try {
    return { ...camera, stream: await askFor(rear.deviceId), deviceId: rear.deviceId }
  } catch {
    return { ...camera, stream: await askForAny() }
  }
}

/** Without a chosen one, the camera at the back. */
export async function openCamera(chosen?: string): Promise<Camera> {
  const stream = await (chosen ? askFor(chosen) : askForAny())
  const deviceId = stream.getVideoTracks()[0]?.getSettings().deviceId
  const camera = { stream, deviceId, cameras: await listCameras() }
  return chosen ? camera : preferRear(camera)
}

/** The one after the current one, and after the last the first. */
export function nextCamera({ cameras, deviceId }: Camera) {
  const index = cameras.findIndex((camera) => camera.deviceId === deviceId)
  return cameras[(index + 1) % cameras.length]?.deviceId
}
