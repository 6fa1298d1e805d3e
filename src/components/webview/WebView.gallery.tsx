/*
 * Gallery examples of `WebView`, with the last message from the page written under it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { WebView } from './WebView';

const Page = ({ uri }: { uri: string }) => {
  const [message, setMessage] = useState('');
  return (
    <View style={{ height: 300, backgroundColor: Colors.light }}>
      <WebView uri={uri} onMessage={setMessage} />
      <CustomText role="status" textMessage={message} />
    </View>
  );
};

export const states = {
  // The other state's address isn't http or https, so it shows `PageProblem` instead of a page.
  page: () => <Page uri="/api/contents/page/about" />,
  'no web page': () => <Page uri="javascript:alert(1)" />,
};
