/*
 * Gathers the separate style modules into one `Theme` object whose own properties are read-only to
 * TypeScript.
 */
import { Colors } from './colors';
import { Common } from './common';
import { DetailsStyles } from './details';
import { Skeleton } from './skeleton';
import { Typography } from './typography';

export const Theme = { Colors, Common, Details: DetailsStyles, Typography, Skeleton, Spacing: {} } as const;
