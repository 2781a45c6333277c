/** Without the one that folds the card itself. */
const FIELDS = 'input, select, textarea, button:not(h2 *)'

/** The first below the label or heading; some labels go on with a unit. */
function findField(card: HTMLElement, label: string | undefined) {
  const fields = [...card.querySelectorAll<HTMLElement>(FIELDS)]
  const names = [...card.querySelectorAll('label, legend, h3, h4')]
  const name = label && names.find(({ textContent }) => textContent.startsWith(label))
  const isBelow = (field: HTMLElement) =>
    name && name.compareDocumentPosition(field) & Node.DOCUMENT_POSITION_FOLLOWING
  // The first one may be a button that deletes something, and the next key is Enter once more.
  const isTyped = (field: HTMLElement) => !(field instanceof HTMLButtonElement)
  return fields.find(isBelow) ?? fields.find(isTyped) ?? fields[0]
}

const top = (element: HTMLElement) => element.getBoundingClientRect().top

/** Shows the card, in a long one the field, and puts the cursor there as the Tab key does. */
export function leadTo(card: HTMLElement, label: string | undefined) {
  const field = findField(card, label)
  const isFar = field && top(field) - top(card) > innerHeight / 2
  const [shown, block] = isFar ? [field, 'center' as const] : [card, 'start' as const]
  // At once: a long way would end where the card was before those above it had read their contents.
  shown.scrollIntoView({ block })
  // A finger's keyboard would cover what was looked for.
  if (!field || matchMedia('(pointer: coarse)').matches) return
  field.focus({ preventScroll: true })
  if (field instanceof HTMLInputElement) field.select()
}
