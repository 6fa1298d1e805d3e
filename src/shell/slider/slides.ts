export interface Slide {
  key: number;
  title: string;
  description?: string;
  /** The part of the animation that belongs to the page. */
  firstFrame: number;
  lastFrame: number;
}

/** The pages of the introduction. Their parts of the animation follow one another without a gap. */
export const SLIDES: readonly Slide[] = [
  { key: 0, title: 'امنیت', description: 'امنیت بالا در گرفتن خدمات بانکی دیجیتال', firstFrame: 0, lastFrame: 66 },
  {
    key: 1,
    title: 'دسترسی آسان',
    description: 'تجربه بانکی آسان، ساده و بی‌دردسر بر روی موبایل',
    firstFrame: 66,
    lastFrame: 85,
  },
  {
    key: 2,
    title: 'همه کارت‌ها، همه بانک‌ها',
    description: 'تمامی افراد، حتی کسانی که مشتری بانک دوراوی هم نیستند، می‌توانند از خدمات تاورو استفاده کنند',
    firstFrame: 85,
    lastFrame: 189,
  },
  {
    key: 3,
    title: 'هم سپرده، هم کارت',
    description: 'در تاورو امکان استفاده از کارت و سپرده بانکی به‌طور همزمان وجود دارد',
    firstFrame: 189,
    lastFrame: 362,
  },
  { key: 4, title: 'سلوانای بزرگ در دستان کوچک', firstFrame: 362, lastFrame: 408 },
];
