import { useEffect, useState } from 'react'
import { listCameras } from './openCamera'

/** So that the button doesn't change under the finger each time that it is shown. */
let lastCount = 0

/** Whether there is a camera to offer; one can be plugged in at any time. */
export function useCameraAvailability() {
  const [deviceCount, setCount] = useState(lastCount)
  useEffect(() => {
    // Pages without a secure address have none.
    const devices = (navigator as Partial<Navigator>).mediaDevices
    const refresh = () =>
      void listCameras().then(({ length }) => {
        lastCount = length
        setCount(length)
      })
    refresh()
    devices?.addEventListener('devicechange', refresh)
    return () => devices?.removeEventListener('devicechange', refresh)
  }, [])
  return { hasCamera: deviceCount > 0, deviceCount }
}
