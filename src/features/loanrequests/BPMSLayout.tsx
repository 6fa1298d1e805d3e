import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { Button, ConsentCommitment, Frame, GrayButton, GreenHeader } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import type { StepAction } from './requestTypes';

type Bar = Pick<
  ComponentProps<typeof GreenHeader>,
  'headerIcon' | 'hasBack' | 'onBackPress' | 'hasLeftElement' | 'leftElement' | 'leftElementWidth'
>;

interface Props extends Bar {
  title?: string;
  contentStyle?: StyleProp<ViewStyle>;
  refreshControl?: ScrollViewProps['refreshControl'];
  /** Shows the footer. */
  button?: boolean;
  /**
   * The title of the first action is a text that the customer must agree to before the main button can be pressed. If
   * the text changes, the layout needs another `key`, so that the customer is asked again.
   */
  confirmAction?: readonly StepAction[];
  hasFirstButton?: boolean;
  buttonLabel?: string;
  /** The main button is `final`: see `Press`. */
  final?: boolean;
  onPress?: () => unknown;
  hasSecondButton?: boolean;
  secondButtonLabel?: string;
  onSecondPress?: () => void;
  loading?: boolean;
  children?: ReactNode;
}

/** The layout of the pages for requests and loans. */
export const BPMSLayout = ({
  title,
  contentStyle,
  refreshControl,
  button = false,
  confirmAction: [consent] = [],
  hasFirstButton = false,
  buttonLabel,
  final,
  onPress,
  hasSecondButton = false,
  secondButtonLabel,
  onSecondPress,
  loading = false,
  children,
  ...bar
}: Props) => {
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <Frame
      bar={<GreenHeader headerTitle={title} {...bar} />}
      scroll={{
        refreshControl,
        bottomOffset: SPACE_AROUND.large,
        contentContainerStyle: [styles.content, contentStyle],
      }}
      footer={
        button && (
          <View style={styles.footer}>
            {consent && (
              <ConsentCommitment
                text={consent.title || ' '}
                selected={hasAgreed}
                showToggleButton={() => setAgreed(!hasAgreed)}
                style={styles.consent}
              />
            )}
            <View style={styles.buttons}>
              {hasFirstButton && (
                <Button
                  final={final}
                  buttonLabel={buttonLabel}
                  onSubmit={onPress}
                  disabled={!!consent && !hasAgreed}
                  wrapperStyle={styles.main}
                />
              )}
              {hasSecondButton && (
                <GrayButton label={secondButtonLabel} onPress={onSecondPress} style={styles.second} />
              )}
            </View>
          </View>
        )
      }
      loading={loading}
    >
      {children}
    </Frame>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: SPACE_AROUND.medium },
  footer: { flex: 1, gap: SPACE_AROUND.medium },
  consent: { marginTop: -SPACE_AROUND.medium },
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.xSmall },
  main: { flex: 3 },
  second: { flex: 1, minWidth: 72 },
});
