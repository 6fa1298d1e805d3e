/*
 * Exports the shared running smile, drawn in the brand colour.
 */
import { brand } from '../palette.mjs';
import { runningSmile } from '../props/runningSmile.mjs';

export default runningSmile(brand);
