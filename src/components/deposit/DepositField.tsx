import type { StyleProp, ViewStyle } from 'react-native';
import { CommonInput } from '@/components/input/CommonInput';
import { SelectedItem } from '@/components/selected/SelectedItem';
import { useAppSelector } from '@/core/statestore/store';
import type { Deposit } from '@/core/types/deposit';
import { Colors } from '@/theme/colors';
import type { Sources } from './useSources';

/** The texts and styles that screens set, the same for every kind of deposit field. */
export interface DepositFieldLook {
  label?: string;
  description?: string;
  isRequiered?: boolean;
  icon?: 'Deposit' | 'SelectDeposit';
  disablePress?: boolean;
  validation?: { isInvalid?: boolean; message?: string };
}

export interface DepositFieldProps extends DepositFieldLook {
  /** An empty object counts as no selection too. */
  selectedSource?: Partial<Deposit> | null;
  onPress?: () => void;
  clear?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A form field that shows the selected deposit. */
export const DepositField = ({
  sources: { loading, failed, reload },
  selectedSource,
  icon = 'Deposit',
  isRequiered = true,
  disablePress,
  ...input
}: DepositFieldProps & { sources: Sources }) => {
  const avatarId = useAppSelector((state) => state.user.avatarId);
  const { accountNumber, title, bank } = selectedSource ?? {};
  return (
    <CommonInput
      {...input}
      pressable
      icon={icon}
      testID="deposit"
      isRequiered={isRequiered}
      disable={disablePress}
      height={selectedSource ? 50 : 44}
      value={accountNumber}
      customTemplate={
        accountNumber ? (
          <SelectedItem
            avatarId={avatarId}
            logo={bank?.logo?.data}
            mimeType={bank?.logo?.mimeType}
            title2={title}
            number={accountNumber}
          />
        ) : undefined
      }
      // The background into which a long name fades.
      backgroundColor={Colors.background}
      hasClose
      button
      loading={loading}
      responseError={failed}
      onButtonInput={() => void reload()}
    />
  );
};
