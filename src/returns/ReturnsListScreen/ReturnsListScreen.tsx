/*
 * Lists the customer's returns page by page and offers two ways to file a new one. usePages
 * supplies the entries and the screen state; the cards are handed callbacks that open the other
 * screens through returnWays. Those screens get callbacks in return, by which they make this list
 * load again once something has changed. Two kinds of reload exist, one plain and one that keeps
 * the cards in view.
 */
import { View } from "react-native";
import { usePages } from "../../api/usePages";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { NextPage } from "../../kit/NextPage";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import type { ScreenProps } from "../../navigation/screens";
import { usePushOnce } from "../../navigation/usePushOnce";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { ReturnsService } from "../ReturnsService";
import { headed, returnWays } from "../returnWays";
import { ReturnCard } from "./ReturnCard";

/** What the customer sends back, and how it stands. */
export function ReturnsListScreen(props: ScreenProps) {
  // Lets one push through when two presses follow each other closely, such as on a card's row and
  // its mail button. The screens opened from here must therefore go through this navigator and not
  // through props.navigator.
  const navigator = usePushOnce(props.navigator);
  const returns = usePages(ReturnsService.getSingleReturnsList, ({ items }) => items);
  const { answer, entries, screenState, message, load, loadNextPage } = returns;
  // A missing flag counts as false, also before the first answer has arrived.
  const isTrackingAvailable = answer?.isTrackingAvailable === true;
  // Used after an error and when returns were filed or cancelled, where the entries themselves may
  // have changed.
  const reload = () => void load();
  // Reading messages changes just the counts, so the cards stay visible until the new answer
  // replaces them.
  const resetMessagesCount = () => void load(ScreenState.RELOADING);

  // The modal gets this screen's navigator besides its own props, and reports a filed return
  // through onSubmitReturnSuccess.
  const showReturnableItems = () =>
    void navigator.showModal({
      screen: "zarn.ReturnableListScreen",
      passProps: {
        returnsListScreenNavigator: navigator,
        onSubmitReturnSuccess: reload,
        isTrackingAvailable,
        ...headed(I18n.t("return_returnable_items_screen_header")),
      },
    });
  // The details screen can change this list in two ways: a cancelled return calls for the plain
  // reload, read messages for the one that keeps the cards.
  const showReturnDetailsScreen = (returnNumber: string) =>
    returnWays.showReturnDetailsScreen(navigator, {
      isTrackingAvailable,
      returnNumber,
      onCancelReturn: reload,
      resetMessagesCount,
    });

  // The footer stands outside FeedbackView and follows the screen state alone. It stays during a
  // reload that keeps the cards and is absent in states such as loading or failure. An empty list
  // doesn't hide it by itself, so a first return can be filed from here.
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: reload }}
        emptyView={{ type: "RETURN_REQUESTS", isVisible: entries.length === 0 }}
      >
        {() => (
          <>
            <FlatList
              data={entries}
              keyExtractor={({ returnItemNr }) => returnItemNr}
              offsetHeader="none"
              showsVerticalScrollIndicator={false}
              onEndReached={() => void loadNextPage()}
              ListFooterComponent={<NextPage pages={returns} />}
              renderItem={({ item }) => (
                <ReturnCard
                  item={item}
                  isTrackingAvailable={isTrackingAvailable}
                  showReturnDetailsScreen={showReturnDetailsScreen}
                  showStatusInfo={(one) => returnWays.showStatusInfo(navigator, one)}
                  showSellerMessages={({ returnItemNr }) =>
                    returnWays.showSellerMessages(navigator, returnItemNr, resetMessagesCount)
                  }
                  openTrackingRequestTimeline={(number) =>
                    returnWays.openTrackingRequestTimeline(navigator, number)
                  }
                />
              )}
            />
          </>
        )}
      </FeedbackView>
      {screenState === ScreenState.SUCCESS || screenState === ScreenState.RELOADING ? (
        <View style={styles.footer}>
          <Button
            title={I18n.t("return_several_items")}
            onPress={() =>
              void navigator.push({ screen: "zarn.ReturnsScreen", passProps: { onReturnItems: reload } })
            }
            style={styles.several}
            textStyle={styles.severalText}
          />
          <PrimaryButton addBorder title={I18n.t("file_a_new_return")} onPress={showReturnableItems} />
        </View>
      ) : null}
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "#F3F4F8" },
  footer: { paddingBottom: "$safeAreaBottomSpacing", backgroundColor: "$whiteColor" },
  several: { minHeight: 44 },
  severalText: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
});
