import { CopyRow } from '@/components';
import { WEBSITE_URL } from '@/core/settings';
import { splitNumbers } from '@/core/util/accountNumbers';
import { copyToClipBoard } from '@/core/util/clipboard';

export const LinkedCard = ({ pan, owner }: { pan: string; owner?: string }) => (
  <CopyRow
    title="کپی شماره کارت"
    value={splitNumbers(pan) ?? pan}
    icon="CopyCard"
    onPress={() => copyToClipBoard(pan, 'شماره کارت کپی شد.', 'bottom', owner, WEBSITE_URL)}
  />
);
