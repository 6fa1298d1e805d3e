/*
 * Sample states of the controls in this folder, keyed by name in `states`, with each group drawn
 * on the same padded card. Controls whose value comes from the parent get it from local state, so
 * they react to a press. The rest get fixed properties and a handler that does nothing, or none.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { EditButton } from './EditButton';
import { UpdateTitle } from './UpdateTitle';
import { SliderInput } from './SliderInput';
import { ScoringBorder } from './ScoringBorder';
import { SelectColor } from './SelectColor';
import { SwitchButton } from './SwitchButton';
import { TextButton } from './TextButton';

const card = [Common.cardContainer, { paddingVertical: INNER_CARD_SPACE.large, gap: INNER_CARD_SPACE.large }];
const none = () => undefined;

/**
 * SwitchButton keeps no value of its own, so without this state a press would not move the thumb.
 * The third one is on and disabled, to show the faded look.
 */
const Switches = () => {
  const [isKept, setIsKept] = useState(true);
  const [isPaid, setIsPaid] = useState(false);
  return (
    <View style={card}>
      <SwitchButton isEnabled={isKept} setIsEnabled={setIsKept} description="این شماره را به منتخب اضافه کن." />
      <SwitchButton isEnabled={isPaid} setIsEnabled={setIsPaid} description="این قبض را بصورت خودکار پرداخت کن." />
      <SwitchButton isEnabled disabled setIsEnabled={none} description="همیشه روشن" />
    </View>
  );
};

/**
 * The first slider gets its value back through the state. The second has no getValue and a
 * constant value, yet still moves, because SliderInput holds its own copy. It starts a third of
 * the way along: (1 - 0.9) / (1.2 - 0.9).
 */
const Sizes = () => {
  const [size, setSize] = useState(0.25);
  return (
    <View style={card}>
      <SliderInput value={size} getValue={setSize} accessibilityLabel="اندازه" />
      <SliderInput minimumValue={0.9} maximumValue={1.2} step={0.1} value={1} accessibilityLabel="اندازه متن" />
    </View>
  );
};

export const states = {
  switches: Switches,
  sliders: Sizes,
  // TextButton shows its leading icon by default, so hasIcon={false} is needed for the trailing
  // icon alone and for no icon at all.
  links: () => (
    <View style={[card, { alignItems: 'flex-start' }]}>
      <TextButton label="بازگشت به فهرست" onPress={none} />
      <TextButton label="مشاهده همه" hasIcon={false} hasLeftIcon icon="ArrowLeft" onPress={none} />
      <TextButton label="قوانین و مقررات" hasIcon={false} onPress={none} />
      <EditButton isButton onPress={none} />
    </View>
  ),
  // The second dot starts marked, since currentColor is at index 1.
  colours: () => (
    <View style={card}>
      <SelectColor colors={['#00913e', '#2e78bd', '#f3af31', '#531dab', '#050505']} currentColor="#2e78bd" />
    </View>
  ),
  rename: () => (
    <View style={card}>
      <UpdateTitle
        title="تغییر نام سپرده"
        description="نامی بنویسید که سپرده را با آن بشناسید."
        label="نام سپرده"
        placeholder="نام"
        titleValue="پس‌انداز سفر"
      />
    </View>
  ),
  // Levels are compared as text, so 1 and "3" both mark a band; without a level none is marked.
  score: () => (
    <View style={card}>
      <ScoringBorder level={1} />
      <ScoringBorder level="3" />
      <ScoringBorder />
    </View>
  ),
};
