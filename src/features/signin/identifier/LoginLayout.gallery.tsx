/*
 * Prepares two example states of LoginLayout: a typed code, and a wrong one with the link for
 * foreigners.
 */
import { LoginLayout } from './LoginLayout';

type Props = Parameters<typeof LoginLayout>[0];

const nothing = () => undefined;
/**
 * Returns a component, not an element. The given props are spread last, so they override the
 * defaults.
 */
const page = (props?: Partial<Props>) => () => (
  <LoginLayout
    label="کد ملی"
    icon="Profile"
    value=""
    maxLength={10}
    description="در صورت نداشتن حساب بانک دوراوی نیز، استفاده از برنامه امکان‌پذیر است."
    loading={false}
    onChangeText={nothing}
    onFocus={nothing}
    onSubmit={nothing}
    {...props}
  />
);

export const states = {
  typed: page({ value: '0012345679' }),
  'wrong, foreigners too': page({
    value: '0012345678',
    error: 'کد ملی وارد شده اشتباه است',
    textButton: { label: 'ورود اتباع', onPress: nothing },
  }),
};
