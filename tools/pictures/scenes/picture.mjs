/** A picture of the app: its file under src/asset/images, and the size in points at which screens show it. */
export const picture = (file, width, height, ...drawing) => ({ file, width, height, drawing });
