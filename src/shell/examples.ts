import type { Examples } from '@/core/navigation/screenExamples';

export const examples: Examples = {
  TabScreens: [undefined],
  auth: [{}],
  staticPage: [{ title: 'rules' }],
  webView: [
    { uri: 'https://bank.example/club' },
    { uri: 'https://bank.example/club', title: 'باشگاه', hasHeader: true },
  ],
  Splash: [undefined],
};
