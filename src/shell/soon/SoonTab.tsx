import { EmptyScreen } from '@/components/empty/EmptyScreen';
import { COMING } from './texts';

/** In place of a main page that isn't built yet. */
export const SoonTab = () => <EmptyScreen message={COMING} />;
