/*
 * Draws a parameter's options as pressable rows and decides from the view mode what a press does.
 * For LIST_LINK it opens the page in the option's config; for other modes it passes the option's
 * code to setValue. The chosen row is then found by comparing codes with the value that comes
 * back, so no selection is kept here.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Divider, GreenTitle, HtmlRenderer, Press, Svg } from '@/components';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { VIEW_TYPE } from '../enums';
import { isBlank } from '../form/values';
import { openPage } from '../links';
import type { Option } from '../requestTypes';
import { ErrorMessage } from './notes';
import type { InputProps } from './types';

interface RowProps {
  option: Option;
  isChosen: boolean;
  onPress: () => void;
  final?: boolean;
  style: StyleProp<ViewStyle>;
}

/**
 * A chosen row has a tick in place of the arrow and a tinted background, which must come after the
 * row style to override it. An unchosen row reports no pressed state at all, rather than "false",
 * so links aren't announced as toggles. An HTML description is rendered as such in the subtitle's
 * place.
 */
const OptionRow = ({
  option: { value, description, descriptionMimeType, icon },
  isChosen,
  onPress,
  final,
  style,
}: RowProps) => (
  <Press
    final={final}
    onPress={onPress}
    aria-pressed={isChosen || undefined}
    style={[styles.row, isChosen && styles.chosen, style]}
  >
    <GreenTitle
      title={value ?? ''}
      titleColor={Colors.dark}
      maxlimitTitle={50}
      subtitle={description}
      customSubtitle={
        descriptionMimeType === 'text/html' ? (
          <HtmlRenderer body={description ?? ''} fontFamily={VazirFont.thin} fontSize={FontSize.xSmall} />
        ) : undefined
      }
      icon={icon?.data}
      mimeType={icon?.mimeType}
      iconColor={Colors.primary}
      style={styles.texts}
      textStyle={styles.texts}
    />
    <Svg name={isChosen ? 'Success' : 'ArrowLeft'} size={20} color={Colors.lightDark} />
  </Press>
);

/** Options as rows of one card, or as tiles. They are choices, or links to open. */
export const OptionList = ({
  parameter: { options, viewMode, defaultValue },
  value,
  setValue,
  final,
  validation,
}: InputProps) => {
  const isTiles = viewMode === VIEW_TYPE.SEPARATED_SELECT;
  const isLinks = viewMode === VIEW_TYPE.LIST_LINK;
  // Without an entry, the default may name its option by text or by value, so both are tried: {
  // text: "A", value: "2" } marks the option with code "2". Once there is an entry, it alone
  // counts. The comparison is strict, so a code of 2 doesn't match "2", unlike in MenuSelect.
  const held = isBlank(value) ? [defaultValue?.text, defaultValue?.value] : [value];
  return (
    <View>
      <View style={isTiles ? styles.tiles : styles.card}>
        {recordsIn(options).map((option, index) => (
          <Fragment key={index}>
            {index > 0 && !isTiles && <Divider left={SPACE_AROUND.medium} />}
            <OptionRow
              option={option}
              final={final}
              isChosen={!isLinks && held.includes(option.code)}
              onPress={() => (isLinks ? openPage(option.config ?? {}) : setValue(option.code))}
              style={isTiles && styles.card}
            />
          </Fragment>
        ))}
      </View>
      <ErrorMessage validation={validation} />
    </View>
  );
};

/**
 * The card clips its content, as the rows paint square backgrounds that would otherwise cover the
 * rounded corners.
 */
const styles = StyleSheet.create({
  tiles: { gap: SPACE_AROUND.small },
  card: { borderRadius: ROUND.medium, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    padding: INNER_CARD_SPACE.large,
    backgroundColor: Colors.light,
  },
  chosen: { backgroundColor: '#fafcfb' },
  texts: { flex: 1 },
});
