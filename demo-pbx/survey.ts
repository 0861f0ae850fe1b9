/*
 * Serves a small survey page on GET and keeps what the page posts back in control.surveys, where
 * it can be looked up. The page shows one question at a time and sends all answers together at the
 * end, to its own address, so both directions pass through askOpinion.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { json } from 'node:stream/consumers'
import type { Exchange } from './exchange'

/** Stands in for the outside service that asks users for their opinion: a form of its markup, which keeps the answers. */
export async function askOpinion({ control }: Exchange, request: IncomingMessage, response: ServerResponse) {
  if (request.method === 'POST') {
    // A body that is no JSON rejects here, before anything is stored or answered, and serve turns
    // that into a 400.
    control.surveys.push(await json(request))
    return response.writeHead(204).end()
  }
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(page)
}

/**
 * The page makes one block of each question and counts the blocks itself, so the list can change
 * without touching the script.
 */
const questions = ['Чего не хватает в приложении?', 'Что мешает в работе?', 'Посоветуете ли вы приложение коллегам?']

/**
 * Built once, with only the first question shown. With three questions, the first click moves on,
 * the second shows the last question and turns the button into the submit button, and the third
 * sends. Fields in the address after "#" travel along: "#user=7" posts user "7" beside the
 * answers.
 */
const page = `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>Опрос</title>
<style>
  body { margin: 0; padding: 48px 24px; color: #222; font: 18px/1.5 sans-serif }
  [data-qa-focused=false], .done { display: none }
  textarea { width: 100%; min-height: 96px; margin: 16px 0; padding: 12px; box-sizing: border-box; border: 1px solid #bbb; border-radius: 8px; font: inherit }
  button { padding: 12px 24px; border: 0; border-radius: 8px; background: #222; color: #fff; font: inherit }
</style>
${questions.map((question, index) => `<div data-qa-focused="${index === 0}"><label>${question}<textarea></textarea></label></div>`).join('\n')}
<button data-qa="next-button">Дальше</button>
<p class="done">Спасибо!</p>
<script>
  const pages = [...document.querySelectorAll('div')]
  const button = document.querySelector('button')
  let current = 0
  async function send() {
    const hidden = Object.fromEntries(new URLSearchParams(location.hash.slice(1)))
    const answers = pages.map(page => page.querySelector('textarea').value)
    await fetch('', { method: 'POST', body: JSON.stringify({ ...hidden, answers }) })
    button.remove()
    pages[current].dataset.qaFocused = false
    document.querySelector('.done').style.display = 'block'
  }
  button.onclick = () => {
    if (current === pages.length - 1) return send()
    pages[current++].dataset.qaFocused = false
    pages[current].dataset.qaFocused = true
    if (current < pages.length - 1) return
    button.textContent = 'Отправить'
    button.dataset.qa = 'submit-button deep-purple'
  }
</script>`
