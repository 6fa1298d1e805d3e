import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CustomText, Press, Svg } from '@/components';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { ErrorMessage } from '../inputs/notes';
import { isTooLarge, megabytes, type FileEntry } from './entries';
import { Thumbnail } from './Thumbnail';

interface Props {
  entry: FileEntry;
  sizeLimit: string;
  onOpen: () => void;
  onRetry: () => void;
  onRemove: () => void;
}

function faultOf(entry: FileEntry, sizeLimit: string) {
  if (isTooLarge(entry, sizeLimit)) return 'حجم فایل بیشتر از اندازه‌ی تعیین شده است.';
  return entry.hasFailed ? 'فایل بارگذاری نشد.' : '';
}

export const FileRow = ({ entry, sizeLimit, onOpen, onRetry, onRemove }: Props) => {
  const { name = '', size, uploadData, hasFailed } = entry;
  const fault = faultOf(entry, sizeLimit);
  return (
    <View>
      <View style={styles.row}>
        <Press onPress={uploadData && onOpen} style={[styles.row, styles.fill]}>
          <Thumbnail entry={entry} />
          <View style={styles.fill}>
            <CustomText textMessage={haveEllipsizeEffect(name, 40)} fontSize={FontSize.xSmall} numberOfLines={1} />
            <CustomText
              {...SmallPrint}
              textMessage={size === undefined ? 'نامشخص' : `${megabytes(size)} مگابایت`}
              color={Colors.lightDark}
            />
          </View>
        </Press>
        {hasFailed && (
          <Press onPress={onRetry} style={styles.control}>
            <CustomText textMessage="تلاش مجدد" color={Colors.secondary} fontSize={FontSize.xSmall} />
          </Press>
        )}
        {uploadData || fault ? (
          <Press final onPress={onRemove} aria-label={`حذف ${name}`.trim()} style={styles.control}>
            <Svg name="Delete" size={18} color={Colors.danger} />
          </Press>
        ) : (
          <ActivityIndicator aria-label="در حال بارگذاری" size="small" color={Colors.primary} style={styles.control} />
        )}
      </View>
      <ErrorMessage validation={{ isInvalid: !!fault, message: fault }} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.small },
  fill: { flex: 1 },
  control: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
