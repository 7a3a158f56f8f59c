/*
 * Lists the items that can be claimed for, page by page, and opens the form for the one that is
 * pressed. The reasons, limits and addresses which the form needs come with the same answer as the
 * items, so the form gets them as props. When a claim has been submitted, the news goes to the
 * opener of this screen first, and then this list is loaded again.
 */
import { View } from "react-native";
import { usePages } from "../../api/usePages";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { Image } from "../../kit/Image";
import { NextPage } from "../../kit/NextPage";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { ClaimableItem } from "../ClaimData";
import { ClaimItem } from "../ClaimItem";
import { ClaimsService } from "../ClaimsService";

/**
 * The opener's callback is called for each claim that the form reports, before this list reloads.
 */
export interface ClaimsFileScreenProps extends ScreenProps {
  onClaimSubmit: () => void;
}

/** Which of the customer's things needs its warranty? */
export const ClaimsFileScreen: ScreenComponent<ClaimsFileScreenProps> = ({ navigator, onClaimSubmit }) => {
  // The selector picks the items that make up `entries`; everything else in the answer is read
  // from `answer`.
  const claimables = usePages(ClaimsService.getClaimableList, ({ items }) => items);
  const { answer, entries, screenState, message, load, loadNextPage } = claimables;
  // Reasons and addresses pass through present, as the server may leave them out, while `misc`
  // stays optional.
  const openForm = (item: ClaimableItem) =>
    void navigator.push({
      screen: "zarn.ClaimsSubmitScreen",
      passProps: {
        item,
        reasons: present(answer?.reasons),
        misc: answer?.misc,
        addresses: present(answer?.addresses),
        // Wraps the callback from the props, so one submission refreshes both the opener and this
        // list.
        onClaimSubmit: () => {
          onClaimSubmit();
          // Whoever has left the form before its end sees this list again.
          void load(ScreenState.RELOADING);
        },
      },
    });
  // The list sits in a function, so its elements are created only when FeedbackView calls it. The
  // header caption and the footer for the next page are parts of the list and scroll with it.
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{ type: "CLAIMABLES", isVisible: entries.length === 0 }}
      >
        {() => (
          <>
            <FlatList
              data={entries}
              keyExtractor={({ itemId }) => itemId}
              offsetHeader="none"
              onEndReached={() => void loadNextPage()}
              ListFooterComponent={<NextPage pages={claimables} />}
              ListHeaderComponent={<Text style={styles.caption}>{I18n.t("claim_select_item")}</Text>}
              renderItem={({ item }) => (
                <Touchable accessibilityLabel={undefined} onPress={() => openForm(item)} style={styles.row}>
                  <View style={styles.item}>
                    <ClaimItem item={item} />
                  </View>
                  <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
                </Touchable>
              )}
            />
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
ClaimsFileScreen.options = () => ({ topBar: { title: { text: I18n.t("file_new_claim") } } });

/**
 * `item` takes the free width and pushes the arrow to the end of the row; paddingEnd follows the
 * reading direction, as Arabic runs from right to left.
 */
const styles = StyleSheet.create({
  caption: { padding: "$edgeSpacing", fontSize: 15, color: "$steelColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingEnd: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  item: { flex: 1 },
  arrow: { width: 16, height: 16 },
});
