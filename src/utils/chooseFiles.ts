/** Lets the user choose files of the device, for a button that stands in a list of others. */
export function chooseFiles(accept: string, onFiles: (files: File[]) => void) {
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = accept
  input.multiple = true
  input.onchange = () => onFiles([...(input.files ?? [])])
  input.click()
}
