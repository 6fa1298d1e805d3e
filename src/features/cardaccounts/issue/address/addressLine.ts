import type { Address } from '../types';

const UNKNOWN = 'نامشخص';

export const addressLine = ({ province, city, address = '', no, unit }: Address) =>
  [
    `استان ${province?.title || UNKNOWN}`,
    `شهر ${city?.title || UNKNOWN}`,
    address,
    `پلاک ${no || UNKNOWN}`,
    `واحد ${unit || UNKNOWN}`,
  ].join('، ');
