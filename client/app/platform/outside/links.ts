import * as Linking from 'expo-linking';

/** Links that open the app or reach it while it runs. In a browser the address is the link: see `browserHistory`. */
export const links = {
  getInitialLink: (): Promise<string | null> => Linking.getInitialURL(),
  onLink: (listener: (event: { url: string }) => void): void => {
    Linking.addEventListener('url', listener);
  },
};
