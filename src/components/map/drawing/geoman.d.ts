import "leaflet";

declare module "leaflet" {
  namespace PM {
    // Left out of the tools' own types.
    interface PMMapToolbar {
      toggleButton(name: string, isPressed: boolean, releaseOthers?: boolean): void;
    }
    interface DrawShape {
      _removeLastVertex(): void;
    }
    interface Draw {
      Polygon: DrawShape;
    }
  }
}
