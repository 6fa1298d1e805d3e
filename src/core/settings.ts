import settings from 'build-settings';

export const { BASE_URL, ENV, APP_VERSION, VERSION } = settings;
