import type { PhoneWords } from './companionPages'

/**
 * The script of the page on the phone. It is sent there as text: it may use nothing from outside
 * itself.
 */
export function runCapturePage(
  token: string,
  max: number,
  served: number,
  words: PhoneWords,
  answers: { readonly [german: string]: string },
) {
  const EDGE = 1920
  type SetRow = ReturnType<typeof addRow>
  let count = served
  let queue = Promise.resolve()
  let sending = Promise.resolve()
  const find = (id: string) => document.getElementById(id) as HTMLElement

  function show(now: number) {
    count = now
    find('count').textContent = String(now)
    find('served').hidden = now !== served
    find('banner').hidden = now < max
    find('capture').hidden = now >= max
  }

  function addRow(name: string) {
    const row = document.createElement('li')
    const [title, status] = [document.createElement('span'), document.createElement('em')]
    title.textContent = name
    row.append(title, status)
    find('log').prepend(row)
    return (state: 'sending' | 'ok' | 'error', text: string) => {
      row.className = state
      status.textContent = text
      for (const action of row.querySelectorAll('button, a')) action.remove()
      return row
    }
  }

  /** As it is where this browser cannot draw it. */
  async function shrink(file: File): Promise<Blob> {
    const url = URL.createObjectURL(file)
    try {
      const image = new Image()
      image.src = url
      await image.decode()
      const { naturalWidth: width, naturalHeight: height } = image
      const scale = Math.min(1, EDGE / Math.max(width, height))
      const canvas = document.createElement('canvas')
      canvas.width = Math.round(width * scale)
      canvas.height = Math.round(height * scale)
      const context = canvas.getContext('2d')
      if (!context) return file
      context.fillStyle = '#fff'
      context.fillRect(0, 0, canvas.width, canvas.height)
      context.drawImage(image, 0, 0, canvas.width, canvas.height)
      const small = await new Promise<Blob | null>((done) => {
        canvas.toBlob(done, 'image/jpeg', 0.8)
      })
      return small ?? file
    } catch {
      return file
    } finally {
      URL.revokeObjectURL(url)
    }
  }

  /** Answers why it has not arrived. */
  async function post(body: Blob, name: string, id: string) {
    const address = `/j/${token}/photo?name=${encodeURIComponent(name)}&id=${id}`
    const headers = { 'Content-Type': 'image/jpeg' }
    const answer = await fetch(address, { method: 'POST', headers, body })
    if (answer.ok) {
      const { receivedCount } = await answer.json()
      if (typeof receivedCount === 'number') show(receivedCount)
      return null
    }
    const text = await answer.text()
    const title = words.phoneError.replace('{status}', `${answer.status}`)
    const failure = `${title}${text && `: ${answers[text] ?? text}`}`
    return { failure, status: answer.status }
  }

  /** The photo may exist nowhere else, so its row keeps it until it has arrived. */
  async function send(body: Blob, name: string, id: string, setRow: SetRow) {
    setRow('sending', words.phoneSending)
    const refusal = await post(body, name, id).catch((error) => ({
      failure: words.phoneNetwork.replace('{reason}', () => error?.message || `${error}`),
      status: 0,
    }))
    if (!refusal) {
      setRow('ok', words.phoneSent)
      return
    }
    const row = setRow('error', refusal.failure)
    // What is no photo, or too large, stays so.
    if ([413, 415].includes(refusal.status)) return
    const again = document.createElement('button')
    again.textContent = words.phoneAgain
    again.onclick = () => {
      setRow('sending', words.phoneWaiting)
      queue = queue.then(async () => {
        await sending
        sending = send(body, name, id, setRow)
      })
    }
    // Nobody takes it any more once the session has ended.
    const save = document.createElement('a')
    save.textContent = words.phoneSave
    save.download = name
    save.href = URL.createObjectURL(body)
    // Nor does it help to send what cannot be read.
    row.append(...([404, 422].includes(refusal.status) ? [save] : [again, save]))
  }

  /** One travels at a time, so that a slow network never carries two; the next is prepared meanwhile. */
  async function sendAll(files: File[], rows: SetRow[]) {
    for (const [index, file] of files.entries()) {
      const setRow = rows[index] as SetRow
      // Whether the one under way takes the last place is known once it has arrived.
      if (count + 1 >= max) await sending
      if (count >= max) {
        const left = rows.slice(index)
        const text =
          left.length === 1
            ? words.phoneNotSentOne
            : words.phoneNotSent.replace('{n}', `${left.length}`)
        for (const row of left) row('error', '').remove()
        addRow(text)('error', words.phoneMost.replace('{max}', `${max}`))
        return
      }
      setRow('sending', words.phonePreparing)
      const body = await shrink(file)
      const id = Array.from(crypto.getRandomValues(new Uint32Array(4)), (part) => part.toString(36))
      await sending
      sending = send(body, file.name || 'foto.jpg', id.join(''), setRow)
    }
  }

  for (const id of ['camera', 'gallery']) {
    const input = find(id) as HTMLInputElement
    input.onchange = () => {
      const files = Array.from(input.files ?? [])
      // So that the same photo can be chosen again.
      input.value = ''
      const rows = files.map((file) => addRow(file.name || 'foto.jpg'))
      for (const setRow of rows) setRow('sending', words.phoneWaiting)
      queue = queue.then(() => sendAll(files, rows))
    }
  }
  addEventListener('beforeunload', (event) => {
    if (document.querySelector('.sending, .error a')) event.preventDefault()
  })
  show(served)
}
