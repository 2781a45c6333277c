import type { host as german } from '../de/host'

export const host: typeof german = {
  hostMailLogin: 'Error de autenticación {kind}. Usuario o contraseña incorrectos.',
  hostMailHint: 'Nota ({provider}): {hint}',
  hostMailCertificate:
    'No se pudo comprobar el certificado de {address}. Si tiene un servidor de correo propio con certificado autofirmado, o accede al servidor por su dirección IP en vez de por su nombre, desactive la comprobación del certificado en los ajustes de correo. Con un proveedor normal (Gmail, GMX, su hosting), este error indica un problema de conexión — en ese caso, NO la desactive.',
  hostMailUnencrypted:
    '{address} no ofrece cifrado; por eso no se envió su contraseña. Si el servidor de correo está en su propia red, introduzca su dirección en cifras en vez de su nombre, p. ej. 192.168.1.10. En una wifi ajena, inténtelo más tarde desde otra red.',
  hostMailTlsOff:
    'Error de conexión con {address}. ¿Puerto o ajuste TLS incorrecto? El puerto 587/143 espera STARTTLS (SSL/TLS desactivado).',
  hostMailTlsOn:
    'Error de conexión con {address}. ¿Puerto o ajuste TLS incorrecto? El puerto 465/993 espera SSL/TLS (activado).',
  hostMailRefused: 'Conexión con {address} rechazada.',
  hostMailImapName:
    'Nota: los servidores IMAP suelen empezar por "imap." en vez de "smtp." — probablemente el host es incorrecto.',
  hostMailSmtpName: 'Nota: los servidores SMTP suelen empezar por "smtp." en vez de "imap.".',
  hostMailDroppedAgain:
    'La conexión con {address} se interrumpió durante la transferencia. Los ajustes son probablemente correctos. Causas frecuentes: antivirus con protección de correo, cortafuegos/router, VPN o un breve corte de red. Inténtelo de nuevo — con muchos adjuntos, en porciones más pequeñas.',
  hostMailDropped:
    'La conexión con {address} se interrumpió durante la transferencia. Los ajustes son probablemente correctos. Causas frecuentes: antivirus con protección de correo, cortafuegos/router, VPN o un breve corte de red.',
  hostMailRejected: 'El servidor de correo rechazó {addresses}. No se envió nada.',
  hostMailTimeout:
    'Tiempo agotado al conectar con {address}. ¿Servidor accesible? ¿Cortafuegos? ¿Puerto bloqueado por el proveedor?',
  hostMailFailed: 'Error de conexión {kind}: {message}',
  hostMailSendFailed: 'Error en el envío por SMTP.',
  hostMailTestFailed: 'Error en la prueba {kind}.',
  hostMailService:
    'Servidor API inaccesible. Reinicie Zelvano o compruebe la instalación del servidor web.',
  hostMailAddress: '«{entry}» no es una dirección de correo. No se envió nada.',
  hostHintWebde:
    'WEB.DE exige activar primero el acceso POP3/IMAP en su webmail: Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben». Con la autenticación en dos pasos hace falta una contraseña de aplicación.',
  hostHintGmx:
    'GMX exige activar primero el acceso POP3/IMAP en su webmail: Ajustes → POP3/IMAP. Con la autenticación en dos pasos hace falta una contraseña de aplicación.',
  hostHintGmail:
    'Gmail exige una contraseña de aplicación. Con la verificación en dos pasos: cuenta de Google → Seguridad → Contraseñas de aplicaciones. Nota: Gmail copia por sí mismo los correos enviados — se omite la copia IMAP.',
  hostHintMicrosoft:
    'Las cuentas de Microsoft suelen exigir una contraseña de aplicación. Con la verificación en dos pasos: account.microsoft.com → Seguridad → Contraseñas de aplicación.',
  hostHintYahoo:
    'Yahoo exige una contraseña de aplicación. Seguridad de la cuenta → Generar contraseña de aplicación.',
  hostHintIcloud:
    'iCloud exige una contraseña específica de app. account.apple.com → Inicio de sesión y seguridad → Contraseñas específicas de apps.',
  hostLoginWebde:
    'En WEB.DE hay que activar primero el acceso POP3/IMAP en el webmail (Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben»). Con la autenticación en dos pasos hace falta una contraseña de aplicación.',
  hostLoginGmx:
    'En GMX hay que activar primero el acceso POP3/IMAP en el webmail (Ajustes → POP3/IMAP). Con la autenticación en dos pasos hace falta una contraseña de aplicación.',
  hostLoginGmail:
    'Gmail exige una contraseña de aplicación — se crea en cuenta de Google → Seguridad → Contraseñas de aplicaciones.',
  hostLoginMicrosoft:
    'Las cuentas de Microsoft con verificación en dos pasos exigen una contraseña de aplicación — se crea en account.microsoft.com → Seguridad → Contraseñas de aplicación.',
  hostLoginYahoo:
    'Yahoo exige una contraseña de aplicación (Seguridad de la cuenta → Contraseña de aplicación).',
  hostLoginIcloud:
    'iCloud exige una contraseña específica de app — se crea en account.apple.com → Inicio de sesión y seguridad → Contraseñas específicas de apps.',
  hostBackupExists: 'Esta copia de seguridad ya existe',
  hostBackupFailed: 'La copia de seguridad ha fallado',
  hostBackupNotBegun: 'No se puede iniciar la copia de seguridad',
  hostFolderShut: 'La carpeta no se puede abrir',
  hostFolderMissing: 'Carpeta no encontrada',
  hostFolderTaken: 'Esta carpeta pertenece a otra empresa. Elija una propia.',
  hostFolderAway: 'La carpeta de trabajo no está accesible',
  hostFolderWithin: 'La carpeta nueva está dentro de la actual',
  hostCompanyShut: 'La empresa no se puede abrir',
  hostCompanyKept: 'La empresa no se puede desconectar',
  hostCompanyOpen: 'Esta empresa está abierta',
  hostPhoneNoNetwork: 'No se encontró ninguna red. Conéctese a la wifi e inténtelo de nuevo.',
  hostPhoneNotStarted: 'No se pudo iniciar el servidor.',
  hostImageUnread: 'No se pudo cargar la imagen: {name}',
  hostNoImage: 'No es un archivo de imagen: {name}',
}
