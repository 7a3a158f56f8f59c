/*
 * Lets the customer label an address as home or work, with one button for each choice that
 * AddressLabel offers. A press goes two ways: into local state, which lights the button, and
 * through `input.onChange` to the form. Both get the id, not the translated text, so the label
 * doesn't depend on the language.
 */
import { useState } from "react";
import { View } from "react-native";
import type { FieldBinding } from "../../kit/FieldBinding";
import { Image } from "../../kit/Image";
import { SelectButton } from "../../kit/SelectButton";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { AddressLabel } from "../AddressLabel";

interface Props {
  title: string;
  input: Pick<FieldBinding["input"], "value" | "onChange">;
}

/**
 * The keys are the ids from `AddressLabel.getLabels`; a further label needs an entry here too,
 * because the row calls `icons[id]` directly.
 */
const icons = {
  HOME: (isSelected: boolean) =>
    isSelected ? ThemeManager.icons.addressLabelHomeSelected() : ThemeManager.icons.addressLabelHome(),
  WORK: (isSelected: boolean) =>
    isSelected ? ThemeManager.icons.addressLabelWorkSelected() : ThemeManager.icons.addressLabelWork(),
};

/** Home or work. A word of the customer's own stays until one of them is pressed. */
export function AddressLabelField({ title, input }: Props) {
  // `input.value` is read on the first render only, so a later change from outside doesn't move
  // the highlight. An empty value becomes "NONE", which like "Grandma" equals no id and leaves
  // both buttons unlit.
  const [current, setCurrent] = useState(input.value || "NONE");
  const select = (id: string) => {
    setCurrent(id);
    input.onChange(id);
  };
  return (
    <View>
      <Text allowFontScaling style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>
        {AddressLabel.getLabels.map(({ id, text }) => {
          const isSelected = id === current;
          return (
            <SelectButton
              key={id}
              isSelected={isSelected}
              selectedText={text}
              pressHandler={() => select(id)}
              selectedViewStyle={styles.selected}
              selectedTextStyle={styles.selectedText}
              unSelectedViewStyle={styles.button}
              renderBefore={() => <Image source={icons[id](isSelected)} style={styles.icon} />}
            />
          );
        })}
      </View>
    </View>
  );
}

/**
 * Shared by both states, so that a button keeps its size when it is selected.
 */
const button = { minHeight: 40, paddingHorizontal: 16, borderRadius: 20 } as const;

const styles = StyleSheet.create({
  title: { marginBottom: 8, fontSize: 12, color: "$steelColor" },
  row: { flexDirection: "row", gap: 10 },
  button: { ...button, borderColor: "$borderColor" },
  selected: { ...button, borderColor: "$accentColor", backgroundColor: "$accentColor" },
  selectedText: { color: "$whiteColor" },
  icon: { width: 15, height: 15 },
});
