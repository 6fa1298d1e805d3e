import type { ComponentType } from 'react';

/** Renders the app's outermost component. */
export type Mount = (app: ComponentType) => void;
