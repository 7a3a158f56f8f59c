/*
 * Describes the official store of a brand, builds its page and lets customers follow stores. The
 * page, the list of followed stores and the check before a new follow all rest on storeInfo, whose
 * undefined means that there is no such store. Follows live in memory by visitor and then by
 * customer id; the create route replaces a customer's list, and both the list route and the
 * isFollowed flag read it through followedBy.
 */
import type { CustomerData } from "../../src/marketplace/WhoamiData";
import type { StoreInfo } from "../../src/navigation/storeInfo";
import type { FollowedStores } from "../../src/stores/FollowedStoresService";
import { brands } from "../catalog/brands";
import { products } from "../catalog/products";
import { customerOf, signedInCustomer } from "../customer";
import { type Call, json, notFound, type Routes, readFields } from "../http";
import type { CampaignName } from "../pictures/campaigns";
import { perVisitor } from "../visits";
import { bannerPicture, campaignBanner, page, productRow, section, tilesOf } from "./pieces";
import type { StaticPage } from "./records";

/** The campaigns of brands and departments, for their banners. */
export const faces: Record<string, CampaignName> = {
  tavrix: "tavrix-sound",
  stridezo: "stridezo-road",
  electronics: "new-phones",
  home: "calm-home",
  beauty: "oud-season",
  women: "members-save",
  men: "run-club",
  kids: "little-ones",
  sports: "under-open-sky",
  books: "back-to-school",
  fresh: "market-morning",
  pantry: "breakfast-table",
  treats: "movie-night",
  care: "clean-sweep",
};

/**
 * The length of a store's code picks the colour, so it stays the same between calls: "velqor" has
 * 6 letters, and 6 % 6 = 0 gives the first.
 */
const colours = ["#EAF0FD", "#E6F4EC", "#FFF6D6", "#EEEBFA", "#FDECEC", "#FFEDE5"];

/** By customer: the stores that they follow, the latest first. */
const follows = perVisitor(() => new Map<CustomerData["id"], string[]>());

/**
 * Without a signed-in customer this gives an empty list instead of refusing, so that store pages
 * open for everybody.
 */
const followedBy = (call: Call): string[] => follows(call).get(signedInCustomer(call)?.id) ?? [];

/** The official store of a brand, for the pages that belong to it. `shown` is the path of the page. */
export function storeInfo(code: string, shown: string, call: Call): StoreInfo | undefined {
  // The code can come from a request, and hasOwn keeps inherited names such as "constructor" from
  // passing as brands.
  const brand = Object.hasOwn(brands, code) ? brands[code] : undefined;
  // A brand without products has no store. The first product found also lends its department to
  // the banner below.
  const known = products.find((product) => product.brand === code);
  if (!brand || !known) return undefined;
  const { language } = call;
  const tabs = [
    { name: { en: "Home", ar: "الرئيسية" }, url: `/store/${code}` },
    { name: { en: "All products", ar: "كل المنتجات" }, url: `/all?store=${code}` },
    { name: { en: "New", ar: "الجديد" }, url: `/new?store=${code}` },
    { name: { en: "Deals", ar: "العروض" }, url: `/deals?store=${code}` },
  ];
  // "tavrix" has a campaign of its own. A brand without one takes that of its product's parent
  // category, so "electronics" gives "new-phones".
  const face = faces[code] ?? faces[known.category.parent?.code ?? ""] ?? "big-weekend";
  return {
    storeCode: code,
    storeUrl: `/store/${code}`,
    settings: {
      name: brand[language],
      color: colours[code.length % colours.length] ?? "#EAF0FD",
      logo: `brand/${code}`,
      subtitle: { en: "Official store", ar: "المتجر الرسمي" }[language],
      bannerUrl: bannerPicture(face, "cover", call),
      tabs: tabs.map(({ name, url }) => ({ name: name[language], url, isSelected: url === shown })),
      callToActions: [
        {
          text: { en: "Free returns for 15 days", ar: "إرجاع مجاني خلال 15 يومًا" }[language],
          linkUrl: "/all",
        },
        { text: { en: "See what's new", ar: "اكتشف الجديد" }[language], linkUrl: `/new?store=${code}` },
      ],
      isFollowed: followedBy(call).includes(code),
    },
  };
}

export function storePage(code: string, call: Call): StaticPage {
  const path = `/store/${code}`;
  // The path has to equal the Home tab's url exactly, or no tab is selected.
  const info = storeInfo(code, path, call);
  if (!info) throw notFound();
  const own = products.filter((product) => product.brand === code);
  // The set drops repeats and keeps the order of the products, so the first eight categories met
  // become tiles.
  const shelves = [...new Set(own.map(({ category }) => category.code))];
  return page(
    path,
    [
      section([
        productRow(call, { en: "Most loved", ar: "الأكثر تفضيلًا" }, `/all?store=${code}&sort=rating`),
        {
          type: "bannerModule",
          moduleHeader: { titleText: { en: "Shop by category", ar: "تسوّق حسب الفئة" }[call.language] },
          numPerRow: 4,
          innerSpacing: 12,
          banners: tilesOf(shelves.slice(0, 8).join(" "), call).map((tile) => ({
            ...tile,
            linkUrl: `${tile.linkUrl}?store=${code}`,
          })),
        },
        { type: "bannerModuleStrip", banners: [campaignBanner("free-delivery", "strip", call, path)] },
        {
          ...productRow(call, { en: "All products", ar: "كل المنتجات" }, `/all?store=${code}`),
          type: "productList",
          initialNum: 6,
          limit: 18,
          showAllURL: `/all?store=${code}`,
        },
      ]),
    ],
    { storeInfo: info },
  );
}

const perPage = 10;

export const routes: Routes = {
  "POST /_svc/store/store/following/list": (call) => {
    // Called only for its refusal: followedBy would answer a signed-out caller with an empty list.
    customerOf(call);
    // A page that is missing, zero, negative or no number counts as 1; page 2 takes the codes from
    // 10 up to 20.
    const page = Math.max(1, Number(readFields(call).page) || 1);
    const codes = followedBy(call);
    const stores = codes
      .slice((page - 1) * perPage, page * perPage)
      .flatMap((code) => storeInfo(code, "", call) ?? []);
    return json({ stores, nbPages: Math.ceil(codes.length / perPage) } satisfies FollowedStores);
  },
  "POST /_svc/store/store/following/create": (call) => {
    const { id } = customerOf(call);
    const code = String(readFields(call).storeCode);
    if (!storeInfo(code, "", call)) throw notFound();
    // Taking the code out before putting it in front keeps each store in the list once.
    follows(call).set(id, [code, ...followedBy(call).filter((other) => other !== code)]);
    return json({});
  },
};
