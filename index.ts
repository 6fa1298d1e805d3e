import { LogBox } from 'react-native';
import { mount } from './src/platform/root';
import { App } from './src/shell/App';
import { startCrashReports } from './src/shell/crashReports';

// In development, React Native shows warnings in a log box, which would cover the tab bar. They are in the terminal
// too.
LogBox.ignoreAllLogs();

startCrashReports();
mount(App);
