import { useState } from 'react';
import { reportUnlessTold } from '@/core/net/errors';
import type { Id } from '@/core/types/common';
import { BpmsApi } from '../api';

/** `uri` holds the picture itself. If it is missing and `loading` isn't set, the request has failed. */
export interface ContractFile {
  loading?: boolean;
  uri?: string;
}

/** Loads each of a loan's contracts when it is first opened, and keeps it only in memory. */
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
