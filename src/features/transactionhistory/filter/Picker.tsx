/*
 * Chooses the contents of a sheet by the field's type and, for the remaining fields, by its key: a
 * calendar, a list of options, tags, or else accounts. Whatever was chosen is turned into a
 * `FilterValue` before `onPick` gets it: a time for a day, a list of names for tags, a number for
 * an account. Tags and accounts come from the store and are wrapped in `Offered`, which requests
 * them again when it mounts.
 */
import { useCallback, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Calender, DataList, EmptyScreen, ErrorWidgetContainer, Loading } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { callDestinationContacts } from '@/core/statestore/contacts/callDestinationContacts';
import type { Thunk } from '@/core/statestore/newStore';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { fetchSuggestedTagApi } from '@/core/statestore/tags/fetchSuggestedTagApi';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { jalaliDay } from '../statement/days';
import { FILTER_TYPE, shownText, startOfJalaliDay, type FilterField, type FilterValue } from './fields';
import { SourceAndDestinations } from './SourceAndDestinations';
import { TagsFilter } from './TagsFilter';

interface Props {
  field: FilterField;
  onPick: (value: FilterValue) => void;
}

interface ListProps {
  fetch: () => Thunk<Promise<void>>;
  /**
   * Tells whether the store has no rows to offer, whatever the state of the request.
   */
  isEmpty: boolean;
  children: ReactNode;
}

/**
 * Home has loaded these lists, but that may have failed or be long ago. So they load again, and the known rows can be
 * chosen meanwhile.
 */
const Offered = ({ fetch, isEmpty, children }: ListProps) => {
  const dispatch = useAppDispatch();
  // `useCallback` gives `useLoad` the same function on each render while `fetch` is unchanged.
  // Pass a stable `fetch`, not one that is created during rendering.
  const { loading, failed, reload } = useLoad(useCallback(() => dispatch(fetch()), [dispatch, fetch]));
  // Comes before the checks of the request, so known rows stay on screen while it runs and also if
  // it fails.
  if (!isEmpty) return children;
  if (loading) return <Loading />;
  if (failed) return <ErrorWidgetContainer missing="فهرست" getData={reload} style={Common.noShadow} />;
  return <EmptyScreen message="موردی برای انتخاب وجود ندارد." />;
};

/** The contents of a field's sheet. */
export const Picker = ({ field, onPick }: Props): ReactNode => {
  const tags = useAppSelector((state) => state.tags.tags);
  // The store holds two lists of accounts, and only "accountNumber" reads `myDestinationContacts`.
  // The hooks run for every type of field, because React needs them in the same order on each
  // render and the returns below differ.
  const groups = useAppSelector(({ contacts }) =>
    field.key === 'accountNumber' ? contacts.myDestinationContacts : contacts.destinationContacts,
  );
  // Computed once per mount, so the last day that the calendar offers doesn't change while it is
  // open.
  const [today] = useState(() => jalaliDay(Date.now()));

  if (field.type === FILTER_TYPE.DATE) {
    return (
      <Calender
        selectedDate={shownText(field, field.value)}
        maximumDate={today}
        backgroundColor={Colors.light}
        onDateSelect={(day) => onPick(startOfJalaliDay(day))}
      />
    );
  }
  if (field.type === FILTER_TYPE.SELECTIVE) {
    return <DataList data={field.options} onPress={({ value }) => onPick(value)} style={styles.spaced} />;
  }
  // The filter keeps only the names of the tags, not the records, so a choice of two tags becomes
  // a list of two strings.
  if (field.key === 'tagNames') {
    return (
      <Offered fetch={fetchSuggestedTagApi} isEmpty={!tags.length}>
        <TagsFilter tags={tags} onPress={(chosen) => onPick(chosen.map(({ name }) => name))} />
      </Offered>
    );
  }
  // The container style applies only while there are no groups, when a loading, error or empty
  // message takes the place of the list.
  return (
    <View style={[!groups.length && Common.contentContainer, styles.whole]}>
      <Offered fetch={callDestinationContacts} isEmpty={!groups.length}>
        <SourceAndDestinations contacts={groups} onPress={({ number }) => onPick(number)} />
      </Offered>
    </View>
  );
};

const styles = StyleSheet.create({
  spaced: { margin: SPACE_AROUND.medium },
  whole: { flex: 1 },
});
