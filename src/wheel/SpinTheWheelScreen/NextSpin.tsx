import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { whenPast } from "../../utils/whenPast";
import { SpinTheWheelButton } from "../SpinTheWheelButton";
import { SpinTheWheelTimer } from "../SpinTheWheelTimer";
import type { WheelData } from "../WheelData";
import { wire } from "../wire";
import { styles } from "./styles";

interface Props {
  wheel: WheelData;
  /** The server is being asked for a prize. */
  isAsking: boolean;
  isBusy: boolean;
  spinNow: () => void;
  reload: () => void;
}

/** The button that turns the wheel, or how long it takes until there is another spin. */
export function NextSpin({ wheel, isAsking, isBusy, spinNow, reload }: Props) {
  const refreshTime = wire.refreshTimeOf(wheel);
  const isAhead = Date.parse(refreshTime ?? "") > Date.now();
  /** A phone whose clock is ahead of the server's would ask again and again. */
  const [wasAsked, setAsked] = useState(false);

  if (wire.spinsLeftOf(wheel) > 0 || !refreshTime) {
    return (
      <SpinTheWheelButton
        size="large"
        title={I18n.t("stw_spin_now")}
        loading={isAsking}
        disabled={!isAsking && (isBusy || wire.spinsLeftOf(wheel) <= 0)}
        onPress={spinNow}
        style={styles.spin}
      />
    );
  }
  if (wasAsked && !isAhead) {
    return (
      <SpinTheWheelButton
        title={I18n.t("stw_retry")}
        disabled={isBusy}
        onPress={reload}
        style={styles.spin}
      />
    );
  }
  const loadSpins = () => {
    setAsked(true);
    reload();
  };
  return (
    <View style={styles.spin}>
      <SpinTheWheelTimer
        spinsRefreshTime={refreshTime}
        onTimerExpired={() => whenPast(refreshTime, loadSpins)}
      />
    </View>
  );
}
