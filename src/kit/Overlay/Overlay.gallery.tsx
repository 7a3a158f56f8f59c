import { useState } from "react";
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

function Example(props: Partial<OverlayProps>) {
  const [round, setRound] = useState(0);
  // It comes up again when it has left.
  const navigator = { ...galleryNavigator(), dismissOverlay: async () => setRound(round + 1) };
  return (
    <View style={{ height: 260 }}>
      <Overlay key={round} navigator={navigator} {...props}>
        {content}
      </Overlay>
    </View>
  );
}

export default {
  title: "Overlay",
  states: [
    { name: "Sheet", render: () => <Example /> },
    { name: "Pop-up", render: () => <Example isPopup /> },
    { name: "Loading, must stay open", render: () => <Example isLoading canBeClosed={false} /> },
  ],
} satisfies Story;
