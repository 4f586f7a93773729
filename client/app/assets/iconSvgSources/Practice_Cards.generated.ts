export default `<svg width="67" height="73" viewBox="0 0 67 73" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="67" height="73" rx="13.4" fill="#FFCC66"/></svg>`;
