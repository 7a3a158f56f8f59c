/*
 * Lists the products that can be sent back, page by page, and opens the form for the one pressed.
 * usePages holds the entries and the loading state, which feed the list, its footer and the
 * feedback around them. When the form reports a new return, the news goes to the opener and this
 * list reloads, since what can go back may have changed.
 */
import { usePages } from "../../api/usePages";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { NextPage } from "../../kit/NextPage";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import type { StoreInfo } from "../../navigation/storeInfo";
import { openWebPage } from "../../product/openWebPage";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import type { ReturnableProductData } from "../ReturnData";
import { ReturnsService } from "../ReturnsService";
import { headed } from "../returnWays";
import { ReturnableCard } from "./ReturnableCard";

export interface ReturnableListScreenProps extends ScreenProps {
  /**
   * Not used for this screen's own moves; it is handed on to the form.
   */
  returnsListScreenNavigator: ScreenNavigator;
  /** The customer has a new return. */
  onSubmitReturnSuccess: () => void;
  /** Pick-ups can be followed. */
  isTrackingAvailable?: boolean;
  headerSettings?: StoreInfo;
}

/** Which of the things that came should go back? */
export function ReturnableListScreen(props: ReturnableListScreenProps) {
  const { navigator, returnsListScreenNavigator, onSubmitReturnSuccess, isTrackingAvailable } = props;
  // The second argument tells usePages where a page keeps its entries.
  const returnables = usePages(ReturnsService.getSingleReturnableList, ({ items }) => items);
  const { entries, screenState, message, load, loadNextPage } = returnables;

  // The whole returnable is spread into the form's props first, so the navigator, the callback and
  // the heading set after it win over fields of the same name.
  const openForm = (returnable: ReturnableProductData) =>
    void navigator.push({
      screen: "zarn.ReturnsSubmitItemScreen",
      passProps: {
        ...returnable,
        returnsListScreenNavigator,
        isTrackingAvailable,
        // The opener is told first, and the reload is not awaited, so the form need not wait for
        // the list.
        onSubmitReturnSuccess: () => {
          onSubmitReturnSuccess();
          // Whoever has left the form before its end sees this list again.
          void load(ScreenState.RELOADING);
        },
        ...headed(I18n.t("return_form_title")),
      },
    });
  // The list asks for the next page when its end is reached. Rows are keyed by item number, or by
  // position when a product has no details; such a key moves to another row if the order changes.
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{
          type: "RETURNABLES",
          isVisible: entries.length === 0,
          // With nothing to send back, the empty view offers the return policy page instead.
          buttonAction: () => openWebPage(navigator, "/return-policy"),
        }}
      >
        {() => (
          <>
            <FlatList
              data={entries}
              keyExtractor={({ productDetails }, index) => productDetails?.mpItemNr ?? String(index)}
              offsetHeader="none"
              onEndReached={() => void loadNextPage()}
              ListFooterComponent={<NextPage pages={returnables} />}
              renderItem={({ item }) => <ReturnableCard returnable={item} onPress={() => openForm(item)} />}
            />
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "#F3F4F8" },
});
