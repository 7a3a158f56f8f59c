/*
 * Shows a long list built from three sections: a single title row, a thousand rows of data, and an
 * empty list with its header and its replacement row.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { CompoundFlatList } from "./CompoundFlatList";
import { section } from "./sections";

/**
 * Returns a function, since a section's renderers are called only when their row is drawn.
 */
const title = (text: string) => () => (
  <Text accessibilityRole="header" style={{ padding: 16, fontSize: 18, fontWeight: "bold" }}>
    {text}
  </Text>
);
const row = (text: string) => <Text style={{ paddingHorizontal: 16, paddingVertical: 12 }}>{text}</Text>;
const thousand = Array.from({ length: 1000 }, (_, index) => index + 1);

export default {
  title: "CompoundFlatList",
  isWide: true,
  states: [
    {
      name: "A thousand rows",
      // The fixed height gives the list a window to scroll in.
      render: () => (
        <View style={{ height: 320 }}>
          <CompoundFlatList
            offsetHeader="none"
            compoundData={[
              { renderItem: title("Orders") },
              section({ data: thousand, renderItem: (number) => row(`Order ${number}`) }),
              { data: [], renderHeader: title("Returns"), emptyView: () => row("No returns") },
            ]}
          />
        </View>
      ),
    },
  ],
} satisfies Story;
