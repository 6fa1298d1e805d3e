/**
 * Describes the entries of the services tab and lists them. Each entry joins its texts and icon
 * with one target: the key tells what kind of target it is, and the value names it, as in
 * `internal_function: 'calculateShaba'`. The type makes all three target keys optional, so an
 * entry with none or with two would still compile, and keeping to exactly one is up to whoever
 * edits the list.
 */
type Service = {
  title: string;
  body: string;
  /** This and `background` are names of files in `catalogue/`, which tools/icons/catalogue.ts makes. */
  icon: string;
  /**
   * Only the digital gift and the investment fund set this, so a reader must cope with its
   * absence.
   */
  background?: string;
  /**
   * Either a bare mark or a count: the digital gift has `true`, and the digital wallet has 2. The
   * two need telling apart, because `true` has no number to show, and a count of 0 would be as
   * false in a condition as no badge.
   */
  badge?: number | boolean;
} & Partial<Record<'internal_page' | 'internal_function' | 'static', string>>;

/** The services in the services tab, in order. */
export const SERVICES: Service[] = [
  {
    title: 'هدیه دیجیتال',
    body: 'به شماره موبایل عزیزانتان هدیه بفرستید',
    icon: 'Gift',
    internal_page: 'giftListAnimations',
    background: 'goldBanner',
    badge: true,
  },
  { title: 'چک صیادی', body: 'استعلام، ثبت، تایید و انتقال چک', icon: 'Cheque', internal_page: 'cheque' },
  {
    title: 'رانندگی و خودرو',
    body: 'خلافی، نمره منفی و امتیاز ریسک',
    icon: 'DrivingOffensesBill',
    internal_page: 'drivingOffences',
  },
  {
    title: 'صندوق سرمایه‌گذاری',
    body: 'خرید و ابطال واحدهای صندوق',
    icon: 'investmentsFund',
    internal_page: 'investmentFund',
    background: 'greenBanner',
  },
  { title: 'تسهیلات', body: 'درخواست وام و پرداخت اقساط', icon: 'Loan', internal_page: 'bpmsOptions' },
  {
    title: 'ریال دیجیتال',
    body: 'کیف پول و پرداخت با بارکد',
    icon: 'Wallet',
    internal_page: 'digitalWalletList',
    badge: 2,
  },
  { title: 'استعلام شبا', body: 'صاحب هر شماره شبا را بشناسید', icon: 'IR', internal_function: 'calculateShaba' },
  { title: 'سپرده جدید', body: 'کوتاه‌مدت، بلندمدت یا قرض‌الحسنه', icon: 'Deposit', internal_page: 'depositTypes' },
  {
    title: 'رتبه اعتباری',
    body: 'گزارش سامانه رتبه‌بندی ایرانیان',
    icon: 'govahi',
    internal_page: 'rankingOfIraniansContainer',
  },
  { title: 'سرویس پیامک', body: 'خبر واریز و برداشت، در همان لحظه', icon: 'Sms', internal_page: 'tesmo' },
  {
    title: 'انتقال‌های خودکار',
    body: 'انتقال وجه در روزهای دلخواه',
    icon: 'ContinuousTransfer',
    internal_page: 'autoTransferList',
  },
  { title: 'پرداخت خودکار قبض', body: 'قبض‌ها سر وقت پرداخت می‌شوند', icon: 'Bill', internal_page: 'billDirectDebit' },
  { title: 'تاریخچه هدیه‌ها', body: 'هدیه‌های فرستاده و گرفته', icon: 'GiftHistory', internal_page: 'giftHistory' },
  { title: 'دعوت از دوستان', body: 'کد معرف خود را بفرستید', icon: 'Users', internal_page: 'referralCode' },
  { title: 'نظر شما', body: 'برای بهتر شدن تاورو برایمان بنویسید', icon: 'Chat', internal_function: 'sendFeedback' },
  {
    title: 'پشتیبانی',
    body: 'همکاران ما در همه ساعت‌های شبانه‌روز پاسخگوی شما هستند.',
    icon: 'Support',
    internal_function: 'support',
  },
  { title: 'درباره تسمو', body: 'سرویس پیامک چگونه کار می‌کند؟', icon: 'InfoCircle', internal_page: 'tesmoInfo' },
  { title: 'قوانین و مقررات', body: 'آنچه خوب است بدانید', icon: 'Legal', static: 'rules' },
];
