export default `<svg width="61" height="84" viewBox="0 0 61 84" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="61" height="84" rx="12.2" fill="#FFCC66"/></svg>`;
