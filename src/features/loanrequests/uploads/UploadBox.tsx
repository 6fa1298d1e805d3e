import { StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, Label, Press } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import type { FileEntry } from './entries';
import { Thumbnail } from './Thumbnail';

interface Props {
  label: string;
  sizeLimit: string;
  /** Shown in place of the hint. */
  entries?: readonly FileEntry[];
  onPress: () => void;
}

export const UploadBox = ({ label, sizeLimit, entries = [], onPress }: Props) => (
  <View>
    <Label label={label} />
    <Press
      onPress={onPress}
      aria-label={entries.length > 0 ? `${label}، ${entries.length} فایل` : undefined}
      style={styles.box}
    >
      <CustomImage source={Images.fileUpload} width={50} height={50} />
      {entries.length > 0 ? (
        <View style={styles.thumbnails}>
          {entries.map((entry) => (
            <Thumbnail key={entry.key} entry={entry} />
          ))}
        </View>
      ) : (
        <View style={styles.hint}>
          <CustomText textMessage={label} fontSize={FontSize.xSmall} />
          <CustomText
            {...SmallPrint}
            textMessage={`حجم هر فایل حداکثر ${sizeLimit} مگابایت`}
            color={Colors.lightDark}
          />
        </View>
      )}
    </Press>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.medium,
    padding: INNER_CARD_SPACE.medium,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.background,
  },
  thumbnails: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: INNER_CARD_SPACE.xSmall },
  hint: { flex: 1 },
});
