/*
 * Builds the styles of the details screens from three sources: whole entries of `Common`, spreads
 * of them with additions, and the small fragments below. In each spread the changes come after the
 * fragment, because the later property wins. Layers are ordered by `zIndex`: the header has 3, the
 * filter bar 10. Some sizes depend on each other: four action boxes of 23% take 92% of a row, and
 * `space-between` shares the other 8% among three gaps, while a fifth box would exceed the width.
 * The image keeps a ratio of 21 to 5 whatever the spacing unit is.
 */
import { StyleSheet } from 'react-native';
import { Colors } from './colors';
import { Common } from './common';
import { FontSize, IranSans, VazirFont } from './fonts';
import { FIXED_DEPOSIT_FOOTER, INNER_CARD_SPACE, MODAL_ACTIONS_HEADER, ROUND, SPACE_AROUND } from './sizes';

/**
 * The thinnest line that the platform draws well, less than 1 on dense screens. It gives the tag
 * and the filter bar their border, and `divider` its width, since that one is a vertical line; the
 * horizontal one is `modalDivider`.
 */
const hairline = StyleSheet.hairlineWidth;
/**
 * Equal to the fragment in `common.ts`, which isn't exported, so a change there doesn't reach the
 * entries here. `as const` is needed for the style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * Small dark text, for labels. `text`, `availableBalanceText` and `modalOtherActionsTitle` use
 * this very object; others spread it and replace the colour or the font. `description`, for
 * example, keeps the font and the size of 12 but becomes `lightDark`.
 */
const word = { color: Colors.dark, fontFamily: VazirFont.thin, fontSize: FontSize.xSmall } as const;
/**
 * The counterpart of `word` in the font for numbers, with the same size and colour, so a label and
 * its value match in a row. `modalAccountNumber` raises the size from 12 to 16, and `branchCode`
 * changes only the colour.
 */
const number = { color: Colors.dark, fontFamily: IranSans.medium, fontSize: FontSize.xSmall } as const;

/** What the screens of an account or a card have in common: the green header, the rows below it, its actions, the filter bar. */
export const DetailsStyles = StyleSheet.create({
  headerContainer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: SPACE_AROUND.medium,
    zIndex: 3,
  },
  accountNumberHeader: { color: Colors.light, fontFamily: IranSans.medium, fontSize: FontSize.large },
  owner: {
    color: Colors.light,
    fontFamily: VazirFont.thin,
    fontSize: FontSize.xSmall,
    marginTop: -SPACE_AROUND.xSmall,
  },
  container: { flex: 1, backgroundColor: Colors.background },
  rowDirection: Common.rowDirection,

  balanceContainer: {
    ...Common.rowDirection,
    marginHorizontal: SPACE_AROUND.large,
    paddingTop: INNER_CARD_SPACE.xxSmall,
    paddingBottom: INNER_CARD_SPACE.small,
  },
  ownerContainer: { ...Common.rowDirection, marginBottom: INNER_CARD_SPACE.xxSmall },
  shabaContainer: { ...Common.rowDirection, marginBottom: INNER_CARD_SPACE.xxSmall },
  branchContainer: { ...Common.rowDirection, marginBottom: INNER_CARD_SPACE.xxSmall },
  availableBalanceText: word,
  text: word,
  number,
  branchCode: { ...number, color: Colors.lightDark },
  balanceNumber: { color: Colors.secondary, fontSize: FontSize.xLarge, fontFamily: IranSans.demiBold },
  unitText: { ...word, fontFamily: VazirFont.medium, marginStart: INNER_CARD_SPACE.xxxSmall },

  transactionContainer: { flex: 1, paddingHorizontal: SPACE_AROUND.medium },
  fixedSection: { paddingHorizontal: SPACE_AROUND.medium, backgroundColor: Colors.light },
  fixedBalanceSection: { ...Common.rowDirection, paddingHorizontal: SPACE_AROUND.medium },
  blur: StyleSheet.absoluteFill,

  tag: {
    borderWidth: hairline,
    borderColor: Colors.primary,
    borderRadius: ROUND.small,
    padding: INNER_CARD_SPACE.xxxSmall,
  },
  tagText: { color: Colors.secondary, fontFamily: VazirFont.thin, fontSize: FontSize.xxSmall },

  actionHeader: { ...Common.rowDirection, width: '100%', padding: SPACE_AROUND.medium, height: MODAL_ACTIONS_HEADER },
  modalAccountNumber: { ...number, fontSize: FontSize.medium },
  modalBalanceContainer: { flexDirection: 'row', alignItems: 'baseline' },
  modalOwner: { ...word, color: Colors.lightDark },
  modalUnit: {
    color: Colors.lightDark,
    fontFamily: VazirFont.medium,
    fontSize: 8,
    marginStart: INNER_CARD_SPACE.xxxSmall,
  },
  modalDivider: Common.divider,
  modalContent: { padding: SPACE_AROUND.medium },
  modalMainAction: { ...Common.rowDirection, marginBottom: SPACE_AROUND.medium },
  modalMainActionsItems: {
    ...centred,
    width: '23%',
    height: 76,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.background,
  },
  modalMainActionTitle: { ...word, color: Colors.secondary, marginTop: INNER_CARD_SPACE.xxSmall },
  modalMailActionIcon: { ...centred, width: INNER_CARD_SPACE.xLarge, height: INNER_CARD_SPACE.xLarge },
  modalOtherActionsTitle: word,
  modalOtherActionsValue: { ...word, color: Colors.lightDark },
  modalSecondaryActions: {
    backgroundColor: Colors.background,
    borderRadius: SPACE_AROUND.medium,
    marginBottom: SPACE_AROUND.medium,
  },
  modalSecondaryItem: { ...Common.rowDirection, padding: SPACE_AROUND.medium },
  modalSecondaryActionIcon: { ...centred, width: 20, height: 20 },

  filterContainer: {
    ...centred,
    flex: 1,
    flexDirection: 'row',
    height: '100%',
    minHeight: FIXED_DEPOSIT_FOOTER,
    borderTopWidth: hairline,
    borderTopColor: Colors.shadow,
    zIndex: 10,
  },
  filterIcon: { ...centred, width: 24, height: 24, borderRadius: 12, borderWidth: 1, borderColor: Colors.lightDark },
  filterBar: { position: 'absolute', bottom: 0, start: 0, end: 0, flexDirection: 'row', zIndex: 10 },
  filterFooterText: {
    flex: 1,
    color: Colors.lightDark,
    fontFamily: VazirFont.thin,
    fontSize: FontSize.xSmall,
    textAlign: 'center',
  },

  containerSign: { ...Common.cardContainer, margin: SPACE_AROUND.medium },
  image: { width: SPACE_AROUND.medium * 21, height: SPACE_AROUND.medium * 5 },
  divider: {
    width: hairline,
    height: '100%',
    backgroundColor: Colors.shadow,
    marginEnd: SPACE_AROUND.xSmall,
    marginStart: SPACE_AROUND.medium,
  },
  TextContainer: { flex: 1 },
  imageContainer: centred,
  description: { ...word, color: Colors.lightDark },
});
