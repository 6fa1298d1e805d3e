import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Checkbox } from '@/components/checkbox/Checkbox';
import { CommonInput } from '@/components/input/CommonInput';
import type { SheetHandle } from '@/components/sheet/types';
import { CustomText } from '@/components/text/CustomText';
import { SPACE_AROUND } from '@/theme/sizes';
import { MarriedStateTemplate } from './MarriedStateTemplate';
import { ModalBase } from './ModalBase';
import type { Draft, ModalData } from './modalData';

interface Period {
  id: number;
  title: string;
}

const PostalCode = ({ onPress }: { onPress: (draft: Draft<string>) => void }) => {
  const [value, setValue] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);
  const change = (text: string) => {
    setValue(text);
    setIsInvalid(false);
    register(text);
  };
  const register = (text: string) => {
    const validateField = () => {
      setIsInvalid(text.length !== 10);
      return text.length === 10;
    };
    onPress({ value: text, validateField });
  };
  // eslint-disable-next-line react-hooks/exhaustive-deps -- once when it is first shown
  useEffect(() => register(value), []);
  return (
    <CommonInput
      label="کد پستی"
      value={value}
      onChangeText={change}
      keyboardType="number-pad"
      showErrorMessage={isInvalid}
      validation={{ message: 'کد پستی ۱۰ رقم است.' }}
      style={{ padding: SPACE_AROUND.medium }}
    />
  );
};
const Silent = () => <CustomText textMessage="بدون نشانی" style={{ padding: SPACE_AROUND.medium }} />;

const fields: Record<string, ModalData<Period | string, undefined>> = {
  'تاریخ شروع': { type: 'DATE', data: '1404/09/12', minimumDate: '1404-9-5' },
  'دوره پرداخت': {
    type: 'SELECTIVE',
    subtitle: 'هر چند وقت یک بار پرداخت شود؟',
    data: [
      { id: 1, title: 'هفتگی' },
      { id: 2, title: 'ماهانه' },
    ],
  },
  'کد پستی': { type: 'CUSTOM', CustomTemplate: PostalCode },
  نشانی: { type: 'CUSTOM', CustomTemplate: Silent },
};

const textOf = (value: Period | string | undefined) => (typeof value === 'object' ? value.title : (value ?? 'هیچ'));

export const states = {
  form: function Form() {
    const [sheet, setSheet] = useState<SheetHandle>();
    const [modalData, setModalData] = useState<ModalData<Period | string, undefined>>({});
    const [told, tell] = useState<string[]>([]);
    const note = (text: string) =>
      tell((before) => [...before, `${modalData.inputName}: ${text}، ${sheet?.isOpen() ? 'باز' : 'بسته'}`]);
    return (
      <View style={{ gap: SPACE_AROUND.medium }}>
        {Object.entries(fields).map(([inputName, field]) => (
          <Button
            key={inputName}
            buttonLabel={inputName}
            onSubmit={() => {
              setModalData({ ...field, inputName, title: inputName });
              sheet?.present();
            }}
          />
        ))}
        {told.map((text, index) => (
          <CustomText key={index} role="status" textMessage={text} />
        ))}
        <ModalBase
          modalData={modalData}
          getModaRef={setSheet}
          onPress={(value) => note(textOf(value))}
          closeModal={() => note('انصراف')}
        />
      </View>
    );
  },
  tiles: () => (
    <Checkbox
      label="وضعیت تأهل"
      data={[{ name: 'مجرد', selected: true }, { name: 'متاهل' }]}
      CustomTemplate={MarriedStateTemplate}
      checkBoxesStyle={{ flexDirection: 'row', gap: SPACE_AROUND.small }}
    />
  ),
};
