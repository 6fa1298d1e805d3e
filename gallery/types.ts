import type { ComponentType } from 'react';

/** The states of a component by their names; each is a component of its own, so it may use hooks. */
export type States = Readonly<Record<string, ComponentType>>;
