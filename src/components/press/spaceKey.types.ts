/** Properties with which the space key works too. */
export type SpaceKey = (role: string | undefined, press: () => void) => object;

/** Properties with which the right mouse button and the menu key do what a long press does. */
export type MenuKey = (longPress: () => void) => object;
