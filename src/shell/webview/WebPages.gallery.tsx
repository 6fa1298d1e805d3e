import { useEffect } from 'react';
import { showToast } from '@/core/toast';
import { links } from '@/platform/links';
import { Colors } from '@/theme/colors';
import StaticPage from './StaticPage';
import WebViewScreen from './WebViewScreen';

const page = (params: Parameters<typeof WebViewScreen>[0]['route']['params']) => () => (
  <WebViewScreen route={{ key: 'page', name: 'webView', params: { uri: '/api/contents/page/about', ...params } }} />
);

/** Shows the links that come back to the app as toasts. */
const About = () => {
  useEffect(() => links.listen((link) => showToast(link, undefined, 'info')), []);
  return <StaticPage route={{ key: 'text', name: 'staticPage', params: { title: 'about' } }} />;
};

export const states = {
  page: page({ title: 'شرایط حساب' }),
  green: page({ backgroundColor: Colors.secondary }),
  'without a bar': page({ hasHeader: false }),
  text: About,
  'no text': () => <StaticPage route={{ key: 'text', name: 'staticPage', params: { title: 'none' } }} />,
};
