import { type ChildProcess, spawn } from 'node:child_process'

/** What a host tells whoever has started it: its window is open, and later that its page stands. */
type News = 'open' | 'stands'

type Expectation = {
  until?: News
  /** A host that says nothing for so long is ended. */
  patienceMs?: number
}

const LEAVING_MS = 5_000

function end(host: ChildProcess) {
  host.kill()
  setTimeout(() => host.kill('SIGKILL'), LEAVING_MS).unref()
}

/** Answers once its window is open, or once the host that has been running has taken over. */
export function startHost(
  [program = '', ...args]: string[],
  env: NodeJS.ProcessEnv,
  { until = 'open', patienceMs }: Expectation = {},
) {
  const host = spawn(program, args, {
    env,
    detached: true,
    windowsHide: true,
    stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
  })
  let timer: ReturnType<typeof setTimeout> | undefined
  function beginWaiting() {
    clearTimeout(timer)
    if (patienceMs) timer = setTimeout(end, patienceMs, host)
  }
  beginWaiting()
  const answer = new Promise<void>((resolve, reject) => {
    host.on('error', reject)
    host.on('exit', (code) =>
      code === 0 && until === 'open' ? resolve() : reject(new Error(`Ended with ${code}`)),
    )
    host.on('message', (news) => {
      if (news !== until) return beginWaiting()
      host.disconnect()
      host.unref()
      resolve()
    })
  })
  return answer.finally(() => clearTimeout(timer))
}

/** For whoever has started this host, as long as he listens. */
export function tellStarter(news: News) {
  if (process.connected) process.send?.(news, undefined, undefined, () => {})
}
