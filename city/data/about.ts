/** The pages about the app and the city, as an editor writes them. */
export const aboutTexts = {
  pl: {
    about_us_app: {
      title: "O nas",
      html: `<p>Aplikację prowadzi <strong>Biuro Obsługi Mieszkańców</strong> Urzędu Miasta Morvik. Zgłoszenia, wnioski i pytania trafiają od razu do tych, którzy się nimi zajmą.</p>
        <h3>Kto nad nią pracuje</h3>
        <ul><li>redakcja miejskich wiadomości i komunikatów,</li><li>dyżurni miasta, którzy czytają zgłoszenia,</li><li>zespół Karty Mieszkańca.</li></ul>
        <p>Masz pomysł, co poprawić? Napisz: <a href="mailto:kontakt@morvik.example">kontakt@morvik.example</a>.</p>`,
    },
    about_app_app: {
      title: "O aplikacji",
      html: `<p>Wszystkie miejskie sprawy w jednym miejscu. W aplikacji:</p>
        <ul><li>przeczytasz wiadomości i komunikaty,</li><li>zgłosisz dziurę w jezdni albo zgaszoną latarnię,</li><li>pokażesz Kartę Mieszkańca i bilet,</li><li>sprawdzisz pogodę, jakość powietrza i odjazdy,</li><li>zobaczysz, kiedy odbierzemy odpady.</li></ul>
        <p>Do czytania nie trzeba konta. Konto przyda się do karty, zgłoszeń i dziennika elektronicznego.</p>`,
    },
    about_us_accessibility: {
      title: "Deklaracja dostępności",
      html: `<p>Urząd Miasta Morvik chce, żeby z aplikacji mógł korzystać każdy. Aplikacja jest częściowo zgodna z ustawą o dostępności cyfrowej.</p>
        <h3>Co działa</h3>
        <ul><li>czytniki ekranu nazywają przyciski i pola,</li><li>wielkość tekstu zmienisz w ustawieniach,</li><li>kolory mają wysoki kontrast w dzień i w nocy.</li></ul>
        <h3>Co jeszcze poprawiamy</h3>
        <ul><li>znaczniki na mapach trudno odnaleźć bez wzroku: te same miejsca pokazują listy,</li><li>część filmów nie ma napisów.</li></ul>
        <p>Coś utrudnia Ci korzystanie? Zadzwoń: <a href="tel:+48555010010">555 010 010</a>. Odpowiemy w ciągu 7 dni.</p>`,
    },
  },
  ua: {
    about_us_app: {
      title: "Про нас",
      html: `<p>Додаток веде <strong>Бюро обслуговування мешканців</strong> Міської ради Морвіка. Звернення, заяви та запитання одразу потрапляють до тих, хто ними займеться.</p>
        <h3>Хто над ним працює</h3>
        <ul><li>редакція міських новин і повідомлень,</li><li>чергові міста, які читають звернення,</li><li>команда Картки мешканця.</li></ul>
        <p>Маєте ідею, що покращити? Напишіть: <a href="mailto:kontakt@morvik.example">kontakt@morvik.example</a>.</p>`,
    },
    about_app_app: {
      title: "Про додаток",
      html: `<p>Усі міські справи в одному місці. У додатку ви:</p>
        <ul><li>прочитаєте новини та повідомлення,</li><li>повідомите про яму на дорозі чи згаслий ліхтар,</li><li>покажете Картку мешканця та квиток,</li><li>перевірите погоду, якість повітря й розклад,</li><li>побачите, коли ми заберемо відходи.</li></ul>
        <p>Щоб читати, обліковий запис не потрібен. Він знадобиться для картки, звернень та електронного щоденника.</p>`,
    },
    about_us_accessibility: {
      title: "Декларація доступності",
      html: `<p>Міська рада Морвіка хоче, щоб додатком міг користуватися кожен. Додаток частково відповідає закону про цифрову доступність.</p>
        <h3>Що працює</h3>
        <ul><li>програми читання з екрана називають кнопки та поля,</li><li>розмір тексту можна змінити в налаштуваннях,</li><li>кольори мають високий контраст удень і вночі.</li></ul>
        <h3>Що ми ще виправляємо</h3>
        <ul><li>позначки на картах важко знайти без зору: ті самі місця показують списки,</li><li>частина відео не має субтитрів.</li></ul>
        <p>Щось заважає вам користуватися? Телефонуйте: <a href="tel:+48555010010">555 010 010</a>. Відповімо протягом 7 днів.</p>`,
    },
  },
};
