/*
 * Shows the notice held by `noticeTarget` until it is closed by its button or by Escape. Both go
 * through `closeNotice`, which also runs the notice's `afterClose`. Closing the target directly
 * would skip that and leave a caller of `untilNoticeIsRead` waiting.
 */
import { CircleCheck, TriangleAlert } from 'lucide-react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { closeNotice, noticeTarget } from './notice'
import { OK, QuestionDialog } from './QuestionDialog'

export function NoticeDialog() {
  const { t } = useI18n()
  const notice = noticeTarget.use()
  if (!notice) return null
  return (
    <QuestionDialog
      icon={notice.isGood ? CircleCheck : TriangleAlert}
      badge={notice.isGood ? 'bg-emerald-100 text-emerald-800' : 'bg-amber-100 text-amber-800'}
      title={t.hinweis}
      message={notice.text}
      onEscape={closeNotice}
    >
      <Button variant="primary" data-first onClick={closeNotice}>
        {OK}
      </Button>
    </QuestionDialog>
  )
}
