import { useState } from 'react';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { Lottie } from '@/components/lottie/Lottie';
import type { PermissionKeys } from '@/core/util/permissions';
import { Animations } from '@/theme/animations';

/** The icon of a bill that is paid automatically. */
export const DirectDebitIcon = ({ permission }: { permission?: PermissionKeys }) => {
  // Each icon starts at a random frame, so that those in a list don't move in step.
  const [firstFrame] = useState(() => Math.floor(Math.random() * 6));
  return (
    <IsAllowed mustHave={permission}>
      <Lottie
        source={Animations.debit}
        loop
        getRef={(player) => player.play(firstFrame)}
        lottieStyle={{ width: 30, height: 30 }}
      />
    </IsAllowed>
  );
};
