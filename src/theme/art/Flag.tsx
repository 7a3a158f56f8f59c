import { PictureBox, type PictureProps } from "../PictureBox";
import { useLoaded } from "../useLoaded";

const load = () => import("./flags").then(({ FlagDrawing }) => ({ FlagDrawing }));

/** The flag of a country by its two letters; a plain grey one for a country that has none here. */
export function Flag({
  code = "",
  isRound = false,
  ...rest
}: PictureProps & { code?: string; isRound?: boolean }) {
  const { FlagDrawing } = useLoaded(load) ?? {};
  return (
    <PictureBox width={isRound ? 24 : 36} height={24} {...rest}>
      {FlagDrawing ? <FlagDrawing code={code.toUpperCase()} isRound={isRound} /> : null}
    </PictureBox>
  );
}
