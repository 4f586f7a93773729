export default `<svg width="111" height="50" viewBox="0 0 111 50" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="111" height="50" rx="10" fill="#FFCC66"/></svg>`;
