/*
 * Shows the sponsored rows in three gallery states, from one sample row that is neither viewable
 * nor trackable.
 */
import type { Story } from "../../../kit/gallery";
import { galleryNavigator } from "../../../kit/galleryNavigator";
import { AdMultiProductsBannerModule, AdProductsListBannerModule, type AdProductsRow } from ".";

const pictures = "https://cdn.zarn.example";
/**
 * No part has a link, so a press on a header or product line opens no page, and without viewUrls
 * the header line reports no view.
 */
const row: AdProductsRow = {
  header: { image: `${pictures}/brand/velqor.png`, title: "Velqor", subtitle: "Visit the store" },
  products: [
    { image: `${pictures}/emoji/1f4f1.png`, title: "Smartphone, 128 GB", price: 1299, salePrice: 844 },
    { image: `${pictures}/emoji/1f3a7.png`, title: "Headphones", price: 199, flags: ["fbz"] },
  ],
};
/**
 * A function, so that each state gets a navigator of its own.
 */
const inputs = () => ({ navigator: galleryNavigator(), isViewable: false, isTrackable: false });

export default {
  title: "Sponsored products",
  states: [
    {
      name: "One below the other",
      render: () => <AdMultiProductsBannerModule {...inputs()} payload={row} />,
    },
    { name: "Side by side", render: () => <AdProductsListBannerModule {...inputs()} payload={row} /> },
    {
      name: "With the brand's banner",
      // The picture in banner is what switches the list to its brand layout.
      render: () => (
        <AdProductsListBannerModule
          {...inputs()}
          payload={{ ...row, banner: { image: `${pictures}/banner/en/hero/flash-hour.png` } }}
        />
      ),
    },
  ],
} satisfies Story;
