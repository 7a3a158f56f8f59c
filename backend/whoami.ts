/*
 * Tells the app at its start who the customer is and how each shop, here called an experience,
 * looks and behaves. The fixed facts of the shops stand in one table; configOf turns a shop's
 * facts into its config for the call's country and language. The whoami route adds what depends on
 * the customer: the address, the pin and whether a place must still be chosen. An address counts
 * only if the shop reaches it, and that one result feeds the config, the pin and the action alike.
 */
import type { AbTest, ExperienceConfig, WhoamiData } from "../src/marketplace/WhoamiData";
import { settleIn } from "./accounts";
import { selectedAddress } from "./addresses/book";
import { hasPin, isReached, pinOf } from "./addresses/locations";
import { countries } from "./countries";
import { signedInCustomer } from "./customer";
import { smallestEmiOrder } from "./emiPlans";
import { badRequest, type Call, json, type Routes } from "./http";
import { cdn, pictures } from "./pictures/addresses";
import type { Country, Marketplace, Words } from "./words";

/**
 * What differs from shop to shop. Texts stay in both languages here and are narrowed to the
 * customer's only when an answer is built.
 */
interface ExperienceFacts {
  name: Words;
  subtext: Words;
  code: string;
  /**
   * Background colour of the shop's entry in the switcher; text is the colour written on it.
   */
  ground: string;
  text: string;
  /**
   * One zone for each country, sent as selectedZoneCode whatever the address is.
   */
  zone: Record<Country, string>;
  /**
   * Not each shop has one: without it configOf sends undefined as dynamic_tab.
   */
  tab?: { title: Words; link_url: string; icon: string };
  secondTab?: { title: Words; link_url: string; icon: string };
  /**
   * For all countries. An entry of the same name in testsIn replaces the whole config and isn't
   * merged into it: in Egypt coupon_center_v3 is just { showCouponCenterV3: 0 }, without the
   * enabled: 1 from here, and in Saudi Arabia zur_entrypoint_v2 goes from 0 to 1.
   */
  tests: Record<string, AbTest["config"]>;
  /** What is tried in one country first, with who hasn't said yet where they live. */
  testsIn?: Partial<Record<Country, Record<string, AbTest["config"]>>>;
}

/**
 * Puts a shop's prefix before each country's fixed ending: zones("D").AE is "D-DXB-03". The Record
 * type makes a new country fail to compile until it has an ending here.
 */
const zones = (name: string): Record<Country, string> => ({
  AE: `${name}-DXB-03`,
  SA: `${name}-RUH-01`,
  EG: `${name}-CAI-02`,
});

const experiences: Record<Marketplace, ExperienceFacts> = {
  zarn: {
    name: { en: "Zarn", ar: "زارن" },
    subtext: { en: "Everything", ar: "كل شيء" },
    code: "zarn",
    ground: "#FFCF33",
    text: "#1D1F27",
    zone: zones("Z"),
    tab: { title: { en: "Deals", ar: "العروض" }, link_url: "/daily-deals", icon: "discount-badge" },
    testsIn: {
      // The football game stands in the place of the deals there.
      SA: { zur_entrypoint_v2: { enabled: 1 } },
      EG: {
        pdp_flyout: { flyout_value: 1 },
        coupon_center_v3: { showCouponCenterV3: 0 },
        orderlist_buttons: { single_review_button: true },
      },
    },
    tests: {
      tag_nudge: { enabled: 1 },
      mid_roll_filters: { enabled: 1 },
      hplp_fashion: { enabled: 1 },
      google_vs_last_seen: { show_last_seen: true },
      otp_login: { enabled: 1 },
      back_in_stock: { enabled: 1, back_in_stock: true },
      need_help_zarn: { enabled: 1 },
      coupon_center_v3: { enabled: 1 },
      app_share_link: { enabled: 1 },
      zarn_pass: { enabled: true },
      zur_entrypoint_v2: { enabled: 0 },
      zur_v2: { enabled: 1 },
    },
  },
  daily: {
    name: { en: "Daily", ar: "ديلي" },
    subtext: { en: "Groceries", ar: "بقالة" },
    code: "daily",
    ground: "#147A47",
    text: "#FFFFFF",
    zone: zones("D"),
    tab: { title: { en: "Offers", ar: "التوفير" }, link_url: "/daily-offer-zone", icon: "deals" },
    tests: { otp_login: { enabled: 1 } },
  },
  food: {
    name: { en: "Food", ar: "فود" },
    subtext: { en: "Restaurants", ar: "مطاعم" },
    code: "food",
    ground: "#CF3340",
    text: "#FFFFFF",
    zone: zones("F"),
    tab: { title: { en: "Offers", ar: "العروض" }, link_url: "/offers", icon: "offers" },
    tests: { otp_login: { enabled: 1 }, food_tips: { enabled: 1 } },
  },
  zarninstant: {
    name: { en: "Instant", ar: "إنستانت" },
    subtext: { en: "In 15 minutes", ar: "خلال 15 دقيقة" },
    code: "instant",
    ground: "#5039B8",
    text: "#FFFFFF",
    zone: zones("I"),
    tab: { title: { en: "Trending", ar: "الرائج" }, link_url: "/page/trending", icon: "trending" },
    secondTab: { title: { en: "Categories", ar: "الفئات" }, link_url: "/page/category", icon: "category" },
    tests: { otp_login: { enabled: 1 } },
  },
  rerududire: {
    name: { en: "Hastio", ar: "هاستيو" },
    subtext: { en: "Local stores", ar: "متاجر الحي" },
    code: "hastio",
    ground: "#FE5000",
    text: "#1D1F27",
    zone: zones("H"),
    tests: { otp_login: { enabled: 1 } },
  },
  money: {
    name: { en: "Money", ar: "موني" },
    subtext: { en: "Send credits", ar: "حوّل الرصيد" },
    code: "money",
    ground: "#3866DF",
    text: "#FFFFFF",
    zone: zones("M"),
    tests: { otp_login: { enabled: 1 } },
  },
};

/** The server's texts are in one language; the app gets the customer's. */
function configOf(facts: ExperienceFacts, { country, language }: Call, isPlaceKnown: boolean) {
  // Facts are compared by identity with the entries of experiences further down, so this function
  // has to be given the very object from that table; a copy would lose the square pictures, the
  // banner and the photo search.
  const shop = countries[country];
  // Egypt's shop asks where the food goes if neither the phone nor the customer has told.
  const asking = { gps_popup: { gps_popup_disabled: country !== "EG" || isPlaceKnown } };
  /** The quick shops show their goods in squares. */
  const isQuick = facts === experiences.daily || facts === experiences.zarninstant;
  /** What stands above the choice of an address speaks of this shop's deliveries. */
  const deliveryBanner = new Map([
    [experiences.zarn, "strip/free-delivery"],
    [experiences.food, "strip/free-rides"],
  ]).get(facts);
  // Replaces the title in two languages by a single text and keeps the other fields. A missing tab
  // stays undefined.
  const tab = (entry: ExperienceFacts["tab"]) => entry && { ...entry, title: entry.title[language] };
  // In the cdn templates the escaped \${key}, \${path} and \${format} stay in the text as
  // placeholders, while ${cdn} is filled in here; without the backslash they would be read as
  // variables of this function. City ids are places in the list plus one, so the first city is 1
  // and reordering cities changes their ids. In ab_tests later spreads win: the shop's tests, then
  // the country's, then the question for the place, which only food gets.
  return {
    cdn: {
      base: cdn,
      "cms-v1": `${cdn}/cms/\${path}.\${format}`,
      "mobile-default-v1": `${cdn}/${isQuick ? "sq" : "p"}/\${key}.\${format}`,
      "mobile-pdp-v1": `${cdn}/pdp/\${key}.\${format}`,
      "food-outletlogo-normal": `${cdn}/outlet/\${key}.\${format}`,
      "food-outletbanner-normal": `${cdn}/outlet-banner/\${key}.\${format}`,
      "food-menuitem-normal": `${cdn}/p/\${key}.\${format}`,
      "food-menuitem-big": `${cdn}/p/\${key}.\${format}`,
      "product-review-image": `${cdn}/review/\${key}`,
    },
    country: {
      code: country,
      name: shop.name[language],
      city: shop.cities.map((city, index) => ({ id: index + 1, name: city[language] })),
      currency_code: shop.currency,
      currency_name: shop.currencyName[language],
      dial_code: shop.dialCode,
      phone_area_code: shop.phoneAreaCodes,
      free_shipping_min: shop.freeShippingFrom,
      wallet_topoup_enabled: true,
      show_shipping_tracker: true,
    },
    customer_care_number: shop.careNumber,
    whatsapp_link: "https://chat.zarn.example/support",
    sign_in_configs: { homepage_img: `${cdn}/animation/${language}/street.json` },
    emi: { is_enabled: true, min_amount: smallestEmiOrder(country) },
    recommendation: { page_static: true, page_catalog: true, page_detail: true, page_cart: true },
    dynamic_tab: tab(facts.tab),
    secondary_dynamic_tab: tab(facts.secondTab),
    // Only the main shop's catalog knows photos.
    is_img_search_enabled: facts === experiences.zarn,
    latest_app_build: 3568,
    dynamic_banners: {
      cart: [{ image: pictures.banner("strip/big-weekend", language), link_url: "/deals" }],
      address: deliveryBanner ? [{ image: pictures.banner(deliveryBanner, language), link_url: "" }] : [],
    },
    dynamic_pdp_usps: [],
    app_permissions: { tracking_authorization: false, notification_settings_enabled: true },
    card_brand: Object.fromEntries(shop.cards.map((brand) => [brand, true])),
    ab_tests: Object.fromEntries(
      Object.entries({
        ...facts.tests,
        ...facts.testsIn?.[country],
        ...(facts === experiences.food && asking),
      }).map(([name, config]) => [name, { variant_nr: 1, config }]),
    ),
    is_customer_account_deactivation_enabled: true,
    misc_text: {
      primary_phone_description: {
        en: "We use this number to keep your account safe and your deliveries on time.",
        ar: "نستخدم هذا الرقم لحماية حسابك وتوصيل طلباتك في موعدها.",
      }[language],
    },
    misc_config: {
      search: { min_chars: 2 },
      vip: { "vip-logo-medium": `${cdn}/membership/logo.png` },
    },
    update_required: false,
  } satisfies ExperienceConfig;
}

/**
 * Reads the position that the phone sent. Neither value present means no position and is fine;
 * just one of them, or one that isn't a whole number, is refused. So lat=25&lng=55 passes, while
 * lat=25.2&lng=55 doesn't.
 */
function positionIn({ query }: Call) {
  if (!query.has("lat") && !query.has("lng")) return undefined;
  // Number(null) and Number("") are both 0, which would pass as a real coordinate, so a missing or
  // empty value becomes NaN and fails the check below. The text "0" isn't empty and still counts
  // as 0.
  const lat = Number(query.get("lat") || Number.NaN);
  const lng = Number(query.get("lng") || Number.NaN);
  if (!Number.isInteger(lat) || !Number.isInteger(lng)) {
    throw badRequest("That position can't be read.", "تعذّرت قراءة هذا الموقع.");
  }
  return { lat, lng };
}

/**
 * Object.keys keeps the order in which the table is written, so that order is also the order of
 * the shops in both answers.
 */
const names = Object.keys(experiences) as Marketplace[];

export const routes: Routes = {
  "GET /_svc/whoami-v1/whoami": (call) => {
    const { country, language, query } = call;
    // Stands first because it can throw: with an unreadable position settleIn isn't reached.
    const position = positionIn(call);
    settleIn(call);
    return json({
      customer: signedInCustomer(call),
      experiences: names.map((name) => {
        const facts = experiences[name];
        // The position applies only to the shop named in the query; the others get their pin
        // without it.
        const isMoved = position && query.get("experience") === name;
        const chosen = selectedAddress(call, name);
        // A chosen address that this shop doesn't reach is treated as none, but chosen is kept,
        // since the action below has to tell "out of reach" from "nothing chosen".
        const address = chosen && isReached(call, name, chosen) ? chosen : undefined;
        // A reached address goes before the phone's position for the pin. The action is asked for
        // only if an address was chosen, is out of reach and there is no pin; with no address
        // chosen there is no action. The fields are worked out from top to bottom, so hasPin is
        // asked once before pinOf runs, for the config, and again after it, for the action. Keep
        // that order unless pinOf is sure to leave the answer of hasPin unchanged.
        return {
          name,
          config: configOf(facts, call, address !== undefined || hasPin(call, name)),
          switcherConfig: {
            displayType: "expanded",
            name: facts.name[language],
            subtext: facts.subtext[language],
            code: facts.code,
            imageKey: pictures.switcher(name),
            bkgColorCode: facts.ground,
            textColorCode: facts.text,
            appSessionTime: name === "zarn" ? 0 : 1800,
            isDefault: name === "zarn",
            isExternal: false,
          },
          selectedAddress: address,
          selectedPin: pinOf(call, name, address ?? (isMoved ? position : undefined)),
          // The customer lives beyond its reach: perhaps it delivers to another place of theirs.
          action: chosen && !address && !hasPin(call, name) ? "set_location" : undefined,
          selectedZoneCode: facts.zone[country],
        };
      }),
      headers: { "x-dartex-zonecode": zones("X")[country] },
      isNestedBottomTabsDisabled: false,
    } satisfies WhoamiData);
  },

  "GET /_svc/whoami-v1/appthemes": () =>
    json({ themes: names.map((name) => ({ name, config: { url: pictures.switcher(name) } })) }),
};
