/** Props that make the space key press the control too. */
export type SpaceKey = (role: string | undefined, press: () => void) => object;

/** Props that make the right mouse button and the menu key do the same as a long press. */
export type MenuKey = (longPress: () => void) => object;
