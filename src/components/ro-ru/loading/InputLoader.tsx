import { keyframes } from "@emotion/css";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  row: {
    display: "flex",
    alignItems: "center",
    justifyContent: "center",
    gap: "5px",
    width: "100%",
    height: "40px",
  },
  dot: {
    width: "15px",
    height: "15px",
    borderRadius: "50%",
    backgroundColor: UIColors.regular,
  },
});

const pulse = () =>
  keyframes({ "0%, 80%, 100%": { transform: "scale(0)" }, "40%": { transform: "scale(1)" } });

/** Grows from left to right, so that the pulse runs that way. */
const delays = ["-0.32s", "-0.16s", "0s"];

/** Three pulsing dots in place of an input that is still loading. */
export const InputLoader = () => (
  <div className={kitStyleSheet.css(styles.row)} role="status" aria-label="Loading">
    {delays.map((delay) => (
      <div
        key={delay}
        className={kitStyleSheet.css(styles.dot, {
          animation: `${pulse()} 1.8s ease-in-out ${delay} infinite both`,
        })}
      />
    ))}
  </div>
);
