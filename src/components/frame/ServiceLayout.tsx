import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CloseButton } from '@/components/button/CloseButton';
import type { MainButtonProps } from '@/components/button/MainButton';
import { goBack } from '@/core/navigation/navigation';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { BarRow } from './BarRow';
import { BarTitle } from './BarTitle';
import { DismissKeyboardHOC } from './DismissKeyboardHOC';
import { Frame } from './Frame';
import { GreenHeader } from './GreenHeader';

interface Props extends Pick<MainButtonProps, 'buttonLabel' | 'final' | 'onSubmit'> {
  title?: string;
  backgroundColor?: string;
  /** Shown under the title. */
  header?: ReactNode;
  hasButton?: boolean;
  loading?: boolean;
  children?: ReactNode;
}

/** A page that interrupts another task: a white title bar, one button, and a cross that goes back. */
export const ServiceLayout = ({
  title,
  backgroundColor = Colors.light,
  header,
  hasButton = false,
  loading = false,
  children,
  ...main
}: Props) => (
  <DismissKeyboardHOC>
    <Frame
      backgroundColor={backgroundColor}
      bar={
        <View style={styles.header}>
          <GreenHeader backgroundColor={Colors.light}>
            <BarRow
              end={
                <CloseButton
                  name="Close"
                  size={20}
                  color={Colors.lightDark}
                  stroke={Colors.lightDark}
                  onPress={goBack}
                />
              }
            >
              <BarTitle title={title} color={Colors.dark} fontSize={FontSize.medium} />
            </BarRow>
          </GreenHeader>
          {header ? <View style={styles.area}>{header}</View> : null}
        </View>
      }
      scroll={{ bottomOffset: SPACE_AROUND.medium, contentContainerStyle: styles.content }}
      footer={hasButton && <Button {...main} wrapperStyle={styles.button} />}
      plainFooter
      loading={loading}
    >
      {children}
    </Frame>
  </DismissKeyboardHOC>
);

const styles = StyleSheet.create({
  header: {
    backgroundColor: Colors.light,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.shadow,
  },
  area: { paddingHorizontal: SPACE_AROUND.large },
  content: { flexGrow: 1, paddingHorizontal: SPACE_AROUND.large, paddingVertical: SPACE_AROUND.medium },
  button: { flex: 1 },
});
