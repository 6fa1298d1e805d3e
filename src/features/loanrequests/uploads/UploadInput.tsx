import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionHeader, ActionSheet, NewModalSheet, usePicturePicker, type SheetHandle } from '@/components';
import { useLocked } from '@/core/hooks/useLocked';
import { showToast } from '@/core/toast';
import { documentPicker } from '@/platform/documentpicker';
import type { PickOptions } from '@/platform/picturepicker/types';
import { SPACE_AROUND } from '@/theme/sizes';
import { INPUT_TYPE } from '../enums';
import { Description, ErrorMessage } from '../inputs/notes';
import type { InputProps } from '../inputs/types';
import type { UploadResult } from '../requestTypes';
import { filesIn, sizeLimitOf } from './entries';
import { FileRow } from './FileRow';
import { FilePreview } from './ImagePreview';
import { UploadBox } from './UploadBox';
import { useUploads } from './useUploads';

const USUAL_COUNT = 4;
const SNAP_POINTS = ['90%'];
const SOURCES = ['آپلود فایل', 'گرفتن عکس با دوربین', 'انصراف'];

export const UploadInput = ({ parameter, value, setValue, validation }: InputProps) => {
  const label = parameter.label ?? '';
  const entries = filesIn(value);
  const sizeLimit = sizeLimitOf(parameter);
  const uploads = useUploads(entries, setValue, sizeLimit);
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();
  const sources = useRef<{ show: () => void }>(null);
  const [shown, show] = useState<UploadResult>();
  const { pick } = usePicturePicker();

  const addPictures = async (options: PickOptions) =>
    uploads.add(
      (await pick(options)).map(({ path, mime, size, filename }) => ({ uri: path, type: mime, size, name: filename })),
    );
  const addDocuments = useLocked(() =>
    documentPicker.pick().then(uploads.add, () => showToast('فایل خوانده نشد', 'لطفا فایل دیگری انتخاب کنید.')),
  );
  const add = () => {
    if (entries.length > (parameter.config?.length || USUAL_COUNT))
      showToast('خطا', 'تعداد فایل‌ها بیش از حد مجاز است.');
    else if (parameter.type === INPUT_TYPE.IMAGE) sources.current?.show();
    else addDocuments();
  };

  return (
    <View>
      <UploadBox label={label} sizeLimit={sizeLimit} entries={entries} onPress={() => sheet.current?.present()} />
      <Description description={parameter.description} />
      <ErrorMessage validation={validation} />
      {/* The sheet stays open until the bank has every file, so that a step can't be saved without a file that the
          customer sees. */}
      <NewModalSheet
        ref={sheet}
        accessibilityLabel={label}
        snapPoints={SNAP_POINTS}
        index={0}
        indicator={false}
        scrollable
        backHandler={false}
        enablePanDownToClose={false}
        pressBehavior="none"
        headerComponent={
          <ActionHeader save onSave={close} onCancel={close} loading={entries.some(({ uploadData }) => !uploadData)} />
        }
      >
        <View style={styles.rows}>
          <UploadBox label={label} sizeLimit={sizeLimit} onPress={add} />
          {entries.map((entry) => (
            <FileRow
              key={entry.key}
              entry={entry}
              sizeLimit={sizeLimit}
              onOpen={() => show(entry.uploadData)}
              onRetry={() => uploads.retry(entry)}
              onRemove={() => uploads.remove(entry)}
            />
          ))}
        </View>
      </NewModalSheet>
      <ActionSheet
        getRef={(handle) => (sources.current = handle)}
        options={SOURCES}
        cancelButtonIndex={2}
        functions={[
          () => addPictures({ from: 'library', multiple: true }),
          () => addPictures({ from: 'camera', side: 'back', quality: 0.6 }),
        ]}
      />
      <FilePreview file={shown} onDismiss={() => show(undefined)} />
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
});
