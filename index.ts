import '@expo/metro-runtime';
import '@/globals';
import { registerRootComponent } from 'expo';
import { App } from '@/App';

registerRootComponent(App);
