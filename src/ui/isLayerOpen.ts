/** A short message is none, whatever it is called to screen readers. */
const listDialogs = () => [...document.querySelectorAll('[role$=dialog]:not([data-toast])')]

export const isDialogOpen = () => listDialogs().length > 0

/** One that lies on the screen, or will as soon as its code is here. */
export const isDialogDue = () =>
  isDialogOpen() || document.querySelector('#boot-splash, [data-dialog-loading]') !== null

/** One that lies above all others until one of its buttons answers it. */
export const isQuestionOpen = () =>
  document.querySelector('[role=alertdialog]:not([data-toast])') !== null

/** Something that was opened later, or a question, lies above the dialog. */
export const isCovered = (dialog: HTMLElement | null) =>
  isQuestionOpen() || listDialogs().at(-1) !== dialog

/** A dialog or a menu lies over the screen and has keys of its own. */
export const isLayerOpen = () => isDialogOpen() || document.querySelector('[role=menu]') !== null
