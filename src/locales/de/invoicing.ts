/**
 * Holds the wording for the life of an invoice: drafting, issuing with a number, payment, credit
 * note, write-off, cancellation and replacement, together with the manual invoice form and the
 * words of its history. `de.ts` merges these strings into the common table, and callers pick them
 * by key and fill the names in braces. Some entries are whole messages, others are fragments that
 * make sense only once joined to another text. Those fragments depend on their spacing, case and
 * punctuation, so they need more care than the full sentences.
 */
export const invoicing = {
  cannotCreditDraft: 'Ein Entwurf kann nicht gutgeschrieben werden — Rechnung zuerst ausstellen.',
  cannotCreditCancelled: 'Stornierte Rechnungen können nicht gutgeschrieben werden.',
  paymentCarriedOver: 'Die Zahlung von {amount} gilt nun für die neue Rechnung.',
  paymentOfCancelled:
    'Rechnung {nummer} wurde inzwischen storniert. Bitte erfassen Sie die Zahlung bei der neuen Rechnung.',
  paymentNotCarriedOver:
    'Für {nummer} sind {amount} eingegangen. Die neue Rechnung hat eine andere Währung und rechnet die Zahlung nicht an.',
  paymentReturned: 'Zurückbezahlt',
  paymentReturnedTooMuch:
    'An diesem Tag können höchstens {amount} zurückbezahlt worden sein: Mehr war nicht eingegangen.',
  paymentReturnedSince:
    'Von dieser Zahlung wurde bei {nummer} seither etwas zurückbezahlt oder einer anderen Rechnung angerechnet. Entfernen Sie dort zuerst den Eintrag mit dem Minus.',
  paymentReturnedByCredit:
    'Die Gutschrift {nummer} steht auf «Bezahlt». Stornieren Sie sie zuerst.',
  paymentDayAhead: 'Das Zahlungsdatum liegt mehr als eine Woche in der Zukunft.',
  payInvoicesNotOpen: 'Nicht alle gewählten Rechnungen sind offen.',
  payInvoicesQuestion: '{count} Rechnungen über zusammen {amount} als heute bezahlt eintragen?',
  waitingPayment: '{amount} zurückzuzahlen oder neu zu verrechnen',
  waitingPayments: 'Guthaben',
  waitingPaymentsTooltip:
    'Für stornierte Rechnungen eingegangen: zurückzuzahlen oder neu zu verrechnen',
  paymentOfOtherPayer:
    'Für {nummer} sind {amount} eingegangen. Die neue Rechnung geht an einen anderen Zahler und rechnet die Zahlung nicht an.',
  draftBadge: 'Entwurf',
  invoiceNoJobsSelected: 'Bitte mindestens einen Auftrag auswählen.',
  invoicePrefix: 'Rechnungspräfix',
  invoiceAlreadyInvoicedJobs: 'Einige der ausgewählten Aufträge sind bereits verrechnet.',
  invoiceAnother: 'Weitere Rechnung',
  invoiceSameCustomerRequired: 'Sammelrechnung nur für Aufträge mit gleichem Kunden möglich.',
  invoiceMixedVatBlocked:
    'Diese Aufträge haben unterschiedliche Steuersätze ({saetze}) und können nicht auf einer Sammelrechnung zusammengefasst werden. Bitte separat verrechnen.',
  invoiceMixedCurrencyBlocked:
    'Diese Aufträge werden in unterschiedlichen Währungen verrechnet ({waehrungen}) und können nicht auf einer Sammelrechnung zusammengefasst werden. Bitte separat verrechnen.',
  invoiceNumberAdvancedToast: 'Rechnungsnummer {number} vergeben.',
  invoiceRecalcWarning: 'Achtung: Verknüpfte Rechnung',
  invoiceRecalcWarningSuffix: 'wurde bereits zugestellt.',
  invoiceRecalcBlockedCredited:
    'Verknüpfte Rechnung {number} wurde NICHT automatisch aktualisiert: Sie ist gutgeschrieben. Bitte Rechnung stornieren und neu erstellen.',
  invoiceRecalcBlockedSplitSub:
    'Verknüpfte Rechnung {number} wurde NICHT automatisch aktualisiert: Versicherungs-Split- und Sub-Rechnungen können nicht neu berechnet werden. Bitte Rechnung stornieren und neu erstellen.',
  vatStatusTitle: 'Mit oder ohne MwSt?',
  vatStatusNowMessage:
    'Auf {nummer} über {betrag} steht keine MwSt. Heute berechnen Sie MwSt. Was soll jetzt gelten?',
  vatStatusPastMessage:
    '{nummer} über {betrag} ist mit MwSt. Heute berechnen Sie keine mehr. Was soll jetzt gelten?',
  vatStatusWithout: 'Ohne MwSt',
  vatStatusWith: 'Mit MwSt',
  invoiceDraftExistsTitle: 'Rechnung existiert bereits',
  invoiceDraftExistsMessage:
    'Für diesen Auftrag existiert bereits eine Rechnung ({number}). Trotzdem eine weitere erstellen?',
  invoiceRecalcBlockedRentalVatFlip:
    'Verknüpfte Rechnung {number} wurde NICHT automatisch aktualisiert: Der MwSt-Status hat sich geändert und die Rechnung enthält eine Mietvertrag-Position mit fixierter MwSt. Bitte Rechnung stornieren und neu erstellen.',
  issueSuccessToast: 'Rechnung {number} ausgestellt.',
  issueFailedToast: 'Ausstellen fehlgeschlagen — bitte erneut versuchen.',
  issueOfflineWarn:
    'Rechnungsnummer ohne Verbindung vergeben — bei Nutzung mehrerer Geräte am besten verbunden ausstellen.',
  issueNoVaultWarn:
    'Rechnungsnummer vergeben — es ist kein Arbeitsordner eingerichtet. Ordner unter Einstellungen → Speicher wählen und «Ausstellen» erneut klicken, um abzuschliessen.',
  issueVerifyFailedToast:
    'Ausstellen unvollständig — Nummernprüfung fehlgeschlagen. Bitte erneut versuchen.',
  issueStaleVaultWarn:
    'Hinweis: Die Synchronisation war länger inaktiv — Rechnungsnummern sind am sichersten bei aktiver Verbindung.',
  issueBlockedQuittung:
    'Für diesen Auftrag existiert bereits eine Quittung — Rechnung kann nicht ausgestellt werden.',
  issueAlreadyInvoicedTitle: 'Auftrag bereits verrechnet',
  issueAlreadyInvoicedMessage:
    'Der Auftrag {report} ist bereits mit Rechnung {number} verrechnet. Trotzdem ausstellen?',
  jobTransferBlockInsuranceOnJob:
    'Für übergebene oder geteilte Aufträge ist die Direkt-Versicherung nicht verfügbar.',
  pdfDefaultCompanyIntroText:
    'Sehr geehrte Damen und Herren\nBesten Dank für Ihren Auftrag. Wir erlauben uns, Ihnen die erbrachte Leistung in Rechnung zu stellen.',
  pdfManualInvoiceIntroText: 'Sehr geehrte Damen und Herren\nBesten Dank für Ihren Auftrag.',
  pdfDefaultClosingText:
    'Wir bitten Sie, die Rechnung innerhalb von {Zahlungsfrist} Tagen zu begleichen. Für Rückfragen stehen wir Ihnen jederzeit gerne zur Verfügung.\n\nFreundliche Grüsse',
  pdfSubDeviationNotice: 'Hinweis: Fertigmeldung an den Auftraggeber gesendet am {datum}.',
  pdfSubDeviationNoticeModified:
    'Hinweis: Abweichung mit Änderungen an den Auftraggeber gesendet am {datum}.',
  renumberSentBlocked:
    'Bereits zugestellte Dokumente werden nicht umnummeriert — bitte stornieren und ersetzen (Rechnungsberichtigung).',
  subBatchMixedAuftraggeber:
    'Sammelrechnung nicht möglich: Die gewählten Sub-Aufträge stammen von verschiedenen Auftraggebern.',
  subBatchMixedCurrency:
    'Sammelrechnung nicht möglich: Die gewählten Sub-Aufträge haben unterschiedliche Währungen.',
  subBatchMixedSelection:
    'Sammelrechnung nicht möglich: Sub-Aufträge und eigene Rapporte können nicht gemischt werden.',
  wirdGespeichert: 'Speichert...',
  zugferdRowExportInactive:
    'Für diese Rechnungsart ist kein ZUGFeRD-XML verfügbar. Sub-Rechnungen und Versicherungs-Teilrechnungen enthalten abweichende Parteien und können keine gültige EN 16931-Rechnung erzeugen.',
  zugferdValidationTitle: 'ZUGFeRD-Export — fehlende Angaben',
  gapFillTitle: 'Freie Rechnungsnummer verfügbar',
  gapFillBody:
    'Durch das Löschen einer nicht versendeten Rechnung am {date} ist die Nummer {freed} frei geworden. Sie können die Lücke in der Nummernfolge schliessen oder mit der nächsten Nummer fortfahren.',
  gapFillBodyStructural:
    'Die Nummer {freed} fehlt in Ihrer Rechnungsnummern-Folge (Lücke). Sie können sie für diese Rechnung verwenden. Achtung: Falls diese Nummer früher bereits an einen Kunden vergeben wurde, kann eine doppelte Rechnungsnummer entstehen.',
  gapFillUseFreed: 'Lücke schliessen — {number} verwenden',
  gapFillUseFreedHint: 'Empfohlen: Die Rechnungsnummern bleiben lückenlos.',
  gapFillUseNext: 'Nächste Nummer verwenden — {number}',
  gapFillUseNextHint: 'Die Nummer {freed} bleibt vorerst frei und wird später erneut angeboten.',
  gapFillNeverAgain: 'Diese Nummer nicht mehr anbieten',
  gapFillFallbackToast:
    'Die freie Nummer {freed} war nicht mehr verfügbar — Rechnung wurde als {number} ausgestellt.',
  insuranceRentalIneligibleAbort:
    'Der Mietvertrag ist nicht mehr verrechenbar. Bitte Auswahl im Versicherungs-Dialog prüfen.',
  insuranceRentalIssueBlocked:
    'Der Mietvertrag {nummer} ist bereits verrechnet. Bitte zuerst die bestehende Rechnung stornieren.',
  insuranceRentalAlreadyLinkedElsewhere:
    'Der Mietvertrag {nummer} ist bereits mit Rechnung {andere} verknüpft — Rechnung {eigene} wurde ohne Verknüpfung ausgestellt. Bitte prüfen.',
  quittungRentalAutoBillSkippedLine:
    'Mietvertrag {nummer} wird nicht automatisch verrechnet: {grund}.',
  quittungRentalSkipReasonVatExempt: 'der Auftrag ist von der MwSt befreit',
  quittungRentalSkipReasonCurrency: 'abweichende Währung',
  quittungRentalSkipReasonVatRate: 'abweichender MwSt-Satz',
  quittungRentalSkipReasonAlreadyInvoiced: 'bereits verrechnet',
  quittungRentalSkipReasonBilledByReceipt: 'bereits per Quittung abgerechnet',
  quittungRentalSkipReasonDraftPending: 'ein Rechnungsentwurf ist vorhanden',
  rentalAutoBilledToastSuffix:
    ' · Ersatzwagen (Mietvertrag {nummer}, {betrag}) mitverrechnet. Falls unerwünscht: Rechnung stornieren (ohne Ersatz), Zahlungsart anpassen, neu erstellen.',
  rentalAutoBillExtraHint: ' {count} weitere Mietverträge bitte separat verrechnen.',
  rentalAutoBillOpenEndedWarning:
    'Mietvertrag {nummer} ist noch offen (kein Enddatum) und wurde NICHT mitverrechnet. Bitte Vertrag abschliessen und separat verrechnen.',
  rentalAutoBillBatchHint:
    'Sammelrechnungen verrechnen keine Mietverträge automatisch — {count} Mietvertrag/Mietverträge bitte separat verrechnen.',
  rentalAutoBillParkSurchargeSkipped:
    'Mietvertrag {nummer} wurde NICHT mitverrechnet: Der Rapport enthält bereits einen Ersatzwagen-Zuschlag (Doppelverrechnung). Bitte separat verrechnen.',
  rentalAutoBillDroppedIneligible:
    'Mietvertrag {nummer} wurde NICHT mitverrechnet: {grund}. Bitte separat verrechnen.',
  rentalAutoAddedIssueBlocked:
    'Mietvertrag {nummer} wurde inzwischen anderweitig verrechnet. Diesen Entwurf löschen und die Rechnung neu erstellen — der Ersatzwagen wird dann nicht mehr mitverrechnet.',
  abbrechen: 'Abbrechen',
  cancellationReasonPlaceholder: 'z.B. Fehlerhafte Positionen, falscher Kunde, Doppelerfassung...',
  confirmCancellation: 'Stornieren',
  dokumentStornieren: 'Dokument stornieren',
  ersatzrechnungErstellen: 'Ersatzrechnung erstellen',
  gutschriftStornieren: 'Gutschrift stornieren',
  gutschriftFuer: 'Gutschrift für Rechnung {nummer} erstellen?',
  gutschriftBetragUngueltig: 'Bitte gültigen Betrag eingeben.',
  gutschriftBetragMax: 'Maximalbetrag: {max}',
  gutschriftBetragMax2: 'max.',
  creditReasonPlaceholder: 'z.B. Rechnungskorrektur, Kundenreklamation, Leistung nicht erbracht...',
  gutschriftGrund: 'Grund der Gutschrift',
  gutschriftGrundPflicht: 'Bitte Grund angeben.',
  creditReasonTold: 'Der Kunde bekommt diesen Text zu lesen.',
  quittungStornieren: 'Quittung stornieren',
  rechnungStornieren: 'Rechnung stornieren',
  rentalStornieren: 'Mietvertrag stornieren',
  replacementInvoiceHint:
    'Eine neue Rechnung mit den gleichen Positionen wird erstellt und kann bearbeitet werden.',
  stornoBestaetigung:
    'Rechnung {nummer} wirklich stornieren? Diese Aktion kann nicht rückgängig gemacht werden.',
  stornoBestaetigungGutschrift:
    'Gutschrift {nummer} wirklich stornieren? Diese Aktion kann nicht rückgängig gemacht werden.',
  stornoMitGutschrift:
    'Die Gutschrift über {betrag} wird mit storniert. Die neue Rechnung verlangt wieder den ganzen Betrag.',
  stornoBestaetigungDokument:
    'Dokument {nummer} wirklich stornieren? Das Dokument bleibt erhalten und kann über das ⋮-Menü wiederhergestellt werden.',
  stornoBestaetigungQuittung:
    'Quittung {nummer} wirklich stornieren? Der Rapport wird auf «Erledigt» zurückgesetzt.',
  stornoBestaetigungRental:
    'Mietvertrag {nummer} wirklich stornieren? Der Vertrag bleibt zur Nachvollziehbarkeit erhalten.',
  stornogrundPflicht: 'Bitte geben Sie einen Stornogrund an.',
  teilgutschrift: 'Teilgutschrift',
  teilgutschriftZeile: 'Teilgutschrift',
  teilstornoZeile: 'Teilstorno',
  billingEmail: 'Rechnungs-E-Mail',
  calendarTooltip: 'Kalender',
  customerAbnNumber: 'Kunden-ABN-Nummer',
  datePlaceholder: 'TT.MM.JJJJ',
  emailPlatzhalterHint: 'Verfügbare Platzhalter',
  manualInvoiceTitle: 'Manuelle Rechnung erstellen',
  manualInvoiceNumberPreview: 'Nr. {nummer}',
  manualInvoiceCustomerFromBook: 'Aus Adressbuch',
  manualInvoiceLineItems: 'Positionen',
  manualInvoiceAddRow: 'Zeile hinzufügen',
  manualInvoiceRemoveRow: 'Zeile entfernen',
  manualInvoiceColDatum: 'Datum',
  manualInvoiceColBeschreibung: 'Beschreibung',
  manualInvoiceColMenge: 'Menge',
  manualInvoiceColPreis: 'Einzelpreis',
  manualInvoiceColTotal: 'Total',
  manualInvoicePlaceholderDescription: 'z.B. Werkzeug, Dienstleistung…',
  manualInvoiceCurrency: 'Währung',
  manualInvoiceIntroText: 'Einleitungstext',
  manualInvoiceClosingText: 'Schlusstext',
  manualInvoicePlaceholderInsert: 'Platzhalter einfügen',
  manualInvoiceDamageTypeLabel: 'Typ',
  manualInvoiceDamageTypeHint:
    'Kennzeichnet die Rechnung als Hagel- oder Parkschaden (Badge + Typ-Filter). Erscheint auf dem PDF nur, wenn unter Dokumente «Schadensart anzeigen» aktiviert ist.',
  manualInvoiceSubmit: 'Rechnung erstellen',
  manualInvoiceReverseChargeHint:
    'Reverse Charge: keine MwSt wird berechnet (EU B2B mit gültiger USt-IdNr.).',
  manualInvoiceReverseChargeTip:
    'Tipp: Für Reverse Charge (keine MwSt) muss die USt-IdNr. des EU-Geschäftskunden angegeben werden.',
  manualInvoiceCustomerName: 'Vor- und Nachname',
  manualInvoiceOutOfScopeHint:
    'Nicht steuerbare sonstige Leistung (§3a Abs. 2 UStG): keine USt wird berechnet (Export an Geschäftskunden ausserhalb der EU).',
  manualInvoiceEditTitle: 'Manuelle Rechnung bearbeiten',
  manualInvoiceUpdate: 'Änderungen speichern',
  manualInvoiceErrorNoCustomer: 'Kunde erforderlich (Firma oder Name).',
  manualInvoiceErrorNoLines:
    'Mindestens eine Zeile mit Beschreibung und positivem Betrag erforderlich.',
  manualInvoiceErrorNegative:
    'Das Total liegt unter null. Was der Kunde zurückbekommt, gehört in eine Gutschrift.',
  replaceOtherVersionTitle: 'Andere Version ersetzen?',
  replaceOtherVersionAction: 'Meine Version speichern',
  replaceOtherInvoiceQuestion:
    'Ein anderes Gerät oder Fenster hat diese Rechnung inzwischen geändert. Soll Ihre Version gelten? Die andere bleibt im Verlauf erhalten.',
  manualInvoiceErrorCreate: 'Fehler beim Erstellen der manuellen Rechnung',
  manualInvoiceAuditLabel: 'Manuelle Rechnung',
  manualInvoiceOutOfScopeHintGeneric:
    'Nicht steuerbare sonstige Leistung: keine USt wird berechnet (Export an Geschäftskunden ausserhalb der EU).',
  manualInvoiceOnlyManualEditable: 'Nur manuelle Rechnungen können so bearbeitet werden.',
  manualInvoiceEditLocked: 'Rechnung wurde bereits versendet — Bearbeitung nicht möglich.',
  mwstExkl: 'exkl.',
  noResults: 'Keine Kunden gefunden',
  phRechnungNr: 'Rechnungsnummer',
  phKunde: 'Kundenname',
  phDatum: 'Aktuelles Datum',
  phBetrag: 'Betrag',
  phFirmaName: 'Firmenname',
  phZahlungsfrist: 'Zahlungsfrist (Tage)',
  rechnungsdatum: 'Rechnungsdatum',
  invoiceDamageTypeHagel: 'Hagelschaden',
  invoiceDamageTypePark: 'Parkschaden',
  invoiceCategoryLabel: 'Kategorie',
  invoiceCategoryPlaceholder: 'z. B. Ersatzwagen, Aufbereitung …',
  invoiceCategoryRenameConfirm:
    'Kategorie «{old}» in «{new}» umbenennen? {count} Rechnung(en) werden angepasst.',
  invoiceCategoryRenameMergeConfirm:
    '«{new}» existiert bereits — die Kategorien werden zusammengeführt. {count} Rechnung(en) werden angepasst.',
  invoiceCategoryChangeTitle: 'Kategorie ändern',
  invoiceCategoryChangeHint:
    'Nur das Badge in der Rechnungsliste — erscheint nicht auf dem PDF und nicht in der Auswertung.',
  invoiceCategoryChangeClear: 'Kategorie entfernen',
  invoiceTypeMix: 'Mix',
  invoiceTypeManual: 'Manuell',
  invoiceCategoryGroupLabel: 'Kategorien',
  manualChfNoteLabel: 'Notiz (optional)',
  manualChfNotePlaceholder: 'z.B. Bankauszug 12.03.2026, Kurs 0.94',
  manualChfClear: 'Eintrag entfernen',
  paymentReceivedTitle: 'Zahlungseingang erfassen',
  paymentReceivedIntro:
    'Tatsächlich erhaltenen Betrag erfassen. Bei Versicherungsrechnungen: Betrag gemäss Versicherungsabrechnung.',
  paymentAmountLabel: 'Erhaltener Betrag',
  paymentDateLabel: 'Zahlungsdatum',
  paymentNoteLabel: 'Notiz (optional)',
  paymentNotePlaceholder: 'z.B. Kürzung Versicherung: Lackierung nicht anerkannt',
  paymentNoDifference: 'Kein Unterschied — voller Betrag erhalten',
  paymentClear: 'Eintrag entfernen',
  writeOffTitle: 'Restbetrag abschreiben',
  writeOffIntro:
    'Schliessen Sie den offenen Restbetrag ab — z. B. eine akzeptierte Versicherungskürzung oder einen uneinbringlichen Betrag. Der Rechnungsbetrag bleibt unverändert.',
  writeOffAmountLabel: 'Abzuschreibender Betrag',
  writeOffAmountExceedsHint: 'Der Betrag darf den offenen Restbetrag nicht übersteigen.',
  writeOffReasonLabel: 'Grund',
  writeOffReasonAssessment: 'Akzeptierte Kürzung (Gutachten)',
  writeOffReasonRateCap: 'Stundensatz-Deckelung',
  writeOffReasonBetterment: 'Abzug neu für alt',
  writeOffReasonGoodwill: 'Kulanz',
  writeOffReasonUncollectible: 'Uneinbringlich (Debitorenverlust)',
  writeOffTreatmentLabel: 'Verbuchung',
  writeOffTreatmentCredit: 'Gutschrift',
  writeOffTreatmentExpense: 'Abschreibung / Debitorenverlust',
  writeOffVatNoteCredit: 'Reduziert die Rechnung inkl. {tax}.',
  writeOffVatNoteExpense: 'Als Aufwand verbucht; {tax} wird nicht zurückgefordert.',
  writeOffReversed: 'Abschreibung rückgängig gemacht',
  auditInvoiceCategoryChanged: 'Kategorie geändert',
  auditInvoiceDamageTypeChanged: 'Typ geändert',
  auditPaymentRecorded: 'Zahlungseingang',
  auditPaymentCleared: 'Zahlungseingang entfernt',
  auditCreated: 'erstellt',
  auditEdited: 'bearbeitet',
  auditContextInvoiced: 'verrechnet',
  auditReplacementCreated: 'Ersatzrechnung erstellt',
  auditReplacesFor: 'für',
  auditReplacesStorniert: 'storniert',
  auditManualLocalAmountRemoved: '{currency}-Eintrag entfernt',
  auditManualLocalAmount: 'Manueller {currency}-Eintrag',
  auditJobs: 'Aufträge',
  auditCredited: 'gutgeschrieben',
  auditCreditNote: 'Gutschrift',
  auditSplitInvoice: 'Split-Rechnung',
  auditInsuranceInvoice: 'Versicherungsrechnung',
  auditInsurance: 'Versicherung',
  auditCustomer: 'Kunde',
  auditSubInvoice: 'Sub-Rechnung',
  auditInvoiceNotFound: 'Rechnung nicht gefunden.',
  auditSplitInvoiceError: 'Fehler beim Erstellen der Split-Rechnung',
  auditSubInvoiceError: 'Fehler beim Erstellen der Sub-Rechnung',
  auditSubAgreedPercentSet: 'Vereinbarter Anteil erfasst',
  auditShortfallWrittenOff: 'Restbetrag abgeschrieben',
  auditIssued: 'ausgestellt',
  auditMietvertragAutoBilled: 'Mietvertrag automatisch mitverrechnet',
  auditMietvertragAutoBillSkipped: 'Mietvertrag nicht automatisch mitverrechnet',
  duplicateRenumberedAudit: 'Duplikat umnummeriert',
  saving: '...',
  keineKundenGefunden: 'Keine Kunden gefunden',
  invoiceChangedSince:
    'Die Rechnung wurde inzwischen geändert. Bitte sehen Sie sie sich noch einmal an.',
  invoiceMissingData: 'Auf der Rechnung fehlt noch:',
  invoiceJobCancelled: '{nummer} ist storniert. Zum Verrechnen bitte zuerst wiederherstellen.',
  remindCustomer: 'Erinnern',
  creditedInvoiceKeepsJob:
    'Die Rechnung ist gutgeschrieben. Erst wenn sie storniert ist, lässt sich der Auftrag neu verrechnen.',
  invoiceDeleteCredited:
    'Zu dieser Rechnung gehört die Gutschrift {number}. Bitte stornieren Sie zuerst die Gutschrift.',
  auditJob: 'Auftrag',
  invoiceTableDeducted: 'Abzüge',
  invoiceTableDeductedTooltip: 'Gutschriften und Abschreibungen',
  linkedInvoiceStays:
    'Rechnung {nummer} ist gutgeschrieben oder aufgeteilt und bleibt, wie sie ist, auch wenn sich der Betrag des Auftrags ändert.',
  invoiceChangedAfterSend: 'Rechnung {number} ist angepasst. Der Kunde hat noch die frühere.',
  principalBillStays:
    'Rechnung {nummer} an den Auftraggeber bleibt, wie sie ist, bis Sie sie unter «Sub-Auftrag» ersetzen.',
}
