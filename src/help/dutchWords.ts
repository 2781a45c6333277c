import type { ArticleId } from './articleIds'

/** There is no Dutch help: by these words the English one is found, the matter of each article first. */
export const DUTCH_WORDS: Readonly<Record<ArticleId, string>> = {
  'start-orientation':
    'overzicht waar vind ik menu eerste stappen nieuw beginnen scherm pictogrammen',
  'start-setup':
    'instellen inrichten installatie bedrijfsgegevens logo uurtarief btw-nummer bankrekening',
  'start-first-job':
    'eerste opdracht stap voor stap hoe werkt het werkwijze bestek werkrapport verschil',
  'start-companies': 'meerdere bedrijven tweede bedrijf filiaal vestiging wisselen van bedrijf',
  'start-demo': 'demo demogegevens voorbeeldgegevens oefenen uitproberen testen',
  'start-regions':
    'land regio taal wijzigen nederland belgië valuta btw-tarief factuur in het frans',
  'dashboard-overview':
    'dashboard startscherm tegels vandaag achterstallig niet gefactureerd lopende opdrachten',
  'dashboard-actions':
    'knop gereed afsluiten delegatie delegaties uitbesteed openstaand bij onderaannemer',
  'estimates-forms':
    'nieuwe opdracht bestek maken offerte invoeren voertuig kenteken nummerplaat klant kiezen uurtarief',
  'estimates-hail':
    'hagelschade hagel deuken tellen dak motorkap toeslag aluminium onderdelen korting tarieftabel',
  'estimates-techniker-zuweisung':
    'technicus toewijzen meerdere technici verdelen wie heeft wat gedaan',
  'estimates-bvat': 'duitse tabel oostenrijkse tabel werkeenheden diameter handmatig aanpassen',
  'estimates-upex': 'belgische tabel upex belgië werkeenheden diameter golving',
  'estimates-au-hail': 'australië hagel prijs per paneel',
  'estimates-park': 'parkeerschade parkeerdeuk deurdeuk één deuk krasje prijs per deuk',
  'estimates-photos': "foto's van telefoon foto toevoegen camera beelden foto's kwijt volgorde",
  'estimates-docimport':
    'document importeren pdf inlezen bestek van ander programma calculatie expertiserapport',
  'estimates-scanner':
    'scannen kentekenbewijs kentekencard inschrijvingsbewijs automatisch invullen',
  'keyboard-grid': 'toetsenbord toetsen sneltoetsen pijltjes zonder muis sneller invoeren',
  'documents-icons': 'pictogrammen knoppen symbolen wat betekent potlood prullenbak envelop',
  'documents-tabs': 'tabbladen lijsten waar staan offertes rapporten facturen kwitanties',
  'documents-search': 'zoeken vinden kenteken nummerplaat filter sorteren opdracht verdwenen',
  'documents-badges': 'labels merktekens kleuren rood oranje groen wat betekent label',
  'documents-batch': 'meerdere selecteren alles selecteren tegelijk verzamelfactuur meerdere pdf',
  'documents-archive':
    'opdracht verwijderen rapport verwijderen archief archiveren terughalen herstellen prullenbak per ongeluk gewist',
  'invoices-create': 'factuur maken factuur aanmaken factureren opdracht factureren nieuwe factuur',
  'invoices-batch':
    "verzamelfactuur meerdere auto's één factuur drie auto's één factuur samenvoegen maandfactuur",
  'invoices-manual':
    'handmatige factuur losse factuur factuur zonder opdracht vrije factuur artikel aantal',
  'invoices-status': 'status van de factuur verzonden betaald deels betaald vervallen',
  'invoices-draft-issue':
    'factuurnummer nummer ontbreekt nummering volgnummer gat in de nummering concept dubbel nummer',
  'invoices-regions':
    'factuur fout verkeerde factuur factuur wijzigen aanpassen corrigeren vergrendeld slotje',
  'invoices-credit':
    'creditnota creditfactuur geld terug te veel berekend hoe maak ik een creditnota',
  'invoices-cancel':
    'factuur annuleren annulering storneren verkeerde klant dubbel gefactureerd vervangen',
  'invoices-copy':
    'factuur kwijt kopie van factuur duplicaat opnieuw sturen nog een keer verzenden',
  'invoices-payment':
    'betaling betaald betaling ontvangen geld ontvangen verzekering betaalt minder verzekeraar deelbetaling aanbetaling te veel betaald',
  'invoices-dunning':
    '1e aanmaning eerste aanmaning 1. aanmaning aanmaning sturen aanmaning versturen herinnering sturen betalingsherinnering aanmanen klant betaalt niet te laat openstaand wie is geld schuldig',
  'invoices-writeoff': 'restbedrag afschrijven afboeken oninbaar failliet klant verzekering kort',
  'invoices-currency': 'vreemde valuta euro frank dollar wisselkoers omrekenen buitenlandse klant',
  'invoices-reverse-charge':
    'btw verlegd verleggen btw 0 procent buitenland eu-klant export btw-nummer',
  'invoices-zugferd': 'e-factuur elektronische factuur digitale factuur e-facturatie overheid',
  'invoices-quittung': 'kwitantie bon contant betaald pin kaart direct betaald bewijs van betaling',
  'invoices-mietvertrag':
    'huurovereenkomst vervangend vervoer vervangauto leenauto huurauto vervangwagen uitlenen dagprijs terugbrengen',
  'mietvertrag-autobill':
    'vervangauto automatisch factureren huur op de factuur huurauto dubbel gefactureerd',
  'documents-abnahme':
    'opleveringsprotocol oplevering auto ophalen overdracht kilometerstand brandstof gebreken klant haalt auto op',
  'moredocs-jobpackage':
    'opdrachtpakket zip alles samen exporteren dossier advocaat rechtbank bewijs',
  'moredocs-jobtransfer':
    'opdracht overdragen delen ander bedrijf collega doorgeven bestand openen te veel werk',
  'pdf-email-send':
    'e-mail werkt niet e-mail versturen mail verzenden mailbox instellen smtp wachtwoord komt niet aan handtekening onder de mail',
  'pdf-types': 'soorten pdf documenten qr-code betaalstrook versie voor verzekering zonder korting',
  'pdf-print': 'afdrukken printen printer papier print niet',
  'addressbook-customers':
    'nieuwe klant klant toevoegen klanten adres adresboek contact factuuradres uurtarief van de klant korting',
  'addressbook-insurances':
    'verzekering verzekeringen verzekeraar toevoegen kantoor schadeafdeling',
  'addressbook-contacts-import':
    'klanten importeren contacten importeren csv excel lijst overzetten ander programma adressen overnemen',
  'sub-auftraggeber':
    'onderaannemer werk uitbesteden opdracht uitbesteden toewijzen zelfstandige bestand sturen',
  'sub-vonsub-vergutung': 'vergoeding onderaannemer controleren bedrag klopt niet aanpassen',
  'sub-sub':
    'opdrachtgever opdracht ontvangen werken als onderaannemer klaar melden rapport terugsturen',
  'sub-konditionen': 'voorwaarden gewijzigd opdrachtgever betaalt minder nieuwe afspraken',
  'sub-originated': 'namens opdrachtgever rapport voor opdrachtgever maken zonder bestand',
  'sub-billing': 'betaalmodel onderaannemer afrekenen percentage per uur vast bedrag afrekening',
  'sub-encryption': 'versleuteling sleutel bestand gaat niet open sleutel kwijt',
  'sub-forward': 'doorsturen andere onderaannemer ziek geen tijd opdracht doorgeven',
  'sub-correction': 'correctie fout in rapport van onderaannemer correctiebestand',
  'insurance-abtretung':
    'eigen risico verzekering overdrachtsverklaring akte van cessie rechtstreeks met verzekering afrekenen schadenummer twee facturen',
  'insurance-customer-approval':
    'handtekening handtekening van de klant klant ondertekent klant tekent ondertekenen akkoord goedkeuring reparatieopdracht',
  'analytics-overview': 'omzet cijfers statistiek kerncijfers hoeveel verdiend winst gemiddeld',
  'analytics-filters': 'periode maand kwartaal jaar filteren valuta vergelijken',
  'analytics-sections': 'grafiek beste klanten cashflow blokken verschuiven volgorde',
  'analytics-team': 'loon salaris technici uitbetalen commissie uren omzet per technicus',
  'audit-trail': 'geschiedenis wie heeft gewijzigd wanneer verzonden bewijs logboek',
  'audit-versions': 'versies eerdere versie oude stand wat heeft de klant gekregen',
  'audit-retention':
    'bewaartermijn bewaren zeven jaar tien jaar belastingdienst controle boekhouder accountant',
  'settings-overview': 'instellingen tandwiel waar stel ik in opties voorkeuren',
  'settings-numbering':
    'nummering instellen factuurnummer beginnen bij volgend nummer voorvoegsel bestandsnaam',
  'settings-invoice-layout': 'opmaak van de factuur lay-out uiterlijk regel zegel korting tonen',
  'settings-team': 'medewerker toevoegen nieuwe technicus personeel commissie',
  'settings-swiss-hail-currency': 'zwitserse tabel frank of euro hagel in zwitserland',
  'settings-update-check': 'update bijwerken nieuwe versie downloaden welke versie',
  'settings-support': 'werkt niet hulp ondersteuning probleem melden foutmelding storing traag',
  'settings-privacy': 'privacy avg gegevensbescherming persoonsgegevens',
  'data-backup':
    'back-up reservekopie nieuwe computer gegevens terugzetten herstellen computer kapot gegevens kwijt verhuizen',
  'settings-nas-cloud': 'nas netwerkschijf werkmap kiezen cloud gedeelde map opslagplaats',
  'settings-photo-storage': "werkmap waar staan mijn foto's mappen bestanden verkenner",
  'data-devices':
    'twee computers tweede apparaat tablet toevoegen synchroniseren meerdere apparaten kantoor en werkplaats',
  'data-device-gone':
    'nieuwe laptop gestolen laptop kwijt verloren diefstal oude computer verkopen medewerker vertrekt',
  'data-export': 'boekhouding boekhouder export btw-aangifte excel openstaande posten jaarrekening',
  'data-reset': 'alles wissen opslag vol opruimen opnieuw beginnen fabrieksinstellingen',
  'settings-cloud-sync-android':
    'tablet verbinden telefoon synchroniseren opdrachten ontbreken op tablet',
  'settings-webdav-setup-wizard': 'assistent verbinding instellen map kiezen verbinding testen',
  'settings-webdav-server-setup': 'synology voorbereiden server inrichten rechten gebruiker',
  'settings-webdav-tailscale': 'onderweg van buitenaf bij de klant mobiel internet thuis',
  'settings-webdav-letsencrypt': 'certificaat verlopen ongeldig vernieuwen',
  'settings-webdav-dsm-password': 'wachtwoord wijzigen nas wachtwoord vergeten',
  'settings-webdav-cross-platform': 'windows en tablet samen pc netwerkmap delen',
}
