import { mergeProductData } from './mergeProductData';

const data = (name: string, ids: string[], featureId: string) => ({
  products: ids.map(id => ({ id, name, price: 1 })),
  features: [{ featureId, categories: ids.map(id => ({ id, name, deliveryType: 'SEAT', products: [] })) }],
});
const named = (records: { id: string; name?: string }[] | null = []) =>
  records?.map(({ id, name }) => `${id} ${name}`).join();

it.each([
  [undefined, '10 new,3 new', ['10 new,3 new']],
  [data('old', ['x', '2', '10'], 'f'), '2 old,3 new,10 new,x old', ['2 old,3 new,10 new,x old']],
  [data('old', ['2'], 'g'), '2 old,3 new,10 new', ['2 old', '10 new,3 new']],
  [{ products: null, features: [{ featureId: 'f', categories: null }] }, '3 new,10 new', ['3 new,10 new']],
])('lays a reply over what is held (%#)', (held, products, shops) => {
  const merged = mergeProductData(held, data('new', ['10', '3'], 'f'));
  expect(named(merged.products)).toBe(products);
  expect(merged.features?.map(({ categories }) => named(categories))).toEqual(shops);
});
