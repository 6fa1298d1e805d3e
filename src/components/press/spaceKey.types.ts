/** Properties with which the space key works too. */
export type SpaceKey = (role: string | undefined, press: () => void) => object;
