/*
 * Shows the progress of an express order as a bar with one segment for each step of its timeline,
 * above the buttons that belong to the current step. Pressed buttons are handed to the caller
 * through onPress.
 */
import { View } from "react-native";
import { GrowingFill } from "../../kit/GrowingFill";
import { Text } from "../../kit/Text";
import { present } from "../../utils/present";
import type { OrderActionButton } from "../OrderActionButton";
import { OrderButtons } from "../OrderButtons";
import type { OrderTrackingData } from "../OrderData";
import { currentStep } from "./steps";
import { styles } from "./styles";

interface Props {
  order: OrderTrackingData;
  onPress: (button: OrderActionButton) => void;
}

/** How far an express order has come, with its last stage in motion. */
export function ExpressProgress({ order, onPress }: Props) {
  // An order without a timeline has no progress to show, so the section is left out, its delivery
  // message included.
  const timeline = present(order.timeline);
  if (timeline.length === 0) return null;
  // The empty object stands in when no current step is found; message, colour and buttons are then
  // simply absent.
  const { status, subStatusActions } = currentStep(timeline) ?? {};
  // One colour, that of the current step, fills the whole bar. With three steps, the first two
  // segments are filled still and the third by GrowingFill.
  const filled = { backgroundColor: status?.highStatusColor };
  return (
    <View style={styles.block}>
      <Text style={styles.currentStep}>{order.deliveryMessage}</Text>
      {status?.message ? <Text style={styles.note}>{status.message}</Text> : null}
      <View style={styles.bar}>
        {timeline.map((step, index) => (
          <View key={step.key ?? index} style={styles.segment}>
            {index === timeline.length - 1 ? (
              <GrowingFill style={filled} />
            ) : (
              <View style={[styles.fill, filled]} />
            )}
          </View>
        ))}
      </View>
      <OrderButtons buttons={present(subStatusActions)} onPress={onPress} />
    </View>
  );
}
