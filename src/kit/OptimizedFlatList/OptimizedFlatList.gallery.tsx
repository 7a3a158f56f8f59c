/*
 * Shows OptimizedFlatList in the gallery as a horizontal row of numbered tiles, far more than fit
 * on a screen.
 */
import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { OptimizedFlatList } from "./OptimizedFlatList";

const tiles = Array.from({ length: 200 }, (_, index) => index + 1);

export default {
  title: "OptimizedFlatList",
  states: [
    {
      name: "A row of 200 tiles",
      // The estimate of 120 is the tile's width of 112 plus its end margin of 8; change them
      // together. A horizontal list takes its estimate from initialItemWidth, not from
      // initialItemHeight.
      render: () => (
        <OptimizedFlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={tiles}
          initialItemWidth={120}
          renderItem={({ item }) => (
            <View
              style={{
                width: 112,
                height: 112,
                marginEnd: 8,
                alignItems: "center",
                justifyContent: "center",
                borderRadius: 12,
                backgroundColor: ThemeManager.colors.softBrandColor(),
              }}
            >
              <Text>{item}</Text>
            </View>
          )}
        />
      ),
    },
  ],
} satisfies Story;
