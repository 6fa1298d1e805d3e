import type { View } from 'react-native';

export interface ViewCapture {
  /**
   * A picture of the whole view, including what is scrolled out of sight, as "data:image/png;base64,…". Whatever
   * extends beyond the view is cut off. Give the view a background and `collapsable={false}`: otherwise Android may not
   * create a native view for it.
   */
  picture(view: View): Promise<string>;
}
