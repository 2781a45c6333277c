/*
 * Renders an agreement after loading the texts of the document language that the settings resolve
 * to. loadRentalPage builds on this: it takes the settings from the store and adds a file name.
 */
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { AppSettings } from '../../records/types/settings'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { useSettings } from '../../storage/stores/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'
import { renderRentalAgreementHtml } from './renderRental'

/** The page of an agreement in the language of the documents. */
export const renderRentalAgreementForRecord = async (
  rental: RentalAgreementRecord,
  settings: AppSettings,
) =>
  renderRentalAgreementHtml(
    rental,
    settings,
    await loadDocumentTexts(resolveDocumentLanguage(settings)),
  )

/**
 * The settings are read when the call is made. The number is used as stored, so MV-007 gives
 * MV-007.pdf.
 */
export const loadRentalPage = async (rental: RentalAgreementRecord): Promise<DocumentPage> => ({
  html: await renderRentalAgreementForRecord(rental, useSettings.getState()),
  filename: `${rental.rentalNumber}.pdf`,
})
