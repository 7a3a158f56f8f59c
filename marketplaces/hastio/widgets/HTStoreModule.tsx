import { HTStoreCard, type HTStoreCardProps } from "../stores";

/** A store that stands alone among the rows of a page. */
export const HTStoreModule = ({ store, navigator }: Pick<HTStoreCardProps, "store" | "navigator">) => (
  <HTStoreCard full store={store} navigator={navigator} />
);
