import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { newStore } from '@/core/statestore/newStore';
import { getFontSizeRatio } from '@/core/statestore/settings/actions';
import { useAppSelector } from '@/core/statestore/store';
import { getUserInfo } from '@/core/statestore/user/actions';
import type { UserInfo } from '@/core/statestore/user/reducer';
import { AccessToProfile } from './AccessToProfile';

const SignedIn = ({ children, ...customer }: UserInfo & { children: ReactNode }) => {
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  const own = newStore();
  own.dispatch(getFontSizeRatio(ratio));
  own.dispatch(getUserInfo(customer));
  return <Provider store={own}>{children}</Provider>;
};

export const states = {
  customer: () => (
    <SignedIn firstName="سارا" lastName="کریمی" cif="10482913">
      <AccessToProfile />
    </SignedIn>
  ),
  'a long name': () => (
    <SignedIn firstName="سیده فاطمه زهرا" lastName="حسینی‌نژاد طباطبایی اصفهانی" cif="10482913">
      <AccessToProfile />
    </SignedIn>
  ),
  'not yet a customer': () => (
    <SignedIn phoneNumber="09120000001">
      <AccessToProfile />
    </SignedIn>
  ),
};
