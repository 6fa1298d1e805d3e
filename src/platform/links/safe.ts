// Addresses come from the server and from web pages. These kinds run as code, read the device's own files or put an
// empty page in the app's place.
const REFUSED = ['about', 'javascript', 'vbscript', 'data', 'blob', 'file', 'filesystem', 'content'];

/** Systems ignore blanks and control characters inside a scheme, so "java\nscript:" is refused too. */
export const isSafe = (address: string) => {
  const scheme = address.replace(/[\0-\u0020\u007f-\u00a0]/g, '').match(/^([^:/?#]*):/)?.[1];
  return !scheme || !REFUSED.includes(scheme.toLowerCase());
};

export const checkSafe = (address: string) => {
  if (!isSafe(address)) throw new Error('The address is of a kind that is not opened.');
};
