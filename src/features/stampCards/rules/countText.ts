import type { StampCardRecord } from '@/api/records';

/** "3 /10" */
export const countText = ({ stampCount, maxCount }: StampCardRecord) =>
  `${stampCount ?? 0} /${maxCount ?? 0}`;
