/*
 * Shows the open question of `confirmQuestion` and gives the answer back to whoever awaits
 * `showConfirm`. The variant picks the icon, the colours and which button has the focus at first.
 * Cancel, Escape and a click beside the card all answer false, and only the confirm button answers
 * true.
 */
import { CircleQuestionMark, Info, type LucideIcon, Trash2, TriangleAlert } from 'lucide-react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { type ConfirmVariant, confirmQuestion } from './confirm'
import { OK, QuestionDialog } from './QuestionDialog'

interface VariantLook {
  icon: LucideIcon
  badge: string
  /** Colours of the confirm button, where they are not the accent's. */
  button?: string
  /** Where something can be lost, Enter answers no. */
  isCancelFirst: boolean
}

const BLUE = 'bg-accent-soft text-accent'

/**
 * A Record over ConfirmVariant, so a new variant doesn't compile until it has a look here.
 */
const CONFIRM_VARIANTS: Record<ConfirmVariant, VariantLook> = {
  warning: {
    icon: TriangleAlert,
    badge: 'bg-amber-100 text-amber-800',
    button: 'border-amber-700 bg-amber-700 enabled:hover:bg-amber-800',
    isCancelFirst: true,
  },
  danger: {
    icon: Trash2,
    badge: 'bg-red-100 text-red-700',
    button: 'border-red-700 bg-red-700 enabled:hover:bg-red-800',
    isCancelFirst: true,
  },
  info: { icon: Info, badge: BLUE, isCancelFirst: false },
  question: { icon: CircleQuestionMark, badge: BLUE, isCancelFirst: false },
}

export function ConfirmDialog() {
  const { t } = useI18n()
  const request = confirmQuestion.use()
  if (!request) return null
  const {
    title,
    message,
    variant = 'question',
    confirmLabel,
    cancelLabel,
    instead,
  } = request.question
  // Exactly one of the two buttons gets `data-first`. It is set to undefined rather than false on
  // the other, because React would write `data-first="false"`, and the selector `[data-first]` in
  // QuestionDialog would match that too.
  const { icon, badge, button, isCancelFirst } = CONFIRM_VARIANTS[variant]
  return (
    <QuestionDialog
      icon={icon}
      badge={badge}
      title={title}
      message={message}
      onCancel={() => request.answer(false)}
    >
      <Button data-first={isCancelFirst || undefined} onClick={() => request.answer(false)}>
        {cancelLabel ?? t.abbrechen}
      </Button>
      {instead && (
        <Button
          onClick={() => {
            // Whoever asked gets false, just as from the cancel button, so the other way out has
            // to do all its work in its own `onClick`.
            request.answer(false)
            instead.onClick()
          }}
        >
          {instead.label}
        </Button>
      )}
      <Button
        variant="primary"
        className={button}
        data-first={!isCancelFirst || undefined}
        onClick={() => request.answer(true)}
      >
        {confirmLabel ?? OK}
      </Button>
    </QuestionDialog>
  )
}
