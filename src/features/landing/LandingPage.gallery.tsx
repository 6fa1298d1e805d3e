import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components';
import LandingPage from './LandingPage';
import type { LandingPage as Page } from './types';

const Opened = ({ page }: { page: Omit<Page, 'id'> }) => {
  const [opening, setOpening] = useState(1);
  return (
    <View style={{ padding: 16 }}>
      <Button buttonLabel="دوباره" onSubmit={() => setOpening(opening + 1)} />
      <LandingPage key={opening} page={{ id: opening, ...page }} />
    </View>
  );
};

const words = {
  title: 'تاوروکادو رسید',
  body: 'از امروز می‌توانید برای دوستانتان هدیه‌ی نقدی بفرستید. گیرنده فقط به شماره موبایل خود نیاز دارد و هدیه همان لحظه به دستش می‌رسد.',
};
const rich = {
  title: 'ساعت کار شعبه‌ها',
  bodyMimeType: 'text/html',
  body: '<p>شعبه‌ها از <b>شنبه</b> تا <b>چهارشنبه</b> باز هستند.</p><ul><li>صبح: ۸ تا ۱۳</li><li>پنج‌شنبه: ۸ تا ۱۲</li></ul>',
};
const slides = [1, 2, 3].map((id) => ({ id, title: `گام ${id}`, body: words.body, imageUrl: String(id) }));

const answers = { internalPage: 'TabScreens', buttonLabel: 'هدیه بفرست', hasCancelButton: true };
const open = (page: Omit<Page, 'id'>) => () => <Opened page={page} />;

// The pictures come from the bank, so they stay empty here.
export const states = {
  popup: open({ ...words, ...answers, type: 'POPUP', imageUrl: '1', modal: { snapPoint: ['60%'] } }),
  'popup that is a picture': open({ ...answers, type: 'POPUP', imageUrl: '1' }),
  'popup without buttons': open({ ...rich, type: 'POPUP' }),
  sheet: open({ ...words, ...answers, type: 'MODAL', imageUrl: '1' }),
  'sheet without buttons': open({ ...rich, type: 'MODAL', modal: { snapPoint: ['45%'] } }),
  slides: open({ ...answers, type: 'MODAL', slides, modal: { snapPoint: ['80%'] } }),
};
