import { getAvailableExperiences } from "./experiences";
import { Marketplace } from "./Marketplace";
import type { MarketplaceContext } from "./MarketplaceContext";
import { replaceRoot } from "./replaceRoot";
import { abTestsOf } from "./settings";
import type { AbTest, Experience, ExperienceSwitcherConfig, WhoamiData } from "./WhoamiData";

type Answer = WhoamiData | null | undefined;

export type SwitcherEntry = ExperienceSwitcherConfig & { key: string };

export interface ZoneCodes {
  zoneZarn?: string;
  zoneDaily?: string;
  zoneFood?: string;
  zoneInstant?: string;
  zoneHastio?: string;
  zoneDartex?: string;
}

/** Reads what the whoami answer says about the marketplaces on offer. */
export class ExperienceUtil {
  static getAvailableExperiences(whoami: Answer): Experience[] {
    return getAvailableExperiences(whoami);
  }

  static getAvailableExperiencesName(whoami: Answer): string[] {
    return getAvailableExperiences(whoami).map(({ name }) => name);
  }

  static getAvailableExperiencesConfig(whoami: Answer): SwitcherEntry[] {
    return getAvailableExperiences(whoami).map(({ name, switcherConfig }) => ({
      ...switcherConfig,
      key: name,
    }));
  }

  static containSubtitles(whoami: Answer): boolean {
    return ExperienceUtil.getAvailableExperiencesConfig(whoami).some(({ subtext }) => !!subtext);
  }

  static isCurrentExperienceExpandable(whoami: Answer): boolean {
    const current = getAvailableExperiences(whoami).find(({ name }) =>
      ExperienceUtil.isSelectedExperience(name),
    );
    return getAvailableExperiences(whoami).length >= 2 && current?.switcherConfig?.displayType === "expanded";
  }

  static getCurrentExperience(whoami: Answer, context?: MarketplaceContext): Experience | undefined {
    const key = context?.currentMarketplace || Marketplace.getSelectedMarketplace();
    return getAvailableExperiences(whoami).find(({ name }) => name === key);
  }

  static getExperienceIndexInWhoami(whoami: Answer): number {
    return getAvailableExperiences(whoami).findIndex(({ name }) => ExperienceUtil.isSelectedExperience(name));
  }

  static getGroceryExperienceLatLng(whoami: Answer): { lat?: number; lng?: number } {
    const daily = whoami?.experiences?.find(({ name }) => name === "daily");
    const place = whoami?.customer && (daily?.selectedAddress ?? daily?.selectedPin);
    return place ? { lat: place.lat, lng: place.lng } : {};
  }

  static isSelectedExperience(key: string): boolean {
    return key === Marketplace.getSelectedMarketplace();
  }

  static getSelectedZoneCodes(whoami: Answer): ZoneCodes {
    const zoneOf = (key: string) => whoami?.experiences?.find(({ name }) => name === key)?.selectedZoneCode;
    return {
      zoneZarn: zoneOf("zarn"),
      zoneDaily: zoneOf("daily"),
      zoneFood: zoneOf("food"),
      zoneInstant: zoneOf("zarninstant"),
      zoneHastio: zoneOf("rerududire"),
      zoneDartex: whoami?.headers?.["x-dartex-zonecode"],
    };
  }

  static getAbTestData(whoami: Answer): Record<string, Pick<AbTest, "variant_nr">> {
    const tests = abTestsOf(ExperienceUtil.getCurrentExperience(whoami)?.config ?? {});
    return Object.fromEntries(Object.entries(tests).map(([name, { variant_nr }]) => [name, { variant_nr }]));
  }

  /** Takes over the whole app with what went wrong and a way to try again. */
  static renderFatalErrorScreen(title: string, onButtonPress: () => void): void {
    replaceRoot({
      stack: {
        children: [{ component: { name: "zarn.FatalErrorScreen", passProps: { title, onButtonPress } } }],
        options: { layout: { orientation: ["portrait"] }, topBar: { visible: false } },
      },
    });
  }
}
