/*
 * Lets the customer choose several returnable items, each with a reason and, where needed, a
 * sub-reason and note, and leads on to the terms and the address. Answers live in one selection
 * record, which is changed through the pure helpers of returnSelection and narrowed to the loaded
 * entries on each render. The continue button opens the terms overlay, whose callbacks lead to the
 * policy page or to address selection with the finished entries. A reload keeps the answers, and
 * further pages are fetched until the chosen items are found or the pages run out.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { PreferenceDefault } from "../../account/PreferenceDefault";
import { usePages } from "../../api/usePages";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { NextPage } from "../../kit/NextPage";
import { OptimizedFlatList } from "../../kit/OptimizedFlatList";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { openWebPage } from "../../product/openWebPage";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { openChoice } from "../openChoice";
import { ReturnableItem } from "../ReturnableItem";
import type { ReturnableItemData } from "../ReturnData";
import { ReturnsService } from "../ReturnsService";
import { change, entriesOf, isComplete, offered, type Selection, select, unselect } from "./returnSelection";

export interface ReturnsFileScreenProps extends ScreenProps {
  /**
   * Runs when the address step reports the return, before this screen reloads its own list.
   */
  onReturnItems?: () => void;
}

/** Several items go back together: which, and why each of them? */
export const ReturnsFileScreen: ScreenComponent<ReturnsFileScreenProps> = ({ navigator, onReturnItems }) => {
  const returnables = usePages(ReturnsService.getReturnableList, ({ items }) => items);
  const { answer, entries, screenState, message, hasNextPage, load, loadNextPage } = returnables;
  // Holds each answer given, including those for items that the loaded pages don't show at the
  // moment. Dropping these on a reload would lose choices whose page is merely late.
  const [selectedItems, setSelectedItems] = useState<Selection>({});
  // What is shown, checked and filed comes from this narrowed copy. With items 4 and 7 chosen and
  // just 4 loaded so far, it holds one item against two in the state; if pages remain, 1 < 2 makes
  // isSought true and the next one is fetched.
  const selection = offered(selectedItems, entries);
  // After the list was loaded anew, some of it may stand on pages that are still to come.
  const isSought = hasNextPage && Object.keys(selection).length < Object.keys(selectedItems).length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page may have it
  useEffect(() => {
    // isSought can stay true from one page to the next, so entries must be a dependency too: it is
    // the new page that makes the effect run again.
    if (isSought) void loadNextPage();
  }, [isSought, entries, loadNextPage]);

  // Opens the reasons of an item with its present one marked. It serves both for the first choice
  // and for a later change of reason.
  const chooseReason = ({ itemId, reasonList }: ReturnableItemData) =>
    openChoice(navigator, {
      list: reasonList,
      selected: selection[itemId],
      // The sheet answers after this render, so the update starts from the current state. Starting
      // from the captured selection could undo a choice made in between.
      onSelect: (reason) => setSelectedItems((now) => select(now, itemId, reason)),
    });
  // The options come from the chosen reason and not from the item, so a reason has to be picked
  // first.
  const chooseSubReason = ({ itemId }: ReturnableItemData) =>
    openChoice(navigator, {
      list: selection[itemId]?.subReasonList,
      selected: selection[itemId]?.selectedSubReason,
      // Merges just the sub-reason, so a note already typed stays. If the item has lost its reason
      // meanwhile, change returns the selection as it was.
      onSelect: (selectedSubReason) => setSelectedItems((now) => change(now, itemId, { selectedSubReason })),
    });
  // A chosen item is dropped at once together with its answers. An unchosen one opens the reason
  // sheet and stays unchosen if no reason is picked there.
  const pressItem = (item: ReturnableItemData) => {
    if (selection[item.itemId]) setSelectedItems((now) => unselect(now, item.itemId));
    else chooseReason(item);
  };

  const showReturnPolicy = () => openWebPage(navigator, "/return-policy");
  // The entries are built when this runs, from the selection of the render in which the terms
  // overlay was opened.
  const showAddressSelection = () =>
    void navigator.push({
      screen: "zarn.ReturnsSelectAddressScreen",
      passProps: {
        isUpdateAddress: false,
        shippingAddresses: present(answer?.addresses),
        items: entriesOf(selection),
        onReturnItems: () => {
          // The opener hears of the return first; the reload then follows whether or not a
          // callback was given.
          onReturnItems?.();
          // Whoever has left the last step before its end sees this list again.
          void load(ScreenState.RELOADING);
        },
      },
    });
  // Both callbacks go to the overlay as props, so the overlay needs no knowledge of the selection.
  const acceptTerms = () =>
    void navigator.showOverlay({
      screen: "zarn.ReturnsAcceptTermsScreen",
      passProps: { showAddressSelection, showReturnPolicy },
    });
  // The list gets the selection as extraData because its rows depend on it while data stays the
  // same. Continue is disabled while chosen items are still being sought, since filing at that
  // point would leave out those on later pages.
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{ type: "RETURNABLES", isVisible: entries.length === 0, buttonAction: showReturnPolicy }}
      >
        {() => (
          <>
            <OptimizedFlatList
              data={entries}
              extraData={selection}
              keyExtractor={({ itemId }, index) => itemId || String(index)}
              isKeyboardAware
              offsetHeader="none"
              showsVerticalScrollIndicator={false}
              initialVisibleItems={6}
              initialItemHeight={ThemeManager.metrics.screenHeight() / 3}
              onEndReached={() => void loadNextPage()}
              ListFooterComponent={<NextPage pages={returnables} />}
              ListHeaderComponent={
                <View style={styles.header}>
                  <PreferenceDefault
                    data={answer?.refundPref}
                    navigator={navigator}
                    onChange={() => void load()}
                  />
                  <Text accessibilityRole="header" style={styles.title}>
                    {I18n.t("return_select_products")}
                  </Text>
                </View>
              }
              renderItem={({ item }) => (
                <ReturnableItem
                  item={item}
                  orderNumber={item.orderNr}
                  navigator={navigator}
                  isSelected={selection[item.itemId] !== undefined}
                  selectedReason={selection[item.itemId]}
                  selectedSubReason={selection[item.itemId]?.selectedSubReason}
                  onPressItem={() => pressItem(item)}
                  onPressReasons={() => chooseReason(item)}
                  onPressSubReasons={() => chooseSubReason(item)}
                  onNoteUpdate={(note) => setSelectedItems((now) => change(now, item.itemId, { note }))}
                />
              )}
            />
            <View style={styles.footer}>
              <PrimaryButton
                title={I18n.t("continue").toUpperCase()}
                disabled={isSought || !isComplete(selection)}
                onPress={acceptTerms}
              />
            </View>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};

// As a function, it looks the title up when the options are asked for and not when the module
// loads.
ReturnsFileScreen.options = () => ({ topBar: { title: { text: I18n.t("return_several_items") } } });

const styles = StyleSheet.create({
  header: { gap: 16, padding: "$edgeSpacing" },
  title: { fontSize: 17, fontWeight: "bold" },
  footer: { paddingBottom: "$safeAreaBottomSpacing" },
});
