/** The system of the phone in whose browser the app runs. */
export const phoneBrowser: 'android' | 'ios' | null = null as 'android' | 'ios' | null;
