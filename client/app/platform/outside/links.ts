import * as Linking from 'expo-linking';

/** Links that open the app or reach it while it is open. For browsers see `browserHistory`. */
export const links = {
  getInitialLink: (): Promise<string | null> => Linking.getInitialURL(),
  onLink: (listener: (event: { url: string }) => void): void => {
    Linking.addEventListener('url', listener);
  },
};
