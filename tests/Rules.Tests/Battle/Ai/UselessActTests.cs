using System.Collections.Concurrent;

namespace ZarnGame;

public class UselessActTests
{
    /// <summary>The rules allow uses that reach nobody, and a plan may have lost its target, or the card that it was to find.</summary>
    [Theory]
    [InlineData("Pe00001")]
    [InlineData("Pe00003")]
    [InlineData(nameof(AIDecisionMakerBaseV2))]
    public void ComputerPlayersWasteNoCardOrSkill(string contestant)
    {
        const int Battles = 25;
        ShippedContent.Load();
        var wasted = new ConcurrentBag<string>();
        Parallel.For(0, Battles, seed =>
        {
            var battle = new ContestBattle(seed, new RandomSetup(Players: 2).Make, new Contestant(contestant), new Contestant(contestant));
            battle.BeforeAction += action =>
            {
                action.CheckAction(battle);
                if (action.GetUse() is not var (card, input)) return;
                var isMeant = card.cardBaseExcel!.id == input.cardId;
                if (!isMeant || card.WouldDoNothing(battle.dataModel, input)) wasted.Add($"{card} {(isMeant ? "does nothing" : $"for {input.cardId}")}");
            };
            battle.Play(seed, static (_, _) => { });
        });
        Assert.Empty(wasted);
    }
}
