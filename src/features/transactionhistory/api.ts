import { tagCalls } from '@/core/net/tagCalls';

export const TagsApi = {
  ...tagCalls,
};
