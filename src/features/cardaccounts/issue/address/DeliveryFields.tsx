import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, CustomText, ModalBase, TourGuideAuxiliaryStep, type SheetHandle } from '@/components';
import { INPUT_TYPES } from '@/core/constants/inputs';
import type { Validation } from '@/core/util/FormValidatorUtil';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { FIELDS } from '../constants';
import type { Address } from '../types';
import { addressLine } from './addressLine';
import { IssueCard } from './IssueCard';

export interface Delivery {
  postalCode: string;
  address?: Address;
}

interface Props {
  value: Delivery;
  onChange: (value: Delivery) => void;
  /** Shown below the address. */
  description: string;
  /** The names of the two fields in the page's guided tour. */
  tour: Record<keyof Delivery, string>;
  validation?: Validation<keyof Delivery>;
  disable?: boolean;
}

const ADDRESS_SHEET = {
  type: INPUT_TYPES.CUSTOM,
  CustomTemplate: IssueCard,
  inputName: FIELDS.ADDRESS.name,
  // The sheet can't be closed by accident, since that would lose what has been typed.
  modalProps: {
    snapPoints: ['95%'],
    scrollable: true,
    enablePanDownToClose: false,
    backHandler: false,
    pressBehavior: 'none',
    accessibilityLabel: FIELDS.ADDRESS.label,
    style: { backgroundColor: Colors.background },
  },
} as const;

/** The fields for a card's delivery: the postal code, and the address, which is typed in a sheet. */
export const DeliveryFields = ({ value, onChange, description, tour, validation, disable }: Props) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  const line = value.address && addressLine(value.address);
  const field = ({ name, label }: (typeof FIELDS)['POSTAL_CODE' | 'ADDRESS']) => ({
    label,
    disable,
    isRequiered: true,
    hasClose: true,
    validation: validation?.[name],
  });

  return (
    <>
      <TourGuideAuxiliaryStep elementName={tour.postalCode}>
        <CommonInput
          {...field(FIELDS.POSTAL_CODE)}
          icon="PostalCode"
          keyboardType="numeric"
          maxLength={FIELDS.POSTAL_CODE.length}
          value={value.postalCode}
          onChangeText={(postalCode) => onChange({ ...value, postalCode })}
          clear={() => onChange({ ...value, postalCode: '' })}
        />
      </TourGuideAuxiliaryStep>
      <TourGuideAuxiliaryStep elementName={tour.address}>
        <CommonInput
          {...field(FIELDS.ADDRESS)}
          icon="Location"
          testID="address"
          description={description}
          pressable
          onPress={() => sheet?.present()}
          height={line ? 44 : 100}
          maxHeight={400}
          value={line}
          customTemplate={line && <CustomText textMessage={line} fontSize={FontSize.xSmall} style={styles.line} />}
          clear={() => onChange({ ...value, address: undefined })}
        />
      </TourGuideAuxiliaryStep>
      <ModalBase<Address>
        modalData={{ ...ADDRESS_SHEET, customProps: { confirmed: value.address } }}
        onPress={(address) => typeof address === 'object' && onChange({ ...value, address })}
        getModaRef={setSheet}
      />
    </>
  );
};

const styles = StyleSheet.create({
  line: { paddingVertical: INNER_CARD_SPACE.small },
});
