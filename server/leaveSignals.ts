/** The browser library would end the process at a signal, with work still under way. */
export const LEAVE_SIGNALS = { handleSIGINT: false, handleSIGTERM: false, handleSIGHUP: false }

/** Ctrl-C, the end of the session and a closed terminal. */
export function onLeave(leave: () => void) {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, leave)
}
