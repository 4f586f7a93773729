export default `<svg width="40" height="44" viewBox="0 0 40 44" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="40" height="44" rx="8" fill="#FFCC66"/></svg>`;
