import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { valueOf, type ActionItem, type ActionValues } from '@/components/actions/ActionItem';
import { SelectColor } from '@/components/control/SelectColor';
import { DashDivider } from '@/components/divider/DashDivider';
import { MoneyUnit } from '@/components/money/MoneyUnit';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { splitNumbers } from '@/core/util/accountNumbers';
import { findSubPattern } from '@/core/util/cards/faces';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { ActionRows } from './ActionRows';
import { ZoomIn } from './ZoomIn';

interface Props extends ActionValues {
  /** True when the details have been loaded. */
  hasDetails?: boolean;
  loading?: boolean;
  /** Set for a card, not for an account. */
  type?: string;
  /** Number of the card or account. */
  title?: string;
  subtitle?: string;
  /** In rials; null where the bank doesn't tell it. */
  balance?: number | null;
  shaba?: string;
  branchName?: string;
  branchCode?: string;
  onDetailsPress?: () => void;
  mainActions?: readonly ActionItem<[number: string]>[];
  /** Each one is shown only if the account has the value that it names. */
  secondaryAction?: readonly ActionItem<[number: string, shaba: string | undefined, message: string | undefined]>[];
  currentColor?: string;
  getSelectedColor?: (color: string) => void;
}

const colorsOf = (card: string) => findSubPattern(card.slice(0, 6), card[6], card[7])?.availableColors ?? [];

/**
 * An overview of a card or an account, with its actions. Any other property is a value to which the items can refer by
 * its name, such as the IBAN.
 */
export const DetailsPopup = (props: Props) => {
  const {
    hasDetails = false,
    loading = false,
    type,
    title = '',
    subtitle,
    balance = null,
    shaba,
    branchName,
    branchCode,
    onDetailsPress,
    mainActions,
    secondaryAction = [],
    currentColor,
    getSelectedColor,
  } = props;
  const { height } = useWindowDimensions();

  if (loading || !hasDetails) {
    return (
      <View style={[styles.waiting, { height: height * 0.4 }]}>
        <ActivityIndicator size="large" color={Colors.primary} aria-label="در حال دریافت" />
      </View>
    );
  }

  const hasAccount = !!(shaba || branchName);
  const copies = secondaryAction.filter((item) => valueOf(item, props));
  return (
    <ScrollView style={styles.scroller} contentContainerStyle={styles.popup}>
      {!!type && !!title && (
        <ZoomIn>
          <SelectColor
            colors={colorsOf(title)}
            pan={title}
            currentColor={currentColor}
            getSelectedColor={getSelectedColor}
            style={styles.colors}
          />
        </ZoomIn>
      )}

      <Press onPress={onDetailsPress} style={[Common.cardContainer, styles.card]}>
        <View style={[styles.section, styles.centred, hasAccount && styles.line]}>
          <CustomText
            textMessage={type ? splitNumbers(title)?.replaceAll(' ', '  ') : title}
            fontFamily={IranSans.medium}
            fontSize={FontSize.large}
            writingDirection="ltr"
          />
          {!!subtitle && <CustomText {...SmallPrint} textMessage={subtitle} centred />}
        </View>
        {balance !== null && (
          <View style={styles.section}>
            <CustomText textMessage="موجودی کل" thin fontSize={FontSize.xxSmall} />
            <MoneyUnit money={balance} moneyColor={Colors.secondary} moneyFontSize={FontSize.xLarge} />
          </View>
        )}
        {hasAccount && (
          <>
            {balance !== null && <DashDivider />}
            <View style={styles.section}>
              <View style={Common.rowDirection}>
                {!!shaba && <CustomText {...SmallPrint} textMessage="شماره شبا" />}
                {!!branchName && !!branchCode && (
                  <CustomText {...SmallPrint} textMessage={`${branchName} (${branchCode})`} />
                )}
              </View>
              {!!shaba && (
                <View style={styles.shaba}>
                  <CustomText
                    textMessage={shaba}
                    fontFamily={IranSans.medium}
                    fontSize={FontSize.xSmall}
                    writingDirection="ltr"
                  />
                </View>
              )}
            </View>
          </>
        )}
      </Press>

      {mainActions && (
        <ZoomIn style={[Common.shadow, styles.actions]}>
          <ActionRows
            items={mainActions}
            values={props}
            noteOf={(item) => valueOf(item, props)}
            onPress={({ method }) => method?.(title)}
            style={styles.rows}
            rowStyle={styles.row}
          />
          {copies.length > 0 && (
            <ActionRows
              items={copies}
              values={props}
              onPress={({ method, message }) => method?.(title, shaba, message)}
              style={[styles.rows, styles.copies]}
              rowStyle={styles.row}
            />
          )}
        </ZoomIn>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // As wide as the screen, so that shadows aren't cut off at its edges.
  scroller: { width: '100%', flexGrow: 0 },
  popup: { width: '80%', alignSelf: 'center', gap: SPACE_AROUND.medium, paddingVertical: SPACE_AROUND.medium },
  waiting: { width: '80%', alignItems: 'center', justifyContent: 'center' },
  colors: { justifyContent: 'center' },
  card: { paddingTop: INNER_CARD_SPACE.xSmall },
  section: { minHeight: 50, justifyContent: 'center', paddingVertical: INNER_CARD_SPACE.xSmall },
  centred: { alignItems: 'center' },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.shadow },
  shaba: { flexDirection: 'row' },
  actions: { width: '70%', borderRadius: ROUND.medium, backgroundColor: Colors.light },
  rows: { backgroundColor: 'transparent' },
  copies: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.shadow, borderRadius: 0 },
  row: { minHeight: 44 },
});
