/**
 * Whole messages of the city's server. They must match exactly, so misspellings, final dots and one no-break space have
 * to stay.
 */
export const serverMessages = {
  // Accounts, registration and passwords
  "Telefon jest już używany": "Телефон уже використовується",
  "Telefon jest używany": "Телефон використовується",
  "Nie można wykorzystać tego samego numeru pesel dla kilku osób.":
    "Не можна використати той самий номер PESEL для кількох осіб.",
  "Nie można wykorzystać tego samego adresu e-mail dla kilku osób.":
    "Не можна використати ту саму адресу електронної пошти для кількох осіб.",
  "Musisz zaakceptować warunki dotyczące zainteresowań": "Потрібно прийняти умови щодо інтересів",
  "Musisz zaakceptować warunki dotyczące zainteresowań.": "Потрібно прийняти умови щодо інтересів.",
  "Osoba już istnieje": "Така особа вже існує",
  "Podane hasła nie są takie same": "Введені паролі не збігаються",
  "Hasło jest zbyt słabe. Musi zawierać min. 8 znaków, jedną dużą literę, jedną małą i jedną liczbę oraz znak specjalny":
    "Пароль надто слабкий. Він має містити щонайменше 8 символів, одну велику літеру, одну малу, одну цифру та спеціальний символ",
  "Musisz zaakceptować regulamin": "Потрібно прийняти правила",
  "Musisz wyrazić zgodę na przetwarzanie danych": "Потрібно дати згоду на обробку даних",
  "Musisz zaakceptować umowę.": "Потрібно прийняти угоду.",
  "Użytkownik nie znaleziony": "Користувача не знайдено",
  "Incorrect current password": "Неправильний поточний пароль",
  "Nowe hasło nie powinno pasować do starego hasła": "Новий пароль не має збігатися зі старим",
  "Hasło zostało pomyślnie zaktualizowane.": "Пароль успішно змінено.",
  "Podany numer pesel jest nieprawidłowy": "Указаний номер PESEL неправильний",
  "Adres e-mail nie został określony": "Адресу електронної пошти не вказано",
  "Email został wysłany ponownie": "Лист надіслано повторно",
  "Za wcześnie, aby ponownie wysłać wiadomość e-mail.": "Ще зарано надсилати лист повторно.",
  "Uwierzytelnianie nie powiodło się, sprawdź czy wprowadzone hasło jest poprawne i spróbuj ponownie.":
    "Не вдалося підтвердити вашу особу. Перевірте, чи правильно введено пароль, і спробуйте ще раз.",
  "Nieprawidłowe dane.": "Неправильні дані.",
  "Nieprawidłowe dane..": "Неправильні дані..",
  "Nieprawidłowe dane...": "Неправильні дані...",

  // Family accounts and invitations
  "Osoba, którą chcesz dołączyć nie uzupełniła danych osobowych.":
    "Особа, яку ви хочете приєднати, не заповнила персональні дані.",
  "Osoba jest już członkiem rodziny": "Ця особа вже є членом сім'ї",
  "Osoba ma już rodzinę": "Ця особа вже має сім'ю",
  "Czeka kolejne zaproszenie": "Інше запрошення вже очікує на відповідь",
  "Zaproszenie jest w niepoprawnym stanie": "Неправильний стан запрошення",
  "Zaproszenie zostało odrzucone, a Ty chcesz je zaakceptować":
    "Запрошення відхилено, а ви хочете його прийняти",
  "Zaproszenie jest już akceptowane.": "Запрошення вже прийнято.",
  "Zaproszenie zostało już odrzucone": "Запрошення вже відхилено",
  "Zaproszenie zostało już zaakceptowane": "Запрошення вже прийнято",
  "Osoba została odłączona od rodziny.": "Особу від'єднано від сім'ї.",
  "Zaproszenie zostało anulowane": "Запрошення скасовано",
  "Nie znaleziono dziecka": "Дитину не знайдено",
  "Dziecko ma już konto": "Дитина вже має обліковий запис",
  "Brakuje osoby": "Не вказано особу",

  // Resident card and tickets
  "Błędny numer wniosku": "Неправильний номер заяви",
  "Błędny stan żądania": "Неправильний стан запиту",
  "Brak uprawnień.": "Немає прав доступу.",
  "Wniosek został anulowany": "Заяву скасовано",
  "Nie można złożyć wniosku przed zaakceptowaniem zaproszenia do konta rodzinnego.":
    "Не можна подати заяву, доки не прийнято запрошення до сімейного облікового запису.",
  "Nieprawidłowy punkt odbioru.": "Неправильний пункт видачі.",
  "Zaznacz jedno z poświadczeń które chcesz okazać odbierając Kartę Mieszkańca.":
    "Позначте один із документів, який ви пред'явите, отримуючи Картку мешканця.",
  "Zdjęcie jest konieczne do wyrobienia karty mieszkańca.": "Щоб виготовити Картку мешканця, потрібне фото.",
  "Nieprawidłowy format zdjęcia. Akceptowane formaty to JPG lub PNG.":
    "Неправильний формат фото. Приймаються файли JPG або PNG.",
  "Zdjęcie musi mieć minimum 194 pikseli szerokości.": "Фото має бути завширшки щонайменше 194 пікселі.",
  "Do konta jest już przydzielona karta.": "До облікового запису вже прив'язано картку.",
  "Brak biletu": "Немає квитка",
  "Dane osoby posiadającej kartę\u00a0o podanym numerze nie są tożsame z danymi wprowadzonymi we wniosku. Upewniej się, że numer karty jest poprawny i czy karta nie została zastrzeżona.":
    "Дані власника картки з указаним номером не збігаються з даними в заяві. Переконайтеся, що номер картки правильний і що картку не заблоковано.",

  // Kindergarten
  "Twoje dziecko nie jest przypisane do żadnego przedszkola.":
    "Вашу дитину не зараховано до жодного дитячого садка.",
  "Twoje dziecko nie jest przypisne do żadnego z przedszkoli. Skontaktuj się z placówką, do której uczęszcza dziecko, aby dodało jego dane do systemu.":
    "Вашу дитину не зараховано до жодного дитячого садка. Зверніться до закладу, який відвідує дитина, щоб він додав її дані до системи.",
  "Podana osoba została już zgłoszona.": "Цю особу вже додано.",
  "Nie znaleziono pozwolenia": "Дозволу не знайдено",

  // Planting proposals
  "Informujemy, że tegoroczna edycja programu “Posadź drzewo” została zakończona.":
    "Повідомляємо, що цьогорічна програма «Посади дерево» завершилася.",
  "Nie możesz utworzyć więcej nasadzeń": "Ви не можете додати більше пропозицій",
  "Adres nie może być pusty": "Адреса не може бути порожньою",
  "Długość geograficzna nie może być pusta": "Довгота не може бути порожньою",
  "Szerokość geograficzna nie może być pusta": "Широта не може бути порожньою",
  "Opis nie może być pusty": "Опис не може бути порожнім",
  "Zgłoszenie zostało przyjęte": "Звернення прийнято",
  "Nie udało się znaleźć Zgłoszenia": "Не вдалося знайти звернення",
  "Plant not found": "Пропозицію не знайдено",
  "You can't vote for this tree.": "Ви не можете голосувати за це дерево.",

  // Visit booking and payments
  "Nieprawidłowa kategoria.": "Неправильна категорія.",
  "Brak uzupełnienionego imienia i nazwiska.": "Не заповнено ім'я та прізвище.",
  "Brak uzupełnienionego numeru telefonu.": "Не заповнено номер телефону.",
  "Musisz posiadać ważną kartę mieszkańca.": "Вам потрібна дійсна Картка мешканця.",
  "Termin został zarezerwowany przez kogoś innego. Wybierz inny termin.":
    "Цей час уже хтось зайняв. Виберіть інший.",
  "Termin został zarezerownway przez kogoś innego. Wybierz inny termin.":
    "Цей час уже хтось зайняв. Виберіть інший.",
  "Termin rezerwacji przekracza dozwolone ramy czasowe.": "Вибраний час виходить за дозволені межі.",
  "Przekroczyłeś limit dozwolonych rezerwacji w danej kategorii. Spróbuj ponownie za 30 minut.":
    "Ви перевищили дозволену кількість записів у цій категорії. Спробуйте ще раз через 30 хвилин.",
  "Musisz uzupełnić adres e-mail.": "Укажіть адресу електронної пошти.",
  "Musisz uzupełnić numer telefonu.": "Укажіть номер телефону.",
  "Numer telefonu ma niepoprawny format. Musi zawierać jedynie 9 cyfr.":
    "Номер телефону має неправильний формат. Він має складатися лише з 9 цифр.",
  "Błędny sposób weryfikacji.": "Неправильний спосіб підтвердження.",
  "Termin jest niedostępny.": "Цей час недоступний.",
  "Twoja wizyta została odwołana.": "Ваш запис на прийом скасовано.",
  "Nie udało nam się znaleźć takiej rezerwacji.": "Нам не вдалося знайти такий запис.",
  "Twoja wizyta została potwierdzona.": "Ваш запис на прийом підтверджено.",
  "Błędny numer rezerwacji": "Неправильний номер запису",
  "Nie można wykonać płatności do rezerwacji, która nie została potwierdzona":
    "Не можна оплатити запис, який не підтверджено",
  "Poprzednia płatność jest w toku. Poczekaj, aż zostanie anulowana.":
    "Попередній платіж ще обробляється. Зачекайте, доки його буде скасовано.",
  "Nie można wykonać płatności do wizyty, która się już odbyła lub odbędzie się za mniej niż 3h":
    "Не можна оплатити прийом, який уже відбувся або відбудеться менш ніж за 3 год",
  "Nie udało się zainicjować płatności": "Не вдалося розпочати оплату",
};

/** Phrases that occur inside a longer message. */
export const serverPhrases = {
  "został już wykorzystany": "вже використаний",
};
