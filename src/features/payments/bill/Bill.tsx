/*
 * Lets the customer start paying a bill by its type, from the saved bills, by its barcode or with
 * a voice command. Each way ends in `open`, which passes the chosen type and the list of all types
 * to the payment page. The types and the saved bills load separately and may come in either order.
 * A saved bill pressed too early is therefore kept in state, and a voice command waits for both
 * lists.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorWidgetContainer, FormContainer, PaymentLayout, RefreshControl } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { useChange } from '@/core/hooks/useChange';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import type { Contact } from '@/core/types/contact';
import { SPACE_AROUND } from '@/theme/sizes';
import { PaymentApi } from '../api';
import { cleanNumber } from '../cleanNumber';
import { useSavedItems } from '../saved/useSavedItems';
import type { BillPaymentParams } from '../types';
import { BillMethods } from './BillMethods';
import { FrequentlyBills } from './FrequentlyBills';
import { kindOfBarcodes, kindOfContact, kindsOf } from './kinds';
import { useBillScanner } from './useBillScanner';

type VoiceSources = BillPaymentParams['voiceSources'];
/**
 * The part of a contact that is needed to open its bill, so that saved and spoken contacts both
 * fit.
 */
type SavedBill = Pick<Contact, 'number' | 'subType'>;

const loadKinds = async () => kindsOf((await PaymentApi.getBillTypes()).data);

/** The first page for paying a bill, which is chosen by its type, from the saved bills, or by its barcode. */
export const Bill = ({ route }: ScreenProps<'bill'>) => {
  const { voiceCommand } = route.params ?? {};
  const kinds = useLoad(loadKinds);
  const saved = useSavedItems(CONTACT_TYPE.bill);
  const [isRefreshing, setRefreshing] = useState(false);
  // Empty while the types are missing. Where "not loaded" must differ from "none", the code looks
  // at `kinds.data` instead.
  const billTypes = kinds.data ?? [];

  // Stays true until the page is unmounted. It is a ref because a change to it needs no new
  // drawing.
  const hasOpened = useRef(false);
  const open = (billType: BillPaymentParams['billType'], voiceSources?: VoiceSources) => {
    hasOpened.current = true;
    navigate(ROUTE_NAMES.billPayment, { billType, billTypes, voiceSources });
  };

  const [pressedEarly, setPressedEarly] = useState<SavedBill>();
  // A bill with a known type opens, with its number as the bill's id. If the types are there but
  // none fits, a toast says so. If they are missing, the press is remembered and, unless a load is
  // already running, a new one starts.
  const openContact = (contact: SavedBill, voiceSources?: VoiceSources) => {
    const kind = kindOfContact(contact, billTypes);
    if (kind) open({ ...kind, billId: contact.number }, voiceSources);
    else if (kinds.data) showToast('پرداخت این نوع قبض ممکن نیست.');
    else {
      setPressedEarly(contact);
      if (!kinds.loading) void kinds.reload();
    }
  };

  // The saved bills may load before the bill types, without which none of them can be opened. So a press is remembered
  // until the types have come.
  const isFocused = useIsFocused();
  useChange(kinds.loading, (loading) => {
    // Only the end of a load matters here, and only if a press is waiting.
    if (loading || !pressedEarly) return;
    // Forgotten even if the load failed or the customer has gone to another page. Otherwise the
    // button would stay in its loading state, and a later load could open the bill unexpectedly.
    setPressedEarly(undefined);
    if (kinds.data && isFocused) openContact(pressedEarly);
  });

  // The two lists are reduced to one boolean, so reloading a list that is already there doesn't
  // count as a change and doesn't run this again.
  useChange(!!kinds.data && !!saved.items, () => {
    const spoken = voiceCommand?.destinations?.[0]?.contact;
    // If the customer has already opened a bill, lists that load later must not replace it with the one from the voice
    // command.
    if (spoken && !hasOpened.current) openContact({ ...spoken, number: cleanNumber(spoken) }, voiceCommand.sources);
  });

  const { scan, scanner } = useBillScanner({
    hasPayId: true,
    // A scan comes without a chosen type, so `kindOfBarcodes` picks one from the loaded types. If
    // it finds none, nothing opens.
    onRead: (billId, paymentId) => {
      const kind = kindOfBarcodes(billTypes);
      if (kind) open({ ...kind, billId, paymentId });
    },
  });

  const refresh = async () => {
    setRefreshing(true);
    // The types are loaded again only if they failed. Otherwise `false` stands in the array, which
    // `Promise.all` accepts as a finished value.
    await Promise.all([saved.reload(), kinds.failed && kinds.reload()]);
    setRefreshing(false);
  };

  // The scanner replaces the whole page. This return must stay below the hooks, which have to run
  // in the same order on each render.
  if (scanner) return scanner;
  return (
    <PaymentLayout
      title="پرداخت قبض"
      hasBack
      hasCancel
      leftIconLabel="لیست پرداخت خودکار"
      leftIconPermission={PERMISSION_KEYS.BILL_INQUIRY_BILL}
      onLeftIconPress={() => navigate(ROUTE_NAMES.billDirectDebit)}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
      contentStyle={styles.content}
      button
      buttonLabel="اسکن بارکد"
      disabled={!billTypes.length}
      onPress={scan}
      isLoading={!!pressedEarly}
    >
      {kinds.failed && !kinds.loading ? (
        <ErrorWidgetContainer missing="انواع قبض" getData={() => void kinds.reload()} />
      ) : (
        <FormContainer style={styles.kinds}>
          <BillMethods types={kinds.data} onPress={open} />
        </FormContainer>
      )}
      <FrequentlyBills
        title="قبض‌های من"
        saved={saved}
        billTypes={kinds.data}
        onItem={(_number, item) => openContact(item)}
      />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium },
  kinds: { paddingHorizontal: SPACE_AROUND.xSmall },
});
