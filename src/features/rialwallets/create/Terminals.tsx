import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ButtonSheet,
  CustomText,
  DashDivider,
  Details,
  EmptyWidgets,
  FormContainer,
  GeneralInfoBox,
  type SheetHandle,
} from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { DigitalRialApi } from '../api';
import { CardsPage } from '../CardsPage';
import { PictureCard } from '../PictureCard';
import type { BusinessWallet, TerminalRecord } from '../types';
import { bodyOf, detailsOf } from './business';
import { useBusinessCreation } from './useCreation';

const loadFreeTerminals = async () =>
  recordsIn((await DigitalRialApi.getMineTerminals()).data).filter(({ digitalRialState }) => !digitalRialState);

const Terminal = ({ terminal, onPress }: { terminal: TerminalRecord; onPress: () => void }) => (
  <PictureCard picture={Images.terminal3D} width={130} height={130} onPress={onPress}>
    <View style={styles.head}>
      {!!terminal.shopName && <CustomText textMessage={terminal.shopName} thin />}
      {!!terminal.terminalNo && (
        <CustomText
          textMessage={String(terminal.terminalNo)}
          fontFamily={IranSans.demiBold}
          fontSize={FontSize.large}
        />
      )}
    </View>
    <DashDivider />
    <Details details={detailsOf(terminal)} titleFlex={2} valueStyle={styles.value} />
  </PictureCard>
);

/** The merchant's card terminals that have no wallet yet. */
export const Terminals = () => {
  const terminals = useCurrent(loadFreeTerminals);
  const sheet = useRef<SheetHandle>(null);
  const [pending, setPending] = useState<BusinessWallet>({});
  const createWallet = useBusinessCreation(() => sheet.current?.dismiss());

  const onTerminalPress = (terminal: TerminalRecord) => {
    setPending(bodyOf(terminal));
    sheet.current?.present();
  };

  return (
    <CardsPage
      title="ساخت کیف پول تجاری"
      list={terminals}
      head={
        <GeneralInfoBox
          scale={0.9}
          message="برای کدام دستگاه کارتخوان، کیف پول تجاری می‌سازید؟ روی گزینه مورد نظر کلیک کنید."
        />
      }
      renderCard={(terminal) => <Terminal terminal={terminal} onPress={() => onTerminalPress(terminal)} />}
      empty={
        <EmptyWidgets
          imageSource={Images.emptyTavoro}
          emptyMessage="تراکنش ها"
          description="تراکنشی برای نمایش وجود ندارد"
        />
      }
    >
      <ButtonSheet
        sheet={sheet}
        title="ساخت کیف پول تجاری"
        height="70%"
        backgroundColor={Colors.background}
        final
        buttonLabel="تایید و ساخت کیف پول"
        onButtonPress={() => createWallet(pending)}
      >
        <CustomText textMessage="آیا از ساخت کیف پول اطمینان دارید؟" />
        <FormContainer>
          <CustomText
            textMessage={`می‌خواهم برای دستگاه کارتخوان با کد ${pending.posSerial || 'نامشخص'} و نام ${pending.merchantName || 'نامشخص'}، کیف پول تجاری بسازم. `}
            thin
          />
        </FormContainer>
      </ButtonSheet>
    </CardsPage>
  );
};

const styles = StyleSheet.create({
  head: { alignItems: 'center' },
  value: { justifyContent: 'flex-end' },
});
