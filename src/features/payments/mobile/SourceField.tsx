import { useState } from 'react';
import {
  DepositField,
  DepositSheet,
  TourGuideAuxiliaryStep,
  TourGuideElements,
  type SheetHandle,
  type useSources,
} from '@/components';
import type { Deposit } from '@/core/types/deposit';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';

interface Props {
  sources: ReturnType<typeof useSources>;
  deposit: Deposit | null | undefined;
  sheetSubtitle: string;
  validation: FieldValidation;
  onChange: (deposit: Deposit | null) => void;
}

/** The deposit that pays a top-up or a package. */
export const SourceField = ({ sources, deposit, sheetSubtitle, validation, onChange }: Props) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  return (
    <>
      <TourGuideAuxiliaryStep elementName={TourGuideElements.topUp.accountNumber}>
        <DepositField
          label="سپرده پرداخت"
          isRequiered={false}
          sources={sources}
          selectedSource={deposit}
          validation={validation}
          showErrorMessage={validation.isInvalid}
          onPress={() => sheet?.present()}
          clear={() => onChange(null)}
        />
      </TourGuideAuxiliaryStep>
      <DepositSheet
        title="انتخاب سپرده"
        subtitle={sheetSubtitle}
        sources={sources}
        onPick={onChange}
        getRef={setSheet}
      />
    </>
  );
};
