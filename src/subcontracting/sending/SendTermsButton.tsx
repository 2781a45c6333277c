/*
 * Renders a button that runs sendTerms for one subcontractor, with useAction supplying the busy
 * state and the error text. The fragment has no box of its own, so the notice's order and width
 * classes act in the layout of the parent.
 */
import { Send } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { PartyId } from '../../records/types/stamp'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'
import { sendTerms } from './sendTerms'

/** His program then knows by what his next reports are paid. */
export function SendTermsButton({ subId = '' }: { subId: PartyId | undefined }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  return (
    <>
      {problem && (
        <Notice tone="error" className="order-first w-full">
          {problem}
        </Notice>
      )}
      <Button icon={Send} busy={isBusy} onClick={() => void run(() => sendTerms(subId))}>
        {t.subSendTermsAction}
      </Button>
    </>
  )
}
