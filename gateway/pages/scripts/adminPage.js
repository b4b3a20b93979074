/** Exchanges messages with the app like every page of the admin web site, and loads the content from the gateway. */
const content = document.querySelector('main');
const send = (type, data) => window.ReactNativeWebView.postMessage(JSON.stringify({ type, data }));

let resolveParams = () => {};
window.NATIVE_MESSAGE_EVENT_LISTENER = text => {
  const { type, data } = JSON.parse(text.replaceAll('%ABCDEFG%', '\\n'));
  if (type === 'getRouteParams') resolveParams(data);
  else if (type === 'getCacheData') resolveParams({});
  // The user has come back from another screen.
  else if (type === 'onFocus' || type === 'goBackCallback') void load();
  // The press came from the app's title bar, so there is no button on this page to disable.
  else void runAction({ messageType: type }, {});
};

/**
 * The parameters that the page was opened with. Some of the app's screens don't answer `getRouteParams`; then the page
 * has only those in its address. All screens answer `getCacheData`, and do so last, which ends the waiting.
 */
const params = window.seeded.then(
  () =>
    new Promise(resolve => {
      resolveParams = resolve;
      send('getRouteParams');
      send('getCacheData', { key: 'none' });
    }),
);

async function post(body) {
  const { value } = JSON.parse(localStorage.getItem('STORE_KEY_ACCESS_TOKEN') ?? '{}');
  const reply = await fetch(location.pathname + location.search, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${value}` },
    body: JSON.stringify({ ...body, params: await params }),
  }).catch(() => {
    throw new Error('网络连接错误！');
  });
  const { success, data, desc } = await reply.json();
  if (!success) throw new Error(desc);
  return data;
}

const showError = text => {
  document.querySelector('[role=alert]').textContent = text;
};

const sendAll = messages => {
  for (const [type, data] of messages) send(type, data);
};

async function load() {
  try {
    const shown = await post({});
    if (Array.isArray(shown)) sendAll(shown);
    else content.innerHTML = shown;
    showError('');
  } catch (error) {
    showError(error.message);
  }
}

/**
 * Runs an action on the server, then sends the resulting messages to the app. After a success the button stays
 * disabled, so that it can't run twice. The page reloads if the user comes back to it.
 */
async function runAction(body, button) {
  button.disabled = true;
  try {
    sendAll(await post(body));
  } catch (error) {
    showError(error.message);
    button.disabled = false;
  }
}

document.addEventListener('click', ({ target }) => {
  const button = target.closest('button[data-messages]');
  if (button) sendAll(JSON.parse(button.dataset.messages));
});
document.addEventListener('submit', event => {
  event.preventDefault();
  void runAction({ form: Object.fromEntries(new FormData(event.target)) }, event.submitter);
});

void params.then(given => {
  // A page that fills the whole screen was opened with a `uri`, and shows its own title bar.
  const header = document.querySelector('header');
  header.hidden = !given.uri;
  header.style.paddingTop = `${localStorage.getItem('safeAreaInsetsTop')}px`;
  const title = given.title ?? given.par?.title;
  if (title) document.querySelector('h1').textContent = title;
  return load();
});
