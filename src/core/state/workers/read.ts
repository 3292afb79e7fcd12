import { select } from 'redux-saga/effects';
import type { RootState } from '../RootState';

/** `select` that keeps the selector's type: `const count = yield* read(getBillProductsCount)`. */
export function* read<Value>(selector: (state: RootState) => Value): Generator<unknown, Value> {
  return (yield select(selector)) as Value;
}
