/*
 * Runs the cards of the tables on small boards and collects the faults as lines of text, which
 * AssertNone reports together. Most tests are one query: it takes a card, its row and its lowest
 * level, makes a PlayedCard for each way of playing, and selects a line where the outcome
 * disagrees with what the card says of itself. A PlayedCard is changed by being played, so a fresh
 * one is made for each combination. TheNumbersInACardsTextAreWhatHappens goes further: PromisesOf
 * reads the numbers from the text, and FindBroken strikes out those that some way of playing bears
 * out.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>
/// Plays every card and skill of the tables in many ways, and looks for the numbers that its text names among what happened. A new card is tested without a
/// word here.
/// </summary>
public partial class CardPromiseTests
{
    /// <summary>
    /// The slot on which the caster stands. Other slots are given from here, so Place + 2 is two
    /// slots ahead.
    /// </summary>
    private const int Place = 3;

    /// <summary>
    /// The group holds the name without its braces, which NameOf looks up.
    /// </summary>
    [GeneratedRegex("{([^}]*)}")]
    private static partial Regex Placeholder { get; }

    // As Regex.Escape writes it.
    [GeneratedRegex(@"\\{[^}]*}")]
    private static partial Regex EscapedPlaceholder { get; }

    /// <summary>
    /// How many slots ahead of the caster the other player stands in most of the tests.
    /// </summary>
    private const int Away = 4;
    private static readonly int[] Targets = [PlayedCard.Caster, PlayedCard.Enemy, PlayedCard.Friend];

    private static IEnumerable<int> Cards => [.. RandomSetup.PlayableCards(), .. BaseCardExcelManager.Instance.GetCardListByCardType(ECardType.ActiveSkill)];

    /// <param name="isStrong">Whether bonuses raise what the player does; the text that a battle shows must count them.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheNumbersInACardsTextAreWhatHappens(bool isStrong)
    {
        // Each card is played on boards of its own, so the cards can be tried in parallel. OfType
        // drops the nulls, which stand for cards without a fault.
        var broken = Cards.AsParallel().Select(card => FindBroken(BaseCardExcelManager.Instance.GetDataByID(card)!, isStrong)).OfType<string>();
        AssertNone("However these cards are played, nothing changes by the numbers in their texts. param1Name and so on say what each number is", broken);
    }

    [Fact]
    public void TheNumberOnACardsFaceStandsInItsText()
    {
        // A face of 0 means that no number is shown. The look-arounds demand the whole number, so
        // a face of 5 isn't found in "15" or "50". The player is strong, so the face and the text
        // must count bonuses alike.
        var others =
            from card in Cards
            let row = BaseCardExcelManager.Instance.GetDataByID(card)!
            where row.CardDisplayType is ECardDisplayType.Attack or ECardDisplayType.Skill
            let level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)
            where level != null && CardDataParser.Instance.GetCardClassByName(row.cardFunctionID) != null
            let shown = new PlayedCard(card, level.cardLevel, round: 2, Place, Place + Away, PlayedCard.Life, isStrong: true)
            where shown.Face != 0 && !Regex.IsMatch(shown.Text, $@"(?<!\d){shown.Face}(?!\d)")
            select $"{card} {row.cardName}: {shown.Face}, {shown.Text}";
        AssertNone("These show another number than their text; DamageIndex and the tags say which", others);
    }

    private static void AssertNone(string title, IEnumerable<string> faults)
    {
        // The queries run only here, when they are enumerated. Sorting makes the report the same
        // each time, though the parallel one yields its lines in any order.
        var report = string.Join('\n', faults.Order(StringComparer.Ordinal));
        if (report != "") Assert.Fail($"{title}:\n{report}");
    }

    /// <summary>A player who aims a card at the wrong place is asked first.</summary>
    [Fact]
    public void ACardKnowsWhereItWouldDoNothing()
    {
        // Tries three targets and four aims, 12 ways for each card. A way that Play refuses is no
        // fault. One that it accepts must change something.
        var idle =
            from card in Cards
            let row = BaseCardExcelManager.Instance.GetDataByID(card)!
            // Among the skills for oneself are passives, which nobody plays.
            where row.targetType != EBattleTargetType.Self || row.cardType == ECardType.Normal
            let level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)
            where level != null
            from target in Targets
            from aim in (int[])[Place, Place + 1, Place + Away, PlayedCard.BombAt]
            let play = new PlayedCard(card, level.cardLevel, round: 2, Place, Place + Away, PlayedCard.Life)
            where play.Play(target, aim) && !play.DidAnything
            select $"{card} {row.cardName}, aimed at player {target} and slot {aim}";
        AssertNone("These do nothing where IsEffectiveAt says that they would", idle);
    }

    /// <summary>A computer player that expects something else misjudges the card, and so does every survey of its price.</summary>
    [Fact]
    public void AComputerPlayerExpectsWhatACardDoes()
    {
        // Surprise is null where the forecast agrees with what happened, and otherwise it tells
        // the difference for the report. Rows without a card class are skipped, as there is
        // nothing to play.
        var misjudged =
            from card in Cards
            let row = BaseCardExcelManager.Instance.GetDataByID(card)!
            let level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)
            where level != null && CardDataParser.Instance.GetCardClassByName(row.cardFunctionID) != null
            from target in Targets
            from aim in (int[])[Place, Place + Away, PlayedCard.BombAt]
            let play = new PlayedCard(card, level.cardLevel, round: 2, Place, Place + Away, PlayedCard.Life)
            where play.Play(target, aim) && play.Surprise != null
            select $"{card} {row.cardName}, aimed at player {target} and slot {aim}: {play.Surprise}";
        AssertNone("What GetForecast of these says isn't what happens", misjudged);
    }

    [Fact]
    public void ACardThatIsRefusedEverywhereDoesntLookWorthPlaying()
    {
        // For the case of a card played before, Play comes first in the condition and changes the
        // very board that TemptsInVain is then asked about. If that first play is refused, the
        // case is dropped. With and without wonders, that makes four cases for each card.
        var tempting =
            from card in RandomSetup.PlayableCards()
            let level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)
            where level != null
            from hasWonders in (bool[])[true, false]
            from isPlayedBefore in (bool[])[false, true]
            let play = new PlayedCard(card, level.cardLevel, round: 2, Place, Place + Away, PlayedCard.Life, hasWonders)
            where (!isPlayedBefore || play.Play(PlayedCard.Caster, Place)) && play.TemptsInVain()
            select $"{card} {BaseCardExcelManager.Instance.GetDataByID(card)!.cardName}, wonders: {hasWonders}, played before: {isPlayedBefore}";
        AssertNone("These glow though they can't be played; override IsEffective", tempting);
    }

    [Fact]
    public void ACardThatReachesNobodyDoesntLookWorthPlaying()
    {
        // Far enough that cards for oneself which need somebody nearby find nobody, unlike at the
        // distance Away.
        const int FarAway = 16;
        // Whether the card tempts is asked on one board and the play made on another, so that
        // neither affects the other. Only cards aimed at oneself are tried, because these ask for
        // no target and so give no other warning.
        var tempting =
            from card in RandomSetup.PlayableCards()
            let level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)
            where level != null && BaseCardExcelManager.Instance.GetDataByID(card)!.targetType == EBattleTargetType.Self
            where new PlayedCard(card, level.cardLevel, round: 2, Place, FarAway, PlayedCard.Life).Tempts()
            let play = new PlayedCard(card, level.cardLevel, round: 2, Place, FarAway, PlayedCard.Life)
            where play.Play(PlayedCard.Caster, Place) && !play.DidAnything
            select $"{card} {BaseCardExcelManager.Instance.GetDataByID(card)!.cardName}";
        AssertNone("These glow, and ask nothing, though they do nothing; override IsEffective or HasTarget", tempting);
    }

    /// <summary>Of cards that hurt somebody at once; bombs and traps mark what they will hit.</summary>
    [Fact]
    public void ACardHitsTheSlotsThatItMarks()
    {
        // Puts the other player on each slot from 0 to 10 in turn, that is from 3 behind the
        // caster to 7 ahead, and notes whether the slot is marked and whether the player is hurt.
        // Cards that hurt nobody anywhere are left out. A mark without a hit is as wrong as a hit
        // without a mark. The report counts from the caster, so slot 5 reads as 2.
        var untrue =
            from card in Cards
            let row = BaseCardExcelManager.Instance.GetDataByID(card)!
            where row.targetType is EBattleTargetType.Self or EBattleTargetType.AnySpace
            let level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)
            where level != null && CardDataParser.Instance.GetCardClassByName(row.cardFunctionID) != null
            from aim in (int[])[Place, Place + 2]
            let strikes = Enumerable.Range(0, Place + 8).ToDictionary(static at => at, at =>
                new PlayedCard(card, level.cardLevel, round: 2, Place, at, PlayedCard.Life).StrikeAt(aim))
            where strikes.Values.Any(static strike => strike.IsHurt)
            let wrong = strikes.Where(static strike => strike.Value.IsMarked != strike.Value.IsHurt).Select(static strike => strike.Key - Place)
            where wrong.Any()
            select $"{card} {row.cardName}, aimed {aim - Place} slots ahead: {string.Join(", ", wrong)}";
        AssertNone("The marks are wrong so many slots ahead of the caster; mend areaRule, or what the card does", untrue);
    }

    [Fact]
    public void ALoanIsPaidBackAndThenTheIncomeIsAsUsual()
    {
        // For this card, param1 is the number of turns in which the income differs. One turn is
        // passed without fights, which could change mana or life too.
        const int PaydayLoan = 82;
        var play = new PlayedCard(PaydayLoan, 1, round: 2, Place, Place + Away, PlayedCard.Life);
        Assert.True(play.Play(PlayedCard.Caster, Place));
        Assert.Equal(CardLevelExcelManager.Instance.GetDataBy_CardID_Level(PaydayLoan, 1)!.param1, play.PassTurns(1, fights: false).TurnsOfOtherIncome(0));
    }

    /// <summary>
    /// Returns null if all numbers came true, and also if the card has no level or no class and so
    /// can't be tested. Otherwise returns the line for the report.
    /// </summary>
    private static string? FindBroken(BaseCardExcelEntity card, bool isStrong)
    {
        var level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card.id);
        if (level == null || CardDataParser.Instance.GetCardClassByName(card.cardFunctionID) == null) return null;
        var promises = PromisesOf(card, level, isStrong);
        // Has to be taken before the next line removes promises, because what happens in one go
        // includes the amounts that don't rise as well. With damage 30 and a life loss worth 20, a
        // change of 50 bears out both.
        var sum = promises.Sum(static promise => promise.Amount);
        if (isStrong) promises.RemoveAll(static promise => !promise.RisesWithBonuses);

        // Grows over all ways of playing, because a number may show only as the difference between
        // two of them: 120 in one and 100 in another bear out a promise of 20.
        var amounts = new HashSet<int>();
        // There are up to 2304 ways, but they are made one at a time as the loop asks for them.
        // Most of the time is saved by returning as soon as nothing is left to prove.
        foreach (var play in WaysToPlay(card.id, level.cardLevel, isStrong))
        {
            amounts.UnionWith(play.Amounts);
            // The sum settles only promises with an amount. Durations and percentages have the
            // amount 0 and must be found by themselves in a play.
            promises.RemoveAll(promise => promise.IsKeptBy(play, amounts) || (promise.Amount > 0 && amounts.Contains(sum)));
            // A card without any measured number passes here at its first accepted play, so it is
            // still tested for being playable.
            if (promises.Count == 0) return null;
        }
        // With no promises left, this line is reached only if the loop had no play at all, hence
        // "can't be played".
        return $"{card.id} {card.cardName}: {(promises.Count == 0 ? "can't be played" : string.Join(", ", promises))}";
    }

    /// <summary>The numbers of the text as a battle shows it, with what the table says they are.</summary>
    private static List<CardPromise> PromisesOf(BaseCardExcelEntity card, CardLevelExcelEntity level, bool isStrong)
    {
        var shown = new PlayedCard(card.id, level.cardLevel, round: 2, Place, Place + 1, PlayedCard.Life, isStrong: isStrong).Text;
        // Turns the table's text into a pattern with a group for each placeholder. "Deal {d1}
        // damage" becomes "Deal (.+?) damage", which reads 30 from "Deal 30 damage". Group 0 is
        // the whole match and is skipped, so that the groups pair up with the placeholders by
        // position. The anchors force the lazy groups to take in whole values.
        var numbers = Regex.Match(shown, $"^{EscapedPlaceholder.Replace(Regex.Escape(card.cardDesc), "(.+?)")}$").Groups.Values.Skip(1);
        var promises =
            from pair in Placeholder.Matches(card.cardDesc).Zip(numbers)
            // "Round 7" is a condition; the amounts before and after it are looked for.
            where !card.cardDesc[..pair.First.Index].EndsWith("round ", StringComparison.Ordinal)
            let name = NameOf(pair.First.Groups[1].Value, card, level)
            where name != null
            select new CardPromise(name, int.Parse(pair.Second.Value, CultureInfo.InvariantCulture));
        // Placeholders for which NameOf finds no name were dropped before parsing, so they may
        // stand for words. In a name such as p1 the digit counts from 1, and the lists from 0.
        return [.. promises.Where(static promise => promise.IsMeasured)];
    }

    /// <returns>null if the placeholder doesn't stand for a number of a level.</returns>
    private static string? NameOf(string placeholder, BaseCardExcelEntity card, CardLevelExcelEntity level) => placeholder switch
    {
        ['p', var digit] => card.paramNameListNoLocalization[digit - '1'],
        ['d', _] => "Damage",
        ['c', _, _, _, _, 'p', var digit, _, 'p', var itsDigit] =>
            BaseCardExcelManager.Instance.GetDataByID((int)level.paramList[digit - '1'])!.paramNameListNoLocalization[itsDigit - '1'],
        _ => null,
    };

    /// <summary>Early and late, at everybody, near and far, in peace and in a fight, with wonders and before any is built.</summary>
    private static IEnumerable<PlayedCard> WaysToPlay(int card, int level, bool isStrong) =>
        from hasWonders in (bool[])[true, false]
        from enemyLife in (int[])[PlayedCard.Life, 10 * PlayedCard.Life]
        from fights in (bool[])[false, true]
        from round in (int[])[2, GameDefinitions.Instance.GAME_MAX_ROUND - 3]
        from steps in (int[])[0, 1, 4]
        from target in Targets
        from distance in (int[])[-2, 1, 2, Away]
        from aim in (int[])[Place, Place + 1, Place + distance, PlayedCard.BombAt]
        let play = new PlayedCard(card, level, round, Place, Place + distance, enemyLife, hasWonders, isStrong)
        where play.Play(target, aim)
        select play.PassTurns(steps, fights);
}
