/** Texts that reveal layouts that are too narrow. */
export const samples = {
  longWord: 'Rechtsschutzversicherungsgesellschaften',
  longText:
    'Die Donaudampfschifffahrtsgesellschaft lädt alle Fördermitglieder zur Jahreshauptversammlung in das ' +
    'Veranstaltungszentrum ein. Die Tagesordnungspunkte stehen in der Einladung, ebenso die Wegbeschreibung für ' +
    'Rollstuhlfahrerinnen und Rollstuhlfahrer. Anschließend gibt es Kaffee und Kuchen, gestiftet von der Bäckerei am ' +
    'Rathausplatz, und ein Gespräch mit den Gästen aus der Partnerstadt, die von ihrer Arbeit mit Jugendlichen ' +
    'berichten und Fragen beantworten. Wir bitten um eine kurze Anmeldung bis zum Monatsende.',
  ukrainian: 'Щорічні збори членів організації',
  ukrainianName: 'Олександра Богданівна Переяслівська-Хмельницька',
  name: 'Ada Lindqvist',
};

/** A callback that does nothing. */
export const nothing = () => undefined;
