import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { copyTextToClipboard } from '../../utils/clipboard'

/** For the other workshop, when its mail with the key is lost. */
export async function showTransferKey(id: string) {
  const t = currentTexts()
  const key = (await estimateRepo.get(id))?.transferredTo?.encryptionKey
  if (!key) return
  showToast({
    text: `${t.jobTransferShowKey}\n\n${key}`,
    action: { label: t.copy, onClick: () => void copyTextToClipboard(key) },
  })
}
