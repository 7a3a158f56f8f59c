export type Environment = "production" | "staging";

const productionZarnBaseDomain = "zarn.example";
const stagingZarnBaseDomain = "zarn-staging.example";
const documents = "/_svc/com-documents/invoice-token-json";

/** What is fixed when the app is built. A stored override may change `env` and staging addresses for one run. */
const config = {
  version: "v4.5",
  build: "3568",
  env: "production" as Environment,

  stagingApiUrl: `https://api-app.${stagingZarnBaseDomain}`,
  productionApiUrl: `https://api-app.${productionZarnBaseDomain}`,
  stagingGroceryApiUrl: `https://api-grocery.${stagingZarnBaseDomain}`,
  productionGroceryApiUrl: `https://api-grocery.${productionZarnBaseDomain}`,
  stagingDailyApiUrl: `https://api-daily.${stagingZarnBaseDomain}`,
  productionDailyApiUrl: `https://api-daily.${productionZarnBaseDomain}`,
  stagingInstantApiUrl: `https://api-instant.${stagingZarnBaseDomain}`,
  productionInstantApiUrl: `https://api-instant.${productionZarnBaseDomain}`,
  stagingFoodApiUrl: `https://api-food.${stagingZarnBaseDomain}`,
  productionFoodApiUrl: `https://api-food.${productionZarnBaseDomain}`,

  stagingBaseUrl: `https://www.${stagingZarnBaseDomain}`,
  productionBaseUrl: `https://www.${productionZarnBaseDomain}`,
  productionDailyBaseUrl: `https://daily.${productionZarnBaseDomain}`,
  productionFoodBaseUrl: `https://food.${productionZarnBaseDomain}`,
  shareUrl: `https://share.${productionZarnBaseDomain}`,
  instantShareUrl: `https://quickos.${productionZarnBaseDomain}`,
  dailyDomain: `daily.${productionZarnBaseDomain}`,
  instantDomain: `quickos.${productionZarnBaseDomain}`,

  stagingZarnBaseDomain,
  productionZarnBaseDomain,
  defaultSubDomain: "api-app",

  stagingZATUrl: `https://track.${stagingZarnBaseDomain}`,
  productionZATUrl: `https://track.${productionZarnBaseDomain}`,
  stagingShipmentsUrl: `https://api-shipments.${stagingZarnBaseDomain}`,
  productionShipmentsUrl: `https://api-shipments.${productionZarnBaseDomain}`,
  stagingDocumentsUrl: `https://api-app.${stagingZarnBaseDomain}${documents}`,
  productionDocumentsUrl: `https://api-app.${productionZarnBaseDomain}${documents}`,
  /** Where Money's terms of use are, also for the other environment. */
  termsUrl: `https://documents.${productionZarnBaseDomain}`,

  zurUrl: "/zur",
  zurPelantoUrl: "/saudi-pro-league",
  clubUrl: "/we-are-the-club",

  /** The player page of the live broadcast that "hajj-live-youtube" links open. */
  liveVideoUrl: `https://video.${productionZarnBaseDomain}/hajj-live`,
  liveShoppingHost: `live.${productionZarnBaseDomain}`,

  /** The shop's account with the food support chat; these are the sample's. */
  foodChatAccountKey: "sample0chat0account0key000000000",
  foodChatAppId: "100000000000000001",

  /** Where providers explain how a price is divided, and the public key that one of them knows the shop by. */
  tabbyPromoUrl: "https://checkout.tabby.example",
  tamaraWidgetUrl: "https://cdn.tamara.example",
  tamaraWidgetKey: "5f0c9a3e-7d21-4b86-9c4f-2e8d61b7a043",

  /** What a bank's loyalty points are worth, and when it takes them. */
  adcbTermsUrl: `https://bank.${productionZarnBaseDomain}/touchpoints`,

  /** The places service of the maps' provider, with a key for each platform. */
  placesUrl: "https://places.example/place",
  placesKeys: { ios: "places-ios", android: "places-android" },
  /** The server's word for addresses that are a place on the map. */
  mapAddressType: "latlng",

  /** Where help is found on the web; Egypt's is kept by a help-desk service. */
  helpCentreUrl: `https://help.${productionZarnBaseDomain}`,
  egyptHelpCentreUrl: "https://zarn-egypt.helpdesk.example",
  /** Of groceries' first generation, in English alone. */
  dailyHelpCenterUrl: `https://help.${productionZarnBaseDomain}/hc/en`,

  /** Accounts on this domain may have their requests logged. */
  staffEmailDomain: productionZarnBaseDomain,
};

export default config;

export type BuildConfig = typeof config;

/** As built: an override may have replaced the configured one. */
export const shippedStagingApiUrl = config.stagingApiUrl;

/** A second staging environment, which the configuration screen offers. */
export const altConfig = {
  env: "staging",
  stagingApiUrl: `https://api-app-alt.${productionZarnBaseDomain}`,
  stagingZarnBaseDomain: productionZarnBaseDomain,
  defaultSubDomain: "api-app-alt",
  stagingInstantApiUrl: `https://api-instant-alt.${productionZarnBaseDomain}`,
} satisfies Partial<BuildConfig>;
