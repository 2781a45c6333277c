/**
 * Holds the wording around insurance claims: the signed assignment of a claim, the customer's
 * approval of an estimate, the cover sheet, the mails to insurer and customer, the split invoice
 * and the replacement car. The values are plain strings that `de.ts` merges into the common table,
 * where these keys take precedence over equal ones in the sections spread before them. Names in
 * braces are filled in later, so they have to stay exactly as the caller spells them. Labels,
 * whole letters and short status words sit side by side, which makes the key the best guide to
 * where a text belongs.
 */
export const claims = {
  abtretungNichtGefunden: 'Abtretung nicht gefunden',
  abtretungInsurerLabel: 'Versicherung',
  abtretungSignedNote: 'Digital erfasst und vor Ort unterschrieben am',
  abtretungEditWarning:
    'Die Abtretungserklärung wurde bereits unterschrieben. Durch Bearbeitung wird die Unterschrift ungültig und muss erneut geleistet werden.',
  abtretungEditConfirm: 'Bearbeiten und Unterschrift zurücksetzen',
  abtretungLocked:
    'Diese Abtretungserklärung wurde bereits versendet und kann nicht mehr bearbeitet werden.',
  abtretungDeleteConfirm: 'Abtretungserklärung {number} löschen?',
  abtretungEmailHint: 'Dorthin gehen die Unterlagen zum Schaden.',
  abtretungDeleted: 'Abtretungserklärung gelöscht.',
  abtretungSaved: 'Abtretungserklärung gespeichert.',
  abtretungPdfDownload: 'PDF herunterladen',
  abtretungSignerName: 'Vollständiger Name',
  abtretungSignerNamePlaceholder: 'Vorname Nachname',
  abtretungSignerNameHint:
    'Erscheint im PDF unter der Unterschrift, damit klar ist, wer unterzeichnet hat.',
  abtretungConsentText:
    'Hiermit trete ich, {Kundenname}, meine Ansprüche aus dem Versicherungsschaden (Schaden-Nr. {SchadenNr}) gegenüber {Versicherung} an {Firma} ab. {Firma} ist berechtigt, die Reparaturkosten in Höhe von {Betrag} direkt bei der Versicherung geltend zu machen.',
  abtretungConsentPara1:
    'Hiermit trete ich meine Ansprüche auf Ersatz der Reparaturkosten aus dem oben genannten Schadenereignis der Versicherung an folgenden Reparaturbetrieb ab:',
  abtretungConsentPara2:
    'Der Reparaturbetrieb ist berechtigt, die Reparaturkosten direkt mit der Versicherung abzurechnen. Sollte die Versicherung die Kosten nicht oder teilweise übernehmen, bleibt der Fahrzeughalter zur Zahlung der offenen Forderungen verpflichtet.',
  statusErstellt: 'Erstellt',
  statusVersendet: 'Versendet',
  abtretungserklaerung: 'Abtretungserklärung',
  abtretungserklaerungTitle: 'Abtretungserklärung',
  versicherungsnehmer: 'Versicherungsnehmer',
  versicherungsgesellschaft: 'Versicherungsgesellschaft',
  versicherungsadresse: 'Adresse der Versicherung',
  schadensdatum: 'Schadensdatum',
  reparaturdatum: 'Reparaturdatum',
  unterschrift: 'Unterschrift',
  unterschriftDesVersicherungsnehmers: 'Unterschrift des Versicherungsnehmers',
  erstellenUndUnterschreiben: 'Erstellen & Unterschreiben',
  speichernUndUnterschreiben: 'Speichern & Unterschreiben',
  ortDatum: 'Ort, Datum',
  fahrgestellNr: 'Fahrgestell-Nr.',
  addressPlaceholder: 'Strasse, PLZ Ort',
  auditUpdated: 'aktualisiert',
  customerApprovalTitle: 'Kundenbestätigung',
  customerApprovalConfirm: 'Bestätigen',
  customerApprovalAmountUntaxed: 'Genehmigter Betrag',
  customerApprovalAmountLabel: 'Genehmigter Betrag (inkl. MwSt.)',
  customerApprovalSignatureLabel: 'Unterschrift des Kunden',
  customerApprovalConsentText:
    'Hiermit bestätige ich die Richtigkeit des Kostenvoranschlags und erteile den Reparaturauftrag.',
  customerApprovalDownload: 'PDF herunterladen',
  customerApprovalSendEmail: 'Per E-Mail senden',
  customerApprovalSavedNotice:
    'Kundenbestätigung gespeichert. PDF herunterladen oder per E-Mail senden.',
  customerApprovalReSign: 'Erneut bestätigen',
  customerApprovalReSignWarningTitle: 'Möchten Sie eine neue Unterschrift erfassen?',
  customerApprovalReSignReassurance:
    'Die aktuelle Bestätigung (Name, Datum, Unterschrift) bleibt vollständig im Verlauf erhalten. Die neue Bestätigung wird zusätzlich gespeichert.',
  customerApprovalReSignConfirm: 'Erneut unterschreiben lassen',
  customerApprovalReSignHint:
    'Bestätigung erneuern (ersetzt die aktive Unterschrift; alte bleibt im Verlauf)',
  currentApprovalLabel: 'Aktuelle Bestätigung',
  printedNameHint:
    'Erscheint im PDF unter der Unterschrift, damit klar ist, wer unterzeichnet hat.',
  signedDateLabel: 'Datum',
  placeAndDateLabel: 'Ort, Datum',
  signatureRequired: 'Unterschrift ist erforderlich.',
  approvedOn: 'Bestätigt am',
  approvedVersionLabel: 'Bestätigte Version',
  changedAfterApprovalNotice:
    'Dieses Dokument wurde nach der Kundenbestätigung geändert. Erneute Bestätigung empfohlen.',
  auditCustomerApproved: 'vom Kunden bestätigt',
  auditCustomerReApproved: 'erneut vom Kunden bestätigt',
  deckblattBetreffPrefix: 'Betreff:',
  deckblattDateLabel: 'Datum:',
  deckblattSalutation: 'Sehr geehrte Damen und Herren',
  deckblattBodyIntroTemplate:
    'Als Beilage erhalten Sie den Arbeitsrapport {invoiceNr} betreffend den Versicherungsnehmer:',
  deckblattBodyIntroTemplateMr:
    'Als Beilage erhalten Sie den Arbeitsrapport {invoiceNr} betreffend den Versicherungsnehmer:',
  deckblattBodyIntroTemplateMrs:
    'Als Beilage erhalten Sie den Arbeitsrapport {invoiceNr} betreffend die Versicherungsnehmerin:',
  deckblattClosing:
    'Wir hoffen, Ihnen hiermit zu dienen und stehen für Fragen jederzeit gern zur Verfügung.',
  deckblattSignOff: 'Freundliche Grüsse',
  deckblattCheckboxLabel: 'Deckblatt für Versicherung erstellen',
  deckblatt: 'Deckblatt',
  deckblattFilenamePrefix: 'Deckblatt',
  insuranceOfficeSelectLabel: 'Standort / Filiale',
  insuranceHeadOffice: 'Hauptsitz',
  insuranceAnhaengeGesendet: 'Anhänge gesendet',
  insuranceNoAddress: 'Keine Adresse für Versicherung hinterlegt',
  insuranceNoEmail: 'Keine E-Mail-Adresse für Versicherung hinterlegt',
  insuranceEmailSubjectDefault: 'Schadenmeldung {SchadenNr} – {Fahrzeug}',
  insuranceEmailBodyDefault:
    'Sehr geehrte Damen und Herren\n\nBeiliegend erhalten Sie den Arbeitsrapport {RapportNr} sowie die Abtretungserklärung für den oben genannten Schaden.\n\nFreundliche Grüsse\n{FirmaName}',
  insuranceEmailBodyUnassigned:
    'Sehr geehrte Damen und Herren\n\nBeiliegend erhalten Sie den Arbeitsrapport {RapportNr} für den oben genannten Schaden.\n\nFreundliche Grüsse\n{FirmaName}',
  insuranceVatModeLabel: 'MwSt-Behandlung',
  insuranceVatModePrivate: 'Privat / kein Vorsteuerabzug',
  insuranceVatModeCompanyFullDeduction: 'Firma mit vollem Vorsteuerabzug',
  insuranceVatModePrivateHint:
    'Versicherung bezahlt brutto minus Selbstbehalt. Kunde bezahlt Selbstbehalt.',
  insuranceVatModeCompanyHint:
    'Versicherung bezahlt netto minus Selbstbehalt. Kunde bezahlt Selbstbehalt plus volle MwSt (über Vorsteuerabzug rückforderbar).',
  insuranceKopieMissingEmail: 'Keine E-Mail-Adresse beim Kunden hinterlegt.',
  insuranceKopieEmailSubject: 'Kopie: Rechnung {invoiceNr} — {customerName}',
  insuranceKopieEmailBody:
    'Sehr geehrte/r {customerSalutationName}\n\nAls Kopie zur Information erhalten Sie beiliegend die Dokumente zu Ihrem Versicherungsschaden.\n\nFreundliche Grüsse\n{userName}\n{userCompany}',
  insuranceKundeKopieRapport: 'Kopie Rapport',
  insuranceKundeKopieRechnung: 'Kopie Versicherung Rechnung',
  insuranceKundeRealRechnung: 'Rechnung (Selbstbehalt)',
  insuranceDiscountWarningTitle: 'Achtung – Rabatt auf Rapport',
  insuranceDiscountWarningBody:
    'Auf {rapportNr} ist ein Rabatt von {pct}% ({amount}) hinterlegt.\n\nFür Direkt-Versicherung wird der Rabatt vom Rapport entfernt.',
  insuranceDiscountWarningConfirm: 'Rabatt entfernen und fortfahren',
  insuranceDiscountWarningCancel: 'Abbrechen',
  resetWorkflowConfirmTitle: 'Direkt-Versicherung zurücksetzen?',
  resetWorkflowDone: 'Direkt-Versicherung zurückgesetzt',
  resetWorkflowDiscount: 'Der Rabatt von {pct}% bleibt vom Rapport entfernt.',
  resetWorkflowConfirmBody:
    'Der Versicherungs-Workflow für diesen Auftrag wird entfernt (inkl. Selbstbehalt). Die Abtretungserklärung und allfällige Rechnungen bleiben bestehen. Fortfahren?',
  resetWorkflowBlockedInvoices:
    'Bitte zuerst die erstellte(n) Rechnung(en) stornieren, danach können Sie den Workflow zurücksetzen.',
  customerCopyEmailSubject: 'Kopie Ihrer Unterlagen — {customerName}',
  customerCopyEmailBody:
    'Sehr geehrte Damen und Herren\n\nBeiliegend erhalten Sie eine Kopie der Unterlagen zu Ihrem Auftrag.\n\nFreundliche Grüsse\n{userCompany}',
  splitRechnung: 'Split-Rechnung',
  splitRechnungErstellen: 'Split-Rechnung erstellen',
  splitInvoicesCreated: 'Split-Rechnungen erstellt',
  rechnungVersicherung: 'Rechnung Versicherung',
  rechnungKunde: 'Rechnung Kunde (Selbstbehalt)',
  rechnungErstellen: 'Rechnung erstellen',
  kundeZahltSelbstbehalt: 'Kunde zahlt Selbstbehalt',
  kundeZahltNichts: 'Kunde zahlt nichts',
  kundeZahlt: 'Kunde zahlt',
  werkstattUebernimmtTeilweise: '{company} übernimmt teilweise',
  werkstattUebernimmtVollstaendig: '{company} übernimmt vollständig',
  werkstatt: 'Werkstatt',
  werkstattKulanz: 'Kulanz {company}',
  versicherungsfall: 'Versicherungsfall',
  abtretungFormerInsurer:
    'Unterschrieben für {angaben}. Für {versicherung} braucht es eine neue Unterschrift.',
  abtretungEmpfehlung: 'Empfohlen: unterschrieben vor Versand',
  erneutSenden: 'Erneut senden',
  kontrolltotal: 'Kontrolltotal',
  keinSelbstbehalt: 'Kein Selbstbehalt — nur Versicherungsrechnung',
  prozent: 'Prozent',
  festbetrag: 'Festbetrag',
  invoiceNachStep3Hint: 'Rechnung erst nach der Rechnungserstellung (Schritt 3) verfügbar.',
  kopieRechnungNachStep4Hint:
    'Kopie der Versicherungsrechnung ist erst nach der Rechnungserstellung (Schritt 3) verfügbar.',
  versicherungsrechnung: 'Versicherungsrechnung',
  hagelschadenLabel: 'Hagelschaden',
  dokumenteVersenden: 'Dokumente versenden',
  sektionVersicherung: 'An die Versicherung',
  sektionKunde: 'An den Kunden',
  anVersicherungSenden: 'An Versicherung senden',
  anKundeSenden: 'An den Kunden senden',
  autoCompleteHint: 'Auftrag wird bei Rechnungserstellung automatisch auf «Erledigt» gesetzt',
  insuranceRentalPayerLabel: 'Wer zahlt das Mietfahrzeug?',
  insuranceRentalPayerInsurance: 'Versicherung',
  insuranceRentalPayerCustomer: 'Kunde',
  insuranceRentalPayerNone: 'Nicht mitverrechnen',
  insuranceRentalContractLine:
    'Mietvertrag {nummer} — {fahrzeug}, {tage} Tage ({periode}) · {betrag}',
  insuranceRentalContractLineOne:
    'Mietvertrag {nummer} — {fahrzeug}, {tage} Tag ({periode}) · {betrag}',
  insuranceRentalPickerLabel: 'Mietvertrag',
  insuranceRentalOpenEndedHint:
    'Zuerst die Rückgabe erfassen — dann steht fest, was der Wagen kostet.',
  insuranceRentalAlreadyBilledHint: 'Bereits verrechnet',
  insuranceRentalCurrencyMismatchHint: 'Andere Währung — bitte separat verrechnen',
  insuranceRentalVatRateMismatchHint: 'Anderer MwSt-Satz — bitte separat verrechnen',
  insuranceRentalVatExemptHint: 'MwSt-befreiter Auftrag — Mietvertrag bitte separat verrechnen',
  insuranceRentalPendingSplitHint:
    'Durch offene Split-Entwürfe blockiert — unten «Split-Entwürfe verwerfen» wählen.',
  insuranceRentalDraftPendingHint:
    'Ein Rechnungsentwurf verweist auf diesen Mietvertrag — siehe Tab Rechnungen.',
  insuranceRentalMoreContractsHint: 'Weitere Mietverträge bitte separat verrechnen.',
  insuranceRentalSeedCashHint:
    'Laut Mietvertrag bereits bar/anders bezahlt — Standard: nicht mitverrechnen.',
  insuranceRentalCashOverrideHint:
    'Laut Mietvertrag bereits bar/anders bezahlt — bitte prüfen, ob nicht doppelt verrechnet wird.',
  insuranceRentalPreviewDavon: 'davon Ersatzwagen ({nummer})',
  insuranceRentalKontrolltotalSuffix: '(inkl. Ersatzwagen)',
  insuranceRentalBilledSummary: 'Ersatzwagen (Mietvertrag {nummer}) verrechnet: {zahler}, {betrag}',
  insuranceRentalNotBilledSummary: 'Ersatzwagen: nicht mitverrechnet',
  insuranceRentalNotBilledYetHint: 'Mietvertrag noch nicht verrechnet — bitte separat verrechnen.',
  insuranceRentalForeignInvoiceWarning: 'Mietvertrag wurde separat verrechnet — Beträge prüfen.',
  insuranceRentalSnapshotMismatchWarning:
    'Der Mietvertrag wurde nach der Verrechnung geändert — Beträge prüfen.',
  insuranceRentalParkSurchargeConfirm:
    'Der Rapport enthält bereits einen Ersatzwagen-Zuschlag ({zuschlag}). Mietvertrag {nummer} ({betrag}) trotzdem mitverrechnen?',
  insuranceRentalStalePickConfirm:
    'Der gewählte Mietvertrag {nummer} ist nicht mehr die neueste Auswahl. Trotzdem mit diesem Vertrag fortfahren?',
  insuranceRentalDiscardDrafts: 'Split-Entwürfe verwerfen',
  insuranceRentalDiscardDraftsConfirm:
    'Beide Split-Entwürfe unwiderruflich verwerfen? Es wurden noch keine Rechnungsnummern vergeben.',
  insuranceRentalProbeError: 'Mietverträge konnten nicht geprüft werden — bitte Dialog neu öffnen.',
  insuranceRentalBilledSummarySplit:
    'Ersatzwagen (Mietvertrag {nummer}) {gesamt} verrechnet: Versicherung {netto} (netto), Kunde {mwst} ({steuer})',
  insuranceRentalReasonBilledByReceipt:
    'Bereits per Quittung verrechnet — für die Splitrechnung zuerst die Quittung stornieren.',
  rentalInvoiceInsuranceAgreed:
    'Vereinbart ist, dass die Versicherung den Ersatzwagen bezahlt. Diese Rechnung geht an den Mieter.',
  rentalInvoiceParkSurchargeWarning:
    'Hinweis: Der zugehörige Parkschaden enthält bereits einen Ersatzwagen-Zuschlag. Bitte prüfen, ob nicht doppelt verrechnet wird.',
  auditSplitDraftsDiscarded: 'Split-Entwürfe verworfen',
  color: 'Farbe',
  insurance: 'Versicherung',
  schadenNr: 'Schaden-Nr.',
  drucken: 'Drucken',
  fahrzeug: 'Fahrzeug',
  insuranceBilledAs: 'Auf der Rechnung {nummer} steht: {angaben}',
  insuranceLockedHint:
    'Selbstbehalt und MwSt-Behandlung bleiben, wie sie verrechnet sind. Zum Ändern zuerst die Rechnungen stornieren.',
  insuranceDiscountStays:
    'Der Rabatt auf {rapportNr} lässt sich hier nicht entfernen, weil diese Version den Tarif nicht kennt. Bitte Zelvano aktualisieren.',
  receiptInsuranceHint:
    'Direkt-Versicherung: {versicherung} soll {betrag} davon zahlen. Mit dieser Quittung zahlt der Kunde alles.',
  insuranceNotNamed: 'Im Auftrag ist keine Versicherung eingetragen.',
  insuranceHalfMissing:
    '{betrag} sind nicht verrechnet: Eine der beiden Rechnungen fehlt oder ist storniert. Entfernen Sie auch die andere, um neu zu verrechnen.',
  invoiceInsuranceHint:
    'Direkt-Versicherung: {versicherung} soll {betrag} davon zahlen. Mit dieser Rechnung zahlt der Kunde alles.',
  insuranceDeductibleLimit:
    'Der Selbstbehalt muss unter {limit} liegen, sonst bleibt für die Versicherung nichts zu bezahlen.',
  selbstbehalt: 'Selbstbehalt',
  dokumente: 'Dokumente',
  preparing: 'Wird vorbereitet...',
  gesendet: 'Gesendet',
  erstellt: 'Erstellt',
  abtretung: 'Abtretungserklärung',
  erstellen: 'Erstellen',
  anzeigen: 'Anzeigen',
  netto: 'Netto',
  rapport: 'Rapport',
  loading: 'Lädt...',
  errorGeneric: 'Es ist ein Fehler aufgetreten.',
  errorPrintJob: 'Fehler beim Drucken',
  nurRechnung: 'Nur Rechnung',
}
