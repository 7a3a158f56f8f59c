/*
 * Shows a header that slides away over a long list, to be tried by scrolling down and back up.
 */
import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { ScrollView } from "../ScrollView";
import { Text } from "../Text";
import { HidableView } from "./HidableView";

/**
 * Coloured, so that its edge is visible against the rows as it moves.
 */
const header = (
  <Text style={{ padding: 16, fontWeight: "bold", backgroundColor: ThemeManager.colors.softBrandColor() }}>
    Sort and filter
  </Text>
);

export default {
  title: "HidableView",
  isWide: true,
  states: [
    {
      name: "Scroll down, then up",
      // The fixed height matters: the view fills its parent, and thirty rows in 280 leave enough
      // to scroll for the header to hide and return.
      render: () => (
        <View style={{ height: 280 }}>
          <HidableView
            header={header}
            content={
              <ScrollView offsetHeader="none" scrollEventThrottle={16}>
                {Array.from({ length: 30 }, (_, index) => (
                  <Text key={index} style={{ paddingVertical: 12, paddingHorizontal: 16 }}>
                    Product {index + 1}
                  </Text>
                ))}
              </ScrollView>
            }
          />
        </View>
      ),
    },
  ],
} satisfies Story;
