import { resolveDocumentLanguage } from '../../data/documentLanguage'
import type { SubBillingStatement } from '../../data/records/subBillingStatement'
import { useSettings } from '../../data/state/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'
import { renderStatementHtml } from './renderStatement'

/** The page of a statement that this business issues, mostly in the language of its documents. */
export async function loadStatementPage(
  statement: SubBillingStatement,
  language = resolveDocumentLanguage(useSettings.getState()),
): Promise<DocumentPage> {
  const settings = useSettings.getState()
  const texts = await loadDocumentTexts(language)
  const { statementNumber = '', subcontractorSnapshot } = statement
  const name = `${statementNumber} ${subcontractorSnapshot?.companyName ?? ''}`.trim()
  return { html: renderStatementHtml(statement, settings, texts), filename: `${name}.pdf` }
}
