/*
 * Shows the consents, a text with marked words and the category filter in their typical states.
 * The consents are controlled, so small components around them keep the ticks; `FilterMenu` keeps
 * its own choice.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TextWithHighLight } from '@/components/text/TextWithHighLight';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { VazirFont } from '@/theme/fonts';
import { Commitment } from './Commitment';
import { ConsentCommitment } from './ConsentCommitment';
import { FilterMenu } from './FilterMenu';

const card = [Common.cardContainer, { paddingVertical: 16 }];

/**
 * Starts ticked, to show the box with its tick. Without `setRules` a press would change nothing on
 * the screen.
 */
const Rules = () => {
  const [rules, setRules] = useState(true);
  return (
    <View style={card}>
      <Commitment
        text="شرایط و ضوابط را خوانده‌ام و می‌پذیرم."
        selected={rules}
        showToggleButton={({ selected }) => setRules(selected)}
      />
    </View>
  );
};

/**
 * The first consent has no `text` and so shows the fund's sentence with its two links; the second
 * shows its own sentence, which can be pressed to tick the box.
 */
const Consents = () => {
  const [fund, setFund] = useState(false);
  const [wallet, setWallet] = useState(false);
  return (
    <View style={card}>
      <ConsentCommitment
        urls={{ baseConsentUrl: 'https://bank.example/articles', prospectConsentUrl: 'https://bank.example/prospect' }}
        backgroundColor={Colors.shadow}
        selected={fund}
        showToggleButton={({ selected }) => setFund(selected)}
      />
      <ConsentCommitment
        text="شرایط و ضوابط را خوانده‌ام و با ساخت کیف پول موافقت می‌کنم."
        backgroundColor={Colors.background}
        selected={wallet}
        showToggleButton={({ selected }) => setWallet(selected)}
      />
    </View>
  );
};

/**
 * With `xmlSvg` the menu takes `icon` as markup like this instead of an icon's name.
 */
const STAR =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" stroke="#000" stroke-width="1.6"><path d="M12 3l3 6 6 1-4.5 4 1 6-5.5-3-5.5 3 1-6L3 10l6-1z"/></svg>';

/**
 * The list stands outside the components so that it stays the same array: `FilterMenu` forgets the
 * customer's choice when it gets a new one.
 */
const categories = [
  { id: 1, value: 'ALL', title: 'همه', icon: 'All', selected: true },
  { id: 2, value: 'BIRTHDAY', title: 'تولد', icon: 'Birthday' },
  { id: 3, value: 'BABY', title: 'نوزاد', icon: 'Baby' },
  { id: 4, value: 'GIFT', title: 'هدیه نوروزی', icon: 'Gift', disabled: true },
  { id: 5, value: 'CARD', title: 'سپاس', icon: 'Card' },
];

export const states = {
  rules: Rules,
  consents: Consents,
  'marked text': () => (
    <TextWithHighLight
      text="با ادامه، ? و ? را می‌پذیرید."
      textHighLights={[{ text: 'قوانین', onPress: () => undefined }, { text: 'حریم خصوصی' }]}
      boldStyle={{ fontFamily: VazirFont.bold }}
    />
  ),
  categories: () => <FilterMenu data={categories} />,
  'drawings of the bank': () => (
    <FilterMenu xmlSvg data={categories.slice(0, 3).map((category) => ({ ...category, icon: STAR }))} />
  ),
};
