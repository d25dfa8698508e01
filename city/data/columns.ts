/*
 * Supplies ready-made news texts in Polish and Ukrainian. Each entry of `columns` turns a date,
 * already written out as text, into a story with an icon name, a title and a lead. `fullText`
 * takes a lead and puts the shared paragraphs of `more` under it, as one HTML string for each
 * language. In every pair Polish comes first and Ukrainian second, and the indexes 0 and 1 rely on
 * that order.
 */
import type { Both, Story } from "./news";

/** Regular columns, with the date of their week. */
export const columns: ((date: string) => Story)[] = [
  (date) => ({
    sign: "calendar-star",
    title: [`Weekend w Morviku: dokąd pójść ${date}`, `Вихідні у Морвіку: куди піти ${date}`],
    lead: [
      "Spacery, koncerty i warsztaty, na które wejdziesz za darmo albo z Kartą Mieszkańca.",
      "Прогулянки, концерти й майстерні, куди вхід вільний або з Карткою мешканця.",
    ],
  }),
  (date) => ({
    sign: "traffic-cone",
    title: [`Remonty i objazdy od ${date}`, `Ремонти й об'їзди від ${date}`],
    lead: [
      "Sprawdź, które ulice omijać i jak pojadą autobusy.",
      "Перевірте, які вулиці оминати та як поїдуть автобуси.",
    ],
  }),
  (date) => ({
    sign: "users-three",
    title: [`Dyżury radnych i prezydenta, ${date}`, `Прийом депутатів і президента, ${date}`],
    lead: [
      "Przyjdź bez zapisów i powiedz, co zmienić w Twojej okolicy.",
      "Приходьте без запису й скажіть, що змінити у вашій околиці.",
    ],
  }),
  (date) => ({
    sign: "plant",
    title: [`Zielony tydzień: co sadzimy ${date}`, `Зелений тиждень: що садимо ${date}`],
    lead: [
      "Sadzonki i ziemia czekają. Weź rękawiczki i sąsiadów.",
      "Саджанці й земля чекають. Візьміть рукавиці й сусідів.",
    ],
  }),
];

/**
 * These paragraphs go under whatever lead `fullText` is given, so their wording has to suit any
 * subject. The first is special: the picture comes right after it, so a new entry at the front
 * would move the picture.
 */
const more: Both[] = [
  [
    "<p>Przygotowania trwały od wiosny. Rozmawialiśmy z mieszkańcami, szkołami i radami dzielnic, a z ponad tysiąca uwag większość trafiła do planu.</p>",
    "<p>Підготовка тривала з весни. Ми говорили з мешканцями, школами та радами районів, і більшість із понад тисячі зауважень увійшла до плану.</p>",
  ],
  [
    "<h3>Co warto wiedzieć</h3><ul><li>Wejście jest bez progów i&nbsp;schodów</li><li>Dzieci do lat sześciu przychodzą z&nbsp;opiekunem</li><li>Najbliższy przystanek to Brama Portowa</li></ul>",
    "<h3>Що варто знати</h3><ul><li>Вхід без порогів і&nbsp;сходів</li><li>Діти до шести років приходять з&nbsp;дорослими</li><li>Найближча зупинка – Портова брама</li></ul>",
  ],
  [
    "<p>„Chcemy, żeby każdy miał blisko: dziesięć minut pieszo, nie więcej” – mówi Hanna Solska, która kieruje wydziałem spraw mieszkańców. – „To, czego się teraz nauczymy, przyda się w kolejnych dzielnicach”.</p>",
    "<p>«Хочемо, щоб кожному було близько: десять хвилин пішки, не більше», – каже Ганна Сольська, яка керує відділом у справах мешканців. – «Те, чого навчимося тепер, стане в пригоді в інших районах».</p>",
  ],
  [
    '<p>Masz pytanie? Zadzwoń pod <a href="tel:+48555010010">555 010 010</a> albo zajrzyj na <a href="https://www.morvik.example/miasto">stronę miasta</a>.</p>',
    '<p>Маєте запитання? Телефонуйте <a href="tel:+48555010010">555 010 010</a> або зазирніть на <a href="https://www.morvik.example/miasto">сторінку міста</a>.</p>',
  ],
];

/** The full text of a post, with its picture if there is one. */
export function fullText(lead: Both, image?: string): Both {
  // Builds one language at a time; 0 reads the Polish half of each pair and 1 the Ukrainian.
  const inLanguage = (language: 0 | 1) => {
    // Splits off the first paragraph to make room for the picture. Of the four entries, three stay
    // in `others`.
    const [first, ...others] = more.map((paragraph) => paragraph[language]);
    // A missing or empty `image` gives an empty string, so no broken picture appears in the text.
    const picture = image ? `<img src="${image}" alt="">` : "";
    // `join("")` is needed because an array placed straight into a template gets commas between
    // its items.
    return `<p><b>${lead[language]}</b></p>${first}${picture}${others.join("")}`;
  };
  // The result keeps the order of the pair, Polish and then Ukrainian.
  return [inLanguage(0), inLanguage(1)];
}
