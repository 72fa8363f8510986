export const SignInProvider = { GOOGLE: 'Google', APPLE: 'Apple', EMAIL: 'Email' } as const;

export type SignInProvider = (typeof SignInProvider)[keyof typeof SignInProvider];
