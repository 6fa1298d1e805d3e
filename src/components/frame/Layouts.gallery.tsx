import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button } from '@/components/button/Button';
import { FormContainer } from '@/components/cardbox/FormContainer';
import { CommonInput } from '@/components/input/CommonInput';
import { CustomText } from '@/components/text/CustomText';
import { NO_LINKS } from '@/core/navigation/noLinks';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { Layouts } from './Layouts';

const nothing = () => undefined;
const { ScreenLayout, ServicesLayout, SimpleLayout } = Layouts;

interface Pages extends Record<string, undefined> {
  cards: undefined;
  card: undefined;
}
const Stack = createNativeStackNavigator<Pages>();

const cards = ['سپرده‌ها', 'کارت‌ها', 'تراکنش‌ها', 'باشگاه', 'هدیه‌ها', 'تسهیلات', 'قبض‌ها', 'چک‌ها'];

const Cards = ({ navigation }: NativeStackScreenProps<Pages, 'cards'>) => (
  <ScreenLayout onRefresh={nothing}>
    {cards.map((title) => (
      <FormContainer key={title} title={title} style={{ height: 120, marginBottom: SPACE_AROUND.medium }} />
    ))}
    <Button buttonLabel="یک کارت" onSubmit={() => navigation.navigate('card')} />
  </ScreenLayout>
);

const Card = ({ navigation }: NativeStackScreenProps<Pages, 'card'>) => (
  <Button buttonLabel="برگشت" onSubmit={() => navigation.goBack()} />
);

const Feedback = () => {
  const [text, setText] = useState('');
  return (
    <ServicesLayout
      title="بازخورد"
      backgroundColor={Colors.background}
      hasButton
      buttonLabel="ثبت نظر"
      onSubmit={nothing}
    >
      <FormContainer description="هر چه می‌نویسید به دست سازندگان تاورو می‌رسد.">
        <CommonInput
          label="ثبت بازخورد و پیشنهاد"
          placeholder="نظرات و پیشنهادات"
          multiline
          value={text}
          onChangeText={setText}
        />
      </FormContainer>
    </ServicesLayout>
  );
};

export const states = {
  screen: () => (
    <NavigationContainer direction="rtl" linking={NO_LINKS}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="cards" component={Cards} />
        <Stack.Screen name="card" component={Card} />
      </Stack.Navigator>
    </NavigationContainer>
  ),
  services: Feedback,
  simple: () => (
    <SimpleLayout save="ذخیره" onSave={nothing} back="بازگشت" backColor={Colors.primary}>
      {cards.map((title) => (
        <CustomText key={title} textMessage={title} style={{ padding: SPACE_AROUND.medium }} />
      ))}
    </SimpleLayout>
  ),
};
