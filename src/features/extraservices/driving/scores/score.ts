import { persianNumberToEnglish } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import type { Score } from '../api';

/** The score as a text. It is empty if the bank has sent none; 0 is a score. */
export const scoreText = (score: Score) => String(score ?? '').trim();

const colorOf = (score: number) => {
  if (score < 0 || score > 10) return Colors.background;
  if (score >= 8) return Colors.primary;
  return score >= 4 ? Colors.gold : Colors.danger;
};

/**
 * The coloured part of the bar for a risk score, in percent from the sad face on. Undefined if the score isn't a
 * number.
 */
export function gaugeOf(score: Score) {
  const text = scoreText(score);
  const value = Number(persianNumberToEnglish(text));
  if (!text || !Number.isFinite(value)) return undefined;
  return { text, color: colorOf(value), percent: Math.min(Math.max(value * 10, 0), 100) };
}
