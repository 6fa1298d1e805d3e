import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { FlatList, FlatListHeader } from '@/components/list';
import { CustomText } from '@/components/text/CustomText';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { AnimatedSearchBar } from './AnimatedSearchBar';

interface Message {
  id: number;
  title: string;
}

const TITLES = ['برداشت از حساب', 'واریز حقوق', 'قسط وام', 'رمز پویا', 'به‌روزرسانی برنامه'];

const page = (number: number): Message[] =>
  Array.from({ length: 20 }, (_, row) => ({ id: (number - 1) * 20 + row, title: TITLES[row % TITLES.length] ?? '' }));

const Inbox = () => {
  const [messages, setMessages] = useState(() => page(1));
  const [text, setText] = useState('');
  const [refreshing, setRefreshing] = useState(false);
  const load = useCallback(async () => {
    await new Promise<void>((done) => setTimeout(done, 200));
    setMessages((before) => [...before, ...page(before.length / 20 + 1)]);
  }, []);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setMessages(page(1));
      setRefreshing(false);
    }, 400);
  };
  const found = messages.filter(({ title }) => title.includes(text));
  return (
    <AnimatedSearchBar search={text} onSearch={setText} refreshing={refreshing} onRefresh={refresh}>
      <FlatList.SectionList
        data={found.length ? [{ title: `${found.length} پیغام`, data: found }] : []}
        renderItem={({ item }) => (
          <FlatList.ListItem
            title={`${item.title} ${item.id}`}
            description="دوراوی"
            leftDescription="ساعت 14:32"
            icon="BoldBell"
            iconSize={15}
          />
        )}
        renderSectionHeader={({ section }) => <FlatListHeader isSectionList title={section.title} />}
        ListEmptyComponent={
          <CustomText
            textMessage="پیامی جهت نمایش وجود ندارد."
            style={{ padding: SPACE_AROUND.large, alignItems: 'center' }}
          />
        }
        left={43}
        customkey="id-title"
        onEndReached={text ? undefined : load}
      />
    </AnimatedSearchBar>
  );
};

export const states = {
  inbox: () => (
    <View style={{ height: 420, flexGrow: 1 }}>
      <Inbox />
    </View>
  ),
  page: () => (
    <View style={{ height: 300, flexGrow: 1 }}>
      <AnimatedSearchBar search="" onSearch={() => undefined}>
        <View
          style={[
            Common.cardContainer,
            { height: 900, marginHorizontal: SPACE_AROUND.medium, marginTop: SPACE_AROUND.medium },
          ]}
        />
      </AnimatedSearchBar>
    </View>
  ),
};
