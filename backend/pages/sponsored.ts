/*
 * Builds the advertisement that lets a page show a brand as sponsored, with its header, label and
 * products. brandAd chooses the products and hands each one to adProduct with the asker and the
 * place. The header and the products get their counting addresses from the same pixelsOf, by brand
 * code or by sku.
 */
import { brands } from "../catalog/brands";
import { pathOf } from "../catalog/hits";
import { type Product, products } from "../catalog/products";
import { cdn } from "../pictures/addresses";
import { productKeys } from "../pictures/products";
import { type Asker, gapt } from "./pieces";
import type { Row } from "./records";

/**
 * The query is already open here, so pixelsOf can add more parameters with "&".
 */
const pixel = (kind: string, ad: string) => `https://ads.zarn.example/pixel/${kind}?ad=${ad}`;

/** The addresses by which the ad server counts an advertisement. */
export const pixelsOf = (ad: string) => ({
  impressionUrls: [pixel("impression", ad)],
  viewUrls: [`${pixel("view", ad)}&from=[STARTTIME]&to=[ENDTIME]`],
  clickUrls: [`${pixel("click", ad)}&at=[EVENTTIME]`],
});

/**
 * Leaves out the row's type and banner, which the page adds around the spread result.
 */
type BrandAd = Pick<Row<"adProductsListBanner">, "header" | "label" | "products">;

function adProduct(
  product: Product,
  { country, language }: Asker,
  place: string,
): BrandAd["products"][number] {
  return {
    image: `${cdn}/sq/${productKeys(product.sku)[0]}.png`,
    title: `${brands[product.brand]?.[language]} ${product.name[language]}`,
    ...product.price[country],
    flags: product.flags,
    link: pathOf(product),
    gapt: gapt(`ad-${product.sku}`, place),
    ...pixelsOf(product.sku),
  };
}

/** A brand with the products that it pays to show. */
export function brandAd(brand: string, asker: Asker, place: string): BrandAd {
  const { language } = asker;
  // Sold-out products go before the cut to six, so they take no place from others.
  const own = products.filter((product) => product.brand === brand && product.stock > 0);
  return {
    header: {
      image: `${cdn}/brand/${brand}.png`,
      title: brands[brand]?.[language] ?? "",
      subtitle: { en: "Visit the store", ar: "زيارة المتجر" }[language],
      link: `/store/${brand}`,
      ...pixelsOf(brand),
    },
    label: { text: { en: "Sponsored", ar: "إعلان ممول" }[language] },
    products: own.slice(0, 6).map((product) => adProduct(product, asker, place)),
  };
}
