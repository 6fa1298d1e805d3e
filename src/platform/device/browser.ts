/**
 * Finds a browser's name, major version and system by trying patterns on the user agent from top
 * to bottom. The first match wins, so the order counts: Edge also writes `Chrome/147` and must be
 * tried before Chrome.
 */
const BROWSERS = [
  ['Edge', /Edg\w*\/(\d+)/],
  ['Opera', /OPR\/(\d+)/],
  ['Samsung Internet', /SamsungBrowser\/(\d+)/],
  ['Firefox', /(?:Firefox|FxiOS)\/(\d+)/],
  ['Chrome', /(?:Chrome|CriOS)\/(\d+)/],
  ['Safari', /Version\/(\d+).*Safari/],
] as const;

/**
 * Android's user agents contain `Linux` too, so Android must stay above it.
 */
const SYSTEMS = [
  ['Android', /Android/],
  ['iPhone', /iPhone/],
  ['iPad', /iPad/],
  ['Windows', /Windows/],
  ['Mac', /Macintosh/],
  ['Linux', /Linux|CrOS/],
] as const;

/** What a customer should find in the list of devices, such as "Chrome" on "Windows". */
export const describeBrowser = (userAgent: string) => {
  // `/$/` matches any text but captures nothing, so an unknown browser gets version 0.
  const [name, pattern] = BROWSERS.find(([, sign]) => sign.test(userAgent)) ?? ['Browser', /$/];
  const [system] = SYSTEMS.find(([, sign]) => sign.test(userAgent)) ?? [''];
  return { name, version: Number(userAgent.match(pattern)?.[1] ?? 0), system };
};
