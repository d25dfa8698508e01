/** Names for side streets, in the form that follows "Ulica". */
export const streetNames: readonly string[] = `
Bursztynowa Morska Wiosenna Żeglarska Rybacka Szkolna Klonowa Brzozowa Kasztanowa Jesionowa Topolowa Akacjowa
Bukowa Dębowa Sosnowa Świerkowa Jodłowa Modrzewiowa Wierzbowa Jarzębinowa Leszczynowa Grabowa Wiązowa Cisowa
Jałowcowa Głogowa Tarninowa Kalinowa Malinowa Jagodowa Poziomkowa Jeżynowa Porzeczkowa Agrestowa Wiśniowa
Czereśniowa Jabłoniowa Gruszowa Śliwkowa Morelowa Brzoskwiniowa Orzechowa Migdałowa Winogronowa Chmielowa
Różana Liliowa Fiołkowa Konwaliowa Krokusowa Tulipanowa Narcyzowa Żonkilowa Piwoniowa Goździkowa Astrowa Daliowa
Malwowa Makowa Chabrowa Rumiankowa Nagietkowa Stokrotkowa Niezapominajkowa Jaśminowa Bzowa Lawendowa Miętowa
Szałwiowa Macierzankowa Tymiankowa Rozmarynowa Melisowa Wrzosowa Paprociowa Skrzypowa Sitowia Tatarakowa Trzcinowa
Perłowa Koralowa Diamentowa Szafirowa Rubinowa Szmaragdowa Turkusowa Opalowa Topazowa Agatowa Ametystowa Jaspisowa
Kryształowa Granitowa Marmurowa Bazaltowa Krzemienna Żwirowa Gliniana Wapienna Piaskowa Kamienna Skalna Złota
Srebrna Miedziana Cynowa Mosiężna Żelazna Stalowa Ołowiana Platynowa Kobaltowa Niklowa
Krótka Długa Szeroka Wąska Prosta Kręta Cicha Spokojna Jasna Pogodna Słoneczna Księżycowa Gwiezdna Tęczowa
Błękitna Zielona Biała Czerwona Fioletowa Pomarańczowa Szara Kolorowa Świetlista Promienna Letnia Jesienna Zimowa
Poranna Południowa Wieczorna Północna Wschodząca Majowa Czerwcowa Lipcowa Sierpniowa Wrześniowa Październikowa
Mglista Wietrzna Burzowa Deszczowa Śnieżna Mroźna Rosista Szronowa
Polna Leśna Łąkowa Ogrodowa Sadowa Parkowa Zagajnikowa Borowa Gajowa Puszczańska Źródlana Strumykowa Potokowa
Jeziorna Stawowa Nadrzeczna Nadbrzeżna Zatokowa Laguny Falista Przypływowa Odpływowa Sztormowa Bryzowa Zawietrzna
Kotwiczna Masztowa Żaglowa Sterowa Burtowa Pokładowa Bosmańska Marynarska Admiralska Flisacka Szkutnicza Bednarska
Powroźnicza Sieciowa Kutrowa Jachtowa Łodziowa Promowa Pilotów Nawigatorów Kompasowa Sekstansowa Lunety Busoli
Śledziowa Dorszowa Flądrowa Łososiowa Węgorzowa Szczupakowa Okoniowa Karpiowa Sandaczowa Pstrągowa Linowa Fokowa
Morświnowa Delfinowa Krabowa Muszlowa Małżowa Meduzy Rozgwiazdy Konika Morskiego
Mewia Czapli Żurawia Bociania Łabędzia Kormoranów Rybitwy Perkoza Krzyżówki Gągoła Jaskółcza Jerzyków Skowronkowa
Słowicza Wróbla Szpacza Kosowa Drozdowa Sikorkowa Zięby Szczygła Gila Kukułcza Dudka Wilgi Kraski Zimorodka Sowia
Puszczyka Sokola Orla Jastrzębia Krogulca Myszołowa Pustułki Kani Bażantowa Kuropatwy Przepiórcza Krucza Gawronów
Wronia Srocza Sójki Dzięcioła Pliszki Strzyżyka Rudzika Pokrzewki Kulika Bekasa Czajki Batalionów
Jelenia Łosia Zajęcza Królicza Lisia Borsucza Bobrowa Wydrza Kunia Łasicy Gronostajowa Wiewiórcza Jeża Kreta
Niedźwiedzia Wilcza Rysia Żubra Dzicza Koników Polnych Motylowa Ważki Świetlików Pszczela Trzmiela Biedronki
Piekarska Młynarska Rzeźnicza Garncarska Tkacka Krawiecka Szewska Kowalska Ślusarska Stolarska Ciesielska Murarska
Kamieniarska Zduńska Szklarska Złotnicza Zegarmistrzowska Introligatorska Drukarska Papiernicza Farbiarska Kuśnierska
Garbarska Siodlarska Kołodziejska Rymarska Powozowa Pocztowa Dyliżansowa Karczmarska Browarna Winiarska Cukiernicza
Piernikowa Karmelowa Miodowa Serowa Maślana Chlebowa Ziarnista Kłosowa Pszenna Żytnia Jęczmienna Owsiana Gryczana
Prosowa Kukurydziana Rzepakowa Lniana Konopna Wełniana Jedwabna Aksamitna Koronkowa Haftowana Hafciarek Prządek
Solankowa Warzelnicza Tężniowa Uzdrowiskowa Kąpielowa Leżakowa Parasolowa Muszelek Latawcowa Wakacyjna Wczasowa
Spacerowa Turystyczna Sportowa Stadionowa Olimpijska Wioślarska Regatowa Kajakowa Pływacka Biegaczy Kolarska
Łucznicza Szermiercza Hokejowa Saneczkowa Narciarska Szachistów Hetmańska Wieżowa Gońca Pionka
Muzyczna Skrzypcowa Fortepianowa Fletowa Klarnetowa Wiolonczelowa Organowa Harfowa Cymbałowa Lutniowa Dzwonowa
Taneczna Baletowa Teatralna Kurtynowa Poetycka Bajkowa Baśniowa Legendy Zaczarowana Calineczki Krasnoludków Smocza
Rycerska Giermków Królewny Zamkowa Basztowa Murowana Bramna Mostowa Groblowa Wałowa Fosowa Strażnicza Wartownicza
Targowa Kupiecka Składowa Spichrzowa Magazynowa Wagowa Celna Giełdowa Kramarska Jarmarczna Towarowa Dokowa Dźwigowa
Stoczniowa Warsztatowa Maszynowa Fabryczna Hutnicza Odlewnicza Tokarska Parowozowa Semaforowa Zwrotnicowa Torowa
Energetyczna Elektryczna Lampowa Latarniana Iskrowa Radiowa Telegraficzna Astronomów Kometowa Planetarna Saturna
Wenus Neptuna Merkurego Plutona Wielkiego Wozu Oriona Syriusza Polarna Zorzy Galaktyczna Rakietowa
Przyjazna Serdeczna Radosna Wesoła Uśmiechu Życzliwa Gościnna Sąsiedzka Rodzinna Dziecięca Zgody Pokoju Nadziei
Wiary Dobra Szczęśliwa Odważna Uczciwa Pracowita Cierpliwa Mądra Rozważna Marzeń Przygody Podróżnicza Odkrywców
`
  .trim()
  .replace(/(Konika|Koników|Wielkiego) /g, "$1_")
  .split(/\s+/)
  .map((name) => `Ulica ${name.replace("_", " ")}`);
