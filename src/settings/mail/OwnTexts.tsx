import type { ReactNode } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'
import { useMailLanguage } from './useMailLanguage'

/** Rests while mails are written in another language than the screens: only the usual texts count then. */
export function OwnTexts({ children }: { children: ReactNode }) {
  const { t } = useI18n()
  const { isEditable } = useMailLanguage()
  return (
    <div className="space-y-4">
      {!isEditable && <Notice>{t.docLangOverridesHint}</Notice>}
      <fieldset disabled={!isEditable} className="min-w-0 space-y-4 disabled:opacity-60">
        {children}
      </fieldset>
    </div>
  )
}
