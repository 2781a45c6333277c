import { spawn } from 'node:child_process'

/** Answers once its window is open, or once the host that has been running has taken over. */
export function startHost([program = '', ...args]: string[], env: NodeJS.ProcessEnv) {
  const host = spawn(program, args, {
    env,
    detached: true,
    stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
  })
  return new Promise<void>((resolve, reject) => {
    host.on('error', reject)
    host.on('exit', (code) => (code === 0 ? resolve() : reject(new Error(`Ended with ${code}`))))
    host.on('message', () => {
      host.disconnect()
      host.unref()
      resolve()
    })
  })
}

/** For whoever has started this host. */
export function tellStarter() {
  if (process.connected) process.send?.('open')
}
