import type { receiving as german } from '../de/receiving'

export const receiving: typeof german = {
  externBilledModalTitle: 'Als gefactureerd markeren',
  externBilledModalText:
    'Het werkrapport wordt zonder factuur in de app als gefactureerd gemarkeerd — bijv. omdat het met een handmatige factuur of extern is afgerekend. De reden wordt in de geschiedenis bewaard.',
  externBilledReasonLabel: 'Reden',
  externBilledReasonPlaceholder:
    'bijv. handmatige factuur MR-12 — voertuig 50/50 met partner gedeeld',
  externBilledConfirm: 'Markeren',
  subForwardModalTitle: 'Naar andere sub doorsturen',
  subForwardModalBody:
    'De opdracht van {auftraggeber} wordt naar een ander bedrijf doorgestuurd. Dat neemt het werkrapport over en rekent rechtstreeks met de opdrachtgever af; uw werkrapport wordt gearchiveerd.',
  subForwardRecipientTitle: 'Ontvanger',
  subForwardModeContact: 'Uit contacten',
  subForwardModeManual: 'Handmatig invoeren',
  subForwardPickContact: 'Sub kiezen…',
  subForwardManualCompany: 'Bedrijf',
  subForwardManualEmail: 'E-mail',
  subForwardSaveContact: 'Als contact opslaan',
  subForwardSaveContactHint:
    'De encryptiesleutel wordt opgeslagen — de volgende keer stuurt u met één klik naar dit bedrijf door.',
  subForwardNotifyAuftraggeber: '{auftraggeber} informeren',
  subForwardNotifyAuftraggeberHint:
    'Na het verzenden wordt een tweede e-mail aan de opdrachtgever geopend die het doorsturen aankondigt (zonder bestandsbijlage).',
  subForwardEncryptedAufHint:
    'Uw verbinding met de opdrachtgever is versleuteld. De sleutel wordt NIET doorgestuurd — het nieuwe bedrijf verzendt eerst onversleuteld aan de opdrachtgever, tot die met het bedrijf een eigen sleutel instelt.',
  subForwardNoEmailHint: 'Dit contact heeft geen e-mailadres — alleen downloaden is mogelijk.',
  subForwardFileOut:
    'Is het bestand echt opgeslagen of verzonden? Het werkrapport wordt nu gearchiveerd en is daarna van {sub}.',
  subForwardDownloadBtn: 'Bestand downloaden',
  subForwardSendBtn: 'Per e-mail verzenden',
  subSendFailed: 'Verzenden mislukt',
  subSendOriginatedRapportAndInvoice: 'Opdrachtgever informeren & factuur verzenden',
  subSendRapportToCustomer: 'Werkrapport naar klant verzenden',
  subSendDeviationAndInvoice: 'Afwijking indienen & factuur verzenden',
  subSendInvoiceNoDeviation: 'Geen afwijking — factuur verzenden',
  subPermNoCustomerContactSub: 'Geen klantcontact — de opdrachtgever informeert de klant',
  subPermNoCustomerContactSubShort: 'Opdrachtgever informeert de klant',
  subBaseNetShort: 'nettobedrag',
  subAuftragModalTitle: 'Subopdracht',
  subCompleteJob: 'Opdracht afronden',
  subChangeNoteRequired: 'Beschrijf wat er is gewijzigd (verplicht veld).',
  subChangeNotePlaceholder: 'bijv. extra deuk op het dak gevonden, 3 AW meer',
  subInvoiceCreated: 'Factuur aangemaakt',
  subDownloadCompletion: 'Downloaden',
  subCustomerNotifiedBadge: 'Klant geïnformeerd',
  subAuftraggeberNotifiedBadge: 'Opdrachtgever geïnformeerd',
  subCustomerNotYetNotifiedBadge: 'Klant nog niet geïnformeerd',
  subAuftraggeberNotYetNotifiedBadge: 'Opdrachtgever nog niet geïnformeerd',
  subResendInvoiceToAuftraggeber: 'Factuur opnieuw naar opdrachtgever verzenden',
  subResendInvoiceTooltip:
    'Voor het geval de e-mail niet is aangekomen — de bestaande factuur wordt opnieuw gebruikt, er komt geen nieuw document.',
  subCloseModal: 'Sluiten',
  subAfterDiscount: 'na korting',
  subForwardedFromLine: 'Doorgestuurd door {sub}',
  subForwardedToLine: 'Doorgestuurd aan {sub}',
  subAgreedAmountManualHint:
    'Het vergoedingsmodel van de opdrachtgever levert voor deze opdracht geen bedrag op. Vul het met de opdrachtgever afgesproken bedrag in — het wordt gebruikt voor factuur en afrekening en met het werkrapport naar de opdrachtgever meegestuurd.',
  subAgreedAmountSave: 'Bedrag overnemen',
  subAgreedTerms: 'Afgesproken voorwaarden',
  subInformParties: 'Opdrachtgever & klant informeren',
  subInformAuftraggeber: 'Opdrachtgever informeren',
  subInformAuftraggeberTooltip:
    'Werkrapport + .zvx naar opdrachtgever verzenden — de factuur volgt later bij het afronden van de opdracht.',
  subForwardActiveHint: 'Dit werkrapport is naar {sub} doorgestuurd en gearchiveerd.',
  subForwardRevokeBtn: 'Doorsturen intrekken',
  subForwardUnarchivedWarn:
    'Het werkrapport is niet meer gearchiveerd, maar nog wel doorgestuurd — bij handelingen met bedragen wordt eerst om bevestiging gevraagd.',
  subForwardOpenBtn: 'Naar andere sub doorsturen',
  subForwardBlockedImported:
    'Alleen eigen (voor de opdrachtgever gemaakte) werkrapporten kunnen worden doorgestuurd — dit is aan u toegewezen.',
  subForwardBlockedInvoiced: 'Al gefactureerd — doorsturen is niet meer mogelijk.',
  subForwardBlockedChained:
    'Deze opdracht is al naar u doorgestuurd — opnieuw doorsturen is niet mogelijk.',
  aufRateCaptureTitle: 'Tarieven van opdrachtgever invoeren',
  aufRateCaptureBody:
    'Voor deze opdrachtgever zijn nog geen tarieven bekend. Voer ze één keer in — het werkrapport wordt met deze tarieven berekend.',
  aufDetailsChanged: 'De gegevens van de opdrachtgever zijn gewijzigd',
  aufFieldCurrent: 'Huidig',
  aufFieldNew: 'Nieuw',
  aufAcceptChanges: 'Bijwerken',
  aufIgnoreChanges: 'Negeren',
  aufRegionMismatchWarning:
    'Regio {auftraggeberRegion} wijkt af van uw regio {userRegion}. Het werkrapport wordt berekend met de tarieven van de opdrachtgever ({currency}, {vatRate}% btw).',
  aufRegionMismatchTitle: 'Afwijkende regio',
  aufRegionMismatchBody:
    'Dit werkrapport wordt berekend met de tarieven van {company} (regio {region}, {currency}, {vatRate}% btw), niet met uw instellingen (regio {userRegion}). Doorgaan?',
  vdRate: 'Push for Paint (P2P)',
  awRateShortLabel: 'AW-tarief',
  ansatzDemontageHint:
    'Uurtarief voor de-/montagewerk op hagelrapporten. Leeg = zoals PDR-tarief. Geldt alleen voor nieuwe werkrapporten – bestaande behouden hun tarief.',
  fortfahren: 'Doorgaan',
  pricingUnitPerHour: 'per uur (u)',
  pricingUnitPerAw: 'per AW (legacy)',
  subNoAuftraggeberEmail: 'Geen e-mailadres van de opdrachtgever bekend.',
  subInvoiceAttachFailed: 'De factuur-pdf kon niet worden gemaakt — verzending afgebroken.',
  subChangesLabel: 'Wijzigingen',
  subStepCustomer: 'Klant',
  subStepAuftraggeber: 'Opdrachtgever',
  subSkipCustomer: 'Klant overslaan',
  subNoCustomerEmail: 'Geen e-mailadres van de klant — alleen de opdrachtgever wordt geïnformeerd.',
  subNotASubRapport: 'Geen subopdracht',
  subFertigmeldungEmailSubject: 'Opdracht afgerond',
  subFertigmeldungEmailBody:
    'De opdracht is zoals afgesproken zonder afwijking afgerond. In de bijlage vindt u het bestand met de gereedmelding voor uw administratie.',
  subCustomerEmailOnBehalfOf: 'in opdracht van {AuftraggeberCompany}',
  subCompletionEmailSubject: 'Afwijkingsmelding',
  subCompletionEmailBody: 'In de bijlage vindt u de afwijkingsmelding voor de afgeronde opdracht.',
  subCompletionUpdatedOn: 'Werkrapport bijgewerkt',
  subOriginatedEmailSubject: 'Werkrapport',
  subOriginatedEmailBody:
    'In de bijlage vindt u het werkrapport (pdf) en het overnamebestand (.zvx) om in Zelvano te importeren.',
  subOriginatedInvoiceEmailBody:
    'De opdracht is afgerond. In de bijlage vindt u de factuur, het werkrapport (pdf) en het overnamebestand (.zvx) om in Zelvano te importeren.',
  subOriginatedCustomerEmailSubject: 'Opdracht van {AuftraggeberCompany} — werkrapport {RapportNr}',
  subOriginatedCustomerEmailBody:
    'Goedendag {CustomerSalutation},\n\nMijn naam is {SubContact}. In opdracht van {AuftraggeberCompany} voer ik de geplande reparatie aan uw voertuig uit.\n\nIn de bijlage vindt u het werkrapport met de voorziene werkzaamheden. Hebt u vragen of wilt u een afspraak maken, neem dan rechtstreeks contact met mij op.',
  auditAuftraggeberInformed: 'Opdrachtgever geïnformeerd',
  auditDeviationResent: 'Afwijkingsmelding opnieuw verzonden aan',
  auditCustomerNotified: 'Klant per e-mail geïnformeerd',
  auditDeletedFinal: 'definitief verwijderd',
  auditDeletedDraft: 'verwijderd (concept)',
  auditModified: 'gewijzigd',
  auditInvoiceCreatedForSub: 'Factuur aangemaakt voor subopdracht aan',
  versicherung: 'Verzekering',
  pdfGenFailed: 'De pdf kon niet worden gemaakt',
  customerGenericSalutation: 'heer/mevrouw',
  emailSendFailedRetry: 'De e-mail kon niet worden geopend — probeer het opnieuw.',
  totalExcl: 'Totaal',
  subAttachRemembered: '«Klant ontvangt» voor deze klant opgeslagen',
  subDelegationReceivedAudit: 'Delegatie ontvangen',
  subDelegationReceivedToast:
    'Opdracht van {company} ontvangen — maak een nieuw werkrapport voor deze opdrachtgever aan; de klant staat klaar in het adresboek.',
  subJobImported: 'Subopdracht geïmporteerd',
  subJobRenumbered: 'Hij staat hier onder {number}, omdat {original} al vergeven is.',
  subPrefixCollisionToast:
    'Prefixconflict: {company} gebruikt al {proposed}. Nieuwe prefix: {assigned}.',
  subTermsUpdateReceivedToast:
    'Voorwaarden van {company} overgenomen — ze gelden voor nieuwe werkrapporten. Bestaande werkrapporten behouden hun afgesproken voorwaarden.',
  subTermsUpdateReceivedAudit: 'Voorwaarden bijgewerkt',
  subReceivedDelegationDismissConfirm:
    'Opdracht uit de lijst verwijderen? De klant blijft in het adresboek. Een nieuw werkrapport voor deze opdrachtgever gebruikt daarna de laatst ontvangen voorwaarden.',
  subReceivedDelegationDismissAudit: 'Ontvangen opdracht verwijderd',
  subJobUpdatedToast: 'Opdrachtupdate overgenomen — werkrapport {number} is bijgewerkt.',
  subResendForwarded:
    'Werkrapport {number} is naar {sub} doorgestuurd — de update kan hier niet worden overgenomen.',
  subResendArchived:
    'Het bijbehorende werkrapport is gearchiveerd — hef de archivering op en importeer opnieuw',
  subCreateRapportBlocked:
    'Nieuwe werkrapporten niet toegestaan — deze opdrachtgever heeft u geen toestemming gegeven',
  auditAufCustomerRevived: 'Klant van opdrachtgever weer getoond',
  auditDeviationReceived: 'Afwijkingsmelding ontvangen',
  auditRapportModified: 'Werkrapport gewijzigd',
  auditRapportUnchanged: 'ongewijzigd',
  auditForwardTermsSet: 'Vergoeding bij import vastgelegd',
  auditForwardRevoked: 'Doorsturen ingetrokken',
  auditCorrectionImported: 'Correctie van opdrachtgever overgenomen',
  auditArchivedOnForward: 'Automatisch gearchiveerd (doorgestuurd)',
  auditSubAgreedAmountSet: 'Afgesproken bedrag vastgelegd',
  auditSubOriginatedImported: 'Sub-werkrapport geïmporteerd',
  auditSubOriginatedOverwritten: 'Sub-werkrapport bijgewerkt',
  auditSubCustomerNotified: 'Sub heeft klant geïnformeerd',
  auditSubImported: 'Subopdracht geïmporteerd van',
  auditSubForwarded: 'Naar andere sub doorgestuurd',
  auditSubForwardImported: 'Doorgestuurde opdracht geïmporteerd',
  auditSubJobUpdated: 'Opdrachtupdate overgenomen',
  subKeyChangedTitle: 'Encryptiesleutel gewijzigd',
  subKeyChangedMessage:
    'De encryptiesleutel voor {partner} is gewijzigd. Nieuwe sleutel overnemen? Accepteer dit alleen als u deze wijziging verwacht.',
  subKeyChangedConfirm: 'Nieuwe sleutel overnemen',
  subKeyChangedCancel: 'Oude sleutel behouden',
  subOriginatedImportToast: 'Sub-werkrapport geïmporteerd',
  subOriginatedOverwriteToast: 'Sub-werkrapport bijgewerkt',
  subOriginatedSubChangedWhilePaid:
    'Werkrapport {number} is als betaald aan {sub} gemarkeerd — verwijder de markering «Betaald» en importeer opnieuw.',
  subCompletionImported: 'Gereedmelding geïmporteerd',
  subCompletionImportedModified: 'Afwijkingsmelding geïmporteerd — het werkrapport is gewijzigd',
  subCompletionAmbiguousSub:
    'Gereedmelding niet toegewezen: aan dit werkrapportnummer zijn meerdere onderaannemers toegewezen en de afzender komt met geen enkele toewijzing eenduidig overeen. Controleer de toewijzingen in het venster «Beheren».',
  subCompletionNoAssignment:
    'Gereedmelding voor {number} niet toegewezen: geen passende subtoewijzing gevonden. Wijs de opdracht opnieuw toe aan de onderaannemer en importeer het bestand nog een keer.',
  subForwardFromSelf:
    'U bent zelf de opdrachtgever van deze doorgestuurde opdracht — het bestand is voor een ander bedrijf bestemd.',
  subForwardInvalidFile: 'Doorstuurbestand onvolledig — vraag het opnieuw aan.',
  subForwardNoRateSnapshot:
    'Doorsturen niet mogelijk — voor deze opdrachtgever zijn geen tarieven opgeslagen.',
  subForwardUpdatedToast: 'Doorgestuurde opdracht bijgewerkt.',
  subForwardImportedToast: 'Opdracht van {sub} overgenomen — u rekent af met {auftraggeber}.',
  subForwardSentToast:
    'Opdracht {number} naar {sub} doorgestuurd — het werkrapport is gearchiveerd.',
  subForwardRevokedToast: 'Doorsturen ingetrokken — het werkrapport is weer actief.',
  subForwardEmailSubject: 'Doorgestuurde opdracht',
  subForwardEmailBody:
    'In de bijlage vindt u opdracht {number} van {auftraggeber}, die wij naar u doorsturen. Importeer het bijgevoegde .zvx-bestand in Zelvano — u neemt het werkrapport over en rekent rechtstreeks met de opdrachtgever af.',
  subForwardNotifySubject: 'Opdracht {number} — doorgestuurd aan {sub}',
  subForwardNotifyBody:
    'Opdracht {number} ({vehicle}) wordt voortaan uitgevoerd door {sub}. Dit bedrijf neemt het werkrapport over en rekent rechtstreeks met u af.',
  subForwardSoftBlockTitle: 'Werkrapport is doorgestuurd',
  subForwardSoftBlockMessage:
    'Dit werkrapport is naar {sub} doorgestuurd — de opdracht is nu van dat bedrijf. Toch doorgaan? (Beter is: «Doorsturen intrekken» in het subopdrachtvenster.)',
  subForwardSoftBlockConfirm: 'Toch doorgaan',
  subCorrectionNoMatch: 'Bij deze correctie is geen passend werkrapport gevonden',
  subCorrectionArchived:
    'Het bijbehorende werkrapport is gearchiveerd — hef de archivering op en importeer opnieuw',
  subCorrectionStaleRead: 'Het werkrapport is intussen gewijzigd — importeer opnieuw.',
  subCorrectionStornoReason: 'Correctie van opdrachtgever — vergoeding {old} → {new} {currency}',
  subReportStornoReason: 'Rapport gewijzigd — vergoeding {old} → {new} {currency}',
  subReplaceInvoiceAndSend: 'Factuur vervangen en verzenden',
  subBillChangedMeanwhile:
    'Het rapport of de factuur is intussen gewijzigd. Controleer de bedragen opnieuw.',
  subBillOutdated:
    'Factuur {number} noemt {old} voor {report}. Het rapport is daarna gewijzigd en komt uit op {new}. Onder ‘Subopdracht’ staat wat u kunt doen.',
  subSendOldBill: 'Oude factuur verzenden',
  subCorrectionReplacementFailed:
    'De vervangende factuur kon niet automatisch worden aangemaakt — controleer de factuur zelf (annulering/creditnota).',
  subCorrectionImportedToast: 'Correctie overgenomen — werkrapport {number} is bijgewerkt.',
  subCorrectionUnchangedToast: 'Correctie overgenomen — geen inhoudelijke wijzigingen.',
  errorSaving: 'Fout bij het opslaan',
  timelineEventCustomerNotified: 'Klant geïnformeerd',
  timelineEventSubForwarded: 'Naar andere sub doorgestuurd',
  timelineEventSubForwardImported: 'Doorgestuurde opdracht geïmporteerd',
  timelineEventForwardTermsSet: 'Vergoeding vastgelegd',
  timelineEventForwardRevoked: 'Doorsturen ingetrokken',
  timelineEventCorrectionSent: 'Correctie naar sub verzonden',
  timelineEventCorrectionImported: 'Correctie overgenomen',
}
