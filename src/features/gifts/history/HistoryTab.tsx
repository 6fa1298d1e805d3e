import { useRef, useState, type ComponentType, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { rials } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { GiftPreviewList } from '../parts/GiftPreviewList';
import { statusLabel } from '../parts/GiftStatus';
import type { Gift } from '../types';
import type { Gifts } from './useGifts';

interface Props {
  gifts: Gifts;
  emptyScreenMessage: string;
  /** Shows the gift that was pressed. */
  Sheet: ComponentType<{ ref: Ref<SheetHandle>; details: Gift }>;
  /** Shown above the gifts. */
  children: ReactNode;
}

const tileOf = ({ amount, status, presentTemplate }: Gift) => ({
  image: presentTemplate?.image,
  status,
  label: [`هدیه ${rials(amount)}`, statusLabel(status)].filter(Boolean).join('، '),
});

export const HistoryTab = ({ gifts, emptyScreenMessage, Sheet, children }: Props) => {
  const paddingTop = useAppSelector((state) => state.app.heightHeader) + SPACE_AROUND.small;
  const [details, setDetails] = useState<Gift>({});
  const sheet = useRef<SheetHandle>(null);

  const openPreview = (gift: Gift) => {
    setDetails(gift);
    sheet.current?.present();
  };

  return (
    <View style={[styles.page, { paddingTop }]}>
      <View style={styles.action}>{children}</View>
      <GiftPreviewList
        data={gifts.rows}
        tileOf={tileOf}
        onItemPress={openPreview}
        emptyScreenMessage={emptyScreenMessage}
        loading={gifts.loading}
        failed={gifts.failed}
        onRetry={gifts.reload}
        onEndReached={gifts.loadMore}
        onRefresh={() => void gifts.refresh()}
        refreshing={gifts.refreshing}
      />
      <Sheet ref={sheet} details={details} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  action: { padding: SPACE_AROUND.medium, paddingBottom: 0 },
});
