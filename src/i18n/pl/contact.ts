import { city } from "../city";
export const contact = {
  errors: {
    no_email: "Nie wprowadzileś adresu email",
    no_topic: "Nie wprowadziłeś temat",
    no_text: "Nie wprowadziłeś wiadomość",
    text_too_short: "Wiadomość powinna zawierać minimum 10 znaków",
  },
  title: "Skontaktuj się z nami",
  address1: "Morvickie Centrum Kontaktu",
  address2: city.contactAddress,
  email: "Adres e-mail",
  topic: "Temat",
  text: "Treść",
} as const;
