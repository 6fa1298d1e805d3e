import Dimensions from 'react-native-web/dist/exports/Dimensions';

// On a wide window the app is shown in a column as wide as a phone (public/index.html). Everything that asks for the
// window's width, libraries included, gets the width of that column.
const COLUMN = 430;
const column = (size) => ({ ...size, width: Math.min(size.width, COLUMN) });
const wrappers = new WeakMap();

export default class PhoneColumn {
  static get(dimension) {
    return column(Dimensions.get(dimension));
  }

  static set(sizes) {
    Dimensions.set(sizes);
  }

  static addEventListener(type, handler) {
    const wrapper = ({ window, screen }) => handler({ window: column(window), screen: column(screen) });
    wrappers.set(handler, wrapper);
    return Dimensions.addEventListener(type, wrapper);
  }

  static removeEventListener(type, handler) {
    Dimensions.removeEventListener(type, wrappers.get(handler));
  }
}
