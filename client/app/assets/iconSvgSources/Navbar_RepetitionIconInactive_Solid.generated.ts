export default `<svg width="21" height="25" viewBox="0 0 21 25" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="21" height="25" rx="4.2" fill="#FFCC66"/></svg>`;
