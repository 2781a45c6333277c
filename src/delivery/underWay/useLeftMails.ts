/*
 * Asks on mount about the mails left under way, one after the other, so that questions don't
 * overlap.
 */
import { useEffect } from 'react'
import { listMailsUnderWay, takeLeftMail } from './mailsUnderWay'

async function askAboutLeftMails() {
  for (const key of await listMailsUnderWay()) {
    await takeLeftMail(key, async () => (await import('./askAboutLeftMail')).askAboutLeftMail(key))
  }
}

export function useLeftMails() {
  useEffect(() => void askAboutLeftMails(), [])
}
