import type { ActionOtpType } from '@/core/constants/otp';
import type { ValueOf } from '@/core/constants/valueOf';
import type { Id, Picture } from '@/core/types/common';
import type { ServerDate } from '@/core/util/dates';
import type { LINK_TYPES } from './enums';

export interface BpmsService {
  key: string;
  title?: string | null;
  steps?: unknown[];
}

export interface DescriptionConfig {
  text?: string | null;
  textMimeType?: string | null;
  color?: string | null;
  icon?: string | null;
  /** An address when `linkType` is "EXTERNAL", otherwise a route's name. */
  link?: string | null;
  linkType?: string | null;
  image?: Picture | null;
  lottie?: string | null;
}

/** A product's description. `id` is that of the product. */
export type ProductInfo = DescriptionConfig & { id?: Id };

export interface LoanProduct {
  id: Id;
  title?: string | null;
  description?: string | null;
  enabled?: boolean;
  config?: { info?: ProductInfo | null } | null;
}

export interface ServiceRequest {
  id?: Id | null;
  title?: string | null;
  status?: string | null;
  createdDate?: ServerDate;
  currentStep?: { title?: string | null } | null;
  loan?: Pick<LoanProduct, 'title' | 'config'> | null;
}

/** The bank's record of an uploaded file. It is sent back unchanged, with any other fields that it has. */
export interface UploadResult {
  id: number;
  mimeType?: string | null;
}

export type LinkConfig = Partial<Record<ValueOf<typeof LINK_TYPES>, string | null>> & {
  title?: string;
  static?: string;
  packageName?: string;
  applicationName?: string;
};

export interface Option {
  code: Id;
  value?: string | null;
  description?: string | null;
  descriptionMimeType?: string | null;
  icon?: Partial<Picture> | null;
  config?: LinkConfig | null;
  /** The range in which the tag can be chosen: "low:high", both included. */
  dependencyValue?: string | null;
}

interface ParameterConfig extends LinkConfig {
  formula?: string;
  editable?: boolean;
  stepId?: Id;
  dependencyFields?: string[];
  /** The maximum length of a list of files. */
  length?: number;
  minAmount?: Id;
  maxAmount?: Id;
  defaultValue?: Id;
  /** The slider's steps, by the threshold below which each applies. */
  step?: Record<string, Id>;
}

export interface StepParameter {
  id: number;
  key: string;
  type: string;
  label?: string | null;
  description?: string | null;
  order?: number | null;
  parentId?: number | null;
  viewMode?: string | null;
  icon?: { data?: string; color?: string; icon?: { data?: string } } | null;
  options?: Option[] | null;
  config?: ParameterConfig | null;
  validations?: { key: string; value?: Id | null }[] | null;
  /** For a "JSON" field this is its whole record. */
  defaultValue?: { value?: unknown; text?: string | null; body?: string; fileId?: Id } | null;
}

export interface StepAction {
  type: string;
  title?: string | null;
  description?: string | null;
  needConfirm?: boolean;
}

export interface StepRestrictions {
  actionType?: string | null;
  actionOtp?: ActionOtpType | null;
  /** In the format of the bank's list of requests to sign: "POST-/api/bpms/services/1/step/**". */
  url?: string | null;
}

export interface ServiceStep {
  id: Id;
  title?: string | null;
  headerIcon?: string | null;
  /** `access` is "admin" while the bank's staff works on the step. */
  config?: (DescriptionConfig & { access?: string | null }) | null;
  rejectReason?: string | null;
  restrictions?: StepRestrictions | null;
  actions?: StepAction[] | null;
  parameters?: StepParameter[] | null;
}

export interface StepAnswers {
  serviceRequestId: Id;
  values: { parameter: number; value: unknown }[];
  ProductType?: Id;
}

interface Sender {
  firstName?: string | null;
  lastName?: string | null;
  avatarId?: Id | null;
}

export interface RequestComment {
  id: Id;
  message?: string | null;
  createdDate?: ServerDate;
  senderUser?: Sender | null;
  senderBackOfficeUser?: Sender | null;
}
