import { lazyScreen } from '@/core/navigation/lazyScreen';
import { GetNationalCode, PasswordStep } from './routes';

// Every file that imports this one is part of the first load, so screens and sheets are exported as `lazyScreen`.
export { DeviceApi, type DeviceRecord } from './device/DeviceApi';
export { AuthApi } from './api';
export { TAB_LABELS } from './tabLabels';
export { PasswordStep };

/** Preloads the password step, for a start that will soon open it. */
export const preparePasswordStep = () => void PasswordStep.prepare();
/** Preloads the first screen of a new sign-in. */
export const prepareNewSignIn = () => void GetNationalCode.prepare();

export const AuthenticationModal = lazyScreen(() => import('./relogin/AuthenticationModal'));
