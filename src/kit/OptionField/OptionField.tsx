/*
 * Shows a form field whose value is picked from a list on another screen. The form's value is an
 * id, which is looked up in the list at each render to find the text to show. A press pushes the
 * listing screen with the list and an onSelect callback; that callback writes the new id to the
 * form, and the changed value comes back through the input prop. Nothing is kept in the component
 * itself.
 */
import { useContext } from "react";
import { type StyleProp, type TextStyle, View } from "react-native";
import MoneyThemeManager from "../../../marketplaces/money/theme/MoneyTheme";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { FieldBinding } from "../FieldBinding";
import { Image } from "../Image";
import { type ItemKey, readItem, type SelectableItem } from "../SelectableItem";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface OptionFieldProps extends FieldBinding {
  list: readonly SelectableItem[];
  itemIdKey?: ItemKey;
  itemTextKey?: ItemKey;
  title: string;
  placeholder?: string;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  navigator: ScreenNavigator;
}

/** A value that is chosen on a screen of its own. The form holds the id of the option. */
export function OptionField(props: OptionFieldProps) {
  const { input, meta, list, itemIdKey, itemTextKey, title, placeholder, navigator } = props;
  const isMoney = useContext(Marketplace.context).isMoney();
  // The form's value is made a string first, so a number 784 and a string "784" find the same
  // option. Where two options share an id, the first one wins.
  const chosen = list.find((item) => readItem(item, itemIdKey) === String(input.value));
  // Empty both when no option has the id and when the one found has no text; either way the
  // placeholder is drawn.
  const text = chosen === undefined ? "" : readItem(chosen, itemTextKey);

  const openList = () => {
    // Hands over the id and not the whole item, read with the same key as the lookup above; with
    // another key the choice would not be found again.
    const onSelect = (item: SelectableItem) => input.onChange(readItem(item, itemIdKey));
    void navigator.push({
      screen: "zarn.ListingScreen",
      passProps: { list, itemIdKey, itemTextKey, selectedItem: input.value, onSelect },
    });
  };

  // With a text, the title and the value are both drawn and the label is left out. Without one,
  // only the placeholder is drawn, so the label adds the title, as in "Nationality: Choose your
  // nationality". An error shows once the field has been touched, and as a live region it is
  // announced when it appears.
  return (
    <View>
      <Touchable
        // The title and the value speak for themselves.
        accessibilityLabel={text ? undefined : `${title}: ${placeholder ?? ""}`}
        activeOpacity={isMoney ? 0.7 : 0.2}
        onPress={openList}
        style={styles.field}
      >
        {text ? (
          <>
            <Text allowFontScaling style={[styles.title, props.titleStyle]}>
              {title}
            </Text>
            <View style={styles.row}>
              <Text allowFontScaling style={[styles.value, props.valueStyle]}>
                {text}
              </Text>
              <Image
                source={
                  isMoney ? MoneyThemeManager.icons.moneyChevronForward() : ThemeManager.icons.arrowRight()
                }
                style={styles.chevron}
              />
            </View>
          </>
        ) : (
          <Text allowFontScaling style={styles.placeholder}>
            {placeholder}
          </Text>
        )}
      </Touchable>
      {meta.touched && meta.error ? (
        <Text allowFontScaling accessibilityLiveRegion="polite">
          {meta.error}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Values that begin with "$" name theme colors, which the theme's own StyleSheet understands and
 * the one of React Native does not.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    justifyContent: "center",
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: "$grayColor",
  },
  title: { fontSize: 12, color: "$steelColor", marginBottom: 10 },
  row: { flexDirection: "row", alignItems: "center" },
  value: { flex: 1, fontSize: 15, fontWeight: "bold", color: "$charcoalGreyColor" },
  chevron: { width: 16, height: 16 },
  placeholder: { color: "$grayColor" },
});
