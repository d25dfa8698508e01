export { SideMenuButton } from "./button";
