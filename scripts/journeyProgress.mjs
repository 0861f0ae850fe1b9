/** Says after each tenth of the journeys how many are over: they take minutes, and the runner's own words are kept. */
export default class JourneyProgress {
  done = 0

  onBegin(_config, suite) {
    this.all = suite.allTests().length
  }

  onTestEnd() {
    const isTenth = ++this.done % Math.ceil(this.all / 10) === 0
    if (isTenth) process.send?.(`${this.done} of ${this.all} journeys`)
  }
}
