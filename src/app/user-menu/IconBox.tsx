import styled from "@emotion/styled";
import { Mixins } from "@/components/ro-ru/constants";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

/** The size of the user's icon, which fills it. */
export const IconBox = styled.div({
  flexShrink: 0,
  width: Mixins.toRem(40),
  height: Mixins.toRem(40),
  [narrow]: { width: Mixins.toRem(34), height: Mixins.toRem(34) },
});
