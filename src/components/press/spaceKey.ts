import type { SpaceKey } from './spaceKey.types';

export const spaceKey: SpaceKey = () => ({});
