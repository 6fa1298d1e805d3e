import { useEffect, useReducer } from 'react';
import type { OnPhoto } from '@/components';
import { endSession } from '@/core/endSession';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { reportUnlessTold, serverError } from '@/core/net/errors';
import { formOf } from '@/core/net/request';
import { HttpError } from '@/core/net/transport';
import { UserApi } from '@/core/net/UserApi';
import { mergeSignIn, removeSignIn } from '@/core/storage/signIn';
import { showToast } from '@/core/toast';
import { persianNumberToEnglish } from '@/core/util/digits';
import { useLoad } from '@/core/hooks/useLoad';
import { useLocked } from '@/core/hooks/useLocked';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { AuthApi } from '../api';
import { isText, readable } from '../readable';
import type { PasswordStepParams } from '../types';
import { forgetBranchRequest } from './branch';
import { checkOf, may, moved, refused } from './check';
import { customerOf } from './customer';

const loadUser = async () => (await readable(UserApi.getWhoAmI(), (user) => Array.isArray(user?.permissions))).data;

const failureOf = (error: unknown) => ({
  status: error instanceof HttpError ? error.response?.status : undefined,
  message: serverError(error)?.message,
});

/** The state of the identity check, and the functions that change it. */
export function useIdentityCheck(params: PasswordStepParams) {
  const [check, tell] = useReducer(moved, params, checkOf);
  const user = useLoad(loadUser);
  const customer = customerOf(user.data);
  const { nationalCodeSerial = '', birthDay = customer.birthDate } = check;

  const { video } = check;
  useEffect(() => (video ? () => files.discard(video.uri) : undefined), [video]);

  const pass = async () => {
    await mergeSignIn({ authenticationRequired: false, fastAuthenticationRequired: false });
    await forgetBranchRequest();
    tell({ move: 'pass' });
  };

  const compare = useLocked(async () => {
    // The customer may have gone back while the form was being validated.
    if (!may(check, 'submit')) return;
    tell({ move: 'submit' });
    try {
      const form = formOf({
        video,
        ...(customer.needsCardData && { serialNumber: nationalCodeSerial, birthDate: birthDay }),
        deviceUniqueId: await device.uniqueId(),
        speechText: customer.speech,
      });
      const { data } = await AuthApi.compareLiveVideo(form);
      if (data.accepted) await pass();
      else tell(refused(data, params));
    } catch (error) {
      tell({ move: 'fail', failure: failureOf(error) });
    }
  });

  const readCard: OnPhoto = async (form, photo) => {
    const answer = await AuthApi.getOcrCardBackInfo(form).catch(reportUnlessTold);
    files.discard(photo.uri);
    if (isText(answer?.data?.serial))
      tell({ move: 'read', nationalCodeSerial: persianNumberToEnglish(answer.data.serial) });
    else if (answer) showToast('خطا در اطلاعات', 'سریال کارت در عکس خوانده نشد. لطفا دوباره عکس بگیرید.');
  };

  const cancel = async () => {
    // Removed first, since the splash screen reads the stored sign-in as soon as it opens.
    await removeSignIn();
    endSession(ROUTE_NAMES.splash);
  };

  return {
    check,
    tell,
    customer,
    cardData: { nationalCodeSerial, birthDay },
    loading: user.loading,
    loadAgain: user.failed ? user.reload : undefined,
    pass,
    compare,
    readCard,
    cancel,
  };
}

export type Identity = ReturnType<typeof useIdentityCheck>;
