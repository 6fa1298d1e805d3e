import AuthenticationModal from './AuthenticationModal';

export const states = { away: () => <AuthenticationModal onRequestClose={() => undefined} /> };
