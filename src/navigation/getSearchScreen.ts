import { Marketplace } from "../marketplace/Marketplace";

/** Where the selected marketplace searches. */
export const getSearchScreen = () => `zarn.${Marketplace.shop.search.screen}` as const;
