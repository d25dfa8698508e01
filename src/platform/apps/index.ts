import { phone } from "../phone";

export function openApp(id: string): boolean {
  const open = phone.apps[id];
  open?.();
  return Boolean(open);
}
