import { StyleSheet } from 'react-native';
import { CommonInput, SelectedItem } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import type { Party } from '../account';

interface Props {
  label: string;
  icon: IconName;
  description: string;
  placeholder: string;
  party: Party | null;
  onPress: () => void;
  clear: () => void;
  testID: string;
}

/** The field for the source or the destination, which is chosen in a sheet. */
export const PartyInput = ({ party, ...input }: Props) => (
  <CommonInput
    {...input}
    pressable
    hasClose
    height={54}
    // On a narrow screen an IBAN needs a second line: all its digits must be visible.
    maxHeight={140}
    backgroundColor={Colors.background}
    value={party?.number}
    inputStyle={styles.placeholder}
    customTemplate={
      party && (
        <SelectedItem
          avatarId={party.avatarId}
          logo={party.bank?.logo?.data}
          mimeType={party.bank?.logo?.mimeType}
          title2={party.title || party.fullName}
          number={party.number}
          type={party.contactType}
          style={styles.party}
        />
      )
    }
  />
);

const styles = StyleSheet.create({
  placeholder: { fontSize: FontSize.xSmall },
  party: { paddingVertical: INNER_CARD_SPACE.xxxSmall },
});
