import { useRef } from "react";
import { Animated, View } from "react-native";
import { Text } from "../../kit/Text";
import { useStillness } from "../../kit/useStillness";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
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
  const timeline = present(order.timeline);
  const width = useRef(new Animated.Value(0)).current;
  const opacity = useRef(new Animated.Value(1)).current;
  const isStill = useStillness();
  useVisibleEffect(() => {
    if (isStill) {
      width.setValue(1);
      return undefined;
    }
    const motion = Animated.loop(
      Animated.sequence([
        Animated.timing(width, { toValue: 1, delay: 800, duration: 400, useNativeDriver: false }),
        Animated.timing(opacity, { toValue: 0, delay: 200, duration: 500, useNativeDriver: false }),
      ]),
    );
    motion.start();
    return () => motion.reset();
  }, [isStill, width, opacity]);

  if (timeline.length === 0) return null;
  const { status, subStatusActions } = currentStep(timeline) ?? {};
  const filled = { backgroundColor: status?.highStatusColor };
  const growing = { width: width.interpolate({ inputRange: [0, 1], outputRange: ["0%", "100%"] }), opacity };
  return (
    <View style={styles.block}>
      <Text style={styles.currentStep}>{order.deliveryMessage}</Text>
      {status?.message ? <Text style={styles.note}>{status.message}</Text> : null}
      <View style={styles.bar}>
        {timeline.map((step, index) => (
          <View key={step.key ?? index} style={styles.segment}>
            <Animated.View style={[styles.fill, filled, index === timeline.length - 1 && growing]} />
          </View>
        ))}
      </View>
      <OrderButtons buttons={present(subStatusActions)} onPress={onPress} />
    </View>
  );
}
