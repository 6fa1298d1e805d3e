import { use, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { useAppSelector } from '@/core/statestore/store';
import { directionOf } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize, setFontFamilyForValue } from '@/theme/fonts';
import { MODAL_ACTIONS_HEADER, MODAL_ACTIONS_HEADER_LARGE, SPACE_AROUND } from '@/theme/sizes';
import { LayerKey } from './LayerKey';
import { stack } from './stack';

interface Props {
  title?: string;
  /** Rendered when there is no title. */
  titleComp?: ReactNode;
  subtitle?: string;
  /** Without it the button closes the sheet that contains the header. */
  onClose?: () => void;
  disabled?: boolean;
  hadDivider?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The header of a sheet: a title and a close button. */
export const DetailHeader = ({
  title,
  titleComp,
  subtitle,
  onClose,
  disabled = false,
  hadDivider = true,
  style,
}: Props) => {
  const sheet = use(LayerKey);
  const isLarge = useAppSelector((state) => state.settings.fontSizeRatio > 1);
  return (
    <View>
      <View style={[styles.row, { minHeight: isLarge ? MODAL_ACTIONS_HEADER_LARGE : MODAL_ACTIONS_HEADER }, style]}>
        <View style={styles.titles}>
          {title ? (
            <CustomText
              role="heading"
              textMessage={title}
              color={Colors.primary}
              fontFamily={setFontFamilyForValue(title)}
              writingDirection={directionOf(title)}
              numberOfLines={2}
              style={styles.title}
            />
          ) : (
            titleComp
          )}
          {subtitle ? (
            <CustomText
              textMessage={subtitle}
              color={Colors.lightDark}
              fontSize={FontSize.xSmall}
              style={styles.title}
            />
          ) : null}
        </View>
        <Press
          onPress={onClose ?? (() => sheet && stack.dismiss(sheet))}
          disabled={disabled}
          wide
          aria-label="بستن"
          testID="modal-close-button"
          style={styles.close}
        >
          <Svg name="Close" size={12} color={Colors.lightDark} />
        </Press>
      </View>
      {hadDivider && <View style={styles.divider} />}
    </View>
  );
};

const styles = StyleSheet.create({
  // As pale as the line under the other headers.
  divider: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: Colors.background,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACE_AROUND.medium,
    paddingVertical: SPACE_AROUND.xSmall,
  },
  titles: { flex: 1, alignItems: 'flex-start' },
  title: { maxWidth: '100%' },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    marginStart: SPACE_AROUND.medium,
    backgroundColor: Colors.background,
  },
});
