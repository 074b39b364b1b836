/*
 * Draws one section of the gallery: the list of sections beside the chosen one's title, import
 * folders and examples. The id from the props picks an entry of the shared `sections` table, whose
 * lazy `Examples` load inside the Suspense boundary. The entry's source loader goes down through
 * GallerySourceContext, so examples can ask for their text without knowing their section.
 */
import { Suspense } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Col, Row } from "@/components/ro-ru/grid";
import { Container, Header, Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { GallerySourceContext } from "./GallerySourceContext";
import { SectionList } from "./SectionList";
import { sections } from "./sections";

const styles = kitStyleSheet.create({
  path: {
    color: Typography.colors.secondary,
    fontSize: Typography.sizes.sm,
    marginBottom: Spacing.large,
  },
});

/** A living reference of the kit: every component in its states, by the folder it comes from. */
export const KitGallery = ({ section: id }: { section?: unknown }) => {
  // The id is `unknown` because it comes from the address. A missing or unmatched one falls back
  // to the first section, "Sizes and type".
  const section = sections.find((each) => each.id === id) ?? sections[0];
  // Only an empty `sections` array gets here, as the fallback is then undefined too.
  if (!section) return null;
  const { Examples, folders, loadSource, title } = section;

  return (
    <Container>
      <Header title="UI kit" />
      <Row>
        <Col xs={12} md={3} lg={2}>
          <SectionList current={section} />
        </Col>
        <Col xs={12} md={9} lg={10}>
          <h2>{title}</h2>
          <p className={kitStyleSheet.css(styles.path)}>
            {folders.map((folder) => (
              <code key={folder}>{folder} </code>
            ))}
          </p>
          <GallerySourceContext.Provider value={loadSource}>
            <Suspense fallback={<LoadingWrapper />}>
              <Stack space={Spacing.xxlarge}>
                <Examples />
              </Stack>
            </Suspense>
          </GallerySourceContext.Provider>
        </Col>
      </Row>
    </Container>
  );
};
KitGallery.screenName = "UI kit";
