import type { FeatureRecord } from '@/api/records';
import { isJSON } from '@/core/helpers/helpers';

/** What the JSON text of a target can say. */
type Target = {
  deliveryType?: unknown;
  url?: string;
  id?: string;
  backgroundUrl?: string;
  description?: string;
};

const parsed = (target: FeatureRecord['target']): unknown =>
  target && isJSON(target) ? JSON.parse(target) : target;

export const hasTextTarget = ({ target }: Pick<FeatureRecord, 'target'>) =>
  typeof parsed(target) === 'string';

/** A target is a delivery type, a web address or JSON text; one that makes no sense says nothing. */
export function readTarget({ target }: Pick<FeatureRecord, 'target'>): Target {
  const value = parsed(target);
  return value && typeof value === 'object' ? value : { deliveryType: value };
}

/** In capitals; empty for a feature that names none. */
export function deliveryTypeOf(feature: Pick<FeatureRecord, 'target'>) {
  const { deliveryType } = readTarget(feature);
  return typeof deliveryType === 'string' ? deliveryType.toUpperCase() : '';
}
