import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { Colors, Icons, Images, Metrics, Styles } from "./MainTheme";
import { StyleSheet } from "./StyleSheet";
import { getMethodsMap } from "./themePart";

const makeTheme = (marketplace?: MarketplaceKey, locale?: string) => ({
  metrics: new Metrics(),
  colors: new Colors(),
  icons: new Icons(marketplace, locale),
  images: new Images(locale),
});

export type { PictureSource } from "./Icons";

/** The look of the selected marketplace. Its parts hold operations, asked where something is drawn. */
export class ThemeManager {
  private static theme = makeTheme();

  /** After a change of marketplace or language: new parts, and every style sheet with new variables. */
  static async configure(): Promise<void> {
    try {
      ThemeManager.theme = makeTheme(Marketplace.getSelectedMarketplace(), I18n.selectedLocale());
      StyleSheet.build();
    } catch {
      // Start-up goes on with the look it had.
    }
  }

  static get metrics(): Metrics {
    return ThemeManager.theme.metrics;
  }

  static get colors(): Colors {
    return ThemeManager.theme.colors;
  }

  static get icons(): Icons {
    return ThemeManager.theme.icons;
  }

  static get images(): Images {
    return ThemeManager.theme.images;
  }

  static get styles(): Styles {
    return new Styles();
  }

  static getMethodsMap = getMethodsMap;
}
