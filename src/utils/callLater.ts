/** A function whose code is loaded when it is first called: the first screen never needs it. */
export const callLater =
  <Args extends unknown[], Result>(load: () => Promise<(...args: Args) => Promise<Result>>) =>
  async (...args: Args) =>
    (await load())(...args)
