import type { claims as german } from '../de/claims'

export const claims: typeof german = {
  abtretungNichtGefunden: 'Overdrachtsverklaring niet gevonden',
  abtretungInsurerLabel: 'Verzekeraar',
  abtretungSignedNote: 'Digitaal vastgelegd en ter plaatse ondertekend op',
  abtretungEditWarning:
    'De overdrachtsverklaring is al ondertekend. Door het bewerken wordt de handtekening ongeldig en moet er opnieuw worden ondertekend.',
  abtretungEditConfirm: 'Bewerken en handtekening wissen',
  abtretungLocked: 'Deze overdrachtsverklaring is al verzonden en kan niet meer worden bewerkt.',
  abtretungDeleteConfirm: 'Overdrachtsverklaring {number} verwijderen?',
  abtretungEmailHint: 'Daarheen gaan de documenten over de schade.',
  abtretungDeleted: 'Overdrachtsverklaring verwijderd.',
  abtretungSaved: 'Overdrachtsverklaring opgeslagen.',
  abtretungPdfDownload: 'Pdf downloaden',
  abtretungSignerName: 'Volledige naam',
  abtretungSignerNamePlaceholder: 'Voornaam Achternaam',
  abtretungSignerNameHint:
    'Staat op de pdf onder de handtekening, zodat duidelijk is wie heeft ondertekend.',
  abtretungConsentText:
    'Hierbij draag ik, {Kundenname}, mijn aanspraken uit de verzekerde schade (schade-nr. {SchadenNr}) jegens {Versicherung} over aan {Firma}. {Firma} is gerechtigd de reparatiekosten van {Betrag} rechtstreeks bij de verzekering te vorderen.',
  abtretungConsentPara1:
    'Hierbij draag ik mijn aanspraken jegens de verzekering op vergoeding van de reparatiekosten uit het bovengenoemde schadegeval over aan het volgende reparatiebedrijf:',
  abtretungConsentPara2:
    'Het reparatiebedrijf is gerechtigd de reparatiekosten rechtstreeks met de verzekering af te rekenen. Als de verzekering de kosten niet of slechts gedeeltelijk vergoedt, blijft de eigenaar van het voertuig verplicht de openstaande vorderingen te betalen.',
  statusErstellt: 'Aangemaakt',
  statusVersendet: 'Verzonden',
  abtretungserklaerung: 'Overdrachtsverklaring',
  abtretungserklaerungTitle: 'Overdrachtsverklaring',
  versicherungsnehmer: 'Verzekeringnemer',
  versicherungsgesellschaft: 'Verzekeringsmaatschappij',
  versicherungsadresse: 'Adres van de verzekering',
  schadensdatum: 'Schadedatum',
  reparaturdatum: 'Reparatiedatum',
  unterschrift: 'Handtekening',
  unterschriftDesVersicherungsnehmers: 'Handtekening van de verzekeringnemer',
  erstellenUndUnterschreiben: 'Aanmaken & ondertekenen',
  speichernUndUnterschreiben: 'Opslaan & ondertekenen',
  ortDatum: 'Plaats, datum',
  fahrgestellNr: 'Chassis-nr.',
  addressPlaceholder: 'Straat, postcode gemeente',
  auditUpdated: 'bijgewerkt',
  customerApprovalTitle: 'Klantbevestiging',
  customerApprovalConfirm: 'Bevestigen',
  customerApprovalAmountUntaxed: 'Goedgekeurd bedrag',
  customerApprovalAmountLabel: 'Goedgekeurd bedrag (incl. btw)',
  customerApprovalSignatureLabel: 'Handtekening van de klant',
  customerApprovalConsentText:
    'Hierbij bevestig ik de juistheid van het bestek en geef ik opdracht tot de reparatie.',
  customerApprovalDownload: 'Pdf downloaden',
  customerApprovalSendEmail: 'Per e-mail verzenden',
  customerApprovalSavedNotice:
    'Klantbevestiging opgeslagen. Download de pdf of verzend die per e-mail.',
  customerApprovalReSign: 'Opnieuw bevestigen',
  customerApprovalReSignWarningTitle: 'Wilt u een nieuwe handtekening vastleggen?',
  customerApprovalReSignReassurance:
    'De huidige bevestiging (naam, datum, handtekening) blijft volledig in de geschiedenis bewaard. De nieuwe bevestiging wordt daarnaast opgeslagen.',
  customerApprovalReSignConfirm: 'Opnieuw laten ondertekenen',
  customerApprovalReSignHint:
    'Bevestiging vernieuwen (vervangt de actieve handtekening; de oude blijft in de geschiedenis)',
  currentApprovalLabel: 'Huidige bevestiging',
  printedNameHint:
    'Staat op de pdf onder de handtekening, zodat duidelijk is wie heeft ondertekend.',
  signedDateLabel: 'Datum',
  placeAndDateLabel: 'Plaats, datum',
  signatureRequired: 'Een handtekening is vereist.',
  approvedOn: 'Bevestigd op',
  approvedVersionLabel: 'Bevestigde versie',
  changedAfterApprovalNotice:
    'Dit document is na de klantbevestiging gewijzigd. Een nieuwe bevestiging is aanbevolen.',
  auditCustomerApproved: 'door de klant bevestigd',
  auditCustomerReApproved: 'opnieuw door de klant bevestigd',
  deckblattBetreffPrefix: 'Betreft:',
  deckblattDateLabel: 'Datum:',
  deckblattSalutation: 'Geachte heer/mevrouw,',
  deckblattBodyIntroTemplate:
    'Bijgaand ontvangt u werkrapport {invoiceNr} betreffende de verzekeringnemer:',
  deckblattBodyIntroTemplateMr:
    'Bijgaand ontvangt u werkrapport {invoiceNr} betreffende de verzekeringnemer:',
  deckblattBodyIntroTemplateMrs:
    'Bijgaand ontvangt u werkrapport {invoiceNr} betreffende de verzekeringnemer:',
  deckblattClosing:
    'Wij hopen u hiermee van dienst te zijn. Als u vragen hebt, staan wij u graag te woord.',
  deckblattSignOff: 'Met vriendelijke groet',
  deckblattCheckboxLabel: 'Begeleidende brief voor de verzekering maken',
  deckblatt: 'Begeleidende brief',
  deckblattFilenamePrefix: 'Begeleidende-brief',
  insuranceOfficeSelectLabel: 'Vestiging / filiaal',
  insuranceHeadOffice: 'Hoofdkantoor',
  insuranceAnhaengeGesendet: 'Bijlagen verzonden',
  insuranceNoAddress: 'Geen adres van de verzekering bekend',
  insuranceNoEmail: 'Geen e-mailadres van de verzekering bekend',
  insuranceEmailSubjectDefault: 'Schademelding {SchadenNr} – {Fahrzeug}',
  insuranceEmailBodyDefault:
    'Geachte heer/mevrouw,\n\nIn de bijlage vindt u werkrapport {RapportNr} en de overdrachtsverklaring voor de bovengenoemde schade.\n\nMet vriendelijke groet\n{FirmaName}',
  insuranceEmailBodyUnassigned:
    'Geachte heer/mevrouw,\n\nIn de bijlage vindt u werkrapport {RapportNr} voor de bovengenoemde schade.\n\nMet vriendelijke groet\n{FirmaName}',
  insuranceVatModeLabel: 'Btw-behandeling',
  insuranceVatModePrivate: 'Particulier / geen btw-aftrek',
  insuranceVatModeCompanyFullDeduction: 'Bedrijf met volledige btw-aftrek',
  insuranceVatModePrivateHint:
    'De verzekering betaalt bruto min eigen risico. De klant betaalt het eigen risico.',
  insuranceVatModeCompanyHint:
    'De verzekering betaalt netto min eigen risico. De klant betaalt het eigen risico plus de volledige btw (via de btw-aangifte terug te vorderen).',
  insuranceKopieMissingEmail: 'Geen e-mailadres van de klant bekend.',
  insuranceKopieEmailSubject: 'Kopie: factuur {invoiceNr} — {customerName}',
  insuranceKopieEmailBody:
    'Geachte {customerSalutationName},\n\nTer informatie vindt u in de bijlage een kopie van de documenten bij uw verzekeringsschade.\n\nMet vriendelijke groet\n{userName}\n{userCompany}',
  insuranceKundeKopieRapport: 'Kopie werkrapport',
  insuranceKundeKopieRechnung: 'Kopie verzekeringsfactuur',
  insuranceKundeRealRechnung: 'Factuur (eigen risico)',
  insuranceDiscountWarningTitle: 'Let op – korting op werkrapport',
  insuranceDiscountWarningBody:
    'Op {rapportNr} staat een korting van {pct}% ({amount}).\n\nVoor directe facturering aan de verzekering wordt de korting van het werkrapport verwijderd.',
  insuranceDiscountWarningConfirm: 'Korting verwijderen en doorgaan',
  insuranceDiscountWarningCancel: 'Annuleren',
  resetWorkflowConfirmTitle: 'Directe facturering aan verzekering resetten?',
  resetWorkflowDone: 'Directe facturering aan verzekering gereset',
  resetWorkflowDiscount: 'De korting van {pct}% blijft van het werkrapport verwijderd.',
  resetWorkflowConfirmBody:
    'De verzekeringsafhandeling van deze opdracht wordt verwijderd (incl. eigen risico). De overdrachtsverklaring en eventuele facturen blijven bestaan. Doorgaan?',
  resetWorkflowBlockedInvoices:
    'Annuleer eerst de aangemaakte facturen, daarna kunt u de afhandeling resetten.',
  customerCopyEmailSubject: 'Kopie van uw documenten — {customerName}',
  customerCopyEmailBody:
    'Geachte heer/mevrouw,\n\nIn de bijlage vindt u een kopie van de documenten bij uw opdracht.\n\nMet vriendelijke groet\n{userCompany}',
  splitRechnung: 'Splitfactuur',
  splitRechnungErstellen: 'Splitfactuur aanmaken',
  splitInvoicesCreated: 'Splitfacturen aangemaakt',
  rechnungVersicherung: 'Factuur verzekering',
  rechnungKunde: 'Factuur klant (eigen risico)',
  rechnungErstellen: 'Factuur aanmaken',
  kundeZahltSelbstbehalt: 'Klant betaalt eigen risico',
  kundeZahltNichts: 'Klant betaalt niets',
  kundeZahlt: 'Klant betaalt',
  werkstattUebernimmtTeilweise: '{company} neemt een deel op zich',
  werkstattUebernimmtVollstaendig: '{company} neemt alles op zich',
  werkstatt: 'Werkplaats',
  werkstattKulanz: 'Coulance {company}',
  versicherungsfall: 'Verzekeringsgeval',
  abtretungFormerInsurer:
    'Ondertekend voor {angaben}. Voor {versicherung} is een nieuwe handtekening nodig.',
  abtretungEmpfehlung: 'Aanbevolen: ondertekend vóór verzending',
  erneutSenden: 'Opnieuw verzenden',
  kontrolltotal: 'Controletotaal',
  keinSelbstbehalt: 'Geen eigen risico — alleen verzekeringsfactuur',
  prozent: 'Procent',
  festbetrag: 'Vast bedrag',
  invoiceNachStep3Hint: 'De factuur is pas beschikbaar na het aanmaken (stap 3).',
  kopieRechnungNachStep4Hint:
    'Een kopie van de verzekeringsfactuur is pas beschikbaar na het aanmaken (stap 3).',
  versicherungsrechnung: 'Verzekeringsfactuur',
  hagelschadenLabel: 'Hagelschade',
  dokumenteVersenden: 'Documenten verzenden',
  sektionVersicherung: 'Aan de verzekering',
  sektionKunde: 'Aan de klant',
  anVersicherungSenden: 'Naar verzekering verzenden',
  anKundeSenden: 'Naar klant verzenden',
  autoCompleteHint:
    'De opdracht wordt bij het aanmaken van de factuur automatisch op «Klaar» gezet',
  insuranceRentalPayerLabel: 'Wie betaalt het huurvoertuig?',
  insuranceRentalPayerInsurance: 'Verzekering',
  insuranceRentalPayerCustomer: 'Klant',
  insuranceRentalPayerNone: 'Niet meefactureren',
  insuranceRentalContractLine:
    'Huurovereenkomst {nummer} — {fahrzeug}, {tage} dagen ({periode}) · {betrag}',
  insuranceRentalContractLineOne:
    'Huurovereenkomst {nummer} — {fahrzeug}, {tage} dag ({periode}) · {betrag}',
  insuranceRentalPickerLabel: 'Huurovereenkomst',
  insuranceRentalOpenEndedHint: 'Registreer eerst de teruggave — dan staat vast wat de auto kost.',
  insuranceRentalAlreadyBilledHint: 'Al gefactureerd',
  insuranceRentalCurrencyMismatchHint: 'Andere valuta — factureer apart',
  insuranceRentalVatRateMismatchHint: 'Ander btw-tarief — factureer apart',
  insuranceRentalVatExemptHint:
    'Van btw vrijgestelde opdracht — factureer de huurovereenkomst apart',
  insuranceRentalPendingSplitHint:
    'Geblokkeerd door openstaande splitconcepten — kies hieronder «Splitconcepten weggooien».',
  insuranceRentalDraftPendingHint:
    'Een conceptfactuur verwijst naar deze huurovereenkomst — zie tabblad Facturen.',
  insuranceRentalMoreContractsHint: 'Factureer andere huurovereenkomsten apart.',
  insuranceRentalSeedCashHint:
    'Volgens de huurovereenkomst al contant/anders betaald — standaard: niet meefactureren.',
  insuranceRentalCashOverrideHint:
    'Volgens de huurovereenkomst al contant/anders betaald — controleer of er niet dubbel wordt gefactureerd.',
  insuranceRentalPreviewDavon: 'waarvan vervangwagen ({nummer})',
  insuranceRentalKontrolltotalSuffix: '(incl. vervangwagen)',
  insuranceRentalBilledSummary:
    'Vervangwagen (huurovereenkomst {nummer}) gefactureerd: {zahler}, {betrag}',
  insuranceRentalNotBilledSummary: 'Vervangwagen: niet meegefactureerd',
  insuranceRentalNotBilledYetHint: 'Huurovereenkomst nog niet gefactureerd — factureer deze apart.',
  insuranceRentalForeignInvoiceWarning:
    'De huurovereenkomst is apart gefactureerd — controleer de bedragen.',
  insuranceRentalSnapshotMismatchWarning:
    'De huurovereenkomst is na het factureren gewijzigd — controleer de bedragen.',
  insuranceRentalParkSurchargeConfirm:
    'Het werkrapport bevat al een toeslag voor een vervangwagen ({zuschlag}). Huurovereenkomst {nummer} ({betrag}) toch meefactureren?',
  insuranceRentalStalePickConfirm:
    'De gekozen huurovereenkomst {nummer} is niet meer de nieuwste keuze. Toch met deze overeenkomst doorgaan?',
  insuranceRentalDiscardDrafts: 'Splitconcepten weggooien',
  insuranceRentalDiscardDraftsConfirm:
    'Beide splitconcepten definitief weggooien? Er zijn nog geen factuurnummers toegekend.',
  insuranceRentalProbeError:
    'De huurovereenkomsten konden niet worden gecontroleerd — open het venster opnieuw.',
  insuranceRentalBilledSummarySplit:
    'Vervangwagen (huurovereenkomst {nummer}) {gesamt} gefactureerd: verzekering {netto} (netto), klant {mwst} ({steuer})',
  insuranceRentalReasonBilledByReceipt:
    'Al afgerekend met kwitantie — annuleer voor de splitfactuur eerst de kwitantie.',
  rentalInvoiceInsuranceAgreed:
    'Afgesproken is dat de verzekeraar de vervangwagen betaalt. Deze factuur gaat naar de huurder.',
  rentalInvoiceParkSurchargeWarning:
    'Opmerking: de bijbehorende parkeerschade bevat al een toeslag voor een vervangwagen. Controleer of er niet dubbel wordt gefactureerd.',
  auditSplitDraftsDiscarded: 'Splitconcepten weggegooid',
  color: 'Kleur',
  insurance: 'Verzekering',
  schadenNr: 'Schade-nr.',
  drucken: 'Afdrukken',
  fahrzeug: 'Voertuig',
  insuranceBilledAs: 'Op factuur {nummer} staat: {angaben}',
  insuranceLockedHint:
    'Eigen risico en btw-behandeling blijven zoals ze zijn gefactureerd. Annuleer eerst de facturen om ze te wijzigen.',
  insuranceDiscountStays:
    'De korting op {rapportNr} kan hier niet worden verwijderd, omdat deze versie het tarief niet kent. Werk Zelvano bij.',
  receiptInsuranceHint:
    'Directe verzekering: {versicherung} moet hiervan {betrag} betalen. Met deze kwitantie betaalt de klant alles.',
  insuranceNotNamed: 'In de opdracht staat geen verzekering.',
  insuranceHalfMissing:
    '{betrag} is niet gefactureerd: een van de twee facturen ontbreekt of is geannuleerd. Verwijder ook de andere om opnieuw te factureren.',
  invoiceInsuranceHint:
    'Directe verzekering: {versicherung} moet hiervan {betrag} betalen. Met deze factuur betaalt de klant alles.',
  insuranceDeductibleLimit:
    'Het eigen risico moet lager zijn dan {limit}, anders blijft er voor de verzekeraar niets te betalen over.',
  selbstbehalt: 'Eigen risico',
  dokumente: 'Documenten',
  preparing: 'Wordt voorbereid...',
  gesendet: 'Verzonden',
  erstellt: 'Aangemaakt',
  abtretung: 'Overdrachtsverklaring',
  erstellen: 'Aanmaken',
  anzeigen: 'Tonen',
  netto: 'Netto',
  rapport: 'Werkrapport',
  loading: 'Laden...',
  errorGeneric: 'Er is een fout opgetreden.',
  errorPrintJob: 'Fout bij het afdrukken',
  nurRechnung: 'Alleen factuur',
}
