export const cards = {
  title: "Karta mieszkańca",
  submit_request: "Złóż wniosek",
  edit_info: "Edytuj dane",
};
