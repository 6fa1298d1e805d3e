import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { Suspense, type ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/SheetHost';
import { ToastHost } from '@/components/toast/ToastHost';
import { store } from '@/core/statestore/store';
import { Measures } from '@/shell/Measures';
import { faultsOf } from './faults';
import { settle } from './settle';

/**
 * Renders a state as the gallery does, presses its first button in case that opens a sheet or dialog, and returns the
 * faults.
 */
export const drawState = (State: ComponentType) =>
  faultsOf(async () => {
    await renderAsync(
      <Provider store={store}>
        <SafeAreaProvider>
          <Measures />
          <SheetHost>
            <Suspense>
              <State />
            </Suspense>
          </SheetHost>
          <ToastHost />
        </SafeAreaProvider>
      </Provider>,
    );
    await settle();
    const [button] = screen.queryAllByRole('button');
    if (button) {
      await act(async () => fireEvent.press(button));
      await settle();
    }
    await screen.unmountAsync();
  });
