import type { IdentityCheckProps } from './types';

const LoginAuthenticationContainer = (_props: IdentityCheckProps) => null;

export default LoginAuthenticationContainer;
