/*
 * Supplies the Dutch wording for business settings: company details, tax, numbering, invoice
 * layout, payment slips and exports. Everything sits in one flat object of strings, with no logic
 * and no state, so choosing an entry and filling its braces is left to the code that reads it. The
 * German object is imported as a type only and leaves nothing behind at run time; it fixes which
 * keys must exist here. The language chooser is a real import, because its Dutch entry is read
 * once, when this module loads, and so must be initialised by then.
 */
import { CHOOSE_LANGUAGE } from '../chooseLanguage'
import type { settingsBusiness as german } from '../de/settingsBusiness'

/**
 * The annotation makes a key that German has and this object lacks a compile error, so add or
 * rename keys in both languages together. The compiler doesn't look inside the strings: tokens
 * such as {satz}, {taxLabel} or {max} must keep their exact spelling. In vatRateJobsText {satz}
 * occurs twice, so a rate of 21 has to replace both to read "met 21 % berekend" and "krijgen 21
 * %". Dotted keys like 'settings.nav.team' are single flat names needing bracket access, not
 * nested paths. The \n after {Nachname} in the default intros is a real line break separating the
 * salutation from the text.
 */
export const settingsBusiness: typeof german = {
  vatRateJobsTitle: 'Opdrachten met een ander btw-tarief',
  vatRateJobsText:
    'Nieuwe opdrachten worden met {satz} % berekend. Deze hebben een ander tarief en zijn nog niet gefactureerd. De aangevinkte krijgen {satz} % en daarmee een nieuw totaal.',
  vatRateJobsOpen: 'Nog niet uitgevoerd',
  vatRateJobsDone: 'Uitgevoerd of met reparatiedatum',
  vatRateJobsApply: 'Tarief overnemen',
  vatRateJobsNone: 'Alle opdrachten die nog niet gefactureerd zijn, hebben dit tarief.',
  vatRateJobsButton: 'Opdrachten met een ander tarief',
  'settings.nav.betrieb': 'Bedrijf',
  'settings.nav.finanzen': 'Financiën',
  'settings.nav.dokumente': 'Documenten',
  'settings.nav.email': 'E-mail',
  'settings.nav.team': 'Team',
  'settings.nav.anwendung': 'Applicatie',
  'settings.nav.speicher': 'Opslag',
  'settings.nav.support': 'Support',
  'settings.nav.hagelschaden': 'Hagelschade',
  'settings.nav.parkschaden': 'Parkeerschade',
  'settings.nav.mietfahrzeug': 'Huurvoertuig',
  languageQuickTitle: 'Taal',
  languageQuickApp: 'App',
  languageQuickDocs: 'Pdf & e-mail',
  firstRunChooseLanguage: CHOOSE_LANGUAGE.nl,
  docLangAuto: 'Zoals app-taal',
  docLangHint:
    "Pdf's en e-mails aan klanten worden in deze taal geschreven. De app zelf blijft in de taal die u hebt ingesteld.",
  'settings.nav.language': 'Taal',
  ansatzBvatLabel: 'AW-tarief (€/u)',
  ansatzBvatHint: 'Voor de Duitse AW-lijst. Leeg = PDR-tarief hierboven gebruiken.',
  ansatzParkschadenHint: 'Uurtarief voor parkeerschaderapporten. Leeg = standaardtarief gebruiken.',
  ansatzParkschadenAuHint:
    'Alleen voor parkeerschaderapporten. Leeg = standaardtarief gebruiken. Arbeid wordt in Units getoond (1 Unit = 6 minuten).',
  ansatzAtHint: 'Aanbevolen tarief: 160–190 EUR/u',
  ansatzLabelEu: 'PDR-tarief VFFS/Zürich (EUR/u)',
  logoErsetzen: 'Logo vervangen',
  logoFileHint: 'JPG, JPEG of PNG — de maximale hoogte stelt u hieronder in',
  logoMaxHeightLabel: 'Max. logohoogte (px)',
  logoMaxHeightHint: 'Geldt voor alle pdf-documenten (standaard: 100 px)',
  uploadLogo: 'Logo uploaden',
  removeLogo: 'Logo verwijderen',
  certImageTitle: 'Keurmerk / certificaat / reclame',
  certImageUpload: 'Afbeelding uploaden',
  certImageReplace: 'Afbeelding vervangen',
  certImageRemove: 'Afbeelding verwijderen',
  certImageFileHint: 'JPG of PNG — verschijnt rechtsonder op facturen',
  certImageSizeLabel: 'Grootte op de factuur',
  certImageSizeHint: 'Maximale hoogte in pixels (standaard: 100 px)',
  certImageUploadError:
    'De afbeelding kon niet worden gelezen — kies een geldig JPG- of PNG-bestand.',
  unternehmensdaten: 'Bedrijfsgegevens',
  persoenlicheAngaben: 'Persoonlijke gegevens',
  kontakt: 'Contact',
  allgemeineAngaben: 'Algemene gegevens',
  inhaberPlaceholder: 'Naam van de eigenaar',
  stateLabel: 'Staat',
  invoicePreview: 'Factuurvoorbeeld',
  mehrereBetriebeTitle: 'Meerdere bedrijven',
  mehrereBetriebeDescription:
    'Beheer op deze computer meerdere bedrijven — elk met eigen gegevens en documenten.',
  mehrereBetriebeDifferentFolderWarning:
    'Belangrijk: kies voor elk bedrijf een EIGEN werkmap. Als twee bedrijven dezelfde map delen, botsen werkrapportnummers en klantenindex.',
  mehrereBetriebeOpen: 'Openen',
  mehrereBetriebeRemove: 'Loskoppelen',
  mehrereBetriebeRemoveConfirm:
    '«{label}» loskoppelen? Alleen de snelkoppelingen op het bureaublad en in het startmenu worden verwijderd. De gegevens van het bedrijf blijven volledig behouden.',
  mehrereBetriebeErrGeneric: 'Het bedrijf kon niet worden ingesteld. Probeer het opnieuw.',
  accountNameLabel: 'Rekeningnaam',
  accountNamePlaceholder: 'Naam van de rekeninghouder',
  accountNumberLabel: 'Rekeningnummer',
  datevExport: 'DATEV Export',
  datevExportHint: 'Instellingen voor de export van DATEV-boekingen',
  datevExportButton: 'CSV exporteren',
  datevExportSuccess: 'Boekingen geëxporteerd',
  datevExportEmpty: 'Geen facturen gevonden om te exporteren.',
  datevExportSuccessOne: 'Boeking geëxporteerd',
  datevAdviserInvalid:
    'Het adviseursnummer heeft 4 tot 7 cijfers, vanaf 1001. Uw belastingadviseur kent het.',
  datevClientInvalid: 'Het cliëntnummer heeft 1 tot 5 cijfers. Uw belastingadviseur kent het.',
  datevRevenueInvalid: 'Een omzetrekening heeft 4 tot 8 cijfers.',
  datevReceivablesInvalid:
    'De debiteurenrekening heeft evenveel cijfers als de omzetrekening, of één meer.',
  datevReplaces:
    'Elk bestand bevat alle boekingen van zijn jaar en vervangt eerdere bestanden van dat jaar.',
  datevLeftOut: 'Niet in het bestand, want niet in euro of zonder datum',
  datevUnsent: 'Nog niet bezorgd en daarom niet in het bestand; het btw-overzicht bevat ze al',
  datevCancelled:
    'Geannuleerd en daarom niet in het bestand, maar al bezorgd of betaald. Heeft uw belastingadviseur ze al geboekt, dan moet hij de boeking terugdraaien',
  qrSlipEnabledLabel: 'QR-betaalgedeelte op facturen',
  qrSlipEnabledHint:
    'Voegt aan het einde van elke factuur in CHF of EUR een pagina met het Zwitserse QR-betaalgedeelte toe.',
  qrSlipIbanNotChWarning:
    'Een opgeslagen IBAN is geen Zwitsers of Liechtensteins IBAN (CH/LI). Eigen facturen waarvan de betaling via dit IBAN zou lopen, krijgen geen QR-betaalgedeelte — QR-facturen vereisen een CH- of LI-IBAN.',
  qrSlipAddressIncompleteWarning:
    'Postcode of gemeente ontbreekt in uw bedrijfsgegevens. Zonder volledig adres wordt geen QR-betaalgedeelte toegevoegd (verplichte velden van de QR-factuur).',
  qrIbanLabel: 'QR-IBAN (optioneel)',
  qrIbanHint:
    'Indien aanwezig: het QR-IBAN van uw bank. Daarmee wordt een gestructureerde QR-referentie (QRR) gemaakt. Leeg = gewoon IBAN met het factuurnummer als mededeling.',
  qrIbanPlaceholder: 'CH44 3199 9123 0008 8901 2',
  qrCreditorNameLabel: 'Rekeninghouder (QR, optioneel)',
  qrCreditorNamePlaceholder: 'Naam volgens bankrekening',
  qrCreditorNameHint:
    'Vul dit alleen in als de QR-rekening op een andere naam dan die van uw bedrijf staat. Op de factuur blijft de bedrijfsnaam staan.',
  zugferdSectionTitle: 'ZUGFeRD / Factur-X',
  zugferdSectionHint:
    'Gestructureerde e-facturen (XML) voor Duitse zakelijke klanten volgens EN 16931.',
  zugferdEnabledLabel: 'ZUGFeRD-export inschakelen',
  zugferdEnabledHint:
    'Indien actief, worden Duitse facturen met ingebedde XML-gegevens gemaakt. Per klant aan te passen.',
  zugferdProfileLabel: 'Profiel',
  zugferdProfileHint:
    'Eerste versie: alleen EN 16931 voor B2B. XRechnung (overheidsklanten) volgt later.',
  steuerlicheAngaben: 'Fiscale gegevens',
  bankverbindung: 'Bankgegevens',
  mwstPflichtigLabel: 'van toepassing?',
  mwstPflichtigLabelAu: 'registered?',
  vatRateAu: 'GST Rate',
  nein: 'Nee',
  bsbLabel: 'BSB',
  bsbHint: '6-cijferig Bank State Branch-nummer',
  vatNumberMissingWarning:
    '«{taxLabel} van toepassing?» staat op «Ja», maar er is geen {taxLabel}-nummer opgeslagen. Belasting die zonder registratie op een factuur staat, is toch verschuldigd — vul het nummer in of kies «Nee».',
  exportCenter: 'Exportcentrum',
  exportPanelDesc: 'Factuurgegevens exporteren voor de boekhouding',
  reminderIntervalDaysLabel: 'Aanmaningsinterval (dagen)',
  reminderIntervalDaysHint:
    'Tijd tot de volgende aanmaning nadat een betalingsherinnering of aanmaning is verzonden',
  unbilledThresholdDaysLabel: 'Niet-gefactureerde opdrachten — melden na (dagen)',
  unbilledThresholdDaysHint:
    'Afgewerkte opdrachten zonder factuur of kwitantie worden na dit aantal dagen gemarkeerd op het dashboard en in de lijst. 0 = onmiddellijk.',
  defaultLabel: 'Standaard',
  egNumber: 'bijv. 1001',
  numberingSettings: 'Nummeringsinstellingen',
  numberingGroupKvHagel: 'Hagelbestek',
  numberingGroupKvPark: 'Parkbestek',
  numberingGroupQuittung: 'Kwitantie',
  numberingGroupRechnung: 'Factuur',
  numberingGroupGutschrift: 'Creditnota',
  numberingGroupAbtretung: 'Overdracht',
  numberingGroupRapportHagel: 'Hagelschaderapport',
  numberingGroupRapportPark: 'Parkeerschaderapport',
  numberingGroupRapportHagelAu: 'Hail Job',
  numberingGroupRapportParkAu: 'Park Job',
  reportForceSetTitle: 'Als volgend nummer overnemen?',
  reportForceSetBody:
    'Dit nummer wordt op alle gesynchroniseerde apparaten als vast volgend nummer overgenomen.',
  reportForceSetBelowMaxBody:
    'Let op: er bestaan al documenten tot {max}. Toegekende nummers worden nooit opnieuw gebruikt — nieuwe documenten beginnen bij het eerstvolgende hogere vrije nummer. Toch overnemen?',
  reportForceSetDone: 'Het volgende nummer wordt op alle apparaten overgenomen.',
  invoiceForceSetTitle: 'Factuurnummer overnemen?',
  invoiceForceSetBody:
    'Dit nummer wordt op alle gesynchroniseerde apparaten als vast volgend factuurnummer overgenomen.',
  invoiceForceSetBelowMaxBody:
    'Let op: er bestaan al facturen tot {max}. Toegekende nummers kunnen niet opnieuw worden gebruikt — het volgende nummer blijft minstens één hoger dan het hoogste toegekende. Wilt u lager beginnen, annuleer of verwijder dan eerst de betrokken facturen. Toch overnemen?',
  invoiceForceSetDone: 'Het factuurnummer wordt op alle apparaten overgenomen.',
  naechsteGutschriftNr: 'Volgend creditnotanummer',
  naechsteNr: 'Volgend nr.',
  naechsteRechnungsnummer: 'Volgend factuurnummer',
  naechsteAbtretungNr: 'Volgend overdrachtsnummer',
  invoiceNumberFormatHint: 'Met voorloopnullen (bijv. 004 → 005, 006…) of zonder (4 → 5, 6…)',
  invoiceDbMaxHint: 'Hoogste toegekende nr.',
  offerExistingInvoiceGapsLabel: 'Bestaande gaten in de nummering aanbieden',
  offerExistingInvoiceGapsHint:
    'Biedt bij het aanmaken van een factuur ontbrekende nummers uit de recente reeks aan voor hergebruik – met waarschuwing, omdat een al verzonden nummer dubbel zou kunnen worden toegekend.',
  praefixLabel: 'Prefix',
  uebernehmen: 'Overnemen',
  filenameTemplateTitle: 'Sjabloon voor bestandsnamen',
  filenameTemplateScope:
    "Geldt voor de pdf's in de werkmap. Wat u downloadt of per e-mail verzendt, houdt zijn vaste naam.",
  filenameTemplateHint: 'Invulvelden voor bestandsnamen:',
  filenameTemplateRapportLabel: 'Werkrapporten / bestekken / kwitanties',
  filenameTemplateInvoiceLabel: 'Facturen',
  filenameKennzeichenFallback:
    'Nummerplaat: is er geen, dan worden de laatste 6 tekens van het chassisnummer gebruikt.',
  invoiceRowDetailTemplateTitle: 'Extra details op factuurregels',
  invoiceRowDetailEnabledLabel: 'Detailregel op facturen tonen',
  invoiceRowDetailEnabledHint:
    "Bij nieuwe installaties standaard ingeschakeld. Indien ingeschakeld, verschijnt de regel op nieuw gemaakte factuur-pdf's.",
  invoiceRowDetailTemplateLabel: 'Sjabloon voor de detailregel',
  invoiceRowDetailTemplateHint:
    'Optionele kleine detailregel onder de voertuignaam van elke factuurregel.',
  invoiceRowDetailPreviewLabel: 'Voorbeeld:',
  invoiceRowDetailFallbackNote:
    'Lege velden worden met hun benaming en scheidingsteken automatisch weggelaten. {Kennzeichen} toont de nummerplaat — is er geen, dan de laatste 6 tekens van het chassisnummer (VIN).',
  invoiceRowDetailPlaceholdersLabel: 'Invulvelden:',
  invoiceShowDamageTypeLabel: 'Schadetype op factuur tonen',
  invoiceShowDamageTypeHint:
    'Toont onder de kostenplaats het schadetype (hagelschade, parkeerschade of beide).',
  invoiceShowDiscountLabel: 'Klantkorting op factuur tonen',
  invoiceShowDiscountHint:
    'Toont onder elke factuurregel «Bruto» en de verleende klantkorting — louter informatief: gefactureerd bedrag, totalen, btw en QR-betaalgedeelte blijven ongewijzigd. Op verzekeringsfacturen en subfacturen verschijnt hier niets van; facturen van vóór eind juli 2026 blijven ongewijzigd. Is «Berekeningsdetails tonen» actief, dan staan de regels daar in het detailblok.',
  invoiceRowFiguresLabel: 'Berekeningsdetails tonen',
  invoiceRowFiguresHint:
    'Toont PDR AW, de-/montage AW, voertuigforfaits of voorbereiding, PDR- of uurtarief, verbruiksmateriaal en klantkorting onder elke factuurregel — zo komt de specificatie uit op het bedrag van de regel. Waarden die een werkrapport niet bevat, worden weggelaten; op verzekeringsfacturen verschijnt hier niets van. Voor subfacturen is er hieronder een eigen selectievakje.',
  invoiceRowFiguresSubLabel: 'Berekeningsdetails op subfacturen',
  invoiceRowFiguresSubHint:
    'Toont onder de factuurregel hoe de vergoeding is opgebouwd — volgens het vergoedingsmodel (AW × tarief of basis × percentage, incl. toeslagen en uitsluitingen); de specificatie komt uit op het bedrag van de regel. Standaard ingeschakeld voor nieuwe subfacturen; bij een forfaitaire vergoeding verschijnen geen details. Subfacturen van vóór deze update blijven ongewijzigd.',
  invoiceCategoryManageTitle: 'Factuurcategorieën beheren',
  invoiceCategoryManageHint:
    'Eigen categorieën voor handmatige facturen. Ze verschijnen alleen als badge in de factuurlijst — niet op de pdf en niet in de analyse. Nieuwe categorieën worden bij het aanmaken van een factuur automatisch onthouden.',
  invoiceCategoryDeleteConfirm:
    'Categorie «{name}» verwijderen? Bestaande facturen behouden hun categorie.',
  invoiceCategoryColorLabel: 'Kleur',
  invoiceCategoryColorDefault: 'Standaard',
  invoiceCategoryAddPlaceholder: 'Nieuwe categorie…',
  invoiceCategoryAdd: 'Toevoegen',
  invoiceIntroHint:
    'Volledige inleidende tekst (aanhef + begeleidende tekst) voor facturen. Leeg laten = systeemstandaard. Regeleinden worden in de pdf overgenomen.',
  invoiceIntroCompanyLabel: 'Inleidende tekst – zakelijke klanten',
  invoiceIntroMaleLabel: 'Inleidende tekst – particuliere klant (de heer)',
  invoiceIntroFemaleLabel: 'Inleidende tekst – particuliere klant (mevrouw)',
  invoiceClosingLabel: 'Standaardslottekst',
  rechnungstextAnrede: 'Factuurtekst & aanhef',
  rechnungstextPdfScopeHint:
    'Deze teksten staan in de pdf-facturen. E-mailsjablonen stelt u apart in onder «E-mail → E-mailsjablonen».',
  pdfDefaultMaleIntroText:
    'Geachte heer {Nachname},\nHartelijk dank voor uw opdracht. Hierbij brengen wij u de uitgevoerde werkzaamheden in rekening.',
  pdfDefaultFemaleIntroText:
    'Geachte mevrouw {Nachname},\nHartelijk dank voor uw opdracht. Hierbij brengen wij u de uitgevoerde werkzaamheden in rekening.',
  textVorlagen: 'Tekstsjablonen',
  vorschau: 'Voorbeeld',
  zuruecksetzen: 'Terugzetten',
  platzhalterLabel: 'Invulvelden',
  abtretungPrefixLabel: 'Overdrachtsprefix',
  abtretungPara1Label: 'Overdrachtstekst (boven)',
  abtretungPara2Label: 'Aansprakelijkheidstekst (onder)',
  abtretungTextHint:
    'Pas de teksten van de overdrachtsverklaring aan. Leeg laten voor de standaardtekst.',
  receiptOperatorSignatureTitle: 'Kwitantie — handtekening «Bedrag in dank ontvangen»',
  receiptOperatorSignatureHint:
    'Sla hier één keer uw handtekening op. Die komt op elke nieuwe kwitantie met de vermelding «Bedrag in dank ontvangen».',
  receiptOperatorSignatureNameLabel: 'Naam / functie (onder de handtekening)',
  receiptOperatorSignatureClear: 'Handtekening verwijderen',
  orSeparator: 'of',
  'settings.effect.newJobs': 'Geldt voor nieuwe opdrachten. Bestaande blijven zoals ze zijn.',
  'settings.effect.nextSave':
    'Geldt ook voor bestaande opdrachten, zodra ze opnieuw worden opgeslagen.',
  'settings.effect.documents':
    'Geldt voor alle documenten die vanaf nu ontstaan, ook van oude opdrachten. Wat klanten al hebben, blijft zoals het was. Wat u opnieuw opent of verstuurt, draagt het bedrijf, het adres en de rekening van vandaag.',
  'settings.effect.nextDocument': 'Geldt vanaf het volgende document van deze soort.',
  'settings.effect.statistics': 'Verandert in de analyse ook voorbije maanden.',
  'settings.effect.device': 'Geldt alleen op dit apparaat.',
  'settings.search': 'Instelling zoeken',
  'settings.unsavedCount': 'Niet opgeslagen: {n}',
  'settings.unsavedDropped': 'Uw wijzigingen zijn verworpen.',
  'settings.words.logo': 'Briefhoofd, afbeelding',
  'settings.words.company': 'Briefhoofd, afzender, voettekst, Suburb',
  ibanMistyped: 'Deze IBAN bevat een typefout.',
  'settings.terms': 'Termijnen',
  'settings.words.rates': 'Uurtarief, uurloon, prijs per uur',
  'settings.words.taxes': 'MwSt, USt, TVA, IVA, btw, GST, Belasting, btw-nummer, KOR',
  'settings.words.terms': 'Aanmaning, vervaldatum, korting',
  'settings.words.exports': 'Boekhouding, boekhouder, debiteuren, btw-aangifte, Excel, CSV',
  'settings.words.einvoice': 'E-factuur, XML',
  'settings.words.swissCurrency': 'Hagel in CHF afrekenen, frank, euro',
  mehrereBetriebeNew: 'Naam van het nieuwe bedrijf',
  'settings.words.companies': 'Tweede bedrijf, filiaal, profiel',
  'settings.effect.terms':
    'De betalingstermijn geldt voor nieuwe facturen, de andere twee termijnen meteen.',
}
