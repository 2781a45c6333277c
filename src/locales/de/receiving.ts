/**
 * Supplies the German wording for jobs passed between a client and subcontractors: forwarding,
 * completion, corrections, invoicing, and the audit, timeline and email texts. The object is flat
 * and does no work itself, so tokens such as {number} stay in the string until a caller replaces
 * them. Token names are case-sensitive: {auftraggeber} and {AuftraggeberCompany} are different
 * tokens, and renaming one here leaves it visible to the user unless the caller changes too. Some
 * entries are fragments ending in "an" or "von", such as auditSubImported, and read correctly only
 * with a name after them. The \n\n pairs in subOriginatedCustomerEmailBody separate its
 * paragraphs.
 */
export const receiving = {
  externBilledModalTitle: 'Als verrechnet markieren',
  externBilledModalText:
    'Der Rapport wird ohne Rechnung in der App als verrechnet markiert — z. B. weil er über eine manuelle Rechnung oder extern abgerechnet wurde. Die Begründung wird im Verlauf gespeichert.',
  externBilledReasonLabel: 'Begründung',
  externBilledReasonPlaceholder:
    'z. B. Manuelle Rechnung MR-12 — Fahrzeug 50/50 mit Partner geteilt',
  externBilledConfirm: 'Markieren',
  subForwardModalTitle: 'An anderen Sub weitergeben',
  subForwardModalBody:
    'Der Auftrag von {auftraggeber} wird an einen anderen Betrieb weitergegeben. Dieser übernimmt den Rapport und rechnet direkt mit dem Auftraggeber ab; Ihr Rapport wird archiviert.',
  subForwardRecipientTitle: 'Empfänger',
  subForwardModeContact: 'Aus Kontakten',
  subForwardModeManual: 'Manuell erfassen',
  subForwardPickContact: 'Sub wählen…',
  subForwardManualCompany: 'Firma',
  subForwardManualEmail: 'E-Mail',
  subForwardSaveContact: 'Als Kontakt speichern',
  subForwardSaveContactHint:
    'Der Verschlüsselungs-Schlüssel wird gespeichert — die nächste Weitergabe an diesen Betrieb ist ein Klick.',
  subForwardNotifyAuftraggeber: '{auftraggeber} benachrichtigen',
  subForwardNotifyAuftraggeberHint:
    'Nach dem Versand öffnet sich eine zweite E-Mail an den Auftraggeber, die die Weitergabe ankündigt (ohne Datei-Anhang).',
  subForwardEncryptedAufHint:
    'Ihre Verbindung zum Auftraggeber ist verschlüsselt. Der Schlüssel wird NICHT weitergegeben — der neue Betrieb sendet dem Auftraggeber zunächst unverschlüsselt, bis dieser mit ihm einen eigenen Schlüssel einrichtet.',
  subForwardNoEmailHint: 'Dieser Kontakt hat keine E-Mail-Adresse — nur Herunterladen möglich.',
  subForwardFileOut:
    'Wurde die Datei tatsächlich gespeichert oder versendet? Der Rapport wird jetzt archiviert und gehört dann {sub}.',
  subForwardDownloadBtn: 'Datei herunterladen',
  subForwardSendBtn: 'Per E-Mail senden',
  subSendFailed: 'Senden fehlgeschlagen',
  subSendOriginatedRapportAndInvoice: 'Auftraggeber informieren & Rechnung senden',
  subSendRapportToCustomer: 'Rapport zum Kunden senden',
  subSendDeviationAndInvoice: 'Abweichung einreichen & Rechnung senden',
  subSendInvoiceNoDeviation: 'Keine Abweichung — Rechnung senden',
  subPermNoCustomerContactSub: 'Kein Kundenkontakt — der Auftraggeber informiert den Kunden',
  subPermNoCustomerContactSubShort: 'Auftraggeber informiert den Kunden',
  subBaseNetShort: 'Nettobetrag',
  subAuftragModalTitle: 'Sub-Auftrag',
  subCompleteJob: 'Auftrag abschliessen',
  subChangeNoteRequired: 'Bitte beschreiben Sie, was geändert wurde (Pflichtfeld).',
  subChangeNotePlaceholder: 'z.B. Zusätzliche Delle am Dach gefunden, 3 weitere AW',
  subInvoiceCreated: 'Rechnung erstellt',
  subDownloadCompletion: 'Herunterladen',
  subCustomerNotifiedBadge: 'Kunde informiert',
  subAuftraggeberNotifiedBadge: 'Auftraggeber informiert',
  subCustomerNotYetNotifiedBadge: 'Kunde noch nicht informiert',
  subAuftraggeberNotYetNotifiedBadge: 'Auftraggeber noch nicht informiert',
  subResendInvoiceToAuftraggeber: 'Rechnung erneut an Auftraggeber senden',
  subResendInvoiceTooltip:
    'Falls die E-Mail nicht angekommen ist — die bestehende Rechnung wird wiederverwendet, kein neuer Beleg.',
  subCloseModal: 'Schliessen',
  subAfterDiscount: 'nach Rabatt',
  subForwardedFromLine: 'Weitergegeben von {sub}',
  subForwardedToLine: 'Weitergegeben an {sub}',
  subAgreedAmountManualHint:
    'Das Vergütungsmodell des Auftraggebers ergibt für diesen Auftrag keinen Betrag. Erfassen Sie den mit dem Auftraggeber vereinbarten Betrag — er wird für Rechnung und Abrechnung verwendet und dem Auftraggeber mit dem Rapport mitgeschickt.',
  subAgreedAmountSave: 'Betrag übernehmen',
  subAgreedTerms: 'Vereinbarte Konditionen',
  subInformParties: 'Auftraggeber & Kunde informieren',
  subInformAuftraggeber: 'Auftraggeber informieren',
  subInformAuftraggeberTooltip:
    'Rapport + .zvx an Auftraggeber senden — Rechnung folgt später beim Auftragsabschluss.',
  subForwardActiveHint: 'Dieser Rapport wurde an {sub} weitergegeben und archiviert.',
  subForwardRevokeBtn: 'Weitergabe zurücknehmen',
  subForwardUnarchivedWarn:
    'Der Rapport ist nicht mehr archiviert, die Weitergabe aber noch aktiv — Geld-Aktionen fragen nach.',
  subForwardOpenBtn: 'An anderen Sub weitergeben',
  subForwardBlockedImported:
    'Nur eigene (für den Auftraggeber erstellte) Rapporte können weitergegeben werden — dieser wurde Ihnen zugewiesen.',
  subForwardBlockedInvoiced: 'Bereits verrechnet — eine Weitergabe ist nicht mehr möglich.',
  subForwardBlockedChained:
    'Dieser Auftrag wurde Ihnen bereits weitergegeben — eine erneute Weitergabe ist nicht möglich.',
  aufRateCaptureTitle: 'Auftraggeber-Sätze erfassen',
  aufRateCaptureBody:
    'Für diesen Auftraggeber liegen noch keine Sätze vor. Bitte einmalig erfassen — der Rapport wird mit diesen Sätzen berechnet.',
  aufDetailsChanged: 'Auftraggeber-Daten haben sich geändert',
  aufFieldCurrent: 'Aktuell',
  aufFieldNew: 'Neu',
  aufAcceptChanges: 'Aktualisieren',
  aufIgnoreChanges: 'Ignorieren',
  aufRegionMismatchWarning:
    'Region {auftraggeberRegion} weicht von Ihrer Region {userRegion} ab. Rapport wird mit den Auftraggeber-Sätzen ({currency}, {vatRate}% MwSt) berechnet.',
  aufRegionMismatchTitle: 'Region-Abweichung',
  aufRegionMismatchBody:
    'Dieser Rapport wird mit den Sätzen von {company} (Region {region}, {currency}, {vatRate}% MwSt) berechnet, nicht mit Ihren Einstellungen (Region {userRegion}). Fortfahren?',
  vdRate: 'Vordrücken (VD)',
  awRateShortLabel: 'AW-Satz',
  ansatzDemontageHint:
    'Stundenansatz für De-/Montage-Arbeiten auf Hagel-Rapporten. Leer = wie Ausbeul-Ansatz. Gilt nur für neue Rapporte – bestehende behalten ihren Ansatz.',
  fortfahren: 'Fortfahren',
  pricingUnitPerHour: 'pro Stunde (Std)',
  pricingUnitPerAw: 'pro AW (legacy)',
  subNoAuftraggeberEmail: 'Keine E-Mail-Adresse des Auftraggebers hinterlegt.',
  subInvoiceAttachFailed: 'Rechnungs-PDF konnte nicht erstellt werden — Versand abgebrochen.',
  subChangesLabel: 'Änderungen',
  subStepCustomer: 'Kunde',
  subStepAuftraggeber: 'Auftraggeber',
  subSkipCustomer: 'Kunde überspringen',
  subNoCustomerEmail: 'Keine Kunden-E-Mail vorhanden — nur Auftraggeber wird informiert.',
  subNotASubRapport: 'Kein Sub-Auftrag',
  subFertigmeldungEmailSubject: 'Auftrag abgeschlossen',
  subFertigmeldungEmailBody:
    'Der Auftrag wurde wie vereinbart ohne Abweichung abgeschlossen. Im Anhang finden Sie die Fertigmeldungs-Datei für Ihre Ablage.',
  subCustomerEmailOnBehalfOf: 'im Auftrag von {AuftraggeberCompany}',
  subCompletionEmailSubject: 'Abweichung',
  subCompletionEmailBody: 'Im Anhang finden Sie die Abweichung für den abgeschlossenen Auftrag.',
  subCompletionUpdatedOn: 'Rapport aktualisiert',
  subOriginatedEmailSubject: 'Arbeitsrapport',
  subOriginatedEmailBody:
    'Im Anhang finden Sie den Arbeitsrapport (PDF) sowie die Übernahme-Datei (.zvx) für den Import in Zelvano.',
  subOriginatedInvoiceEmailBody:
    'Der Auftrag ist abgeschlossen. Im Anhang finden Sie die Rechnung, den Arbeitsrapport (PDF) sowie die Übernahme-Datei (.zvx) für den Import in Zelvano.',
  subOriginatedCustomerEmailSubject:
    'Auftrag von {AuftraggeberCompany} — Arbeitsrapport {RapportNr}',
  subOriginatedCustomerEmailBody:
    'Guten Tag {CustomerSalutation}\n\nMein Name ist {SubContact}. Im Auftrag von {AuftraggeberCompany} werde ich die geplante Reparatur an Ihrem Fahrzeug durchführen.\n\nIm Anhang finden Sie den Arbeitsrapport mit den vorgesehenen Arbeiten. Bei Fragen oder Terminwünschen melden Sie sich bitte direkt bei mir.',
  auditAuftraggeberInformed: 'Auftraggeber informiert',
  auditDeviationResent: 'Abweichung erneut gesendet an',
  auditCustomerNotified: 'Kunde informiert per E-Mail',
  auditDeletedFinal: 'endgültig gelöscht',
  auditDeletedDraft: 'gelöscht (Entwurf)',
  auditModified: 'geändert',
  auditInvoiceCreatedForSub: 'Rechnung erstellt für Sub-Auftrag an',
  versicherung: 'Versicherung',
  pdfGenFailed: 'PDF konnte nicht erstellt werden',
  customerGenericSalutation: 'Sehr geehrte Damen und Herren',
  emailSendFailedRetry: 'E-Mail konnte nicht geöffnet werden — bitte erneut versuchen.',
  totalExcl: 'Total',
  subAttachRemembered: '«Kunde erhält» für diesen Kunden gespeichert',
  subDelegationReceivedAudit: 'Delegation erhalten',
  subDelegationReceivedToast:
    'Auftrag von {company} erhalten — neuen Rapport für diesen Auftraggeber erstellen; der Kunde steht im Adressbuch bereit.',
  subJobImported: 'Sub-Auftrag erfolgreich importiert',
  subJobRenumbered: 'Er steht hier unter {number}, weil {original} schon vergeben ist.',
  subPrefixCollisionToast:
    'Präfix-Konflikt: {company} verwendet bereits {proposed}. Neuer Präfix: {assigned}.',
  subTermsUpdateReceivedToast:
    'Konditionen von {company} übernommen — sie gelten für neue Rapporte. Bestehende Rapporte behalten ihre vereinbarten Konditionen.',
  subTermsUpdateReceivedAudit: 'Konditionen aktualisiert',
  subReceivedDelegationDismissConfirm:
    'Auftrag aus der Liste entfernen? Der Kunde bleibt im Adressbuch. Ein neuer Rapport für diesen Auftraggeber verwendet danach die zuletzt erhaltenen Konditionen.',
  subReceivedDelegationDismissAudit: 'Erhaltenen Auftrag entfernt',
  subJobUpdatedToast: 'Auftrags-Update übernommen — Rapport {number} wurde aktualisiert.',
  subResendForwarded:
    'Rapport {number} wurde an {sub} weitergegeben — das Update kann hier nicht übernommen werden.',
  subResendArchived:
    'Der passende Rapport ist archiviert — Archivierung aufheben und erneut importieren',
  subCreateRapportBlocked:
    'Neue Rapporte nicht erlaubt — dieser Auftraggeber hat Ihnen keine Berechtigung erteilt',
  auditAufCustomerRevived: 'Auftraggeber-Kunde wieder eingeblendet',
  auditDeviationReceived: 'Abweichung empfangen',
  auditRapportModified: 'Rapport geändert',
  auditRapportUnchanged: 'unverändert',
  auditForwardTermsSet: 'Vergütung beim Import erfasst',
  auditForwardRevoked: 'Weitergabe zurückgenommen',
  auditCorrectionImported: 'Korrektur vom Auftraggeber übernommen',
  auditArchivedOnForward: 'Automatisch archiviert (Weitergabe)',
  auditSubAgreedAmountSet: 'Vereinbarter Betrag erfasst',
  auditSubOriginatedImported: 'Sub-Rapport importiert',
  auditSubOriginatedOverwritten: 'Sub-Rapport aktualisiert',
  auditSubCustomerNotified: 'Sub hat Kunde informiert',
  auditSubImported: 'Sub-Auftrag importiert von',
  auditSubForwarded: 'An anderen Sub weitergegeben',
  auditSubForwardImported: 'Weitergeleiteter Auftrag importiert',
  auditSubJobUpdated: 'Auftrags-Update übernommen',
  subKeyChangedTitle: 'Verschlüsselungsschlüssel geändert',
  subKeyChangedMessage:
    'Der Verschlüsselungsschlüssel für {partner} hat sich geändert. Neuen Schlüssel übernehmen? Nur akzeptieren, wenn Sie diese Änderung erwarten.',
  subKeyChangedConfirm: 'Neuen Schlüssel übernehmen',
  subKeyChangedCancel: 'Alten Schlüssel behalten',
  subOriginatedImportToast: 'Sub-Rapport importiert',
  subOriginatedOverwriteToast: 'Sub-Rapport aktualisiert',
  subOriginatedSubChangedWhilePaid:
    'Rapport {number} ist als bezahlt an {sub} markiert — Bezahlt-Markierung aufheben, dann erneut importieren.',
  subCompletionImported: 'Fertigmeldung importiert',
  subCompletionImportedModified: 'Abweichung importiert — Rapport wurde geändert',
  subCompletionAmbiguousSub:
    'Fertigmeldung nicht zugeordnet: Auf dieser Rapportnummer sind mehrere Subunternehmer zugewiesen und der Absender stimmt mit keiner Zuweisung eindeutig überein. Bitte die Zuweisungen im Verwalten-Dialog prüfen.',
  subCompletionNoAssignment:
    'Fertigmeldung zu {number} nicht zugeordnet: Keine passende Sub-Zuweisung gefunden. Weisen Sie den Auftrag dem Subunternehmer wieder zu und importieren Sie die Datei nochmals.',
  subForwardFromSelf:
    'Diese Weitergabe betrifft einen Auftrag, dessen Auftraggeber Sie selbst sind — die Datei ist für einen anderen Betrieb bestimmt.',
  subForwardInvalidFile: 'Weitergabe-Datei unvollständig — bitte neu anfordern.',
  subForwardNoRateSnapshot:
    'Weitergabe nicht möglich — für diesen Auftraggeber ist keine Tarif-Karte hinterlegt.',
  subForwardUpdatedToast: 'Weitergeleiteter Auftrag aktualisiert.',
  subForwardImportedToast: 'Auftrag von {sub} übernommen — abgerechnet wird mit {auftraggeber}.',
  subForwardSentToast: 'Auftrag {number} an {sub} weitergegeben — der Rapport wurde archiviert.',
  subForwardRevokedToast: 'Weitergabe zurückgenommen — der Rapport ist wieder aktiv.',
  subForwardEmailSubject: 'Weitergabe Auftrag',
  subForwardEmailBody:
    'anbei die Weitergabe des Auftrags {number} von {auftraggeber}. Bitte importieren Sie die angehängte .zvx-Datei in Zelvano — Sie übernehmen den Rapport und rechnen direkt mit dem Auftraggeber ab.',
  subForwardNotifySubject: 'Auftrag {number} — Weitergabe an {sub}',
  subForwardNotifyBody:
    'Der Auftrag {number} ({vehicle}) wird neu durch {sub} ausgeführt. Der Betrieb übernimmt den Rapport und rechnet direkt mit Ihnen ab.',
  subForwardSoftBlockTitle: 'Rapport wurde weitergegeben',
  subForwardSoftBlockMessage:
    'Dieser Rapport wurde an {sub} weitergegeben — der Auftrag gehört jetzt diesem Betrieb. Trotzdem fortfahren? (Sauber wäre: «Weitergabe zurücknehmen» im Sub-Auftrag-Fenster.)',
  subForwardSoftBlockConfirm: 'Trotzdem fortfahren',
  subCorrectionNoMatch: 'Zu dieser Korrektur wurde kein passender Rapport gefunden',
  subCorrectionArchived:
    'Der passende Rapport ist archiviert — Archivierung aufheben und erneut importieren',
  subCorrectionStaleRead:
    'Der Rapport hat sich zwischenzeitlich geändert — bitte erneut importieren.',
  subCorrectionStornoReason: 'Korrektur vom Auftraggeber — Vergütung {old} → {new} {currency}',
  subReportStornoReason: 'Rapport geändert — Vergütung {old} → {new} {currency}',
  subReplaceInvoiceAndSend: 'Rechnung ersetzen und senden',
  subBillChangedMeanwhile:
    'Rapport oder Rechnung haben sich inzwischen geändert. Bitte die Beträge nochmals prüfen.',
  subBillOutdated:
    'Rechnung {number} nennt für {report} {old}. Der Rapport wurde danach geändert und ergibt {new}. Was Sie tun können, steht unter «Sub-Auftrag».',
  subSendOldBill: 'Alte Rechnung senden',
  subCorrectionReplacementFailed:
    'Die Ersatzrechnung konnte nicht automatisch erstellt werden — bitte prüfen Sie die Rechnung von Hand (Storno/Gutschrift).',
  subCorrectionImportedToast: 'Korrektur übernommen — Rapport {number} wurde aktualisiert.',
  subCorrectionUnchangedToast: 'Korrektur übernommen — keine inhaltlichen Änderungen.',
  errorSaving: 'Fehler beim Speichern',
  timelineEventCustomerNotified: 'Kunde informiert',
  timelineEventSubForwarded: 'An anderen Sub weitergegeben',
  timelineEventSubForwardImported: 'Weitergeleiteter Auftrag importiert',
  timelineEventForwardTermsSet: 'Vergütung erfasst',
  timelineEventForwardRevoked: 'Weitergabe zurückgenommen',
  timelineEventCorrectionSent: 'Korrektur an Sub gesendet',
  timelineEventCorrectionImported: 'Korrektur übernommen',
}
