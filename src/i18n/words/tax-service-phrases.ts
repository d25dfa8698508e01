import { city } from "../city";

const [firstOffice, secondOffice] = city.taxOffices;

/**
 * Phrases in the messages of the tax service. They are replaced one after the other, so a phrase that is part
 * of another one comes after it.
 */
export const taxServicePhrases = {
  "Nie można utworzyć nowego wniosku weryfikacyjnego. Istnieje już aktywny wniosek (status:":
    "Не можна подати нову заяву на перевірку. Уже є активна заява (статус:",
  "dla tej osoby i żądania karty.": "для цієї особи та заяви на картку.",
  "Nie można utworzyć nowego wniosku weryfikacyjnego. Ostatni wniosek został już zweryfikowany pozytywnie.":
    "Не можна подати нову заяву на перевірку. Останню заяву вже підтверджено.",
  "Nie udało się pobrać XML UPO z API MF": "Не вдалося отримати XML UPO з API Міністерства фінансів",
  "Nie udało się sparsować XML UPO": "Не вдалося прочитати XML UPO",
  "Niezgodność PESEL. Oczekiwany:": "PESEL не збігається. Очікується:",
  "Data złożenia jest starsza niż 2 lata. Data:": "Декларацію подано понад 2 роки тому. Дата:",
  "Kod formularza nie zawiera 'PIT'. Znaleziony:": "Код форми не містить 'PIT'. Знайдено:",
  [`Kod urzędu (KodUrzedu) musi być ${firstOffice} lub ${secondOffice}. Znaleziony:`]: `Код податкової (KodUrzedu) має бути ${firstOffice} або ${secondOffice}. Знайдено:`,
  "Znaleziony:": "Знайдено:",
  "Weryfikacja UPO zakończona sukcesem": "Перевірку UPO успішно завершено",
  "Błąd podczas weryfikacji UPO:": "Помилка під час перевірки UPO:",
  "Nieprawidłowe lub brakujące dane uwierzytelniające": "Дані для входу неправильні або відсутні",
  "Błąd walidacji": "Помилка перевірки даних",
  "ID użytkownika jest wymagane": "Потрібен ID користувача",
  "ID żądania karty jest wymagane": "Потрібен ID заяви на картку",
  "Osoba nie jest autoryzowana": "Особа не має дозволу",
  "Żądanie nie jest autoryzowane dla tej osoby": "Ця заява на картку не належить цій особі",
  "Brak numeru referencyjnego": "Немає номера UPO",
  "Brak person_id lub card_request_id": "Немає person_id або card_request_id",
  "Nie udało się pobrać danych karty z serwisu kart": "Не вдалося отримати дані картки із сервісу карток",
  "Nie udało się pobrać PESEL z serwisu kart": "Не вдалося отримати PESEL із сервісу карток",
  "Zasób nie został znaleziony": "Ресурс не знайдено",
  "Trasa nie została znaleziona": "Адресу запиту не знайдено",
  "Metoda nie jest dozwolona": "Цей метод не дозволено",
  Nieautoryzowany: "Немає авторизації",
  Zabroniony: "Доступ заборонено",
  "Wewnętrzny błąd serwera": "Внутрішня помилка сервера",
  "Wniosek weryfikacyjny nie został znaleziony": "Заяву на перевірку не знайдено",
  "Załącznik nie został znaleziony": "Вкладення не знайдено",
  "Plik nie został znaleziony": "Файл не знайдено",
  "Nie można anulować wniosku.": "Не можна скасувати заяву.",
  "Status wniosku to": "Статус заяви зараз",
  "Można anulować tylko wnioski ze statusem": "Скасувати можна лише заяви зі статусом",
};
