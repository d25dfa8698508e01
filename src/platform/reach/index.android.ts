import { findNodeHandle } from "react-native";
import { system } from "../system";

/** The value that a `ref` gets. */
type Drawn = object | null;

const closed = new WeakSet<object>();

const tagOf = (view: object) => findNodeHandle(view as Parameters<typeof findNodeHandle>[0]);

/** Android may not have a view yet that has just been rendered. */
const TRIES = 10;
const PAUSE = 50;

async function close(view: Drawn) {
  if (!view) return;
  closed.add(view);
  for (let tries = 0; tries < TRIES && closed.has(view); tries++) {
    const tag = tagOf(view);
    if (!tag || !system || (await system.openToKeyboard(tag, false))) return;
    await new Promise((done) => setTimeout(done, PAUSE));
  }
}

function open(view: Drawn) {
  const tag = view && closed.delete(view) && tagOf(view);
  if (tag) system?.openToKeyboard(tag, true);
}

/** Properties of a view: while it isn't open, the keyboard can't reach anything in it. */
export const openToKeyboard = (isOpen: boolean) => ({ ref: isOpen ? open : close });
