export { default as Animal } from "./Animal";
export { default as AnimalArticle } from "./AnimalArticle";
export { default as AnimalForm } from "./AnimalForm";
export { default as Animals } from "./Animals";
export { default as AnimalsFAQPrivacyStandalone } from "./AnimalsFAQPrivacyStandalone";
export { default as AnimalsFAQStandalone } from "./AnimalsFAQStandalone";
