/*
 * Turns two-letter codes into a list of codes and English names, sorted by name after the two that
 * lead it. The work is done at the first call; later calls get the same array, so a caller that
 * sorts or changes it does so for all.
 */
import { once } from "lodash-es";

/** By their two letters. Where most of the farms are comes first. */
const neighbours = ["US", "CA"];
/**
 * Leaves out the leading two, which would otherwise be listed twice.
 */
const others =
  "AD AE AF AG AI AL AM AO AR AS AT AU AW AX AZ BA BB BD BE BF BG BH BI BJ BL BM BN BO BQ BR BS BT BV BW BY BZ CC CD CF CG CH CI CK CL CM CN CO CR CU CV CW CX CY CZ DE DJ DK DM DO DZ EC EE EG EH ER ES ET FI FJ FK FM FO FR GA GB GD GE GF GG GH GI GL GM GN GP GQ GR GT GU GW GY HK HN HR HT HU ID IE IL IM IN IO IQ IR IS IT JE JM JO JP KE KG KH KI KM KN KP KR KW KY KZ LA LB LC LI LK LR LS LT LU LV LY MA MC MD ME MF MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW MX MY MZ NA NC NE NF NG NI NL NO NP NR NU NZ OM PA PE PF PG PH PK PL PM PN PR PS PT PW PY QA RE RO RS RU RW SA SB SC SD SE SG SH SI SJ SK SL SM SN SO SR SS ST SV SX SY SZ TC TD TG TH TJ TK TL TM TN TO TR TT TV TW TZ UA UG UM UY UZ VA VC VE VG VI VN VU WF WS YE YT ZA ZM ZW".split(
    " ",
  );

/** All countries, by their names in the program's language. */
export const listCountries = once(() => {
  const names = new Intl.DisplayNames("en", { type: "region" });
  const describe = (code: string) => ({ code, name: names.of(code) ?? code });
  // Code order isn't name order: AE stands before AF, but Afghanistan before United Arab Emirates.
  const byName = others.map(describe).sort((one, other) => one.name.localeCompare(other.name));
  return [...neighbours.map(describe), ...byName];
});
