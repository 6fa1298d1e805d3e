import { useState } from 'react';
import { useCurrent } from '@/core/hooks/useCurrent';
import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { recordsIn } from '@/core/util/records';
import { DepositsApi } from '../api';
import type { Signature } from '../types';

const hasSerial = <Item extends Partial<Signature>>(item: Item): item is Item & { signSerial: Id } =>
  item.signSerial !== undefined && item.signSerial !== null;

const loadSignatures = async () => recordsIn((await DepositsApi.getSignCustomer()).data).filter(hasSerial);

export const askForSignature = () => showToast('لطفا امضای خود را انتخاب یا اضافه کنید');

/** The customer's signatures at the bank, and the one to sign with: the bank's first, until another is chosen. */
export function useSignatures() {
  const { data: stored = [], loading, failed, reload } = useCurrent(loadSignatures);
  const [added, setAdded] = useState<Signature[]>([]);
  const [chosen, choose] = useState<Id>();
  const [uploads, setUploads] = useState(0);

  /**
   * Resolves with false only if the bank certainly doesn't have the signature: the customer will draw it again, and it
   * must not be stored twice.
   */
  const upload = async (signatureBase64png: string) => {
    setUploads((count) => count + 1);
    try {
      const { data } = await DepositsApi.getAddSign({ signatureBase64Image: signatureBase64png });
      const signature = { ...data, signatureBase64png };
      if (hasSerial(signature)) setAdded((before) => [...before, signature]);
      else await reload();
      return true;
    } catch (error) {
      reportUnlessTold(error);
      return mayHaveBeenDone(error);
    } finally {
      setUploads((count) => count - 1);
    }
  };

  // A list that was loaded after an upload has that signature already.
  const isNew = ({ signSerial }: Signature) => stored.every((known) => known.signSerial !== signSerial);

  return {
    list: [...stored, ...added.filter(isNew)],
    signSerial: chosen ?? stored[0]?.signSerial,
    choose,
    upload,
    isUploading: uploads > 0,
    loading,
    failed: failed && !loading,
    reload,
  };
}

export type Signatures = ReturnType<typeof useSignatures>;
