import { type Farm, openFarm } from "@test/farm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { AuthContextProvider, authentication } from "@/context/auth";
import { useAdvisorMutation, useAdvisorQuery } from "@/hooks";
import { createFlagClient, FlagClientContext } from "@/lib/flags";
import {
  getAdvisorCommentaries,
  getAdvisorRecommendationCommoditiesByYear,
  getRssEntry,
  setZenthraPlusRecommendationsPreference,
  useZuvuAdvisorConfig,
  ZuvuAdvisorConfigSchema,
} from ".";
