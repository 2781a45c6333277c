/** What the action gives, or `late` when it takes longer; it then goes on unwatched. */
export async function withinTime<Result>(
  action: Promise<Result>,
  milliseconds: number,
  late: Result,
) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLong = new Promise<Result>((end) => {
    timer = setTimeout(() => end(late), milliseconds)
  })
  try {
    return await Promise.race([action, tooLong])
  } finally {
    clearTimeout(timer)
  }
}
