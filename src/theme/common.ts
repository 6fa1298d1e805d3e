/*
 * Turns the tables of colours, fonts and sizes into one style sheet, which the details styles also
 * build on. Two fragments are spread into several entries, so a change to one of them reaches
 * cards, buttons and rows at once. Some entries are complete looks, others only change a look they
 * are merged over. `noShadow` after `cardContainer` removes the card's shadow, while in the
 * reverse order the shadow stays. `disabledButton` sets just the border colour and the background,
 * so height, corners and border width have to come from the style before it.
 */
import { StyleSheet } from 'react-native';
import { Colors } from './colors';
import { FontSize, VazirFont } from './fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from './sizes';

/**
 * Serves as an entry of its own and as the last part of `cardContainer`. The colour is that of
 * `Colors.shadow`, #cccccc, written as 204, 204, 204 to give it an opacity of 0.7. It isn't
 * derived from the palette, so a change of `Colors.shadow` doesn't reach it. The green button has
 * a separate shadow, made from the numbers of `Colors.primary` in the same way.
 */
const shadow = { boxShadow: '0 5px 13px rgba(204, 204, 204, 0.7)' } as const;
/**
 * Centres children on both axes, so it works for a column and for a row such as
 * `newOthersItemsContainer`. `as const` keeps the type of each value at "center"; as a plain
 * string it wouldn't fit the style types of the entries that spread it.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** Shared styles. A screen merges them with its own; later ones override earlier ones. */
export const Common = StyleSheet.create({
  shadow,
  smoothShadow: { boxShadow: '0 10px 32px rgba(204, 204, 204, 0.7)' },
  brightenShadow: { boxShadow: '0 10px 32px rgba(204, 204, 204, 0.5)' },
  noShadow: { boxShadow: 'none' },
  cardContainer: {
    backgroundColor: Colors.light,
    borderRadius: ROUND.medium,
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingTop: INNER_CARD_SPACE.medium,
    paddingBottom: INNER_CARD_SPACE.xSmall,
    ...shadow,
  },
  button: {
    ...centred,
    height: 50,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.button,
    boxShadow: '0 5px 13px rgba(0, 145, 62, 0.4)',
  },
  rowDirection: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  divider: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.shadow,
    marginVertical: StyleSheet.hairlineWidth,
  },
  /** A translucent layer over something that is disabled. */
  disabled: { ...StyleSheet.absoluteFill, backgroundColor: Colors.light, opacity: 0.7, zIndex: 1 },
  editBar: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end' },
  editTitle: { color: Colors.dark, fontFamily: VazirFont.thin, fontSize: FontSize.xSmall },
  editICon: { width: 20, height: 20, objectFit: 'contain' },
  editCircle: { width: 4, height: 4, borderRadius: 2, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  /** The secondary button. It has a border, because with a grey background it would look disabled. */
  editButton: {
    ...centred,
    height: 50,
    borderRadius: ROUND.medium,
    borderWidth: 1,
    borderColor: Colors.primary,
    backgroundColor: Colors.light,
  },
  disabledButton: { borderColor: 'transparent', backgroundColor: 'rgba(204, 204, 204, 0.35)' },
  editButtonText: { color: Colors.secondary, fontFamily: VazirFont.medium, fontSize: FontSize.xSmall },
  emptyMessage: {
    fontFamily: VazirFont.medium,
    color: Colors.dark,
    fontSize: FontSize.xSmall,
    marginTop: SPACE_AROUND.small,
    writingDirection: 'rtl',
  },
  emptyDescription: { fontFamily: VazirFont.thin, color: Colors.lightDark, fontSize: FontSize.xxSmall },
  stickyHeaderSection: {
    backgroundColor: Colors.background,
    paddingHorizontal: SPACE_AROUND.medium,
    paddingVertical: SPACE_AROUND.xxSmall,
  },
  stickyHeaderTitle: {
    fontFamily: VazirFont.bold,
    fontSize: FontSize.xSmall,
    color: Colors.dark,
    writingDirection: 'rtl',
  },
  availableItemTitle: {
    color: Colors.dark,
    fontFamily: VazirFont.thin,
    fontSize: FontSize.small,
    marginBottom: SPACE_AROUND.small,
    marginStart: SPACE_AROUND.medium,
    writingDirection: 'rtl',
  },
  title: { textAlign: 'center', fontSize: FontSize.medium, fontFamily: VazirFont.medium, color: Colors.black },
  header: {
    fontFamily: VazirFont.medium,
    fontSize: FontSize.large,
    textAlign: 'center',
    marginBottom: INNER_CARD_SPACE.large,
    color: Colors.dark,
  },
  description: {
    fontFamily: VazirFont.thin,
    color: Colors.dark,
    marginBottom: INNER_CARD_SPACE.large,
    writingDirection: 'rtl',
  },
  contentContainer: { padding: SPACE_AROUND.medium },
  /** For cards on a page, or fields in a card. */
  spaced: { gap: SPACE_AROUND.medium },
  backText: { color: Colors.light, fontSize: FontSize.medium, fontFamily: VazirFont.thin },
  inputLabel: {
    fontFamily: VazirFont.medium,
    writingDirection: 'rtl',
    fontSize: FontSize.medium,
    marginBottom: SPACE_AROUND.small,
    marginStart: SPACE_AROUND.medium,
  },
  newOtherItem: {
    color: Colors.dark,
    fontFamily: VazirFont.thin,
    fontSize: FontSize.small,
    marginHorizontal: SPACE_AROUND.xxSmall,
    writingDirection: 'rtl',
  },
  newOthersItemsContainer: {
    ...centred,
    flexDirection: 'row',
    marginEnd: SPACE_AROUND.medium,
    marginBottom: SPACE_AROUND.small,
  },
});
