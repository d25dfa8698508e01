export { SideMenuButton } from "./button";
export { closeMenus } from "./opening";
