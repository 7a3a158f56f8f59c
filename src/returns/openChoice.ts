import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { present } from "../utils/present";

export interface Choice {
  code: string;
  name: string;
}

interface Options<Entry extends Choice> {
  list: readonly Entry[] | null | undefined;
  selected: Partial<Entry> | undefined;
  overlayHeight?: number;
  onSelect: (entry: Entry) => void;
}

/** Lets the customer choose a reason, or whatever else has a code and a name, in a sheet. */
export const openChoice = <Entry extends Choice>(
  navigator: ScreenNavigator,
  options: Options<Entry>,
): void => {
  const { list, selected, ...rest } = options;
  void navigator.showOverlay({
    screen: "zarn.ListingOverlayScreen",
    passProps: {
      ...rest,
      list: present(list),
      itemIdKey: "code",
      itemTextKey: "name",
      selectedItem: selected,
      isOverlay: true,
    },
  });
};
