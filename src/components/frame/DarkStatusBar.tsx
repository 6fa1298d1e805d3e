import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext } from 'react';
import { StatusBar } from 'react-native';

const Dark = () => <StatusBar barStyle="dark-content" />;

// A screen stays mounted under the next one.
const WhileFocused = () => useIsFocused() && <Dark />;

/** For whatever is pale at the top of the screen: phones draw clock and battery over it, white unless told so. */
export const DarkStatusBar = () => (useContext(NavigationContext) ? <WhileFocused /> : <Dark />);
