import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TextButton, type SheetHandle } from '@/components';
import { useReturn } from '@/core/hooks/useReturn';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import type { Tag as TagRecord } from '@/core/types/transaction';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { AddTag } from './AddTag';
import { AddTagButton } from './AddTagButton';
import { Tag } from './Tag';
import { useTransactionTags } from './useTransactionTags';

interface Props {
  /** The `id` of the transaction's details. */
  referenceKey: Id;
  tags: readonly TagRecord[];
  /** Loads the tags from the bank, after a save whose answer was lost. */
  readTags: () => Promise<readonly TagRecord[]>;
  style?: StyleProp<ViewStyle>;
}

/** A transaction's tags. A press on one opens the list of all transactions that have it. */
export const Tags = ({ referenceKey, tags: saved, readTags, style }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const tags = useTransactionTags(referenceKey, saved, readTags);
  useReturn(tags.refresh);

  const openAddTagModal = () => {
    tags.load();
    sheet.current?.present();
  };

  return (
    <View style={[styles.chips, style]}>
      {/* A save replaces all tags, so they have to be known. */}
      <AddTagButton onPress={openAddTagModal} disabled={!!tags.reading} />
      {tags.reading === 'underWay' && <ActivityIndicator color={Colors.lightDark} aria-label="لطفا صبر کنید" />}
      {tags.reading === 'failed' && <TextButton label="تلاش مجدد" icon="Refresh" onPress={tags.readAgain} />}
      {!tags.reading &&
        tags.shown.map((tag) => (
          <Tag
            key={tag.name}
            label={tag.name}
            color={tag.color}
            deletable
            onPress={() => navigate(ROUTE_NAMES.tavoroTransactions, { selectedTag: tag })}
          />
        ))}
      <AddTag ref={sheet} tags={tags} />
    </View>
  );
};

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE_AROUND.xSmall },
});
