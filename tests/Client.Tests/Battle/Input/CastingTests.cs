/*
 * Runs whole battles in which a ClickingPlayer casts a given list of cards and the hero's skill,
 * then checks that nothing on the list was left out. Battles deals heroes out to the cast modes,
 * and the index of a hero also decides which cards that battle has to cover. Start builds the
 * stage, the seeded setting and a deck made of those cards, and returns once the battle has its
 * runtimeModel.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

/// <summary>
/// Every card and every skill is cast by clicks, in whole battles and in each cast mode. Each hero plays one battle with a
/// share of the cards. A usual run takes two heroes per mode; <c>CASTS=all ./test CastingTests</c> takes all of them, and
/// <c>CASTS=7</c> another share.
/// </summary>
public class CastingTests
{
    private const int HeroesPerMode = 2;

    /// <summary>
    /// Sorted and without duplicates, so an index means the same hero in Battles and in the test.
    /// The list is built anew at each access.
    /// </summary>
    private static List<int> Heroes => [.. RandomSetup.HeroLevels().Select(static row => row.charCardId).Distinct().Order()];

    public static TheoryData<EBattelControlSimplifiedMode, int> Battles()
    {
        var wanted = Environment.GetEnvironmentVariable("CASTS");
        // Anything that isn't a number, such as "all" or no value, gives seed 0.
        var (count, seed) = (Heroes.Count, int.TryParse(wanted, out var number) ? number : 0);
        var battles = new TheoryData<EBattelControlSimplifiedMode, int>();
        var modes = Enum.GetValues<EBattelControlSimplifiedMode>();
        foreach (var (index, mode) in modes.Index())
        {
            // Each mode takes the next two heroes and each seed goes on where the last one
            // stopped. With three modes, for example, seed 0 would start at 0, 2 and 4, and seed 1
            // at 6, 8 and 10. Past the last hero the modulo below wraps round to the first.
            var first = ((seed * modes.Length) + index) * HeroesPerMode;
            foreach (var hero in Enumerable.Range(first, wanted == "all" ? count : HeroesPerMode)) battles.Add(mode, hero % count);
        }
        return battles;
    }

    [Theory]
    [MemberData(nameof(Battles))]
    public void CardsAndSkillAreCastByClicksAndTheBattleEnds(EBattelControlSimplifiedMode mode, int hero)
    {
        using var host = new HeadlessHost(1280, 720);
        // Each card falls to exactly one hero by its index, so only the battles of all heroes
        // together cover every card.
        var cards = RandomSetup.PlayableCards().Where((_, index) => index % Heroes.Count == hero).ToList();
        var player = new ClickingPlayer(host, Start(host, mode, Heroes[hero], cards, seed: hero), cards);
        player.PlayToTheEnd();
        Assert.Empty(cards.Except(player.CastCards));
        Assert.True(player.HasCastSkill, "The skill was never cast");
    }

    /// <summary>These are the only cards with steps of their own, so no share may miss them.</summary>
    [Theory]
    [InlineData(EBattelControlSimplifiedMode.Normal)]
    [InlineData(EBattelControlSimplifiedMode.TotalSimplified)]
    public void CardsThatAskForANumberOrAWonderAreCast(EBattelControlSimplifiedMode mode)
    {
        const int SamuraiDorin = 1171;
        using var host = new HeadlessHost(1280, 720);
        var cards = RandomSetup.PlayableCards().FindAll(static id => CardDataParser.Instance.MakeCard(id) is DiceChoiceCard or ReconstructionCard);
        var player = new ClickingPlayer(host, Start(host, mode, SamuraiDorin, cards, seed: 1), cards);
        player.PlayUntil(() => player.HasCastSkill && !cards.Except(player.CastCards).Any());
        Assert.Empty(cards.Except(player.CastCards));
        Assert.True(player.HasCastSkill, "The skill was never cast");
    }

    private static ClientBattleControllerBase Start(HeadlessHost host, EBattelControlSimplifiedMode mode, int hero, List<int> cards, int seed)
    {
        const int DeckSize = 8;
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        // Has to be set before the battle starts; the assert at the end of this method checks that
        // the battle took it over.
        ClientDataController.Instance.clientLocalData.castCardSimplified = mode;
        // Both the making of the setting and the start run under the seeded generator, so what
        // they draw from it is the same for the same seed.
        RandomGenerator.RunWith(new SeededRandom(seed), () =>
        {
            var setting = new RandomSetup(Players: 2).Make();
            var info = setting.playerInfoList[0] = BattlePlayerInfo.GetFakeData(hero);
            info.playerAccountName = "Tester";
            info.belongRace = 0;
            // Repeats the cards until the deck has at least 8: three cards give 0, 1, 2, 0, 1, 2,
            // 0, 1. A longer list goes in whole. The list must not be empty, as the modulo would
            // divide by zero.
            info.SetFakeDeckData([.. Enumerable.Range(0, Math.Max(DeckSize, cards.Count)).Select(index => cards[index % cards.Count])]);
            // Every card needs a row in the level table, or this fails on null.
            foreach (var card in cards) info.playerCardsLevelTable[card] = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)!.cardLevel;
            LocalBattleScene.Start(new ClientLocalBattleController(), setting);
        });
        host.WaitUntil(() => ClientBattleControllerBase.Instance is { runtimeModel: not null }, "the battle", mostFrames: 3600);
        Assert.Equal(mode, BattleController.simplifiedMode);
        return ClientBattleControllerBase.Instance!;
    }
}
