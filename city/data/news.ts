/** A text in Polish and in Ukrainian. */
export type Both = readonly [pl: string, ua: string];

/**
 * A story carries neither a number nor a date. Its place in the category's list is the only record
 * here of how new it is, so a fresh story goes in at the front, and moving an entry changes its
 * apparent age.
 */
export interface Story {
  /** The icon that its picture shows. */
  sign: string;
  /**
   * Index 0 is Polish and index 1 is Ukrainian, as in "Nowe przedszkole w Rybaczówce rośnie w
   * oczach" followed by its Ukrainian wording. Both halves are plain strings, so the compiler
   * accepts them in the wrong order; only a reader notices the swap.
   */
  title: Both;
  /**
   * The halves are written by hand and need not match word for word: the choir's Polish lead names
   * the district Zdrój, the Ukrainian one leaves it out. Facts are repeated in both, such as the
   * 86 projects of the civic budget, so a changed number has to be changed twice.
   */
  lead: Both;
}

/**
 * Gives the entries below a short positional form. The parameter types make the compiler check
 * that title and lead each have exactly two strings, so a forgotten translation does not build.
 * The sign is any string, so a misspelt icon name does build. This constant has to stay above the
 * lists: they call it while the module loads, and a call before its definition would throw a
 * ReferenceError.
 */
const story = (sign: string, title: Both, lead: Both): Story => ({ sign, title, lead });

/**
 * Shared by two lists with different uses. Entries of news have exactly these fields, while
 * newsOfServices adds a slug through an intersection type. A category written into news with a
 * slug is rejected as an unknown property, and one written into newsOfServices without it is
 * rejected as incomplete, so moving a category between the lists means adding or removing that
 * field.
 */
export interface Category {
  /**
   * Differs in every category across both lists: 7101 to 7104 in news, then 8367, 8669 and 8701 in
   * newsOfServices. Nothing checks this, so compare a new number with both lists before using it.
   */
  id: number;
  /**
   * A second, smaller number beside id, also distinct across both lists: 1 to 4 in news and 8 to
   * 10 in newsOfServices. As both fields are plain numbers, the compiler does not notice when they
   * are exchanged; for "Kultura" id is 7102 and id2 is 2.
   */
  id2: number;
  /**
   * A single Polish string, unlike the titles and leads of the stories, which are pairs. Code that
   * picks a language by index must not do so here: index 0 of "Kultura" is just the letter K.
   */
  name: string;
  /**
   * Order carries meaning, so keep it when filtering or copying. The pairs inside are readonly but
   * this array is not, and importers receive the very same object: sorting or extending it in
   * place would change the list for the whole program. Copy it first. Lengths vary from two
   * stories to six, so do not count on a fixed number.
   */
  stories: Story[];
}

/** The news by category, in the order of the menu; the newest story comes first. */
export const news: Category[] = [
  {
    id: 7101,
    id2: 1,
    name: "Co nowego",
    stories: [
      story(
        "bridge",
        ["Kładka na Wyspę Solną już otwarta", "Пішохідний міст на Соляний острів відкрито"],
        [
          "Ze Starego Miasta na wyspę dojdziesz teraz w cztery minuty, także z wózkiem i rowerem.",
          "Зі Старого міста на острів тепер чотири хвилини пішки, також із візком чи велосипедом.",
        ],
      ),
      story(
        "hand-coins",
        ["Budżet obywatelski: wybierz pomysły dla dzielnicy", "Бюджет участі: оберіть ідеї для свого району"],
        [
          "Na głosowanie czeka 86 projektów: od ławek i drzew po nowe place zabaw.",
          "На голосування чекають 86 проєктів: від лавок і дерев до нових дитячих майданчиків.",
        ],
      ),
      story(
        "bus",
        ["Częściej do Mewina: linia 12 co 10 minut", "Частіше до Мевіна: маршрут 12 кожні 10 хвилин"],
        [
          "W godzinach szczytu na trasę wyjedzie sześć dodatkowych autobusów elektrycznych.",
          "У години пік на маршрут вийдуть шість додаткових електробусів.",
        ],
      ),
      story(
        "tree",
        ["Tysiąc nowych drzew przy szkołach", "Тисяча нових дерев біля шкіл"],
        [
          "Klony i lipy posadzimy razem z uczniami. Zobacz, kiedy przyjdzie kolej na Waszą szkołę.",
          "Клени й липи посадимо разом з учнями. Дізнайтеся, коли черга вашої школи.",
        ],
      ),
      story(
        "recycle",
        ["Zużyty sprzęt odbierzemy spod drzwi", "Старі прилади заберемо з-під дверей"],
        [
          "Lodówkę, pralkę i telewizor oddasz bezpłatnie. Wystarczy zgłoszenie w aplikacji.",
          "Холодильник, пральну машину й телевізор здасте безкоштовно. Досить заявки в додатку.",
        ],
      ),
      story(
        "bank",
        ["Urząd w środy dłużej otwarty", "Мерія щосереди працює довше"],
        [
          "Dowód osobisty i meldunek załatwisz w środy do godziny 19, również bez rezerwacji.",
          "Посвідчення та реєстрацію місця проживання оформите щосереди до 19-ї, також без запису.",
        ],
      ),
    ],
  },
  {
    id: 7102,
    id2: 2,
    name: "Kultura",
    stories: [
      story(
        "mask-happy",
        ["Teatr Latarnia zaprasza za pięć złotych", "Театр «Ліхтарня» запрошує за п'ять злотих"],
        [
          "W każdy ostatni czwartek miesiąca z Kartą Mieszkańca obejrzysz spektakl za grosze.",
          "Останнього четверга кожного місяця з Карткою мешканця – вистава майже задарма.",
        ],
      ),
      story(
        "books",
        ["Biblioteka na Rybakach otwarta po remoncie", "Бібліотека на Рибаках відкрита після ремонту"],
        [
          "Nowa czytelnia, kącik dla maluchów i książki po ukraińsku czekają od poniedziałku.",
          "Нова читальня, куточок для малюків і книжки українською чекають із понеділка.",
        ],
      ),
      story(
        "paint-brush",
        ["Nowy mural na Kolejarkach. Poznaj jego autorkę", "Новий мурал на Колєярках. Знайомтеся з авторкою"],
        [
          "Przez dwa tygodnie ściana dawnej parowozowni zmieniała się w opowieść o morzu.",
          "Два тижні стіна колишнього депо перетворювалася на розповідь про море.",
        ],
      ),
      story(
        "camera",
        ["Pokaż nam dawny Morvik", "Покажіть нам старий Морвік"],
        [
          "Muzeum Miasta szuka rodzinnych fotografii na wystawę o życiu w porcie.",
          "Музей міста шукає родинні фотографії для виставки про життя в порту.",
        ],
      ),
      story(
        "music-notes",
        ["Chór miejski przyjmuje nowe głosy", "Міський хор шукає нові голоси"],
        [
          "Nie musisz znać nut. Przyjdź na otwartą próbę w Domu Kultury na Zdroju.",
          "Ноти знати не обов'язково. Приходьте на відкриту репетицію до Будинку культури.",
        ],
      ),
    ],
  },
  {
    id: 7103,
    id2: 3,
    name: "Sport i zdrowie",
    stories: [
      story(
        "swimming-pool",
        ["Basen na Młyńcach znów czynny", "Басейн у Млинцях знову працює"],
        [
          "Osiem torów, brodzik i szatnie bez barier. Z Kartą Mieszkańca bilet kosztuje połowę.",
          "Вісім доріжок, дитяча зона й роздягальні без бар'єрів. З Карткою мешканця – пів ціни.",
        ],
      ),
      story(
        "heartbeat",
        ["Bezpłatne badania serca po pięćdziesiątce", "Безкоштовне обстеження серця після п'ятдесяти"],
        [
          "Zapisy ruszyły w dziewięciu przychodniach. Badanie trwa kwadrans.",
          "Запис відкрито в дев'яти поліклініках. Обстеження триває чверть години.",
        ],
      ),
      story(
        "person-simple-run",
        ["Pobiegnij z nami przez trzy mosty", "Пробіжіть із нами через три мости"],
        [
          "Dziesięć kilometrów wzdłuż rzeki. Zapisz się, zanim skończą się numery startowe.",
          "Десять кілометрів уздовж річки. Запишіться, поки є стартові номери.",
        ],
      ),
      story(
        "bicycle",
        ["Rowerem bez świateł od dworca do portu", "Велосипедом без світлофорів від вокзалу до порту"],
        [
          "Połączyliśmy dwa odcinki drogi rowerowej. Cała trasa ma teraz siedem kilometrów.",
          "Ми з'єднали дві ділянки велодоріжки. Увесь маршрут тепер має сім кілометрів.",
        ],
      ),
      story(
        "soccer-ball",
        ["Orlik na Olszynkach do późnego wieczora", "Майданчик в Ольшинках до пізнього вечора"],
        [
          "Nowe oświetlenie pozwala grać do 22. Boisko zarezerwujesz przez internet.",
          "Нове освітлення дозволяє грати до 22-ї. Поле можна забронювати онлайн.",
        ],
      ),
    ],
  },
  {
    id: 7104,
    id2: 4,
    name: "Inwestycje",
    stories: [
      story(
        "tram",
        ["Tramwaj na Lipowe Wzgórze: wybraliśmy wykonawcę", "Трамвай на Липовий пагорб: обрано підрядника"],
        [
          "Cztery kilometry torów, osiem przystanków i szpaler drzew. Pierwszy kurs za dwa lata.",
          "Чотири кілометри колій, вісім зупинок і алея дерев. Перший рейс – за два роки.",
        ],
      ),
      story(
        "baby",
        ["Nowe przedszkole w Rybaczówce rośnie w oczach", "Новий дитсадок у Рибачувці росте на очах"],
        [
          "Budynek ma już dach. We wrześniu przyjmie 150 dzieci.",
          "Будівля вже має дах. У вересні вона прийме 150 дітей.",
        ],
      ),
      story(
        "park",
        ["Park nad kanałem: zobacz, co się zmieni", "Парк над каналом: погляньте, що зміниться"],
        [
          "Będą pomosty, polana piknikowa i plac zabaw z wodą. Prace zaczynamy od alejek.",
          "Будуть помости, галявина для пікніків і майданчик із водою. Починаємо з алей.",
        ],
      ),
      story(
        "lighthouse",
        ["Latarnia morska odzyskuje dawny blask", "Маяк повертає колишній блиск"],
        [
          "Konserwatorzy odsłonili schody z 1891 roku. Na szczyt wejdziesz w przyszłym sezonie.",
          "Реставратори відкрили сходи 1891 року. Нагору можна буде піднятися наступного сезону.",
        ],
      ),
    ],
  },
];

/** News that show in one of the app's sections, not in the list of news. */
export const newsOfServices: (Category & { slug: string })[] = [
  {
    id: 8367,
    id2: 8,
    name: "Pogoda",
    slug: "weather_articles",
    stories: [
      story(
        "wind",
        ["Skąd wiemy, czym oddychamy?", "Звідки ми знаємо, чим дихаємо?"],
        [
          "Siedem stacji mierzy powietrze co godzinę. Pokazujemy, jak czytać ich wyniki.",
          "Сім станцій щогодини вимірюють повітря. Показуємо, як читати їхні дані.",
        ],
      ),
      story(
        "thermometer-hot",
        ["Upał w mieście: gdzie się ochłodzić", "Спека в місті: де охолонути"],
        [
          "Kurtyny wodne, źródełka z wodą do picia i chłodne sale bibliotek na jednej mapie.",
          "Водяні завіси, питна вода й прохолодні зали бібліотек на одній мапі.",
        ],
      ),
    ],
  },
  {
    id: 8669,
    id2: 9,
    name: "Schronisko",
    slug: "shelter_articles",
    stories: [
      story(
        "dog",
        ["Sobotnie spacery z psami: zapisz się", "Суботні прогулянки із собаками: запишіться"],
        [
          "Nie trzeba doświadczenia. Na pierwszym spacerze pomoże Ci opiekun.",
          "Досвід не потрібен. На першій прогулянці допоможе доглядач.",
        ],
      ),
      story(
        "cat",
        ["Koty z przystani mają nowy dom", "Коти з пристані мають новий дім"],
        [
          "Ogrzewana kociarnia pomieści czterdzieści zwierząt. Zbudowali ją wolontariusze.",
          "Опалюваний котячий будинок вмістить сорок тварин. Його збудували волонтери.",
        ],
      ),
    ],
  },
  {
    id: 8701,
    id2: 10,
    name: "Odpady",
    slug: "waste_articles",
    stories: [
      story(
        "coffee",
        [
          "Fusy, obierki, liście: co trafia do brązowego",
          "Кавова гуща, лушпиння, листя: що йде в коричневий",
        ],
        [
          "Z odpadów bio robimy kompost dla miejskich parków. Oto krótka ściąga.",
          "З біовідходів робимо компост для міських парків. Ось коротка шпаргалка.",
        ],
      ),
      story(
        "lamp",
        ["Gdzie oddać żarówki i baterie", "Куди здати лампочки й батарейки"],
        [
          "Pojemniki stoją już w 64 szkołach, urzędach i bibliotekach.",
          "Контейнери вже стоять у 64 школах, установах і бібліотеках.",
        ],
      ),
    ],
  },
];

/**
 * Times are kept as distances from today instead of calendar dates, so an entry reads the same on
 * whichever day the program runs. The bridge closure, with since 1 and until 12, is always one day
 * old with twelve days to go. Whoever uses an entry has to add the current date to get real days.
 * The interface is not exported; other modules reach its shape through the type of announcements.
 */
interface Announcement {
  /**
   * The same pair as in a story, Polish first. There is no icon and no number beside it, so
   * nothing but the wording and the place in the list tells two announcements apart.
   */
  title: Both;
  /**
   * Adds the practical side of the title: the detour, the nearest stop, where to find water. These
   * entries are plain object literals and do not go through the story helper, but the array's type
   * still demands both languages. Details such as school number 4 or the five minutes' walk stand
   * in each half and must be kept equal.
   */
  lead: Both;
  /** Days since it was published, and days until it ends. */
  since: number;
  /**
   * Counted from today, as since is, and not from the day of publication. The whole span is
   * therefore the sum of both: the water cut has since 2 and until 1, so it was published two days
   * ago, ends tomorrow and covers three days. An until smaller than since is normal and does not
   * mean that the announcement is over.
   */
  until: number;
  /** The time of that day. */
  time: string;
}

/**
 * Sorted by hand with the latest first: since runs 0, 1, 2, 6, 40. Nothing here sorts the list, so
 * a new entry has to be put in its place. The end dates follow no order (1, 12, 1, 30, 60), and
 * each is at least 1, so all the entries are still running today. Times are written with two
 * digits for the hour, as in "08:05", which keeps them comparable as text; keep the leading zero.
 */
export const announcements: Announcement[] = [
  {
    title: ["Silny wiatr nad morzem do jutra rana", "Сильний вітер біля моря до завтрашнього ранку"],
    lead: [
      "Zabezpiecz rzeczy na balkonie i nie parkuj pod drzewami. Promenada jest zamknięta.",
      "Закріпіть речі на балконі й не паркуйтеся під деревами. Набережну закрито.",
    ],
    since: 0,
    until: 1,
    time: "06:15",
  },
  {
    title: ["Most Żeglarski zamknięty dla samochodów", "Жеглярський міст закрито для авто"],
    lead: [
      "Objazd prowadzi przez most Solny. Piesi i rowerzyści przechodzą bez zmian.",
      "Об'їзд – через Соляний міст. Пішоходи й велосипедисти проходять як завжди.",
    ],
    since: 1,
    until: 12,
    time: "12:40",
  },
  {
    title: ["Przerwa w dostawie wody na ulicy Rybackiej", "Перерва у водопостачанні на вулиці Рибацькій"],
    lead: [
      "Woda wróci po naprawie rury. Beczkowóz stoi przy szkole numer 4.",
      "Вода повернеться після ремонту труби. Цистерна стоїть біля школи номер 4.",
    ],
    since: 2,
    until: 1,
    time: "08:05",
  },
  {
    title: ["Linia 7 omija Rynek z powodu remontu torów", "Маршрут 7 оминає Ринок через ремонт колій"],
    lead: [
      "Najbliższy przystanek to Brama Portowa. Do Rynku jest stamtąd pięć minut pieszo.",
      "Найближча зупинка – Портова брама. Звідти до Ринку п'ять хвилин пішки.",
    ],
    since: 6,
    until: 30,
    time: "14:30",
  },
  {
    title: ["Nowy harmonogram odbioru odpadów", "Новий графік вивезення відходів"],
    lead: [
      "Sprawdź w aplikacji, w które dni przyjedziemy na Twoją ulicę.",
      "Перевірте в додатку, у які дні ми приїдемо на вашу вулицю.",
    ],
    since: 40,
    until: 60,
    time: "09:00",
  },
];
