export { SideMenuButton, type SideMenuProps } from "./button";
