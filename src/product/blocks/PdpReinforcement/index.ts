export { PdpReinforcement, type PdpReinforcementProps } from "./PdpReinforcement";
