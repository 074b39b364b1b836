/*
 * Lets the user choose a picture for a machine, and reports the choice as one string through
 * onChange. The value decides what is drawn: an uploaded photo is shown alone with a button to
 * remove it, anything else brings the grid of stock icons and the upload button. A photo must
 * therefore be removed before another picture can be chosen.
 */
import { fileClient } from "@/components/ra-di";
import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useWarning } from "@/hooks/useWarning";
import { captureException } from "@/lib/errors/report";
import { confirm } from "@/ui/dialogs";
import { type IconGroup, type MachineKind, TRACTOR } from "./constants";
import { iconsByType, isLocalIcon } from "./stockIcons";
import { useEquipmentImage } from "./useEquipmentImage";

interface EquipmentIconPickerProps {
  iconGroup: IconGroup;
  /**
   * Either the file of a stock icon or the handle of an uploaded photo. Null, undefined and an
   * empty text mean that nothing is chosen.
   */
  value: string | null | undefined;
  onChange: (icon: string) => void;
}

/**
 * The inner min lets a column shrink below 145px where the container is narrower, so the grid
 * doesn't overflow.
 */
const styles = kitStyleSheet.create({
  grid: {
    display: "grid",
    gap: Spacing.xsmall,
    gridAutoRows: 145,
    gridTemplateColumns: "repeat(auto-fill, minmax(min(145px, 100%), 1fr))",
  },
  cell: {
    alignItems: "center",
    background: UIColors.white,
    border: `1px solid ${GreyColors.smoke80}`,
    cursor: "pointer",
    display: "flex",
    justifyContent: "center",
  },
  selected: { borderColor: "#000" },
});

const { css } = kitStyleSheet;

interface PictureProps {
  icon: string;
  name: string;
  type: MachineKind;
}

/**
 * A component of its own because it calls a hook, which may not be called inside the map or after
 * the early return of the picker.
 */
const Picture = ({ icon, name, type }: PictureProps) => (
  <img alt={name} height={80} src={useEquipmentImage(type, icon, 80)} />
);

const removal = {
  title: "Remove image",
  message: "Are you sure you want to remove this image?",
  confirm: "Yes",
  cancel: "No",
};

/** Chooses a machine's picture: one of those that come with the program, or a photo. */
export const EquipmentIconPicker = ({ iconGroup, onChange, value }: EquipmentIconPickerProps) => {
  // Stock icons go by the finer group, but images know two kinds, so each group other than TRACTOR
  // counts as an implement.
  const type = iconGroup === TRACTOR ? "tractor" : "implement";

  const { takeBack, warn } = useWarning();

  const upload = async () => {
    // Comes first, so that the warning of an earlier attempt doesn't linger over a new one.
    takeBack();
    try {
      const [file] = await fileClient.selectFiles({
        accept: ["image/*"],
        fromSources: ["local_file_system", "url", "webcam"],
        maxFiles: 1,
      });
      // When no file comes back, the present picture is kept.
      if (file) onChange(file.handle);
    } catch (error) {
      // The failure is reported and shown to the user, and the value stays as it was.
      captureException(error);
      warn("The file could not be uploaded, please try again");
    }
  };
  // An empty text clears the photo and so brings back the grid. If the promise rejects, the photo
  // stays.
  const remove = () =>
    confirm(removal).then(
      () => onChange(""),
      () => {},
    );

  // A value that isn't a stock icon is taken for an uploaded photo.
  if (value && !isLocalIcon(value)) {
    return (
      <Stack space={Spacing.xsmall}>
        <div>
          <Picture icon={value} name="Uploaded photo" type={type} />
        </div>
        <Button onClick={remove}>Remove</Button>
      </Stack>
    );
  }
  // The cells are of type "button" because a plain button inside a form would submit it.
  return (
    <Stack space={Spacing.regular}>
      <div className={css(styles.grid)}>
        {iconsByType(iconGroup).map(({ file, name }) => (
          <button
            key={file}
            type="button"
            aria-pressed={file === value}
            className={css(styles.cell, file === value && styles.selected)}
            onClick={() => onChange(file)}
          >
            <Picture icon={file} name={name} type={type} />
          </button>
        ))}
      </div>
      <Button onClick={() => upload().catch((error: unknown) => console.warn(error))}>
        Upload photo
      </Button>
    </Stack>
  );
};
