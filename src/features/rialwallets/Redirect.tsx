import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** A route that a notification names comes without parameters: the list to choose from takes its place. */
export const Redirect = ({ to }: { to: 'digitalWalletList' | 'terminals' }) => {
  const navigation = useNavigation();
  useEffect(() => navigation.dispatch(StackActions.replace(to)), [navigation, to]);
  return null;
};
