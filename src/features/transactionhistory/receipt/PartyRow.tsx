import { StyleSheet, View } from 'react-native';
import { Avatar, CustomText, ServerIcon } from '@/components';
import type { ReceiptParty } from '@/core/types/receipt';
import { formatNumber } from '@/core/util/accountNumbers';
import { directionOf } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { maskedNumber } from './parties';

interface Props {
  party: ReceiptParty;
  side: keyof typeof TITLES;
  isEncrypted?: boolean;
}

const TITLES = {
  source: { title: 'برداشت از', subtitle: 'مبدأ' },
  destination: { title: 'واریز به', subtitle: 'مقصد' },
};

const thin = { fontFamily: VazirFont.thin, fontSize: FontSize.xSmall } as const;

/** One end of a transaction: who, which account, which bank. */
export const PartyRow = ({ party, side, isEncrypted = false }: Props) => {
  const { label, secondLabel, title, fullName, type, number, contactType, bank, avatarId } = party;
  const name = title || fullName;
  const isKnown = Boolean(number) && number !== 'null';
  const written = isKnown && (isEncrypted ? maskedNumber(number) : formatNumber(contactType, number));

  return (
    <View style={styles.row}>
      <View style={styles.titles}>
        <CustomText textMessage={label || TITLES[side].title} fontSize={FontSize.xSmall} />
        <CustomText {...thin} textMessage={`(${secondLabel || TITLES[side].subtitle})`} />
      </View>
      <View style={styles.logo}>{bank?.logo && <ServerIcon value={bank.logo} size={16} />}</View>
      <Avatar avatarId={avatarId} size={24} fillSvg backgroundColor={Colors.light} />
      <View style={styles.texts}>
        {!!name && <CustomText textMessage={name} fontSize={FontSize.xSmall} writingDirection={directionOf(name)} />}
        <View style={styles.account}>
          {!!type && <CustomText {...thin} textMessage={type} />}
          <CustomText
            {...thin}
            textMessage={written || 'نامشخص'}
            writingDirection={written ? 'ltr' : 'rtl'}
            style={styles.number}
          />
        </View>
        {!!bank?.label && (
          <CustomText {...thin} textMessage={bank.label} color={Colors.lightDark} fontSize={FontSize.xxSmall} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    minHeight: 70,
    paddingVertical: INNER_CARD_SPACE.xSmall,
  },
  titles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: INNER_CARD_SPACE.xxxSmall, width: 95 },
  logo: { width: 16 },
  texts: { flex: 1, alignItems: 'flex-start' },
  account: { flexDirection: 'row', flexWrap: 'wrap', columnGap: INNER_CARD_SPACE.xxxSmall, maxWidth: '100%' },
  number: { maxWidth: '100%' },
});
