/*
 * Shows what stands on the screen while something loads, and the logos beside it. Nothing here is
 * ever loaded: the elements have fixed props and no state, so they stay as they are for as long as
 * the page is open.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { ColorSpinner, InputLoader, Loader } from "@/components/ro-ru/loading";
import { DarkSkyLogo, Logo, PlatformLogo, WeatherKitLogo } from "@/components/ro-ru/logo";
import { Cluster } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

/**
 * The platform logos get no size here, so their wrappers of 2rem give the width that they have to
 * fit. The third spinner leaves out its size to show the default.
 */
export const LoadingExamples = () => (
  <>
    <Example title="Spinner">
      <Cluster>
        <ColorSpinner size="1rem" />
        <ColorSpinner size="2rem" color={UIColors.primary} />
        <ColorSpinner color={UIColors.green} />
      </Cluster>
    </Example>
    <Example title="In place of content">
      <Loader label="Loading fields" />
    </Example>
    <Example title="In place of an input">
      <InputLoader />
    </Example>
    <Example title="Logo">
      <Cluster style={{ flexWrap: "wrap" }}>
        <Logo />
        <Logo size="sm" />
      </Cluster>
    </Example>
    <Example title="Marks of others">
      <Cluster>
        <div style={{ width: "2rem" }}>
          <PlatformLogo store="ios" />
        </div>
        <div style={{ width: "2rem" }}>
          <PlatformLogo store="android" />
        </div>
        <DarkSkyLogo />
        <WeatherKitLogo />
      </Cluster>
    </Example>
  </>
);
