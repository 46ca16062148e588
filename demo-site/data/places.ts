/**
 * Describes the countries where contacts live, with real cities and invented street addresses, and
 * lists further countries that can only be selected. A contact is given a place first and then one
 * of its cities, so that address, phone number and name belong to the same country. The code joins
 * this data to the name lists and to the country table. The types check the shape of an entry but
 * not these links, so a new place also needs names under its code.
 */
export interface City {
  /**
   * Written as in the local language where that differs, such as München, or València beside the
   * state Valencia.
   */
  name: string;
  /**
   * Must be spelled exactly like a key in the states of the same place; the compiler accepts any
   * string.
   */
  state: string;
  /**
   * Text, since codes can contain letters or begin with a zero, as in '1012 JS' and '01001'. As a
   * number, the latter would become 1001.
   */
  postalCode: string;
  /**
   * In decimal degrees, positive north of the equator.
   */
  latitude: number;
  /**
   * Negative west of Greenwich: Bristol has -2.5879 and Portland -122.6784.
   */
  longitude: number;
}

/**
 * Everything needed to make up a believable address and phone number in one country.
 */
export interface Place {
  /**
   * The English name, while cities and streets keep their local spelling.
   */
  country: string;
  /**
   * Two capital letters, used as the key into NAMES and matched against iso_code in the country
   * table. A change here must be made in NAMES too.
   */
  code: string;
  /** Pattern for numbers that nobody has, since people may try the app's call button. # stands for any digit. */
  phone: string;
  /** Name and abbreviation of each state or province that an address can name. */
  states: Record<string, string>;
  /**
   * Must not be empty, because one is picked for each address. In the first place, the first city
   * is also where the organisation's hall stands.
   */
  cities: City[];
  /**
   * Names without house numbers. They aren't tied to a city, so any of them can appear in each
   * city of the country.
   */
  streets: string[];
  /** Whether the number comes before the street's name. */
  numberFirst?: boolean;
}

/**
 * Keeps the table below to one line for each city. Latitude comes before longitude, and as both
 * are numbers, the compiler won't notice if they are swapped.
 */
const city = (name: string, state: string, postalCode: string, latitude: number, longitude: number): City => ({
  name,
  state,
  postalCode,
  latitude,
  longitude,
});

/**
 * The first entry has a special role: users with an account live there, and the events take place
 * in its first city. It must stay first, or the hall's fixed street and phone number would end up
 * in another country. The order of the others has no such meaning, though changing it can change
 * which place a random draw gives.
 */
export const PLACES: Place[] = [
  {
    country: 'United Kingdom',
    code: 'GB',
    phone: '+44 20 7946 0###',
    states: {Avon: 'AVN', 'Greater Manchester': 'GTM', 'North Yorkshire': 'NYK', Devon: 'DEV'},
    cities: [
      city('Bristol', 'Avon', 'BS1 4DJ', 51.4545, -2.5879),
      city('Manchester', 'Greater Manchester', 'M1 1AE', 53.4808, -2.2426),
      city('York', 'North Yorkshire', 'YO1 7HH', 53.96, -1.0873),
      city('Exeter', 'Devon', 'EX1 1GE', 50.7184, -3.5339),
    ],
    streets: ['Station Road', 'Church Lane', 'Mill Street', 'Victoria Terrace', 'Orchard Way', 'Quay Street'],
    numberFirst: true,
  },
  {
    country: 'Ukraine',
    code: 'UA',
    phone: '+380 44 000 ####',
    states: {'Kyivska oblast': '32', 'Lvivska oblast': '46', 'Odeska oblast': '51'},
    cities: [
      city('Kyiv', 'Kyivska oblast', '01001', 50.4501, 30.5234),
      city('Lviv', 'Lvivska oblast', '79000', 49.8397, 24.0297),
      city('Odesa', 'Odeska oblast', '65000', 46.4825, 30.7233),
    ],
    streets: ['вул. Шевченка', 'вул. Франка', 'вул. Лесі Українки', 'просп. Свободи', 'вул. Садова'],
  },
  {
    country: 'Germany',
    code: 'DE',
    phone: '+49 30 23125 ###',
    states: {Berlin: 'BE', Bayern: 'BY', Sachsen: 'SN', Hessen: 'HE'},
    cities: [
      city('Berlin', 'Berlin', '10115', 52.532, 13.3849),
      city('München', 'Bayern', '80331', 48.1371, 11.5754),
      city('Leipzig', 'Sachsen', '04109', 51.3397, 12.3731),
      city('Kassel', 'Hessen', '34117', 51.3127, 9.4797),
    ],
    streets: ['Lindenstraße', 'Gartenweg', 'Am Mühlbach', 'Schillerstraße', 'Bahnhofstraße', 'Hauptstraße'],
  },
  {
    country: 'France',
    code: 'FR',
    phone: '+33 1 99 00 ## ##',
    states: {Rhône: '69', Gironde: '33', Paris: '75'},
    cities: [
      city('Lyon', 'Rhône', '69002', 45.7578, 4.832),
      city('Bordeaux', 'Gironde', '33000', 44.8378, -0.5792),
      city('Paris', 'Paris', '75011', 48.8594, 2.3765),
    ],
    streets: ['rue des Écoles', 'avenue Jean Jaurès', 'rue du Moulin', 'place de la République', 'rue Pasteur'],
    numberFirst: true,
  },
  {
    country: 'Hungary',
    code: 'HU',
    phone: '+36 1 000 ####',
    states: {Budapest: 'BU', Csongrád: 'CS', Baranya: 'BA'},
    cities: [
      city('Budapest', 'Budapest', '1052', 47.4979, 19.0402),
      city('Szeged', 'Csongrád', '6720', 46.253, 20.1414),
      city('Pécs', 'Baranya', '7621', 46.0727, 18.2323),
    ],
    streets: ['Kossuth Lajos utca', 'Petőfi utca', 'Ady Endre út', 'Virág utca', 'Rákóczi út'],
  },
  {
    country: 'Italy',
    code: 'IT',
    phone: '+39 02 000 ####',
    states: {Milano: 'MI', Bologna: 'BO', Napoli: 'NA'},
    cities: [
      city('Milano', 'Milano', '20121', 45.4642, 9.19),
      city('Bologna', 'Bologna', '40121', 44.4949, 11.3426),
      city('Napoli', 'Napoli', '80133', 40.8518, 14.2681),
    ],
    streets: ['via Garibaldi', 'via dei Mille', 'corso Italia', 'viale Verdi', 'piazza Cavour'],
  },
  {
    country: 'Spain',
    code: 'ES',
    phone: '+34 91 000 ####',
    states: {Madrid: 'M', Valencia: 'V', Sevilla: 'SE'},
    cities: [
      city('Madrid', 'Madrid', '28004', 40.4224, -3.6995),
      city('València', 'Valencia', '46001', 39.4699, -0.3763),
      city('Sevilla', 'Sevilla', '41001', 37.3891, -5.9845),
    ],
    streets: ['calle Mayor', 'avenida de la Constitución', 'calle del Olivo', 'plaza Nueva', 'calle Cervantes'],
  },
  {
    country: 'Netherlands',
    code: 'NL',
    phone: '+31 20 000 ####',
    states: {'Noord-Holland': 'NH', Utrecht: 'UT', Groningen: 'GR'},
    cities: [
      city('Amsterdam', 'Noord-Holland', '1012 JS', 52.3731, 4.8926),
      city('Utrecht', 'Utrecht', '3511 LX', 52.0907, 5.1214),
      city('Groningen', 'Groningen', '9711 LM', 53.2194, 6.5665),
    ],
    streets: ['Kerkstraat', 'Dorpsweg', 'Prinsengracht', 'Molenlaan', 'Schoolstraat'],
  },
  {
    country: 'United States',
    code: 'US',
    phone: '+1 503 555 01##',
    states: {Oregon: 'OR', Vermont: 'VT', 'New Mexico': 'NM'},
    cities: [
      city('Portland', 'Oregon', '97204', 45.5152, -122.6784),
      city('Burlington', 'Vermont', '05401', 44.4759, -73.2121),
      city('Santa Fe', 'New Mexico', '87501', 35.687, -105.9378),
    ],
    streets: ['Maple Avenue', 'Oak Street', 'Riverside Drive', 'Hillcrest Road', 'Juniper Lane'],
    numberFirst: true,
  },
];

/** Countries that can be selected for an address, though none of the contacts lives there. */
export const OTHER_COUNTRIES: Record<string, string> = {
  Austria: 'AT',
  Belgium: 'BE',
  Canada: 'CA',
  Denmark: 'DK',
  Finland: 'FI',
  Ghana: 'GH',
  India: 'IN',
  Ireland: 'IE',
  Japan: 'JP',
  Kenya: 'KE',
  Norway: 'NO',
  Poland: 'PL',
  Portugal: 'PT',
  Romania: 'RO',
  Sweden: 'SE',
  Switzerland: 'CH',
  Türkiye: 'TR',
};
