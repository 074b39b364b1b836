import { ThemeProvider } from "@emotion/react";
import { createContext, type ReactNode, useContext } from "react";
import type { theme as packageTheme } from "./theme";

interface KitConfig {
  datePicker: {
    /** Use the phone's own date control. */
    forceNative: boolean;
    /** How a chosen day is written, such as "yyyy-MM-dd". */
    outputFormat: string;
  };
}

const ConfigContext = createContext<KitConfig>({
  datePicker: { forceNative: false, outputFormat: "yyyy-MM-dd" },
});

/** How the kit's controls below this provider behave. */
export const useConfig = (): KitConfig => useContext(ConfigContext);

interface ConfigProviderProps {
  config: KitConfig;
  theme: typeof packageTheme;
  children: ReactNode;
}

export const ConfigProvider = ({ config, theme, children }: ConfigProviderProps) => (
  <ConfigContext value={config}>
    <ThemeProvider theme={theme}>{children}</ThemeProvider>
  </ConfigContext>
);
