import { lazyScreen, loadShared } from '@/core/navigation/lazyScreen';

// Whatever imports this file belongs to the first load: screens and sheets are exported as `lazyScreen`.
export { DeviceApi, type DeviceRecord } from './device/DeviceApi';
export { AuthApi } from './api';
export { AUTH_TEXTS } from './texts';

const loadPasswordStep = () => import('./password/PasswordStep');
export const PasswordStep = lazyScreen(loadPasswordStep);
/** For a start that will soon ask for the password. */
export const preparePasswordStep = () => void loadShared().then(loadPasswordStep).catch(() => undefined);

export const AuthenticationModal = lazyScreen(() => import('./relogin/AuthenticationModal'));
