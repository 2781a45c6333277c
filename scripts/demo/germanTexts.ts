/*
 * German wording for the demo stories that the regions share: photo captions, notes and reasons. A
 * caption that depends on the damage is a function, while the rest are fixed strings that the
 * steps store unchanged.
 */
import type { Business } from './business'

export const GERMAN_TEXTS: Business['texts'] = {
  photoBefore: 'Vor Reparatur',
  photoDetail: (isParking) => (isParking ? 'Detail Parkschaden' : 'Detail Hagelschaden'),
  appointmentMoved: 'Kunde hat angerufen, Termin auf nächste Woche verschoben.',
  carEmptied: 'Kundin hat persönliche Gegenstände aus dem Auto genommen.',
  unsureAboutGlue: 'Kundin ist bei der Klebetechnik unsicher, wir rufen am Freitag noch einmal an.',
  acceptedByMail: 'Preis schriftlich per E-Mail angenommen.',
  wrongVehicle: 'Falsches Fahrzeug erfasst, neue Rechnung folgt.',
  workOrder: 'Fahrzeug steht ab Mittwoch auf dem Hof, Schlüssel im Büro.',
  fuelLevel: '1/2',
}
