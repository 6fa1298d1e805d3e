/*
 * Wraps the app's modal sheet in a fixed layout of header, scrolling contents and optional footer.
 * `isBusy` switches off the back button, the swipe, the backdrop and the header's close button
 * together. The remaining props, children included, are spread last, so a caller's value wins over
 * one set here.
 */
import { useRef, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props extends ComponentProps<typeof NewModalSheet> {
  title: string;
  subtitle?: string;
  button?: ReactNode;
  /** Nothing closes it meanwhile. */
  isBusy?: boolean;
  backgroundColor?: string;
}

/** What the sheets of gifts share: a title with a close button, contents that scroll, and at most one button. */
export const GiftSheet = ({
  title,
  subtitle,
  button,
  isBusy = false,
  backgroundColor = Colors.background,
  getRef,
  ...sheet
}: Props) => {
  const handle = useRef<SheetHandle>(undefined);
  // The bottom inset goes to the footer when there is a button and to the contents otherwise, so
  // it is added just once.
  const paddingBottom = SPACE_AROUND.medium + useAppSelector((state) => state.app.bottom);
  return (
    <NewModalSheet
      index={0}
      indicator={false}
      scrollable
      backHandler={!isBusy}
      enablePanDownToClose={!isBusy}
      pressBehavior={isBusy ? 'none' : 'close'}
      style={{ backgroundColor }}
      contentContainerStyle={[styles.content, !button && { paddingBottom }]}
      headerComponent={
        <DetailHeader title={title} subtitle={subtitle} disabled={isBusy} onClose={() => handle.current?.dismiss()} />
      }
      footerButtons={button && <View style={[styles.footer, { backgroundColor, paddingBottom }]}>{button}</View>}
      getRef={(given) => {
        // Kept for the header's close button, then passed on, so both the sheet and its caller can
        // dismiss it.
        handle.current = given;
        getRef?.(given);
      }}
      {...sheet}
    />
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  footer: { padding: SPACE_AROUND.medium },
});
