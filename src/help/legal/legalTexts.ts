/*
 * Holds the wording of the legal dialog in five languages and picks one set for a locale. Each set
 * is a constant of type LegalText, so the compiler refuses a language that lacks the imprint, the
 * datenschutz blocks or the haftung blocks. LegalModal asks getLegalText for a set, hands its
 * imprint to the Imprint component and maps the two block arrays through writeBlock in the order
 * written here. The names datenschutz and haftung are also tab values, which LegalModal uses
 * directly to look up the array. A wording changed in one language reaches no other.
 */
import type { LegalText } from './legalText'

/**
 * The order of the blocks carries meaning. The first datenschutz paragraph ends in a colon and
 * leads into the list, and the paragraph after the list refers back to it with 'dieser
 * Funktionen', so these three have to stay together. The blocks after them stand alone under their
 * headings. writeBlock takes a paragraph's text as its React key, so two paragraphs with the same
 * text in one array would clash. A list gets a fixed key, so an array has room for one list. The
 * spelling is Swiss, with ss in place of ß, as in 'Ausserhalb' and 'gutgeheissen'.
 */
const de: LegalText = {
  imprint: {
    missing: 'Für diese Ausgabe von Zelvano ist noch kein Herausgeber eingetragen.',
    contact: 'Kontakt',
  },
  datenschutz: [
    {
      heading: 'Wo Ihre Daten liegen',
      text: 'Rapporte, Rechnungen, Kunden und Fotos liegen auf Ihrem Gerät. Zelvano gibt sie weder dem Herausgeber noch anderen zur Auswertung. Daten verlassen das Gerät nur für einzelne Funktionen, die Sie selbst starten oder eingeschaltet haben, und nur so viele, wie die Funktion braucht:',
    },
    {
      list: [
        [
          'E-Mail',
          'Sie geht über den Mailserver, den Sie eingerichtet haben, auf Handy und Tablet auch über Ihre Mail-App. Haben Sie keinen eingerichtet, geht sie über den Versanddienst, den der Betreiber dieser Installation bereitstellt, falls es einen gibt.',
        ],
        [
          'Abgleich mit Ihren Geräten (freiwillig)',
          'Die Daten liegen an dem Ort, den Sie gewählt haben, zum Beispiel auf dem eigenen NAS oder in Ihrem Cloud-Konto.',
        ],
        [
          'Scanner für Fahrzeugausweise (freiwillig)',
          'Das Foto des Ausweises oder der Fahrgestellnummer geht zur Texterkennung an den KI-Anbieter, den Sie gewählt haben. In der Schweiz ist das zuerst Infomaniak mit Verarbeitung in Genf. Nach eigener Angabe bewahrt der Anbieter die Inhalte nicht auf und trainiert keine KI-Modelle damit. Sie arbeiten mit Ihrem eigenen Schlüssel und verantworten die Wahl des Anbieters.',
        ],
        [
          'Updates',
          'Zelvano fragt beim Start von selbst nach neuen Versionen und lädt sie auf Ihren Wunsch herunter. Ihre Geschäftsdaten gehen dabei nicht mit.',
        ],
        [
          'Adressen auf der Karte',
          'Klicken Sie im Adressbuch auf eine Adresse, geht sie an OpenStreetMap, auf Handy und Tablet an Ihre Karten-App.',
        ],
        ['Fotos vom Handy', 'Sie gehen in Ihrem eigenen Netz direkt vom Handy auf dieses Gerät.'],
      ],
    },
    { text: 'Ausserhalb dieser Funktionen gehen keine Daten an fremde Server.' },
    {
      heading: 'Kein Konto, keine Verfolgung',
      text: 'Zelvano braucht keine Anmeldung. Es sammelt selbst keine Nutzungsstatistiken, wertet Ihr Verhalten nicht aus und setzt keine Cookies. Was der Browser oder das Betriebssystem aufzeichnet, kann der Herausgeber nicht beeinflussen.',
    },
    {
      heading: 'PDF-Dokumente',
      text: 'PDF-Dokumente entstehen auf Ihrem eigenen Gerät. Die Angaben darin werden nur dort verarbeitet und an keinen fremden Server gesendet. Nur ein Logo, das als Internetadresse eingetragen ist, wird von dort geladen.',
    },
    {
      heading: 'Versand über SMTP',
      text: 'Wenn Sie den direkten Versand einrichten, liegen die Zugangsdaten Ihres Postfachs auf Ihrem Gerät. Sie dienen nur dem Versand und werden nie weitergegeben.',
    },
    {
      heading: 'Rechtsgrundlage',
      text: 'Zelvano hält das schweizerische Datenschutzgesetz (DSG) in der Fassung vom 1. September 2023 ein.',
    },
  ],
  haftung: [
    {
      heading: 'Berechnungen sind Schätzungen',
      text: 'Jede Berechnung, jeder Kostenvoranschlag und jeder Rechnungsbetrag ist eine Schätzung aus den gespeicherten Preistabellen und den eingegebenen Fahrzeugdaten. Sie ist kein rechtlich bindendes Angebot.',
    },
    {
      heading: 'Keine Gewähr',
      text: 'Der Herausgeber haftet nicht dafür, dass die Ergebnisse richtig, vollständig und aktuell sind. Sie nutzen das Programm auf eigenes Risiko.',
    },
    {
      heading: 'Preistabellen',
      text: 'Die eingebauten Tabellen (VFFS, Zürich und die deutsche AW-Liste) beruhen auf Richtwerten der Branche, die öffentlich zugänglich waren, als sie eingebaut wurden. Kein Verband und keine andere Stelle ist mit ihnen verbunden oder hat sie gutgeheissen. Prüfen Sie die geltenden Ansätze selbst.',
    },
  ],
}

/**
 * Besides English readers, this set serves locales that have no entry in LEGAL_TEXTS. With 'nl'
 * the lookup finds nothing, getLegalText returns this object, and LegalModal sees the same
 * reference that it gets for 'en' and marks the text as English for browsers and screen readers.
 * LegalModal.test.tsx searches for two passages: 'photos stay on your device' in the first
 * datenschutz paragraph and 'No publisher has been entered' in the imprint. Whoever rewords either
 * has to change the test as well. Each passage may appear in only one element of the open tab,
 * since getByText throws on a second match.
 */
const en: LegalText = {
  imprint: {
    missing: 'No publisher has been entered for this edition of Zelvano yet.',
    contact: 'Contact',
  },
  datenschutz: [
    {
      heading: 'Where your data are',
      text: 'Reports, invoices, customers and photos stay on your device. Zelvano passes them neither to the publisher nor to anybody else for evaluation. Data leave the device only for single functions that you start yourself or have switched on, and only as much as the function needs:',
    },
    {
      list: [
        [
          'E-mail',
          'It goes through the mail server that you have set up, on a phone or tablet also through your mail app. If you have set up none, it goes through the mail service that the operator of this installation provides, if there is one.',
        ],
        [
          'Synchronisation with your devices (optional)',
          'The data are stored in the place that you have chosen, for example on your own NAS or in your cloud account.',
        ],
        [
          'Scanner for registration documents (optional)',
          'The photo of the document or of the chassis number goes to the AI provider that you have chosen, which reads its text. In Switzerland this is Infomaniak unless you choose another one, with processing in Geneva. By its own statement the provider neither keeps the contents nor trains AI models with them. You work with your own key and are responsible for the choice of the provider.',
        ],
        [
          'Updates',
          'At the start, Zelvano asks for new versions by itself, and downloads them when you want it to. Your business data do not go along.',
        ],
        [
          'Addresses on the map',
          'If you click an address in the address book, it goes to OpenStreetMap, on a phone or tablet to your map app.',
        ],
        [
          'Photos from the phone',
          'They go straight from the phone to this device, within your own network.',
        ],
      ],
    },
    { text: 'Outside these functions no data go to servers of others.' },
    {
      heading: 'No account, no tracking',
      text: 'Zelvano needs no registration. It collects no usage statistics, does not analyse your behaviour and sets no cookies.',
    },
    {
      heading: 'PDF documents',
      text: 'PDF documents are made on your own device. What they contain is processed there only and is sent to no server of others. Only a logo that is entered as a web address is loaded from there.',
    },
    {
      heading: 'Sending through SMTP',
      text: 'If you set up direct sending, the credentials of your mailbox are stored on your device. They are used for sending alone and are never passed on.',
    },
    {
      heading: 'Legal basis',
      text: 'Zelvano complies with the Swiss data-protection act (DSG) as revised on 1 September 2023.',
    },
  ],
  haftung: [
    {
      heading: 'Calculations are estimates',
      text: 'Every calculation, cost estimate and invoice amount is an estimate made from the stored price tables and the vehicle data entered. It is no legally binding offer.',
    },
    {
      heading: 'No warranty',
      text: 'The publisher is not liable for the results being correct, complete or current. You use the program at your own risk.',
    },
    {
      heading: 'Price tables',
      text: 'The built-in tables (VFFS, Zürich and the German AW list) rest on reference values of the trade that were publicly available when they were built in. No association or other body is connected with them or has endorsed them. Please check the current rates yourself.',
    },
  ],
}

/**
 * LegalText fixes the fields of a set but not the length of its arrays, and nothing pairs the
 * blocks of two languages by index. A position in this array therefore says nothing about the same
 * position in another language, and a block added here appears for French readers alone. The label
 * check in labels.test.ts passes over these texts: it leaves out the help folder when it collects
 * names, so a single quoted word such as 'Contact' does not count as a label in use. Strings with
 * an apostrophe, such as "l'appareil", stand in double quotes to avoid escaping.
 */
const fr: LegalText = {
  imprint: {
    missing: "Aucun éditeur n'est encore indiqué pour cette version de Zelvano.",
    contact: 'Contact',
  },
  datenschutz: [
    {
      heading: 'Où se trouvent vos données',
      text: "Les rapports, factures, clients et photos restent sur votre appareil. Zelvano ne les transmet ni à l'éditeur ni à d'autres pour les exploiter. Des données ne quittent l'appareil que pour certaines fonctions que vous lancez vous-même ou que vous avez activées, et seulement dans la mesure nécessaire :",
    },
    {
      list: [
        [
          'E-mail',
          "Il passe par le serveur de messagerie que vous avez configuré, sur un téléphone ou une tablette aussi par votre application de messagerie. Si vous n'en avez configuré aucun, il passe par le service d'envoi que l'exploitant de cette installation met à disposition, s'il y en a un.",
        ],
        [
          'Synchronisation avec vos appareils (facultative)',
          "Les données sont enregistrées à l'endroit que vous avez choisi, par exemple sur votre propre NAS ou dans votre compte cloud.",
        ],
        [
          'Scanner de permis de circulation (facultatif)',
          "La photo du permis ou du numéro de châssis est envoyée pour la reconnaissance du texte au fournisseur d'IA que vous avez choisi. En Suisse, c'est d'abord Infomaniak, avec un traitement à Genève. Selon ses propres indications, le fournisseur ne conserve pas les contenus et n'entraîne aucun modèle d'IA avec eux. Vous travaillez avec votre propre clé et êtes responsable du choix du fournisseur.",
        ],
        [
          'Mises à jour',
          'Au démarrage, Zelvano demande de lui-même les nouvelles versions et les télécharge si vous le souhaitez. Vos données professionnelles ne sont pas transmises.',
        ],
        [
          'Adresses sur la carte',
          "Si vous cliquez sur une adresse dans le carnet d'adresses, elle est transmise à OpenStreetMap, sur un téléphone ou une tablette à votre application de cartes.",
        ],
        [
          'Photos du téléphone',
          'Elles passent directement du téléphone à cet appareil, dans votre propre réseau.',
        ],
      ],
    },
    { text: 'En dehors de ces fonctions, aucune donnée ne part vers des serveurs tiers.' },
    {
      heading: 'Pas de compte, pas de suivi',
      text: "Zelvano ne demande aucune inscription. Il ne recueille aucune statistique d'utilisation, n'analyse pas votre comportement et ne dépose aucun cookie.",
    },
    {
      heading: 'Documents PDF',
      text: 'Les documents PDF sont créés sur votre propre appareil. Leurs données ne sont traitées que là et ne sont envoyées à aucun serveur tiers. Seul un logo saisi comme adresse internet est chargé depuis cette adresse.',
    },
    {
      heading: 'Base légale',
      text: 'Zelvano respecte la loi suisse sur la protection des données (LPD) dans sa version du 1er septembre 2023.',
    },
  ],
  haftung: [
    {
      heading: 'Les calculs sont des estimations',
      text: "Chaque calcul, chaque devis et chaque montant de facture est une estimation établie à partir des tables de prix enregistrées et des données saisies du véhicule. Ce n'est pas une offre juridiquement contraignante.",
    },
    {
      heading: 'Aucune garantie',
      text: "L'éditeur n'assume aucune responsabilité quant à l'exactitude, l'exhaustivité et l'actualité des résultats.",
    },
  ],
}

/**
 * The name of this constant has an effect at run time: LEGAL_TEXTS uses shorthand properties, so
 * `it` becomes the key that a locale has to match. Renaming the constant alone would rename the
 * key, and Italian readers would get the English texts without a type error in getLegalText. In a
 * list item the first string is the bold name, to which writeBlock adds the colon: 'Foto dal
 * telefono' is shown as 'Foto dal telefono:' and then its text. Names are therefore written
 * without a colon, and they must differ within the list, because they serve as React keys.
 */
const it: LegalText = {
  imprint: {
    missing: 'Per questa versione di Zelvano non è ancora indicato alcun editore.',
    contact: 'Contatto',
  },
  datenschutz: [
    {
      heading: 'Dove si trovano i suoi dati',
      text: "Rapporti, fatture, clienti e foto restano sul suo dispositivo. Zelvano non li trasmette né all'editore né ad altri a scopo di analisi. I dati lasciano il dispositivo solo per singole funzioni che avvia lei stesso o che ha attivato, e solo nella misura necessaria:",
    },
    {
      list: [
        [
          'E-mail',
          'Passa dal server di posta che ha configurato, su telefono e tablet anche dalla sua app di posta. Se non ne ha configurato nessuno, passa dal servizio d’invio messo a disposizione dal gestore di questa installazione, se esiste.',
        ],
        [
          'Sincronizzazione con i suoi dispositivi (facoltativa)',
          'I dati si trovano nel luogo che ha scelto, per esempio sul proprio NAS o nel suo account cloud.',
        ],
        [
          'Scanner per licenze di circolazione (facoltativo)',
          'La foto della licenza o del numero di telaio viene inviata per il riconoscimento del testo al fornitore di IA che ha scelto. In Svizzera è dapprima Infomaniak, con elaborazione a Ginevra. Secondo le proprie indicazioni, il fornitore non conserva i contenuti e non li usa per addestrare modelli di IA. Lei lavora con la propria chiave ed è responsabile della scelta del fornitore.',
        ],
        [
          'Aggiornamenti',
          "All'avvio Zelvano cerca da solo le nuove versioni e le scarica su sua richiesta. I dati della sua azienda non vengono trasmessi.",
        ],
        [
          'Indirizzi sulla mappa',
          'Se clicca su un indirizzo nella rubrica, questo viene inviato a OpenStreetMap, su telefono e tablet alla sua app di mappe.',
        ],
        [
          'Foto dal telefono',
          'Passano direttamente dal telefono a questo dispositivo, nella sua rete.',
        ],
      ],
    },
    { text: 'Al di fuori di queste funzioni nessun dato viene inviato a server di terzi.' },
    {
      heading: 'Nessun account, nessun tracciamento',
      text: "Zelvano non richiede alcuna registrazione. Non raccoglie statistiche d'uso, non analizza il suo comportamento e non imposta cookie.",
    },
    {
      heading: 'Documenti PDF',
      text: 'I documenti PDF vengono creati sul suo dispositivo. I dati che contengono sono elaborati solo lì e non vengono inviati a server di terzi. Solo un logo indicato come indirizzo internet viene caricato da lì.',
    },
    {
      heading: 'Base giuridica',
      text: 'Zelvano rispetta la legge svizzera sulla protezione dei dati (LPD) nella versione del 1° settembre 2023.',
    },
  ],
  haftung: [
    {
      heading: 'I calcoli sono stime',
      text: "Ogni calcolo, ogni preventivo e ogni importo di fattura è una stima ricavata dalle tabelle dei prezzi memorizzate. Non è un'offerta giuridicamente vincolante.",
    },
    {
      heading: 'Nessuna garanzia',
      text: "L'editore non risponde della correttezza, della completezza e dell'attualità dei risultati.",
    },
  ],
}

/**
 * The fields of a block decide how it is shown. writeBlock looks for `text` first and treats a
 * block as a list only if there is none, so a list put into the same object as a text would not
 * appear. A heading beside a list would be dropped too; here 'Dónde están sus datos' belongs to
 * the paragraph before the list. A paragraph may do without a heading, as 'Fuera de estas
 * funciones' does, and then starts without a bold line. React prints the strings as plain text, so
 * markup inside them would show up as characters, and a line break would shrink to a space.
 */
const es: LegalText = {
  imprint: {
    missing: 'Todavía no se ha indicado ningún editor para esta versión de Zelvano.',
    contact: 'Contacto',
  },
  datenschutz: [
    {
      heading: 'Dónde están sus datos',
      text: 'Los informes, las facturas, los clientes y las fotos permanecen en su dispositivo. Zelvano no los entrega ni al editor ni a terceros para su análisis. Los datos solo salen del dispositivo para funciones concretas que usted mismo inicia o ha activado, y solo los que la función necesita:',
    },
    {
      list: [
        [
          'Correo electrónico',
          'Pasa por el servidor de correo que usted ha configurado, en el móvil o la tableta también por su aplicación de correo. Si no ha configurado ninguno, pasa por el servicio de envío que ofrece quien gestiona esta instalación, si lo hay.',
        ],
        [
          'Sincronización con sus dispositivos (opcional)',
          'Los datos se guardan en el lugar que usted ha elegido, por ejemplo en su propio NAS o en su cuenta en la nube.',
        ],
        [
          'Escáner de permisos de circulación (opcional)',
          'La foto del permiso o del número de bastidor se envía para reconocer el texto al proveedor de IA que usted ha elegido. En Suiza es en principio Infomaniak, con procesamiento en Ginebra. Según sus propias declaraciones, el proveedor no conserva los contenidos ni entrena modelos de IA con ellos. Usted trabaja con su propia clave y es responsable de la elección del proveedor.',
        ],
        [
          'Actualizaciones',
          'Al abrirse, Zelvano busca por sí mismo nuevas versiones y las descarga cuando usted lo desea. Los datos de su empresa no se envían.',
        ],
        [
          'Direcciones en el mapa',
          'Si pulsa una dirección en los contactos, se envía a OpenStreetMap, en el móvil o la tableta a su aplicación de mapas.',
        ],
        [
          'Fotos del móvil',
          'Pasan directamente del móvil a este dispositivo, dentro de su propia red.',
        ],
      ],
    },
    { text: 'Fuera de estas funciones no se envía ningún dato a servidores ajenos.' },
    {
      heading: 'Sin cuenta, sin seguimiento',
      text: 'Zelvano no requiere registro. No recopila estadísticas de uso, no analiza su comportamiento y no instala cookies.',
    },
    {
      heading: 'Documentos PDF',
      text: 'Los documentos PDF se crean en su propio dispositivo. Sus datos se procesan solo allí y no se envían a ningún servidor ajeno. Solo un logotipo indicado como dirección de internet se carga desde allí.',
    },
    {
      heading: 'Envío por SMTP',
      text: 'Si configura el envío directo, los datos de acceso a su buzón se guardan en su dispositivo. Solo sirven para el envío y nunca se entregan a terceros.',
    },
    {
      heading: 'Base legal',
      text: 'Zelvano cumple la ley suiza de protección de datos (LPD) en su versión del 1 de septiembre de 2023.',
    },
  ],
  haftung: [
    {
      heading: 'Los cálculos son estimaciones',
      text: 'Cada cálculo, cada presupuesto y cada importe de factura es una estimación obtenida de las tablas de precios guardadas y de los datos del vehículo introducidos. No es una oferta legalmente vinculante.',
    },
    {
      heading: 'Sin garantía',
      text: 'El editor no se responsabiliza de que los resultados sean correctos, completos y actuales. Usted usa el programa por su cuenta y riesgo.',
    },
    {
      heading: 'Tablas de precios',
      text: 'Las tablas incorporadas (VFFS, Zúrich y la lista alemana de AW) se basan en valores de referencia del sector que eran públicos cuando se incorporaron. Ninguna asociación ni otra entidad está vinculada a ellas ni las ha aprobado. Compruebe usted mismo las tarifas vigentes.',
    },
  ],
}

/**
 * The property names are the locale codes that getLegalText looks up, and they have to match
 * exactly: 'fr' finds the French set, while 'fr-CH' or 'FR' finds nothing and ends at English. The
 * cast presents any string as a known key, so the types do not show that a lookup can give
 * undefined; without the fallback, 'nl' would make LegalModal fail when it reads a field of the
 * text. A further language needs its own constant and an entry here. Callers share these objects,
 * so changing one would change it for later readers, and handing out copies would break
 * LegalModal's comparison with the English set.
 */
export const LEGAL_TEXTS = { de, en, fr, it, es }

/** Whoever reads another language gets the English texts. */
export const getLegalText = (locale: string): LegalText =>
  LEGAL_TEXTS[locale as keyof typeof LEGAL_TEXTS] ?? en
