import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailHeader, NewModalSheet, PdfViewer, PinchableBox, Press, WebView, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import type { UploadResult } from '../requestTypes';
import { storedFiles } from './entries';
import { Thumbnail } from './Thumbnail';
import { useFileAddress } from './useFileAddress';

const TITLE = 'پیش‌نمایش فایل';
const WHOLE_SCREEN = ['100%'];

// Android's web view and a sandboxed iframe can't show a PDF.
const Content = ({ file: { id, mimeType } }: { file: UploadResult }) => {
  const uri = useFileAddress(id);
  if (uri && mimeType === 'application/pdf') return <PdfViewer uri={uri} />;
  if (uri && mimeType?.startsWith('image/'))
    return <PinchableBox imageUri={uri} accessibilityLabel={TITLE} style={styles.fill} />;
  return <WebView uri={uri} incognito />;
};

/** Opens when it gets a `file`. */
export const FilePreview = ({ file, onDismiss }: { file?: UploadResult; onDismiss: () => void }) => {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => {
    if (file) sheet.current?.present();
  }, [file]);
  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={WHOLE_SCREEN}
      index={0}
      indicator={false}
      enableContentPanningGesture={false}
      accessibilityLabel={TITLE}
      headerComponent={<DetailHeader hadDivider={false} />}
      onDismiss={onDismiss}
    >
      <View style={styles.page}>{file && <Content file={file} />}</View>
    </NewModalSheet>
  );
};

/** The files that the bank lists as JSON. Each can be opened. */
export const ImagePreview = ({ files, label }: { files: unknown; label: string }) => {
  const [shown, show] = useState<UploadResult>();
  return (
    <View style={styles.row}>
      {storedFiles(files).map((entry, index) => (
        <Press key={entry.key} aria-label={`${label} ${index + 1}`} onPress={() => show(entry.uploadData)}>
          <Thumbnail entry={entry} />
        </Press>
      ))}
      <FilePreview file={shown} onDismiss={() => show(undefined)} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: SPACE_AROUND.xSmall },
  page: { flex: 1, backgroundColor: Colors.background },
  fill: { flex: 1 },
});
