import { useCallback } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ErrorWidgetContainer } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { quietly } from '@/core/net/quietly';
import { useAppDispatch } from '@/core/statestore/store';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';

const TITLE = 'اطلاعات حساب کاربری';

/**
 * Shown in place of the customer's data if it isn't known whether the bank has saved a change (see `changeUser`). Loads
 * them again.
 */
export const RecordInDoubt = () => {
  const dispatch = useAppDispatch();
  const { loading, reload } = useLoad(useCallback(() => quietly(() => dispatch(reloadUser())), [dispatch]));
  if (!loading) return <ErrorWidgetContainer missing={TITLE} getData={reload} />;
  return (
    <View role="progressbar" aria-label={TITLE} style={[Common.cardContainer, styles.card]}>
      <ActivityIndicator aria-hidden color={Colors.primary} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { minHeight: 160, justifyContent: 'center' },
});
