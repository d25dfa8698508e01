/** Properties of a view: while it isn't open, the keyboard can't reach anything in it. */
export const openToKeyboard = (isOpen: boolean) => ({ inert: !isOpen });
