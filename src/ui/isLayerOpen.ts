const LAYERS = ':is([role$=dialog], [role=menu]):not([data-toast])'

/** A dialog or a menu lies over the screen and has keys of its own; a short message has none. */
export const isLayerOpen = () => document.querySelector(LAYERS) !== null
