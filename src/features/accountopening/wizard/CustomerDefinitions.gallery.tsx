import { useState } from 'react';
import { Button, type SheetHandle } from '@/components';
import { CustomerDefinitions } from './CustomerDefinitions';

const Opened = ({ status }: { status?: string }) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  return (
    <>
      <Button buttonLabel="احراز هویت" onSubmit={() => sheet?.present()} />
      <CustomerDefinitions data={status ? [{ status }] : []} getModalRef={setSheet} />
    </>
  );
};

export const states = {
  start: () => <Opened />,
  result: () => <Opened status="WAITING_FOR_ADMIN_CHECK" />,
};
