import { StyleSheet } from 'react-native';
import { CloseButton } from '@/components';
import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import { goBack } from '@/core/navigation/navigation';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

/** The close button of a page without a title bar, over the page's contents. */
export const ClosePage = ({ onPress = goBack }: { onPress?: () => void }) => {
  const top = useAppSelector((state) => state.app.top);
  return (
    <>
      <DarkStatusBar />
      <CloseButton
        name="Close"
        color={Colors.lightDark}
        stroke={Colors.lightDark}
        onPress={onPress}
        container={[styles.place, { top: top + SPACE_AROUND.medium }]}
      />
    </>
  );
};

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    end: SPACE_AROUND.medium,
    zIndex: 3,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.background,
  },
});
