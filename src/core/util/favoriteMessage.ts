import { showToast } from '../toast';

/** Says that a card or a deposit has become a favourite, or no longer is one. */
export const favoriteMessage = (wasFavorite: boolean, kind: 'card' | 'deposit') => {
  const word = kind === 'card' ? 'کارت' : 'سپرده';
  const change = wasFavorite ? `از ${word}‌های منتخب حذف شد.` : `به ${word}‌های منتخب اضافه شد.`;
  showToast('موفقیت آمیز', `${word} مورد نظر ${change}`, 'info');
};
