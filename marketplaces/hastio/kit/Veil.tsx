import { fill } from "../../../src/theme/fill";
import { HTLoader } from "./HTLoader";

/** Keeps what it covers as it is until something has been decided. */
export const Veil = () => <HTLoader style={[fill, { backgroundColor: "rgba(255, 255, 255, 0.8)" }]} />;
