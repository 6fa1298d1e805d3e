import { CommonInput, SelectedItem } from '@/components';
import { FontSize } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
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

/** One end of the transfer, chosen in a sheet. */
export const PartyInput = ({ party, ...input }: Props) => (
  <CommonInput
    {...input}
    pressable
    hasClose
    height={54}
    value={party?.number}
    inputStyle={{ fontSize: FontSize.xSmall }}
    customTemplate={
      party && (
        <SelectedItem
          avatarId={party.avatarId}
          logo={party.bank?.logo?.data}
          mimeType={party.bank?.logo?.mimeType}
          title2={party.title || party.fullName}
          number={party.number}
          type={party.contactType}
        />
      )
    }
  />
);
