export { Pages, useOpened } from "./pages";
export { PageShown, usePageShown } from "./shown";
