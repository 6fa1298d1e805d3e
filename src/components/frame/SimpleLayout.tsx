import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { goBack } from '@/core/navigation/navigation';
import { useAppSelector } from '@/core/statestore/store';
import { useLocked } from '@/core/hooks/useLocked';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { BarRow } from './BarRow';
import { DarkStatusBar } from './DarkStatusBar';
import { Frame } from './Frame';

interface Props {
  /** The label of the button that saves. */
  save?: string;
  onSave?: () => unknown;
  /** The label of the button that goes back without saving. */
  back?: string;
  backColor?: string;
  loading?: boolean;
  children?: ReactNode;
}

/** A page on which the customer rearranges something, and then saves it or goes back. */
export const SimpleLayout = ({ save, onSave, back, backColor, loading = false, children }: Props) => {
  const inset = useAppSelector((state) => state.app.top);
  const saveOnce = useLocked(() => onSave?.());
  return (
    <Frame
      bar={
        <View style={{ paddingTop: inset }}>
          <DarkStatusBar />
          {(save || back) && (
            <BarRow
              style={styles.bar}
              start={
                save && (
                  <Press onPress={saveOnce} disabled={loading} wide>
                    <CustomText textMessage={save} color={Colors.primary} fontSize={FontSize.medium} />
                  </Press>
                )
              }
              end={
                back && (
                  <Press onPress={goBack} wide>
                    <CustomText textMessage={back} color={backColor} thin fontSize={FontSize.medium} />
                  </Press>
                )
              }
            />
          )}
        </View>
      }
      scroll={false}
      loading={loading}
    >
      <View style={styles.content}>{children}</View>
    </Frame>
  );
};

const styles = StyleSheet.create({
  bar: { margin: SPACE_AROUND.medium, zIndex: 1 },
  content: { flex: 1, marginHorizontal: SPACE_AROUND.medium },
});
