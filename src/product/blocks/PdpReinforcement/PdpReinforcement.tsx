import type { OfferTerms } from "../../ProductDetailData";

export interface PdpReinforcementProps {
  data: NonNullable<OfferTerms["offer_badges"]>;
  offerCode?: string;
}

/** Reasons to trust the offer, side by side. */
export function PdpReinforcement(_props: PdpReinforcementProps): null {
  return null;
}
