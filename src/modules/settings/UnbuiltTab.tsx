/*
 * Draws a blank slate telling that the page is not built yet.
 */
import { BlankSlate } from "@/components/ro-ru/display";

export const UnbuiltTab = () => <BlankSlate title="This page is not built yet" />;
