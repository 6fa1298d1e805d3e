import { LogBox } from 'react-native';
import { mount } from './src/platform/root';
import { App } from './src/shell/App';
import { startCrashReports } from './src/shell/crashReports';

// It covers the tabs; the terminal shows the same.
LogBox.ignoreAllLogs();

startCrashReports();
mount(App);
