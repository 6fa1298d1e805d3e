import { lazyScreen } from '@/core/navigation/lazyScreen';
import { GetNationalCode, PasswordStep } from './routes';

// Whatever imports this file belongs to the first load: screens and sheets are exported as `lazyScreen`.
export { DeviceApi, type DeviceRecord } from './device/DeviceApi';
export { AuthApi } from './api';
export { TAB_LABELS } from './tabLabels';
export { PasswordStep };

/** For a start that will soon ask for the password. */
export const preparePasswordStep = () => void PasswordStep.prepare();
/** For one that will ask who the customer is. */
export const prepareNewSignIn = () => void GetNationalCode.prepare();

export const AuthenticationModal = lazyScreen(() => import('./relogin/AuthenticationModal'));
