import { showConfirm } from '../../dialogs/confirm'
import { currentTexts } from '../../storage/stores/currentTexts'

/** Another text takes the place of what was typed. */
export function askToReplaceText(title: string) {
  const t = currentTexts()
  return showConfirm({
    title,
    message: t.emailToneOverwriteWarning,
    confirmLabel: t.emailToneOverwriteConfirm,
    variant: 'warning',
  })
}
