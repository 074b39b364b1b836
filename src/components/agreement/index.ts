export { AgreementRowSubtype } from "./AgreementRowSubtype";
