/** The members of each interface: fragments and policies written on it apply to all of them. */
export const possibleTypes = {
  AgreementFields: ["LeaseAgreement", "LoanAgreement", "RevenueAgreement"],
  BaseContract: ["CashContract", "FuturesContract", "OptionsContract"],
  BaseProduct: ["ChemicalProduct", "FertilizerProduct", "SeedProduct", "WaterProduct"],
  LeaseTermFields: [
    "BaseRentLeaseTerm",
    "ExpenseShareLeaseTerm",
    "YieldAdjustmentLeaseTerm",
    "YieldShareLeaseTerm",
  ],
};
