import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { App } from './src/shell/App';

// It covers the tabs; the terminal shows the same.
LogBox.ignoreAllLogs();

registerRootComponent(App);
