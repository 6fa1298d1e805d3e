import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar, CloseButton, CustomText, ServerIcon, useIsCramped } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import type { Contact } from '@/core/types/contact';
import type { TransferSource } from '@/core/types/transfer';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { isKnownNumber, ownerBeside, partyOfSource, shownNumber, type Party } from '../account';

type Props = {
  title: string;
  subtitle?: string;
  /** Shows a button at the end of the row, which calls `clear`. */
  hasClose?: boolean;
  clear?: () => void;
} & ({ type: 'source'; item: TransferSource } | { type: 'destination'; item: Contact });

/** The account that pays or is paid, shown above the amount and on the final check. */
export const SelectedParty = memo(({ title, subtitle, hasClose = false, clear, ...end }: Props) => {
  const ownAvatarId = useAppSelector((state) => state.user.avatarId);
  const party: Party = end.type === 'source' ? { ...partyOfSource(end.item), avatarId: ownAvatarId } : end.item;
  const name = party.title || party.fullName;
  const owner = ownerBeside(party);
  const isCramped = useIsCramped(party.number);
  const number = (
    <CustomText
      textMessage={shownNumber(party)}
      writingDirection={isKnownNumber(party.number) ? 'ltr' : 'rtl'}
      color={Colors.lightDark}
      fontFamily={IranSans.regular}
      fontSize={FontSize.xSmall}
      style={[styles.number, isCramped && styles.below]}
    />
  );
  return (
    <View style={styles.party}>
      <View style={styles.row}>
        <View style={styles.label}>
          <CustomText textMessage={title} fontSize={FontSize.xSmall} />
          {!!subtitle && <CustomText {...SmallPrint} textMessage={`(${subtitle})`} />}
        </View>
        {!!party.bank?.logo?.data && <ServerIcon value={party.bank.logo} size={16} color={Colors.light} />}
        <Avatar avatarId={party.avatarId} size={24} svgSize={16} fillSvg />
        <View style={styles.account}>
          {!!name && <CustomText textMessage={name} fontSize={FontSize.xSmall} />}
          {!!owner && <CustomText {...SmallPrint} textMessage={owner} />}
          {!isCramped && number}
        </View>
        {hasClose && <CloseButton onPress={clear} />}
      </View>
      {isCramped && number}
    </View>
  );
});

const styles = StyleSheet.create({
  party: { justifyContent: 'center', minHeight: 50, paddingVertical: INNER_CARD_SPACE.xxSmall },
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
  label: { width: 64 },
  account: { flex: 1, alignItems: 'flex-start' },
  number: { maxWidth: '100%' },
  below: { alignSelf: 'flex-end' },
});
