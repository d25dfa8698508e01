/**
 * The rules and consents. A chapter is a heading and its lines; a list among the lines is shown as bullet points. A
 * consent is identified by its folder and its position there, in every language.
 */
type Line = string | string[];
/**
 * The heading stands first so that agreement() can take a chapter apart by position. A list may
 * sit directly among the lines but not inside another list, because lines.flat() opens a single
 * level; anything deeper would reach join() as an array and come out as one string with commas. A
 * chapter with a sentence, three bullet points and a closing sentence therefore has two elements
 * in the tuple and three in its lines, the middle one being an array.
 */
type Chapter = [heading: string, lines: Line[]];

/**
 * Derives both forms of a consent from the same chapters, so they can't drift apart. textFormatted
 * keeps the nested lists and inline marks; text makes a paragraph of each heading, line and bullet
 * point, in order, with a blank line between them. In the tree-planting consent the first chapter
 * gives 6 paragraphs (heading, sentence, three points, sentence) and the rights chapter 8, so 14
 * are joined. In the pattern, the alternative that removes a link's opening mark with its target
 * must come first: otherwise the opening mark would match alone and the target would stay in the
 * text.
 */
const agreement = (title: string, short: string, ...textFormatted: Chapter[]) => ({
  title,
  short,
  text: textFormatted
    .flatMap(([heading, lines]) => [heading, ...lines.flat()])
    .join("\n\n")
    .replace(/<a>.*?<\/>|<\/?[ab]>/g, ""),
  textFormatted,
});

/**
 * Stands both in brackets after the name of the data controller and as the subject of a sentence
 * in the card rules. It therefore has to stay in the nominative and without a full stop at the
 * end, since the sentences around it add their own punctuation. A change here reaches both places,
 * but the Ukrainian texts take theirs from the next constant, so the two must be changed together.
 */
const office = "Urząd Miasta Morvik, ul. Ratuszowa 1, 81-030 Morvik";
/**
 * The name of the office is translated, while the postal address stays in Polish spelling, the
 * same as above. It is used in the same two places of the Ukrainian texts, again in brackets and
 * as a subject, and begins with a small letter because in both it comes in the middle of a
 * sentence.
 */
const officeUa = "мерія Морвіка, ul. Ratuszowa 1, 81-030 Morvik";
/**
 * Shows how a link is written in these texts: an opening mark, the target, an empty closing mark,
 * the label and the final closing mark. In the plain text just the label is left, so it must make
 * sense by itself, as the address does here. Each link needs its own empty closing mark. Without
 * it, the pattern in agreement() would search on to the next one in the same paragraph and delete
 * all the words between, or, if there is none, leave the target in the text.
 */
const inspector = "<a>mailto:iod@morvik.example</>iod@morvik.example</a>";

/**
 * One object shared by the Polish personal data notice and by every Polish consent except the card
 * rules, so an edit here changes them all, and code that altered it at run time would do the same.
 * The type annotation matters: without it TypeScript would infer an ordinary array instead of a
 * pair, and agreement() would not accept it. The inspector's link is put in when the module loads,
 * so that constant has to be defined above.
 */
const rights: Chapter = [
  "Twoje prawa",
  [
    "W każdej chwili możesz:",
    [
      "zobaczyć swoje dane i dostać ich kopię,",
      "poprawić je lub uzupełnić,",
      "żądać ich usunięcia albo ograniczenia przetwarzania,",
      "cofnąć zgodę; nie zmienia to tego, co stało się przedtem,",
      "złożyć skargę do Prezesa Urzędu Ochrony Danych Osobowych.",
    ],
    `Napisz w tej sprawie do inspektora ochrony danych: ${inspector}.`,
  ],
];

/**
 * The counterpart of the Polish chapter, used at the same places in the Ukrainian texts. It has
 * the same structure, an opening sentence, five points and a closing sentence, and the same link
 * to the inspector. Nothing compares the two when the program is built, so a right added to one
 * list has to be added to the other by hand, at the same position.
 */
const rightsUa: Chapter = [
  "Ваші права",
  [
    "Будь-коли ви можете:",
    [
      "переглянути свої дані й отримати їх копію,",
      "виправити або доповнити їх,",
      "вимагати їх видалення чи обмеження обробки,",
      "відкликати згоду; це не змінює того, що було зроблено раніше,",
      "подати скаргу голові Управління захисту персональних даних.",
    ],
    `Із цього приводу пишіть інспектору із захисту даних: ${inspector}.`,
  ],
];

/**
 * Written out as plain chapters without agreement(), so there is no short sentence to accept and
 * no plain text version: whoever shows this must handle the nested lists and the marks for bold
 * and links. The literal has no type annotation, so a badly formed chapter is not reported here,
 * unlike one passed to agreement(). Both languages have four chapters in the same order, the last
 * being the shared one about rights.
 */
export const personalData = {
  pl: {
    title: "Informacja o przetwarzaniu danych osobowych",
    textFormatted: [
      ["Kto odpowiada za dane", [`Administratorem Twoich danych jest Prezydent Miasta Morvik (${office}).`]],
      [
        "Po co je zbieramy",
        [
          "Przetwarzamy dane podane przy rejestracji, żeby:",
          [
            "założyć i prowadzić konto w aplikacji,",
            "sprawdzić, czy możesz dostać Kartę Mieszkańca,",
            "załatwić sprawy, które zgłosisz miastu.",
          ],
          "Podstawą jest Twoja zgoda oraz zadanie, które miasto realizuje w interesie publicznym. Podanie danych jest dobrowolne, ale bez nich nie założymy konta.",
        ],
      ],
      [
        "Jak długo je przechowujemy",
        [
          "Tak długo, jak masz konto, a po jego zamknięciu jeszcze <b>trzy lata</b>. Danych nie przekazujemy poza Europejski Obszar Gospodarczy i nie podejmujemy na ich podstawie decyzji automatycznie.",
        ],
      ],
      rights,
    ],
  },
  ua: {
    title: "Інформація про обробку персональних даних",
    textFormatted: [
      ["Хто відповідає за дані", [`За ваші дані відповідає мер міста Морвік (${officeUa}).`]],
      [
        "Навіщо ми їх збираємо",
        [
          "Ми обробляємо дані, подані під час реєстрації, щоб:",
          [
            "створити та вести обліковий запис у додатку,",
            "перевірити, чи можете ви отримати Картку мешканця,",
            "вирішити справи, з якими ви звернетеся до міста.",
          ],
          "Підставою є ваша згода та завдання, яке місто виконує в суспільних інтересах. Подання даних добровільне, але без них ми не створимо обліковий запис.",
        ],
      ],
      [
        "Як довго ми їх зберігаємо",
        [
          "Доки у вас є обліковий запис, а після його закриття ще <b>три роки</b>. Ми не передаємо дані за межі Європейської економічної зони й не приймаємо на їх основі автоматичних рішень.",
        ],
      ],
      rightsUa,
    ],
  },
};

/**
 * Since position identifies a consent, a new one belongs at the end of its folder, in both
 * languages. Counting from 0, bulky waste is number 1 in "assistant"; a consent inserted before it
 * would make it number 2, and an answer stored for number 1 would then point to the new text. The
 * folders hold three, three and one, and nothing checks that the languages match. All the
 * agreement() calls run while the module loads, so the constants they use must stay above. The
 * card rules have five chapters of their own and leave out the one about rights.
 */
export const agreements = {
  pl: {
    application: [
      agreement(
        "Regulamin Karty Mieszkańca",
        "Akceptuję regulamin Karty Mieszkańca.",
        [
          "§ 1. O czym jest regulamin",
          [
            "Regulamin określa zasady zakładania konta w aplikacji miasta Morvik oraz wydawania i używania Karty Mieszkańca Tulmarka.",
            `Program prowadzi ${office}.`,
          ],
        ],
        [
          "§ 2. Kto może dostać kartę",
          [
            "Karta jest <b>bezpłatna</b>. Dostanie ją każdy, kto mieszka w mieście i spełnia co najmniej jeden warunek:",
            [
              "jest tu zameldowany,",
              "rozlicza podatek dochodowy w jednym z miejscowych urzędów skarbowych,",
              "płaci tu rachunki za media.",
            ],
            "Dzieci do 18. roku życia dostają kartę na wniosek rodzica lub opiekuna.",
          ],
        ],
        [
          "§ 3. Konto",
          [
            "Konto zakłada osoba, która ukończyła 16 lat. Podaje prawdziwe dane i chroni swoje hasło.",
            "Konto indywidualne można w każdej chwili zmienić na rodzinne. Osoba, która je założyła, zarządza kontami dzieci.",
          ],
        ],
        [
          "§ 4. Używanie karty",
          [
            "Karta jest imienna: nie można jej pożyczyć ani sprzedać. Zniżki obowiązują u partnerów programu, których listę pokazuje aplikacja.",
            "Zgubioną kartę trzeba od razu zablokować w aplikacji lub pod numerem <a>tel:555010010</>555 010 010</a>.",
          ],
        ],
        [
          "§ 5. Reklamacje",
          [
            "Reklamacje przyjmujemy pod adresem <a>mailto:karta@morvik.example</>karta@morvik.example</a>. Odpowiadamy w ciągu 14 dni.",
          ],
        ],
      ),
      agreement(
        "Umawianie wizyt w urzędzie",
        "Zgadzam się na użycie moich danych do umówienia wizyty w urzędzie.",
        [
          "Zasady",
          [
            "Na jeden dzień można umówić najwyżej dwie wizyty. Numerek trzeba pobrać w urzędzie nie później niż 5 minut po umówionej godzinie.",
            "Wizytę, na którą nie możesz przyjść, odwołaj w aplikacji: ktoś inny skorzysta z tej godziny.",
          ],
        ],
        rights,
      ),
      agreement(
        "Wiadomości o tym, co Cię interesuje",
        "Chcę dostawać e-mailem wiadomości o Karcie Mieszkańca i ofertach partnerów.",
        [
          "Na co się zgadzasz",
          [
            "Raz w tygodniu wyślemy na Twój adres e-mail nowe oferty partnerów i zaproszenia na wydarzenia z wybranych kategorii. Nie przekazujemy partnerom Twojego adresu.",
          ],
        ],
        rights,
      ),
    ],
    assistant: [
      agreement(
        "Zgłoszenia mieszkańców",
        "Zgadzam się na przekazanie zgłoszenia służbie, która się nim zajmie.",
        [
          "Co można zgłosić",
          [
            "Uszkodzone drogi i chodniki, śmieci, zieleń, oświetlenie, zwierzęta i inne sprawy, za które odpowiada miasto.",
            "<b>W nagłych wypadkach dzwoń pod numer 112.</b> Zgłoszenia z aplikacji czytamy w dni robocze.",
          ],
        ],
        [
          "Zdjęcia",
          [
            "Zgłoszenie i zdjęcia widzą wszyscy mieszkańcy. Nie dodawaj zdjęć, na których można rozpoznać ludzi lub numery rejestracyjne.",
          ],
        ],
        rights,
      ),
      agreement(
        "Odbiór odpadów wielkogabarytowych i popiołu",
        "Zgadzam się na przekazanie adresu i telefonu firmie, która odbierze odpady.",
        [
          "Jak to działa",
          [
            "Odpady wystaw przed posesję w dniu odbioru do godziny 6:00. Firma, która je odbiera, dostaje Twój adres i numer telefonu i usuwa je po 30 dniach.",
          ],
        ],
        rights,
      ),
      agreement(
        "Kontakt z miastem",
        "Zgadzam się na kontakt w sprawie mojej wiadomości.",
        [
          "Na co się zgadzasz",
          ["Odpowiemy na podany adres e-mail lub numer telefonu. Wiadomość przechowujemy przez rok."],
        ],
        rights,
      ),
    ],
    plant_tree: [
      agreement(
        "Posadź drzewo",
        "Akceptuję zasady akcji „Posadź drzewo”.",
        [
          "Zasady akcji",
          [
            "Każda rodzina może wskazać w roku jedno miejsce na drzewo:",
            ["na terenie miasta,", "co najmniej 5 metrów od budynku,", "z dala od rur i kabli."],
            "Drzewo sadzi i przez trzy lata podlewa Zarząd Zieleni.",
          ],
        ],
        rights,
      ),
    ],
  },
  ua: {
    application: [
      agreement(
        "Правила Картки мешканця",
        "Я приймаю правила Картки мешканця.",
        [
          "§ 1. Про що ці правила",
          [
            "Правила визначають, як створити обліковий запис у додатку міста Морвік, а також як видають і використовують Картку мешканця Tulmarka.",
            `Програму веде ${officeUa}.`,
          ],
        ],
        [
          "§ 2. Хто може отримати картку",
          [
            "Картка <b>безкоштовна</b>. Її отримає кожен, хто живе в Морвіку та відповідає принаймні одній умові:",
            [
              "зареєстрований у місті,",
              "сплачує прибутковий податок в одній із податкових інспекцій Морвіка,",
              "оплачує тут комунальні послуги.",
            ],
            "Діти до 18 років отримують картку за заявою батьків або опікуна.",
          ],
        ],
        [
          "§ 3. Обліковий запис",
          [
            "Обліковий запис створює особа, якій виповнилося 16 років. Вона подає правдиві дані та береже свій пароль.",
            "Особистий обліковий запис можна будь-коли змінити на сімейний. Особа, яка його створила, керує обліковими записами дітей.",
          ],
        ],
        [
          "§ 4. Користування карткою",
          [
            "Картка іменна: її не можна позичити чи продати. Знижки діють у партнерів програми, список яких показує додаток.",
            "Загублену картку слід одразу заблокувати в додатку або за номером <a>tel:555010010</>555 010 010</a>.",
          ],
        ],
        [
          "§ 5. Скарги",
          [
            "Скарги приймаємо на адресу <a>mailto:karta@morvik.example</>karta@morvik.example</a>. Відповідаємо протягом 14 днів.",
          ],
        ],
      ),
      agreement(
        "Запис на прийом до мерії",
        "Я погоджуюся на використання моїх даних для запису на прийом.",
        [
          "Правила",
          [
            "На один день можна записатися щонайбільше на два прийоми. Талон слід взяти на місці не пізніше ніж через 5 хвилин після призначеного часу.",
            "Прийом, на який ви не зможете прийти, скасуйте в додатку: цей час знадобиться комусь іншому.",
          ],
        ],
        rightsUa,
      ),
      agreement(
        "Новини про те, що вас цікавить",
        "Я хочу отримувати електронною поштою новини про Картку мешканця та пропозиції партнерів.",
        [
          "На що ви погоджуєтеся",
          [
            "Раз на тиждень ми надсилатимемо на вашу адресу нові пропозиції партнерів і запрошення на події з вибраних категорій. Ми не передаємо вашу адресу партнерам.",
          ],
        ],
        rightsUa,
      ),
    ],
    assistant: [
      agreement(
        "Звернення мешканців",
        "Я погоджуюся на передачу звернення службі, яка ним займеться.",
        [
          "Про що можна повідомити",
          [
            "Пошкоджені дороги й тротуари, сміття, зелені насадження, освітлення, тварини та інші справи, за які відповідає місто.",
            "<b>У невідкладних випадках телефонуйте за номером 112.</b> Звернення з додатка ми читаємо в робочі дні.",
          ],
        ],
        [
          "Фото",
          [
            "Звернення та фото бачать усі мешканці. Не додавайте фото, на яких можна впізнати людей або номерні знаки.",
          ],
        ],
        rightsUa,
      ),
      agreement(
        "Вивезення великогабаритних відходів і попелу",
        "Я погоджуюся на передачу адреси й телефону компанії, яка забере відходи.",
        [
          "Як це працює",
          [
            "Виставте відходи перед будинком у день вивезення до 6:00. Компанія, яка їх забирає, отримує вашу адресу й номер телефону та видаляє їх через 30 днів.",
          ],
        ],
        rightsUa,
      ),
      agreement(
        "Зв'язок із містом",
        "Я погоджуюся на зв'язок щодо мого повідомлення.",
        [
          "На що ви погоджуєтеся",
          [
            "Ми відповімо на вказану адресу електронної пошти або за номером телефону. Повідомлення зберігаємо протягом року.",
          ],
        ],
        rightsUa,
      ),
    ],
    plant_tree: [
      agreement(
        "Посади дерево",
        "Я приймаю правила акції «Посади дерево».",
        [
          "Правила акції",
          [
            "Кожна родина може щороку вказати одне місце для дерева:",
            ["на території міста,", "щонайменше за 5 метрів від будинку,", "подалі від труб і кабелів."],
            "Дерево саджає та три роки поливає Управління зеленого господарства.",
          ],
        ],
        rightsUa,
      ),
    ],
  },
};
