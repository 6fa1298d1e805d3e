import { Colors } from '@/theme/colors';
import StaticPage from './StaticPage';
import WebViewScreen from './WebViewScreen';

const page = (params: Parameters<typeof WebViewScreen>[0]['route']['params']) => () => (
  <WebViewScreen route={{ key: 'page', name: 'webView', params: { uri: '/api/contents/page/about', ...params } }} />
);

export const states = {
  page: page({ title: 'شرایط حساب' }),
  green: page({ backgroundColor: Colors.secondary }),
  'without a bar': page({ hasHeader: false }),
  text: () => <StaticPage route={{ key: 'text', name: 'staticPage', params: { title: 'about' } }} />,
  'no text': () => <StaticPage route={{ key: 'text', name: 'staticPage', params: { title: 'none' } }} />,
};
