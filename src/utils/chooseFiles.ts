/** Lets the user choose files of the device, for a button that stands in a list of others. */
export function chooseFiles(accept: string, onFiles: (files: File[]) => void) {
  const input = document.createElement('input')
  Object.assign(input, { type: 'file', accept, multiple: true, hidden: true })
  input.onchange = () => {
    onFiles([...(input.files ?? [])])
    input.remove()
  }
  input.oncancel = () => input.remove()
  // On the page, so that it lives for as long as the user chooses.
  document.body.append(input)
  input.click()
}
