/*
 * Tests time bombs laid on a player and the passive of their carrier, which sets them off on those
 * she meets. Here player 1 has the passive, player 2 is her teammate and player 0 lays the bombs.
 */
namespace ZarnGame;

public class PrincessYlvaneTests : SkillFixture
{
    private static readonly DistanceStruct Around = new(EDistanceRule.RectangleDistance, 1);

    [Fact]
    public void HerBombsGoOffOnWhomSheMeetsAndHurtNobodyElse()
    {
        Passive<PrincessYlvane_PassiveBuff>(1);
        Use(Skill<PrincessYlvane_ChCard>(Around, 5, 100), target: 1);
        var bomb = Buffs(1).OfType<PrincessYlvane_TimeBombBuff>().Single();
        Assert.Equal((5, 100), (bomb.stepCount, bomb.GetDamageData(0).originValue));

        var meeting = Player(1).OnPlayerMoveThrough(Model);
        Apply(meeting);
        Assert.True(Life(0) < 1000 && (Life(1), Life(2)) == (1000, 1000));
        // The damage counts as the carrier's, though player 0 laid the bomb.
        Assert.Equal(1, meeting!.OfType<ReceiveDamageDA>().Single().damage.casterIndex);
        Assert.Empty(Buffs(1).OfType<TimeBombBuff>());
    }

    [Fact]
    public void WhoeverIsMetThrowsSixes()
    {
        Passive<PrincessYlvane_PassiveBuff>(1);
        Apply(Player(1).OnOtherPlayerPassBy(Model, Player(2)));
        Assert.Empty(Player(2).diceBuffQueue);
        Apply(Player(1).OnPlayerMoveThrough(Model));
        // Being passed gave player 2 nothing, but her own step gives a six to both others,
        // teammate included.
        Assert.Equal([1, 0, 1], Model.players.Select(static player => player.diceBuffQueue.Count(static dice => dice.diceValue == 6)));
    }

    [Fact]
    public void ABombIsWoundUpAgainAndStronger()
    {
        Give(1, new TimeBombBuff(2, 30, 0, Around, 0));
        Use(Skill<PrincessYlvane_ChCardV2>(Around, 5, 100, 10), target: 1);
        var bomb = Assert.IsType<TimeBombBuff>(Assert.Single(Buffs(1)));
        // The bomb already there is kept: its steps go back to 5 and its 30 grows by 10, instead
        // of a new one of 100.
        Assert.Equal((5, 40), (bomb.stepCount, bomb.GetDamageData(0).originValue));
    }
}
