import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { SearchInput } from "../../../../src/kit/SearchInput";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

export interface FilterValue {
  code: string;
  name?: string;
  count?: number;
}

interface Props {
  /** Codes of the chosen values. */
  selectedItems: readonly string[];
  data: readonly FilterValue[];
  /** Given all that is chosen now. */
  onSelect: (values: FilterValue[]) => void;
}

/** As many as are seen at a glance; more than that can be searched. */
const FEW = 6;

/** The values of a filter, any number of which can be chosen. */
export function GroceryFilterGeneric({ selectedItems, data, onSelect }: Props) {
  const [typed, setTyped] = useState("");
  const [isWhole, setWhole] = useState(data.length <= FEW);
  const isChosen = ({ code }: FilterValue) => selectedItems.includes(code);
  /** The server may list only a part of them. */
  const unlisted = selectedItems.filter((code) => data.every((value) => value.code !== code));
  const toggle = (value: FilterValue) =>
    onSelect([
      ...unlisted.map((code) => ({ code })),
      ...data.filter((one) => (one.code === value.code ? !isChosen(one) : isChosen(one))),
    ]);

  const wanted = typed.trim().toLocaleLowerCase();
  // Sizes and years may come as numbers.
  const matching = data.filter(({ name = "" }) => String(name).toLocaleLowerCase().includes(wanted));
  const isCut = !isWhole && !wanted;
  // What is chosen never hides.
  const shown = isCut ? matching.filter((value, index) => index < FEW || isChosen(value)) : matching;
  return (
    <View>
      {data.length > FEW ? (
        <SearchInput
          value={typed}
          onChangeText={setTyped}
          placeholder={I18n.t("search")}
          style={styles.search}
        />
      ) : null}
      {shown.map((value) => (
        <RadioRow
          key={value.code}
          isMulti
          isSelected={isChosen(value)}
          title={value.name ?? value.code}
          onPress={() => toggle(value)}
        >
          <Text allowFontScaling style={styles.count}>
            {value.count}
          </Text>
        </RadioRow>
      ))}
      {isCut && shown.length < data.length ? (
        <Button
          title={I18n.t("grocery_filters_see_all")}
          onPress={() => setWhole(true)}
          style={styles.all}
          textStyle={styles.allText}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { marginBottom: 8, borderWidth: 1, borderColor: "$borderColor" },
  count: { color: "$groceryShuttleGray" },
  all: { alignSelf: "flex-start" },
  allText: { color: "$accentColor", textDecorationLine: "underline" },
});
