import { useFocusEffect } from '@react-navigation/native';
import { back } from '@/platform/back';

const ignoreBack = () => back.listen(() => true);

/** For a receipt: Back would lead to the filled form, from which the same payment could be made again. */
export const useNoWayBack = () => useFocusEffect(ignoreBack);
