import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext } from 'react';
import { StatusBar } from 'react-native';

const Dark = () => <StatusBar barStyle="dark-content" />;

// A screen stays mounted under the next one, and must not colour the status bar then.
const WhileFocused = () => useIsFocused() && <Dark />;

/** For any page that is pale at the top: the clock and battery icons, which phones show there, are white by default. */
export const DarkStatusBar = () => (useContext(NavigationContext) ? <WhileFocused /> : <Dark />);
