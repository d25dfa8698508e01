/** All of these load together, with the first of them that is drawn. */
export { default as Alerts } from "./Alerts";
export { default as Article } from "./Article";
export { default as Articles } from "./Articles";
export { ArticleView } from "./articles/article-view";
export { ArticlesList } from "./articles/articles-list";
export { DateBox } from "./articles/date-box";
export { GalleryThumbButton } from "./articles/gallery-thumb";
export { PictureHeader, PlaceButton } from "./articles/picture-header";
export { PagesOfList } from "./articles/post-pages";
export { default as Event } from "./Event";
export { default as Events } from "./Events";
export { default as Favorites } from "./Favorites";
