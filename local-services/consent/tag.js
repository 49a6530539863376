// Simplified version of the consent service's script: asks the reader, stores the answer in the page's storage and
// notifies the page. Its functions, its events and their order are those of the real script.
;(function () {
  const ANSWER = 'consent'
  const ASKED = ['analytics', 'targeted_advertising']
  const identities = Object.fromEntries(new URLSearchParams(location.search))
  const listeners = {}
  const form = new DOMParser().parseFromString(FORM, 'text/html').body.firstChild
  let consent

  const emit = (event, details) => (listeners[event] ?? []).forEach((listener) => listener(details))

  function tellConsent(purposes) {
    consent = { purposes, vendors: [] }
    emit('consent', consent)
  }

  function show(experience) {
    emit('willShowExperience', experience)
    for (const purpose of ASKED) form.elements[purpose].checked = consent.purposes[purpose] === true
    document.body.append(form)
    form.querySelector('h1').focus()
    emit('hasShownExperience')
  }

  /**
   * Stores the answer. If the reader closes the form without an answer, the previous choices stay. Without previous
   * choices, only essential services are allowed.
   */
  function close(reason, isAllowed = (purpose) => consent.purposes[purpose] === true) {
    const answers = ASKED.map((purpose) => [purpose, isAllowed(purpose)])
    const purposes = { essential_services: true, ...Object.fromEntries(answers) }
    localStorage.setItem(ANSWER, JSON.stringify(purposes))
    tellConsent(purposes)
    form.remove()
    setTimeout(() => emit('hideExperience', reason))
  }

  form.addEventListener('submit', (event) => {
    event.preventDefault()
    const choice = event.submitter.value
    if (choice === 'close') close('close')
    else
      close('setConsent', (purpose) =>
        choice === 'save' ? form.elements[purpose].checked : choice === 'accept',
      )
  })
  form.addEventListener('keydown', ({ key }) => key === 'Escape' && close('close'))

  const calls = {
    on: (event, listener) => (listeners[event] ??= []).push(listener),
    getConfig: (done) => done({ purposes: ['essential_services', ...ASKED].map((code) => ({ code })) }),
    getConsent: (done) => done(consent),
    getIdentities: (done) => done(identities),
    showPreferences: () => setTimeout(() => consent && show('experiences.preference')),
  }
  const run = ([call, ...details]) => calls[call](...details)
  const waiting = window.semaphore.splice(0)
  window.semaphore.push = run
  waiting.forEach(run)

  // The service stores each answer with the reader's identity. So it doesn't ask readers who have no identity.
  if (Object.keys(identities).length === 0) return
  const answer = JSON.parse(localStorage.getItem(ANSWER))
  tellConsent(answer ?? { essential_services: true })
  if (answer) emit('hideExperience', 'willNotShow')
  else show('experiences.consent')
})()
