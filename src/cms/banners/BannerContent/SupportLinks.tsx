/*
 * Draws the links under a banner, where one without an address is plain text that takes no
 * presses.
 */
import { View } from "react-native";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { SupportLink } from "../CmsBanner";
import { styles } from "./styles";

interface Props {
  links: readonly SupportLink[];
  onPress: (link: SupportLink) => void;
}

/**
 * Capitals are for the eye only; the Touchable's label keeps linkText as it was written.
 */
function LinkText({ linkText, emphasis }: SupportLink) {
  return (
    <Text style={[styles.supportLink, emphasis && styles.emphasis]}>
      {emphasis ? linkText?.toUpperCase() : linkText}
    </Text>
  );
}

/** Links under a banner, beside its own. */
export function SupportLinks({ links, onPress }: Props) {
  // The whole link is handed back, since the caller needs it as the pressed item.
  return links.map((link, index) =>
    link.linkUrl ? (
      <Touchable key={index} accessibilityLabel={link.linkText} onPress={() => onPress(link)}>
        <LinkText {...link} />
      </Touchable>
    ) : (
      <View key={index}>
        <LinkText {...link} />
      </View>
    ),
  );
}
