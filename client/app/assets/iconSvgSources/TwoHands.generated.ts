export default `<svg width="46" height="54" viewBox="0 0 46 54" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="46" height="54" rx="9.2" fill="#FFCC66"/></svg>`;
