/*
 * Shows `TextDefault` with Latin and Arabic words side by side: plain, as a semibold title, and
 * with a larger word inside. In the last, a word of size 24 sits in lines only 16 high, where tall
 * letters have the least room.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { TextDefault as Text } from "./Text";

const { semiboldTextStyle } = ThemeManager.styles;

export default {
  title: "Text",
  states: [
    { name: "Base", render: () => <Text>Free delivery on your first order · توصيل مجاني لأول طلب</Text> },
    {
      name: "Semibold title",
      render: () => (
        <Text style={[semiboldTextStyle(), { fontSize: ThemeManager.metrics.appFontTitleMedium() }]}>
          Deals of the day · عروض اليوم
        </Text>
      ),
    },
    {
      name: "A larger word in a text that ends after two lines",
      render: () => (
        <Text numberOfLines={2} style={{ fontSize: 13, lineHeight: 16 }}>
          Free delivery <Text style={{ fontSize: 24 }}>مجاني</Text>
        </Text>
      ),
    },
  ],
} satisfies Story;
