/** The recommended ids that are among the products, in their own order. */
export const getFilteredRecommendedProducts = (ids?: string[] | null, products?: { id: string }[]) =>
  ids?.filter(id => products?.some(product => product.id === id));
