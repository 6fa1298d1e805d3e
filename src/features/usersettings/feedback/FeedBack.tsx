/*
 * Shows a form with one text field and sends its text through `ContentApi`. The route params may
 * replace the title and add a description, while the text itself is held only in this component's
 * state.
 */
import { useState } from 'react';
import { CommonInput, FormContainer, Layouts } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { ContentApi } from '@/core/net/ContentApi';
import { showToast } from '@/core/toast';
import { Colors } from '@/theme/colors';

export const FeedBack = ({ route: { params }, navigation }: ScreenProps<'feedback'>) => {
  const [body, setBody] = useState('');

  // If the request fails, nothing after the `await` runs, so the screen stays open and the text is
  // still there for another attempt.
  const [send, loading] = useLockedRequest(async () => {
    await ContentApi.getFeedback({ body });
    // The customer may have left while the request was running, and going back then would close a
    // different page. The message is shown in both cases.
    if (navigation.isFocused()) goBack();
    showToast('موفقیت آمیز', 'نظر شما با موفقیت ثبت شد.', 'info');
  });

  return (
    <Layouts.ServicesLayout
      title={params?.title || 'نظر شما'}
      backgroundColor={Colors.background}
      hasButton
      final
      buttonLabel="ثبت نظر"
      onSubmit={send}
      loading={loading}
    >
      <FormContainer description={params?.body}>
        <CommonInput
          label="ثبت بازخورد و پیشنهاد"
          placeholder="نظرات و پیشنهادات خود را با ما درمیان بگذارید."
          multiline
          numberOfLines={10}
          height={200}
          hasIcon={false}
          returnKeyType="default"
          value={body}
          onChangeText={setBody}
          hasClose
        />
      </FormContainer>
    </Layouts.ServicesLayout>
  );
};
