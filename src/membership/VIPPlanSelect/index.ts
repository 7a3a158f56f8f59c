export { VIPPlanSelect } from "./VIPPlanSelect";
