import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { ScalableHeaderView } from "../ScalableHeaderView";
import { ScrollView } from "../ScrollView";
import { Text } from "../Text";
import { HidableView } from "./HidableView";

const header = (
  <Text style={{ padding: 16, fontWeight: "bold", backgroundColor: ThemeManager.colors.softBrandColor() }}>
    Sort and filter
  </Text>
);

export default {
  title: "Headers",
  isWide: true,
  states: [
    {
      name: "HidableView: scroll down, then up",
      render: () => (
        <View style={{ height: 280 }}>
          <HidableView
            header={header}
            content={
              <ScrollView offsetHeader="none" scrollEventThrottle={16}>
                {Array.from({ length: 30 }, (_, index) => (
                  <Text key={index} style={{ padding: 12 }}>
                    Product {index + 1}
                  </Text>
                ))}
              </ScrollView>
            }
          />
        </View>
      ),
    },
    {
      name: "ScalableHeaderView on a short screen",
      render: () => (
        <View style={{ height: 280 }}>
          <ScalableHeaderView
            imageSource={ThemeManager.images.dailyNotify()}
            imageHeight={277}
            imageBackgroundColor={ThemeManager.colors.yellowColor()}
            imageBackgroundBottomOffset={30}
            imageTopSpacing={65}
          >
            <Text style={{ padding: 24, fontSize: 18, fontWeight: "bold" }}>We are coming to you soon</Text>
          </ScalableHeaderView>
        </View>
      ),
    },
  ],
} satisfies Story;
