import type { Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, DashDivider, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import { WEBSITE_URL } from '@/core/settings';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import type { ReceiptParams } from '../types';
import { Amount } from './Amount';
import type { ReceiptConfig } from './configReceipt';
import { AmountHeader } from './Headers';
import { PartyRow } from './PartyRow';
import { Tracking } from './Tracking';
import { Verdict } from './Verdict';

interface Props {
  /** The area that is shared as a picture. */
  ref: Ref<View>;
  params: ReceiptParams;
  config: ReceiptConfig;
}

const ABOVE_CARD = 50;

export const ReceiptCard = ({ ref, params, config }: Props) => {
  const { transferDetails: record, backMethod: isEncrypted } = params;
  const { source, destination, extraDescription, userDescription, receiptQR } = record;
  const website = useAppSelector((state) => WEBSITE_URL || state.app.websiteUrl);

  return (
    <View ref={ref} collapsable={false} style={styles.area}>
      <View style={[Common.cardContainer, styles.card]}>
        <Verdict {...config} />
        <View style={styles.amountLine}>
          <AmountHeader header={config.header} record={record} />
          <View style={styles.amount}>
            <Amount record={record} fontSize={FontSize.xxLarge} />
            {!config.isDigitalRial && (
              <CustomText {...SmallPrint} textMessage={record.persianAmount} textStyle={styles.atEnd} />
            )}
          </View>
        </View>
        <DashDivider />
        <Tracking {...record} />

        {source && (
          <View style={styles.underLine}>
            <PartyRow record={record} side="source" isEncrypted={isEncrypted} />
          </View>
        )}
        {destination && <DashDivider />}
        {params.destination && <PartyRow record={record} side="destination" isEncrypted={isEncrypted} />}

        {!!extraDescription && (
          <View style={[styles.underLine, styles.description]}>
            <CustomText {...SmallPrint} textMessage="شرح تراکنش: " />
            <CustomText
              textMessage={[extraDescription, userDescription].filter(Boolean).join('\n')}
              fontSize={FontSize.xSmall}
              style={styles.words}
            />
          </View>
        )}
        {receiptQR && (
          <TourGuideAuxiliaryStep elementName={TourGuideElements.transferReceipt.qrCode}>
            <View style={styles.qr}>
              <CustomImage
                source={{ uri: `data:${receiptQR.mimeType};base64,${receiptQR.data}` }}
                width={100}
                height={100}
              />
            </View>
          </TourGuideAuxiliaryStep>
        )}
        <CustomImage source={Images.doraviLogo} width={100} height={60} resizeMode="contain" style={styles.centred} />
      </View>
      <CustomText
        textMessage={website.replace(/^https?:\/\//, '')}
        color={Colors.lightDark}
        thin
        fontSize={FontSize.xxSmall}
        writingDirection="ltr"
        style={styles.website}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { padding: SPACE_AROUND.medium, backgroundColor: Colors.background },
  card: { marginTop: ABOVE_CARD, paddingTop: 0, paddingBottom: 0 },
  amountLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    paddingVertical: INNER_CARD_SPACE.large,
  },
  amount: { flexGrow: 1, flexBasis: 160, alignItems: 'flex-end' },
  // Phones swap left and right in a right-to-left layout, browsers don't.
  atEnd: { textAlign: Platform.OS === 'web' ? 'left' : 'right' },
  underLine: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.shadow },
  description: { flexDirection: 'row', paddingTop: INNER_CARD_SPACE.medium },
  words: { flex: 1 },
  qr: { alignSelf: 'center', marginTop: INNER_CARD_SPACE.medium },
  centred: { alignSelf: 'center' },
  website: { alignSelf: 'flex-end', marginTop: SPACE_AROUND.small },
});
