import { lazyScreen, loadShared } from '@/core/navigation/lazyScreen';

// Whatever imports this file belongs to the first load: screens and sheets are exported as `lazyScreen`.
export { DeviceApi, type DeviceRecord } from './device/DeviceApi';
export { AuthApi } from './api';
export { AUTH_TEXTS } from './texts';

const loadPasswordStep = () => import('./password/PasswordStep');
export const PasswordStep = lazyScreen(loadPasswordStep);

const prepare = (load: () => Promise<unknown>) => void loadShared().then(load).catch(() => undefined);
/** For a start that will soon ask for the password. */
export const preparePasswordStep = () => prepare(loadPasswordStep);
/** For one that will ask who the customer is. */
export const prepareNewSignIn = () => prepare(() => import('./identifier/GetNationalCode'));

export const AuthenticationModal = lazyScreen(() => import('./relogin/AuthenticationModal'));
