/** The texts about applying for a card, and the places to collect it. */
export const cardTexts = {
  pl: {
    card_submit_request_senior_plus_app: {
      title: "Karta Morvik Senior Plus",
      html: `<p>Dla mieszkańców, którzy skończyli <strong>60 lat</strong>. Daje dodatkowe zniżki w teatrze, na basenie i w aptekach.</p>
        <p>Przy odbiorze pokaż dowód osobisty.</p>`,
    },
    card_submit_request_family_card_app: {
      title: "Karta Morvik Rodzinna",
      html: `<p>Dla rodzin z <strong>co najmniej trójką dzieci</strong> i dla rodzin z dzieckiem z niepełnosprawnością.</p>
        <p>Przy odbiorze pokaż:</p><ul><li>dowód osobisty,</li><li>legitymacje szkolne dzieci po 18. roku życia.</li></ul>`,
    },
    card_submit_request_jtr_ticket_app: {
      title: "eBilet JTR",
      html: `<p>Na karcie zapiszesz bilet okresowy na autobusy i tramwaje. Kupisz go w automacie, w punkcie sprzedaży albo przez internet.</p>
        <p>Karta z eBiletem nie może służyć do przejazdów bezpłatnych.</p>`,
    },
    card_submit_request_pit_app: {
      title: "Rozliczam podatek w Morviku",
      html: "Przy odbiorze karty pokaż pierwszą stronę zeznania PIT za ostatni rok z potwierdzeniem złożenia albo zaświadczenie z urzędu skarbowego. W zeznaniu musi być adres w Morviku.",
    },
    card_submit_request_children_citizen_app: {
      title: "Mieszkam w bursie",
      html: "Przy odbiorze karty pokaż zaświadczenie z bursy szkolnej w Morviku, wydane w tym roku szkolnym. Kartę niepełnoletniego ucznia odbiera rodzic lub opiekun.",
    },
    card_submit_request_map_app: {
      title: "Zdjęcie do karty",
      html: `<ul><li>twarz z przodu, oczy otwarte,</li><li>jasne, jednolite tło,</li><li>bez nakrycia głowy i ciemnych okularów,</li><li>zrobione w ciągu ostatnich 6 miesięcy,</li><li>co najmniej 300 pikseli szerokości, JPG lub PNG.</li></ul>`,
    },
    card_submit_request_buses: {
      title: "Morvik Rodzinna Plus",
      textFormatted: [
        [
          "Kto jeździ bezpłatnie",
          [
            "Z bezpłatnych przejazdów autobusami JTR korzystają:",
            ["rodzice z co najmniej czwórką dzieci,", "ich dzieci do 25. roku życia, jeśli się uczą."],
          ],
        ],
        ["Co przygotować", ["Przy odbiorze karty pokaż decyzję o przyjęciu do programu."]],
      ],
    },
    points: {
      1: { address: "ul. Ratuszowa 1, parter, sala obsługi", hours: "pn.-pt. 8:00-18:00" },
      2: {
        address: "ul. Warzelnicza 4, wypożyczalnia dla dorosłych",
        hours: "pn.-pt. 10:00-19:00, sob. 10:00-14:00",
      },
      3: { address: "Nabrzeże Rybackie 12", hours: "wt.-sob. 9:00-17:00" },
    },
  },
  ua: {
    card_submit_request_senior_plus_app: {
      title: "Картка Morvik Senior Plus",
      html: `<p>Для мешканців, яким виповнилося <strong>60 років</strong>. Дає додаткові знижки в театрі, басейні та аптеках.</p>
        <p>Під час отримання покажіть посвідчення особи.</p>`,
    },
    card_submit_request_family_card_app: {
      title: "Картка Morvik Rodzinna",
      html: `<p>Для родин, у яких <strong>щонайменше троє дітей</strong>, і для родин з дитиною з інвалідністю.</p>
        <p>Під час отримання покажіть:</p><ul><li>посвідчення особи,</li><li>учнівські квитки дітей після 18 років.</li></ul>`,
    },
    card_submit_request_jtr_ticket_app: {
      title: "eBilet JTR",
      html: `<p>На картку можна записати проїзний на автобуси й трамваї. Його продають в автоматі, у касі та в інтернеті.</p>
        <p>Картка з eBiletem не дає права на безкоштовний проїзд.</p>`,
    },
    card_submit_request_pit_app: {
      title: "Сплачую податок у Морвіку",
      html: "Під час отримання картки покажіть першу сторінку декларації PIT за минулий рік з підтвердженням подання або довідку з податкової. У декларації має бути адреса в Морвіку.",
    },
    card_submit_request_children_citizen_app: {
      title: "Живу в гуртожитку",
      html: "Під час отримання картки покажіть довідку зі шкільного гуртожитку в Морвіку, видану цього навчального року. Картку неповнолітнього учня забирає хтось із батьків або опікун.",
    },
    card_submit_request_map_app: {
      title: "Фото на картку",
      html: `<ul><li>обличчя спереду, очі відкриті,</li><li>світле однотонне тло,</li><li>без головного убору й темних окулярів,</li><li>зроблене за останні 6 місяців,</li><li>ширина щонайменше 300 пікселів, JPG або PNG.</li></ul>`,
    },
    card_submit_request_buses: {
      title: "Morvik Rodzinna Plus",
      textFormatted: [
        [
          "Хто їздить безкоштовно",
          [
            "Автобусами JTR безкоштовно їздять:",
            ["батьки, у яких щонайменше четверо дітей,", "їхні діти до 25 років, якщо вони навчаються."],
          ],
        ],
        ["Що підготувати", ["Під час отримання картки покажіть рішення про участь у програмі."]],
      ],
    },
    points: {
      1: { address: "ul. Ratuszowa 1, перший поверх, зала обслуговування", hours: "пн.-пт. 8:00-18:00" },
      2: { address: "ul. Warzelnicza 4, відділ для дорослих", hours: "пн.-пт. 10:00-19:00, сб. 10:00-14:00" },
      3: { address: "Nabrzeże Rybackie 12", hours: "вт.-сб. 9:00-17:00" },
    },
  },
};
