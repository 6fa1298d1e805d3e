import { useRef } from 'react';
import { NewModalSheet, type SheetHandle } from '@/components';
import { recordsIn } from '@/core/util/records';
import type { CustomerRequest } from '../types';
import type { StepActions } from './actions';
import { WizardPage } from './CustomerDefinition';
import { Actions } from './firstGeneration';
import { useActions } from './useActions';

interface Props {
  /** The applicant's requests, newest first. */
  data?: CustomerRequest[];
  getModalRef?: (handle: SheetHandle) => void;
  hasBack?: boolean;
  onBackPress?: () => void;
}

interface ContentProps extends Omit<Props, 'getModalRef'> {
  actions: StepActions;
  onCancelPress: () => void;
}

/** Mounted only while the sheet is open, so that closing it deletes the captures. */
const Content = ({ data, actions, hasBack, onBackPress, onCancelPress }: ContentProps) => {
  const wizard = useActions(recordsIn(data)[0], actions);
  const back = hasBack ? onBackPress : undefined;
  return <WizardPage wizard={wizard} onBackPress={wizard.backAction ?? back} onCancelPress={onCancelPress} />;
};

/** The wizard in a sheet, which uses the older version of the bank's API. */
export const CustomerDefinitions = ({ getModalRef, ...content }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const dismiss = () => sheet.current?.dismiss();

  return (
    <NewModalSheet
      ref={sheet}
      getRef={getModalRef}
      index={0}
      snapPoints={['95%']}
      indicator={false}
      enablePanDownToClose={false}
      pressBehavior="none"
      backHandler={false}
      accessibilityLabel="احراز هویت"
      isPage
    >
      <Content {...content} actions={Actions(dismiss)} onCancelPress={dismiss} />
    </NewModalSheet>
  );
};
