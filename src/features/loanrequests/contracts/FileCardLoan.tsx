/*
 * Shows a tile for each contract and one sheet that all the tiles share. A press chooses the
 * contract, presents the sheet and has `useContractFiles` fetch the picture. The sheet reads its
 * state from that hook's map, so it goes from loading to the picture or to an error by itself, and
 * sharing becomes possible once the picture is there.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  CustomImage,
  CustomText,
  ErrorWidgetContainer,
  FormContainer,
  Loading,
  PinchableBox,
  Press,
  TitledSheet,
  type SheetHandle,
} from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { share } from '@/platform/share';
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import type { Contract } from '../loanTypes';
import { useContractFiles } from './useContractFiles';

interface Props {
  files: readonly Contract[];
  loanId: string;
  labelName: string;
  buttonLabel: string;
}

/** A loan's contracts, and the sheet in which one is read and shared. */
export const FileCardLoan = ({ files, loanId, labelName, buttonLabel }: Props) => {
  const { contents, fetchFile } = useContractFiles(loanId);
  const [shown, setShown] = useState<Contract>();
  const viewer = useRef<SheetHandle>(null);
  // Both are undefined before the first press and for a contract that has never been fetched. An
  // entry `{}`, left by a failed request, gives the same, and the sheet then offers a retry.
  const { uri, loading } = (shown && contents.get(shown.nidFile)) ?? {};

  // `fetchFile` marks the file as loading before its first `await`, so this state arrives together
  // with `shown` and the sheet doesn't flash an error. For a file that is loading or already held
  // it does nothing, and after a failure a new press tries again.
  const open = (file: Contract) => {
    setShown(file);
    viewer.current?.present();
    void fetchFile(file.nidFile);
  };

  // The sheet is dismissed only after sharing has finished; if sharing throws, it stays open with
  // the contract.
  const [shareFile] = useLockedRequest(async () => {
    if (!uri) return;
    await share.file({ name: 'فایل', content: uri });
    viewer.current?.dismiss();
  });

  return (
    <FormContainer style={styles.card}>
      <CustomText textMessage={labelName} />
      {files.map((file) => {
        // A tile shows the generic picture until its contract has been opened once, as nothing is
        // fetched ahead.
        const thumbnail = contents.get(file.nidFile)?.uri;
        return (
          <Press key={file.nidFile} onPress={() => open(file)} style={styles.tile}>
            <CustomImage source={thumbnail ? { uri: thumbnail } : Images.loanFile} width={50} height={50} />
            <CustomText textMessage={file.title} style={styles.fills} />
          </Press>
        );
      })}
      <TitledSheet
        ref={viewer}
        title={shown?.title}
        snapPoints={['100%']}
        scrollable={false}
        stays
        enableContentPanningGesture={false}
        footer={<Button buttonLabel={buttonLabel} disabled={!uri} onSubmit={shareFile} />}
      >
        <View style={styles.page}>
          {uri && <PinchableBox imageUri={uri} accessibilityLabel={shown?.title} style={styles.fills} />}
          {loading && <Loading />}
          {shown && !uri && !loading && (
            <ErrorWidgetContainer missing="فایل" getData={() => fetchFile(shown.nidFile)} />
          )}
        </View>
      </TitledSheet>
    </FormContainer>
  );
};

const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.medium,
    padding: INNER_CARD_SPACE.xSmall,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.shadow,
    borderRadius: ROUND.small,
  },
  fills: { flex: 1 },
  page: { flex: 1, justifyContent: 'center' },
});
