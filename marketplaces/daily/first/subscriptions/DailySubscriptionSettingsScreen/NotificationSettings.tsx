/*
 * Draws one switch for all reminder channels and a row for each single channel, and sends every
 * tap to the server at once. Nothing is kept here: the switch and the rows are read from
 * `notifications`, so a tap becomes visible only when `onUpdate` has led to new props. Both kinds
 * of tap end in `setNotificationPreference`, and `isChanging` blocks further ones until the
 * request is over.
 */
import { I18n } from "../../../../../src/i18n/I18n";
import { RadioRow } from "../../../../../src/kit/RadioRow";
import { SwitchFace } from "../../../../../src/kit/Switch";
import { Touchable } from "../../../../../src/kit/Touchable";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { useChange } from "../../../useChange";
import type { DailyNotifications, DailySubscriptionsData } from "../DailySubscriptionData";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { SettingsSection } from "./SettingsSection";

interface Props {
  notifications: DailyNotifications;
  onUpdate: (info?: DailySubscriptionsData) => void;
}

/**
 * The rows stand in this order. The names are functions, so each text is looked up while rendering
 * and not once when the module loads.
 */
const channels = [
  ["email", () => I18n.t("daily_sub_settings_email")],
  ["sms", () => I18n.t("daily_sub_settings_sms")],
  ["pn", () => I18n.t("daily_sub_settings_push_notification")],
] as const;

/** How the customer is reminded before a delivery. A channel that the server leaves out isn't offered. */
export function NotificationSettings({ notifications, onUpdate }: Props) {
  const { isChanging, change } = useChange();
  // Drops null and undefined but keeps false: { email: true, sms: false } offers email and sms,
  // and no push row.
  const offered = channels.filter(([channel]) => notifications[channel] != null);
  // One channel is enough to show the switch as on. With none offered it is off, and disabled as
  // well.
  const isAnyOn = offered.some(([channel]) => notifications[channel]);
  const title = I18n.t("daily_sub_settings_reminder_notification");

  // `changed` is spread last and so wins, while the other channels go along as they were: { email:
  // true, sms: false } with { sms: true } sends both as true.
  const setNotificationPreference = (changed: DailyNotifications) =>
    void change(
      () =>
        DailySubscriptionService.setSubscriptionPreferences({
          notifications: { ...notifications, ...changed },
        }),
      onUpdate,
    );
  // Brings all offered channels to one value. With email on and sms off, the first tap turns both
  // off and the next turns both on.
  const toggleAll = () =>
    setNotificationPreference(Object.fromEntries(offered.map(([channel]) => [channel, !isAnyOn])));

  return (
    <SettingsSection
      title={title}
      isLoading={isChanging}
      control={
        <Touchable
          accessibilityRole="switch"
          accessibilityLabel={title}
          accessibilityState={{ checked: isAnyOn }}
          disabled={isChanging || offered.length === 0}
          onPress={toggleAll}
        >
          <SwitchFace value={isAnyOn} backgroundInactive={ThemeManager.colors.darkGrayColor()} />
        </Touchable>
      }
    >
      {offered.map(([channel, name]) => (
        <RadioRow
          key={channel}
          isMulti
          title={name()}
          isSelected={Boolean(notifications[channel])}
          disabled={isChanging}
          onPress={() => setNotificationPreference({ [channel]: !notifications[channel] })}
        />
      ))}
    </SettingsSection>
  );
}
