// Written by `npm run make:pictures`.
export default `<svg width="72" height="71" viewBox="0 0 72 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48516" maskUnits="userSpaceOnUse" x="0" y="0" width="72" height="71" fill="black">
<rect fill="white" width="72" height="71"/>
<path d="M11.34 66.72L66.75 10.25C68.39 8.56 68.37 5.87 66.69 4.21C65 2.57 62.31 2.6 60.66 4.28L5.25 60.75C3.61 62.44 3.63 65.13 5.31 66.79C7 68.43 9.69 68.4 11.34 66.72Z"/>
</mask>
<path d="M11.34 66.72L66.75 10.25C68.39 8.56 68.37 5.87 66.69 4.21C65 2.57 62.31 2.6 60.66 4.28L5.25 60.75C3.61 62.44 3.63 65.13 5.31 66.79C7 68.43 9.69 68.4 11.34 66.72Z" fill="url(#paint0_linear_4712_48516)"/>
<path d="M11.34 66.72L66.75 10.25C68.39 8.56 68.37 5.87 66.69 4.21C65 2.57 62.31 2.6 60.66 4.28L5.25 60.75C3.61 62.44 3.63 65.13 5.31 66.79C7 68.43 9.69 68.4 11.34 66.72Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48516)"/>
<mask id="path-2-outside-2_4712_48516" maskUnits="userSpaceOnUse" x="0" y="0" width="72" height="71" fill="black">
<rect fill="white" width="72" height="71"/>
<path d="M25.85 50.39L51.42 24.81C52.88 23.36 52.88 21 51.42 19.55C49.97 18.09 47.6 18.09 46.15 19.55L20.58 45.12C19.12 46.57 19.12 48.94 20.58 50.39C22.03 51.85 24.4 51.85 25.85 50.39Z"/>
</mask>
<path d="M25.85 50.39L51.42 24.81C52.88 23.36 52.88 21 51.42 19.55C49.97 18.09 47.6 18.09 46.15 19.55L20.58 45.12C19.12 46.57 19.12 48.94 20.58 50.39C22.03 51.85 24.4 51.85 25.85 50.39Z" fill="url(#paint1_linear_4712_48516)"/>
<path d="M25.85 50.39L51.42 24.81C52.88 23.36 52.88 21 51.42 19.55C49.97 18.09 47.6 18.09 46.15 19.55L20.58 45.12C19.12 46.57 19.12 48.94 20.58 50.39C22.03 51.85 24.4 51.85 25.85 50.39Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48516)"/>
<mask id="path-3-outside-3_4712_48516" maskUnits="userSpaceOnUse" x="0" y="0" width="72" height="71" fill="black">
<rect fill="white" width="72" height="71"/>
<path d="M6.27 51.13C4.61 49.47 4.61 46.77 6.27 45.1L7.77 43.6C9.45 41.94 12.14 41.94 13.8 43.6L27.37 57.16C29.03 58.83 29.03 61.52 27.37 63.19L25.87 64.7C24.19 66.36 21.5 66.36 19.84 64.7L6.27 51.13Z"/>
</mask>
<path d="M6.27 51.13C4.61 49.47 4.61 46.77 6.27 45.1L7.77 43.6C9.45 41.94 12.14 41.94 13.8 43.6L27.37 57.16C29.03 58.83 29.03 61.52 27.37 63.19L25.87 64.7C24.19 66.36 21.5 66.36 19.84 64.7L6.27 51.13Z" fill="url(#paint2_linear_4712_48516)"/>
<path d="M6.27 51.13C4.61 49.47 4.61 46.77 6.27 45.1L7.77 43.6C9.45 41.94 12.14 41.94 13.8 43.6L27.37 57.16C29.03 58.83 29.03 61.52 27.37 63.19L25.87 64.7C24.19 66.36 21.5 66.36 19.84 64.7L6.27 51.13Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-3-outside-3_4712_48516)"/>
<mask id="path-4-outside-4_4712_48516" maskUnits="userSpaceOnUse" x="0" y="0" width="72" height="71" fill="black">
<rect fill="white" width="72" height="71"/>
<path d="M11.02 38.85C9.36 37.17 9.36 34.48 11.02 32.81L12.54 31.3C14.2 29.64 16.89 29.64 18.57 31.3L39.67 52.4C41.33 54.07 41.33 56.77 39.67 58.43L38.15 59.94C36.49 61.61 33.79 61.61 32.12 59.94L11.02 38.85Z"/>
</mask>
<path d="M11.02 38.85C9.36 37.17 9.36 34.48 11.02 32.81L12.54 31.3C14.2 29.64 16.89 29.64 18.57 31.3L39.67 52.4C41.33 54.07 41.33 56.77 39.67 58.43L38.15 59.94C36.49 61.61 33.79 61.61 32.12 59.94L11.02 38.85Z" fill="url(#paint3_linear_4712_48516)"/>
<path d="M11.02 38.85C9.36 37.17 9.36 34.48 11.02 32.81L12.54 31.3C14.2 29.64 16.89 29.64 18.57 31.3L39.67 52.4C41.33 54.07 41.33 56.77 39.67 58.43L38.15 59.94C36.49 61.61 33.79 61.61 32.12 59.94L11.02 38.85Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-4-outside-4_4712_48516)"/>
<mask id="path-5-outside-5_4712_48516" maskUnits="userSpaceOnUse" x="0" y="0" width="72" height="71" fill="black">
<rect fill="white" width="72" height="71"/>
<path d="M44.63 13.84C42.97 12.17 42.97 9.48 44.63 7.81L46.13 6.3C47.81 4.64 50.5 4.64 52.16 6.3L65.73 19.87C67.39 21.53 67.39 24.23 65.73 25.9L64.23 27.4C62.55 29.06 59.86 29.06 58.2 27.4L44.63 13.84Z"/>
</mask>
<path d="M44.63 13.84C42.97 12.17 42.97 9.48 44.63 7.81L46.13 6.3C47.81 4.64 50.5 4.64 52.16 6.3L65.73 19.87C67.39 21.53 67.39 24.23 65.73 25.9L64.23 27.4C62.55 29.06 59.86 29.06 58.2 27.4L44.63 13.84Z" fill="url(#paint4_linear_4712_48516)"/>
<path d="M44.63 13.84C42.97 12.17 42.97 9.48 44.63 7.81L46.13 6.3C47.81 4.64 50.5 4.64 52.16 6.3L65.73 19.87C67.39 21.53 67.39 24.23 65.73 25.9L64.23 27.4C62.55 29.06 59.86 29.06 58.2 27.4L44.63 13.84Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-5-outside-5_4712_48516)"/>
<mask id="path-6-outside-6_4712_48516" maskUnits="userSpaceOnUse" x="0" y="0" width="72" height="71" fill="black">
<rect fill="white" width="72" height="71"/>
<path d="M32.33 18.6C30.67 16.93 30.67 14.23 32.33 12.57L33.85 11.06C35.51 9.39 38.21 9.39 39.88 11.06L60.98 32.15C62.64 33.83 62.64 36.52 60.98 38.19L59.46 39.7C57.8 41.36 55.11 41.36 53.43 39.7L32.33 18.6Z"/>
</mask>
<path d="M32.33 18.6C30.67 16.93 30.67 14.23 32.33 12.57L33.85 11.06C35.51 9.39 38.21 9.39 39.88 11.06L60.98 32.15C62.64 33.83 62.64 36.52 60.98 38.19L59.46 39.7C57.8 41.36 55.11 41.36 53.43 39.7L32.33 18.6Z" fill="url(#paint5_linear_4712_48516)"/>
<path d="M32.33 18.6C30.67 16.93 30.67 14.23 32.33 12.57L33.85 11.06C35.51 9.39 38.21 9.39 39.88 11.06L60.98 32.15C62.64 33.83 62.64 36.52 60.98 38.19L59.46 39.7C57.8 41.36 55.11 41.36 53.43 39.7L32.33 18.6Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-6-outside-6_4712_48516)"/>
<defs>
<linearGradient id="paint0_linear_4712_48516" x1="6.2" y1="4.1" x2="63.7" y2="68" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48516" x1="6.2" y1="4.1" x2="63.7" y2="68" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48516" x1="6.2" y1="44.6" x2="27.5" y2="65.9" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint3_linear_4712_48516" x1="12.6" y1="31.8" x2="38.1" y2="59.5" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint4_linear_4712_48516" x1="44.5" y1="6.2" x2="65.8" y2="27.5" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint5_linear_4712_48516" x1="33.9" y1="10.5" x2="59.4" y2="38.2" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
