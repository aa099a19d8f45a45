/*
 * Tests a landing on a chosen slot, a drive along the track and a passive that grows with the
 * slots visited. The tests set positions or slot effects first, then read places, lives and buffs
 * from the model.
 */
namespace ZarnGame;

public class TobrickTests : SkillFixture
{
    [Fact]
    public void ALandingHurtsTheEnemiesAroundIt()
    {
        Put(0, 2, 3, EDirection.Left);
        Put(1, 3, 2, EDirection.Up);
        Use(Skill<Tobrick_ChCard>(new DistanceStruct(EDistanceRule.RectangleDistance, 1), 100), x: 3, y: 3, random: 0);
        Assert.StartsWith("(3,3)", Place(0));
        Assert.True(Life(1) < 1000 && (Life(0), Life(2)) == (1000, 1000));
    }

    [Fact]
    public void ADriveHitsAndPushesWhoeverIsOnItsWay()
    {
        Put(1, 1, 0, EDirection.Right);
        // The drive stops at (2,0) with player 1 pushed along to the same slot, so player 2 at
        // (3,0) stays unhurt though the area reaches 6.
        Put(2, 3, 0, EDirection.Up);
        Use(Skill<Tobrick_ChCard_Simplize>(new DistanceStruct(EDistanceRule.Front_NoSelf, 6), 2, 100, 1));
        Assert.Equal("(2,0) Right", Place(0));
        Assert.StartsWith("(2,0)", Place(1));
        Assert.True(Life(1) < 1000 && Life(2) == 1000);
    }

    [Fact]
    public void OnlySlotsThatGiveCardsMakeHimStronger()
    {
        Passive<Tobrick_PassiveBuff>(0, 5, 30);
        Model.mapData.getSlot(1, 0)!.slotEffect = new MapSlotEffect_GainMissile();
        Model.mapData.getSlot(2, 0)!.slotEffect = new MapSlotEffect_GainRandomRareCard();
        // Two of the four slots give cards, so one buff holds 2 × 5 = 10.
        for (var x = 0; x < 4; x++) Apply(Player(0).buffCarrier.OnStaySlot(new(x, 0), Model));
        Assert.Equal(10, Buffs(0).OfType<TobrickAttackBuff>().Single().ATK_Value);
    }
}
