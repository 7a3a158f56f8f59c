/*
 * Keeps several choices from a list in the order they were made and hands them over when apply is
 * pressed. The given items or ids are resolved to the list's own items once, at the start; after
 * that presses toggle them in state. SearchableList filters and lays out the rows, and the
 * selection passed to it makes them redraw. Where the clear button stands depends on the
 * marketplace: beside apply on food, otherwise in the heading of a sheet.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { Button } from "../Button";
import { ListItem } from "../ListItem";
import { ClearAllButton, ListButton } from "../Listing/ListButton";
import { styles as listStyles } from "../Listing/listStyles";
import { SearchableList, type SearchableListProps } from "../Listing/SearchableList";
import { PrimaryButton } from "../PrimaryButton";
import { isDisabled, isSameItem, readItem, type SelectableItem } from "../SelectableItem";
import { Text } from "../Text";

export interface ListingMultiSelectProps<Item extends SelectableItem> extends SearchableListProps<Item> {
  /** Items or their ids, as the list starts. */
  selectedItems?: readonly unknown[];
  /** Receives the chosen items in the order of choosing. */
  handleDone?: (items: Item[]) => void;
}

/** A list of which any number of items is chosen. */
export function ListingMultiSelect<Item extends SelectableItem>(props: ListingMultiSelectProps<Item>) {
  const { list = [], itemIdKey, itemTextKey, handleDone, filterName, isOverlay, isLoading } = props;
  // Runs on the first render alone, so later changes of selectedItems or list do not alter the
  // choice. An entry without a match becomes an empty array, which flatMap drops: "1" and an item
  // with id 99, against ids 1 to 4, leave just the item with id 1.
  const [selectedItems, setSelectedItems] = useState<readonly Item[]>(() =>
    (props.selectedItems ?? []).flatMap(
      (selected) => list.find((item) => isSameItem(item, selected, itemIdKey)) ?? [],
    ),
  );

  // Works on the state handed to the updater, so presses that follow each other quickly build on
  // one another.
  const toggle = (item: Item) =>
    setSelectedItems((selected) => {
      const others = selected.filter((one) => !isSameItem(one, item, itemIdKey));
      // A shorter array means the item was chosen and is now out; otherwise it goes to the end.
      // Pressing 1, 2, 1 gives [1], [1, 2], [2], and choosing 1 once more would put it after 2.
      return others.length < selected.length ? others : [...selected, item];
    });
  // Empties the marks without calling handleDone; the empty choice is handed over by the next
  // apply.
  const onClearBtnPressed = () => {
    setSelectedItems([]);
    AnalyticsZAT.track("filter_clear_pressed");
  };

  const isFood = Marketplace.isFood();
  // True on marketplaces other than Zarn, and on Zarn while loading. Both buttons get the same
  // value, so they change together.
  const isQuiet = !Marketplace.isZarn() || isLoading;
  // Needs both a sheet and a filterName. Off food the clear button is part of this heading, so it
  // goes away with it.
  const heading =
    isOverlay && filterName ? (
      <View style={styles.heading}>
        <Text allowFontScaling style={styles.headingText}>
          {filterName}
        </Text>
        {isFood ? null : (
          <Button
            title={I18n.t("clear")}
            onPress={onClearBtnPressed}
            style={styles.clear}
            textStyle={styles.clearText}
          />
        )}
      </View>
    ) : null;
  // Hands over a copy, so a receiver that sorts or changes its array does not touch the state. The
  // narrower applyCell is added on food, where the clear button shares the row.
  const apply = (
    <ListButton style={[listStyles.cell, isFood && listStyles.applyCell]} isQuiet={isQuiet}>
      <PrimaryButton
        title={I18n.t("apply")}
        onPress={() => handleDone?.([...selectedItems])}
        isLoading={isLoading}
      />
    </ListButton>
  );
  // Food puts two buttons in a row, which is also when hasBar gives them a bar of their own.
  const buttons = isFood ? (
    <View style={listStyles.buttons}>
      <ClearAllButton styles={listStyles} onPress={onClearBtnPressed} isQuiet={isQuiet} />
      {apply}
    </View>
  ) : (
    apply
  );

  return (
    <SearchableList
      {...props}
      styles={listStyles}
      heading={heading}
      selection={selectedItems}
      buttons={buttons}
      hasBar={isFood}
      renderRow={(item) => (
        <ListItem
          isMultiSelect
          text={readItem(item, itemTextKey)}
          handleSelectItem={() => toggle(item)}
          isSelected={selectedItems.some((selected) => isSameItem(selected, item, itemIdKey))}
          isDisabled={isDisabled(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginVertical: "$edgeSpacing",
  },
  headingText: {
    flex: 1,
    fontWeight: "bold",
    fontSize: () => (Marketplace.isInstant() ? "$instantHeading" : "$appFontTitleSmall"),
  },
  clear: { minWidth: 40 },
  clearText: { fontSize: "$increasedBaseFont", color: "$accentColor", textDecorationLine: "underline" },
});
