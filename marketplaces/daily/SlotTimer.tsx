import { type ReactNode, useState } from "react";
import { I18n } from "../../src/i18n/I18n";
import { Button } from "../../src/kit/Button";
import { Image } from "../../src/kit/Image";
import { ScreenState } from "../../src/store/states";
import { StyleSheet } from "../../src/theme/StyleSheet";
import { ThemeManager } from "../../src/theme/ThemeManager";

interface Props {
  /** Until when a delivery time can be ordered for. */
  expires: string | undefined;
  /** Of the cart. */
  state: ScreenState;
  onRefresh: () => void;
  /** The countdown, which tells when it has come to its end. */
  children: (onExpire: () => void) => ReactNode;
}

/** Counts down to the end of a delivery time, and then offers to fetch the cart with the next one. */
export function SlotTimer({ expires, state, onRefresh, children }: Props) {
  /** The end that has come. The next time has another one. */
  const [expired, setExpired] = useState(() =>
    expires && Date.parse(expires) <= Date.now() ? expires : undefined,
  );
  if (!expires) return null;
  if (expired !== expires) return children(() => setExpired(expires));
  return (
    <Button
      title={I18n.t("daily_cart_refresh")}
      isLoading={state === ScreenState.LOADING || state === ScreenState.RELOADING}
      loaderColor={ThemeManager.colors.whiteColor()}
      onPress={onRefresh}
      renderAfter={() => <Image source={ThemeManager.icons.dailyRefreshCart()} style={styles.icon} />}
      style={styles.refresh}
      textStyle={styles.refreshText}
    />
  );
}

const styles = StyleSheet.create({
  refresh: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: "$groceryBrightGray",
  },
  refreshText: { fontSize: 13, fontWeight: "bold", color: "$whiteColor" },
  icon: { width: 16, height: 16, tintColor: "$whiteColor" },
});
