/** A short message is none, whatever it is called to screen readers. */
export const isDialogOpen = () =>
  document.querySelector('[role$=dialog]:not([data-toast])') !== null

/** One that lies above all others until one of its buttons answers it. */
export const isQuestionOpen = () =>
  document.querySelector('[role=alertdialog]:not([data-toast])') !== null

/** A dialog or a menu lies over the screen and has keys of its own. */
export const isLayerOpen = () => isDialogOpen() || document.querySelector('[role=menu]') !== null
