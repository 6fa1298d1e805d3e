// Whatever imports this file belongs to the first load: screens and sheets are exported as `lazyScreen`.
export { DeviceApi, type DeviceRecord } from './device/DeviceApi';
export { AuthApi } from './api';
export { AUTH_TEXTS } from './texts';
