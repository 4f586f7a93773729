// Written by `npm run make:pictures`.
export default `<svg width="100%" height="100%" preserveAspectRatio="none" viewBox="0 0 119 166" fill="none" xmlns="http://www.w3.org/2000/svg">
<g transform="translate(59.5 88) scale(0.45)">
<g>
<g transform="translate(56 124)">
<g>
<path d="M-8 2C20 6 42 -8 47 -34C50 -49 66 -47 66 -33C65 0 36 22 -8 22Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-8 2C20 6 42 -8 47 -34C50 -49 66 -47 66 -33C65 0 36 22 -8 22Z" fill="url(#paint0_PracticeHome_DogPeeking)"/>
</g>
</g>
<g>
<path d="M0 -24C30 -24 42 6 48 44C54 76 62 100 60 126C58 146 30 150 0 150C-30 150 -58 146 -60 126C-62 100 -54 76 -48 44C-42 6 -30 -24 0 -24Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<g transform="translate(-52 112) scale(-1 1)">
<path d="M0 -32C16.57 -32 30 -17.67 30 0C30 17.67 16.57 32 0 32C-16.57 32 -30 17.67 -30 0C-30 -17.67 -16.57 -32 0 -32Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M12 10C27.46 10 40 16.27 40 24C40 31.73 27.46 38 12 38C-3.46 38 -16 31.73 -16 24C-16 16.27 -3.46 10 12 10Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
</g>
<g transform="translate(52 112) scale(1 1)">
<path d="M0 -32C16.57 -32 30 -17.67 30 0C30 17.67 16.57 32 0 32C-16.57 32 -30 17.67 -30 0C-30 -17.67 -16.57 -32 0 -32Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M12 10C27.46 10 40 16.27 40 24C40 31.73 27.46 38 12 38C-3.46 38 -16 31.73 -16 24C-16 16.27 -3.46 10 12 10Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
</g>
<path d="M0 -24C30 -24 42 6 48 44C54 76 62 100 60 126C58 146 30 150 0 150C-30 150 -58 146 -60 126C-62 100 -54 76 -48 44C-42 6 -30 -24 0 -24Z" fill="#FFFFFF"/>
<g transform="translate(-52 112) scale(-1 1)">
<path d="M0 -32C16.57 -32 30 -17.67 30 0C30 17.67 16.57 32 0 32C-16.57 32 -30 17.67 -30 0C-30 -17.67 -16.57 -32 0 -32Z" fill="#FFFFFF"/>
<path d="M12 10C27.46 10 40 16.27 40 24C40 31.73 27.46 38 12 38C-3.46 38 -16 31.73 -16 24C-16 16.27 -3.46 10 12 10Z" fill="#FFFFFF"/>
</g>
<g transform="translate(52 112) scale(1 1)">
<path d="M0 -32C16.57 -32 30 -17.67 30 0C30 17.67 16.57 32 0 32C-16.57 32 -30 17.67 -30 0C-30 -17.67 -16.57 -32 0 -32Z" fill="#FFFFFF"/>
<path d="M12 10C27.46 10 40 16.27 40 24C40 31.73 27.46 38 12 38C-3.46 38 -16 31.73 -16 24C-16 16.27 -3.46 10 12 10Z" fill="#FFFFFF"/>
</g>
</g>
<path d="M-62 144L-62 137M-71 144L-71 138" stroke="#1F2B3A" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M70 144L70 137M61 144L61 138" stroke="#1F2B3A" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<g transform="translate(-24 44) scale(-1 1)">
<g>
<g>
<path d="M0 0L0 42" stroke="#1F2B3A" stroke-width="39" stroke-linecap="round" stroke-linejoin="round"/>
<g transform="translate(0 42)">
<path d="M0 0L0 42" stroke="#1F2B3A" stroke-width="39" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M1 32C12.05 32 21 39.16 21 48C21 56.84 12.05 64 1 64C-10.05 64 -19 56.84 -19 48C-19 39.16 -10.05 32 1 32Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
</g>
<path d="M0 0L0 42" stroke="#FFFFFF" stroke-width="29" stroke-linecap="round" stroke-linejoin="round"/>
<g transform="translate(0 42)">
<path d="M0 0L0 42" stroke="#FFFFFF" stroke-width="29" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M1 32C12.05 32 21 39.16 21 48C21 56.84 12.05 64 1 64C-10.05 64 -19 56.84 -19 48C-19 39.16 -10.05 32 1 32Z" fill="#FFFFFF"/>
</g>
</g>
<path d="M0 -22C9.39 -22 17 -14.84 17 -6C17 2.84 9.39 10 0 10C-9.39 10 -17 2.84 -17 -6C-17 -14.84 -9.39 -22 0 -22Z" fill="#FFFFFF"/>
<g transform="translate(0 42)">
<path d="M-5 60L-5 53M7 60L7 53" stroke="#1F2B3A" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
</g>
</g>
</g>
<g transform="translate(24 44) scale(1 1)">
<g>
<g>
<path d="M0 0L0 42" stroke="#1F2B3A" stroke-width="39" stroke-linecap="round" stroke-linejoin="round"/>
<g transform="translate(0 42)">
<path d="M0 0L0 42" stroke="#1F2B3A" stroke-width="39" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M1 32C12.05 32 21 39.16 21 48C21 56.84 12.05 64 1 64C-10.05 64 -19 56.84 -19 48C-19 39.16 -10.05 32 1 32Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
</g>
<path d="M0 0L0 42" stroke="#FFFFFF" stroke-width="29" stroke-linecap="round" stroke-linejoin="round"/>
<g transform="translate(0 42)">
<path d="M0 0L0 42" stroke="#FFFFFF" stroke-width="29" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M1 32C12.05 32 21 39.16 21 48C21 56.84 12.05 64 1 64C-10.05 64 -19 56.84 -19 48C-19 39.16 -10.05 32 1 32Z" fill="#FFFFFF"/>
</g>
</g>
<path d="M0 -22C9.39 -22 17 -14.84 17 -6C17 2.84 9.39 10 0 10C-9.39 10 -17 2.84 -17 -6C-17 -14.84 -9.39 -22 0 -22Z" fill="#FFFFFF"/>
<g transform="translate(0 42)">
<path d="M-5 60L-5 53M7 60L7 53" stroke="#1F2B3A" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
</g>
</g>
</g>
<path d="M-39 6C-24 24 24 24 39 6L42 16C24 36 -24 36 -42 16Z" fill="#E6ECF3"/>
<g>
<g>
<path d="M-38 2C-24 18 24 18 38 2" stroke="#1F2B3A" stroke-width="20" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-38 2C-24 18 24 18 38 2" stroke="#4BC7E6" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>
</g>
<g>
<path d="M0 16C6.08 16 11 20.92 11 27C11 33.08 6.08 38 0 38C-6.08 38 -11 33.08 -11 27C-11 20.92 -6.08 16 0 16Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M0 16C6.08 16 11 20.92 11 27C11 33.08 6.08 38 0 38C-6.08 38 -11 33.08 -11 27C-11 20.92 -6.08 16 0 16Z" fill="#FFCC66"/>
</g>
</g>
<g>
<g transform="translate(0 -78)">
<g>
<path d="M-16 -74C-8 -82 -2 -96 16 -101C12 -94 12 -90 14 -87C18 -91 24 -93 30 -93C26 -86 24 -80 24 -72Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M0 -82C46 -82 76 -48 80 -6C81 8 86 20 95 27C91 33 87 36 82 37C83 43 85 48 88 52C83 55 78 55 73 54C58 74 30 84 0 84C-30 84 -58 74 -73 54C-78 55 -83 55 -88 52C-85 48 -83 43 -82 37C-87 36 -91 33 -95 27C-86 20 -81 8 -80 -6C-76 -48 -46 -82 0 -82Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-16 -74C-8 -82 -2 -96 16 -101C12 -94 12 -90 14 -87C18 -91 24 -93 30 -93C26 -86 24 -80 24 -72Z" fill="#FFFFFF"/>
<path d="M0 -82C46 -82 76 -48 80 -6C81 8 86 20 95 27C91 33 87 36 82 37C83 43 85 48 88 52C83 55 78 55 73 54C58 74 30 84 0 84C-30 84 -58 74 -73 54C-78 55 -83 55 -88 52C-85 48 -83 43 -82 37C-87 36 -91 33 -95 27C-86 20 -81 8 -80 -6C-76 -48 -46 -82 0 -82Z" fill="#FFFFFF"/>
</g>
<path d="M81 2C84 14 88 21 95 27C91 33 87 36 82 37C83 43 85 48 88 52C83 55 78 55 73 54C58 74 30 84 0 84C36 76 60 58 67 32C71 18 76 8 81 2Z" fill="#E6ECF3"/>
<path d="M-60 23C-52.82 23 -47 27.03 -47 32C-47 36.97 -52.82 41 -60 41C-67.18 41 -73 36.97 -73 32C-73 27.03 -67.18 23 -60 23Z" fill="#FFC2CF"/>
<path d="M60 23C67.18 23 73 27.03 73 32C73 36.97 67.18 41 60 41C52.82 41 47 36.97 47 32C47 27.03 52.82 23 60 23Z" fill="#FFC2CF"/>
<g transform="translate(-33 2) scale(1 1)">
<path d="M0 -14C6.08 -14 11 -7.73 11 0C11 7.73 6.08 14 0 14C-6.08 14 -11 7.73 -11 0C-11 -7.73 -6.08 -14 0 -14Z" fill="#1F2B3A"/>
<path d="M3.5 -9.7C5.82 -9.7 7.7 -7.82 7.7 -5.5C7.7 -3.18 5.82 -1.3 3.5 -1.3C1.18 -1.3 -0.7 -3.18 -0.7 -5.5C-0.7 -7.82 1.18 -9.7 3.5 -9.7Z" fill="#FFFFFF"/>
<path d="M-3.5 4C-2.4 4 -1.5 4.9 -1.5 6C-1.5 7.1 -2.4 8 -3.5 8C-4.6 8 -5.5 7.1 -5.5 6C-5.5 4.9 -4.6 4 -3.5 4Z" fill="#FFFFFF"/>
</g>
<g transform="translate(33 2) scale(1 1)">
<path d="M0 -14C6.08 -14 11 -7.73 11 0C11 7.73 6.08 14 0 14C-6.08 14 -11 7.73 -11 0C-11 -7.73 -6.08 -14 0 -14Z" fill="#1F2B3A"/>
<path d="M3.5 -9.7C5.82 -9.7 7.7 -7.82 7.7 -5.5C7.7 -3.18 5.82 -1.3 3.5 -1.3C1.18 -1.3 -0.7 -3.18 -0.7 -5.5C-0.7 -7.82 1.18 -9.7 3.5 -9.7Z" fill="#FFFFFF"/>
<path d="M-3.5 4C-2.4 4 -1.5 4.9 -1.5 6C-1.5 7.1 -2.4 8 -3.5 8C-4.6 8 -5.5 7.1 -5.5 6C-5.5 4.9 -4.6 4 -3.5 4Z" fill="#FFFFFF"/>
</g>
<g transform="translate(-35 -25) rotate(-4)">
<path d="M-9 2C-5 -2 5 -2 9 2" stroke="#1F2B3A" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>
</g>
<g transform="translate(35 -25) rotate(4)">
<path d="M-9 2C-5 -2 5 -2 9 2" stroke="#1F2B3A" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>
</g>
<g>
<g>
<path d="M-17 37C-8 41 8 41 17 37C17 52 11 63 0 63C-11 63 -17 52 -17 37Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="4.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-17 37C-8 41 8 41 17 37C17 52 11 63 0 63C-11 63 -17 52 -17 37Z" fill="#7A2B3F"/>
</g>
<path d="M-10 55C-8 48 8 48 10 55C8 61 -8 61 -10 55Z" fill="#FF8FAA"/>
<path d="M-24 33C-20 42 -2 43 0 33C2 43 20 42 24 33" stroke="#1F2B3A" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>
<g transform="translate(0 22)">
<path d="M0 12C-3.61 12 -6.53 8.63 -9 6C-11.66 3.16 -15 -0.11 -15 -4C-15 -6.83 -11.56 -8.8 -9 -10C-6.26 -11.28 -3.02 -11 0 -11C3.02 -11 6.26 -11.28 9 -10C11.56 -8.8 15 -6.83 15 -4C15 -0.11 11.66 3.16 9 6C6.53 8.63 3.61 12 0 12Z" fill="#1F2B3A"/>
<path d="M-5 -7.2C-3.01 -7.2 -1.4 -6.22 -1.4 -5C-1.4 -3.78 -3.01 -2.8 -5 -2.8C-6.99 -2.8 -8.6 -3.78 -8.6 -5C-8.6 -6.22 -6.99 -7.2 -5 -7.2Z" fill="#6C7A8C"/>
</g>
</g>
<g transform="translate(-54 -58) scale(-1 1)">
<g transform="rotate(-10)">
<g>
<path d="M-10 6C-12 -8 4 -16 17 -8C36 4 60 40 60 72C60 95 36 103 21 91C6 78 8 56 0 36C-4 25 -9 16 -10 6Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-10 6C-12 -8 4 -16 17 -8C36 4 60 40 60 72C60 95 36 103 21 91C6 78 8 56 0 36C-4 25 -9 16 -10 6Z" fill="url(#paint1_PracticeHome_DogPeeking)"/>
</g>
</g>
</g>
<g transform="translate(54 -58) scale(1 1)">
<g transform="rotate(-10)">
<g>
<path d="M-10 6C-12 -8 4 -16 17 -8C36 4 60 40 60 72C60 95 36 103 21 91C6 78 8 56 0 36C-4 25 -9 16 -10 6Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-10 6C-12 -8 4 -16 17 -8C36 4 60 40 60 72C60 95 36 103 21 91C6 78 8 56 0 36C-4 25 -9 16 -10 6Z" fill="url(#paint1_PracticeHome_DogPeeking)"/>
</g>
</g>
</g>
</g>
</g>
</g>
</g>
<defs>
<linearGradient id="paint0_PracticeHome_DogPeeking" x1="60" y1="-44" x2="0" y2="24" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_PracticeHome_DogPeeking" x1="30" y1="96" x2="6" y2="-16" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
