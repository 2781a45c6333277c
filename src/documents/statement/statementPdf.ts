/*
 * Gathers what the page of a statement needs and returns its HTML with a file name. The renderer
 * is imported only when a page is asked for, which keeps it out of the first load.
 */
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { useSettings } from '../../storage/stores/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'

/** The page of a statement that this business issues, mostly in the language of its documents. */
export async function loadStatementPage(
  statement: SubBillingStatement,
  language = resolveDocumentLanguage(useSettings.getState()),
): Promise<DocumentPage> {
  const settings = useSettings.getState()
  const { renderStatementHtml } = await import('./renderStatement')
  const texts = await loadDocumentTexts(language)
  const { statementNumber = '', subcontractorSnapshot } = statement
  // If the number or the company is missing, trim removes the space that would be left beside the
  // other.
  const name = `${statementNumber} ${subcontractorSnapshot?.companyName ?? ''}`.trim()
  return { html: renderStatementHtml(statement, settings, texts), filename: `${name}.pdf` }
}
