/*
 * Wraps the single-choice list for navigation, either as a plain screen or inside an Overlay. The
 * list runs without its own buttons, so a press on a row reaches choose at once; that passes the
 * item to onSelect and then leaves in the way the screen was opened. The owner keeps the choice,
 * as nothing is stored here beyond a ref for closing the sheet.
 */
import { type ComponentRef, useContext, useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { Listing, type ListingProps } from "../Listing";
import { Overlay } from "../Overlay";
import type { SelectableItem } from "../SelectableItem";
import { styles as defaultStyles, moneyStyles } from "./styles";

type ListProps =
  | "list"
  | "selectedItem"
  | "itemIdKey"
  | "itemTextKey"
  | "addSearch"
  | "endAdornment"
  | "title"
  | "filterName"
  | "isOverlay";

export interface ListingScreenProps extends ScreenProps, Pick<ListingProps<SelectableItem>, ListProps> {
  /** A method, so that it may name the kind of record that its own list holds. */
  onSelect(item: SelectableItem): void;
  /** An exact height of the sheet's content. */
  overlayHeight?: number;
  /**
   * Checked before isOverlay, so a screen with both set is dismissed as a modal.
   */
  isModal?: boolean;
}

/** One choice out of a list, on a screen of its own or in a sheet, which leaves once it is made. */
export function ListingScreen(props: ListingScreenProps) {
  // An overlayHeight of 0 means that no exact height is set.
  const { navigator, onSelect, isOverlay, isModal, overlayHeight = 0, endAdornment = "" } = props;
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  const overlay = useRef<ComponentRef<typeof Overlay>>(null);

  // Undefined stands for no item and neither reports nor leaves. For an item, onSelect runs first,
  // so the owner is informed before the screen starts to go.
  const choose = (item: SelectableItem | undefined) => {
    if (item === undefined) return;
    onSelect(item);
    if (isModal) void navigator.dismissModal();
    else if (!isOverlay) void navigator.pop();
    else overlay.current?.close();
  };
  // A function because the Overlay takes its content as one; the plain screen calls it directly.
  const listing = () => (
    <Listing
      list={props.list}
      selectedItem={props.selectedItem}
      itemIdKey={props.itemIdKey}
      itemTextKey={props.itemTextKey}
      addSearch={props.addSearch}
      endAdornment={endAdornment}
      title={props.title}
      filterName={props.filterName}
      isOverlay={isOverlay}
      autoFocus={false}
      emptyListError={I18n.t("no_results_found")}
      handleSelectItem={choose}
    />
  );

  if (!isOverlay) return <View style={styles.screen}>{listing()}</View>;
  // The label falls back from filterName to title and then, if there is a search box, to the word
  // for search; empty texts are passed over. The animation height is nine tenths of the screen,
  // 720 on a screen of 800. An overlayHeight above 0 fixes the content's height, otherwise it
  // stretches.
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={props.filterName || props.title || (props.addSearch ? I18n.t("search") : undefined)}
      shouldHandleKeyboard={props.addSearch}
      animationArbitraryHeight={0.9 * ThemeManager.metrics.screenHeight()}
      childrenContainerStyle={[styles.sheet, overlayHeight > 0 ? { height: overlayHeight } : { flex: 1 }]}
    >
      {listing}
    </Overlay>
  );
}
