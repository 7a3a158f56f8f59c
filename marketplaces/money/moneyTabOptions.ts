import type { ScreenComponent } from "../../src/navigation/screens";

/** The top bar of a tab: its title is the way to the other marketplaces. */
export const moneyTabOptions =
  (tab: number): NonNullable<ScreenComponent["options"]> =>
  () => ({
    topBar: {
      title: {
        component: { name: "zarn.MoneyExperienceSwitcher", alignment: "center", passProps: { tab } },
      },
    },
  });
