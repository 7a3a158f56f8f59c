import type { AddressData, SelectedPin } from "../address/AddressData";
import type { EMIData } from "../payment/EMIData";
import type { MarketplaceKey } from "./MarketplaceContext";

/** The signed-in customer, as the whoami answer and the customer endpoints give it. */
export interface CustomerData {
  id?: string | number;
  email?: string;
  firstName?: string;
  lastName?: string;
  /** In which the customer gets mail and messages: an id of `I18n.languages`, whatever the app speaks. */
  languageCode?: string;
  joinDate?: string;
  primaryPhoneNumber?: string;
  customerProfile?: {
    /** "M" or "F". */
    gender?: string | null;
    /** "YYYY-MM-DD". */
    birthDate?: string | null;
    nationalityCountryCode?: string | null;
  } | null;
}

/** A banner for a place of the app, such as the cart. */
export interface DynamicBanner {
  /** The address of a picture. */
  image?: string;
  link_url?: string;
}

export interface AbTest {
  variant_nr?: number | string;
  config?: Record<string, string | number | boolean | null>;
}

/** How one marketplace shows in the switcher. */
export interface ExperienceSwitcherConfig {
  displayType?: string;
  subtext?: string;
  /** Seconds of absence after which the app returns to the default marketplace; empty or 0 for never. */
  appSessionTime?: number;
  isDefault?: boolean;
  name?: string;
  code?: string;
  imageKey?: string;
  bkgColorCode?: string;
  textColorCode?: string;
  isExternal?: boolean;
  iosAppUrl?: string;
  androidAppUrl?: string;
  playStoreUrl?: string;
  appStoreUrl?: string;
  /** Reach this marketplace through the splash screen although it could be switched to at once. */
  isFastSwitchDisabled?: boolean;
}

export interface DynamicTabData {
  title?: string;
  link_url?: string;
  icon?: string;
}

/** The settings of one marketplace as the server writes them; `settings` holds the app's own view of them. */
export interface ExperienceConfig {
  action?: string;
  ab_tests?: Record<string, AbTest | null> | null;
  sign_in_configs?: { homepage_img?: string };
  cdn?: Record<string, string>;
  country?: {
    city?: readonly unknown[];
    code?: string;
    currency_code?: string;
    currency_name?: string;
    dial_code?: string;
    free_shipping_min?: number;
    name?: string;
    phone_area_code?: readonly string[];
    /** Spelt as the server does. */
    wallet_topoup_enabled?: boolean;
    show_shipping_tracker?: boolean;
  };
  customer_care_number?: string;
  whatsapp_link?: string;
  emi?: EMIData;
  recommendation?: Record<string, unknown> | null;
  dynamic_tab?: DynamicTabData | null;
  secondary_dynamic_tab?: DynamicTabData | null;
  initial_tab?: unknown;
  is_img_search_enabled?: boolean;
  latest_app_build?: number | string;
  dynamic_banners?: Record<string, readonly DynamicBanner[] | null> | null;
  daily_switch?: Record<string, unknown>;
  dynamic_pdp_usps?: readonly unknown[] | null;
  app_permissions?: { tracking_authorization?: boolean; notification_settings_enabled?: boolean } | null;
  card_brand?: Record<string, unknown> | null;
  is_customer_account_deactivation_enabled?: boolean;
  misc_text?: Record<string, string> | null;
  misc_config?: Record<string, unknown> | null;
  update_required?: boolean | null;
  freshdesk_chat_channels?: Record<string, unknown>;
  featureFlags?: Record<string, unknown> | null;
  version?: number | null;
  zarnOneOverlayContent?: Record<string, unknown> | null;
}

/** One marketplace as it is offered to this customer at this place. */
export interface Experience {
  /** The marketplace key; the server may name some that the app does not know. */
  name: MarketplaceKey | (string & {});
  config: ExperienceConfig;
  switcherConfig?: ExperienceSwitcherConfig;
  selectedAddress?: AddressData;
  selectedPin?: SelectedPin;
  selectedZoneCode?: string;
  action?: string;
}

/** The server's account of who uses the app and what is offered to them. */
export interface WhoamiData {
  customer?: CustomerData;
  experiences?: readonly Experience[];
  /** Sent back with every request. */
  headers?: Record<string, string>;
  isNestedBottomTabsDisabled?: boolean;
}
