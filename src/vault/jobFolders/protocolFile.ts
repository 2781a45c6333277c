import { makePdf } from '../../documents/makePdf'
import { renderAcceptanceProtocolForEstimate } from '../../documents/protocol/protocolPdf'
import { sanitizePathSegment } from '../../host/workFolder/pathSegments'
import { useSettings } from '../../storage/stores/settings'
import type { JobFolderSource } from './jobFolderFiles'

/** What the customer signed when he collected his car, as he signed it. */
export const protocolFile: JobFolderSource = (job) => {
  const { abnahmeProtokoll: protocol, reportNumber } = job
  if (!protocol?.signedAt) return []
  // The same name on every device, whatever its language.
  const filename = `Abnahmeprotokoll_${sanitizePathSegment(reportNumber)}.pdf`
  return [
    {
      filename,
      state: protocol.signedAt,
      async make() {
        const html = await renderAcceptanceProtocolForEstimate(job, useSettings.getState())
        return makePdf({ html, filename }, { isSilent: true })
      },
    },
  ]
}
