/*
 * Supplies the Spanish help texts for the address book: adding customers with their terms, keeping
 * insurers and their offices, and bringing contacts in from a CSV file. The object literal goes
 * through translateSection with the type of the German section, and the result is exported.
 * Content blocks form an ordered list that mixes paragraphs, headings, label and explanation
 * pairs, numbered steps and notes. The title itself is a brace token, as are the button and field
 * names quoted in the sentences, so the Spanish wording around them has to read well with whatever
 * label is inserted.
 */
import { translateSection } from '../articleTexts'
import type { addressbook as german } from '../de/addressbook'

/**
 * The rate texts describe a fallback order that must stay consistent: the blue box in the job
 * wins, then the rate for one Swiss table, then the customer's rate, then the company's. For
 * dismantling, an empty customer field falls to the company's dismantling rate, and if that is
 * empty too, to the dent rate. The CSV column titles in backticks, such as `First Name`, stay in
 * English because users must type them exactly. The links to pdf-email-send and
 * invoices-reverse-charge name articles of other sections, so they depend on ids kept there. The
 * insurer count of ten must match the names listed after it.
 */
export const addressbook = translateSection<typeof german>()({
  title: '{addressBook}',
  articles: {
    'addressbook-customers': {
      title: 'Añadir clientes y fijar sus condiciones',
      search:
        'cliente clientes añadir crear nuevo cliente dirección contactos libreta de direcciones agenda contacto cliente empresa cliente particular persona de contacto dirección de facturación correo correo para facturas correo del taller varias direcciones tuteo tutear tú usted saludo tarifa tarifa por hora precio especial descuento tarifa propia preparación no cobrar desmontaje/montaje daños de aparcamiento número de iva nif inversión del sujeto pasivo extranjero taller concesionario socio',
      content: [
        {
          text: 'Abra arriba **{addressBook}** {icon:addressBook}, elija **{companyCustomers}** o **{privateCustomers}** y pulse {icon:new}. Cada cliente se añade una sola vez. Después lo puede elegir en cualquier trabajo nuevo.',
        },
        { heading: 'Particular o empresa' },
        {
          facts: [
            ['{privateCustomer}', 'Nombre y apellidos, dirección, correo y teléfono.'],
            [
              '{companyCustomer}',
              'Empresa, persona de contacto, dirección, número de IVA, descuento y plazo de pago. Además, las condiciones que se explican más abajo.',
            ],
          ],
        },
        { heading: 'Tres direcciones de correo' },
        {
          facts: [
            ['{mainEmail}', 'Para informes y todo lo demás.'],
            ['{billingEmail}', 'Las facturas van primero a esta dirección.'],
            ['{werkstattEmail}', 'Para el taller, si tiene otra dirección que la oficina.'],
          ],
        },
        {
          text: 'Antes de enviar, cada dirección guardada aparece con una casilla para marcarla. Vale para todos los documentos, también para recibos, contratos de alquiler y actas de entrega.',
        },
        { heading: '{perDu} {new:4.27}' },
        {
          text: 'Con **{perDu}** marcado, Zelvano tutea a este cliente en los correos. Antes de cada envío lo puede cambiar en la vista previa. Los informes y las facturas siguen tratando de usted. Más sobre esto en _{section:pdf-email} › {article:pdf-email-send}_.',
        },
        { heading: 'Condiciones para empresas' },
        {
          facts: [
            [
              '{showContactPersonOnInvoiceLabel} {new:4.27}',
              'Viene marcado. Sin ello, la factura solo lleva la empresa y la dirección. Vale también para las facturas que ya existen, en cuanto las vuelva a imprimir o enviar.',
            ],
            [
              '{hagelVorbereitungBelongsToCustomerLabel}',
              'Para clientes que preparan ellos mismos sus coches. Los trabajos de granizo nuevos empiezan entonces sin preparación. En el recuadro azul, abajo en el trabajo, la puede poner de todos modos. Los daños de aparcamiento y los informes guardados no cambian.',
            ],
            [
              '{ansatzAusbeulLabel} {new:4.27}',
              'La tarifa acordada vale con todas las tablas de granizo, también con la alemana, la austriaca y la belga. Si el campo está vacío, vale la tarifa de su empresa. Lo que ponga en el recuadro azul manda siempre. Los informes guardados conservan su tarifa hasta que vuelva a elegir allí al cliente y guarde.',
            ],
            [
              '{ansatzAusbeulLabel} {figure:vffs}, {figure:zurich}',
              'Una tarifa propia para una de las tablas suizas, por ejemplo por un acuerdo con una aseguradora. Si el campo está vacío, vale la tarifa del cliente. También aquí manda el recuadro azul.',
            ],
            [
              '{ansatzParkschadenLabel}',
              'Para daños de aparcamiento. Si el campo está vacío, vale la tarifa de aparcamiento de los ajustes.',
            ],
            [
              '{ansatzDemontageLabel} {new:4.27}',
              'Para el desmontaje/montaje en informes de granizo. Si el campo está vacío, vale la tarifa de desmontaje/montaje de su empresa. Si también esa está vacía, vale la tarifa de desabollado. Los informes guardados no cambian.',
            ],
          ],
        },
        { heading: 'Empresas de otro país de la UE' },
        {
          text: 'Ponga el país y el número de IVA de la empresa. La factura sale entonces con el 0 % de impuesto y dice el motivo. Más sobre esto en _{section:payments} › {article:invoices-reverse-charge}_.',
        },
        { heading: 'Añadir un particular desde el trabajo' },
        {
          text: 'Si un cliente todavía no está en {addressBook}, pulse **{newPrivateCustomer}** en el trabajo. Con **{saveToContacts}** marcado, se guarda también allí. Si no lo marca, solo está en ese trabajo.',
        },
        {
          tip: 'También puede empezar un trabajo desde el cliente. En {addressBook}, pulse {icon:preview} en su fila y después **{newHagelAuftrag}** o **{newParkschadenAuftrag}**.',
        },
      ],
    },
    'addressbook-insurances': {
      title: 'Aseguradoras y sus sedes',
      search:
        'seguro seguros aseguradora aseguradoras compañía de seguros añadir sede sedes sucursal sucursales oficina central agencia departamento de siniestros cobro directo axa zürich mobiliar baloise vaudoise allianz helvetia generali groupe mutuel smile cambiar dirección',
      content: [
        {
          text: 'Las aseguradoras tienen su propia pestaña en {addressBook}: **{versicherungen}**. Así quedan separadas de los clientes. Solo hace falta el nombre de la empresa. Puede añadir dirección, teléfono, correo, página web, persona de contacto y una nota.',
        },
        {
          text: 'Si un trabajo tiene una aseguradora, puede cobrarle a ella con **{direktVersicherung}**.',
        },
        { heading: 'Sedes' },
        {
          facts: [
            [
              'Cada sede',
              'Denominación, calle, código postal, localidad, correo y teléfono. Con **{insuranceAddOffice}** añade todas las que necesite.',
            ],
            [
              'Sin sedes',
              'Vale la oficina central. La ficha dice entonces: «{insuranceNoOffices}»',
            ],
            [
              'Al enviar',
              'En la ventana **{direktVersicherung}** elige a qué sede van los documentos.',
            ],
          ],
        },
        { heading: 'Lo que ya está guardado' },
        {
          text: 'Las empresas nuevas de Suiza empiezan con diez aseguradoras: AXA, Zürich, Mobiliar, Baloise, Vaudoise, Allianz Suisse, Helvetia, Generali, Groupe Mutuel y Smile Direct. Las puede cambiar, completar y eliminar.',
        },
        {
          note: 'Si más tarde restaura una copia de seguridad, las aseguradoras que usted tenía en ella sustituyen a estas. No se duplican.',
        },
      ],
    },
    'addressbook-contacts-import': {
      title: 'Traer contactos de otro programa',
      search:
        'importar clientes importar contactos importación traer pasar archivo csv bexio google contactos outlook excel lista cambio de programa mudanza leer direcciones grupos categorías etiquetas duplicados tuteo tratamiento eliminar todos los contactos vaciar contactos guardar restaurar',
      content: [
        {
          text: 'Guarde los contactos en el otro programa como archivo CSV e impórtelo aquí. Se hace en _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_ o, en la ventana **{addressBook}**, con {icon:menu}.',
        },
        {
          facts: [
            ['bexio', 'Exporte allí sus contactos como archivo CSV.'],
            ['{contactsImportFormatGoogle}', 'Elija «Exportar» y, como formato, «CSV de Google».'],
            [
              'Microsoft Outlook',
              'Use la función «Importar o exportar» y exporte los contactos a un archivo CSV.',
            ],
          ],
        },
        {
          text: 'Zelvano reconoce por sí mismo de qué programa viene el archivo. Guarde una lista propia de Excel como CSV con estos títulos de columna: `Company`, `First Name`, `Last Name`, `E-mail Address`, `Mobile Phone`, `Business Phone`, `Business Street`, `Business Postal Code`, `Business City`, `Notes`.',
        },
        { heading: 'Cómo se hace' },
        {
          steps: [
            'Pulse **{contactsImportButton}** y elija el archivo. Una vista previa muestra cuántos contactos se han reconocido.',
            'Elija los grupos que quiere traer. Son las categorías de bexio y de Outlook, o las etiquetas de Google.',
            'Pulse **{contactsImportConfirmButton}**. Un mensaje dice cuántos contactos se han añadido. Las empresas están ahora en **{companyCustomers}**; las personas, en **{privateCustomers}**.',
          ],
        },
        { heading: 'Qué pasa con los contactos que ya tiene' },
        {
          list: [
            'Quien ya está guardado se omite y no cambia. Zelvano lo reconoce por el nombre y la empresa; sin nombre, por el correo.',
            'Si importa otra vez el mismo archivo, no se duplica nada.',
            'Las líneas sin nombre y sin empresa se omiten.',
            'Si en bexio el tratamiento es «Du», Zelvano marca **{perDu}** en el cliente. {new:4.27}',
          ],
        },
        {
          warning:
            'Un **{perDu}** importado vale enseguida: el próximo correo tutea al cliente. Repase las marcas una vez después de importar. Antes de cada envío, la vista previa muestra el saludo, y lo cambia con un clic.',
        },
        {
          tip: 'En la misma tarjeta guarda todos los contactos y los recupera: **{customersBackupTitle}**.',
        },
        {
          note: 'Abajo del todo en la tarjeta está **{deleteAllContactsTitle}**. Para ello, escriba primero [{deleteAllContactsPhrase}] y confirme después otra vez. Los informes y las facturas que ya existen conservan sus datos de contacto.',
        },
      ],
    },
  },
})
