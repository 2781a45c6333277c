import type { jobFiles as german } from '../de/jobFiles'

export const jobFiles: typeof german = {
  subImportShareOlderVersionWarning:
    'De sub werkt met een oudere programmaversie ({sender}) die het aandeel verbruiksmateriaal niet kent. De afrekening bevat waarschijnlijk het volledige verbruiksmateriaal; controleer het bedrag voordat u betaalt.',
  subSenderUnprovenTitle: 'Afzender niet geverifieerd',
  subSenderUnproven:
    'Voor {company} is hier een sleutel opgeslagen, maar dit bestand is er niet mee versleuteld. Het kan van iemand anders komen. Vraag de afzender voordat u het overneemt.',
  subOlderFileWarning:
    'Dit bestand is ouder dan de stand die dit rapport al heeft — de import zet het terug naar de eerdere stand.',
  subReportReplacesWarning:
    "U hebt dit rapport sinds de laatste uitwisseling gewijzigd — de import vervangt werk en foto's door de versie van de onderaannemer. Uw prijzen en uw voertuiggegevens blijven.",
  subSelfImportWarning:
    'Dit bestand komt van uw eigen installatie. Een opdracht kan niet aan uzelf worden verzonden.',
  subImportNewerVersionWarning:
    'Dit bestand is met een nieuwere programmaversie gemaakt ({sender}; hier: {own}). De import werkt, maar sommige nieuwe gegevens worden mogelijk niet getoond.',
  subFertigmeldungImportConfirm: 'Gereedmelding accepteren',
  subOriginalReport: 'Oorspronkelijke opdracht',
  subReportPriceHere: 'De opdracht kost hier daarna {after} in plaats van {before}.',
  subReportForOlderOrder:
    'Het rapport beantwoordt een eerdere opdracht, niet de laatste die u hebt verzonden.',
  subReportOfPaidOrder:
    'Het rapport hoort bij de eerdere, betaalde opdracht. De nieuwe opdracht blijft open.',
  subReportKeepsEntries: 'Deze gegevens blijven zoals ze hier staan:',
  subReportOtherEntry: '{own} (in het rapport {reported})',
  subAuftraggeberCustomerInformedLine: 'Klant geïnformeerd',
  subDuplicateWarning: 'Deze opdracht is al geïmporteerd',
  subDelegationCardTitle: 'Delegatie — schade ter plaatse opnemen',
  subDelegationImportHint:
    'Bij het importeren worden opdrachtgever en klant overgenomen. Maak daarna een nieuw werkrapport voor deze opdrachtgever aan — de klant staat klaar in het adresboek.',
  subDelegationImportConfirm: 'Delegatie accepteren',
  subJobImportTitle: 'Subopdracht importeren',
  subJobImportConfirm: 'Importeren',
  subJobDetails: 'Opdrachtdetails',
  subCompletionImportTitle: 'Gereedmelding importeren',
  subCompletionFrom: 'Afwijkingsmelding van',
  subCompletionImportConfirm: 'Afwijking accepteren',
  subRapportUnchangedHeadline: 'Opdracht afgerond — geen aanpassingen',
  subRapportUnchangedSubtext: 'Het werkrapport is identiek aan wat u hebt verzonden.',
  subRapportModifiedHeadline: 'Opdracht afgerond — met aanpassingen',
  subRapportModifiedSubtext: 'De sub heeft het werkrapport gewijzigd. Controleer het.',
  subUpdateImportTitle: 'Update van een bestaande opdracht',
  subUpdateImportBody:
    'Al geïmporteerd als {number} — de import brengt dit werkrapport naar de nieuwste stand.',
  subUpdateImportInvoiceHint:
    'Gereedmelding met factuur — de opdracht wordt als «Klaar» gemarkeerd.',
  subUpdateInvoiceAffectedHint:
    'Heeft gevolgen voor de factuur{number} — controleer deze na de import (zelf annuleren/crediteren).',
  subKeyDecryptLabel: 'Dit bestand is versleuteld',
  subKeyWrong: 'Verkeerde sleutel. Probeer het opnieuw.',
  subKeyDecryptBtn: 'Ontsleutelen',
  subKeyPlaceholder: 'PDR-… (ontvangen van de opdrachtgever)',
  subForwardImportTitle: 'Doorgestuurde opdracht',
  subForwardFrom: 'Doorgestuurd door',
  subForwardAuftraggeberCard: 'Opdrachtgever',
  subForwardAuftraggeberHint:
    'Het werkrapport wordt als subopdracht voor deze opdrachtgever overgenomen — u rekent af met de opdrachtgever, niet met het bedrijf dat doorstuurt.',
  subForwardConflictOwn:
    'Werkrapport {number} is van u — u hebt het zelf doorgestuurd. Gebruik «Doorsturen intrekken» bij het gearchiveerde werkrapport.',
  subForwardNumberConflict:
    'Werkrapportnummer {number} bestaat al in dit bedrijf — de opdracht kan hier niet worden geïmporteerd.',
  subForwardStandingTermsTitle: 'Vergoeding — bestaande voorwaarden',
  subForwardStandingTermsBody: 'Uw bestaande voorwaarden met {auftraggeber} worden overgenomen.',
  subForwardReferenceTitle: 'Voorwaarden van {sub} (alleen ter info)',
  subForwardImportConfirm: 'Opdracht overnemen',
  subForwardTermsTitle: 'Uw vergoeding met de opdrachtgever',
  subForwardTermsBody:
    'Voor {auftraggeber} zijn op dit apparaat geen voorwaarden opgeslagen. Vul het afgesproken aandeel in voordat u de opdracht overneemt.',
  subForwardTermsPercentLabel: 'Aandeel (% van nettobedrag)',
  subForwardTermsDaysLabel: 'Betalingstermijn (dagen)',
  subForwardTermsPercentInvalid: 'Vul een aandeel tussen 1 en 100 % in.',
  subForwardTermsPreview: '{percent}% van het nettobedrag · betalingstermijn {days} dagen',
  subForwardTermsPreviewOne: '{percent}% van het nettobedrag · betalingstermijn {days} dag',
  subCorrectionImportTitle: 'Correctie van de opdrachtgever',
  subCorrectionImportConfirm: 'Correctie overnemen',
  subCorrectionImportInvoiceConfirm: 'Importeren & factuur bijwerken',
  subCorrectionFrom: 'Correctie van',
  subCorrectionTargetTitle: 'Werkt werkrapport {number} bij',
  subCorrectionTargetBody:
    'De opdrachtgever heeft het werkrapport aangepast — de import neemt de wijzigingen over in uw werkrapport.',
  subCorrectionLocalEditsWarning:
    'U hebt dit werkrapport sinds de laatste verzending zelf bewerkt — de import vervangt uw wijzigingen door de versie van de opdrachtgever.',
  subCorrectionNoTargetHint:
    'Bij deze correctie is in dit bedrijf geen passend werkrapport gevonden ({number}).',
  subCorrectionInvoiceTitle: 'Factuur aan de opdrachtgever',
  subCorrectionInvoiceAutoBody:
    'Factuur {number}: {old} → {new} (annulering + vervangende factuur)',
  subCorrectionInvoiceMultiJob:
    'De vervangende factuur herberekent alle werkrapporten van deze factuur: {numbers}',
  subCorrectionInvoiceManualBody: 'De factuur wordt niet automatisch aangepast.',
  subCorrectionInvoiceDelta:
    'Tot nu toe {old} — de correctie geeft {new}. Annuleer of crediteer de factuur daarna zelf.',
  subCorrectionInvoiceReasonCancelled: 'De factuur is al geannuleerd.',
  subCorrectionInvoiceReasonPaid:
    'Voor de factuur is al een betaling geregistreerd — annuleren gebeurt niet automatisch.',
  subCorrectionInvoiceReasonJobMissing: 'Een werkrapport van deze factuur is niet gevonden.',
  subCorrectionInvoiceReasonZeroLine:
    'Een factuurregel zou op 0.00 uitkomen — spreek eerst de vergoeding af.',
  subCorrectionInvoiceReasonBatchGate:
    'De factuur kan niet automatisch opnieuw worden aangemaakt (bijv. verschillende valuta).',
  subTermsUpdateCardTitle: 'Nieuwe voorwaarden',
  subTermsUpdateCardBody:
    '{company} heeft de vergoeding voor toekomstige opdrachten aangepast. Bij het importeren worden alleen deze voorwaarden overgenomen — er komt geen nieuwe opdracht en bestaande werkrapporten blijven ongewijzigd.',
  subTermsUpdateImportConfirm: 'Voorwaarden overnemen',
  mehrereBetriebeCorrectionNoMatchHint:
    'Bij deze correctie is er in dit bedrijf geen passend werkrapport. De correctie hoort mogelijk bij uw andere bedrijf.',
  mehrereBetriebeCorrectionArchivedHint:
    'Het bijbehorende werkrapport is in dit bedrijf gearchiveerd — hef de archivering op en importeer opnieuw. Of het bestand hoort bij uw andere bedrijf.',
  mehrereBetriebeForwardConflictHint:
    'Het werkrapportnummer bestaat al in dit bedrijf. De doorgestuurde opdracht hoort mogelijk bij uw andere bedrijf.',
  mehrereBetriebeCurrentBadge: 'Huidig bedrijf',
  mehrereBetriebeCompletionNoMatchHint:
    'Bij deze gereedmelding is er in dit bedrijf geen passende opdracht. De melding hoort mogelijk bij uw andere bedrijf.',
  mehrereBetriebeDefaultLabel: 'Standaardbedrijf',
  mehrereBetriebeOpenFileTitle: 'In welk bedrijf openen?',
  mehrereBetriebeOpenFileHint:
    'Op deze computer zijn meerdere bedrijven ingesteld. Kies het bedrijf waarvoor dit bestand is bestemd.',
  mehrereBetriebeOpenFileAction: 'In «{label}» openen',
  mehrereBetriebeOpenFileWrongKeyHint:
    'Geen van de opgeslagen sleutels past. Is dit bestand voor uw andere bedrijf bestemd, open het dan daar — de juiste sleutel is daar mogelijk opgeslagen. Voer anders hieronder de ontvangen sleutel in.',
  mehrereBetriebeOpenFileError:
    'Het andere bedrijf kon niet worden gestart. Open het zelf en importeer het bestand daar.',
  subBaseNetAfterDiscount: 'nettobedrag na korting (zonder btw)',
  tage: 'dagen',
  parkSurchargesTotal: 'Totaal toeslagen',
  perHourShort: 'u',
  withInvoice: 'met factuur',
  analyzing: 'Bestand wordt geanalyseerd...',
  importieren: 'Importeren',
  fotos: "Foto's",
  jobTransferExportTitle: 'Opdracht doorgeven',
  jobTransferRecipientLabel: 'Ontvanger (alleen voor u)',
  jobTransferRecipientPlaceholder: 'bijv. Carrosserie Voorbeeld BV',
  jobTransferEncrypt: 'Bestand versleutelen',
  jobTransferSignatureNote:
    'Handtekeningen van klanten, het opleveringsprotocol, facturen en uw interne notities worden NIET doorgegeven.',
  jobTransferEmailSubject: 'Doorgegeven opdracht',
  jobTransferEmailBody:
    'In de bijlage vindt u opdracht {nr}. Importeer het bijgevoegde .zvx-bestand in Zelvano — de opdracht verschijnt bij u als eigen opdracht met uw nummer en uw briefhoofd.',
  jobTransferDoneFull: 'Opdracht {nr} doorgegeven — de regel is nu vergrendeld.',
  jobTransferDoneShared: 'Opdracht {nr} gedeeld — uw kopie blijft actief.',
  jobTransferImportTitle: 'Opdracht overnemen',
  jobTransferFrom: 'Van',
  jobTransferOriginalNumber: 'Nummer bij afzender',
  jobTransferSenderTotal: 'Totaalbedrag bij afzender',
  jobTransferPhotoCountMismatch:
    "Het bestand bevat {have} foto's, er waren er {want} aangekondigd.",
  jobTransferSharedNote:
    'Gedeelde opdracht: elk bedrijf factureert zijn eigen aandeel. Maak hiervoor een handmatige factuur aan — «Factuur aanmaken» zou het volledige bedrag factureren.',
  jobTransferKeyPlaceholder: 'PDR-… (ontvangen van het andere bedrijf)',
  jobFileDamaged:
    'Het bestand “{filename}” is beschadigd of onvolledig. Vraag om het opnieuw te sturen.',
  jobFileUnreadable:
    'Het bestand “{filename}” kan niet worden gelezen. Misschien is het verplaatst of verwijderd.',
  jobTransferInvalidFile: 'Ongeldig bestand',
  jobTransferIsSubFileTitle: 'Dit is een subopdracht',
  jobTransferIsSubFileBody:
    'Dit bestand is een subopdracht, geen doorgegeven opdracht. Open het via het postvak voor subopdrachten.',
  jobTransferImported: 'Opdracht overgenomen als {nr}.',
  jobTransferIsTransferFile: 'Dit is een doorgegeven opdracht',
  jobTransferIsTransferFileHint:
    'Dit bestand is geen subopdracht, maar een doorgegeven opdracht. Die wordt als eigen opdracht met uw nummer en uw briefhoofd geïmporteerd.',
  jobTransferOpenImport: 'Doorgegeven opdracht openen',
  jobTransferModeTitle: 'Manier van doorgeven',
  jobTransferModeFull: 'Volledig doorgeven',
  jobTransferModeFullHint:
    'Het andere bedrijf neemt de opdracht over en factureert 100 %. Uw opdracht wordt op «Doorgegeven» gezet en vergrendeld.',
  jobTransferModeShared: 'Met partner delen',
  jobTransferModeSharedHint:
    'Beide bedrijven werken aan het voertuig en factureren elk hun eigen aandeel. Uw opdracht blijft actief. Voor uw aandeel maakt u een handmatige factuur aan.',
  jobTransferMessageLabel: 'Bericht aan de ontvanger (optioneel)',
  jobTransferMessagePlaceholder: "bijv. foto's van het dak ontbreken nog, die stuur ik morgen.",
  jobTransferMessageHint:
    'Wordt de ontvanger bij het importeren getoond. Het bericht zit in het bestand — bij een onversleutelde export dus ook onversleuteld.',
  jobTransferEncryptOn: 'aan',
  jobTransferEncryptOff: 'uit',
  jobTransferEncryptHint:
    'De sleutel gaat APART naar de ontvanger — nooit in dezelfde e-mail als het bestand.',
  jobTransferKeyByEmail: 'Sleutel per e-mail verzenden',
  jobTransferKeyRegenerate: 'Opnieuw genereren',
  jobTransferKeyRegenerateHint:
    'De vorige sleutel opent het bestand dat het partnerbedrijf al heeft.',
  jobTransferKeyReused: 'Vorige sleutel — die opent ook het bestand dat u al hebt doorgegeven.',
  jobTransferBlockNotFound: 'Opdracht niet gevonden.',
  jobTransferBlockDocType: 'Alleen bestekken en werkrapporten kunnen worden doorgegeven.',
  jobTransferBlockSubRelated:
    'Subopdrachten kunnen niet worden doorgegeven — stuur ze door naar een andere sub.',
  jobTransferBlockInvoiced: 'Voor deze opdracht bestaat al een factuur.',
  jobTransferBlockReceipted: 'Deze opdracht is al met een kwitantie afgerekend.',
  jobTransferBlockStatus: 'In deze status kan de opdracht niet worden doorgegeven.',
  jobTransferBlockInsurance:
    'Deze opdracht wordt rechtstreeks met de verzekering afgehandeld. Doorgeven en delen is dan niet mogelijk — rond de afhandeling eerst af of breek deze af.',
  jobTransferBlockRegionTitle: 'Andere regio',
  jobTransferBlockRegionBody:
    'Dit bestand komt uit regio {from}, dit apparaat werkt in {to}. Bedragen zouden anders worden afgerond — daarom is de import geblokkeerd.',
  jobTransferBlockCurrencyTitle: 'Andere factureringsvaluta',
  jobTransferBlockCurrencyBody:
    'De afzender factureert hagelschade op deze tarieftabel in een andere valuta dan dit apparaat. Bij de eerste keer opslaan zouden valuta en afronding van de opdracht veranderen — daarom is de import geblokkeerd. Stem de instelling «Factureringsvaluta Zwitserse tabellen» op elkaar af.',
  jobTransferBlockSelfTitle: 'Dit is uw eigen bestand',
  jobTransferBlockSelfBody:
    'U hebt dit bestand zelf gemaakt. Gebruik «Doorgeven ongedaan maken» in het ⋮-menu van de regel om de opdracht terug te halen — een import zou een tweede kopie met een nieuw nummer aanmaken.',
  jobTransferBlockDuplicateTitle: 'Al geïmporteerd',
  jobTransferBlockDuplicateBody: 'Deze doorgegeven opdracht is al geïmporteerd als {nr}.',
  jobTransferBlockVersionTitle: 'Nieuwere programmaversie nodig',
  jobTransferBlockVersionBody:
    'Dit bestand is met een nieuwere versie van Zelvano gemaakt. Werk het programma bij.',
  jobTransferWarnRental:
    'Bij deze opdracht hoort een lopende huurovereenkomst ({nr}). Die wordt NIET doorgegeven en blijft bij u.',
  jobTransferWarnAlready:
    'Deze opdracht is al doorgegeven of gedeeld. Een nieuwe export vervangt de opgeslagen sleutel — de vorige is hieronder al ingevuld.',
  jobTransferWarnSameJob:
    'U hebt al een opdracht voor dit voertuig en deze klant ({nr}). Controleer of dit echt een tweede opdracht is.',
  jobTransferConfirmTitle: 'Bestand doorgegeven?',
  jobTransferConfirmBody:
    'Is het bestand echt opgeslagen of verzonden? De opdracht wordt nu op «Doorgegeven» gezet en vergrendeld.',
  jobTransferConfirmYes: 'Ja, doorgegeven',
  jobTransferPlainEmailTitle: 'Onversleuteld verzenden?',
  jobTransferPlainEmailBody:
    'Het bestand bevat naam en adres van de klant en de volledige schade en gaat onversleuteld per e-mail. U kunt in plaats daarvan «Bestand versleutelen» openklappen en de sleutel apart sturen.',
  jobTransferPlainEmailYes: 'Toch verzenden',
  jobTransferCustomerTitle: 'Klant',
  jobTransferCustomerLink: 'Aan bestaande klant koppelen',
  jobTransferCustomerMaybe: 'Is dit misschien de klant?',
  jobTransferCustomerSpellingNote: 'afwijkende schrijfwijze',
  jobTransferCustomerSimilarNote: 'vergelijkbare naam — controleer dit',
  jobTransferCustomerAmbiguous: 'meerdere klanten met deze naam — controleer dit',
  jobTransferCustomerCreate: 'Als nieuwe klant toevoegen',
  jobTransferCustomerNone: 'Zonder klant importeren',
  jobTransferCustomerNoneHint: 'Later in de opdracht toewijzen.',
  jobTransferRevertConfirm:
    'De opdracht wordt weer vrijgegeven en kan hier worden bewerkt en gefactureerd. Controleer of het andere bedrijf de opdracht NIET heeft overgenomen — anders ontstaan er twee facturen voor dezelfde reparatie.',
  jobTransferRevertDone: 'Doorgeven ongedaan gemaakt — de opdracht is weer vrijgegeven.',
  jobTransferRevertSharedConfirm:
    'De markering «Gedeeld» wordt verwijderd. De opdracht was nooit vergrendeld en blijft ongewijzigd — controleer wel of het partnerbedrijf het bestand echt niet heeft ontvangen.',
  jobTransferRevertSharedDone: 'Delen gestopt — de markering is verwijderd.',
  auditTransferredOutFull: 'Opdracht volledig doorgegeven',
  auditTransferredOutShared: 'Opdracht met partner gedeeld',
  auditTransferredIn: 'Opdracht overgenomen',
  timelineEventTransferredOut: 'Opdracht doorgegeven',
  timelineEventTransferredIn: 'Opdracht overgenomen',
  timelineEventTransferReverted: 'Doorgeven ongedaan gemaakt',
  jobPackageExportMissingAttachments:
    'Pakket gemaakt — {n} bijlage(n) konden niet worden gelezen (geen toegang tot de opdrachtmap).',
  jobPackageExportWithWarnings: 'Pakket gemaakt — zie README.txt in de ZIP voor opmerkingen.',
  jobPackageExportFailed: 'Export mislukt.',
  jobPackageReadmeTitle: 'Zelvano — opdrachtpakket',
  jobPackageReadmeCreated: 'Aangemaakt op',
  jobPackageReadmeReport: 'Werkrapport-nr.',
  jobPackageReadmeCustomer: 'Klant',
  jobPackageReadmeVehicle: 'Voertuig',
  jobPackageReadmePlate: 'Nummerplaat',
  jobPackageReadmeVin: 'Chassis-nr.',
  jobPackageReadmeDate: 'Datum',
  jobPackageReadmeStatus: 'Status',
  jobPackageReadmeRegion: 'Regio',
  jobPackageReadmeContents: 'Inhoud',
  jobPackageReadmeNotes: 'Opmerkingen',
  jobPackageReadmePhotos: "Foto's",
  jobPackageReadmeAttachments: 'Bijlagen',
  jobPackageReadmeHistory: 'Activiteiten',
  jobPackageReadmeAttachmentsMissing:
    '{n} bijlage(n) konden niet worden gelezen (geen toegang tot de opdrachtmap of bestand niet gevonden).',
  jobPackageReadmeChainValid: 'Hashketen gecontroleerd',
  jobPackageReadmeChainInvalid: 'Hashketen ongeldig vanaf item {id}',
  jobPackageReadmePdfFallback: 'Pdf-conversie mislukt — HTML bijgevoegd',
  jobPackageReadmeReportFailed: 'Het werkrapport kon niet worden gemaakt',
  jobPackageReadmeGenerated: 'Gemaakt met Zelvano',
  subStateZugewiesen: 'toegewezen',
  subStateInArbeit: 'in uitvoering',
  subStateOffen: 'open',
  subStateBezahlt: 'betaald',
  subStateStorniert: 'geannuleerd',
}
