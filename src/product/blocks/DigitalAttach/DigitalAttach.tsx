import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { Attachments, SelectedAttachments } from "../../ProductDetailData";

export interface DigitalAttachProps {
  attachments?: Attachments;
  offerCode: string;
  selectedAttachments: SelectedAttachments;
  onSelectAttachment: (selected: SelectedAttachments) => void;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** The plans that can be bought with the offer, one of each group. */
export function DigitalAttach(_props: DigitalAttachProps): null {
  return null;
}
