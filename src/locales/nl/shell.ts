/*
 * Holds the Dutch interface texts as one flat table of key to string, covering menus, toasts,
 * confirmation questions, status names, audit wording and document import checks. The file runs no
 * logic: texts that need live values carry tokens in braces, such as {n} or {nummer}, which have
 * to be filled in after the lookup. The German table supplies the shape through a type-only
 * import, which is erased on compilation, so this import loads no German text at run time. Keys
 * are partly German and partly English and act purely as identifiers; just the values on the right
 * are shown as Dutch wording.
 */
import type { shell as german } from '../de/shell'

/**
 * The annotation checks keys against the German table, but tokens inside the strings are plain
 * text to the compiler, so a renamed or dropped one compiles unnoticed. Names differ per entry:
 * forceSetNumberInUse uses {number}, stornoErfolgreich uses {nummer}. docImportCheckDvnOk holds
 * {n} twice, so filling just the first leaves a raw token; with n = 12 it should read "12 van 12
 * toegewezen". In vaultConflictAppliedToast no space precedes {failed}, so inserted text must
 * bring its own separator. Singular texts have separate keys ending in One, without {n}.
 * 'field.steuernummer' is one quoted key containing a dot, not a nested object.
 */
export const shell: typeof german = {
  analytics: 'Analyse',
  androidEmailIconTooltipNative: 'E-mailmodus: mail-app. Tik voor details.',
  androidEmailIconToastNative:
    'E-mailmodus: via mail-app (Gmail/Outlook). Wijzigen via Instellingen → E-mail.',
  appSubtitle: 'Professionele schadeopname',
  backToDashboard: 'Terug naar dashboard',
  backupMenu: 'Back-up',
  backupClearAll: 'Alle gegevens verwijderen',
  backupLoadDemo: 'Demogegevens laden',
  backupSectionSave: 'Back-up maken',
  backupTierKomplettDesc: "Alle gegevens + foto's",
  backupTierKomplettTooltip:
    "Aanbevolen. Bewaart alle gegevens, inclusief foto's en auditlogboek. Ideaal om gegevens naar een ander apparaat over te zetten.",
  backupRestoreButton: 'Back-up terugzetten',
  dashboard: 'Dashboard',
  footerDevBadge: 'Ontwikkel- en testomgeving — niet voor productief gebruik',
  footerChangelog: 'Changelog',
  footerImpressum: 'Colofon',
  footerDatenschutz: 'Privacy',
  footerHaftung: 'Aansprakelijkheid',
  footerHelp: 'Help',
  globalSearchTitle: 'Overal zoeken',
  globalSearchButtonTitle: 'Overal zoeken',
  globalSearchKeys: 'Ctrl+K',
  globalSearchHint:
    'Voer een nummerplaat, chassisnummer, naam of nummer in — doorzoekt opdrachten, facturen, kwitanties, huurovereenkomsten en klanten in één keer.',
  globalSearchNoResults: 'Geen resultaten',
  globalSearchMoreHits: 'Nog {n} resultaten',
  imapPass: 'Wachtwoord',
  kostenvoranschlaege: 'Bestekken',
  newHagelAuftrag: 'Hagelopdracht',
  newParkschadenAuftrag: 'Parkeerschade-opdracht',
  newHagelAuftragTitle: 'Nieuwe hagelopdracht starten',
  newParkschadenAuftragTitle: 'Nieuwe parkeerschade-opdracht starten',
  notifications: 'Meldingen',
  pricingUnitVersion: 'Tariefeenheid',
  smtpEnabled: 'Rechtstreeks verzenden via SMTP inschakelen',
  smtpStatusActive: 'Rechtstreeks verzenden via SMTP is actief',
  smtpStatusInactive: 'SMTP niet ingesteld — stel het in via de instellingen',
  subArbeit: 'Onderaanneming',
  withDiscount: 'met korting',
  arbeitsordnerWaehlen: 'Werkmap kiezen',
  autoSaveOverwriteSkippedToast:
    'Opdrachtmap niet bijgewerkt — de map bevat nog de oude versie van de bestanden.',
  autoSaveOverwriteInvoiceSkippedToast:
    'Factuur-pdf niet bijgewerkt — de map bevat nog de oude versie van het bestand.',
  demoNeedsFolderTitle: 'Werkmap vereist',
  demoNeedsFolderBody:
    'Kies eerst een werkmap. Zonder opslaglocatie kunnen de demogegevens niet goed worden opgeslagen en treden er later fouten op bij het opslaan.',
  fsStatusMissing: 'Geen opslaglocatie — kies er een',
  fsStatusDenied: 'Bestandstoegang vernieuwen — klik om te verbinden',
  fsRestoreHeading: 'Werkmap opnieuw verbinden',
  fsRestoreDesc:
    "Zelvano heeft geen toegang meer tot de werkmap. Kies de map opnieuw, zodat werkrapporten, facturen en foto's weer als bestand worden opgeslagen.",
  fsRestoreChooseFolder: 'Werkmap kiezen',
  fsRestoreSkip: 'Later',
  fsRestoreChoose: 'Kiezen',
  photoQuotaExceededToast: "Opslag vol — foto's konden niet worden opgeslagen.",
  pdfsWaiting:
    'Er ontbreken nog {n} pdf’s in de werkmap: die is vol of niet bereikbaar. Zelvano voegt ze toe zodra het kan.',
  pdfsWaitingOne:
    'Er ontbreekt nog een pdf in de werkmap: die is vol of niet bereikbaar. Zelvano voegt hem toe zodra het kan.',
  pickFolderNow: 'Map nu kiezen',
  demoFunctions: 'Bètatestfuncties',
  crashTitle: 'Er is een onverwachte fout opgetreden',
  crashText: 'De applicatie heeft een fout vastgesteld. Uw gegevens zijn veilig opgeslagen.',
  crashReload: 'Pagina opnieuw laden',
  settingsStorageQuotaExceeded:
    'Browseropslag vol — instellingen of adresboek konden niet worden opgeslagen.',
  settingsStorageQuotaSuggest:
    'Kort e-mailsjablonen in, verwijder ongebruikte contacten uit het adresboek of maak een back-up.',
  snapshotBackfillDoneToast: 'Tarieven van {n} opdrachten vastgelegd.',
  snapshotBackfillDoneToastOne: 'Tarieven van 1 opdracht vastgelegd.',
  snapshotBackfillErrorsToast:
    'Tarieven van {n} opdrachten vastgelegd, {errors} fouten — zie console.',
  vaultConflictAppliedToast: '{count} conflict(en) overgenomen{failed}',
  emailPhotoZipLabel: "Overige foto's ({n}) – ZIP",
  emailAllPhotosZipLabel: "Alle foto's ({n}) – ZIP",
  emailToneRememberedDu: 'Deze klant wordt voortaan met «je» aangesproken.',
  emailToneRememberedSie: 'Deze klant wordt voortaan met «u» aangesproken.',
  gmailOutboxHint:
    'E-mail doorgegeven aan Gmail — open kort de Gmail-app als het verzenden blijft hangen.',
  jobTransferKeyEmailSubject: 'Sleutel voor de doorgegeven opdracht',
  jobTransferKeyEmailBody:
    'De sleutel voor de doorgegeven opdracht is:\n\n{key}\n\nVoer deze bij het importeren in Zelvano in.',
  jobTransferImportMenu: 'Doorgegeven opdracht importeren',
  jobTransferBlockInvoiceOnTransferred:
    'Deze opdracht is aan een ander bedrijf doorgegeven en wordt daar gefactureerd. Via «Doorgeven ongedaan maken» in het ⋮-menu haalt u de opdracht terug.',
  subDelegationDismissConfirm:
    'Delegatie uit de lijst verwijderen? Het bestand bij de sub blijft geldig.',
  subJobImportHint:
    'Subopdracht of doorgegeven opdracht (.zvx) van een ander Zelvano-bedrijf importeren',
  subJobImportShort: 'Sub & rapport importeren',
  subJobFileTooLarge: 'Bestand «{filename}» is te groot (max. 200 MB).',
  archivieren: 'Archiveren',
  archivierungBestaetigung: 'Dit document archiveren? U kunt het later terugzetten.',
  bearbeiten: 'Bewerken',
  deleteSubcontractorConfirm: 'Onderaannemer echt verwijderen?',
  deleteAuftraggeberConfirm: 'Opdrachtgever echt verwijderen?',
  duplicateDeleteCopyConfirm:
    'De dubbele kopie van {number} verwijderen? De andere factuur met dit nummer blijft bestaan.',
  endgueltigLoeschenBestaetigung:
    'Dit item definitief verwijderen? Het kan niet worden teruggezet.',
  errorSavingDetail: 'Fout bij het opslaan: {message}',
  savedWithoutPrice:
    'Uw gegevens zijn opgeslagen, maar de prijs kon niet worden berekend. Het blijft bij {betrag}. Controleer de invoer.',
  jobChangedSince: 'De opdracht is intussen gewijzigd. Bekijk hem opnieuw.',
  editSentJobInfo: 'Het document is op {datum} verzonden. Wijzigingen worden vastgelegd.',
  deleteOnlyArchives: 'Alleen gearchiveerd, niet verwijderd, en dus te herstellen: {count}',
  lockMessageDocument: 'Dit document is vergrendeld en kan niet worden bewerkt.',
  whichValueTitle: 'Wat geldt?',
  whichValueHint:
    'Hetzelfde is intussen ook elders gewijzigd. Wat u niet kiest, blijft in de geschiedenis staan.',
  whichValueYours: 'u',
  whichValueOtherWindow: 'ander venster',
  whichValueDecided: '{label}: «{kept}» in plaats van «{lost}»',
  errorLoadingEstimate: 'Fout bij het laden',
  errorDeletingEstimate: 'Fout bij het verwijderen',
  errorCancellingInvoiceDetail: 'Fout bij het annuleren: {message}',
  estimateDeleted: 'Offerte verwijderd',
  estimateNotFound: 'Offerte niet gevonden',
  externBilledClearConfirm:
    'Markering «Extern gefactureerd» verwijderen? Het werkrapport geldt daarna weer als niet gefactureerd.',
  forceSetNumberInUse:
    'Nummer {number} is al in gebruik (ook geannuleerde en gearchiveerde facturen behouden hun nummer). Kies een vrij nummer.',
  gutschriftErfolgreich: 'Creditnota {nummer} aangemaakt.',
  gutschriftEntwurfErstellt:
    'Creditnota als concept aangemaakt — het nummer wordt bij het uitreiken toegekend.',
  hinweis: 'Melding',
  invoiceDeleted: 'Factuur verwijderd, gekoppelde opdrachten weer vrijgegeven.',
  invoiceDeleteDraftConfirm:
    'Factuur verwijderen? De gekoppelde opdrachten worden weer vrijgegeven.',
  invoiceDeletedDraft: 'Factuur verwijderd',
  invoiceNotFound: 'Factuur niet gevonden',
  invoiceDeleteGapBlockedEu:
    'Deze factuur kan niet worden verwijderd: er bestaan al nieuwere factuurnummers. Een gat in de doorlopende nummering is fiscaal niet toegestaan. Annuleer de factuur in plaats daarvan – zo blijft het nummer behouden.',
  invoiceDeleteGapWarnNonEu:
    'Let op: verwijderen laat een gat achter in de factuurnummering ({number}). Annuleren is de betere keuze. Toch verwijderen?',
  invoiceDeleteStornoGapBlockedEu:
    'Deze geannuleerde factuur kan niet worden verwijderd: er bestaan al nieuwere factuurnummers. Geannuleerde facturen moeten om fiscale redenen zonder gaten bewaard blijven.',
  invoiceKeptCancelled:
    'Geannuleerd, maar al bij de klant of betaald: {number}. Wat de deur uit is, blijft onder zijn nummer bewaard en kan niet worden verwijderd.',
  invoiceDeleteDraftConfirmNew:
    'Dit concept verwijderen? De gekoppelde opdrachten worden weer vrijgegeven.',
  invoiceDeleteStillBilledConfirm:
    '{number} definitief verwijderen? De opdracht blijft gefactureerd, want hij staat nog op een andere factuur.',
  invoiceDeleteNeverSentConfirm:
    'Factuur {number} is nog niet verzonden. Definitief verwijderen? De gekoppelde opdrachten worden weer vrijgegeven.',
  invoiceDeleteStornoReuseConfirm:
    'Geannuleerde factuur {number} definitief verwijderen? Het nummer komt vrij en wordt bij de volgende factuur opnieuw aangeboden.',
  kvConvertedToRapport: 'Bestek aanvaard — overgenomen als werkrapport {reportNumber}.',
  linkedInvoiceNewCustomer: 'Factuur {nummer} gaat daarna naar {kunde}.',
  linkedInvoiceKeepsCustomer:
    'Factuur {nummer} blijft op naam van {kunde}; alleen het bedrag volgt de opdracht. Voor een andere ontvanger moet ze worden geannuleerd en opnieuw gemaakt.',
  linkedInvoiceEditWarning:
    'Dit werkrapport is aan een factuur gekoppeld. De factuur wordt na het opslaan automatisch bijgewerkt.',
  lockedFinancialChangeBlocked:
    'Deze wijziging betreft prijzen of bedragen en kan niet worden opgeslagen zolang factuur {nummer} vergrendeld is. Gebruik eerst «Annuleren & bewerken».',
  saveWithoutLocked: 'Opslaan zonder deze gegevens',
  loeschen: 'Verwijderen',
  nachVersandBearbeitenInfo:
    'Factuur {nummer} is op {datum} per e-mail verzonden. Wijzigingen worden vastgelegd. De verzonden versie blijft in de geschiedenis bewaard.',
  nachDruckBearbeitenInfo:
    'Factuur {nummer} is op {datum} afgedrukt of gedownload. Wijzigingen worden vastgelegd. De versie van toen blijft in de geschiedenis bewaard.',
  photoPathHealToast: "{n} foto('s) opnieuw gekoppeld",
  photoCheckAllOk: "Alle foto's aanwezig",
  photoCheckMissing: "{n} foto('s) ontbreken in de werkmap",
  photoCheckNoPhotos: "Deze opdracht heeft geen foto's",
  photoCheckUnavailable: "Werkmap niet bereikbaar — foto's konden niet worden gecontroleerd",
  reportNumberReusedToast: '{n} (vrijgekomen nummer van een verwijderd concept hergebruikt)',
  saved: 'Opgeslagen',
  speichernUndAktualisieren: 'Opslaan & bijwerken',
  stornoErfolgreich: 'Factuur {nummer} is geannuleerd.',
  stornoDraftBestaetigung:
    '{nummer} op «Geannuleerd» zetten? U kunt het document later via het ⋮-menu terugzetten.',
  stornoErfolgreichDokument: '{nummer} is geannuleerd.',
  stornoRapportHasInvoice:
    'Deze opdracht is gefactureerd met factuur {nummer}. Annuleer eerst de factuur.',
  stornoRapportHasQuittung:
    'Deze opdracht is afgerekend met kwitantie {nummer}. Annuleer eerst de kwitantie.',
  stornoDokumentNichtGefunden: 'Document niet gevonden.',
  undoWriteOffConfirmTitle: 'Afboeking ongedaan maken?',
  undoWriteOffConfirmMessage:
    'Het restbedrag staat daarna weer open. Als het restbedrag met een creditnota is afgeboekt, wordt die creditnota geannuleerd.',
  versicherungLoeschen: 'Verzekering verwijderen',
  auditNumberReused: 'Nummer hergebruikt',
  auditDocument: 'Document',
  auditContextAfterSend: 'na verzending',
  auditAccepted: 'Bestek aanvaard → werkrapport',
  auditArchived: 'gearchiveerd',
  auditCancelled: 'geannuleerd',
  auditCancelledFor: 'geannuleerd',
  auditRestored: 'teruggezet',
  auditRestoredFromCancel: 'annulering ongedaan gemaakt',
  auditEditingAfterSend: 'Bewerkt na verzending',
  auditCancelAndEdit: 'Annuleren & bewerken',
  classifyPayloadMissing: 'Inhoud niet vergelijkbaar',
  classifyPriceFieldsChanged: 'Prijsvelden gewijzigd',
  classifyDocRepaired: 'Document hersteld',
  classifyFieldsChanged: 'Velden gewijzigd',
  classifyNoChange: 'Geen wezenlijke wijzigingen',
  verifyChain: 'Integriteit controleren',
  autoSaveOverwriteTitle: 'Opdrachtmap bijwerken?',
  autoSaveOverwriteBody:
    "Uw wijzigingen zijn al in Zelvano opgeslagen. Het gaat alleen nog om de kopie in de opdrachtmap (pdf, foto's, documenten):",
  autoSaveOverwriteUpdateExplain:
    "De bestanden in de map worden vervangen door de huidige versie. Foto's of documenten die u uit het werkrapport hebt verwijderd, worden ook uit de map verwijderd.",
  autoSaveOverwriteSkipExplain:
    'De map behoudt voorlopig de oude versie; nieuw toegevoegde documenten worden wel opgeslagen. Bij de volgende keer opslaan vraagt Zelvano het opnieuw.',
  autoSaveOverwriteConfirm: 'Map bijwerken',
  autoSaveOverwriteCancel: 'Niet bijwerken',
  autoSaveOverwriteDontAskAgain:
    'Niet meer vragen — de map voortaan automatisch bijwerken (te wijzigen in de instellingen)',
  autoSaveOverwriteInvoiceTitle: 'Factuur-pdf bijwerken?',
  autoSaveOverwriteInvoiceBody:
    'De factuur is al opgeslagen. Het gaat alleen om het pdf-bestand in de factuurmap van de werkmap:',
  autoSaveOverwriteInvoiceUpdateExplain:
    'Het pdf-bestand in de map wordt vervangen door de huidige versie.',
  autoSaveOverwriteInvoiceSkipExplain: 'Het pdf-bestand in de map blijft voorlopig de oude versie.',
  cannotSwitchDoctypeWithSubAssigned:
    'Verwijder eerst de onderaannemer voordat u het documenttype wijzigt.',
  datePickerTitle: 'Datum kiezen',
  dateResetToday: 'Datum van vandaag instellen',
  docImportUndoBannerTitle: 'Import overgenomen — nog niet opgeslagen',
  docImportUndoBannerCounts: '{panels} onderdelen · {flags} kenmerken · {kept} regels behouden',
  docImportUndoBannerAction: 'Import ongedaan maken',
  dokumentdatum: 'Documentdatum',
  fullNamePlaceholder: 'Voornaam Achternaam',
  handschriftlichUnterschreiben: 'Met de hand ondertekenen',
  keinAuftraggeber: 'Geen opdrachtgever (eigen werkrapport)',
  kundeBearbeiten: 'Klant bewerken',
  lockBannerTitle: 'Factuur {nummer} is vergrendeld',
  lockBannerEditableHint:
    'Technicus, notitie en voertuiggegevens kunnen worden gewijzigd en opgeslagen – de bedragen liggen vast.',
  lockBannerChangeAmounts: 'Bedragen wijzigen? Dan moet de factuur eerst worden geannuleerd:',
  namePflichtError: 'Vul een voor- of achternaam in.',
  nameEingeben: 'Naam invoeren',
  newPrivateCustomer: 'Nieuwe particuliere klant',
  omitFromAddressBook: 'Niet in adresboek opslaan',
  parkschadenBadge: 'Parkeerschade',
  peerChangedCurrentRecordBanner:
    'Er is een andere versie beschikbaar — bij het opslaan kiest u welke behouden blijft.',
  numberLike: 'Getal, bijvoorbeeld {example}',
  numberBetween: 'Getal tussen {min} en {max}',
  numberAtLeast: 'Minstens {min}',
  numberAtMost: 'Hoogstens {max}',
  numberWhole: 'Geheel getal zonder decimalen',
  numberDecimals: 'Hoogstens {count} decimalen',
  dayLike: 'Geldige datum, bijvoorbeeld {example}',
  withoutPrice: '{count} zonder prijs',
  customerRemoved: 'Klant verwijderd: {kunde}',
  parkDamageRemoved: 'Verwijderd: {bauteil}',
  skipToDamage: 'Naar de schade',
  skipToTotal: 'Naar het totaal',
  keysTitle: 'Toetsen',
  keysNextRow: 'Volgende rij',
  keysMove: 'Van cel naar cel',
  keysSwitch: 'Toeslag aan- of uitzetten',
  keysTakeBack: 'Invoer terugnemen',
  keysNextField: 'Volgend veld',
  keySpace: 'Spatie',
  pendingReInvoiceHint:
    'Factuur {nummer} is geannuleerd. Bij het opslaan wordt automatisch een nieuwe factuur aangemaakt.',
  privatBadge: 'Particulier',
  privatkundeLabel: 'Particuliere klant',
  rechnungStornierenHint:
    'Er wordt geen nieuwe factuur aangemaakt – de factuur blijft definitief geannuleerd.',
  remove: 'Verwijderen',
  repairDateHint: 'Wordt bij «In uitvoering» of «Klaar» automatisch ingevuld',
  reparaturdatumLabel: 'Reparatiedatum',
  reportNumberGeneratedOnSave: '(wordt bij het opslaan toegekend)',
  saveAndSelect: 'Opslaan & kiezen',
  saveNonFinancialHint:
    'Slaat alleen niet-financiële wijzigingen op – de bedragen zijn vergrendeld door de gekoppelde factuur.',
  saveToContacts: 'In contacten opslaan',
  selectPricingTableHint: 'Kies de tarieftabel voor deze offerte',
  selectCustomer: 'Klant kiezen',
  selectFromAddressBook: 'Uit adresboek kiezen',
  stornierenUndBearbeiten: 'Annuleren & bewerken',
  stornierenUndBearbeitenHint:
    'Daarna wordt bij het opslaan automatisch een nieuwe, gecorrigeerde factuur aangemaakt.',
  subArbeitsrapport: 'Sub-werkrapport',
  subCreateRapportBlockedShort: 'geen toestemming',
  unterschriftLoeschen: 'Handtekening wissen',
  arbeitsrapport: 'Werkrapport',
  dashEintraege: 'items',
  dashAuftraege: 'Opdrachten',
  dashRepDatum: 'Rep.datum',
  invoiceNumber: 'Factuur-nr.',
  kostenvoranschlag: 'Bestek',
  nextNumber: 'Volgend nummer',
  parkschadenrapport: 'Parkeerschaderapport',
  quittung: 'Kwitantie',
  rechnung: 'Factuur',
  reportNumber: 'Werkrapport-nr.',
  status: 'Status',
  statusEntwurf: 'Concept',
  statusAkzeptiert: 'Aanvaard',
  statusAbgeschlossen: 'Afgerond',
  statusErledigt: 'Klaar',
  statusKundeUebergeben: 'Afgeleverd',
  statusBezahlt: 'Betaald',
  subWorkZugewiesen: 'Toegewezen',
  subWorkInArbeit: 'In uitvoering',
  subWorkErledigt: 'Klaar',
  subPayOffen: 'Open',
  subPayAbrechnungErstellt: 'Afrekening aangemaakt',
  subPayTeilbezahlt: 'Deels betaald',
  subPayBezahlt: 'Betaald',
  ansatz: 'Tarief',
  austrianProfileLabel: 'Oostenrijk 2025',
  aw: 'AW',
  awListProfileName: 'Duitse AW-lijst',
  damage: 'Schade',
  demontageAW: 'De-/montage AW',
  discountPercent: 'Korting (%)',
  'field.steuernummer': 'Fiscaal nummer',
  glueTech: 'Lijm',
  invoiceTitle: 'INVOICE',
  pdfOutOfScopeExportNotice:
    'Niet-belastbare dienst. De plaats van de dienst ligt in het buitenland (§3a lid 2 UStG). De afnemer is de btw verschuldigd in het land van bestemming.',
  pdfOutOfScopeExportNoticeGeneric:
    'Niet-belastbare dienst. De plaats van de dienst ligt in het buitenland. De afnemer is de btw verschuldigd in het land van bestemming.',
  pdfKleinunternehmerHinweisGeneric:
    'Geen btw in rekening gebracht (vrijstellingsregeling voor kleine ondernemingen).',
  pdfKleinunternehmerHinweis:
    'Geen btw in rekening gebracht: vrijstelling voor kleine ondernemingen op grond van {law}.',
  profileId: 'Tarieftabel',
  roof: 'Dak',
  taxInvoiceTitle: 'TAX INVOICE',
  techniker: 'Technicus',
  upexProfileName: 'België (UPEX)',
  vatRate: 'Btw-tarief',
  vat: 'Btw',
  year: 'Jaar',
  zwischentotal: 'Tussentotaal',
  docImportKindSilverdat: 'SilverDAT-calculatie',
  docImportDents: 'deuken',
  docImportCheckAnzahl: 'Deukencontrole per regel: {ok} van {n} kloppen',
  docImportCheckAnzahlNa: 'Deukencontrole: geen kolom met aantallen gevonden',
  docImportCheckZe: 'Uitdeuken zonder spuiten: {printed} volgens document = {read} gelezen',
  docImportCheckZeNa: 'ZE-totaal: geen totalenblok in het document',
  docImportCheckAw: 'AW-controle met de tarieftabel: {ok} van {n} regels exact',
  docImportCheckAwNa: 'AW-controle met de tarieftabel: niet beschikbaar',
  docImportCheckAwManual:
    'AW-controle met de tarieftabel: {ok} van {n} regels exact · {m} handmatig',
  docImportCheckAwAllManual:
    'AW-controle met de tarieftabel: alle {m} regels zijn handmatig ingevoerd',
  docImportCheckAwMixed:
    'AW-controle met de tarieftabel: {ok} van {n} regels exact · {d} met een andere weging van gemengde maten',
  docImportNoteMixedSizeRule:
    "{panel}: Zelvano rekent {appAw} AW, het document {docAw} AW. De aantallen deuken komen overeen — de twee programma's wegen de maatklassen verschillend. Het verschil blijft na het overnemen bestaan.",
  docImportCheckPriceUnrated:
    'Prijscontrole {rate}: {ok} van {n} regels kloppen · {u} zonder tarief',
  docImportCheckPriceUnratedNa:
    'Prijscontrole: {n} regel(s) zonder herkenbaar tarief — niet gecontroleerd',
  docImportNotePriceUnrated:
    '{n} arbeidsloonregel(s) zonder herkenbare categorie ({labels}) — de prijs is met geen enkel tarief vergeleken.',
  docImportCheck25: '25 %-regels: {ok} van {n} kloppen',
  docImportCheck25Na: '25 %-regels: niet aanwezig in het document',
  docImportCheckDvnOk: 'Onderdeelcodes (DVN): {n} van {n} toegewezen',
  docImportCheckDvnBad: 'Onderdeelcodes (DVN): {unknown} onbekend, {dup} dubbel',
  docImportBlockNoLsfr:
    'In het document is geen blok «Uitdeuken zonder spuiten» gevonden — het bevat geen aantallen deuken om over te nemen.',
  docImportNoteInferredDvn:
    'Onderdeelcode {dvn} ({label}) is afgeleid uit de links/rechts-regel en niet met een voorbeeld bevestigd — controleer dit.',
  docImportNoteRateOutOfBand:
    '{label}: {rate} CHF/u ligt buiten het aannemelijke bereik ({min}–{max}) — het tarief wordt niet overgenomen.',
  docImportNoteUnrecognised: '{n} regel(s) met een bedrag zijn niet herkend: {labels}',
  docImportTailgateTitle: 'Achterklep — het document heeft maar één regel',
  docImportTailgateHint:
    'Het document ziet de achterklep als ÉÉN deel, Zelvano als «Achterklep boven» en «onder». Het aantal deuken blijft bij elke keuze gelijk — de AW niet.',
  docImportTailgateUpper: 'alleen achterklep boven',
  docImportTailgateLower: 'alleen achterklep onder',
  docImportTailgateSplit: 'verdelen',
  docImportTailgateUpperShort: 'boven',
  docImportTailgateLowerShort: 'onder',
  docImportSectionVehicle: 'Voertuig & opdracht',
  docImportFolderBearing: 'bepaalt de mapnaam',
  docImportVehicleFolderWarning:
    'Merk, model, kenteken en chassisnummer bepalen de naam van de opdrachtmap. Bij een al opgeslagen opdracht wordt de map na het overnemen bij de volgende keer opslaan hernoemd — daarom zijn deze velden hier niet vooraf aangevinkt.',
  docImportVehicleFolderWillRename: 'De opdrachtmap wordt bij de volgende keer opslaan hernoemd.',
  docImportSectionReadOnlyMoney: 'Bedragen in het document — gelezen, niet overgenomen',
  docImportNoteOtherCurrency:
    'Het document rekent in {currency}, de opdracht in CHF. Daarom worden geen bedragen overgenomen, al het andere wel.',
  docImportMoneyNotYet: 'gelezen, in deze versie niet overgenomen',
  docImportMoneyParts: 'Reserveonderdelen',
  docImportMoneyNebenkosten: 'Bijkomende kosten',
  docImportMoneyDemontage: 'De-/montage (arbeidsloon)',
  docImportMoneyKleinmaterial: 'Verbruiksmateriaal',
  docImportMoneyKleinmaterialNote:
    'Zelvano berekent dit zelf — wordt nooit geïmporteerd (anders dubbel gefactureerd).',
  docImportMoneyRate: 'Tarief',
  docImportMoneyRateNote: 'Ter informatie — het tarief van de opdracht blijft ongewijzigd.',
  docImportMoneyNetto: 'Reparatiekosten netto volgens document',
  docImportSectionMoney: 'Bedragen die worden overgenomen',
  docImportOrderAsDocument: 'Volgorde zoals in het document',
  docImportFremdKept: 'blijft',
  docImportFremdReplaced: 'wordt vervangen',
  docImportFremdNew: 'nieuw',
  docImportRabattOutcomes: 'met: {with} · zonder: {without} (Δ {delta})',
  docImportNoPrice: '—',
  docImportTeileDualChecksum: 'Document {doc} · Zelvano {app} (afronding per regel, Δ {delta})',
  docImportTeileWithPrices: 'Onderdelen met prijzen overnemen',
  docImportTeileWithoutPricesHint:
    'Zonder vinkje wordt de lijst zonder prijzen overgenomen — de opdracht kan dan nog aan een sub worden toegewezen.',
  docImportPrepOverride:
    'Voorbereidingstijd van {doc} AW overnemen in plaats van de regel ({rule} AW)',
  docImportPrepHint: 'Een eigen waarde schakelt de automatische halvering bij Push for Paint uit.',
  docImportPrepHasOverride:
    'De opdracht heeft al een eigen waarde ({cur} AW) — dit vinkje overschrijft die.',
  docImportFremdIdentityNote:
    'De-/montage wordt als forfait gefactureerd zoals het in het document staat — Zelvano herberekent dit niet.',
  docImportDemontageAlwaysDiscounted:
    'De klantkorting geldt altijd ook voor de-/montage — net als bij de bestaande kolom De-/montage.',
  docImportDiscloseRendering: 'Verschijnt op het werkrapport in de rubrieken {sections}.',
  docImportDiscloseSubBlocked:
    'Kan niet meer aan een onderaannemer worden toegewezen: {items}. Verwijder eerst deze bedragen om de opdracht toe te wijzen.',
  docImportTeilePricesLabel: 'Onderdeelprijzen',
  docImportDiscloseGermanNames:
    '{n} benamingen worden uit het document overgenomen en blijven in het Duits.',
  docImportDiscloseTeileReplace:
    '{n} bestaande regel(s) in «Beschadigde onderdelen / reserveonderdelen» worden door de lijst uit het document VERVANGEN.',
  retry: 'Opnieuw proberen',
  done: 'Klaar',
  show: 'Tonen',
  hide: 'Verbergen',
  mietvertrag: 'Huurovereenkomst',
  storedDataUnreadable:
    'Een deel van de opgeslagen gegevens kon niet worden gelezen. Dit deel is apart bewaard en gaat niet verloren. Controleer de instellingen en het adresboek voordat u verder werkt.',
  goOnWithJob: 'Verder met {job}',
  discardEntries: 'Invoer verwijderen',
  entriesDiscarded: 'Invoer verwijderd: {job}',
  programPartMissing:
    'Dit deel van het programma kan nu niet worden geladen. Controleer de verbinding en laad de pagina opnieuw.',
  programPartAwaited:
    'Dit deel van het programma is nog onderweg. Zonder verbinding opent het zodra die er weer is.',
  databaseUnavailable:
    'De opslag van dit apparaat is niet bereikbaar. Meestal is er geen ruimte meer: maak ruimte vrij en probeer het opnieuw.',
  databaseLost:
    "De browser moest de beschadigde database van dit apparaat verwijderen. De rapporten, facturen en foto's daarin zijn verloren; bestanden in de werkmap zijn niet getroffen. Controleer ook de instellingen en het adresboek.",
  menu: 'Menu',
}
