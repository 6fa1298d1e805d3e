import type { View } from 'react-native';

export interface ViewCapture {
  /**
   * The view, also what is scrolled out of sight, as "data:image/png;base64,…". Whatever sticks out of it is cut off.
   * Give the view a background and `collapsable={false}`, or Android has no such view.
   */
  picture(view: View): Promise<string>;
}
