import type { Texts } from "../i18n/Texts";

export const texts = {
  plain_listing_count: [
    { one: "%{count} product", other: "%{count} products" },
    {
      zero: "لا منتجات",
      one: "منتج واحد",
      two: "منتجان",
      few: "%{count} منتجات",
      many: "%{count} منتجًا",
      other: "%{count} منتج",
    },
  ],
  recommended_products: ["Recommended for you", "مختارات لك"],
} satisfies Texts;
