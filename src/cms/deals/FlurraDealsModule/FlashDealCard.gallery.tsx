/*
 * Shows one sample product in the gallery under different deal states, so that the overlays can be
 * compared.
 */
import { View } from "react-native";
import type { Story } from "../../../kit/gallery";
import { galleryNavigator } from "../../../kit/galleryNavigator";
import type { FlashDeal } from "../deals";
import { FlashDealCard } from "./FlashDealCard";

/**
 * The keys become the names of the states. The locked deal ends far in the future, so its clock
 * keeps running; the sold-out one has a link text, which brings up the button.
 */
const states: Readonly<Record<string, FlashDeal["overlay"]>> = {
  Live: { statusCode: "live" },
  Locked: {
    statusCode: "locked",
    countdownTimer: { endTime: "2099-01-01T00:00:00Z" },
    overlayMessage: { text: "Opens in" },
  },
  "Sold out": {
    statusCode: "sold-out",
    overlayMessage: { text: "All gone" },
    overlayLink: { text: "See similar", bgColor: "#FFFFFF", fontColor: "#1D1E24" },
  },
  "Not live": { statusCode: "not-live" },
};

export default {
  title: "FlashDealCard",
  states: Object.entries(states).map(([name, overlay]) => ({
    name,
    // The width is the one the row gives its cards. Neither isQuickAtc nor flags are set, so no
    // cart control appears in any state.
    render: () => (
      <View style={{ width: 156 }}>
        <FlashDealCard
          navigator={galleryNavigator()}
          deal={{
            label: { text: "40% off", bgColor: "#CF3340", fontColor: "#FFFFFF", fontWeight: "700" },
            title: { text: "Running shoes" },
            productImage: { url: "Z00512V_1", bgColor: "#E8F3EC" },
            subText: { originalPrice: 120, discountPrice: 72, fontColor: "#CF3340" },
            stock: "7 left",
            overlay,
          }}
        />
      </View>
    ),
  })),
} satisfies Story;
