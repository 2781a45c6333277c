/** The browser asks before it closes or reloads the window, until the returned function is called. */
export function warnBeforeLeaving() {
  const warn = (event: BeforeUnloadEvent) => event.preventDefault()
  window.addEventListener('beforeunload', warn)
  return () => window.removeEventListener('beforeunload', warn)
}
