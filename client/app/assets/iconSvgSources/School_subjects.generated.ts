export default `<svg width="51" height="65" viewBox="0 0 51 65" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="51" height="65" rx="10.2" fill="#FFCC66"/></svg>`;
