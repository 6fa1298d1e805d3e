import { useEffect, useState } from 'react';
import { TitledSheet, type SheetRef } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeDone } from '@/core/util/permissions';
import { IssueCardItems } from '@/features/cardaccounts';
import { Colors } from '@/theme/colors';

const ENTRIES = [
  {
    key: 'create',
    icon: 'PlusColorFull',
    title: 'ساخت کیف پول جدید',
    subtitle: 'سریع و آسان، کیف پول عادی یا تجاری بسازید.',
    route: ROUTE_NAMES.digitalRialWalletTermsOfService,
    needsOneOf: [PERMISSION_KEYS.CREATE_DIGITAL_RIAL_WALLET, PERMISSION_KEYS.CREATE_BUSINESS_DIGITAL_RIAL_WALLET],
  },
  {
    key: 'list',
    icon: 'WalletColorful',
    title: 'لیست کیف پول‌ها',
    subtitle: 'انواع کیف پول‌هایی که ساخته‌اید را مشاهده کنید.',
    route: ROUTE_NAMES.digitalWalletList,
    needsOneOf: [PERMISSION_KEYS.GET_DIGITAL_RIAL_WALLET],
  },
] as const;

/** With at least one of these permissions the sheet has something to offer. */
export const WALLET_PERMISSIONS = ENTRIES.flatMap(({ needsOneOf }) => needsOneOf);

/** The next screen opens after the sheet has closed. */
const CLOSING_MS = 300;

export const WalletSheet = ({ sheet }: { sheet: SheetRef }) => {
  const permissions = useAppSelector((state) => state.user.permissions);
  const [chosen, setChosen] = useState<(typeof ENTRIES)[number]>();

  useEffect(() => {
    if (!chosen) return;
    const timer = setTimeout(() => {
      setChosen(undefined);
      navigate(chosen.route);
    }, CLOSING_MS);
    return () => clearTimeout(timer);
  }, [chosen]);

  return (
    <TitledSheet
      ref={sheet}
      title="کیف پول"
      subtitle="لیست کیف پول‌های خود را مشاهده کنید یا کیف پول جدید بسازید."
      snapPoints={['70%']}
      backgroundColor={Colors.background}
    >
      <IssueCardItems
        items={ENTRIES.filter(({ needsOneOf }) => mayBeDone(needsOneOf, permissions, true))}
        onActionPress={(entry) => {
          sheet.current?.dismiss();
          setChosen(entry);
        }}
      />
    </TitledSheet>
  );
};
