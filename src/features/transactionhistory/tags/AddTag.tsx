import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ActionHeader, Button, DetailHeader, Loading, NewModalSheet, type SheetRef } from '@/components';
import { COLORS_TAG_KEYS } from '@/core/constants/tagColors';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { AddTagButton } from './AddTagButton';
import { CreateTag } from './CreateTag';
import { Tag } from './Tag';
import type { NewTag, TransactionTags } from './useTransactionTags';

interface Props {
  ref: SheetRef;
  tags: TransactionTags;
}

const TITLE = 'اضافه کردن برچسب‌ها';
const SNAP_POINTS = ['80%'];
const EMPTY: NewTag = { name: '', color: COLORS_TAG_KEYS.gray };

/** The sheet in which the tags of a transaction are chosen, and new ones created. */
export const AddTag = ({ ref, tags }: Props) => {
  // Defined only while the form for a new tag is open.
  const [newTag, setNewTag] = useState<NewTag>();
  const showList = () => setNewTag(undefined);

  const [onSaveTag, isSaving] = useLockedRequest(async () => {
    if (newTag && (await tags.create(newTag))) showList();
  });

  const onAddTagsPress = () => {
    if (tags.save()) ref.current?.dismiss();
  };

  return (
    // Not `TitledSheet`, since the header changes: while a tag is being created, its buttons save it or go back.
    <NewModalSheet
      ref={ref}
      snapPoints={SNAP_POINTS}
      indicator={false}
      scrollable
      pressBehavior="none"
      accessibilityLabel={TITLE}
      onDismiss={showList}
      headerComponent={
        newTag ? (
          <ActionHeader save onSave={onSaveTag} onCancel={showList} loading={isSaving} />
        ) : (
          <DetailHeader title={TITLE} />
        )
      }
      footerButtons={
        !newTag && <Button buttonLabel="اضافه کردن" onSubmit={onAddTagsPress} wrapperStyle={styles.footer} />
      }
    >
      {newTag ? (
        <View style={styles.body}>
          <CreateTag onChangeTag={setNewTag} />
          {isSaving && <Loading />}
        </View>
      ) : (
        <View style={styles.body}>
          <AddTagButton label="اضافه کردن" onPress={() => setNewTag(EMPTY)} testId="create-tag" />
          <View style={styles.chips}>
            {tags.list.map(({ name, color, selected }) => (
              <Tag
                key={name}
                label={name}
                color={color}
                selectable
                selected={selected}
                onPress={() => tags.toggle(name)}
              />
            ))}
          </View>
          {tags.isLoading && !tags.list.length && (
            <ActivityIndicator color={Colors.lightDark} aria-label="لطفا صبر کنید" />
          )}
        </View>
      )}
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  body: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  footer: { padding: SPACE_AROUND.medium },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE_AROUND.xSmall },
});
