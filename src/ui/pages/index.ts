export { Pages, useOpened } from "./pages";
export { usePageShown } from "./shown";
