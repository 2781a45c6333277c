/** How the browsers say that code did not come, which is loaded when it is used. */
const MISSING_CODE = /dynamically imported module|importing a module script failed/i

export const isCodeMissing = (failure: unknown) =>
  failure instanceof TypeError && MISSING_CODE.test(failure.message)
