import { TAB_LABELS } from './tabLabels';

/** The texts of the sign-in, and the names of the tabs that follow it. */
export const AUTH_TEXTS = {
  fa: {
    inputs: {
      labels: {
        nationalCode: 'شماره ملی',
        phoneNumber: 'تلفن همراه',
        password: 'کلمه عبور / تکرار',
        hasPassword: 'کلمه عبور',
        repeatPassword: 'تکرار کلمه عبور',
      },
      descriptions: {
        nationalCode: 'ورود برای هر کد ملی امکان پذیر است',
        phoneNumber: 'شماره همراه باید به نام شخص باشد و با کد ملی تطبیق داده شود',
        hasPassword: 'کلمه عبور را وارد کنید',
        password: 'کلمه عبور باید بیشتر از ۸ کاراکتر، شامل حروف بزرگ و کوچک، اعداد و کاراکترهای !@#$%^&* باشد.',
        repeatPassword: 'کلمه عبور خود را دوباره وارد کنید',
      },
      placeholders: {
        nationalCode: 'شماره‌ملی',
        phoneNumber: 'تلفن همراه',
        password: 'کلمه عبور',
      },
      errors: {
        confirmPassword: 'عدم تطابق کلمه عبور',
        nationalCode: 'کد ملی وارد شده اشتباه است',
        password: 'لطفا گذرواژه را وارد کنید',
        phoneNumber: 'شماره تلفن وارد شده اشتباه است',
      },
    },
    buttons: {
      nextLabel: 'مرحله بعد',
      register: 'ثبت‌نام',
      login: 'ورود',
      setPassword: 'ورود',
    },
    confirmationCode: {
      title: 'کد امنیتی',
      description:
        'چنانچه کاربر بانک هستید پیامک به شماره همراه ثبت شده در بانک ارسال می‌گردد. این موضوع به علت امنیت بیشتر شماست.',
      label: 'کد پیامک',
      correctNumber: '',
      phoneNumber: '',
      timer: '',
    },
    tabs: TAB_LABELS,
  },
  en: {
    inputs: { nationalCodeLabel: 'National Code' },
    buttons: { nextLabel: 'Next' },
  },
} as const;
