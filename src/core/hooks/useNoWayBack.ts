import { useFocusEffect } from '@react-navigation/native';
import { back } from '@/platform/back';

const ignoreBack = () => back.listen(() => true);

/** For a receipt: under it lies the filled form, from which the same payment would be made again. */
export const useNoWayBack = () => useFocusEffect(ignoreBack);
