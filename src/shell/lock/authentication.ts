import type { ComponentType } from 'react';

/** Asks for the password over the open page. Until the sign-in brings it, whoever was away starts anew. */
export const AuthenticationModal: ComponentType<{ onRequestClose: () => void }> | undefined = undefined;
