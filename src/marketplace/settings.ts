/*
 * Turns the configuration of the selected marketplace, in the server's spelling, into the settings
 * that the app reads from the store. A success action carries the raw configuration, and the
 * reducer converts it with `settingsOf`, which relies on `countryOf` and `abTestsOf` for the
 * nested parts. Each configuration replaces the whole state, so nothing of an earlier one is left,
 * and a store reset brings back the initial state.
 */
import type { UnknownAction } from "redux";
import type { EMIData } from "../payment/EMIData";
import { names } from "../store/names";
import { StoreActionTypes } from "../store/StoreActions";
import { toAmount } from "../utils/toAmount";
import type { AbTest, DynamicBanner, DynamicTabData, ExperienceConfig } from "./WhoamiData";

/** Address templates of pictures, with `${name}` in the places to fill. */
export interface CdnTemplates {
  /**
   * Empty in the initial state, but undefined after a configuration that lacks it, so readers have
   * to expect both.
   */
  base?: string;
  cmsV1?: string;
  mobileDefaultV1?: string;
  mobilePdpV1?: string;
  foodOutletLogo?: string;
  foodOutletBanner?: string;
  foodMenuItem?: string;
  /**
   * Has no entry in the initial state, so it is undefined until a configuration brings one.
   */
  foodMenuItemBig?: string;
  productReviewImage?: string;
}

export interface CountrySettings {
  city: readonly unknown[];
  code: string;
  currencyCode: string;
  /** The label shown beside prices. */
  currencyName: string;
  dialCode: string;
  /** From here on delivery is free. 0 says that it always is. */
  freeShippingMin?: number;
  name: string;
  phoneAreaCodes: readonly string[];
  walletTopUpEnabled: boolean;
  showShippingTracker: boolean;
}

/** The order configuration of the grocery marketplace, which joins its settings. */
export interface GrocerySettings {
  featureFlags?: Record<string, unknown> | null;
  version?: number | null;
  zarnOneOverlayContent?: Record<string, unknown> | null;
}

/** The app's view of the selected marketplace's configuration. */
export interface SettingsState {
  cdn: CdnTemplates;
  country: CountrySettings;
  /**
   * Starts as an empty string and becomes undefined when a configuration has none; a check for one
   * of the two alone misses the other.
   */
  customerCareNumber?: string;
  whatsappLink?: string;
  emi?: EMIData;
  availableRecommendations: Record<string, unknown>;
  /**
   * Null, undefined and an empty object are all possible; `getDynamicTabInfo` treats the three
   * alike.
   */
  dynamicTab?: DynamicTabData | null;
  secondaryDynamicTab?: DynamicTabData | null;
  initialTab?: unknown;
  isImgSearchEnabled?: boolean;
  latestAppBuild?: number | string;
  /**
   * Only the record as a whole has a fallback. The list for a single place can still be null or
   * absent.
   */
  dynamicBanners: Readonly<Record<string, readonly DynamicBanner[] | null | undefined>>;
  marketplaceSwitch?: Record<string, unknown>;
  dynamicPdpUsps: readonly unknown[];
  appPermissions: { trackingAuthorization: boolean; notificationSettingsEnabled: boolean };
  cardBrand: Record<string, unknown>;
  /**
   * Tests that the server sends as null are already left out.
   */
  abTests: Record<string, AbTest>;
  isCustomerAccountDeactivationEnabled?: boolean;
  miscText: Record<string, string>;
  miscConfig: Record<string, unknown>;
  updateRequired: boolean;
  freshdeskChatChannels?: Record<string, unknown>;
  featureFlags: Record<string, unknown>;
  /**
   * At least 1 when the server sends 0, null or nothing.
   */
  version: number;
  zarnOneOverlayContent: Record<string, unknown>;
}

declare module "../store/AppState" {
  interface AppState {
    settings: SettingsState;
  }
}

export const SettingsActionTypes = names("SETTINGS_GET_SUCCESS");

export const SettingsActions = {
  // Carries the server's own field names; the conversion happens in the reducer.
  getSettingsSuccess: (data: ExperienceConfig) => ({ type: SettingsActionTypes.SETTINGS_GET_SUCCESS, data }),
};

/**
 * Serves both as the initial country and as the source of fallbacks for single fields. Its free
 * shipping minimum of 0 holds only while there is no country at all; `countryOf` doesn't use it
 * for a country that merely lacks the field.
 */
const noCountry: CountrySettings = {
  city: [],
  code: "",
  currencyCode: "",
  currencyName: "",
  dialCode: "",
  freeShippingMin: 0,
  name: "",
  phoneAreaCodes: [],
  walletTopUpEnabled: false,
  showShippingTracker: false,
};

/**
 * Stands until the first configuration arrives and again after a reset. It isn't the same as the
 * result of an empty configuration: several texts are empty strings here and undefined there.
 */
const initialState: SettingsState = {
  cdn: {
    base: "",
    cmsV1: "",
    mobileDefaultV1: "",
    mobilePdpV1: "",
    foodOutletLogo: "",
    foodOutletBanner: "",
    foodMenuItem: "",
    productReviewImage: "",
  },
  country: noCountry,
  customerCareNumber: "",
  whatsappLink: "",
  availableRecommendations: {},
  dynamicTab: null,
  secondaryDynamicTab: null,
  initialTab: null,
  isImgSearchEnabled: false,
  latestAppBuild: 0,
  dynamicBanners: {},
  marketplaceSwitch: {},
  dynamicPdpUsps: [],
  appPermissions: { trackingAuthorization: false, notificationSettingsEnabled: false },
  cardBrand: {},
  abTests: {},
  isCustomerAccountDeactivationEnabled: false,
  miscText: {},
  miscConfig: {},
  updateRequired: false,
  freshdeskChatChannels: {},
  featureFlags: {},
  version: 1,
  zarnOneOverlayContent: {},
};

/**
 * Falls back field by field with `??`, so an empty string or false from the server is kept. The
 * free shipping minimum has no such fallback: a missing one stays undefined, because 0 would
 * promise free delivery on everything.
 */
function countryOf(country: ExperienceConfig["country"]): CountrySettings {
  if (!country) return noCountry;
  return {
    city: country.city ?? noCountry.city,
    code: country.code ?? noCountry.code,
    currencyCode: country.currency_code ?? noCountry.currencyCode,
    currencyName: country.currency_name ?? noCountry.currencyName,
    dialCode: country.dial_code ?? noCountry.dialCode,
    freeShippingMin: toAmount(country.free_shipping_min),
    name: country.name ?? noCountry.name,
    phoneAreaCodes: country.phone_area_code ?? noCountry.phoneAreaCodes,
    walletTopUpEnabled: country.wallet_topoup_enabled ?? noCountry.walletTopUpEnabled,
    showShippingTracker: country.show_shipping_tracker ?? noCountry.showShippingTracker,
  };
}

/**
 * Drops the null tests, so that readers can use each entry without a check: `{ a: null, b: {
 * variant_nr: 2 } }` becomes `{ b: { variant_nr: 2 } }`. A configuration without tests gives an
 * empty record.
 */
export const abTestsOf = ({ ab_tests }: ExperienceConfig): Record<string, AbTest> =>
  Object.fromEntries(
    Object.entries(ab_tests ?? {}).filter((entry): entry is [string, AbTest] => entry[1] !== null),
  );

/**
 * Builds a complete state from one configuration alone and never looks at the previous one.
 * Records and lists that are null or missing become empty ones, so they can be read without a
 * check. Fields typed as optional are passed on as they come, undefined included. A field added to
 * `SettingsState` needs its line here as well as in the initial state, or it is lost with the
 * first configuration.
 */
function settingsOf(config: ExperienceConfig): SettingsState {
  return {
    cdn: {
      base: config.cdn?.base,
      cmsV1: config.cdn?.["cms-v1"],
      mobileDefaultV1: config.cdn?.["mobile-default-v1"],
      mobilePdpV1: config.cdn?.["mobile-pdp-v1"],
      foodOutletLogo: config.cdn?.["food-outletlogo-normal"],
      foodOutletBanner: config.cdn?.["food-outletbanner-normal"],
      foodMenuItem: config.cdn?.["food-menuitem-normal"],
      foodMenuItemBig: config.cdn?.["food-menuitem-big"],
      productReviewImage: config.cdn?.["product-review-image"],
    },
    country: countryOf(config.country),
    customerCareNumber: config.customer_care_number,
    whatsappLink: config.whatsapp_link,
    emi: config.emi,
    availableRecommendations: config.recommendation || {},
    dynamicTab: config.dynamic_tab,
    secondaryDynamicTab: config.secondary_dynamic_tab,
    initialTab: config.initial_tab,
    isImgSearchEnabled: config.is_img_search_enabled,
    latestAppBuild: config.latest_app_build,
    dynamicBanners: config.dynamic_banners || {},
    marketplaceSwitch: config.daily_switch,
    dynamicPdpUsps: config.dynamic_pdp_usps || [],
    appPermissions: {
      trackingAuthorization: config.app_permissions?.tracking_authorization ?? false,
      notificationSettingsEnabled: config.app_permissions?.notification_settings_enabled ?? false,
    },
    cardBrand: config.card_brand || {},
    abTests: abTestsOf(config),
    isCustomerAccountDeactivationEnabled: config.is_customer_account_deactivation_enabled,
    miscText: config.misc_text || {},
    miscConfig: config.misc_config || {},
    updateRequired: config.update_required || false,
    freshdeskChatChannels: config.freshdesk_chat_channels,
    featureFlags: config.featureFlags || {},
    version: config.version || 1,
    zarnOneOverlayContent: config.zarnOneOverlayContent || {},
  };
}

export function settingsReducer(state: SettingsState = initialState, action: UnknownAction): SettingsState {
  switch (action.type) {
    case SettingsActionTypes.SETTINGS_GET_SUCCESS:
      // An action without data gives the same settings as an empty configuration instead of
      // throwing.
      return settingsOf((action as ReturnType<typeof SettingsActions.getSettingsSuccess>).data ?? {});
    case StoreActionTypes.STORE_RESET_ALL:
      // Clears the settings of the marketplace being left; `marketplaceReducer` and
      // `whoamiReducer` keep theirs through the same action.
      return initialState;
    default:
      return state;
  }
}
