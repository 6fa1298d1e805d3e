const UP_TO_TWENTY =
  'یکم دوم سوم چهارم پنجم ششم هفتم هشتم نهم دهم یازدهم دوازدهم سیزدهم چهاردهم پانزدهم شانزدهم هفدهم هجدهم نوزدهم بیستم'.split(
    ' ',
  );

export interface ProfitDay {
  id: number;
  title: string;
}

/** The days on which profit can be paid: the 29 that every month has. */
export const dayOfMonth: ProfitDay[] = [...UP_TO_TWENTY, ...UP_TO_TWENTY.slice(0, 9).map((day) => `بیست و ${day}`)].map(
  (day, index) => ({ id: index + 1, title: `${day} هرماه` }),
);
