/** Speaks with the app as every page of the admin web site does, and asks the gateway what to show. */
const content = document.querySelector('main');
const send = (type, data) => window.ReactNativeWebView.postMessage(JSON.stringify({ type, data }));

let hearParams = () => {};
window.NATIVE_MESSAGE_EVENT_LISTENER = text => {
  const { type, data } = JSON.parse(text.replaceAll('%ABCDEFG%', '\\n'));
  if (type === 'getRouteParams') hearParams(data);
  else if (type === 'getCacheData') hearParams({});
  // The user has come back from another screen.
  else if (type === 'onFocus' || type === 'goBackCallback') void load();
  else void act({ heard: type });
};

/**
 * Not all of the app's screens tell what the page was opened with; the address holds the rest. All answer the second
 * question, and later than the first.
 */
const params = window.seeded.then(
  () =>
    new Promise(resolve => {
      hearParams = resolve;
      send('getRouteParams');
      send('getCacheData', { key: 'none' });
    }),
);

async function ask(what) {
  const { value } = JSON.parse(localStorage.getItem('STORE_KEY_ACCESS_TOKEN') ?? '{}');
  const reply = await fetch(location.pathname + location.search, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${value}` },
    body: JSON.stringify({ ...what, params: await params }),
  }).catch(() => {
    throw new Error('网络连接错误！');
  });
  const { success, data, desc } = await reply.json();
  if (!success) throw new Error(desc);
  return data;
}

const tell = text => {
  document.querySelector('[role=alert]').textContent = text;
};

const request = wishes => {
  for (const [type, data] of wishes) send(type, data);
};

async function load() {
  try {
    const shown = await ask({});
    if (Array.isArray(shown)) request(shown);
    else content.innerHTML = shown;
    tell('');
  } catch (error) {
    tell(error.message);
  }
}

/**
 * Does something on the server, then what the page asks of the app after it. A second press does nothing: the page is
 * done, and loads again should the user come back.
 */
async function act(what, button) {
  button.disabled = true;
  try {
    request(await ask(what));
  } catch (error) {
    tell(error.message);
    button.disabled = false;
  }
}

document.addEventListener('click', ({ target }) => {
  const button = target.closest('button[data-requests]');
  if (button) request(JSON.parse(button.dataset.requests));
});
document.addEventListener('submit', event => {
  event.preventDefault();
  void act({ form: Object.fromEntries(new FormData(event.target)) }, event.submitter);
});

void params.then(given => {
  // A page that fills the screen was opened by its path, and brings its own title bar.
  const header = document.querySelector('header');
  header.hidden = !given.uri;
  header.style.paddingTop = `${localStorage.getItem('safeAreaInsetsTop')}px`;
  const title = given.title ?? given.par?.title;
  if (title) document.querySelector('h1').textContent = title;
  return load();
});
