/*
 * Lists stores by a paginated search of type "store", narrowed by a department code and by further
 * parameters from the caller. The search hook holds the rows and the paging; the screen hands them
 * to HTModuleWrapper, along with what to show when there are none. That empty view carries the
 * error and the reload.
 */
import { View } from "react-native";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import type { HTContentSearch } from "../../catalog/HTCatalogService";
import { useHTContentSearchPaginated } from "../../catalog/useHTContentSearchPaginated";
import { HTModuleWrapper } from "../../home/HTModuleWrapper";
import { NothingHere } from "../../home/NothingHere";
import { styles } from "../styles";

export interface HTStoreListingScreenProps extends ScreenProps {
  /** The department; without its code all stores are listed. */
  data?: { storeType?: string; title?: string };
  /** What else the stores are looked for by. */
  queryParams?: Partial<HTContentSearch>;
}

/** The stores of a department. */
export const HTStoreListingScreen: ScreenComponent = (props: HTStoreListingScreenProps) => {
  const { data: department, queryParams, navigator } = props;
  const storeType = department?.storeType;
  // Without a department code the spread adds no filter; with "7" it adds "f[department_code]":
  // "7". queryParams comes last, so its values win over those before it.
  const { data, isLoading, error, loadMore, reload } = useHTContentSearchPaginated(
    { type: "store", ...(storeType && { "f[department_code]": storeType }), ...queryParams },
    navigator,
  );
  return (
    <View style={styles.screen}>
      <HTModuleWrapper
        modules={data}
        navigator={navigator}
        loadMore={loadMore}
        isDataLoading={isLoading}
        emptyView={<NothingHere error={error} onRetry={reload} />}
      />
    </View>
  );
};

// The title is read from the passed props, before any stores are loaded. Both data and its title
// may be absent, hence the fallback.
HTStoreListingScreen.options = ({ data }) => ({
  topBar: { drawBehind: false, title: { text: (data as HTStoreListingScreenProps["data"])?.title ?? "" } },
});
