/*
 * Gallery examples of `WebViewComponent`, with the last message from the page written under it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { WebViewComponent } from './WebViewComponent';

const Page = ({ uri }: { uri: string }) => {
  const [message, setMessage] = useState('');
  return (
    <View style={{ height: 300, backgroundColor: Colors.light }}>
      <WebViewComponent uri={uri} onMessage={setMessage} />
      <CustomText role="status" textMessage={message} />
    </View>
  );
};

export const states = {
  // A relative address works on the web, where it is resolved against the current page; elsewhere
  // it gives `PageProblem`.
  page: () => <Page uri="/api/contents/page/about" />,
  'no web page': () => <Page uri="javascript:alert(1)" />,
};
