import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { Loader } from "../../kit/Loader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { BrandUtil } from "../BrandUtil";
import { StoreCard } from "./StoreCard";
import { styles } from "./styles";
import { useFollowedStores } from "./useFollowedStores";

/** The stores that the customer follows, each a way into it. */
export const FollowedStoresScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const { stores, isLoading, message, loadMore, screenState } = useFollowedStores();
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        message={message}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void loadMore() }}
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
            onEndReached={() => void loadMore()}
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
