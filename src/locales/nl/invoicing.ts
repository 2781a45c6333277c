import type { invoicing as german } from '../de/invoicing'

export const invoicing: typeof german = {
  cannotCreditDraft: 'Een concept kan niet worden gecrediteerd — reik eerst de factuur uit.',
  cannotCreditCancelled: 'Geannuleerde facturen kunnen niet worden gecrediteerd.',
  paymentCarriedOver: 'De betaling van {amount} geldt nu voor de nieuwe factuur.',
  paymentOfCancelled:
    'Factuur {nummer} is intussen geannuleerd. Voer de betaling in bij de nieuwe factuur.',
  paymentNotCarriedOver:
    'Voor {nummer} is {amount} ontvangen. De nieuwe factuur heeft een andere valuta en verrekent deze betaling niet.',
  paymentReturned: 'Terugbetaald',
  paymentReturnedTooMuch:
    'Op die dag kan hoogstens {amount} zijn terugbetaald: meer was er niet ontvangen.',
  paymentReturnedSince:
    'Bij {nummer} is van deze betaling sindsdien iets terugbetaald of naar een andere factuur gegaan. Verwijder daar eerst de regel met het minteken.',
  paymentReturnedByCredit: 'Creditnota {nummer} staat op ‘Betaald’. Annuleer deze eerst.',
  paymentDayAhead: 'De betaaldatum ligt meer dan een week in de toekomst.',
  payInvoicesNotOpen: 'Niet alle gekozen facturen staan open.',
  payInvoicesQuestion: '{count} facturen van samen {amount} als vandaag betaald invoeren?',
  waitingPayment: '{amount} terug te betalen of opnieuw te factureren',
  waitingPayments: 'Tegoed',
  waitingPaymentsTooltip:
    'Ontvangen voor geannuleerde facturen: terug te betalen of opnieuw te factureren',
  paymentOfOtherPayer:
    'Voor {nummer} is {amount} ontvangen. De nieuwe factuur gaat naar een andere betaler en verrekent deze betaling niet.',
  draftBadge: 'Concept',
  invoiceNoJobsSelected: 'Selecteer minstens één opdracht.',
  invoicePrefix: 'Factuurprefix',
  invoiceAlreadyInvoicedJobs: 'Enkele van de geselecteerde opdrachten zijn al gefactureerd.',
  invoiceAnother: 'Nog een factuur',
  invoiceSameCustomerRequired: 'Een verzamelfactuur kan alleen voor opdrachten van dezelfde klant.',
  invoiceMixedVatBlocked:
    'Deze opdrachten hebben verschillende btw-tarieven ({saetze}) en kunnen niet op één verzamelfactuur staan. Factureer ze apart.',
  invoiceMixedCurrencyBlocked:
    'Deze opdrachten worden in verschillende valuta gefactureerd ({waehrungen}) en kunnen niet op één verzamelfactuur staan. Factureer ze apart.',
  invoiceNumberAdvancedToast: 'Factuurnummer {number} toegekend.',
  invoiceRecalcWarning: 'Let op: gekoppelde factuur',
  invoiceRecalcWarningSuffix: 'is al verzonden.',
  invoiceRecalcBlockedCredited:
    'Gekoppelde factuur {number} is NIET automatisch bijgewerkt: ze is gecrediteerd. Annuleer de factuur en maak een nieuwe.',
  invoiceRecalcBlockedSplitSub:
    'Gekoppelde factuur {number} is NIET automatisch bijgewerkt: gesplitste verzekeringsfacturen en subfacturen kunnen niet worden herberekend. Annuleer de factuur en maak een nieuwe aan.',
  vatStatusTitle: 'Met of zonder btw?',
  vatStatusNowMessage:
    'Op {nummer} van {betrag} staat geen btw. Tegenwoordig rekent u btw. Wat moet nu gelden?',
  vatStatusPastMessage:
    '{nummer} van {betrag} is met btw. Tegenwoordig rekent u geen btw meer. Wat moet nu gelden?',
  vatStatusWithout: 'Zonder btw',
  vatStatusWith: 'Met btw',
  invoiceDraftExistsTitle: 'Factuur bestaat al',
  invoiceDraftExistsMessage:
    'Voor deze opdracht bestaat al een factuur ({number}). Toch nog een factuur aanmaken?',
  invoiceRecalcBlockedRentalVatFlip:
    'Gekoppelde factuur {number} is NIET automatisch bijgewerkt: de btw-status is gewijzigd en de factuur bevat een huurovereenkomst met vastgelegde btw. Annuleer de factuur en maak een nieuwe aan.',
  issueSuccessToast: 'Factuur {number} uitgereikt.',
  issueFailedToast: 'Uitreiken mislukt — probeer het opnieuw.',
  issueOfflineWarn:
    'Factuurnummer zonder verbinding toegekend — werkt u met meerdere apparaten, reik facturen dan liefst uit met een actieve verbinding.',
  issueNoVaultWarn:
    'Factuurnummer toegekend — er is geen werkmap ingesteld. Kies een map onder Instellingen → Opslag en klik opnieuw op «Uitreiken» om af te ronden.',
  issueVerifyFailedToast: 'Uitreiken niet voltooid — nummercontrole mislukt. Probeer het opnieuw.',
  issueStaleVaultWarn:
    'Opmerking: de synchronisatie was langere tijd inactief — factuurnummers zijn het veiligst bij een actieve verbinding.',
  issueBlockedQuittung:
    'Voor deze opdracht bestaat al een kwitantie — de factuur kan niet worden uitgereikt.',
  issueAlreadyInvoicedTitle: 'Opdracht al gefactureerd',
  issueAlreadyInvoicedMessage:
    'Opdracht {report} is al gefactureerd met factuur {number}. Toch uitreiken?',
  jobTransferBlockInsuranceOnJob:
    'Direct factureren aan de verzekering is niet beschikbaar voor doorgegeven of gedeelde opdrachten.',
  pdfDefaultCompanyIntroText:
    'Geachte heer/mevrouw,\nHartelijk dank voor uw opdracht. Hierbij brengen wij u de uitgevoerde werkzaamheden in rekening.',
  pdfManualInvoiceIntroText: 'Geachte heer/mevrouw,\nHartelijk dank voor uw opdracht.',
  pdfDefaultClosingText:
    'Wij verzoeken u de factuur binnen {Zahlungsfrist} dagen te betalen. Als u vragen hebt, staan wij u graag te woord.\n\nMet vriendelijke groet',
  pdfSubDeviationNotice: 'Opmerking: gereedmelding aan de opdrachtgever verzonden op {datum}.',
  pdfSubDeviationNoticeModified:
    'Opmerking: afwijkingsmelding met wijzigingen aan de opdrachtgever verzonden op {datum}.',
  renumberSentBlocked:
    'Al verzonden documenten worden niet hernummerd — annuleer en vervang ze (factuurcorrectie).',
  subBatchMixedAuftraggeber:
    'Verzamelfactuur niet mogelijk: de gekozen subopdrachten komen van verschillende opdrachtgevers.',
  subBatchMixedCurrency:
    'Verzamelfactuur niet mogelijk: de gekozen subopdrachten hebben verschillende valuta.',
  subBatchMixedSelection:
    'Verzamelfactuur niet mogelijk: subopdrachten en eigen werkrapporten kunnen niet worden gecombineerd.',
  wirdGespeichert: 'Opslaan...',
  zugferdRowExportInactive:
    'Voor dit type factuur is geen ZUGFeRD-XML beschikbaar. Subfacturen en gesplitste verzekeringsfacturen bevatten afwijkende partijen en kunnen geen geldige EN 16931-factuur opleveren.',
  zugferdValidationTitle: 'ZUGFeRD-export — ontbrekende gegevens',
  gapFillTitle: 'Vrij factuurnummer beschikbaar',
  gapFillBody:
    'Door het verwijderen van een niet-verzonden factuur op {date} is nummer {freed} vrijgekomen. U kunt het gat in de nummering opvullen of doorgaan met het volgende nummer.',
  gapFillBodyStructural:
    'Nummer {freed} ontbreekt in uw factuurnummering (gat). U kunt het voor deze factuur gebruiken. Let op: als dit nummer eerder al aan een klant is toegekend, kan een dubbel factuurnummer ontstaan.',
  gapFillUseFreed: 'Gat opvullen — {number} gebruiken',
  gapFillUseFreedHint: 'Aanbevolen: de factuurnummers blijven doorlopend.',
  gapFillUseNext: 'Volgend nummer gebruiken — {number}',
  gapFillUseNextHint: 'Nummer {freed} blijft voorlopig vrij en wordt later opnieuw aangeboden.',
  gapFillNeverAgain: 'Dit nummer niet meer aanbieden',
  gapFillFallbackToast:
    'Het vrije nummer {freed} was niet meer beschikbaar — de factuur is uitgereikt als {number}.',
  insuranceRentalIneligibleAbort:
    'De huurovereenkomst kan niet meer worden gefactureerd. Controleer de keuze in het verzekeringsvenster.',
  insuranceRentalIssueBlocked:
    'Huurovereenkomst {nummer} is al gefactureerd. Annuleer eerst de bestaande factuur.',
  insuranceRentalAlreadyLinkedElsewhere:
    'Huurovereenkomst {nummer} is al gekoppeld aan factuur {andere} — factuur {eigene} is zonder koppeling uitgereikt. Controleer dit.',
  quittungRentalAutoBillSkippedLine:
    'Huurovereenkomst {nummer} wordt niet automatisch gefactureerd: {grund}.',
  quittungRentalSkipReasonVatExempt: 'de opdracht is vrijgesteld van btw',
  quittungRentalSkipReasonCurrency: 'afwijkende valuta',
  quittungRentalSkipReasonVatRate: 'afwijkend btw-tarief',
  quittungRentalSkipReasonAlreadyInvoiced: 'al gefactureerd',
  quittungRentalSkipReasonBilledByReceipt: 'al afgerekend met kwitantie',
  quittungRentalSkipReasonDraftPending: 'er is een conceptfactuur',
  rentalAutoBilledToastSuffix:
    ' · Vervangwagen (huurovereenkomst {nummer}, {betrag}) meegefactureerd. Niet gewenst? Annuleer de factuur (zonder vervangende factuur), pas de betaalwijze aan en maak een nieuwe factuur aan.',
  rentalAutoBillExtraHint: ' Factureer {count} andere huurovereenkomst(en) apart.',
  rentalAutoBillOpenEndedWarning:
    'Huurovereenkomst {nummer} loopt nog (geen einddatum) en is NIET meegefactureerd. Sluit de overeenkomst af en factureer deze apart.',
  rentalAutoBillBatchHint:
    'Verzamelfacturen nemen huurovereenkomsten niet automatisch mee — factureer {count} huurovereenkomst(en) apart.',
  rentalAutoBillParkSurchargeSkipped:
    'Huurovereenkomst {nummer} is NIET meegefactureerd: het werkrapport bevat al een toeslag voor een vervangwagen (dubbele facturering). Factureer de overeenkomst apart.',
  rentalAutoBillDroppedIneligible:
    'Huurovereenkomst {nummer} is NIET meegefactureerd: {grund}. Factureer de overeenkomst apart.',
  rentalAutoAddedIssueBlocked:
    'Huurovereenkomst {nummer} is intussen elders gefactureerd. Verwijder dit concept en maak de factuur opnieuw aan — de vervangwagen wordt dan niet meer meegefactureerd.',
  abbrechen: 'Annuleren',
  cancellationReasonPlaceholder: 'bijv. foutieve posten, verkeerde klant, dubbel ingevoerd...',
  confirmCancellation: 'Annulering bevestigen',
  dokumentStornieren: 'Document annuleren',
  ersatzrechnungErstellen: 'Vervangende factuur aanmaken',
  gutschriftStornieren: 'Creditnota annuleren',
  gutschriftFuer: 'Creditnota voor factuur {nummer} aanmaken?',
  gutschriftBetragUngueltig: 'Voer een geldig bedrag in.',
  gutschriftBetragMax: 'Maximumbedrag: {max}',
  gutschriftBetragMax2: 'max.',
  creditReasonPlaceholder: 'bijv. correctie, klacht, dienst niet geleverd...',
  gutschriftGrund: 'Reden van de creditnota',
  gutschriftGrundPflicht: 'Geef een reden op.',
  creditReasonTold: 'De klant krijgt deze tekst te lezen.',
  quittungStornieren: 'Kwitantie annuleren',
  rechnungStornieren: 'Factuur annuleren',
  rentalStornieren: 'Huurovereenkomst annuleren',
  replacementInvoiceHint:
    'Er wordt een nieuwe factuur met dezelfde posten aangemaakt, die u kunt bewerken.',
  stornoBestaetigung: 'Factuur {nummer} echt annuleren? Dit kan niet ongedaan worden gemaakt.',
  stornoBestaetigungGutschrift:
    'Creditnota {nummer} echt annuleren? Dit kan niet ongedaan worden gemaakt.',
  stornoMitGutschrift:
    'De creditnota van {betrag} wordt ook geannuleerd. De nieuwe factuur vraagt weer het volledige bedrag.',
  stornoBestaetigungDokument:
    'Document {nummer} echt annuleren? Het document blijft bewaard en kan via het ⋮-menu worden teruggezet.',
  stornoBestaetigungQuittung:
    'Kwitantie {nummer} echt annuleren? Het werkrapport gaat terug naar «Klaar».',
  stornoBestaetigungRental:
    'Huurovereenkomst {nummer} echt annuleren? De overeenkomst blijft voor uw administratie bewaard.',
  stornogrundPflicht: 'Geef een reden voor de annulering op.',
  teilgutschrift: 'Gedeeltelijke creditering',
  teilgutschriftZeile: 'Gedeeltelijke creditering',
  teilstornoZeile: 'Gedeeltelijke annulering',
  billingEmail: 'Factuur-e-mail',
  calendarTooltip: 'Kalender',
  customerAbnNumber: 'ABN-nummer klant',
  datePlaceholder: 'DD.MM.JJJJ',
  emailPlatzhalterHint: 'Beschikbare invulvelden',
  manualInvoiceTitle: 'Handmatige factuur aanmaken',
  manualInvoiceNumberPreview: 'Nr. {nummer}',
  manualInvoiceCustomerFromBook: 'Uit adresboek',
  manualInvoiceLineItems: 'Posten',
  manualInvoiceAddRow: 'Regel toevoegen',
  manualInvoiceRemoveRow: 'Regel verwijderen',
  manualInvoiceColDatum: 'Datum',
  manualInvoiceColBeschreibung: 'Omschrijving',
  manualInvoiceColMenge: 'Aantal',
  manualInvoiceColPreis: 'Stukprijs',
  manualInvoiceColTotal: 'Totaal',
  manualInvoicePlaceholderDescription: 'bijv. gereedschap, dienst…',
  manualInvoiceCurrency: 'Valuta',
  manualInvoiceIntroText: 'Inleidende tekst',
  manualInvoiceClosingText: 'Slottekst',
  manualInvoicePlaceholderInsert: 'Invulveld invoegen',
  manualInvoiceDamageTypeLabel: 'Type',
  manualInvoiceDamageTypeHint:
    'Markeert de factuur als hagel- of parkeerschade (badge + typefilter). Verschijnt alleen op de pdf als onder Documenten «Schadetype op factuur tonen» is ingeschakeld.',
  manualInvoiceSubmit: 'Factuur aanmaken',
  manualInvoiceReverseChargeHint:
    'Btw verlegd: er wordt geen btw berekend (EU B2B met geldig btw-nummer).',
  manualInvoiceReverseChargeTip:
    'Tip: om de btw te verleggen (geen btw) moet het btw-nummer van de zakelijke EU-klant zijn ingevuld.',
  manualInvoiceCustomerName: 'Voor- en achternaam',
  manualInvoiceOutOfScopeHint:
    'Niet-belastbare dienst (§3a lid 2 UStG): er wordt geen btw berekend (export naar zakelijke klanten buiten de EU).',
  manualInvoiceEditTitle: 'Handmatige factuur bewerken',
  manualInvoiceUpdate: 'Wijzigingen opslaan',
  manualInvoiceErrorNoCustomer: 'Klant vereist (bedrijf of naam).',
  manualInvoiceErrorNoLines: 'Minstens één regel met omschrijving en positief bedrag vereist.',
  manualInvoiceErrorNegative:
    'Het totaal ligt onder nul. Wat de klant terugkrijgt, hoort in een creditnota.',
  replaceOtherVersionTitle: 'Andere versie vervangen?',
  replaceOtherVersionAction: 'Mijn versie opslaan',
  replaceOtherInvoiceQuestion:
    'Een ander apparaat of venster heeft deze factuur intussen gewijzigd. Moet uw versie gelden? De andere blijft in de geschiedenis bewaard.',
  manualInvoiceErrorCreate: 'Fout bij het aanmaken van de handmatige factuur',
  manualInvoiceAuditLabel: 'Handmatige factuur',
  manualInvoiceOutOfScopeHintGeneric:
    'Niet-belastbare dienst: er wordt geen btw berekend (export naar zakelijke klanten buiten de EU).',
  manualInvoiceOnlyManualEditable: 'Alleen handmatige facturen kunnen zo worden bewerkt.',
  manualInvoiceEditLocked: 'De factuur is al verzonden — bewerken is niet mogelijk.',
  mwstExkl: 'excl.',
  noResults: 'Geen klanten gevonden',
  phRechnungNr: 'Factuurnummer',
  phKunde: 'Klantnaam',
  phDatum: 'Huidige datum',
  phBetrag: 'Bedrag',
  phFirmaName: 'Bedrijfsnaam',
  phZahlungsfrist: 'Betalingstermijn (dagen)',
  rechnungsdatum: 'Factuurdatum',
  invoiceDamageTypeHagel: 'Hagelschade',
  invoiceDamageTypePark: 'Parkeerschade',
  invoiceCategoryLabel: 'Categorie',
  invoiceCategoryPlaceholder: 'bijv. vervangwagen, poetsbeurt …',
  invoiceCategoryRenameConfirm:
    'Categorie «{old}» hernoemen naar «{new}»? Aantal aan te passen facturen: {count}.',
  invoiceCategoryRenameMergeConfirm:
    '«{new}» bestaat al — de categorieën worden samengevoegd. Aantal aan te passen facturen: {count}.',
  invoiceCategoryChangeTitle: 'Categorie wijzigen',
  invoiceCategoryChangeHint:
    'Alleen de badge in de factuurlijst — verschijnt niet op de pdf en niet in de analyse.',
  invoiceCategoryChangeClear: 'Categorie verwijderen',
  invoiceTypeMix: 'Mix',
  invoiceTypeManual: 'Handmatig',
  invoiceCategoryGroupLabel: 'Categorieën',
  manualChfNoteLabel: 'Notitie (optioneel)',
  manualChfNotePlaceholder: 'bijv. bankafschrift 12.03.2026, koers 0.94',
  manualChfClear: 'Invoer verwijderen',
  paymentReceivedTitle: 'Betaling registreren',
  paymentReceivedIntro:
    'Voer het werkelijk ontvangen bedrag in. Bij verzekeringsfacturen: het bedrag volgens de afrekening van de verzekering.',
  paymentAmountLabel: 'Ontvangen bedrag',
  paymentDateLabel: 'Betaaldatum',
  paymentNoteLabel: 'Notitie (optioneel)',
  paymentNotePlaceholder: 'bijv. vermindering door verzekering: spuitwerk niet aanvaard',
  paymentNoDifference: 'Geen verschil — volledig bedrag ontvangen',
  paymentClear: 'Invoer verwijderen',
  writeOffTitle: 'Restbedrag afboeken',
  writeOffIntro:
    'Handel het openstaande restbedrag af — bijv. een aanvaarde vermindering door de verzekering of een oninbaar bedrag. Het factuurbedrag blijft ongewijzigd.',
  writeOffAmountLabel: 'Af te boeken bedrag',
  writeOffAmountExceedsHint: 'Het bedrag mag niet hoger zijn dan het openstaande restbedrag.',
  writeOffReasonLabel: 'Reden',
  writeOffReasonAssessment: 'Aanvaarde vermindering (expertise)',
  writeOffReasonRateCap: 'Uurtarief begrensd',
  writeOffReasonBetterment: 'Aftrek nieuw voor oud',
  writeOffReasonGoodwill: 'Coulance',
  writeOffReasonUncollectible: 'Oninbare vordering',
  writeOffTreatmentLabel: 'Boeking',
  writeOffTreatmentCredit: 'Creditnota',
  writeOffTreatmentExpense: 'Afboeking / oninbare vordering',
  writeOffVatNoteCredit: 'Verlaagt de factuur incl. {tax}.',
  writeOffVatNoteExpense: 'Als kosten geboekt; {tax} wordt niet teruggevorderd.',
  writeOffReversed: 'Afboeking ongedaan gemaakt',
  auditInvoiceCategoryChanged: 'Categorie gewijzigd',
  auditInvoiceDamageTypeChanged: 'Type gewijzigd',
  auditPaymentRecorded: 'Betaling ontvangen',
  auditPaymentCleared: 'Betaling verwijderd',
  auditCreated: 'aangemaakt',
  auditEdited: 'bewerkt',
  auditContextInvoiced: 'gefactureerd',
  auditReplacementCreated: 'Vervangende factuur aangemaakt',
  auditReplacesFor: 'voor',
  auditReplacesStorniert: 'geannuleerd',
  auditManualLocalAmountRemoved: '{currency}-bedrag verwijderd',
  auditManualLocalAmount: 'Handmatig {currency}-bedrag',
  auditJobs: 'opdrachten',
  auditCredited: 'gecrediteerd',
  auditCreditNote: 'Creditnota',
  auditSplitInvoice: 'Splitfactuur',
  auditInsuranceInvoice: 'Verzekeringsfactuur',
  auditInsurance: 'Verzekering',
  auditCustomer: 'Klant',
  auditSubInvoice: 'Subfactuur',
  auditInvoiceNotFound: 'Factuur niet gevonden.',
  auditSplitInvoiceError: 'Fout bij het aanmaken van de splitfactuur',
  auditSubInvoiceError: 'Fout bij het aanmaken van de subfactuur',
  auditSubAgreedPercentSet: 'Afgesproken aandeel vastgelegd',
  auditShortfallWrittenOff: 'Restbedrag afgeboekt',
  auditIssued: 'uitgereikt',
  auditMietvertragAutoBilled: 'Huurovereenkomst automatisch meegefactureerd',
  auditMietvertragAutoBillSkipped: 'Huurovereenkomst niet automatisch meegefactureerd',
  duplicateRenumberedAudit: 'Duplicaat hernummerd',
  saving: '...',
  keineKundenGefunden: 'Geen klanten gevonden',
  invoiceChangedSince: 'De factuur is intussen gewijzigd. Bekijk hem nog eens.',
  invoiceMissingData: 'Op de factuur ontbreekt nog:',
  invoiceJobCancelled: '{nummer} is geannuleerd. Zet het eerst terug om het te factureren.',
  remindCustomer: 'Herinneren',
  creditedInvoiceKeepsJob:
    'De factuur is gecrediteerd. De opdracht kan pas opnieuw worden gefactureerd als ze is geannuleerd.',
  invoiceDeleteCredited:
    'Creditnota {number} hoort bij deze factuur. Annuleer eerst de creditnota.',
  auditJob: 'opdracht',
  invoiceTableDeducted: 'Aftrek',
  invoiceTableDeductedTooltip: 'Creditnota’s en afschrijvingen',
  linkedInvoiceStays:
    'Factuur {nummer} is gecrediteerd of gesplitst en blijft zoals ze is, ook als het bedrag van de opdracht verandert.',
  invoiceChangedAfterSend: 'Factuur {number} is aangepast. De klant heeft nog de vorige.',
  principalBillStays:
    'Factuur {nummer} aan de opdrachtgever blijft zoals zij is totdat u haar onder ‘Subopdracht’ vervangt.',
}
