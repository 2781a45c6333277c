/**
 * Supplies the German wording for exchanging job files between businesses: importing subcontractor
 * orders, reports, corrections and forwards, handing over or sharing a job, and the README of an
 * exported job package. It is a flat object without logic, and its values are typed as plain
 * strings. Braced parts such as {nr} are slots for runtime values, so their spelling must survive
 * rewording; sub texts mostly use {number}, transfer texts {nr}. In subUpdateInvoiceAffectedHint
 * the slot touches the preceding word, so the inserted value must bring its own leading space.
 * jobTransferPlainEmailBody quotes the jobTransferEncrypt label, so change both together.
 */
export const jobFiles = {
  subImportShareOlderVersionWarning:
    'Der Sub arbeitet mit einer älteren Programmversion ({sender}), die den Verbrauchsmaterial-Anteil nicht kennt. Die Abrechnung enthält voraussichtlich das volle Verbrauchsmaterial; Betrag vor der Zahlung abgleichen.',
  subSenderUnprovenTitle: 'Absender nicht gesichert',
  subSenderUnproven:
    'Für {company} ist hier ein Schlüssel hinterlegt, diese Datei ist aber nicht damit verschlüsselt. Sie kann von jemand anderem stammen. Fragen Sie beim Absender nach, bevor Sie sie übernehmen.',
  subOlderFileWarning:
    'Diese Datei ist älter als der Stand, den dieser Rapport schon hat — der Import setzt ihn auf den früheren Stand zurück.',
  subReportReplacesWarning:
    'Sie haben diesen Rapport seit dem letzten Austausch geändert — der Import ersetzt Arbeit und Fotos durch den Stand des Subunternehmers. Ihre Preise und Ihre Angaben zum Fahrzeug bleiben.',
  subSelfImportWarning:
    'Diese Datei stammt von Ihrer eigenen Installation. Ein Auftrag kann nicht an sich selbst gesendet werden.',
  subImportNewerVersionWarning:
    'Diese Datei wurde mit einer neueren Programmversion erstellt ({sender}; hier: {own}). Der Import funktioniert, einzelne neue Angaben werden aber eventuell nicht angezeigt.',
  subFertigmeldungImportConfirm: 'Fertigmeldung annehmen',
  subOriginalReport: 'Originalauftrag',
  subReportPriceHere: 'Der Auftrag kostet hier danach {after} statt {before}.',
  subReportForOlderOrder:
    'Der Rapport beantwortet einen früheren Auftrag, nicht den letzten, den Sie gesendet haben.',
  subReportOfPaidOrder:
    'Der Rapport gehört zum früheren, bezahlten Auftrag. Der neue Auftrag bleibt offen.',
  subReportKeepsEntries: 'Diese Angaben bleiben, wie sie hier stehen:',
  subReportOtherEntry: '{own} (im Rapport {reported})',
  subAuftraggeberCustomerInformedLine: 'Kunde informiert',
  subDuplicateWarning: 'Dieser Auftrag wurde bereits importiert',
  subDelegationCardTitle: 'Delegation — Schaden vor Ort erfassen',
  subDelegationImportHint:
    'Beim Import werden Auftraggeber und Kunde übernommen. Erstellen Sie danach einen neuen Rapport für diesen Auftraggeber — der Kunde steht im Adressbuch bereit.',
  subDelegationImportConfirm: 'Delegation annehmen',
  subJobImportTitle: 'Sub-Auftrag importieren',
  subJobImportConfirm: 'Importieren',
  subJobDetails: 'Auftragsdetails',
  subCompletionImportTitle: 'Fertigstellung importieren',
  subCompletionFrom: 'Abweichung von',
  subCompletionImportConfirm: 'Abweichung annehmen',
  subRapportUnchangedHeadline: 'Auftrag abgeschlossen — keine Anpassungen',
  subRapportUnchangedSubtext: 'Der Rapport ist identisch zu dem, was Sie versendet haben.',
  subRapportModifiedHeadline: 'Auftrag abgeschlossen — mit Anpassungen',
  subRapportModifiedSubtext: 'Der Sub hat den Rapport geändert. Bitte prüfen.',
  subUpdateImportTitle: 'Aktualisierung eines bestehenden Auftrags',
  subUpdateImportBody:
    'Bereits importiert als {number} — der Import aktualisiert diesen Rapport auf den neuesten Stand.',
  subUpdateImportInvoiceHint:
    'Fertigmeldung mit Rechnung — der Auftrag wird als «Erledigt» markiert.',
  subUpdateInvoiceAffectedHint:
    'Rechnung betroffen{number} — nach dem Import prüfen (Storno/Gutschrift von Hand).',
  subKeyDecryptLabel: 'Diese Datei ist verschlüsselt',
  subKeyWrong: 'Falscher Schlüssel. Bitte erneut versuchen.',
  subKeyDecryptBtn: 'Entschlüsseln',
  subKeyPlaceholder: 'PDR-… (vom Auftraggeber erhalten)',
  subForwardImportTitle: 'Weitergeleiteter Auftrag',
  subForwardFrom: 'Weitergegeben von',
  subForwardAuftraggeberCard: 'Auftraggeber',
  subForwardAuftraggeberHint:
    'Der Rapport wird als Sub-Auftrag für diesen Auftraggeber übernommen — abgerechnet wird mit dem Auftraggeber, nicht mit dem weitergebenden Betrieb.',
  subForwardConflictOwn:
    'Rapport {number} stammt von Ihnen — Sie haben ihn selbst weitergegeben. Nutzen Sie «Weitergabe zurücknehmen» auf dem archivierten Rapport.',
  subForwardNumberConflict:
    'Die Rapport-Nummer {number} existiert bereits in diesem Betrieb — der Auftrag kann hier nicht importiert werden.',
  subForwardStandingTermsTitle: 'Vergütung — bestehende Konditionen',
  subForwardStandingTermsBody: 'Ihre bestehenden Konditionen mit {auftraggeber} werden übernommen.',
  subForwardReferenceTitle: 'Konditionen von {sub} (nur zur Info)',
  subForwardImportConfirm: 'Auftrag übernehmen',
  subForwardTermsTitle: 'Ihre Vergütung mit dem Auftraggeber',
  subForwardTermsBody:
    'Für {auftraggeber} sind auf diesem Gerät keine Konditionen hinterlegt. Erfassen Sie den vereinbarten Anteil, bevor der Auftrag übernommen wird.',
  subForwardTermsPercentLabel: 'Anteil (% vom Nettobetrag)',
  subForwardTermsDaysLabel: 'Zahlungsfrist (Tage)',
  subForwardTermsPercentInvalid: 'Bitte einen Anteil zwischen 1 und 100 % angeben.',
  subForwardTermsPreview: '{percent}% vom Nettobetrag · Zahlungsfrist {days} Tage',
  subForwardTermsPreviewOne: '{percent}% vom Nettobetrag · Zahlungsfrist {days} Tag',
  subCorrectionImportTitle: 'Korrektur vom Auftraggeber',
  subCorrectionImportConfirm: 'Korrektur übernehmen',
  subCorrectionImportInvoiceConfirm: 'Importieren & Rechnung aktualisieren',
  subCorrectionFrom: 'Korrektur von',
  subCorrectionTargetTitle: 'Aktualisiert Rapport {number}',
  subCorrectionTargetBody:
    'Der Auftraggeber hat den Rapport angepasst — der Import übernimmt die Änderungen auf Ihren Rapport.',
  subCorrectionLocalEditsWarning:
    'Sie haben diesen Rapport seit dem letzten Versand lokal bearbeitet — der Import ersetzt Ihre lokalen Änderungen durch den Stand des Auftraggebers.',
  subCorrectionNoTargetHint:
    'Zu dieser Korrektur wurde in diesem Betrieb kein passender Rapport gefunden ({number}).',
  subCorrectionInvoiceTitle: 'Rechnung an den Auftraggeber',
  subCorrectionInvoiceAutoBody: 'Rechnung {number}: {old} → {new} (Storno + Ersatzrechnung)',
  subCorrectionInvoiceMultiJob:
    'Die Ersatzrechnung berechnet alle Rapporte dieser Rechnung neu: {numbers}',
  subCorrectionInvoiceManualBody: 'Die Rechnung wird nicht automatisch angepasst.',
  subCorrectionInvoiceDelta:
    'Bisher {old} — die Korrektur ergibt {new}. Nutzen Sie danach Storno/Gutschrift von Hand.',
  subCorrectionInvoiceReasonCancelled: 'Die Rechnung ist bereits storniert.',
  subCorrectionInvoiceReasonPaid:
    'Auf der Rechnung ist bereits eine Zahlung erfasst — sie wird nicht automatisch storniert.',
  subCorrectionInvoiceReasonJobMissing: 'Ein Rapport dieser Rechnung wurde nicht gefunden.',
  subCorrectionInvoiceReasonZeroLine:
    'Eine Rechnungszeile ergäbe 0.00 — bitte zuerst die Vergütung klären.',
  subCorrectionInvoiceReasonBatchGate:
    'Die Rechnung kann nicht automatisch neu erstellt werden (z. B. unterschiedliche Währungen).',
  subTermsUpdateCardTitle: 'Konditionen-Update',
  subTermsUpdateCardBody:
    '{company} hat die Vergütung für künftige Aufträge angepasst. Beim Import werden nur diese Konditionen übernommen — es entsteht kein neuer Auftrag, und bestehende Rapporte bleiben unverändert.',
  subTermsUpdateImportConfirm: 'Konditionen übernehmen',
  mehrereBetriebeCorrectionNoMatchHint:
    'Zu dieser Korrektur gibt es in diesem Betrieb keinen passenden Rapport. Sie gehört möglicherweise zu Ihrem anderen Betrieb.',
  mehrereBetriebeCorrectionArchivedHint:
    'Der passende Rapport ist in diesem Betrieb archiviert — Archivierung aufheben und erneut importieren. Oder die Datei gehört zu Ihrem anderen Betrieb.',
  mehrereBetriebeForwardConflictHint:
    'Die Rapport-Nummer existiert in diesem Betrieb bereits. Die Weitergabe gehört möglicherweise in Ihren anderen Betrieb.',
  mehrereBetriebeCurrentBadge: 'Aktueller Betrieb',
  mehrereBetriebeCompletionNoMatchHint:
    'Zu dieser Fertigmeldung gibt es in diesem Betrieb keinen passenden Auftrag. Sie gehört möglicherweise zu Ihrem anderen Betrieb.',
  mehrereBetriebeDefaultLabel: 'Standard-Betrieb',
  mehrereBetriebeOpenFileTitle: 'In welchem Betrieb öffnen?',
  mehrereBetriebeOpenFileHint:
    'Auf diesem Computer sind mehrere Betriebe eingerichtet. Wählen Sie den Betrieb, für den diese Datei bestimmt ist.',
  mehrereBetriebeOpenFileAction: 'In «{label}» öffnen',
  mehrereBetriebeOpenFileWrongKeyHint:
    'Kein gespeicherter Schlüssel passt. Falls diese Datei für Ihren anderen Betrieb bestimmt ist, öffnen Sie sie dort — der passende Schlüssel ist möglicherweise dort hinterlegt. Andernfalls geben Sie unten den erhaltenen Schlüssel ein.',
  mehrereBetriebeOpenFileError:
    'Der andere Betrieb konnte nicht gestartet werden. Bitte öffnen Sie ihn manuell und importieren Sie die Datei dort.',
  subBaseNetAfterDiscount: 'Nettobetrag nach Rabatt (ohne MwSt)',
  tage: 'Tage',
  parkSurchargesTotal: 'Zuschläge Total',
  perHourShort: 'Std',
  withInvoice: 'mit Rechnung',
  analyzing: 'Datei wird analysiert...',
  importieren: 'Importieren',
  fotos: 'Fotos',
  jobTransferExportTitle: 'Auftrag übergeben',
  jobTransferRecipientLabel: 'Empfänger (nur für Sie)',
  jobTransferRecipientPlaceholder: 'z. B. Carrosserie Muster AG',
  jobTransferEncrypt: 'Datei verschlüsseln',
  jobTransferSignatureNote:
    'Kundenunterschriften, Abnahmeprotokoll, Rechnungen und Ihre internen Notizen werden NICHT mit übergeben.',
  jobTransferEmailSubject: 'Auftragsübergabe',
  jobTransferEmailBody:
    'anbei der Auftrag {nr}. Bitte importieren Sie die angehängte .zvx-Datei in Zelvano — der Auftrag erscheint bei Ihnen als eigener Auftrag mit Ihrer Nummer und Ihrem Briefkopf.',
  jobTransferDoneFull: 'Auftrag {nr} übergeben — die Zeile ist jetzt gesperrt.',
  jobTransferDoneShared: 'Auftrag {nr} geteilt — Ihre Kopie bleibt aktiv.',
  jobTransferImportTitle: 'Auftrag übernehmen',
  jobTransferFrom: 'Von',
  jobTransferOriginalNumber: 'Nummer beim Absender',
  jobTransferSenderTotal: 'Gesamttotal beim Absender',
  jobTransferPhotoCountMismatch: 'Die Datei enthält {have} Fotos, angekündigt waren {want}.',
  jobTransferSharedNote:
    'Geteilter Auftrag: beide Betriebe verrechnen ihren Anteil selbst. Erstellen Sie dafür eine manuelle Rechnung — «Rechnung erstellen» würde den vollen Betrag verrechnen.',
  jobTransferKeyPlaceholder: 'PDR-… (vom übergebenden Betrieb erhalten)',
  jobFileDamaged:
    'Die Datei «{filename}» ist beschädigt oder unvollständig. Lassen Sie sie sich noch einmal schicken.',
  jobFileUnreadable:
    'Die Datei «{filename}» kann nicht gelesen werden. Vielleicht wurde sie verschoben oder gelöscht.',
  jobTransferInvalidFile: 'Ungültige Datei',
  jobTransferIsSubFileTitle: 'Das ist ein Sub-Auftrag',
  jobTransferIsSubFileBody:
    'Diese Datei ist ein Sub-Auftrag, keine Auftrags-Übergabe. Öffnen Sie sie über den Sub-Posteingang.',
  jobTransferImported: 'Auftrag übernommen als {nr}.',
  jobTransferIsTransferFile: 'Dies ist eine Auftrags-Übergabe',
  jobTransferIsTransferFileHint:
    'Diese Datei ist kein Sub-Auftrag, sondern ein übergebener Auftrag. Er wird als eigener Auftrag mit Ihrer Nummer und Ihrem Briefkopf importiert.',
  jobTransferOpenImport: 'Übergabe öffnen',
  jobTransferModeTitle: 'Art der Übergabe',
  jobTransferModeFull: 'Vollständig übergeben',
  jobTransferModeFullHint:
    'Der andere Betrieb übernimmt und verrechnet zu 100 %. Ihr Auftrag wird auf «Übergeben» gesetzt und gesperrt.',
  jobTransferModeShared: 'Mit Partner teilen',
  jobTransferModeSharedHint:
    'Beide Betriebe arbeiten am Fahrzeug und verrechnen ihren Anteil selbst. Ihr Auftrag bleibt aktiv. Für Ihren Anteil erstellen Sie eine manuelle Rechnung.',
  jobTransferMessageLabel: 'Nachricht an den Empfänger (optional)',
  jobTransferMessagePlaceholder: 'z. B. Fotos vom Dach fehlen noch, liefere ich morgen nach.',
  jobTransferMessageHint:
    'Wird dem Empfänger beim Import angezeigt. Sie reist in der Datei mit — bei unverschlüsseltem Export also unverschlüsselt.',
  jobTransferEncryptOn: 'ein',
  jobTransferEncryptOff: 'aus',
  jobTransferEncryptHint:
    'Der Schlüssel geht SEPARAT an den Empfänger — nie in derselben E-Mail wie die Datei.',
  jobTransferKeyByEmail: 'Schlüssel per E-Mail senden',
  jobTransferKeyRegenerate: 'Neu generieren',
  jobTransferKeyRegenerateHint:
    'Der bisherige Schlüssel öffnet die Datei, die der Partnerbetrieb schon hat.',
  jobTransferKeyReused:
    'Bisheriger Schlüssel — er öffnet auch die Datei, die Sie bereits übergeben haben.',
  jobTransferBlockNotFound: 'Auftrag nicht gefunden.',
  jobTransferBlockDocType: 'Nur Kostenvoranschläge und Arbeitsrapporte können übergeben werden.',
  jobTransferBlockSubRelated:
    'Sub-Aufträge können nicht übergeben werden — dafür gibt es die Sub-Weitergabe.',
  jobTransferBlockInvoiced: 'Für diesen Auftrag besteht bereits eine Rechnung.',
  jobTransferBlockReceipted: 'Dieser Auftrag wurde bereits mit einer Quittung abgeschlossen.',
  jobTransferBlockStatus: 'In diesem Status kann der Auftrag nicht übergeben werden.',
  jobTransferBlockInsurance:
    'Zu diesem Auftrag läuft eine Direkt-Versicherungs-Abwicklung. Übergeben und Teilen sind dafür nicht vorgesehen — schliessen Sie die Abwicklung ab oder brechen Sie sie ab.',
  jobTransferBlockRegionTitle: 'Andere Region',
  jobTransferBlockRegionBody:
    'Diese Datei stammt aus der Region {from}, dieses Gerät arbeitet in {to}. Beträge würden auf ein anderes Rundungsraster wechseln — der Import ist deshalb gesperrt.',
  jobTransferBlockCurrencyTitle: 'Andere Abrechnungswährung',
  jobTransferBlockCurrencyBody:
    'Der Absender rechnet Hagelschäden auf dieser Preistabelle in einer anderen Währung ab als dieses Gerät. Beim ersten Speichern würde der Auftrag die Währung und das Rundungsraster wechseln — der Import ist deshalb gesperrt. Gleichen Sie die Einstellung «Hagel in CHF abrechnen» ab.',
  jobTransferBlockSelfTitle: 'Das ist Ihre eigene Übergabe-Datei',
  jobTransferBlockSelfBody:
    'Diese Datei haben Sie selbst erstellt. Um den Auftrag zurückzuholen, verwenden Sie «Übergabe aufheben» im ⋮-Menü der Zeile — ein Import würde eine zweite Kopie mit neuer Nummer anlegen.',
  jobTransferBlockDuplicateTitle: 'Bereits importiert',
  jobTransferBlockDuplicateBody: 'Diese Übergabe wurde bereits als {nr} importiert.',
  jobTransferBlockVersionTitle: 'Neuere Programmversion nötig',
  jobTransferBlockVersionBody:
    'Diese Datei wurde mit einer neueren Version von Zelvano erstellt. Bitte aktualisieren Sie das Programm.',
  jobTransferWarnRental:
    'Zu diesem Auftrag besteht ein offener Mietvertrag ({nr}). Er wird NICHT mit übergeben und bleibt bei Ihnen.',
  jobTransferWarnAlready:
    'Dieser Auftrag wurde bereits übergeben oder geteilt. Ein neuer Export ersetzt den gespeicherten Schlüssel — der bisherige ist unten vorausgefüllt.',
  jobTransferWarnSameJob:
    'Sie haben bereits einen Auftrag für dieses Fahrzeug und diesen Kunden ({nr}). Prüfen Sie, ob dies wirklich ein zweiter Auftrag ist.',
  jobTransferConfirmTitle: 'Datei übergeben?',
  jobTransferConfirmBody:
    'Wurde die Datei tatsächlich gespeichert oder versendet? Der Auftrag wird jetzt auf «Übergeben» gesetzt und gesperrt.',
  jobTransferConfirmYes: 'Ja, übergeben',
  jobTransferPlainEmailTitle: 'Unverschlüsselt versenden?',
  jobTransferPlainEmailBody:
    'Die Datei enthält Kundenname, Adresse und den ganzen Schaden und geht unverschlüsselt per E-Mail. Sie können stattdessen «Datei verschlüsseln» aufklappen und den Schlüssel separat schicken.',
  jobTransferPlainEmailYes: 'Trotzdem senden',
  jobTransferCustomerTitle: 'Kunde',
  jobTransferCustomerLink: 'Mit bestehendem Kunden verknüpfen',
  jobTransferCustomerMaybe: 'Könnte das dieser Kunde sein?',
  jobTransferCustomerSpellingNote: 'abweichende Schreibweise',
  jobTransferCustomerSimilarNote: 'ähnlicher Name — bitte prüfen',
  jobTransferCustomerAmbiguous: 'mehrere Kunden mit diesem Namen — bitte prüfen',
  jobTransferCustomerCreate: 'Als neuen Kunden anlegen',
  jobTransferCustomerNone: 'Ohne Kunde importieren',
  jobTransferCustomerNoneHint: 'Später im Auftrag zuweisen.',
  jobTransferRevertConfirm:
    'Der Auftrag wird wieder freigegeben und kann hier bearbeitet und verrechnet werden. Stellen Sie sicher, dass der andere Betrieb ihn NICHT übernommen hat — sonst entstehen zwei Rechnungen für dieselbe Reparatur.',
  jobTransferRevertDone: 'Übergabe aufgehoben — der Auftrag ist wieder freigegeben.',
  jobTransferRevertSharedConfirm:
    'Die Markierung «Geteilt» wird entfernt. Der Auftrag war nie gesperrt und bleibt unverändert — prüfen Sie aber, ob der Partnerbetrieb die Datei tatsächlich nicht erhalten hat.',
  jobTransferRevertSharedDone: 'Teilung aufgehoben — die Markierung wurde entfernt.',
  auditTransferredOutFull: 'Auftrag vollständig übergeben',
  auditTransferredOutShared: 'Auftrag mit Partner geteilt',
  auditTransferredIn: 'Auftrag übernommen',
  timelineEventTransferredOut: 'Auftrag übergeben',
  timelineEventTransferredIn: 'Auftrag übernommen',
  timelineEventTransferReverted: 'Übergabe aufgehoben',
  jobPackageExportMissingAttachments:
    'Paket erstellt — {n} Anhang/Anhänge konnten nicht gelesen werden (Job-Ordner-Zugriff fehlt).',
  jobPackageExportWithWarnings: 'Paket erstellt — siehe README.txt im ZIP für Hinweise.',
  jobPackageExportFailed: 'Export fehlgeschlagen.',
  jobPackageReadmeTitle: 'Zelvano — Job-Paket',
  jobPackageReadmeCreated: 'Erstellt am',
  jobPackageReadmeReport: 'Rapport-Nr.',
  jobPackageReadmeCustomer: 'Kunde',
  jobPackageReadmeVehicle: 'Fahrzeug',
  jobPackageReadmePlate: 'Kennzeichen',
  jobPackageReadmeVin: 'Fahrgestell-Nr.',
  jobPackageReadmeDate: 'Datum',
  jobPackageReadmeStatus: 'Status',
  jobPackageReadmeRegion: 'Region',
  jobPackageReadmeContents: 'Inhalt',
  jobPackageReadmeNotes: 'Hinweise',
  jobPackageReadmePhotos: 'Fotos',
  jobPackageReadmeAttachments: 'Anhänge',
  jobPackageReadmeHistory: 'Aktivitätseinträge',
  jobPackageReadmeAttachmentsMissing:
    '{n} Anhang/Anhänge konnten nicht gelesen werden (Job-Ordner-Zugriff fehlt oder Datei nicht gefunden).',
  jobPackageReadmeChainValid: 'Hash-Kette geprüft',
  jobPackageReadmeChainInvalid: 'Hash-Kette ungültig ab Eintrag {id}',
  jobPackageReadmePdfFallback: 'PDF-Konvertierung fehlgeschlagen — HTML beigefügt',
  jobPackageReadmeReportFailed: 'Rapport konnte nicht generiert werden',
  jobPackageReadmeGenerated: 'Erzeugt mit Zelvano',
  subStateZugewiesen: 'zugewiesen',
  subStateInArbeit: 'in Arbeit',
  subStateOffen: 'offen',
  subStateBezahlt: 'bezahlt',
  subStateStorniert: 'storniert',
}
