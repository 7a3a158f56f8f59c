/*
 * Lists the followed stores page by page and opens the one that is pressed. `usePages` fetches
 * through `getPage`, gathers the stores and reports state and message; the screen shares these out
 * between the feedback view, the list and a loader of its own. Reaching the end of the list asks
 * for the next page, and the button of the error view loads again.
 */
import { View } from "react-native";
import { usePages } from "../../api/usePages";
import { withRecord } from "../../api/withRecord";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { Loader } from "../../kit/Loader";
import { NextPage } from "../../kit/NextPage";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { BrandUtil } from "../BrandUtil";
import { FollowedStoresService } from "../FollowedStoresService";
import { StoreCard } from "./StoreCard";
import { styles } from "./styles";

/**
 * Brings an answer into the form given to `usePages`, with `nbPages` as `totalPages`: 3 stays 3, a
 * missing count becomes 1. Standing outside the component, it is the same function on each render.
 */
async function getPage(page: number) {
  const { data } = withRecord(await FollowedStoresService.getFollowedStores({ page }));
  return { data: { ...data, totalPages: data.nbPages ?? 1 } };
}

/** The stores that the customer follows, each a way into it. */
export const FollowedStoresScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const followed = usePages(getPage, ({ stores }) => stores);
  const { entries: stores, screenState, message, load, loadNextPage } = followed;
  // True for the first load and for later pages alike. It shows the loader and also holds back the
  // empty view, which would otherwise appear before the first stores have come.
  const isLoading = screenState === ScreenState.LOADING || followed.isLoadingPage;
  // During LOADING the feedback view is told SUCCESS, while other states reach it unchanged. The
  // list's keys include the index, so a store code that occurs twice still gives two keys, such as
  // "a-0" and "a-3".
  return (
    <ScreenView>
      <FeedbackView
        // The loader has its place at the foot.
        state={screenState === ScreenState.LOADING ? ScreenState.SUCCESS : screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{ isVisible: stores.length === 0 && !isLoading, type: "FOLLOWED_STORES" }}
      >
        {() => (
          <FlatList
            data={stores}
            offsetHeader="none"
            keyExtractor={({ storeCode }, index) => `${storeCode}-${index}`}
            renderItem={({ item }) => (
              <StoreCard store={item} onPress={(url) => BrandUtil.goToBrandStore(navigator, url)} />
            )}
            onEndReached={() => void loadNextPage()}
            ListFooterComponent={<NextPage pages={followed} placeholder={null} />}
            ListHeaderComponent={
              stores.length > 0 ? (
                <Text allowFontScaling accessibilityRole="header" style={styles.header}>
                  {I18n.t("followed_stores_header")}
                </Text>
              ) : null
            }
            contentContainerStyle={styles.list}
          />
        )}
      </FeedbackView>
      {isLoading && (
        <View style={styles.loader}>
          <Loader />
        </View>
      )}
    </ScreenView>
  );
};
