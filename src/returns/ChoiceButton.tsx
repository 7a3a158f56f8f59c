import type { ImageSource } from "../kit/Image";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { present } from "../utils/present";
import { ChoiceField } from "./ChoiceField";

interface Choice {
  code: string;
  name: string;
}

interface Props<Entry extends Choice> {
  navigator: ScreenNavigator;
  list: readonly Entry[] | undefined;
  selected: Entry | undefined;
  /** Stands there until something is chosen. */
  placeholder: string;
  icon?: () => ImageSource;
  overlayHeight?: number;
  onSelect: (entry: Entry) => void;
}

/** Shows what is chosen out of a list, which a press opens in a sheet. */
export function ChoiceButton<Entry extends Choice>(props: Props<Entry>) {
  const { navigator, list, selected, placeholder, icon, overlayHeight, onSelect } = props;
  const open = () =>
    void navigator.showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: present(list),
        itemIdKey: "code",
        itemTextKey: "name",
        selectedItem: selected,
        isOverlay: true,
        overlayHeight,
        onSelect,
      },
    });
  return (
    <ChoiceField
      text={selected?.name ?? placeholder}
      isAnswered={selected !== undefined}
      icon={icon}
      onPress={open}
    />
  );
}
