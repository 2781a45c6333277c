/** For lists and lookups that rather show nothing than an error. Never decide on deleting by it. */
export async function softRead<Result>(read: () => PromiseLike<Result>, empty: Result) {
  try {
    return await read()
  } catch (failure) {
    console.warn('[repository] a read failed', failure)
    return empty
  }
}
