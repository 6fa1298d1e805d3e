import { DataList, TitledSheet, TourGuideAuxiliary, TourGuideElements, type SheetRef } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeDone } from '@/core/util/permissions';
import { WALLET_TYPE } from '../kinds';

const TOUR = TourGuideElements.rialDigital.rialDigitalCreation;

interface Props {
  sheet: SheetRef;
  createWallet: () => unknown;
  goToTerminalsList: () => unknown;
}

const handleWalletsForCreate = ({ createWallet, goToTerminalsList }: Omit<Props, 'sheet'>) => [
  {
    id: 1,
    title: WALLET_TYPE.CUSTOMER.desc,
    subtitle:
      'کاربران بالای ۱۸ سال بانک دوراوی می‌توانند با واریز ریال از سپرده به کیف پول عادی، خریدهای خود را پرداخت کنند یا در لحظه،از کیف خود ریال برداشت و به سپرده منتقل کنند.',
    icon: WALLET_TYPE.CUSTOMER.icon,
    permission: PERMISSION_KEYS.CREATE_DIGITAL_RIAL_WALLET,
    tourGuideElement: TOUR.personal,
    choose: createWallet,
    final: true,
  },
  {
    id: 2,
    title: WALLET_TYPE.BUSINESS.desc,
    subtitle:
      'فروشندگان دارای دستگاه کارتخوان می‌توانند مبلغ حاصل از فروش کالا یا خدمات خود را به صورت ریال دیجیتال در کیف پول تجاری نگهداری کنند، یا ریال دیجیتال را از کیف، به سپرده‌شان منتقل کنند.',
    icon: WALLET_TYPE.BUSINESS.icon,
    permission: PERMISSION_KEYS.CREATE_BUSINESS_DIGITAL_RIAL_WALLET,
    tourGuideElement: TOUR.commercial,
    choose: goToTerminalsList,
  },
];

export const WalletKindSheet = ({ sheet, ...choices }: Props) => {
  const permissions = useAppSelector((state) => state.user.permissions);
  return (
    <TitledSheet ref={sheet} title="نوع کیف پول را انتخاب کنید" snapPoints={['80%']}>
      <TourGuideAuxiliary screen={ROUTE_NAMES.digitalRialWalletTermsOfService} tourKey={TOUR.tourKey} />
      <DataList
        separate
        data={handleWalletsForCreate(choices).filter(({ permission }) => mayBeDone(permission, permissions))}
        onPress={({ choose }) => {
          sheet.current?.dismiss();
          choose();
        }}
        firstSection={7}
        iconSize={24}
        tourKey={TOUR.tourKey}
      />
    </TitledSheet>
  );
};
