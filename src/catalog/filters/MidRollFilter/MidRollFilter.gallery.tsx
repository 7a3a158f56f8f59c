import type { Story } from "../../../kit/gallery";
import { galleryNavigator } from "../../../kit/galleryNavigator";
import type { MidRollFilterInfo } from "../../CatalogPageData";
import { MidRollFilter } from "./MidRollFilter";

const brands = [
  "Velqor",
  "Numbrio",
  "Tavrix",
  "Lumodra",
  "Zentavo",
  "Pixoryn",
  "Baytella",
  "Homivra",
  "Halivo",
];

/**
 * Returns a render function, not an element. The search holds one chosen brand and a price whose
 * least, 400, is above its most, 20, which gives the price state its error case. Filtering reports
 * success after 1.5 seconds, long enough to see the card wait.
 */
const card = (filterInfo: MidRollFilterInfo) => () => (
  <MidRollFilter
    filterInfo={filterInfo}
    search={{ brand: ["Numbrio"], f: { price: { min: 400, max: 20 } } }}
    viewAllData={{ code: "brand", data: [] }}
    onFilter={(_search, done) => setTimeout(() => done(true), 1500)}
    navigator={galleryNavigator()}
    togglePageScrolling={() => undefined}
    onTrackViewAll={() => undefined}
    onTrackApplyFilter={() => undefined}
  />
);

export default {
  title: "MidRollFilter",
  isWide: true,
  states: [
    {
      name: "Options",
      render: card({
        type: "brand",
        title: "Shop by brand",
        filters: brands.map((text) => ({ filter: text, text })),
      }),
    },
    { name: "A price that makes no sense", render: card({ type: "price", title: "Set your budget" }) },
    { name: "A rating", render: card({ type: "product_rating", title: "Only the best?" }) },
  ],
} satisfies Story;
