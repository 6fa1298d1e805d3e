import type { UserRecord } from '../../types/user';
import type { Thunk } from '../store';
import { getFileToken, getUserInfo, getUserPermissions } from './actions';

/** The signed-in customer, as the bank knows them now. The file token comes with a sign-in and stays until the next. */
export const initUserData = (user: UserRecord, fileToken?: string | null): Thunk => {
  const { avatarId, birthdate, formattedBirthdate, cif, firstName, foreignId, id } = user;
  const { isPhoneNumbersSimilar, lastName, nationalCode, permissions, phoneNumber, digitalRialWallet } = user;
  const info = {
    ...{ avatarId, birthdate, formattedBirthdate, cif, firstName, foreignId, id },
    ...{ isPhoneNumbersSimilar, lastName, nationalCode, permissions, phoneNumber, digitalRialWallet },
    referralCodeObj: user.referralDTO,
  };
  return (dispatch) => {
    if (fileToken) dispatch(getFileToken(fileToken));
    dispatch(getUserPermissions(permissions ?? []));
    dispatch(getUserInfo(info));
  };
};
