import { View } from "react-native";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { Text } from "../Text";
import { Overlay, type OverlayProps } from "./Overlay";

const content = () => (
  <Text style={{ padding: 24, lineHeight: 22 }}>
    Leave it at my door, please.{"\n"}
    اتركه عند الباب من فضلك.
  </Text>
);

const sheet = (props?: Partial<OverlayProps>) => () => (
  <View style={{ height: 260 }}>
    <Overlay navigator={galleryNavigator()} {...props}>
      {content}
    </Overlay>
  </View>
);

export default {
  title: "Overlay",
  states: [
    { name: "Sheet", render: sheet() },
    { name: "Pop-up", render: sheet({ isPopup: true }) },
    { name: "Loading, must stay open", render: sheet({ isLoading: true, canBeClosed: false }) },
  ],
} satisfies Story;
