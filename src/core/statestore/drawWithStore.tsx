import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { testStore } from './testStore';

/** For tests: renders an element with a store that holds these values, and returns the store too. */
export const drawWithStore = (element: ReactElement, values?: Parameters<typeof testStore>[0]) => {
  const store = testStore(values);
  return { store, ...render(element, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> }) };
};
