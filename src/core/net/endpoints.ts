export const CONFIG = '/config';
