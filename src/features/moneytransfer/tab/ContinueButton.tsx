import { StyleSheet, View } from 'react-native';
import { Button, LoadingInteraction } from '@/components';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import type { Contact } from '@/core/types/contact';
import { SPACE_AROUND } from '@/theme/sizes';
import { numberOfRecord, toTransferSource, type SourceRecord } from '../account';
import { TransferApi } from '../api';

interface Props {
  source: SourceRecord | null;
  destination: Contact | null;
  /** Whether the customer has begun to choose another account. */
  isChoosing: () => boolean;
}

/**
 * Loads the limits for the source and the destination, then opens the amount screen. While it loads, it blocks the
 * page. Its `key` must name both accounts: then a late answer neither blocks another choice nor opens anything for it.
 */
export const ContinueButton = ({ source, destination, isChoosing }: Props) => {
  const isMounted = useIsMounted();
  const [goOn, isLoading] = useLockedRequest(async () => {
    if (!source || !destination) return;
    const { data: limitations } = await TransferApi.getTransferLimitation({
      destination: destination.number,
      source: numberOfRecord(source),
    });
    // Another choice has been made meanwhile, or the customer has left the tab, which clears both.
    if (!isMounted.current || isChoosing()) return;
    if (!limitations?.limitations?.length) return showToast('خطا', 'امکان واریز به این مقصد وجود ندارد.');
    navigate(ROUTE_NAMES.amount, { limitations, destination, source: toTransferSource(source) });
  });

  return (
    <>
      <View style={styles.footer}>
        <Button buttonLabel="ادامه" disabled={!source || !destination} isLoading={isLoading} onSubmit={goOn} />
      </View>
      <LoadingInteraction loading={isLoading} />
    </>
  );
};

const styles = StyleSheet.create({
  footer: { paddingHorizontal: SPACE_AROUND.medium },
});
