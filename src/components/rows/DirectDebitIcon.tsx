import { useState } from 'react';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { LottieContainer } from '@/components/lottie/LottieContainer';
import type { PermissionKeys } from '@/core/util/permissions';
import { Animations } from '@/theme/animations';

/** Marks what is paid by itself. */
export const DirectDebitIcon = ({ permission }: { permission?: PermissionKeys }) => {
  // Not all marks of a list move in step.
  const [firstFrame] = useState(() => Math.floor(Math.random() * 6));
  return (
    <IsAllowed mustHave={permission}>
      <LottieContainer
        source={Animations.debit}
        loop
        getRef={(player) => player.play(firstFrame)}
        lottieStyle={{ width: 30, height: 30 }}
      />
    </IsAllowed>
  );
};
