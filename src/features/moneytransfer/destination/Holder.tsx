import { useCallback } from 'react';
import { ErrorWidgetContainer } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { UserApi } from '@/core/net/UserApi';
import type { Contact } from '@/core/types/contact';
import { isKnownNumber } from '../account';
import { Hint } from '../parts/Hint';
import { UserInfoSkeleton, UserInfoTemplate } from '../parts/UserInfoTemplate';

interface Props {
  number: string;
  select: (holder: Contact) => void;
}

/** Looks up who holds a number. */
export const Holder = ({ number, select }: Props) => {
  const lookUp = useCallback(async () => (await UserApi.getUserInfo(number)).data, [number]);
  const { data: userInfo, loading, reload } = useLoad(lookUp);

  if (loading) return <UserInfoSkeleton />;
  if (!userInfo || !isKnownNumber(userInfo.number))
    return <ErrorWidgetContainer missing="نام صاحب این شماره" getData={() => void reload()} />;
  return (
    <>
      <UserInfoTemplate userInfo={userInfo} goToSourceScreen={select} />
      <Hint text="برای ادامه مقصد را انتخاب کنید." />
    </>
  );
};
