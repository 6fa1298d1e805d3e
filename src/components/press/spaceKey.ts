import type { MenuKey, SpaceKey } from './spaceKey.types';

export const spaceKey: SpaceKey = () => ({});

export const menuKey: MenuKey = () => ({});
