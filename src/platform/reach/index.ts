/** Properties of a view: while it is covered, a keyboard finds nothing in it. */
export const openToKeyboard = (isOpen: boolean) => ({ inert: !isOpen });
