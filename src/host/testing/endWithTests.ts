import type { ChildProcess } from 'node:child_process'

/** Also with a test that failed before it could stop the server. */
export function endWithTests<Server extends ChildProcess>(server: Server) {
  const end = () => server.kill()
  process.once('exit', end)
  server.once('exit', () => process.off('exit', end))
  return server
}
