/*
 * Lists gallery states of the countdown clock. `clock` returns a render function, so each state
 * gives only what differs from an enabled, centred clock. The end times are worked out when the
 * module loads, not when a state is opened, so the seven-second clock may have run out by then.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { type CountDown, CountDownTimer, type CountDownTimerProps } from "./CountDownTimer";

/**
 * 180,000 seconds are 2 days and 2 hours, enough for a days card; 3700 are 1 hour, 1 minute and 40
 * seconds, enough for a deal to show its hours.
 */
const endsIn = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

const clock = (countDown: CountDown, props?: CountDownTimerProps) => () => (
  <View style={{ height: 90, backgroundColor: "#FFCF33" }}>
    <CountDownTimer countDown={{ enabled: true, position: "center", ...countDown }} {...props} />
  </View>
);

const deal = {
  flipFontSize: 18,
  fontColor: "#FFFFFF",
  flipTopColor: "#FFFFFF",
  flipTopBgColor: "#C62F2F",
  flipBottomColor: "#FFFFFF",
  flipBottomBgColor: "#C62F2F",
};

export default {
  title: "CountDownTimer",
  states: [
    { name: "Days", render: clock({ endTime: endsIn(180_000), displayUnitsBottom: true }) },
    { name: "In a corner", render: clock({ endTime: endsIn(7000), position: "bottom-right" }) },
    {
      name: "Flash deal",
      render: clock({ ...deal, endTime: endsIn(3700) }, { isFlurraDealCountDown: true }),
    },
    { name: "Over", render: clock({ endTime: endsIn(-1), displayUnitsBottom: true }) },
  ],
} satisfies Story;
