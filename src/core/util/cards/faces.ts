import { CARD_GRADIENT, type SelvaneCardKind } from '../../constants/cards';
import { IS_IOS } from '../../constants/device';
import { darkenColor, isPale, readableOn } from '../colors';
import { BANK_CARD_PREFIXES, OWN_PREFIX, type BankCard, type CardKind } from './prefixes';

type Digit = string | number;

/** If several kinds list the same digits, the last one is used. */
const kindOf = (kinds: BankCard['sub'], seventh: Digit, eighth: Digit): CardKind | undefined => {
  const digits = String(seventh) === '1' ? `1${eighth}` : String(seventh);
  return Object.values(kinds ?? {})
    .filter(({ prefix }) => prefix.includes(digits))
    .at(-1);
};

/** Issuer and look of a card by its first eight digits, or by the design (`template`) that the bank names. */
export function findSubPattern(
  prefix: string,
  seventh: Digit = 0,
  eighth: Digit = 0,
  template?: string | null,
): BankCard | undefined {
  const bank = BANK_CARD_PREFIXES[prefix];
  const face = template ? bank?.templates?.[template] : undefined;
  if (!bank || face) return bank && { ...bank, ...face };

  const kind = prefix === OWN_PREFIX ? kindOf(bank.sub, seventh, eighth) : undefined;
  if (!kind) return bank;
  const { pattern, availableColors, textColor, type } = kind;
  // Cards whose seventh digit is 1 get the look of their kind, but not its type.
  return { ...bank, pattern, availableColors, textColor, ...(String(seventh) !== '1' && { type }) };
}

/** Kind of one of our own cards. */
export const findSelvaneCardType = (seventh: Digit = 0, eighth: Digit = 0): SelvaneCardKind | false =>
  kindOf(BANK_CARD_PREFIXES[OWN_PREFIX]?.sub, seventh, eighth)?.type ?? false;

/** Whether a card is one of our own. */
export const checkSelvanePattern = (card: string): boolean => card.startsWith(OWN_PREFIX);

const UNKNOWN_BANK = '#65676a';
/** The gradient and the pattern reduce the contrast of white text to that of this grey on the plain background. */
const DIMMED_WHITE = '#cecece';

/** Everything that is needed to render a card's front. */
export function findBankCardPattern(card: string, chosenColor?: string | null, template?: string | null) {
  const bank = findSubPattern(card.slice(0, 6), card.charAt(6), card.charAt(7), template);
  const base = chosenColor || bank?.color || UNKNOWN_BANK;
  const darker = darkenColor(base, 0.3);
  const hasWhiteWords = isPale(bank?.textColor ?? '#fff');
  const readable = (ground: string) => (hasWhiteWords ? readableOn(DIMMED_WHITE, ground) : ground);
  const backgroundColor = readable(IS_IOS ? base : darker);
  return {
    label: bank?.label,
    logo: bank?.logo,
    pattern: bank?.pattern,
    textColor: bank?.textColor,
    backgroundColor,
    color: backgroundColor,
    // Never brighter than the card: such a shadow would look as if the card glowed.
    cardShadow: readable(darker),
    gradientColor: CARD_GRADIENT,
  };
}

export type CardFace = ReturnType<typeof findBankCardPattern>;
