/**
 * The state of the store, one field a slice. Every slice adds its own field, in its own file:
 *
 *   declare module '@/core/state/RootState' {
 *     interface RootState { cartReducer: CartState }
 *   }
 *
 * So selectors anywhere are typed, and nobody imports the store. The store's table is checked
 * against this type: a slice that is declared but not in the table is a type error there.
 */
export interface RootState {}
