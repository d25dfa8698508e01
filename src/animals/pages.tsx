import type { PictureName } from "@assets/pictures";
import type { ReactNode } from "react";
import { ArticlesList } from "@/news";
import { AnimalsList } from "./animals-list";
import { ShelterContact } from "./contact";
import { FixedArticle } from "./fixed-article";
import { ShelterNews } from "./news-list";
import { Questions } from "./questions";

/** The category of the city's news about the shelter. */
const ABOUT_THE_SHELTER = 8669;

/** The pages in the order of their names in the texts. Other screens open them by their index. */
export const pages: readonly { picture: PictureName; page: ReactNode }[] = [
  { picture: "animals/news", page: <ShelterNews category="news" /> },
  { picture: "animals/homeless", page: <AnimalsList group="homeless" /> },
  { picture: "animals/arrived", page: <ShelterNews category="arrived_today" /> },
  { picture: "animals/adopted", page: <AnimalsList group="adopted" /> },
  { picture: "animals/fostered", page: <AnimalsList group="fostered" /> },
  { picture: "animals/housed", page: <AnimalsList group="housed" /> },
  { picture: "animals/volunteers", page: <FixedArticle id={564948} /> },
  { picture: "animals/friends", page: <FixedArticle id={564947} /> },
  { picture: "animals/about", page: <ArticlesList categoryId={ABOUT_THE_SHELTER} /> },
  { picture: "animals/questions", page: <Questions /> },
  { picture: "animals/contact", page: <ShelterContact /> },
];
