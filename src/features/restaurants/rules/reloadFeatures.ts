import type { DataSourceRecord } from '@/api/records';
import { featureTypes } from '@/core/helpers/featureTypes';
import { updateFeatures } from '@/features/dataSource/state/featureActions';

/**
 * The requests that renew the shops of an event: one for each feature that sells something. No page sends them: the
 * answers hold the shops of all features of a kind, so each would show those of the others. `reloadProducts` doesn't.
 */
export const reloadFeatures = (event: Pick<DataSourceRecord, 'id' | 'features'>, inBackground = false) =>
  (event.features ?? [])
    .flatMap(({ id, type }) => {
      const kind = featureTypes.find(known => known.type === type)?.urlParam;
      return kind ? [{ id, kind }] : [];
    })
    .map(({ id, kind }, index, all) => updateFeatures(event.id, kind, id, all.length, index, inBackground));
