import { useNavigation, useRoute, type NavigationProp, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useChange } from '@/core/hooks/useChange';
import { useAppSelector } from '@/core/statestore/store';
import type { Contact } from '@/core/types/contact';
import type { SourceRecord } from '../account';

type Params = { Transfer: { destination?: Contact } | undefined };

/** The source and the destination of the transfer. Other screens can set either. Leaving the tab clears both. */
export function useChoice() {
  const navigation = useNavigation<NavigationProp<Params, 'Transfer'>>();
  const preset = useAppSelector((state) => state.transfer.transferFrom);
  const handedIn = useRoute<RouteProp<Params, 'Transfer'>>().params?.destination;
  const [source, setSource] = useState<SourceRecord | null>(preset);
  const [destination, setDestination] = useState(handedIn ?? null);

  useChange(preset, setSource);
  useChange(handedIn, (contact) => contact && setDestination(contact));

  // If the destination stayed in the route's parameters, it could return when the tab is opened later.
  useEffect(() => {
    if (handedIn) navigation.setParams({ destination: undefined });
  }, [handedIn, navigation]);

  useEffect(
    () =>
      navigation.addListener('blur', () => {
        setSource(null);
        setDestination(null);
      }),
    [navigation],
  );

  return { source, setSource, destination, setDestination };
}
