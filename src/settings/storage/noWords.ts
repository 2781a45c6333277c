/** A bare number of months says nothing beside the name. */
export const noWords = () => undefined
