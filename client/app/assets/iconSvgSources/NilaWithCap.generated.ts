// Written by `npm run make:pictures`.
export default `<svg width="165" height="117" viewBox="0 0 165 117" fill="none" xmlns="http://www.w3.org/2000/svg">
<g transform="translate(91.676 62.287) scale(0.344)">
<g>
<g transform="translate(66 122)">
<g>
<path d="M-8 2C20 6 42 -8 47 -34C50 -49 66 -47 66 -33C65 0 36 22 -8 22Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-8 2C20 6 42 -8 47 -34C50 -49 66 -47 66 -33C65 0 36 22 -8 22Z" fill="url(#paint0_NilaWithCap)"/>
</g>
</g>
<g>
<path d="M-8 58L-16 135" stroke="#1F2B3A" stroke-width="38" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-25 125C-13.4 125 -4 130.82 -4 138C-4 145.18 -13.4 151 -25 151C-36.6 151 -46 145.18 -46 138C-46 130.82 -36.6 125 -25 125Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-8 58L-16 135" stroke="#FFFFFF" stroke-width="28" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-25 125C-13.4 125 -4 130.82 -4 138C-4 145.18 -13.4 151 -25 151C-36.6 151 -46 145.18 -46 138C-46 130.82 -36.6 125 -25 125Z" fill="#FFFFFF"/>
</g>
<g>
<path d="M-34 92C-44 60 -46 26 -36 -10L38 -10C46 24 62 46 72 78C72.76 80.84 73.35 83.7 73.79 86.55C78.92 93.16 82 101.69 82 111C82 131.99 66.33 149 47 149C44.24 149 41.56 148.65 38.99 148L20 148C-20 146 -30 120 -34 92Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-34 92C-44 60 -46 26 -36 -10L38 -10C46 24 62 46 72 78C72.76 80.84 73.35 83.7 73.79 86.55C78.92 93.16 82 101.69 82 111C82 131.99 66.33 149 47 149C44.24 149 41.56 148.65 38.99 148L20 148C-20 146 -30 120 -34 92Z" fill="#FFFFFF"/>
</g>
<path d="M17 120C10 96 26 72 54 74" stroke="#1F2B3A" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
<g>
<path d="M24 125C41.67 125 56 130.82 56 138C56 145.18 41.67 151 24 151C6.33 151 -8 145.18 -8 138C-8 130.82 6.33 125 24 125Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M24 125C41.67 125 56 130.82 56 138C56 145.18 41.67 151 24 151C6.33 151 -8 145.18 -8 138C-8 130.82 6.33 125 24 125Z" fill="#FFFFFF"/>
</g>
<path d="M40 116C53.26 116 64 121.37 64 128C64 134.63 53.26 140 40 140C26.74 140 16 134.63 16 128C16 121.37 26.74 116 40 116Z" fill="#FFFFFF"/>
<path d="M13 144L13 137M4 144L4 138" stroke="#1F2B3A" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<g>
<path d="M-14 58L-26 135" stroke="#1F2B3A" stroke-width="38" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-35 125C-23.4 125 -14 130.82 -14 138C-14 145.18 -23.4 151 -35 151C-46.6 151 -56 145.18 -56 138C-56 130.82 -46.6 125 -35 125Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-14 58L-26 135" stroke="#FFFFFF" stroke-width="28" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-35 125C-23.4 125 -14 130.82 -14 138C-14 145.18 -23.4 151 -35 151C-46.6 151 -56 145.18 -56 138C-56 130.82 -46.6 125 -35 125Z" fill="#FFFFFF"/>
</g>
<path d="M-8 20C1.94 20 10 31.64 10 46C10 60.36 1.94 72 -8 72C-17.94 72 -26 60.36 -26 46C-26 31.64 -17.94 20 -8 20Z" fill="#FFFFFF"/>
<path d="M-37 144L-37 137M-46 144L-46 138" stroke="#1F2B3A" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-37 6C-22 24 22 24 41 4L45 14C28 36 -24 36 -40 18Z" fill="#E6ECF3"/>
<g transform="translate(2 0) rotate(6)">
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
</g>
<g>
<g transform="translate(-8 -72)">
<g>
<path d="M-16 -74C-8 -82 -2 -96 16 -101C12 -94 12 -90 14 -87C18 -91 24 -93 30 -93C26 -86 24 -80 24 -72Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M6 -82C-28 -82 -50 -60 -54 -30C-68 -30 -82 -26 -90 -15C-99 -2 -97 16 -87 24C-84 42 -62 54 -36 54C-36 58 -36 62 -38 67C-31 68 -25 67 -19 64C-17 70 -14 75 -9 78C32 84 76 54 78 2C80 -50 48 -82 6 -82Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-16 -74C-8 -82 -2 -96 16 -101C12 -94 12 -90 14 -87C18 -91 24 -93 30 -93C26 -86 24 -80 24 -72Z" fill="#FFFFFF"/>
<path d="M6 -82C-28 -82 -50 -60 -54 -30C-68 -30 -82 -26 -90 -15C-99 -2 -97 16 -87 24C-84 42 -62 54 -36 54C-36 58 -36 62 -38 67C-31 68 -25 67 -19 64C-17 70 -14 75 -9 78C32 84 76 54 78 2C80 -50 48 -82 6 -82Z" fill="#FFFFFF"/>
</g>
<path d="M76 -14C84 40 46 86 -9 78C-14 75 -17 70 -19 64C30 68 66 40 76 -14Z" fill="#E6ECF3"/>
<path d="M-22 17.5C-15.37 17.5 -10 21.31 -10 26C-10 30.69 -15.37 34.5 -22 34.5C-28.63 34.5 -34 30.69 -34 26C-34 21.31 -28.63 17.5 -22 17.5Z" fill="#FFC2CF"/>
<g transform="translate(-32 -8) scale(1 1)">
<path d="M0 -14C6.08 -14 11 -7.73 11 0C11 7.73 6.08 14 0 14C-6.08 14 -11 7.73 -11 0C-11 -7.73 -6.08 -14 0 -14Z" fill="#1F2B3A"/>
<path d="M3.5 -9.7C5.82 -9.7 7.7 -7.82 7.7 -5.5C7.7 -3.18 5.82 -1.3 3.5 -1.3C1.18 -1.3 -0.7 -3.18 -0.7 -5.5C-0.7 -7.82 1.18 -9.7 3.5 -9.7Z" fill="#FFFFFF"/>
<path d="M-3.5 4C-2.4 4 -1.5 4.9 -1.5 6C-1.5 7.1 -2.4 8 -3.5 8C-4.6 8 -5.5 7.1 -5.5 6C-5.5 4.9 -4.6 4 -3.5 4Z" fill="#FFFFFF"/>
</g>
<g transform="translate(-70 27)">
<g transform="translate(-40 32) rotate(12) scale(0.9)">
<g>
<g>
<path d="M-34 10C-34 -24 -14 -38 8 -38C32 -38 48 -20 48 10Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-34 10C-34 -24 -14 -38 8 -38C32 -38 48 -20 48 10Z" fill="url(#paint1_NilaWithCap)"/>
</g>
<g>
<path d="M-34 10C-50 8 -66 12 -72 20C-74 26 -66 27 -58 25C-34 20 20 20 48 22L48 10Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-34 10C-50 8 -66 12 -72 20C-74 26 -66 27 -58 25C-34 20 20 20 48 22L48 10Z" fill="url(#paint2_NilaWithCap)"/>
</g>
<path d="M8 -36C2 -22 2 -6 4 8" stroke="#FFFFFF" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M8 -45C10.76 -45 13 -42.76 13 -40C13 -37.24 10.76 -35 8 -35C5.24 -35 3 -37.24 3 -40C3 -42.76 5.24 -45 8 -45Z" fill="#1F2B3A"/>
</g>
</g>
</g>
<path d="M-85 20C-78 31 -60 31 -51 18" stroke="#1F2B3A" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>
<g transform="translate(-89 -8) rotate(-20)">
<path d="M0 -11C7.18 -11 13 -6.08 13 0C13 6.08 7.18 11 0 11C-7.18 11 -13 6.08 -13 0C-13 -6.08 -7.18 -11 0 -11Z" fill="#1F2B3A"/>
<path d="M-3 -6.4C-0.79 -6.4 1 -5.33 1 -4C1 -2.67 -0.79 -1.6 -3 -1.6C-5.21 -1.6 -7 -2.67 -7 -4C-7 -5.33 -5.21 -6.4 -3 -6.4Z" fill="#6C7A8C"/>
</g>
<g transform="translate(26 -52) rotate(6)">
<g>
<path d="M-10 6C-12 -8 4 -16 17 -8C36 4 60 40 60 72C60 95 36 103 21 91C6 78 8 56 0 36C-4 25 -9 16 -10 6Z" fill="#1F2B3A" stroke="#1F2B3A" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M-10 6C-12 -8 4 -16 17 -8C36 4 60 40 60 72C60 95 36 103 21 91C6 78 8 56 0 36C-4 25 -9 16 -10 6Z" fill="url(#paint3_NilaWithCap)"/>
</g>
</g>
</g>
</g>
</g>
</g>
<defs>
<linearGradient id="paint0_NilaWithCap" x1="60" y1="-44" x2="0" y2="24" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_NilaWithCap" x1="-30" y1="-36" x2="46" y2="16" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_NilaWithCap" x1="46" y1="10" x2="-70" y2="24" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint3_NilaWithCap" x1="30" y1="96" x2="6" y2="-16" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
