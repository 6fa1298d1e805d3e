import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { EditButton } from '@/components/control/EditButton';
import { ServerIcon } from '@/components/icon/ServerIcon';
import { AccountNumber } from '@/components/money/AccountNumber';
import { CustomText } from '@/components/text/CustomText';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import type { Contact, DestinationGroup } from '@/core/types/contact';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { DirectDebitIcon } from './DirectDebitIcon';
import { Line, Row } from './Row';

interface Props {
  item: Contact;
  /** The group that the account is in: its owner. */
  section?: Omit<DestinationGroup, 'data'>;
  touchable?: boolean;
  onPress?: (contact: Contact, avatarId?: Id | null) => void;
  hasEditButton?: boolean;
  onEditPress?: (contact: Contact, owner?: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The bank may leave out the "IR". */
const IBAN_DIGITS = 24;
/** The width of an IBAN at the default font size, if all its digits are wide ones. */
const IBAN_WIDTH = 202;
/** The width that the rest of the row takes: margins, logo and menu, with the icon of an automatic transfer above it. */
const REST_OF_ROW = 146;
/** What that icon takes beside the menu. */
const ICON_WIDTH = 26;

/** One saved card, deposit or IBAN. The customer's own accounts can't be edited here. */
export const MyDestination = memo(
  ({ item, section, touchable = false, onPress, hasEditButton = false, onEditPress, style }: Props) => {
    const room = useWindowDimensions().width - REST_OF_ROW;
    const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
    const isIban = item.number.length >= IBAN_DIGITS;
    const isStacked = isIban && room - ICON_WIDTH < IBAN_WIDTH * ratio;
    const logo = item.bank?.logo;
    const controls = hasEditButton && !section?.mySelf && (
      <View style={[styles.controls, isStacked && styles.stacked]}>
        {item.automaticTransfer && Object.keys(item.automaticTransfer).length > 0 && (
          <DirectDebitIcon permission={PERMISSION_KEYS.AUTOMATIC_TRANSFER} />
        )}
        <EditButton isButton onPress={() => onEditPress?.(item, section?.owner)} />
      </View>
    );
    return (
      <Row
        icon={
          <ServerIcon
            value={logo ?? 'BankLogo'}
            size={28}
            color={logo ? Colors.light : Colors.lightDark}
            style={styles.logo}
          />
        }
        controls={controls}
        onPress={touchable ? () => onPress?.(item, section?.avatarId) : undefined}
        style={style}
      >
        <Line>
          <AccountNumber
            number={item.number}
            type={item.contactType}
            fontFamily={IranSans.medium}
            fontSize={FontSize.small}
            customFontSizeRatio={isIban ? Math.min(ratio, room / IBAN_WIDTH) : undefined}
          />
        </Line>
        {item.title ? (
          <CustomText textMessage={haveEllipsizeEffect(item.title, 35)} thin fontSize={FontSize.small} />
        ) : null}
      </Row>
    );
  },
);

const styles = StyleSheet.create({
  // As wide as the portraits in other rows, so that all texts begin at the same distance.
  logo: { width: 32, alignItems: 'center' },
  controls: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
  stacked: { flexDirection: 'column' },
});
