import { pictures } from "@assets/pictures";
import { getClusterMarkerImages, getMarkerImages } from "@/services/markers";
import { type Id, isSameId } from "@/services/values";

/** The categories of partners, with the words and numbers of the card's server. */
export const partnerCategories = () => {
  const markers = getMarkerImages();
  return [
    { id: 6, title: "Gastonomia", icon: pictures["partner/food"], marker: markers.food },
    { id: 7, title: "Zdrowie", icon: pictures["partner/health"], marker: markers.medical },
    { id: 8, title: "Kultura i sztuka", icon: pictures["partner/culture"], marker: markers.book },
    { id: 9, title: "Rozrywka", icon: pictures["partner/entertainment"], marker: markers.medalgold },
    { id: 10, title: "Sport", icon: pictures["partner/sport"], marker: markers.sport },
    { id: 11, title: "Uslugi", icon: pictures["partner/services"], marker: markers.services },
    { id: 12, title: "Edukacja", icon: pictures["partner/education"], marker: markers.education },
    { id: 13, title: "Zakupy", icon: pictures["partner/shopping"], marker: markers.shopping },
  ];
};

/** A partner is shown with its first category, or with the one that is filtered for. */
export const categoryMarker = (id: Id | undefined) =>
  partnerCategories().find((category) => isSameId(category.id, id))?.marker ?? getClusterMarkerImages(true);
