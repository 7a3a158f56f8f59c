import type { ReactNode } from "react";
import { View } from "react-native";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { cardStyles } from "./cardStyles";

interface Props {
  icon: ImageSource;
  name?: string;
  description?: string;
  /** Beside the texts. */
  actions?: ReactNode;
  /** Below them. */
  children?: ReactNode;
}

/** Somebody who has the order in hand, and the ways to reach them. */
export const ContactCard = ({ icon, name, description, actions, children }: Props) => (
  <View style={cardStyles.card}>
    <View style={cardStyles.row}>
      <View style={cardStyles.disc}>
        <Image source={icon} style={cardStyles.icon} />
      </View>
      <View style={cardStyles.texts}>
        <Text style={cardStyles.name}>{name}</Text>
        {description ? <Text style={cardStyles.description}>{description}</Text> : null}
      </View>
      {actions}
    </View>
    {children}
  </View>
);
