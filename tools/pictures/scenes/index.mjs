/*
 * Merges the scene groups into one flat table, from which sheet.mjs picks pictures by key.
 */
import { brand } from './brand.mjs';
import { gifts } from './gifts.mjs';
import { identity } from './identity.mjs';
import { others } from './others.mjs';
import { rial } from './rial.mjs';
import { emptyStates, outcomes, problems } from './states.mjs';
import { unseen } from './unseen.mjs';

/**
 * If two groups share a key, the later one silently wins.
 */
export const pictures = { ...brand, ...emptyStates, ...problems, ...outcomes, ...identity, ...gifts, ...rial, ...others, ...unseen };
