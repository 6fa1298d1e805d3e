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

export function useCities(provinceId: Id | undefined): Places {
  const { data: list = [], ...state } = useLoad(
    useCallback(
      async () => (provinceId === undefined ? [] : placesIn(await CustomerDefinitionApi.getCities({ provinceId }))),
      [provinceId],
    ),
  );
  return { ...state, list };
}
