import { Image, type ImageSource } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import { present } from "../utils/present";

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
  const {
    navigator,
    list,
    selected,
    placeholder,
    overlayHeight,
    onSelect,
    icon = ThemeManager.icons.arrowDown,
  } = props;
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
    <Touchable accessibilityLabel={undefined} onPress={open} style={styles.button}>
      <Text style={[styles.text, selected && styles.answered]}>{selected?.name ?? placeholder}</Text>
      <Image source={icon()} style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  text: { flex: 1, fontSize: 15, color: "$steelColor" },
  answered: { fontWeight: "600", color: "$blackColor" },
  arrow: { width: 16, height: 16 },
});
