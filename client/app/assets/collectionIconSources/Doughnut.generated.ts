// Written by `npm run make:pictures`.
export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48514" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M35.5 3C41.36 3 46.86 4.55 51.61 7.27C52.79 10.29 55.56 12.52 58.89 12.93C59.63 13.7 60.34 14.51 61.01 15.36C61.13 18.19 62.73 20.64 65.06 21.96C66.95 26.08 68 30.67 68 35.5C68 53.45 53.45 68 35.5 68C17.55 68 3 53.45 3 35.5C3 17.55 17.55 3 35.5 3ZM47.5 35.5C47.5 28.87 42.13 23.5 35.5 23.5C28.87 23.5 23.5 28.87 23.5 35.5C23.5 42.13 28.87 47.5 35.5 47.5C42.13 47.5 47.5 42.13 47.5 35.5Z"/>
</mask>
<path d="M35.5 3C41.36 3 46.86 4.55 51.61 7.27C52.79 10.29 55.56 12.52 58.89 12.93C59.63 13.7 60.34 14.51 61.01 15.36C61.13 18.19 62.73 20.64 65.06 21.96C66.95 26.08 68 30.67 68 35.5C68 53.45 53.45 68 35.5 68C17.55 68 3 53.45 3 35.5C3 17.55 17.55 3 35.5 3ZM47.5 35.5C47.5 28.87 42.13 23.5 35.5 23.5C28.87 23.5 23.5 28.87 23.5 35.5C23.5 42.13 28.87 47.5 35.5 47.5C42.13 47.5 47.5 42.13 47.5 35.5Z" fill="url(#paint0_linear_4712_48514)"/>
<path d="M35.5 3C41.36 3 46.86 4.55 51.61 7.27C52.79 10.29 55.56 12.52 58.89 12.93C59.63 13.7 60.34 14.51 61.01 15.36C61.13 18.19 62.73 20.64 65.06 21.96C66.95 26.08 68 30.67 68 35.5C68 53.45 53.45 68 35.5 68C17.55 68 3 53.45 3 35.5C3 17.55 17.55 3 35.5 3ZM47.5 35.5C47.5 28.87 42.13 23.5 35.5 23.5C28.87 23.5 23.5 28.87 23.5 35.5C23.5 42.13 28.87 47.5 35.5 47.5C42.13 47.5 47.5 42.13 47.5 35.5Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48514)"/>
<path d="M12.5 42C14.5 50 19.5 55.5 27 58.5" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M22 17L26 21M40 12L42 17M14 28L19 28M52 44L57 46M45 56L46 61M54 28L58 25" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48514" x1="8" y1="6" x2="62" y2="66" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
