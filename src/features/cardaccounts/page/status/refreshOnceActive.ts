import { news } from '@/core/net/news';

/** How long the bank's card system may still show a card as inactive after the bank has confirmed its activation. */
const TAKES_EFFECT_MS = 5000;

export async function refreshOnceActive() {
  await new Promise<void>((resolve) => setTimeout(resolve, TAKES_EFFECT_MS));
  // What was loaded during this time may still show the card as inactive.
  news.note();
  news.tell();
}
