/*
 * Drives the mail dialog as a user would, from opening a draft to sending, changing or leaving it.
 * Mails enter through the store of open mails, the dialog shows the first, and a mocked host takes
 * the place of real sending. The store and the settings outlive a single test, so each test begins
 * with its own settings and ends by emptying the store. Labels are looked up in German.
 */
import 'fake-indexeddb/auto'
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ConfirmDialog } from '../../dialogs/ConfirmDialog'
import { defaultSettings } from '../../records/defaultSettings'
import { editSettings } from '../../storage/stores/settings'
import type { MailAttachment } from '../mailAttachment'
import type { MailDraft } from '../mailDraft'
import { EmailPreviewModal } from './EmailPreviewModal'
import { closeMail, openMail, shownMail } from './openMails'

/**
 * Hoisted above the imports, so the host is already on the window when the modules under test
 * load.
 */
const host = vi.hoisted(() => {
  const sendEmail = vi.fn()
  Object.assign(window, { zelvanoHost: { sendEmail } })
  return { sendEmail }
})

const SENT = { status: 200, body: { success: true } }

/**
 * All get the same file name unless told otherwise, which lets a test see how equal names are told
 * apart.
 */
const attachment = (id: string, more: Partial<MailAttachment> = {}): MailAttachment => ({
  id,
  filename: 'Golf.pdf',
  getFile: async () => new File([id], 'x.pdf'),
  sizeBytes: 1,
  isTicked: true,
  ...more,
})

/**
 * Opens a complete mail with one ticked file; a test names only what matters to it.
 */
const show = (draft: Partial<MailDraft> = {}) => {
  const mail = { to: 'a@example.com', availableEmails: [], subject: 'Rapport', body: 'Guten Tag' }
  const documents = { kind: 'jobs', ids: [] } as const
  openMail({ ...mail, documents, attachments: [attachment('a')], ...draft })
}

// The confirm dialog is rendered next to the mail because the questions about typed text appear
// there. Resetting the mock also drops the calls and answers of the test before.
beforeEach(() => {
  const smtp = { smtpEnabled: true, smtpHost: 'smtp.a.ch', smtpUser: 'ich', smtpPass: 'geheim' }
  editSettings(() => ({ ...defaultSettings(), ...smtp }))
  host.sendEmail.mockReset().mockResolvedValue(SENT)
  vi.spyOn(console, 'error').mockReturnValue()
  render(
    <>
      <EmailPreviewModal />
      <ConfirmDialog />
    </>,
  )
})
afterEach(() => {
  // Only the first mail can be read, and the next moves up when it is closed, hence the loop until
  // none is left.
  for (let mail = shownMail.get(); mail; mail = shownMail.get()) closeMail(mail.id)
  cleanup()
  vi.restoreAllMocks()
})

/**
 * Waits for the button, since dialogs and questions appear only after a render.
 */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))
const body = () => screen.findByLabelText<HTMLTextAreaElement>('Nachricht')
const type = async (text: string) => fireEvent.change(await body(), { target: { value: text } })

test('a mail never goes out without a file that is ticked', async () => {
  const getFile = async () => {
    throw new Error('Datei nicht gefunden')
  }
  const lost = attachment('c', { filename: 'Offerte.pdf', getFile })
  show({ attachments: [attachment('a'), attachment('b'), lost] })
  await press('Jetzt senden')
  const alert = await screen.findByRole('alert')
  // The s flag lets the dot match line breaks between the two parts of the message.
  expect(alert.textContent).toMatch(/^«Offerte.pdf» lässt sich nicht anhängen.*nicht gefunden$/s)
  expect(host.sendEmail).not.toHaveBeenCalled()

  // Unticking the lost file lets the other two go out. Both are called "Golf.pdf", so the second
  // is sent as "Golf (2).pdf".
  fireEvent.click(screen.getByRole('checkbox', { name: 'Offerte.pdf' }))
  await press('Jetzt senden')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  const { attachments } = host.sendEmail.mock.lastCall?.[0] ?? {}
  const names = attachments.map(({ filename }: { filename: string }) => filename)
  expect(names).toEqual(['Golf.pdf', 'Golf (2).pdf'])
})

// The first change passes without a question, as the body is still that of the letter. After
// typing, the same step asks.
test('another letter than the proposed one takes its place, but no typed text in silence', async () => {
  const letters = (['Zahlungserinnerung', '1. Mahnung', '2. Mahnung'] as const).map((reminder) => ({
    ...{ reminder, subject: reminder, body: `Text der ${reminder}` },
  }))
  const documents = { kind: 'invoices', ids: [], reminder: '1. Mahnung' } as const
  show({ letters, documents, subject: '1. Mahnung', body: 'Text der 1. Mahnung' })
  const choice = await screen.findByLabelText<HTMLSelectElement>('Schreiben')
  expect(choice.value).toBe('1. Mahnung')
  fireEvent.change(choice, { target: { value: 'Zahlungserinnerung' } })
  await waitFor(async () => expect((await body()).value).toBe('Text der Zahlungserinnerung'))
  await type('Mein Text')
  fireEvent.change(choice, { target: { value: '2. Mahnung' } })
  await press('Abbrechen')
  expect((await body()).value).toBe('Mein Text')
  // Refusing leaves the reminder of the documents as it was, and with it the selected letter.
  expect(choice.value).toBe('Zahlungserinnerung')
})

// Choosing "Du" first moves subject and body to the informal variants; the next letter must then
// arrive in that tone and not in its proposed formal one.
test('another letter has the tone that was chosen, and asks for a typed subject too', async () => {
  const letters = (['Zahlungserinnerung', '1. Mahnung'] as const).map((reminder) => {
    const subjects = { formal: `Ihre ${reminder}`, informal: `Deine ${reminder}` }
    const [formal, informal] = [`Sie: ${reminder}`, `Du: ${reminder}`]
    const toneVariants = { formal, informal, subjects, initialInformal: false }
    return { reminder, subject: subjects.formal, body: formal, toneVariants }
  })
  const documents = { kind: 'invoices', ids: [], reminder: '1. Mahnung' } as const
  show({ ...letters[1], letters, documents })
  fireEvent.click(await screen.findByRole('radio', { name: 'Du' }))
  const subject = await screen.findByLabelText<HTMLInputElement>('Betreff')
  await waitFor(() => expect(subject.value).toBe('Deine 1. Mahnung'))
  const choice = await screen.findByLabelText('Schreiben')
  fireEvent.change(choice, { target: { value: 'Zahlungserinnerung' } })
  await waitFor(() => expect(subject.value).toBe('Deine Zahlungserinnerung'))
  expect((await body()).value).toBe('Du: Zahlungserinnerung')
  // The body is still untouched here, so the typed subject alone must bring up the question.
  fireEvent.change(subject, { target: { value: 'Mein Betreff' } })
  fireEvent.change(choice, { target: { value: '1. Mahnung' } })
  await press('Abbrechen')
  expect(subject.value).toBe('Mein Betreff')
})

test('who leaves a long sending gets the mail back with its text when it fails', async () => {
  // Keeps the resolve function of the pending reply, so the test decides when the sending ends.
  let answer: (reply: object) => void = () => undefined
  host.sendEmail.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  show()
  await type('Mein Text')
  await press('Jetzt senden')
  await waitFor(() => expect(host.sendEmail).toHaveBeenCalled())
  // Leaves the dialog while the reply is still open; the mail is then gone from the store but not
  // yet sent.
  closeMail(shownMail.get()?.id ?? '')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // dispatchEvent returns false when a listener cancelled the event, so this shows that the page
  // objects to a reload while the mail is on its way.
  const mayReload = window.dispatchEvent(new Event('beforeunload', { cancelable: true }))
  expect(mayReload).toBe(false)
  // The failure arrives with the dialog closed, so the mail is opened again with the reason and
  // the typed body.
  answer({ status: 500, body: { error: 'Postfach voll' } })
  expect((await screen.findByRole('alert')).textContent).toContain('Postfach voll')
  expect((await body()).value).toBe('Mein Text')
})

// The untouched body changes tone without a question. Once "Hoi Anna" is typed, both going back to
// "Sie" and closing the dialog must ask first.
test('what was typed is not closed without a question', async () => {
  const subjects = { formal: 'Ihre Quittung', informal: 'Deine Quittung' }
  show({
    subject: subjects.formal,
    toneVariants: { formal: 'Guten Tag', informal: 'Hoi', subjects, initialInformal: false },
  })
  fireEvent.click(await screen.findByRole('radio', { name: 'Du' }))
  await waitFor(async () => expect((await body()).value).toBe('Hoi'))
  expect(screen.getByDisplayValue('Deine Quittung')).toBeTruthy()
  await type('Hoi Anna')
  fireEvent.click(screen.getByRole('radio', { name: 'Sie' }))
  fireEvent.click(await screen.findByRole('button', { name: 'Abbrechen' }))
  expect((await body()).value).toBe('Hoi Anna')
  fireEvent.click(screen.getByRole('button', { name: 'Schliessen' }))
  await press('Verwerfen')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
})
