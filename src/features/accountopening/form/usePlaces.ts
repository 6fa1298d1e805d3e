import { useCallback } from 'react';
import type { Places } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import type { Id } from '@/core/types/common';
import { recordsIn } from '@/core/util/records';
import { CustomerDefinitionApi } from '../api';

const placesIn = ({ data }: { data: { id: Id; name?: string }[] }) =>
  recordsIn(data).map(({ id, name }) => ({ id, title: name }));

const loadProvinces = async () => placesIn(await CustomerDefinitionApi.getProvinces());

export function useProvinces(): Places {
  const { data: list = [], ...state } = useLoad(loadProvinces);
  return { ...state, list };
}

/** The list is empty while it loads: the cities of the previous province are never shown. */
export function useCities(provinceId: Id | undefined): Places {
  const { data, ...state } = useLoad(
    useCallback(async () => {
      const list = provinceId === undefined ? [] : placesIn(await CustomerDefinitionApi.getCities({ provinceId }));
      return { provinceId, list };
    }, [provinceId]),
  );
  return { ...state, list: data && data.provinceId === provinceId ? data.list : [] };
}
