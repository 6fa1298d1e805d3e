import { useState } from 'react';
import { reportUnlessTold } from '@/core/net/errors';
import type { Id } from '@/core/types/common';
import { BpmsApi } from '../api';

/** `uri` holds the picture itself. Without it and without `loading`, the request has failed. */
export interface ContractFile {
  loading?: boolean;
  uri?: string;
}

/** Fetches each of a loan's contracts when it is first wanted, and keeps it in memory only. */
export function useContractFiles(loanId: string) {
  const [contents, setContents] = useState<ReadonlyMap<Id, ContractFile>>(new Map());

  const fetchFile = async (fileId: Id) => {
    const known = contents.get(fileId);
    if (known?.loading || known?.uri) return;
    const keep = (file: ContractFile) => setContents((before) => new Map(before).set(fileId, file));
    keep({ loading: true });
    const answer = await BpmsApi.getFileCustomerFacilityContract({ fileId, loanId }).catch(reportUnlessTold);
    const base64 = answer?.data?.file;
    keep(base64 ? { uri: `data:image/png;base64,${base64}` } : {});
  };

  return { contents, fetchFile };
}
