import { LogBox } from 'react-native';
import { mount } from './src/platform/root';
import { App } from './src/shell/App';
import { startCrashReports } from './src/shell/crashReports';

// In development React Native's log box would cover the tab bar. The terminal shows the same messages.
LogBox.ignoreAllLogs();

startCrashReports();
mount(App);
