/**
 * Begins at once, so that the mail is on screen while its document is still printed. Who asks gets
 * the same file; what failed is tried again.
 */
export function makeAhead(make: () => Promise<File | null>) {
  let making: Promise<File | null> | undefined
  const getFile = async () => {
    making ??= make()
    const file = await making
    if (!file) making = undefined
    return file
  }
  void getFile()
  return getFile
}
