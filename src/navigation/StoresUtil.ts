/*
 * Keeps store info per tab index in the app store's state and derives top bar options and search
 * scopes from it. Nothing is cached here: each call reads the current state, so a reset of the app
 * store also clears what the tabs show. While no app store is set, reads find no info and writes
 * are dropped without an error.
 */
import { Platform } from "react-native";
import type { TopBarOptions } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceContext } from "../marketplace/MarketplaceContext";
import { appStore } from "../store/appStore";
import { ButtonsSet } from "./ButtonsSet";
import { type HeaderType, HeaderTypes } from "./HeaderTypes";
import { type StoreInfo, StoreInfoActions, type StoreInfoState } from "./storeInfo";

/** Where a search looks: one store, or the whole marketplace. */
export interface StoreSearchOption {
  code: string;
  name: string;
}

/** The store whose pages a tab shows, and what follows from it for the top bar and for searches. */
export class StoresUtil {
  /**
   * Marks the option without a store filter; `getStoreCodeSearchQuery` turns it into an empty
   * string.
   */
  static readonly defaultSearchStoreCode = "all";

  static getStoreInfoTabs(): StoreInfoState["tabs"] {
    return appStore.getState()?.storeInfo.tabs ?? {};
  }

  static getStoreInfoActions(): { setTabStoreInfo: (tabIndex: number, data?: StoreInfo) => void } | null {
    const store = appStore.get();
    if (!store) return null;
    return {
      setTabStoreInfo: (tabIndex, data) => {
        store.dispatch(StoreInfoActions.setTabStoreInfo(tabIndex, data));
      },
    };
  }

  static getStoreInfo(tabIndex: number): StoreInfo | undefined {
    return StoresUtil.getStoreInfoTabs()[tabIndex];
  }

  static setStoreInfo(data: StoreInfo | undefined, tabIndex: number): void {
    // The optional call covers the null that stands for a missing app store.
    StoresUtil.getStoreInfoActions()?.setTabStoreInfo(tabIndex, data);
  }

  static clearStoreInfo(tabIndex: number): void {
    StoresUtil.setStoreInfo(undefined, tabIndex);
  }

  static isSameStore(data: StoreInfo | undefined, tabIndex: number): boolean {
    // Compares codes only, so a changed name or colour still counts as the same store. Two missing
    // stores are equal as well.
    return StoresUtil.getStoreInfo(tabIndex)?.storeCode === data?.storeCode;
  }

  static getTopBarOptions(
    screenHeader: HeaderType,
    screenTabIndex: number | undefined,
    data: StoreInfo | undefined,
    context: MarketplaceContext,
  ): TopBarOptions {
    // Data that is passed in wins, even an empty object; only null or undefined falls back to the
    // tab's store. The index is compared with undefined because 0 is a valid index.
    const storeInfo =
      data ?? (screenTabIndex === undefined ? undefined : StoresUtil.getStoreInfo(screenTabIndex));
    // Used for the Android title alone. On iOS the same component arrives among the buttons from
    // ButtonsSet.
    const name =
      screenHeader === HeaderTypes.BACK_ES
        ? Marketplace.getExperienceSwitcherCompNameFromContext(context)
        : Marketplace.getLogoNameFromContext(context);
    const passProps = { storeInfo, screenTabIndex, screenHeader, marketplaceParentContext: context };
    return {
      elevation: 0,
      borderHeight: 0,
      noBorder: true,
      scrollEdgeAppearance: { active: true, noBorder: true },
      background: { color: storeInfo?.settings?.color || "rgba(255,255,255,1)" },
      ...(Platform.OS === "android" && {
        title: { component: { name, alignment: "center", passProps } },
      }),
      ...ButtonsSet.buttons(screenHeader, storeInfo, screenTabIndex, context),
    };
  }

  /** The store comes first, then the whole marketplace. Outside a store there is nothing to choose. */
  static getStoreSearchOptions(tabIndex: number): StoreSearchOption[] {
    const storeInfo = StoresUtil.getStoreInfo(tabIndex);
    // An empty object counts as being outside a store.
    if (!storeInfo || Object.keys(storeInfo).length === 0) return [];
    return [StoresUtil.getDefaultStoreOption(tabIndex), StoresUtil.wholeMarketplace()];
  }

  static getDefaultStoreOption(tabIndex: number): StoreSearchOption {
    const storeInfo = StoresUtil.getStoreInfo(tabIndex);
    const { code, name } = StoresUtil.wholeMarketplace();
    // Code and name fall back separately, and empty strings do too: a store with the code "apl"
    // and no name is listed under the marketplace's name but still searched by "apl".
    return { code: storeInfo?.storeCode || code, name: storeInfo?.settings?.name || name };
  }

  static getStoreCodeSearchQuery({ code }: StoreSearchOption): string {
    return code === StoresUtil.defaultSearchStoreCode ? "" : `&store=${code}`;
  }

  private static wholeMarketplace(): StoreSearchOption {
    return { code: StoresUtil.defaultSearchStoreCode, name: Marketplace.getMarketplaceName() };
  }
}
