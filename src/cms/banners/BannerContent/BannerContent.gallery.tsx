/*
 * Lists example states of BannerContent for the component gallery, each a name and a function that
 * draws it. The states vary one base banner through its data or through the props around it.
 */
import type { Story } from "../../../kit/gallery";
import { galleryNavigator } from "../../../kit/galleryNavigator";
import type { CmsBanner } from "../CmsBanner";
import { BannerContent, type BannerContentProps } from "./BannerContent";

/**
 * It has no ctaText, so the button shows only in the states that add one.
 */
const texts: CmsBanner = {
  imagePath: "ground/sea",
  ratio: 45,
  linkUrl: "/new",
  titleText: "Made for long evenings",
  summaryText: "Lamps, throws and tea for two",
};

/**
 * Returns a function, so nothing is drawn until the gallery calls it. The extra props come last
 * and can override the width of 280.
 */
const banner = (data: CmsBanner, more?: Partial<BannerContentProps>) => () => (
  <BannerContent bannerData={data} bannerContainerWidth={280} navigator={galleryNavigator()} {...more} />
);

export default {
  title: "BannerContent",
  states: [
    { name: "Texts under the picture", render: banner(texts) },
    {
      name: "Feature, with a call to action",
      render: banner({ ...texts, ctaText: "Shop now" }, { bannerStyle: "featureBanner" }),
    },
    {
      name: "Texts over the picture",
      render: banner(texts, { textLayoutStyle: "overlayLayout", textColor: "#32353F" }),
    },
    {
      name: "Colours of its own and support links",
      render: banner({
        ...texts,
        ctaText: "Shop now",
        ctaBgColor: "#2F56C9",
        ctaColor: "#FFFFFF",
        supportLinks: [
          { linkText: "How it works", linkUrl: "/help", emphasis: true },
          { linkText: "Until Sunday" },
        ],
      }),
    },
  ],
} satisfies Story;
