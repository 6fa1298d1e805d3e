/*
 * Shows the product's description from `info`. Without it, `StepDescription` gets an empty config.
 */
import type { ScreenProps } from '@/core/navigation/routeNames';
import { BPMSLayout } from '../BPMSLayout';
import { StepDescription } from './StepDescription';

export const BPMSGuide = ({ route }: ScreenProps<'bpmsGuide'>) => (
  <BPMSLayout title="راهنما" hasBack>
    <StepDescription config={route.params?.info ?? {}} />
  </BPMSLayout>
);
