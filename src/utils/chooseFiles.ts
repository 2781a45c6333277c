/** Lets the user choose files of the device, for a button that stands in a list of others. */
export function chooseFiles(accept: string, onFiles: (files: File[]) => void, onCancel = () => {}) {
  const input = document.createElement('input')
  Object.assign(input, { type: 'file', accept, multiple: true, hidden: true })
  input.onchange = () => {
    onFiles([...(input.files ?? [])])
    input.remove()
  }
  input.oncancel = () => {
    input.remove()
    onCancel()
  }
  // On the page, so that it lives for as long as the user chooses.
  document.body.append(input)
  input.click()
}

/** Nothing when the user cancels. */
export const chooseFile = (accept: string) =>
  new Promise<File | undefined>((resolve) =>
    chooseFiles(
      accept,
      ([file]) => resolve(file),
      () => resolve(undefined),
    ),
  )
