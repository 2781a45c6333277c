/** An import that was refused, with what the text for the user names. */
export const subImportError = <Fields extends object>(
  code: string,
  message: string,
  fields?: Fields,
) => Object.assign(new Error(message), { code, ...fields })

/** Nothing for a failure that nobody foresaw. */
export const codeOf = (failure: unknown) =>
  failure instanceof Error && 'code' in failure && typeof failure.code === 'string'
    ? failure.code
    : undefined
