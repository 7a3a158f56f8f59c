import { type ReactNode, useMemo, useRef, useState } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import { FlatList, type FlatListHandle } from "../FlatList";
import { ScreenView } from "../ScreenView";
import { SearchInput } from "../SearchInput";
import { type ItemKey, readItem, type SelectableItem } from "../SelectableItem";
import { Text } from "../Text";
import type { ListStyles } from "./listStyles";

/** What both lists to choose from take. */
export interface SearchableListProps<Item extends SelectableItem> {
  list?: readonly Item[];
  itemIdKey?: ItemKey;
  itemTextKey?: ItemKey;
  addSearch?: boolean;
  filterPlaceholder?: string;
  autoFocus?: boolean;
  /** Shown when a search matches nothing. */
  emptyListError?: string;
  /** Stands above the search box. */
  filterName?: string;
  /** Stands above the rows and moves with them. */
  title?: string;
  /** Laid out for a bottom sheet. */
  isOverlay?: boolean;
  isLoading?: boolean;
}

interface Parts<Item extends SelectableItem> extends SearchableListProps<Item> {
  styles: ListStyles;
  heading?: ReactNode;
  renderRow: (item: Item) => ReactNode;
  /** Changes with what the rows show of the choice. */
  selection: unknown;
  buttons: ReactNode;
  /** Several buttons stand on a bar of their own. */
  hasBar?: boolean;
  /** The rows are radio buttons. */
  isOneOfMany?: boolean;
  onListLayout?: (height: number, rows: FlatListHandle["flatListRef"]) => void;
}

/** Only the shown text is searched, and an item without one never shows. */
export function filterList<Item>(list: readonly Item[] = [], searchText: string, textKey?: ItemKey): Item[] {
  const wanted = searchText.toLowerCase();
  return list.filter((item) => {
    const text = readItem(item, textKey);
    return text !== "" && text.toLowerCase().includes(wanted);
  });
}

/** Heading, search box, rows and buttons, on a screen of their own or in a sheet. */
export function SearchableList<Item extends SelectableItem>(props: Parts<Item>) {
  const { list, itemTextKey, addSearch, emptyListError, isOverlay, styles, title } = props;
  const flatList = useRef<FlatListHandle>(null);
  const [searchText, setSearchText] = useState("");
  const [listOverLayHeight, setListOverLayHeight] = useState(0);
  const rows = useMemo(() => filterList(list, searchText, itemTextKey), [list, searchText, itemTextKey]);
  const rowHeight = ThemeManager.metrics.listItemHeight();
  const isFruitless = rows.length === 0 && addSearch && emptyListError;

  const search = (text: string) => {
    setSearchText(text);
    // The best matches stand first, wherever the list was.
    flatList.current?.flatListRef?.scrollToOffset({ offset: 0, animated: false });
  };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // A search that leaves fewer rows must not pull the sheet down from under the finger.
    if (isOverlay && height > listOverLayHeight) setListOverLayHeight(height);
    props.onListLayout?.(height, flatList.current?.flatListRef ?? null);
  };
  const header = isFruitless ? (
    <Text allowFontScaling style={styles.empty}>
      {emptyListError}
    </Text>
  ) : title ? (
    <Text allowFontScaling style={styles.title}>
      {title}
    </Text>
  ) : null;

  return (
    <ScreenView
      offsetHeader={isOverlay ? "none" : "header"}
      isKeyboardAware={isOverlay}
      style={isOverlay && styles.sheet}
    >
      <View style={[styles.upper, isOverlay && styles.shrinking]}>
        {props.heading}
        {addSearch ? (
          <SearchInput
            onChangeText={search}
            placeholder={props.filterPlaceholder || undefined}
            autoFocus={props.autoFocus}
            returnKeyType="done"
            style={styles.search}
          />
        ) : null}
        <FlatList
          ref={flatList}
          data={rows}
          accessibilityRole={props.isOneOfMany ? "radiogroup" : undefined}
          renderItem={({ item }) => props.renderRow(item)}
          keyExtractor={(_item, index) => String(index)}
          extraData={props.selection}
          getItemLayout={(_data, index) => ({ length: rowHeight, offset: index * rowHeight, index })}
          ListHeaderComponent={header}
          isKeyboardAware
          offsetHeader="none"
          showsVerticalScrollIndicator={false}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          onLayout={onLayout}
          style={isOverlay && styles.shrinking}
          contentContainerStyle={[
            isOverlay && { minHeight: listOverLayHeight },
            !props.buttons && styles.rowsToEdge,
          ]}
        />
      </View>
      {props.buttons ? (
        <View style={[styles.lower, props.hasBar && styles.bar, isOverlay && styles.pushedDown]}>
          {props.buttons}
        </View>
      ) : null}
    </ScreenView>
  );
}
