/** A dialog gives the focus back first. */
const afterDialog = (act: () => void) => queueMicrotask(act)

/**
 * Once the customer is chosen, the keyboard goes on in the next sheet: where it was stands the
 * button that removes him, and a second Enter would do so. A finger has not asked for a keyboard.
 */
export const goOnAfterCustomer = () =>
  afterDialog(() => {
    if (!matchMedia('(pointer: fine)').matches) return
    const next = document.activeElement?.closest('section')?.nextElementSibling
    next?.querySelector<HTMLElement>('input, button')?.focus({ preventScroll: true })
  })

/** The button that removed him is gone. */
export const goToCustomerChoice = () =>
  afterDialog(() => document.querySelector<HTMLElement>('[data-choose-customer]')?.focus())
