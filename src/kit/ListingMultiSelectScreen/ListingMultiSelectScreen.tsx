/*
 * Puts the multiple-choice list on a pushed screen and leaves the screen once the choice is
 * applied. The list keeps the marks itself; this screen sees them when apply is pressed, passes
 * them to onDone and goes back.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import type { ScreenProps } from "../../navigation/screens";
import { ListingMultiSelect, type ListingMultiSelectProps } from "../ListingMultiSelect";
import type { SelectableItem } from "../SelectableItem";

/**
 * The props a caller may set; focus, the empty text and the apply handler are fixed below.
 */
type ListProps = "list" | "selectedItems" | "itemIdKey" | "itemTextKey" | "addSearch";

export interface ListingMultiSelectScreenProps
  extends ScreenProps,
    Pick<ListingMultiSelectProps<SelectableItem>, ListProps> {
  /** A method, so that it may name the kind of record that its own list holds. */
  onDone(items: SelectableItem[]): void;
}

export function ListingMultiSelectScreen(props: ListingMultiSelectScreenProps) {
  const { navigator, onDone } = props;
  // Reports before popping, so the owner has the new choice when its screen returns. An empty
  // array is a valid result and also leaves the screen.
  const finish = (items: SelectableItem[]) => {
    onDone(items);
    void navigator.pop();
  };
  return (
    <View style={{ flex: 1 }}>
      <ListingMultiSelect
        list={props.list}
        selectedItems={props.selectedItems}
        itemIdKey={props.itemIdKey}
        itemTextKey={props.itemTextKey}
        addSearch={props.addSearch}
        autoFocus={false}
        emptyListError={I18n.t("no_results_found")}
        handleDone={finish}
      />
    </View>
  );
}
