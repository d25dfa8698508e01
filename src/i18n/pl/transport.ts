export const transport = {
  menu: [
    "Live mapa",
    "Lista linii",
    "Lista przystanków",
    "Transport współdzielony",
    "Miejsc parkingowe dla OzN",
    "Ulubione",
  ],
};
