import type { ActionRow } from '@/components';
import { FA_STRINGS } from '@/core/constants/texts';

export const CARD_MAIN_ACTIONS = [
  { action: 'transferFrom', title: FA_STRINGS.app.transferFrom, icon: 'ArrowDown', value: 'card' },
  { action: 'transferTo', title: FA_STRINGS.app.transferTo, icon: 'ArrowUp', value: 'card' },
  { action: 'share', title: 'اشتراک گذاری', icon: 'Share' },
  { action: 'favorite', title: 'منتخب', icon: 'Star', toggleIcon: 'StarFill', toggleValue: 'favorite' },
] as const satisfies ActionRow[];

export const CARD_COPY_ACTIONS = [
  { title: 'کپی شماره شبا', icon: 'IR', value: 'shaba', message: 'شماره شبا کپی شد.' },
  { title: 'کپی شماره کارت', icon: 'CopyCard', value: 'pan', message: 'شماره کارت کپی شد.' },
] as const;
