import { StyleSheet, View } from 'react-native';
import { Avatar, CustomText, ServerIcon } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import type { ReceiptRecord } from '@/core/types/receipt';
import { formatNumber } from '@/core/util/accountNumbers';
import { directionOf } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { maskedNumber } from './parties';

interface Props {
  record: ReceiptRecord;
  side: keyof typeof TITLES;
  isEncrypted?: boolean;
}

const TITLES = {
  source: { title: 'برداشت از', subtitle: 'مبدأ' },
  destination: { title: 'واریز به', subtitle: 'مقصد' },
};

// If there is less space than this, both accounts move below their titles, so that no number is broken into two lines.
const ROOM = 180;
const ROOM_FOR_IBAN = 220;

const isIban = (number?: string) => (number?.length ?? 0) >= 24;

/** The payer or the receiver of a transaction: name, account and bank. */
export const PartyRow = ({ record, side, isEncrypted = false }: Props) => {
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  const party = record[side];
  if (!party) return null;

  const { label, secondLabel, title, fullName, type, number, contactType, bank, avatarId } = party;
  const name = title || fullName;
  const isKnown = Boolean(number) && number !== 'null';
  const written = isKnown && (isEncrypted ? maskedNumber(number) : formatNumber(contactType, number));
  const room = isIban(record.source?.number) || isIban(record.destination?.number) ? ROOM_FOR_IBAN : ROOM;

  return (
    <View style={styles.row}>
      <View style={styles.titles}>
        <CustomText textMessage={label || TITLES[side].title} fontSize={FontSize.xSmall} />
        <CustomText {...SmallPrint} textMessage={`(${secondLabel || TITLES[side].subtitle})`} />
      </View>
      <View style={[styles.party, { flexBasis: room * ratio }]}>
        <View style={styles.logo}>{bank?.logo && <ServerIcon value={bank.logo} size={16} />}</View>
        <Avatar avatarId={avatarId} size={24} fillSvg backgroundColor={Colors.light} />
        <View style={styles.texts}>
          {!!name && <CustomText textMessage={name} fontSize={FontSize.xSmall} writingDirection={directionOf(name)} />}
          <View style={styles.account}>
            {!!type && <CustomText {...SmallPrint} textMessage={type} />}
            <CustomText
              {...SmallPrint}
              textMessage={written || 'نامشخص'}
              fontSize={isIban(number) ? FontSize.xSmall - 1 : FontSize.xSmall}
              writingDirection={written ? 'ltr' : 'rtl'}
              style={styles.number}
            />
          </View>
          {!!bank?.label && (
            <CustomText {...SmallPrint} textMessage={bank.label} color={Colors.lightDark} fontSize={FontSize.xxSmall} />
          )}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: INNER_CARD_SPACE.xxSmall,
    minHeight: 70,
    paddingVertical: INNER_CARD_SPACE.xSmall,
  },
  // Has to be flexible too: on phones a row's only flexible child loses its `flexBasis`, and the account would never
  // move below its title.
  titles: { flexShrink: 1, flexDirection: 'row', gap: INNER_CARD_SPACE.xxxSmall, minWidth: 95 },
  party: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
  logo: { width: 16 },
  texts: { flex: 1, alignItems: 'flex-start' },
  account: { flexDirection: 'row', flexWrap: 'wrap', columnGap: INNER_CARD_SPACE.xxxSmall, maxWidth: '100%' },
  number: { maxWidth: '100%' },
});
