import { whenAtRest } from '../../ui/whenAtRest'
import { leftMailQuestion } from './leftMailQuestion'
import { forgetMailUnderWay, readMailUnderWay } from './mailsUnderWay'
import { noteSentMail } from './noteSentMail'

/** Only the user can find out whether it went out. Until he knows, each start asks again. */
export async function askAboutLeftMail(key: string) {
  const left = await readMailUnderWay(key)
  if (!left) return
  // On a slow line somebody works by now.
  await whenAtRest()
  const answer = await leftMailQuestion.ask(left.mail)
  if (answer === 'later') return
  if (answer === 'sent') await noteSentMail(left)
  await forgetMailUnderWay(key)
}
