import { json, type Routes } from "./http";
import { pictures } from "./pictures/addresses";

/** The grocery cart, still empty, and what the shop adds to its configuration in the whoami answer. */
export const routes: Routes = {
  "POST /_svc/order/cart/get": () => json({ count: 0, items: [], fees: [] }),

  "POST /_svc/order/config/get": ({ language }) =>
    json({
      version: 2,
      featureFlags: {
        vip: {
          isActive: true,
          params: {
            linkUrl: "/zarnone",
            linkText: { en: "Zarn One", ar: "زارن ون" }[language],
            iconUrl: pictures.emoji("1f451"),
          },
        },
        reorder: { isActive: true },
      },
      zarnOneOverlayContent: {
        title: { en: "Free delivery, every day", ar: "توصيل مجاني كل يوم" }[language],
      },
    }),
};
