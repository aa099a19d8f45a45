using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>
/// Plays every card and skill of the tables in many ways, and looks for the numbers that its text names among what happened. A new card is tested without a
/// word here.
/// </summary>
public partial class CardPromiseTests
{
    private const int Place = 3;

    // "Round 7" is a condition; the amounts before and after it are looked for.
    [GeneratedRegex("(?<!round ){p([1-6])}")]
    private static partial Regex Number { get; }

    private const int Away = 4;
    private static readonly int[] Targets = [PlayedCard.Caster, PlayedCard.Enemy, PlayedCard.Friend];

    private static IEnumerable<int> Cards => [.. RandomSetup.PlayableCards(), .. BaseCardExcelManager.Instance.GetCardListByCardType(ECardType.ActiveSkill)];

    [Fact]
    public void TheNumbersInACardsTextAreWhatHappens()
    {
        GameExcelManagerLoader.initialLocalization("en");
        var broken = Cards.AsParallel().Select(static card => FindBroken(BaseCardExcelManager.Instance.GetDataByID(card)!)).OfType<string>();
        AssertNone("However these cards are played, nothing changes by the numbers in their texts. param1Name and so on say what each number is", broken);
    }

    private static void AssertNone(string title, IEnumerable<string> faults)
    {
        string report = string.Join('\n', faults.Order(StringComparer.Ordinal));
        if (report != "") Assert.Fail($"{title}:\n{report}");
    }

    /// <summary>A player who aims a card at the wrong place keeps it and its cost.</summary>
    [Fact]
    public void ACardIsRefusedWhereItWouldDoNothing()
    {
        var idle =
            from card in Cards
            let row = BaseCardExcelManager.Instance.GetDataByID(card)!
            where row.targetType != EBattleTargetType.Self
            let level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)
            where level != null
            from target in Targets
            from aim in (int[])[Place, Place + 1, Place + Away, PlayedCard.BombAt]
            let play = new PlayedCard(card, level.cardLevel, round: 2, Place, Place + Away, PlayedCard.Life)
            where play.Play(target, aim) && !play.DidAnything
            select $"{card} {row.cardName}, aimed at player {target} and slot {aim}";
        AssertNone("These may be played where they do nothing; override IsEffectiveAt", idle);
    }

    [Fact]
    public void ALoanIsPaidBackAndThenTheIncomeIsAsUsual()
    {
        const int PaydayLoan = 82;
        var play = new PlayedCard(PaydayLoan, 1, round: 2, Place, Place + Away, PlayedCard.Life);
        Assert.True(play.Play(PlayedCard.Caster, Place));
        Assert.Equal(CardLevelExcelManager.Instance.GetDataBy_CardID_Level(PaydayLoan, 1)!.param1, play.PassTurns(1, fights: false).TurnsOfOtherIncome(0));
    }

    private static string? FindBroken(BaseCardExcelEntity card)
    {
        var level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card.id);
        if (level == null || CardDataParser.Instance.GetCardClassByName(card.cardFunctionID) == null) return null;
        var promises = Number.Matches(card.cardDesc).Select(static match => match.Groups[1].Value[0] - '1')
            .Select(number => new CardPromise(card.paramNameListNoLocalization[number], (int)level.paramList[number]))
            .Where(static promise => promise.IsMeasured).ToList();
        int sum = promises.Sum(static promise => promise.Amount);

        var amounts = new HashSet<int>();
        foreach (var play in WaysToPlay(card.id, level.cardLevel))
        {
            amounts.UnionWith(play.Amounts);
            promises.RemoveAll(promise => promise.IsKeptBy(play, amounts) || (promise.Amount > 0 && amounts.Contains(sum)));
            if (promises.Count == 0) return null;
        }
        return $"{card.id} {card.cardName}: {(promises.Count == 0 ? "can't be played" : string.Join(", ", promises))}";
    }

    /// <summary>Early and late, at everybody, near and far, in peace and in a fight, with wonders and before any is built.</summary>
    private static IEnumerable<PlayedCard> WaysToPlay(int card, int level) =>
        from hasWonders in (bool[])[true, false]
        from enemyLife in (int[])[PlayedCard.Life, 10 * PlayedCard.Life]
        from fights in (bool[])[false, true]
        from round in (int[])[2, GameDefinitions.Instance.GAME_MAX_ROUND - 3]
        from steps in (int[])[0, 1, 4]
        from target in Targets
        from distance in (int[])[-2, 1, 2, Away]
        from aim in (int[])[Place, Place + 1, Place + distance, PlayedCard.BombAt]
        let play = new PlayedCard(card, level, round, Place, Place + distance, enemyLife, hasWonders)
        where play.Play(target, aim)
        select play.PassTurns(steps, fights);
}
