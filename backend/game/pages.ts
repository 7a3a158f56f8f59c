import { type Asker, campaignBanner, page, section } from "../pages/pieces";
import type { Position, StaticPage } from "../pages/records";
import type { CampaignName } from "../pictures/campaigns";
import type { Shape } from "../pictures/posters";

const banner = (position: Position, name: CampaignName, shape: Shape, asker: Asker) =>
  section(
    [{ type: "bannerModuleStrip", banners: [campaignBanner(name, shape, asker, "zur")] }],
    undefined,
    position,
  );

/** Above and below the matches of the day. The app asks how high the rows are before it draws them. */
export const gameCms = (asker: Asker): StaticPage =>
  page("/saudi-pro-league", [
    banner("top", "fan-shop", "strip", asker),
    banner("bottom", "fan-shop", "bar", asker),
  ]);

/** On the pages of the league. */
export const leagueCms = (asker: Asker): StaticPage =>
  page("/zur", [banner("bottom", "fan-shop", "bar", asker)]);
