export default `<svg width="65" height="38" viewBox="0 0 65 38" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="65" height="38" rx="7.6" fill="#FFCC66"/></svg>`;
