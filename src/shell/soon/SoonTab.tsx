import { EmptyScreen } from '@/components';
import { COMING } from './texts';

/** In place of a main page that isn't built yet. */
export const SoonTab = () => <EmptyScreen message={COMING} />;
