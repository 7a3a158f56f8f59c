type Amount = number | string | null | undefined;

/** What is paid: the sale price, unless there is none. An empty one is none; nothing at all is free. */
export const currentPrice = <Price extends Amount>(price: Price, salePrice: Amount): Price | number => {
  const isAmount = salePrice != null && String(salePrice).trim() !== "" && Number.isFinite(Number(salePrice));
  return isAmount ? Number(salePrice) : price;
};
