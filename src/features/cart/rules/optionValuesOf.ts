import type { ProductRecord } from '@/api/records';

/** What a guest can choose of a product; nothing for one that is sold as it is. */
export const optionValuesOf = ({ options }: Pick<ProductRecord, 'options'>) =>
  (options?.optionValues ?? []).filter(value => value !== null);
