/**
 * Holds the word lists from which names of people and organisations and job titles are drawn.
 * People's names are grouped by country code, so that first and family names fit the place where a
 * person lives. Each code in PLACES needs an entry with all three lists filled, because addPerson
 * looks the names up by that code without a check, and the Record type doesn't report a missing
 * one. The lists for organisations and jobs are shared by all countries.
 */
interface Names {
  women: string[];
  men: string[];
  families: string[];
}

/**
 * Splits at every single space, so a name that contains a space, such as 'van den Berg', must go
 * into a plain array instead. Two spaces in a row would give an empty name.
 */
const words = (text: string): string[] => text.split(' ');

/** Names by the code of the country where people live. */
export const NAMES: Record<string, Names> = {
  GB: {
    women: words('Amelia Olivia Grace Priya Harriet Eleanor Chloe Aisha Fiona Maeve Ruth Joyce Imogen Beatrix'),
    men: words('Oliver Harry Kwame Callum Rhys Arjun Declan Edward Tariq Graham Alistair Toby Desmond Wilfred'),
    families: words(
      "Okafor Hughes Patel Whitaker O'Connell Ashworth Singh Barlow Campbell Nwosu Thornton Pryce Begum Hargreaves",
    ),
  },
  UA: {
    women: words('Олена Ірина Наталія Софія Катерина Марія Оксана Дарина Соломія Тетяна Юлія Леся'),
    men: words('Андрій Богдан Сергій Тарас Дмитро Олександр Іван Микола Остап Юрій Василь Роман'),
    families: words(
      'Коваленко Бондаренко Шевчук Ткаченко Мельник Кравець Гончар Лисенко Савчук Поліщук Мороз Петренко',
    ),
  },
  DE: {
    women: words('Anna Lena Greta Ursula Johanna Elif Sabine Marlene Katharina Heike Frieda Aylin'),
    men: words('Jonas Matthias Karl Emre Lukas Jürgen Felix Wolfgang Moritz Henrik Bernd Anton'),
    families: words('Schröder Weiß Yılmaz Krüger Hofmann Böhm Lehmann Vogt Sommer Brandt Köhler Winkler Jäger'),
  },
  FR: {
    women: words('Camille Élodie Inès Margaux Fatou Chloé Geneviève Léa Amandine Noémie Sylvie Yasmine'),
    men: words('Lucas Étienne Mathieu Karim Jean-Luc Rémi Olivier Baptiste Ousmane Thierry Hugo Gaël'),
    families: words("Lefèvre Moreau Diallo Girard Benali Rousseau Chevalier Dupont N'Diaye Marchand Fournier Leclerc"),
  },
  HU: {
    women: words('Zsófia Eszter Katalin Réka Ágnes Boglárka Ildikó Dóra Piroska Noémi'),
    men: words('Gergő László Bence Zoltán Ferenc Máté István Ákos Balázs Tamás'),
    families: words('Nagy Kovács Szabó Horváth Kiss Molnár Farkas Balogh Lakatos Szűcs'),
  },
  IT: {
    women: words('Giulia Chiara Francesca Ginevra Lucia Alessia Rosa Beatrice Silvia Elena'),
    men: words('Matteo Lorenzo Giovanni Davide Salvatore Riccardo Enzo Pietro Simone Nicolò'),
    families: words('Rossi Esposito Ferrari Ricci Marino Greco Conti Bianchi Gallo Moretti'),
  },
  ES: {
    women: words('Lucía Carmen Paula Marta Nuria Inés Alba Rocío Pilar Montserrat'),
    men: words('Javier Alejandro Pablo Iker Diego Manuel Sergio Andrés Jordi Ramón'),
    families: words('García Fernández López Muñoz Serrano Navarro Ibáñez Castro Vidal Peña'),
  },
  NL: {
    women: words('Sanne Fleur Anouk Marieke Noor Femke Lotte Willemijn Saskia Esmée'),
    men: words('Daan Sem Bram Joris Thijs Ruben Pieter Maarten Youssef Koen'),
    families: ['de Vries', 'Bakker', 'van den Berg', 'Visser', 'Smit', 'Mulder', 'El Amrani', 'van Dijk', 'Jansen'],
  },
  US: {
    women: words('Madison Latoya Emily Guadalupe Hannah Naomi Mei Abigail Rosalind Dakota'),
    men: words('Ethan Marcus Wyatt Hiroshi Elijah Tyrone Carlos Samuel Jackson Theodore'),
    families: words('Johnson Ramirez Nguyen Washington Kim Begay Sullivan Anderson Chen Abernathy Ortiz'),
  },
};

/**
 * The first half of an organisation's name. With 12 words here and 12 kinds below there are 144
 * combinations, so two organisations can get the same name.
 */
export const ORGANISATION_NAMES = words(
  'Riverside Lantern Harbour Greenfield Copperleaf Northstar Willow Beacon Meadow Kestrel Tidewater Cornerstone',
);

/**
 * The second half of the name, written as arrays since most kinds contain spaces. The two spread
 * arrays form one flat list, from which a single entry is picked.
 */
export const ORGANISATION_KINDS = [
  ...['Food Bank', 'Housing Co-operative', 'Youth Centre', 'Community Garden', 'Advice Centre', 'Primary School'],
  ...['Repair Café', 'Library Friends', 'Bakery Ltd', 'Print Works', 'Health Centre', 'Theatre Company'],
];

/**
 * Given only to people who have an employer. The two arrays are again one flat list.
 */
export const JOBS = [
  ...['Nurse', 'Teacher', 'Project manager', 'Volunteer co-ordinator', 'Accountant', 'Carpenter', 'Librarian'],
  ...['Bus driver', 'Software developer', 'Cook', 'Social worker', 'Gardener', 'Director', 'Student', 'Translator'],
];
