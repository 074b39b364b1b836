/** The members of each interface and union: fragments and policies written on it apply to all of them. */
export const possibleTypes = {
  AdvisorCommentary: [
    "ActiveRecommendationCommentary",
    "DailyFlashCommentary",
    "OtherCommentary",
    "USDAMarketUpdateCommentary",
    "WeeklyReportCommentary",
  ],
  AgreementFields: ["LeaseAgreement", "LoanAgreement", "RevenueAgreement"],
  BaseContract: ["CashContract", "FuturesContract", "OptionsContract"],
  BaseProduct: ["ChemicalProduct", "FertilizerProduct", "SeedProduct", "WaterProduct"],
  LeaseTermFields: [
    "BaseRentLeaseTerm",
    "ExpenseShareLeaseTerm",
    "YieldAdjustmentLeaseTerm",
    "YieldShareLeaseTerm",
  ],
  WeeklyReportDetail: ["WeeklyReportCommodityDetail", "WeeklyReportOtherDetail"],
};
