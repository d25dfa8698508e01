import { settings } from "@/common";
import type { FaqGroup } from "../faq";

/** Everything that an editor may put into an article. */
export const article = `
<p>Od <b>poniedziałku</b> most <i>Żeglarski</i> jest zamknięty dla samochodów. Objazd prowadzi ulicą
<a href="/objazdy" target="blank">Portową i&nbsp;Bursztynową</a>.</p>
<ul><li>Piesi i&nbsp;rowerzyści przejdą kładką od strony portu</li><li>Autobusy 3 i&nbsp;7 jadą objazdem</li></ul>
<img src="${settings.web}/storage/pictures/bridge/1.png" width="50%" alt="Most Żeglarski">
<center>Most jest <font color="red">ZAMKNIĘTY</font> do maja.</center>
<table><thead><tr><th rowspan="2">Dzień</th><th>Kładka</th></tr></thead><tr><td>Poniedziałek</td><td>od 5:00 do 23:00, także z rowerem</td></tr>
<tr><td>Niedziela</td><td>cały dzień</td></tr></table>
<p style="text-align: right">Mapa: <a href="/mapa?style=dark">objazdy na mapie</a></p>
<img src="/storage/pictures/map-trifold/2.png" alt="Objazdy">
<a href="/konsultacje"><img src="${settings.web}/storage/pictures/users-three/1.png" alt="Weź udział"></a>
<a href="#"><img src="data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='300' height='150'/%3E" alt="Plan"></a>
<h3>Co dalej?</h3>
<ul><li>1. Rozbiórka starej nawierzchni</li><li>2. Nowe łożyska</li></ul>
<p>Pytania: <a href="tel:600100200">600 100 200</a></p>
<iframe src="https://www.youtube.com/embed/most2026?rel=0"></iframe>
<iframe src="https://www.youtube.com/embed/kladka2026?rel=0"></iframe>
<video controls>
<source src="${settings.web}/storage/films/most.webm"></video>
<small>Wersja do druku</small>`;

export const agreement = [
  [
    "1. Postanowienia ogólne",
    [
      "Regulamin określa zasady korzystania z <b>karty mieszkańca</b>. Pełny tekst jest na <a>https://www.morvik.example/karta</>stronie miasta</a>.",
      ["Karta jest bezpłatna.", "Kartę dostaje każdy, kto mieszka w Morviku i <b>tu rozlicza podatek</b>."],
    ],
  ],
  ["2. Dane osobowe", ["Administratorem danych jest Prezydent Miasta Morvik."]],
];

export const questions: FaqGroup[] = [
  {
    title: "Karta mieszkańca",
    questions: [
      {
        header: "Kto może dostać kartę?",
        text: [
          "Każdy, kto:",
          ["mieszka w Morviku", "rozlicza tu podatek dochodowy"],
          "Dzieci dostają ją razem z rodzicem.",
        ],
      },
      { header: "Ile to kosztuje?", text: "Nic." },
      { header: "Kiedy będzie gotowa?" },
    ],
  },
  {
    title: "Zniżki i <b>partnerzy</b>",
    questions: [{ header: "Gdzie działa karta?", text: ["U ponad 200 partnerów."] }],
  },
];

export const districts = [
  "Wszystkie",
  "Bursztynowo",
  "Kępa Górna",
  "Kępa Dolna",
  "Latarnia",
  "Osiedle Kapitańskie przy Starym Porcie",
  "Rybaki",
  "Stocznia",
  "Wydmy",
];
