import type { ReactNode, Ref } from 'react';
import { StyleSheet, type ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import type { MainButtonProps } from '@/components/button/MainButton';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import type { PermissionKeys } from '@/core/util/permissions';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';
import { Frame } from './Frame';
import { GreenHeader } from './GreenHeader';
import { useSubmissions } from './useSubmissions';

interface PageProps extends Pick<MainButtonProps, 'buttonLabel' | 'final' | 'checkValidation' | 'disabled'> {
  title?: string;
  hasBack?: boolean;
  /** Called instead of going back one screen. */
  onBackPress?: () => void;
  /** Shows the icon at the left end of the title bar. */
  hasCancel?: boolean;
  leftIcon?: IconName;
  leftIconPermission?: PermissionKeys;
  onLeftIconPress?: () => void;
  /** What a screen reader says in place of the icon. */
  leftIconLabel?: string;
  /** False where the page has a list of its own. */
  activeScroll?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  refreshControl?: ScrollViewProps['refreshControl'];
  scrollViewRef?: Ref<ScrollView | null>;
  onPress?: () => unknown;
  /** The whole page shows that it is loading. */
  isLoading?: boolean;
  children?: ReactNode;
}

/** `loading` shows that the button is loading. */
type Props = PageProps & ({ button: true; loading?: boolean } | { button?: false; loading?: undefined });

/** The layout of ordinary pages, whether they only show something or have a button below. */
export const PaymentLayout = ({
  title,
  hasBack,
  onBackPress,
  hasCancel = false,
  leftIcon = 'BillDirectDebitNoColor',
  leftIconPermission,
  onLeftIconPress,
  leftIconLabel,
  activeScroll = true,
  contentStyle,
  refreshControl,
  scrollViewRef,
  button = false,
  onPress,
  checkValidation,
  loading = false,
  isLoading = false,
  children,
  ...main
}: Props) => {
  const { submissions, check } = useSubmissions(checkValidation);
  return (
    <Frame
      bar={
        <GreenHeader
          headerTitle={title}
          hasBack={hasBack}
          onBackPress={onBackPress}
          hasCancel={hasCancel}
          leftIcon={leftIcon}
          leftIconLabel={leftIconLabel}
          leftElementPermission={leftIconPermission}
          onCancelPress={onLeftIconPress}
        />
      }
      scroll={
        activeScroll && {
          ref: scrollViewRef,
          refreshControl,
          submissions,
          bottomOffset: SPACE_AROUND.large,
          contentContainerStyle: [styles.content, contentStyle],
        }
      }
      footer={
        button && (
          <TourGuideAuxiliaryStep elementName="button">
            <Button
              {...main}
              checkValidation={check}
              onSubmit={onPress}
              isLoading={loading}
              wrapperStyle={styles.button}
            />
          </TourGuideAuxiliaryStep>
        )
      }
      loading={isLoading}
    >
      {children}
    </Frame>
  );
};

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium },
  button: { flex: 1 },
});
