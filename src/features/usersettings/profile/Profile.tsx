/*
 * Changes or removes the customer's avatar. A press in ProfileTemplate opens an action sheet,
 * whose entries lead either through choose, which picks a picture and hands it to uploadAvatar, or
 * to deleteProfile. Both requests go through changeUser and write the new avatarId to the store,
 * from which this screen and the template read it.
 */
import { useState } from 'react';
import { ActionSheet, usePicturePicker } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { reportUnlessTold } from '@/core/net/errors';
import { formOf } from '@/core/net/request';
import { UserApi } from '@/core/net/UserApi';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { getUserInfo } from '@/core/statestore/user/actions';
import { changeUser } from '@/core/statestore/user/changeUser';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import { files } from '@/platform/files';
import type { Picture, PickOptions } from '@/platform/picturepicker/types';
import { ProfileTemplate } from './ProfileTemplate';

const TITLE = 'ویرایش عکس';
const crop = { title: TITLE, shape: 'square' } as const;

export const Profile = () => {
  const dispatch = useAppDispatch();
  const avatarId = useAppSelector((state) => state.user.avatarId);
  const { pick } = usePicturePicker({ quietCamera: true });
  const [choices, setChoices] = useState<{ show(): void }>();

  const [uploadAvatar, isUploading] = useLockedRequest(async ({ path, mime }: Picture) => {
    const file = await files.forForm({ uri: path, type: mime, name: 'ProfileImage' });
    const change = UserApi.changeAvatar(formOf({ file }));
    // This avatarId is the one known before the upload, so a different value in the record means
    // that the picture was replaced.
    const answer = await dispatch(changeUser(change, (user) => user.avatarId !== avatarId));
    if (answer) dispatch(getUserInfo({ avatarId: answer.data.avatarId }));
  });

  const [deleteProfile, isDeleting] = useLockedRequest(async () => {
    if (!(await dispatch(changeUser(UserApi.deleteAvatar(), (user) => !user.avatarId)))) return;
    // The avatar disappears at once and stays away even if the reload below fails, since that
    // error is only reported.
    dispatch(getUserInfo({ avatarId: null }));
    await dispatch(reloadUser()).catch(reportUnlessTold);
  });

  const choose = async (options: PickOptions) => {
    const [picture] = await pick(options);
    if (!picture) return;
    await uploadAvatar(picture);
    // Only after the upload has been awaited, because it reads the picture from this path.
    files.discard(picture.path);
  };
  const selectImage = () => choose({ from: 'library', crop });
  const takePhoto = () => choose({ from: 'camera', side: 'front', crop });

  const hasAvatar = Boolean(avatarId);
  // The positions must match functions and the button indices. With an avatar there are four
  // entries: delete is 2 and cancel is 3. Without one there are three, so cancel moves to 2, where
  // functions holds undefined.
  const options = ['انتخاب از گالری', 'گرفتن عکس با دوربین', ...(hasAvatar ? ['حذف'] : []), 'انصراف'];
  return (
    <>
      <ProfileTemplate isLoading={isUploading || isDeleting} openActionSheet={() => choices?.show()} />
      <ActionSheet
        getRef={setChoices}
        title={TITLE}
        options={options}
        functions={[selectImage, takePhoto, hasAvatar ? deleteProfile : undefined]}
        destructiveButtonIndex={hasAvatar ? 2 : undefined}
        cancelButtonIndex={options.length - 1}
      />
    </>
  );
};
