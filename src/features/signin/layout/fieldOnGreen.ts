/** The shadow of a white field on the green page. */
export const fieldOnGreen = { boxShadow: '0 10px 32px rgba(0, 60, 25, 0.25)' } as const;
