import type { UserRecord } from '../../types/user';
import type { Thunk } from '../newStore';
import { getFileToken, getUserInfo, getUserPermissions } from './actions';

/**
 * Stores what the bank knows of the signed-in customer. The file token comes only with a sign-in, and stays until the
 * next.
 */
export const initUserData =
  (user: UserRecord, fileToken?: string | null): Thunk =>
  (dispatch) => {
    if (fileToken) dispatch(getFileToken(fileToken));
    dispatch(getUserPermissions(user.permissions ?? []));
    dispatch(
      // Fields that the record lacks are listed too, so that their old values are cleared.
      getUserInfo({
        avatarId: user.avatarId,
        birthdate: user.birthdate,
        formattedBirthdate: user.formattedBirthdate,
        cif: user.cif,
        firstName: user.firstName,
        foreignId: user.foreignId,
        id: user.id,
        isPhoneNumbersSimilar: user.isPhoneNumbersSimilar,
        lastName: user.lastName,
        nationalCode: user.nationalCode,
        permissions: user.permissions,
        phoneNumber: user.phoneNumber,
        digitalRialWallet: user.digitalRialWallet,
        referralCodeObj: user.referralDTO,
        isInDoubt: undefined,
      }),
    );
  };
