import type { DocumentPage } from '../documents/makePdf'

/** Begins at once. Who asks gets the same file; what failed is tried again. */
function printAhead(print: () => Promise<File | null>) {
  let printing: Promise<File | null> | undefined
  const getFile = async () => {
    printing ??= print()
    const file = await printing
    if (!file) printing = undefined
    return file
  }
  void getFile()
  return getFile
}

type Steps<Page> = {
  /** The page as it is by now. Gives nothing when the user knows why there is none. */
  reload: (page: Page | undefined) => Promise<Page | null>
  print: (page: Page) => Promise<File | null>
}

/**
 * The document is printed while the mail is on screen already; without a `first` page, once somebody
 * asks for it. What goes out is what is stored at that moment: another window or device may have
 * changed it meanwhile.
 */
export function printNewest<Page extends DocumentPage>(
  first: Page | undefined,
  { reload, print }: Steps<Page>,
) {
  let page = first
  let getFile = first && printAhead(() => print(first))
  return async () => {
    const newest = await reload(page)
    if (!newest) return null
    if (!getFile || newest.html !== page?.html) getFile = printAhead(() => print(newest))
    page = newest
    return getFile()
  }
}
