/** A short message is none, whatever it is called to screen readers. */
const listDialogs = () => [...document.querySelectorAll('[role$=dialog]:not([data-toast])')]

/** One that isn't on the screen yet. Its code is on its way, and may find that there is nothing to ask. */
export const isDialogAwaited = () =>
  !isDialogOpen() && document.querySelector('[data-dialog-loading]') !== null

export const isDialogOpen = () => listDialogs().length > 0

/**
 * For what opens by itself, which would cover one that is on its way. The first questions come with the
 * first screen. What the user presses acts at once.
 */
export const isDialogDue = () =>
  isDialogOpen() || isDialogAwaited() || document.getElementById('boot-splash') !== null

/** One that lies above all others until one of its buttons answers it. */
export const isQuestionOpen = () =>
  document.querySelector('[role=alertdialog]:not([data-toast])') !== null

/** Something that was opened later, or a question, lies above the dialog. */
export const isCovered = (dialog: HTMLElement | null) =>
  isQuestionOpen() || listDialogs().at(-1) !== dialog

/** A dialog or a menu lies over the screen and has keys of its own. */
export const isLayerOpen = () => isDialogOpen() || document.querySelector('[role=menu]') !== null
