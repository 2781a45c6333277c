import { MouseSensor, TouchSensor, useSensor, useSensors } from '@dnd-kit/core'

/** A short move is a click, and a finger that moves at once scrolls. */
export const useDragSensors = (...others: Parameters<typeof useSensors>) =>
  useSensors(
    useSensor(MouseSensor, { activationConstraint: { distance: 5 } }),
    useSensor(TouchSensor, { activationConstraint: { delay: 200, tolerance: 5 } }),
    ...others,
  )
