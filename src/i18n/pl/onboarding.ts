export const onboarding = {
  title1: "Witaj na pokładzie!",
  text1:
    "Poznaj aplikację miasta Morvik.\nWszystko, czego potrzebujesz na co dzień,\nmasz teraz w jednym miejscu.",
  title2: "Wiadomości",
  text2:
    "Bądź na bieżąco z życiem miasta.\nWybierz kategorię, która Cię interesuje,\ni czytaj, kiedy masz chwilę.",
  title3: "Wydarzenia",
  text3:
    "Koncerty, spektakle, sport i wystawy.\nSprawdź, co dzieje się w mieście,\ni zaplanuj swój wolny czas.",
  title4: "Komunikaty",
  text4:
    "Ostrzeżenia pogodowe, zmiany w ruchu,\nawarie i utrudnienia.\nO ważnych sprawach dowiesz się od razu.",
  title5: "Asystent",
  text5:
    "Dziura w jezdni albo zepsuta latarnia?\nZrób zdjęcie, wskaż miejsce na mapie\ni wyślij zgłoszenie do miasta.",
  title6: "Karta mieszkańca",
  text6: "Złóż wniosek o Kartę Mieszkańca\ni korzystaj ze zniżek u partnerów\nw całym mieście.",
  title7: "Pogoda",
  text7: "Zanim wyjdziesz z domu,\nsprawdź prognozę na dziś\ni na kolejne dni.",
  title8: "Rezerwacja wizyt",
  text8: "Umów wizytę w urzędzie miasta.\nWybierz sprawę, dzień i godzinę,\na unikniesz czekania w kolejce.",
  title9: "E-dziennik",
  text9: "Oceny, plan lekcji, zadania domowe\ni wiadomości ze szkoły.\nWszystko o nauce Twojego dziecka.",
  title10: "Tryb jasny i ciemny",
  text10:
    "Jasny na dzień, ciemny na wieczór.\nWybierz tryb, który wolisz.\nZmienisz go w każdej chwili\nw ustawieniach.",
  title11: "To co zaczynamy?",
  text11: "Całe miasto masz w zasięgu ręki.\nRozejrzyj się i zobacz,\nco dla Ciebie przygotowaliśmy.",
} as const;
