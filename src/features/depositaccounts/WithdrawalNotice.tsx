import type { ComponentProps } from 'react';
import { HotBar } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { DepositDetail } from '@/core/types/deposit';

export const NO_WITHDRAWAL_RIGHT = 'در حال حاضر شما حق برداشت از این سپرده را ندارید.';

type Props = Pick<DepositDetail, 'accountNumber' | 'withdrawable' | 'canBeWithDrawable'> &
  Pick<ComponentProps<typeof HotBar>, 'animationRef' | 'style'>;

/** Tells a customer who can't withdraw from a deposit what would help: a signature, or another mobile number. */
export const WithdrawalNotice = ({ accountNumber, withdrawable, canBeWithDrawable, animationRef, style }: Props) => {
  if (withdrawable) return null;
  const bar = { pressable: true, animationRef, style };
  return canBeWithDrawable ? (
    <HotBar
      {...bar}
      title={NO_WITHDRAWAL_RIGHT}
      description="برای ایجاد حق برداشت روی لینک کلیک کنید."
      subTitle="ایجاد حق برداشت"
      onPress={() => navigate(ROUTE_NAMES.signature, { accountNumber })}
    />
  ) : (
    <HotBar
      {...bar}
      title="عدم تطابق شماره همراه با کد ملی"
      description="کاربر گرامی به دلیل عدم تطابق شماره همراه با کد ملی شما امکان فعال کردن حق برداشت وجود ندارد."
      subTitle="تغییر شماره همراه"
    />
  );
};
