/*
 * Gathers the grocery routes into one table and adds answers for a product's sheet, the category
 * tree and the shop's configuration. The table is a flat object keyed by method and address, so
 * two modules with the same key can't both answer: the one spread later replaces the earlier, and
 * the routes written out below the spreads replace either. The product route serves two
 * marketplaces and picks the maker of the sheet by the marketplace of the call. The category tree
 * is built from the same aisles that the listings use, so a change there shows up in both.
 */
import { json, type Routes, readFields } from "../http";
import { instantDetails } from "../instant/details";
import { bannerPicture } from "../pages/pieces";
import { cdn, pictures } from "../pictures/addresses";
import { routes as address } from "./address";
import { routes as cart } from "./cart";
import { routes as complaints } from "./complaints";
import { groceryDetails } from "./details";
import { routes as firstCart } from "./first/cart";
import { routes as firstOrders } from "./first/details";
import { routes as firstHelp } from "./first/help";
import { routes as firstHomeVideo } from "./first/homeVideo";
import { routes as firstMyItems } from "./first/myItems";
import { routes as firstPayment } from "./first/payment";
import { routes as firstReorder } from "./first/reorder";
import { routes as firstSpendings } from "./first/spendings";
import { routes as subscriptions } from "./first/subscriptions";
import { routes as help } from "./help";
import { routes as invoice } from "./invoice";
import { routes as keptPayments } from "./keptPayments";
import { aisles } from "./listing";
import { routes as orders } from "./orders";

/** The grocery cart, a product's sheet, the shelves, and what the shop adds to its configuration in the whoami answer. */
export const routes: Routes = {
  ...address,
  ...cart,
  ...firstCart,
  ...firstHomeVideo,
  ...firstMyItems,
  ...firstPayment,
  ...firstSpendings,
  ...keptPayments,
  ...orders,
  ...invoice,
  ...complaints,
  ...help,
  ...subscriptions,
  ...firstOrders,
  ...firstHelp,
  ...firstReorder,

  "POST /_svc/catalog/pdp": (call) =>
    json((call.marketplace === "zarninstant" ? instantDetails : groceryDetails)(readFields(call), call)),

  "POST /_svc/catalog/categories": ({ language }) =>
    json({
      categories: aisles.map((aisle) => ({
        code: aisle.code,
        name: aisle.name[language],
        children: aisle.children.map(({ code, name }) => ({
          code,
          name: name[language],
          image: `${cdn}/category/${code}.png`,
          url: `/${code}`,
        })),
      })),
    }),

  "POST /_svc/order/config/get": (call) => {
    // The texts below are pairs indexed by this value, so another language would need its words in
    // each pair.
    const { language } = call;
    // The vip link and the overlay both point to /zarnone and have to be changed together.
    return json({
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
        imageUrl: bannerPicture("members-save", "hero", call),
        linkUrl: "/zarnone",
      },
    });
  },
};
