/*
 * Mounts the form, the confirmation, the scanner and the dialog for a scanned id around one shared
 * Move object. The two sheets open through refs in that object, while the scanner and the dialog
 * follow the scan step.
 */
import { Modal, QRScannerLayer } from '@/components';
import { ConfirmQrCode } from './ConfirmQrCode';
import { RialConfirmationModal } from './RialConfirmationModal';
import type { Move } from './useMove';
import { WithdrawDepositTransferModal } from './WithdrawDepositTransferModal';

export const MoveSheets = ({ move }: { move: Move }) => {
  // One step value drives both, so the camera and the dialog are not shown together.
  const { step, read, stop, accept, reject } = move.receiverScan;
  return (
    <>
      <WithdrawDepositTransferModal move={move} />
      <RialConfirmationModal move={move} />
      {step === 'camera' && <QRScannerLayer buttonLabel="بازگشت به صفحه کیف پول" onCode={read} onClose={stop} />}
      <Modal
        modalVisible={step === 'confirming'}
        accessibilityLabel="آدرس کیف پول"
        animationType="slide"
        onRequestClose={reject}
        content={<ConfirmQrCode receiverID={move.form.receiverID} onConfirm={accept} onCloseModal={reject} />}
      />
    </>
  );
};
