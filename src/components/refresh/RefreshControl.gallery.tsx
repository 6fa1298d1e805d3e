import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { RefreshControl } from './RefreshControl';

const Page = ({ loading = false }: { loading?: boolean }) => {
  const [refreshing, setRefreshing] = useState(loading);
  const [times, setTimes] = useState(0);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setRefreshing(false);
      setTimes((before) => before + 1);
    }, 600);
  };
  return (
    <ScrollView
      style={{ height: 480, flexGrow: 1 }}
      contentContainerStyle={{ padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium }}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    >
      <CustomText textMessage={`${times} بار به‌روز شد`} />
      {Array.from({ length: 12 }, (_, card) => (
        <View key={card} style={[Common.cardContainer, { height: 88 }]} />
      ))}
    </ScrollView>
  );
};

export const states = {
  page: () => <Page />,
  refreshing: () => <Page loading />,
};
