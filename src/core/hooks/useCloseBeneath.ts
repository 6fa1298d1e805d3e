import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Removes the screens with these names from the navigation stack, so that Back never leads to a form that was already
 * sent.
 */
export function useCloseBeneath(names: readonly string[]) {
  const navigation = useNavigation();
  const ownKey = useRoute().key;
  useEffect(() => {
    const state = navigation.getState();
    if (!state) return;
    const routes = state.routes.filter(({ key, name }) => key === ownKey || !names.includes(name));
    if (routes.length < state.routes.length) {
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    }
  }, [navigation, ownKey, names]);
}
