/*
 * Offers a filter's values in a plain list, as a single or a multiple choice, on a screen or in a
 * sheet. The helpers in options turn the server's data into rows and the search into chosen ids,
 * and later turn the picked ids back into a search. That search goes to apply from useApplyFilter.
 * The lists hold the choice until it is done; this component keeps none of it.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Listing } from "../../../kit/Listing";
import { ListingMultiSelect } from "../../../kit/ListingMultiSelect";
import { Overlay } from "../../../kit/Overlay";
import type { ScreenProps } from "../../../navigation/screens";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { FilterDetailProps } from "../FilterDetailProps";
import { useApplyFilter } from "../useApplyFilter";
import { chosenIds, type Option, readOptions, takesOne, withOptions } from "./options";

/**
 * Ten options still come without a search field, eleven get one. Chosen values that the server
 * doesn't list are not counted.
 */
const MANY = 10;

/** The values of any filter that has no screen of its own. */
export function FilterGenericScreen(props: FilterDetailProps & ScreenProps) {
  const { navigator, search, code, data, isOverlay, filterName } = props;
  const { apply, isLoading, overlay } = useApplyFilter(props);
  const options = readOptions(code, data);
  const chosen = chosenIds(search, code, data);
  // What is chosen stays so until it is cleared, also where the server doesn't list it. Without a text it has no row.
  const unlisted = chosen.filter((id) => options.every((option) => option.id !== id));
  // With options a and b and the choices b and z, the list ends in z with an empty text. That
  // gives z an item, so a list that returns its chosen items can return z as well.
  const list = [...options, ...unlisted.map((id) => ({ id, text: "" }))];
  const done = (items: readonly Option[]) =>
    void apply(
      withOptions(
        search,
        code,
        data,
        items.map(({ id }) => id),
      ),
    );
  const shared = {
    list,
    itemIdKey: "id",
    itemTextKey: "text",
    addSearch: options.length > MANY,
    autoFocus: false,
    emptyListError: I18n.t("no_results_found"),
    filterName: isOverlay ? filterName : undefined,
    title: options.length > 0 ? (isOverlay ? undefined : filterName) : I18n.t("no_results_found"),
    isOverlay,
    isLoading,
  };
  // A function, because the sheet takes its content that way; the full screen calls it directly.
  // In the single list, taking the choice back gives no item, which is applied as an empty choice.
  const choice = () =>
    props.isSingleSelection || takesOne(code) ? (
      <Listing<Option>
        {...shared}
        selectedItem={list.find(({ id }) => chosen.includes(id))}
        showButtons
        handleSelectItem={(item) => done(item ? [item] : [])}
      />
    ) : (
      <ListingMultiSelect<Option> {...shared} selectedItems={chosen} handleDone={done} />
    );
  if (!isOverlay) return <View style={{ flex: 1 }}>{choice()}</View>;
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={filterName}
      shouldHandleKeyboard
      animationArbitraryHeight={0.9 * ThemeManager.metrics.screenHeight()}
      contentContainerStyle={{ flexShrink: 1 }}
    >
      {choice}
    </Overlay>
  );
}
