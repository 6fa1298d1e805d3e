import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DataList, Details, FormContainer, TitledSheet, type SheetHandle, type SheetRef } from '@/components';
import type { Id } from '@/core/types/common';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import type { AutoTransferRun, AutoTransferTerms } from '../requests';
import { ConfirmationModal, type Question } from './ConfirmationModal';
import { detailsOf, titleOf } from './runs';

interface Props {
  sheet: SheetRef;
  chosen?: { run: AutoTransferRun; terms: AutoTransferTerms };
  onNow: (id: Id) => unknown;
  onSkip: (id: Id) => unknown;
  onDelete: (id: Id) => unknown;
}

const SKIP = { title: 'لغو انتقال خودکار ', text: 'آیا از لغو این انتقال خودکار اطمینان دارید؟' };
const DELETE_ONE = { title: 'لغو انتقال در تاریخ مشخص', text: 'آیا از لغو انتقال اطمینان دارید؟' };
const DELETE_ALL = { title: 'لغو تمامی انتقال‌های خودکار', text: 'آیا از لغو تمامی انتقال‌های خودکار اطمینان دارید؟' };

/** The details of a run that is waiting, and what can still be done with it. */
export const RunSheet = ({ sheet, chosen, onNow, onSkip, onDelete }: Props) => {
  const confirmation = useRef<SheetHandle>(null);
  const [question, setQuestion] = useState<Question>();

  const actionsFor = ({ id, oneTime }: AutoTransferRun) => {
    const carryOut = (action: (id: Id) => unknown) => {
      sheet.current?.dismiss();
      action(id);
    };
    const ask = (words: typeof SKIP, action: (id: Id) => unknown) => {
      setQuestion({ ...words, onConfirm: () => carryOut(action) });
      confirmation.current?.present();
    };
    const now = { title: 'انتقال آنی', icon: 'BillDirectDebitNoColor', final: true, method: () => carryOut(onNow) };
    if (oneTime) return [now, { title: 'لغو انتقال', icon: 'DeleteSquare', method: () => ask(DELETE_ONE, onDelete) }];
    return [
      now,
      { title: 'لغو فقط این انتقال خودکار', icon: 'RemoveBillDirectDebit', method: () => ask(SKIP, onSkip) },
      { title: DELETE_ALL.title, icon: 'DeleteSquare', method: () => ask(DELETE_ALL, onDelete) },
    ];
  };

  return (
    <>
      <TitledSheet
        ref={sheet}
        title={chosen && titleOf(chosen.run)}
        subtitle={chosen?.run.destination?.fullName}
        snapPoints={['75%']}
      >
        {chosen && (
          <>
            <FormContainer style={[Common.noShadow, styles.terms]}>
              <Details details={detailsOf(chosen.run, chosen.terms)} titleFlex={1.3} />
            </FormContainer>
            <DataList data={actionsFor(chosen.run)} dividerColor={Colors.light} />
          </>
        )}
      </TitledSheet>
      <ConfirmationModal sheet={confirmation} question={question} />
    </>
  );
};

const styles = StyleSheet.create({
  terms: { paddingVertical: SPACE_AROUND.medium, backgroundColor: Colors.background },
});
