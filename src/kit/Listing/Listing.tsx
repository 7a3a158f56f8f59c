/*
 * Keeps the single choice of a list and leaves filtering, layout and the search box to
 * SearchableList. The choice starts from the selectedItem prop and then lives in state, which
 * marks the rows. Without showButtons a press marks a row and reports it at once; with it, presses
 * and clearing change the mark alone and the apply button reports whatever is marked. The first
 * usable layout also scrolls the initial choice into view.
 */
import { useContext, useRef, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import type { FlatListHandle } from "../FlatList";
import { ListItem } from "../ListItem";
import { PrimaryButton } from "../PrimaryButton";
import { type ItemKey, isDisabled, isSameItem, readItem, type SelectableItem } from "../SelectableItem";
import { Text } from "../Text";
import { ClearAllButton, ListButton } from "./ListButton";
import { styles as defaultStyles, moneyStyles } from "./listStyles";
import { filterList, SearchableList, type SearchableListProps } from "./SearchableList";
import { scrollToSelectedItem } from "./scrollToSelectedItem";

export interface ListingProps<Item extends SelectableItem> extends SearchableListProps<Item> {
  /** The item or its id, as the list starts. */
  selectedItem?: unknown;
  /**
   * Receives undefined when apply is pressed while nothing is marked, for instance after clearing.
   */
  handleSelectItem?: (item: Item | undefined) => void;
  disableSelected?: boolean;
  /** The field shown at the end of each row, in place of the selection mark. */
  endAdornment?: ItemKey;
  /** A press only marks a row; the apply button reports it. */
  showButtons?: boolean;
}

/** A list of which one item is chosen. */
export function Listing<Item extends SelectableItem>(props: ListingProps<Item>) {
  const {
    list = [],
    itemIdKey,
    itemTextKey,
    handleSelectItem,
    endAdornment,
    filterName,
    showButtons,
  } = props;
  // The context picks between the default and the money style set, so both need the same keys.
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  // May hold an id at first and a whole item after a press; isSameItem compares either form with a
  // row.
  const [selectedItem, setSelectedItem] = useState(props.selectedItem);
  // A ref, not state: setting it must not cause a render, and it has to outlive renders so that
  // later layouts do not scroll again.
  const scrollDone = useRef(false);

  const select = (item: Item) => {
    setSelectedItem(item);
    if (!showButtons) handleSelectItem?.(item);
  };
  // Clearing is not reported here. The owner learns of it when apply is pressed.
  const onClearBtnPressed = () => {
    setSelectedItem(undefined);
    AnalyticsZAT.track("filter_clear_pressed");
  };
  const onDone = () => handleSelectItem?.(selectedItem as Item | undefined);

  const onListLayout = (height: number, rows: FlatListHandle["flatListRef"]) => {
    // Whole rows that fit: a height of 450 with rows of 44 gives 10. A list lower than one row
    // gives 0, and the next line then waits for a later layout.
    const visible = Math.floor(height / ThemeManager.metrics.listItemHeight());
    if (scrollDone.current || !rows || visible < 1 || !props.selectedItem) return;
    // Positions must be counted among the rows as drawn, without items that have no text. If such
    // an item stood before the chosen one, its index in the raw list would be one too high.
    const shown = filterList(list, "", itemTextKey);
    const position = shown.findIndex((item) => isSameItem(item, props.selectedItem, itemIdKey));
    scrollToSelectedItem(rows, { position, count: shown.length, visible });
    // Set even if the item was not found and nothing moved, so a later layout, such as after a
    // search, does not take the list away from the user.
    scrollDone.current = true;
  };

  const buttons = showButtons ? (
    <View style={styles.buttons}>
      <ClearAllButton styles={styles} onPress={onClearBtnPressed} />
      <ListButton style={[styles.cell, styles.applyCell]}>
        <PrimaryButton title={I18n.t("apply")} onPress={onDone} isLoading={props.isLoading} />
      </ListButton>
    </View>
  ) : null;

  // The props are spread first, so the styles, heading and handlers given after them win over any
  // of the same name.
  return (
    <SearchableList
      {...props}
      styles={styles}
      heading={
        filterName ? (
          <Text allowFontScaling style={[styles.heading, styles.headingSize]}>
            {filterName}
          </Text>
        ) : null
      }
      selection={selectedItem}
      buttons={buttons}
      hasBar
      isOneOfMany
      onListLayout={onListLayout}
      renderRow={(item) => (
        <ListItem
          text={readItem(item, itemTextKey)}
          handleSelectItem={() => select(item)}
          isSelected={isSameItem(item, selectedItem, itemIdKey)}
          isDisabled={isDisabled(item)}
          disableSelected={props.disableSelected}
          endAdornment={endAdornment ? readItem(item, endAdornment) : ""}
        />
      )}
    />
  );
}
