/*
 * Holds the German wording for the business settings: tax rates, bank details, document numbering,
 * invoice texts, exports and the notes on what a changed setting affects. Everything is a literal
 * except firstRunChooseLanguage, which copies the de entry of CHOOSE_LANGUAGE once while the
 * module loads, so that prompt has to be edited in its own module. Quoted keys such as
 * 'settings.nav.team' are single property names containing dots, not nested objects, so a lookup
 * must use the whole string. The 'settings.words.*' values are comma-separated lists of
 * alternative terms rather than sentences, so the commas need to stay between terms.
 */
import { CHOOSE_LANGUAGE } from '../chooseLanguage'
/**
 * Some tokens occur twice in one text, so a caller has to replace every occurrence: with {satz} =
 * 8.1, vatRateJobsText must show 8.1 % in both its first and last sentence, and
 * vatNumberMissingWarning repeats {taxLabel} the same way. {Kennzeichen} in
 * invoiceRowDetailFallbackNote is different: the sentence explains that token to the user, so it
 * has to reach the screen with its braces. Limits quoted in hints, such as 4 to 7 digits from
 * 1001, 100 px or 0 = sofort, are only text; changing one here alters no check or default, so
 * wording and logic must be changed together.
 */
export const settingsBusiness = {
  vatRateJobsTitle: 'Aufträge mit anderem Steuersatz',
  vatRateJobsText:
    'Neue Aufträge werden mit {satz} % gerechnet. Diese hier haben einen anderen Satz und sind noch nicht verrechnet. Die angekreuzten erhalten {satz} % und damit einen neuen Gesamtbetrag.',
  vatRateJobsOpen: 'Noch nicht ausgeführt',
  vatRateJobsDone: 'Ausgeführt oder mit Reparaturdatum',
  vatRateJobsApply: 'Satz übernehmen',
  vatRateJobsNone: 'Alle Aufträge, die noch nicht verrechnet sind, haben diesen Satz.',
  vatRateJobsButton: 'Aufträge mit anderem Satz',
  'settings.nav.betrieb': 'Betrieb',
  'settings.nav.finanzen': 'Finanzen',
  'settings.nav.dokumente': 'Dokumente',
  'settings.nav.email': 'E-Mail',
  'settings.nav.team': 'Team',
  'settings.nav.anwendung': 'Anwendung',
  'settings.nav.speicher': 'Speicher',
  'settings.nav.support': 'Support',
  'settings.nav.hagelschaden': 'Hagelschaden',
  'settings.nav.parkschaden': 'Parkschaden',
  'settings.nav.mietfahrzeug': 'Mietfahrzeug',
  languageQuickTitle: 'Sprache',
  languageQuickApp: 'App',
  languageQuickDocs: 'PDF & E-Mail',
  firstRunChooseLanguage: CHOOSE_LANGUAGE.de,
  docLangAuto: 'Wie App-Sprache',
  docLangHint:
    'PDFs und E-Mails an Kunden werden in dieser Sprache geschrieben. Die App selbst bleibt in Ihrer eingestellten Sprache.',
  'settings.nav.language': 'Sprache',
  ansatzBvatLabel: 'AW-Ansatz (€/Std)',
  ansatzBvatHint: 'Für die deutsche AW-Liste. Leer = Ausbeul-Ansatz oben verwenden.',
  ansatzParkschadenHint: 'Stundenansatz für Parkschaden-Rapporte. Leer = Standardansatz verwenden.',
  ansatzParkschadenAuHint:
    'Nur für Parkschaden-Rapporte. Leer = Standardansatz verwenden. Arbeit wird in Units angezeigt (1 Unit = 6 Minuten).',
  ansatzAtHint: 'Empfohlener Ansatz: 160–190 EUR/Std',
  ansatzLabelEu: 'Ausbeul-Ansatz VFFS/Zürich (EUR/Std)',
  logoErsetzen: 'Logo ersetzen',
  logoFileHint: 'JPG, JPEG oder PNG — maximale Höhe wird unten eingestellt',
  logoMaxHeightLabel: 'Max. Logo-Höhe (px)',
  logoMaxHeightHint: 'Gilt für alle PDF-Dokumente (Standard: 100 px)',
  uploadLogo: 'Logo hochladen',
  removeLogo: 'Logo entfernen',
  certImageTitle: 'Prüfsiegel / Zertifikat / Werbung',
  certImageUpload: 'Bild hochladen',
  certImageReplace: 'Bild ersetzen',
  certImageRemove: 'Bild entfernen',
  certImageFileHint: 'JPG oder PNG — erscheint unten rechts auf Rechnungen',
  certImageSizeLabel: 'Grösse auf der Rechnung',
  certImageSizeHint: 'Maximale Höhe in Pixel (Standard: 100 px)',
  certImageUploadError:
    'Bild konnte nicht gelesen werden — bitte eine gültige JPG- oder PNG-Datei wählen.',
  unternehmensdaten: 'Unternehmensdaten',
  persoenlicheAngaben: 'Persönliche Angaben',
  kontakt: 'Kontakt',
  allgemeineAngaben: 'Allgemeine Angaben',
  inhaberPlaceholder: 'Name des Inhabers',
  stateLabel: 'Bundesstaat',
  invoicePreview: 'Rechnung Vorschau',
  mehrereBetriebeTitle: 'Mehrere Betriebe',
  mehrereBetriebeDescription:
    'Führen Sie auf diesem Computer mehrere Betriebe — jeder mit eigenen Daten und Dokumenten.',
  mehrereBetriebeDifferentFolderWarning:
    'Wichtig: Wählen Sie für jeden Betrieb einen EIGENEN Arbeitsordner. Teilen sich zwei Betriebe denselben Ordner, kollidieren Rapport-Nummern und der Kundenindex.',
  mehrereBetriebeOpen: 'Öffnen',
  mehrereBetriebeRemove: 'Trennen',
  mehrereBetriebeRemoveConfirm:
    'Verknüpfung zu «{label}» trennen? Nur die Verknüpfungen auf dem Desktop und im Startmenü werden entfernt. Die Daten des Betriebs bleiben vollständig erhalten.',
  mehrereBetriebeErrGeneric:
    'Der Betrieb konnte nicht eingerichtet werden. Bitte versuchen Sie es erneut.',
  accountNameLabel: 'Kontoname',
  accountNamePlaceholder: 'Name des Kontoinhabers',
  accountNumberLabel: 'Kontonummer',
  datevExport: 'DATEV Export',
  datevExportHint: 'Konfiguration für DATEV Buchungsstapel-Export',
  datevExportButton: 'CSV exportieren',
  datevExportSuccess: 'Buchungen exportiert',
  datevExportEmpty: 'Keine exportierbaren Rechnungen gefunden.',
  datevExportSuccessOne: 'Buchung exportiert',
  datevAdviserInvalid:
    'Die Berater-Nr. hat 4 bis 7 Ziffern, ab 1001. Ihr Steuerberater nennt sie Ihnen.',
  datevClientInvalid: 'Die Mandanten-Nr. hat 1 bis 5 Ziffern. Ihr Steuerberater nennt sie Ihnen.',
  datevRevenueInvalid: 'Ein Erlöskonto hat 4 bis 8 Ziffern.',
  datevReceivablesInvalid:
    'Das Forderungskonto hat so viele Ziffern wie das Erlöskonto oder eine mehr.',
  datevReplaces:
    'Jede Datei enthält alle Buchungen ihres Jahres und ersetzt frühere Dateien dieses Jahres.',
  datevLeftOut: 'Nicht in der Datei, da nicht in Euro oder ohne Datum',
  datevUnsent:
    'Noch nicht zugestellt und darum nicht in der Datei; in der Übersicht der Umsatzsteuer stehen sie schon',
  datevCancelled:
    'Storniert und darum nicht in der Datei, waren aber zugestellt oder bezahlt. Hat Ihr Steuerberater sie schon gebucht, muss er die Buchung zurücknehmen',
  qrSlipEnabledLabel: 'QR-Zahlteil auf Rechnungen',
  qrSlipEnabledHint:
    'Fügt am Ende jeder CHF- oder EUR-Rechnung eine Seite mit dem Schweizer QR-Zahlteil hinzu.',
  qrSlipIbanNotChWarning:
    'Eine hinterlegte IBAN ist keine Schweizer oder Liechtensteiner IBAN (CH/LI). Eigene Rechnungen, deren Zahlteil über diese IBAN laufen würde, werden ohne QR-Zahlteil erstellt — QR-Rechnungen erfordern eine CH- oder LI-IBAN.',
  qrSlipAddressIncompleteWarning:
    'PLZ oder Ort fehlen in Ihren Betriebsangaben. Ohne vollständige Adresse wird kein QR-Zahlteil angehängt (Pflichtfelder der QR-Rechnung).',
  qrIbanLabel: 'QR-IBAN (optional)',
  qrIbanHint:
    'Falls vorhanden: QR-IBAN Ihrer Bank. Damit wird eine strukturierte QR-Referenz (QRR) erzeugt. Leer = normaler IBAN mit Rechnungsnummer als Mitteilung.',
  qrIbanPlaceholder: 'CH44 3199 9123 0008 8901 2',
  qrCreditorNameLabel: 'Kontoinhaber (QR, optional)',
  qrCreditorNamePlaceholder: 'Name gemäss Bankkonto',
  qrCreditorNameHint:
    'Nur ausfüllen, wenn das QR-Konto auf einen anderen Namen als Ihre Firma lautet. Auf der Rechnung steht weiterhin der Firmenname.',
  zugferdSectionTitle: 'ZUGFeRD / Factur-X',
  zugferdSectionHint:
    'Strukturierte E-Rechnungen (XML) für deutsche Geschäftskunden gemäss EN 16931.',
  zugferdEnabledLabel: 'ZUGFeRD-Export aktivieren',
  zugferdEnabledHint:
    'Wenn aktiv, werden deutsche Rechnungen mit eingebetteten XML-Daten erzeugt. Pro Kunde lässt sich das Verhalten überschreiben.',
  zugferdProfileLabel: 'Profil',
  zugferdProfileHint:
    'Erste Version: nur EN 16931 für B2B. XRechnung (öffentliche Auftraggeber) folgt später.',
  steuerlicheAngaben: 'Steuerliche Angaben',
  bankverbindung: 'Bankverbindung',
  mwstPflichtigLabel: 'MwSt pflichtig?',
  mwstPflichtigLabelAu: 'registered?',
  vatRateAu: 'GST Rate',
  nein: 'Nein',
  bsbLabel: 'BSB',
  bsbHint: '6-stellige Bank State Branch Nr.',
  vatNumberMissingWarning:
    '{taxLabel}-pflichtig ist auf «Ja» gesetzt, aber es ist keine {taxLabel}-Nummer hinterlegt. Ausgewiesene Steuer ohne Registrierung ist geschuldet — Nummer eintragen oder auf «Nein» stellen.',
  exportCenter: 'Export-Center',
  exportPanelDesc: 'Rechnungsdaten für die Buchhaltung exportieren',
  reminderIntervalDaysLabel: 'Mahnintervall (Tage)',
  reminderIntervalDaysHint:
    'Abstand bis zur nächsten Mahnstufe nach einer gesendeten Zahlungserinnerung oder Mahnung',
  unbilledThresholdDaysLabel: 'Nicht verrechnete Aufträge — Hinweis nach (Tagen)',
  unbilledThresholdDaysHint:
    'Fertige Aufträge ohne Rechnung oder Quittung werden nach dieser Anzahl Tagen auf dem Dashboard und in der Liste markiert. 0 = sofort.',
  defaultLabel: 'Standard',
  egNumber: 'z.B. 1001',
  numberingSettings: 'Nummerierungseinstellungen',
  numberingGroupKvHagel: 'Kostenvoranschlag (Hagel)',
  numberingGroupKvPark: 'Kostenvoranschlag (Parkschaden)',
  numberingGroupQuittung: 'Quittung',
  numberingGroupRechnung: 'Rechnung',
  numberingGroupGutschrift: 'Gutschrift',
  numberingGroupAbtretung: 'Abtretung',
  numberingGroupRapportHagel: 'Hagelschadenrapport',
  numberingGroupRapportPark: 'Parkschadenrapport',
  numberingGroupRapportHagelAu: 'Hail Job',
  numberingGroupRapportParkAu: 'Park Job',
  reportForceSetTitle: 'Nächste Nummer übernehmen?',
  reportForceSetBody:
    'Diese Nummer wird als verbindliche nächste Nummer auf allen synchronisierten Geräten übernommen.',
  reportForceSetBelowMaxBody:
    'Achtung: Es bestehen bereits Dokumente bis {max}. Vergebene Nummern werden nie erneut verwendet — neue Dokumente beginnen bei der nächsthöheren freien Nummer. Trotzdem übernehmen?',
  reportForceSetDone: 'Die nächste Nummer wird auf alle Geräte übernommen.',
  invoiceForceSetTitle: 'Rechnungsnummer übernehmen?',
  invoiceForceSetBody:
    'Diese Nummer wird als verbindliche nächste Rechnungsnummer auf allen synchronisierten Geräten übernommen.',
  invoiceForceSetBelowMaxBody:
    'Achtung: Es bestehen bereits Rechnungen bis {max}. Bereits vergebene Nummern können nicht wiederverwendet werden — die nächste Nummer bleibt mindestens eine höher als die höchste vergebene. Stornieren/löschen Sie zuerst die betroffenen Rechnungen, falls Sie tiefer möchten. Trotzdem übernehmen?',
  invoiceForceSetDone: 'Rechnungsnummer wird auf alle Geräte übernommen.',
  naechsteGutschriftNr: 'Nächste Gutschrift-Nr.',
  naechsteNr: 'Nächste Nr.',
  naechsteRechnungsnummer: 'Nächste Rechnungsnummer',
  naechsteAbtretungNr: 'Nächste Abtretungs-Nr.',
  invoiceNumberFormatHint: 'Mit führenden Nullen (z.B. 004 → 005, 006…) oder ohne (4 → 5, 6…)',
  invoiceDbMaxHint: 'Höchste vergebene Nr.',
  offerExistingInvoiceGapsLabel: 'Bestehende Nummernlücken anbieten',
  offerExistingInvoiceGapsHint:
    'Bietet beim Erstellen einer Rechnung fehlende Nummern aus der jüngeren Nummernfolge zur Wiederverwendung an – mit Warnung, da eine bereits versendete Nummer doppelt vergeben werden könnte.',
  praefixLabel: 'Präfix',
  uebernehmen: 'Übernehmen',
  filenameTemplateTitle: 'Dateinamen-Vorlage',
  filenameTemplateScope:
    'Gilt für die PDFs im Arbeitsordner. Was Sie herunterladen oder per E-Mail senden, behält seinen festen Namen.',
  filenameTemplateHint: 'Platzhalter für Dateinamen:',
  filenameTemplateRapportLabel: 'Rapporte / KVA / Quittungen',
  filenameTemplateInvoiceLabel: 'Rechnungen',
  filenameKennzeichenFallback:
    'Kennzeichen: Wenn kein Nummernschild vorhanden, werden die letzten 6 Zeichen der Chassis-Nr. verwendet.',
  invoiceRowDetailTemplateTitle: 'Zusätzliche Rechnungszeilen-Details',
  invoiceRowDetailEnabledLabel: 'Detailzeile auf Rechnungen anzeigen',
  invoiceRowDetailEnabledHint:
    'Bei neuen Installationen standardmässig aktiv. Wenn aktiviert, erscheint die Zeile auf neu erstellten Rechnungs-PDFs.',
  invoiceRowDetailTemplateLabel: 'Vorlage für die Detailzeile',
  invoiceRowDetailTemplateHint:
    'Optionale kleine Detailzeile unter dem Fahrzeugnamen jeder Rechnungszeile.',
  invoiceRowDetailPreviewLabel: 'Vorschau:',
  invoiceRowDetailFallbackNote:
    'Leere Felder werden samt Beschriftung und Trennzeichen automatisch weggelassen. {Kennzeichen} zeigt das Kennzeichen — fehlt eines, die letzten 6 Stellen der Fahrgestellnummer (VIN).',
  invoiceRowDetailPlaceholdersLabel: 'Platzhalter:',
  invoiceShowDamageTypeLabel: 'Schadensart auf Rechnung anzeigen',
  invoiceShowDamageTypeHint:
    'Zeigt unter der KST die Schadensart (Hagelschaden, Parkschaden oder beides) an.',
  invoiceShowDiscountLabel: 'Kundenrabatt auf Rechnung anzeigen',
  invoiceShowDiscountHint:
    'Zeigt unter jeder Rechnungszeile «Brutto» und den gewährten Kundenrabatt — rein informativ: verrechneter Betrag, Totale, MwSt und QR-Zahlteil bleiben unverändert. Auf Versicherungsrechnungen und Sub-Rechnungen wird nichts davon gezeigt; vor Ende Juli 2026 erstellte Rechnungen bleiben unverändert. Ist «Berechnungsdetails anzeigen» aktiv, erscheinen die Zeilen dort im Detailblock.',
  invoiceRowFiguresLabel: 'Berechnungsdetails anzeigen',
  invoiceRowFiguresHint:
    'Zeigt Ausbeul-AW, De-/Montage-AW, Fahrzeug-Pauschalen bzw. Vorrichten, Ausbeul- bzw. Stundenansatz, Verbrauchsmaterial und Kundenrabatt unter jeder Rechnungszeile — so ergibt die Aufstellung den Betrag der Zeile. Werte, die ein Rapport nicht enthält, werden weggelassen; auf Versicherungsrechnungen wird nichts davon gezeigt. Für Sub-Rechnungen gibt es ein eigenes Kontrollkästchen unten.',
  invoiceRowFiguresSubLabel: 'Berechnungsdetails auf Sub-Rechnungen',
  invoiceRowFiguresSubHint:
    'Zeigt unter der Rechnungszeile, wie sich der Vergütungsbetrag zusammensetzt — gemäss Vergütungsmodell (AW × Ansatz bzw. Basis × Prozentsatz, inkl. Zuschläge und Ausschlüsse); die Aufstellung ergibt den Betrag der Zeile. Standardmässig aktiv für neu erstellte Sub-Rechnungen; bei Pauschal-Vergütung erscheinen keine Details. Vor diesem Update erstellte Sub-Rechnungen bleiben unverändert.',
  invoiceCategoryManageTitle: 'Rechnungskategorien verwalten',
  invoiceCategoryManageHint:
    'Eigene Kategorien für manuelle Rechnungen. Sie erscheinen nur als Badge in der Rechnungsliste — nicht auf dem PDF und nicht in der Auswertung. Neue Kategorien werden beim Erstellen einer Rechnung automatisch gemerkt.',
  invoiceCategoryDeleteConfirm:
    'Kategorie «{name}» löschen? Bestehende Rechnungen behalten ihre Kategorie.',
  invoiceCategoryColorLabel: 'Farbe',
  invoiceCategoryColorDefault: 'Standard',
  invoiceCategoryAddPlaceholder: 'Neue Kategorie…',
  invoiceCategoryAdd: 'Hinzufügen',
  invoiceIntroHint:
    'Vollständiger Einleitungstext (Anrede + Begleittext) für Rechnungen. Leer lassen = Systemstandard. Zeilenumbrüche werden im PDF übernommen.',
  invoiceIntroCompanyLabel: 'Einleitungstext – Firmenkunden',
  invoiceIntroMaleLabel: 'Einleitungstext – Privatkunde (Herr)',
  invoiceIntroFemaleLabel: 'Einleitungstext – Privatkunde (Frau)',
  invoiceClosingLabel: 'Standard-Schlusstext',
  rechnungstextAnrede: 'Rechnungstext & Anrede',
  rechnungstextPdfScopeHint:
    'Diese Texte erscheinen in den PDF-Rechnungen. E-Mail-Vorlagen werden separat unter «E-Mail → E-Mail Vorlagen» eingestellt.',
  pdfDefaultMaleIntroText:
    'Sehr geehrter Herr {Nachname}\nBesten Dank für Ihren Auftrag. Wir erlauben uns, Ihnen die erbrachte Leistung in Rechnung zu stellen.',
  pdfDefaultFemaleIntroText:
    'Sehr geehrte Frau {Nachname}\nBesten Dank für Ihren Auftrag. Wir erlauben uns, Ihnen die erbrachte Leistung in Rechnung zu stellen.',
  textVorlagen: 'Textvorlagen',
  vorschau: 'Vorschau',
  zuruecksetzen: 'Zurücksetzen',
  platzhalterLabel: 'Platzhalter',
  abtretungPrefixLabel: 'Abtretungs-Präfix',
  abtretungPara1Label: 'Abtretungstext (oben)',
  abtretungPara2Label: 'Haftungstext (unten)',
  abtretungTextHint:
    'Passen Sie die Texte der Abtretungserklärung an. Leer lassen für Standardtext.',
  receiptOperatorSignatureTitle: 'Quittung — Unterschrift «Betrag erhalten»',
  receiptOperatorSignatureHint:
    'Hinterlegen Sie hier einmalig Ihre Unterschrift. Sie wird auf jeder neuen Quittung mit dem Vermerk «Betrag erhalten bedankend» eingefügt.',
  receiptOperatorSignatureNameLabel: 'Name / Funktion (unter der Unterschrift)',
  receiptOperatorSignatureClear: 'Unterschrift entfernen',
  orSeparator: 'oder',
  'settings.effect.newJobs': 'Gilt für neue Aufträge. Bestehende bleiben, wie sie sind.',
  'settings.effect.nextSave':
    'Gilt auch für bestehende Aufträge, sobald sie wieder gespeichert werden.',
  'settings.effect.documents':
    'Gilt für alle Dokumente, die ab jetzt entstehen, auch von alten Aufträgen. Was Kunden schon haben, bleibt, wie es war. Was Sie wieder öffnen oder senden, trägt Firma, Adresse und Konto von heute.',
  'settings.effect.nextDocument': 'Gilt ab dem nächsten Dokument dieser Art.',
  'settings.effect.statistics': 'Ändert in der Auswertung auch vergangene Monate.',
  'settings.effect.device': 'Gilt nur auf diesem Gerät.',
  'settings.search': 'Einstellung suchen',
  'settings.unsavedCount': 'Nicht gespeichert: {n}',
  'settings.unsavedDropped': 'Ihre Änderungen wurden verworfen.',
  'settings.words.logo': 'Briefkopf, Firmenzeichen, Bild',
  'settings.words.company': 'Briefkopf, Absender, Fusszeile, Suburb',
  ibanMistyped: 'Diese IBAN enthält einen Tippfehler.',
  'settings.terms': 'Fristen',
  'settings.words.rates': 'Stundensatz, Stundenansatz, Stundenlohn',
  'settings.words.taxes':
    'MwSt, USt, TVA, IVA, btw, GST, Steuer, UID, USt-IdNr., ABN, Kleinunternehmer',
  'settings.words.terms': 'Skonto, Mahnung, Zahlungserinnerung, fällig',
  'settings.words.exports':
    'Buchhaltung, Buchhalter, Debitoren, MwSt-Abrechnung, Umsatzsteuer, Treuhänder, Steuerberater, Excel, CSV',
  'settings.words.einvoice': 'E-Rechnung, XRechnung, XML',
  'settings.words.swissCurrency': 'Hagel in CHF abrechnen, Franken, Euro',
  mehrereBetriebeNew: 'Name des neuen Betriebs',
  'settings.words.companies': 'Zweitbetrieb, Firma anlegen, Mandant, Filiale, Profil',
  'settings.effect.terms':
    'Die Zahlungsfrist gilt für neue Rechnungen, die beiden anderen Fristen gelten sofort.',
}
