export { default as ForgotPassword } from "./ForgotPassword";
export { default as Login } from "./Login";
export { default as BiometricsSetup } from "./lock/BiometricsSetup";
export { default as Pin } from "./lock/Pin";
export { PasswordStep } from "./lock/password-step";
export { LoginForm } from "./login-form";
export { default as PasswordReset } from "./PasswordReset";
