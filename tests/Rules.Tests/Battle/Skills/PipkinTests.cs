/*
 * Tests passives that turn demons against the players who carry them, a boost that rams enemies,
 * and a passive that copies cards. Players 1 and 2 are teammates against player 0, and they start
 * on one slot. Hits are built without boosts, so losses can be reckoned from 100.
 */
namespace ZarnGame;

public class PipkinTests : SkillFixture
{
    private static DamageData Hit(int caster) => new(EDamageSourceType.Missile) { originValue = 100, casterIndex = caster, canBeAmplifie = false };

    [Fact]
    public void WhoCarriesADemonHurtsHimselfWithHisHits()
    {
        Passive<Pipkin_PassiveBuff>(1, 30);
        Passive<Pipkin_PassiveBuff>(0, 30);
        Give(2, new GodDemonBuff(0, 3, default, 10));
        Apply([new ReceiveDamageDA(1, Hit(0))]);
        // The attacker carries no demon yet, and the one on player 2 is no concern of this hit.
        Assert.Equal((1000, 900), (Life(0), Life(1)));

        Give(0, new GodDemonPlusBuff(1, 3, 10));
        Give(1, new GodDemonPlusBuff(0, 3, 10));
        var (before, own) = (Life(0), Life(1));
        var hit = new ReceiveDamageDA(1, Hit(0));
        Apply([hit]);
        // With a demon on him the attacker loses 30 percent of his own 100.
        Assert.Equal((before - 30, own - 100), (Life(0), Life(1)));
        // The damage that comes back is credited to player 1, not to the attacker.
        Assert.Equal(1, hit.subActions.OfType<ReceiveDamageDA>().Single().damage.casterIndex);
    }

    [Fact]
    public void TwoHoldersWhoseDemonsBiteBackComeToAnEnd()
    {
        foreach (var holder in (int[])[0, 1])
        {
            Passive<Pipkin_PassiveBuff>(holder, 30);
            Give(holder, new GodDemonBuffV3(1 - holder, 3, 10));
        }
        Apply([new ReceiveDamageDA(1, Hit(0))]);
        // Player 1 below 900 has lost more than the first hit, so damage came back to him too; the
        // lower bounds show that it faded out.
        Assert.True(Life(0) is > 900 and < 1000 && Life(1) is > 850 and < 900);
    }

    [Fact]
    public void ABoostThrowsMoreDiceAndRamsEnemiesOnlyUntilItEnds()
    {
        var dice = Player(1).buffCarrier.GetTotalDiceCount();
        Give(1, new Pipkin_Mafia_BoostBuff(1, 1, 50) { casterIndex = 1 });
        Assert.Equal(dice + 1, Player(1).buffCarrier.GetTotalDiceCount());

        // All three stand on one slot.
        Apply(Player(1).OnPlayerMoveThrough(Model));
        var afterRam = Life(0);
        Assert.True(afterRam < 1000 && Life(2) == 1000);
        Apply(Player(1).OnOtherPlayerPassBy(Model, Player(2)));
        Apply(Player(1).OnOtherPlayerPassBy(Model, Player(0)));
        // The teammate passing by is not rammed. Player 0 loses the same amount again: if the
        // first ram left 950, the second leaves 2 × 950 - 1000 = 900.
        Assert.Equal((2 * afterRam - 1000, 1000), (Life(0), Life(2)));

        var end = Player(1).CreateTurnEndDA(Model);
        Apply(end);
        // The end of the boost also has to switch the skin back.
        Assert.Equal((0, false), (Buffs(1).Count(), end.OfType<ChangePipkin_MafiaSkinDA>().Single().isBoostOn));
    }

    [Theory]
    [InlineData(0.3, true, 1, 1)]
    [InlineData(0.31, true, 1, 0)]
    [InlineData(0.1, false, 1, 0)]
    [InlineData(0.1, true, 0, 0)]
    public void ALuckyLookCopiesWhatOthersPlayFromTheirHands(double chance, bool isFromHand, int caster, int copies)
    {
        Passive<Pipkin_Mafia_PassiveBuff>(0, 30);
        // The played card is looked up by controlIndex, so whoever is the caster needs one under
        // 7.
        foreach (var player in Model.players) player.cardControl.allCards[7] = Model.GetCardDataByID(GameDefinitions.Instance.CARD_ID_Missile, 1);
        Apply(Player(0).buffCarrier.OnAnyPlayerUsingCard(
            new() { casterIndex = caster, controlIndex = 7, isFromDeck = isFromHand, randomValues = [chance] }, Model));
        Assert.Equal(copies, Player(0).slotDeck.deck.Count(static card => card.cardBaseExcel!.id == GameDefinitions.Instance.CARD_ID_Missile));
    }
}
