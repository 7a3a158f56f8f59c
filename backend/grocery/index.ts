import { json, type Routes } from "../http";
import { pictures } from "../pictures/addresses";
import { routes as cart } from "./cart";

/** The grocery cart, and what the shop adds to its configuration in the whoami answer. */
export const routes: Routes = {
  ...cart,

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
