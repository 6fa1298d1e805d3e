import { useState } from 'react';
import { Button } from '@/components';
import ForceUpdate from './ForceUpdate';

const Prompt = ({ latestVersion }: { latestVersion: string }) => {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button buttonLabel="باز کردن" onSubmit={() => setOpen(true)} />
      {open && <ForceUpdate forceUpdate={[{ latestVersion }]} onCancel={() => setOpen(false)} />}
    </>
  );
};

export const states = {
  wanted: () => <Prompt latestVersion="1.11.0" />,
  forced: () => <Prompt latestVersion="2.0.0" />,
};
