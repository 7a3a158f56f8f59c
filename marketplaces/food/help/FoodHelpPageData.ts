/** What the help pages of an order are made of. Which members are there depends on the type. */
export interface FoodHelpModuleData {
  /** One of `FoodHelpModuleTypes`. */
  type: string;
  /** Names the customer's answer in the complaint. */
  externalRef?: string;
  isRequired?: boolean;
  defaultValue?: FoodHelpValue;
  /** What the customer has said. It stays on the phone until the complaint is sent. */
  value?: FoodHelpValue;
  displayDetails?: {
    outerSpacing?: { top?: number; bottom?: number };
    /** Stands beneath the page. */
    isSticky?: boolean;
    /** A quieter button. */
    isSecondary?: boolean;
    titleAlignment?: FoodHelpAlignment;
    textAlignment?: FoodHelpAlignment;
  };
  title?: string;
  /** With mark-up in a paragraph. */
  text?: string;
  screenCode?: string;
  primaryButton?: FoodHelpButtonData;
  secondaryButton?: FoodHelpButtonData;
  items?: readonly FoodHelpItemData[];
  placeholder?: string;
  maxLength?: number;
  /** Where the complaint goes. */
  link?: string;
  /** The address of a picture. */
  image_key?: string;
}

/** A choice or a text, or how many of which item. */
export type FoodHelpValue = string | Readonly<Record<string, number>>;

export type FoodHelpAlignment = "left" | "right" | "center" | "justify" | "auto";

export interface FoodHelpItemData {
  value: string;
  text?: string;
  description?: string;
  /** How many there can be. */
  min?: number;
  max?: number;
}

export interface FoodHelpButtonData {
  text?: string;
  iconUrl?: string;
  /** "chat", "track_order", a "tel:" address or the code of a page. */
  action?: string;
  /** The same where there is no action. */
  screenCode?: string;
  /** Asked before anything happens. */
  alert?: { title?: string; message?: string; confirmText?: string; cancelText?: string };
}

export interface FoodHelpPageData {
  title?: string;
  modules?: readonly FoodHelpModuleData[];
}

export interface FoodHelpComplaintData {
  /** That of the page with the form. The first page has none. */
  screenCode?: string;
  data: readonly FoodHelpEntry[];
}

/** One answer of the customer's complaint. */
export interface FoodHelpEntry {
  externalRef?: string;
  text?: string;
  url?: string;
  items?: readonly (string | { value: string; quantity: number })[];
}
