export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M7.8 11L7.8 7.6C7.8 4.8 9.6 3 12 3C14.4 3 16.2 4.8 16.2 7.6L16.2 11" stroke="#FFFFFF" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M7.6 10C5.94 10 4.6 11.34 4.6 13L4.6 18.4C4.6 20.06 5.94 21.4 7.6 21.4L16.4 21.4C18.06 21.4 19.4 20.06 19.4 18.4L19.4 13C19.4 11.34 18.06 10 16.4 10L7.6 10ZM13.7 15.7C13.7 16.64 12.94 17.4 12 17.4C11.06 17.4 10.3 16.64 10.3 15.7C10.3 14.76 11.06 14 12 14C12.94 14 13.7 14.76 13.7 15.7Z" fill="#FFFFFF"/>
</svg>`;
