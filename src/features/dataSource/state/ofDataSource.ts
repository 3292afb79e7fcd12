import type { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { getSelectedEntityId, selectDataSourceType } from './mainSelectors';

export type SourceEntity = (typeof PRODUCT_SOURCE_ENTITY)[keyof typeof PRODUCT_SOURCE_ENTITY];

type Selectors = {
  getSelectedEntityId: typeof getSelectedEntityId;
  getSelectedEntityType: typeof selectDataSourceType;
};

export type ForEntity = {
  entityId: string;
  entityType: SourceEntity;
  selectors: Selectors & { payload?: { [Name in keyof Selectors]: ReturnType<Selectors[Name]> } };
};

/** The fields of a request for what belongs to one event or venue: its products, its seats. */
export const forEntity = (entityId: string, entityType: SourceEntity): ForEntity => ({
  entityId,
  entityType,
  // An event and a venue can have the same id.
  selectors: { getSelectedEntityId, getSelectedEntityType: selectDataSourceType },
});

export function isOfDataSource({ entityId, entityType, selectors: { payload } }: ForEntity) {
  return entityId === payload?.getSelectedEntityId && entityType.id === payload?.getSelectedEntityType;
}

/** Such a request changes nothing once the guest is shopping somewhere else. */
export const ofDataSource =
  <State, Action extends ForEntity>(handler: (state: State, action: Action) => State) =>
  (state: State, action: Action) =>
    isOfDataSource(action) ? handler(state, action) : state;
