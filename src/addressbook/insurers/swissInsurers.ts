/*
 * Holds the built-in Swiss insurers as complete records, each made from a short line of id, name,
 * street, place and website. seedSwissInsurers appends them to the list, and putSeedAway
 * recognizes them later by their seed mark.
 */
import type { InsurerRecord } from '../../records/types/insurer'

/**
 * The ids are written out instead of generated, so devices that seed separately hold the same
 * insurer under the same id. Changing one would make it a different record. A website that is left
 * out becomes an empty text, like the other fields without a value.
 */
const insurer = (
  id: number,
  companyName: string,
  street: string,
  place: string,
  website = '',
): InsurerRecord => {
  // The first word is the postal code, and the rest is joined again because a city may have
  // several: '9001 St. Gallen' gives '9001' and 'St. Gallen'. The place must therefore begin with
  // the code.
  const [postalCode = '', ...city] = place.split(' ')
  return {
    id,
    companyName,
    street,
    postalCode,
    city: city.join(' '),
    // Claims desks change their numbers: a wrong one is worse than none.
    phone: '',
    email: '',
    website,
    contactPerson: '',
    notiz: '',
    _seed: true,
  }
}

/** What a new Swiss workshop finds in its address book. Without a time, so that any edited row wins. */
export const SWISS_INSURER_SEED: readonly InsurerRecord[] = [
  insurer(
    1774804845277,
    'AXA Versicherungen AG',
    'General-Guisan-Strasse 40',
    '8400 Winterthur',
    'www.axa.ch',
  ),
  insurer(
    1774804981044,
    'Zürich Versicherungs-Gesellschaft AG',
    'Mythenquai 2',
    '8002 Zürich',
    'www.zurich.ch',
  ),
  insurer(
    1774805030452,
    'Schweizerische Mobiliar Versicherungsgesellschaft AG',
    'Bundesgasse 35',
    '3001 Bern',
    'www.mobiliar.ch',
  ),
  insurer(
    1774805170282,
    'Baloise Versicherung AG',
    'Aeschengraben 21',
    '4002 Basel',
    'www.baloise.ch',
  ),
  insurer(
    1774805219601,
    'Vaudoise Assurances',
    'Place de Milan',
    '1007 Lausanne',
    'www.vaudoise.ch',
  ),
  insurer(
    1774805268548,
    'Allianz Suisse Versicherungs-Gesellschaft AG',
    'Richtiplatz 1',
    '8304 Wallisellen',
    'www.allianz.ch',
  ),
  insurer(
    1774805396114,
    'Helvetia Versicherungen',
    'Dufourstrasse 40',
    '9001 St. Gallen',
    'www.helvetia.ch',
  ),
  insurer(
    1774805444777,
    'Generali Versicherungen AG',
    'Soodmattenstrasse 10',
    '8134 Adliswil',
    'www.generali.ch',
  ),
  insurer(
    1774805495730,
    'Groupe Mutuel',
    'Rue des Cèdres 5',
    '1919 Martigny',
    'www.groupemutuel.ch',
  ),
  insurer(1774805585384, 'Smile Direct Versicherungen', 'Zürichstrasse 130', '8600 Dübendorf'),
]
