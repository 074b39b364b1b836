/*
 * Lays out the form of a scouting note and its buttons. The values and errors belong to the
 * parent: an input hands up just the fields it changes, and the merged draft comes back as data.
 * Of its own the form keeps whether pictures are being uploaded, which holds back saving. Saving
 * goes to the parent first, and then the user is led to the first mistake that this has brought
 * up.
 */
import { useEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import type { NoteDraft } from "@/collection/graphql/notes";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { TextArea } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { StickyControls } from "@/components/ro-ru/display";
import { FormGroup, leadToFirstWrong, useHeldStill } from "@/components/ro-ru/form";
import { Cluster, Container, Header, Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { NoteLocation } from "./NoteLocation";
import { type NoteErrors, NotePrimaryAttributes } from "./NotePrimaryAttributes";

interface NoteDetailsProps {
  data: NoteDraft;
  errors: NoteErrors;
  isSaving: boolean;
  onCancel: () => void;
  /**
   * Takes the changed fields alone, such as { geometry: null } when the place is removed. The
   * parent merges them into the draft and drops the errors of those fields.
   */
  onChange: (changes: NoteDraft) => void;
  /** Without it the note is new. */
  onDelete?: () => void;
  onEditLocation: () => void;
  onSave: () => void;
}

const { column } = kitStyleSheet.create({ column: { margin: "0 auto", maxWidth: "800px" } });
const textStyle = { marginBottom: 0, minHeight: "8rem", width: "100%" };

/** The phone's menu would lie over the form's buttons. */
const useHiddenMenu = () =>
  useEffect(() => {
    document.body.classList.add("hideNavMenuMobile");
    // Without this the menu would stay hidden on the pages that follow.
    return () => document.body.classList.remove("hideNavMenuMobile");
  }, []);

/** The form of a scouting note. */
export const NoteDetails = ({
  data,
  errors,
  isSaving,
  onCancel,
  onChange,
  onDelete,
  onEditLocation,
  onSave,
}: NoteDetailsProps) => {
  // Set by the attributes below. Save is disabled while this or isSaving holds; Cancel and Delete
  // are not.
  const [isUploading, setUploading] = useState(false);
  const form = useRef<HTMLDivElement>(null);
  // Spread on the stack of inputs and not on the sticky controls, so the user can still cancel
  // during a save.
  const still = useHeldStill(isSaving);
  useHiddenMenu();

  const save = () => {
    // The parent validates before it first awaits anything, so its errors are set within this
    // call. flushSync draws them at once; otherwise the next line would search a form that doesn't
    // show them yet.
    flushSync(onSave);
    leadToFirstWrong(form.current);
  };

  return (
    <Container>
      <Header />
      <div ref={form} className={kitStyleSheet.css(column)}>
        <Stack {...still} space={Spacing.medium}>
          <NoteLocation
            note={data}
            onEdit={onEditLocation}
            onRemove={() => onChange({ geometry: null })}
          />
          <FormGroup error={errors.notes} style={{ marginBottom: 0 }}>
            <TextArea
              aria-label="Note"
              name="notes"
              onChange={({ target }) => onChange({ notes: target.value })}
              placeholder="Write note here..."
              style={textStyle}
              value={data.notes ?? ""}
            />
          </FormGroup>
          <NotePrimaryAttributes
            data={data}
            errors={errors}
            onChange={onChange}
            onUploading={setUploading}
          />
        </Stack>
        <StickyControls stickyStyle={{ bottom: 0 }}>
          <Stack space={Spacing.small}>
            <Cluster space={Spacing.small}>
              <CancelButton onClick={onCancel} />
              <Button
                color="primary"
                disabled={isSaving || isUploading}
                loading={isSaving || isUploading}
                onClick={save}
              >
                Save
              </Button>
            </Cluster>
            {onDelete && (
              <Button color="danger" link onClick={onDelete}>
                Delete note
              </Button>
            )}
          </Stack>
        </StickyControls>
      </div>
    </Container>
  );
};
