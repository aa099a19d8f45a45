/*
 * Tests rides that strike players along the way, when a ride is refused, and what a stay on a
 * wonder slot sets off. The constructor sets the scene anew for each test: the hero on the first
 * slot, player 1 and player 2 on the two slots ahead. Ride tests then compare the strikes in order
 * and the places where everybody ends.
 */
namespace ZarnGame;

/// <summary>Skills that carry their hero along the track.</summary>
public class RideTests : SkillFixture
{
    private static readonly DistanceStruct Ahead = new(EDistanceRule.Front_NoSelf, 0);

    public RideTests()
    {
        // Player 1 joins the hero's team, so the strikes below show that teammates are not spared.
        Player(1).info.belongRace = 0;
        Put(1, 1, 0, EDirection.Right);
        Put(2, 2, 0, EDirection.Right);
    }

    [Fact]
    public void QueenOrlaDrinksTheLifeOfAllWhomShePasses()
    {
        // Below full life there is room for the heal of 2 × 100.
        Player(0).currentLife = 500;
        var actions = Use(Skill<QueenOrla_ChCard_Simplize>(Ahead, 3, 100));
        Assert.Equal(["1 NormalDamage 100", "2 NormalDamage 100", "0 Heal 200"], Strikes(actions));
        Assert.Equal("(3,0) Up", Place(0));
    }

    [Theory]
    [InlineData(2, "(3,0) (3,1)")]
    [InlineData(0, "(1,0) (2,0)")]
    public void MarshalanPushesWhoeverIsInHisWay(int steps, string places)
    {
        var actions = Use(Skill<Marshalan_ChCard_Simplize>(Ahead, 2, 100, steps));
        Assert.Equal(["1 NormalDamage 100", "2 NormalDamage 100"], Strikes(actions));
        // The hero rides two slots. Those he meets move on from their own slots: with 2 steps
        // (1,0) becomes (3,0), and (2,0) turns the corner to (3,1).
        Assert.Equal(("(2,0)", places), ($"{Player(0).currentSlot}", $"{Player(1).currentSlot} {Player(2).currentSlot}"));
    }

    [Fact]
    public void ARideThatLeadsNowhereIsRefused()
    {
        // The second parameter is the length of the ride, and 0 leads nowhere.
        var skill = Skill<QueenOrla_ChCard_Simplize>(Ahead, 0, 100);
        Assert.Equal(GameOPResultCode.BattleCard_DistanceNotViable, skill.checkUsing(FakeBattleController.For(Model), new UsingCardInput()));
    }

    [Fact]
    public void ARideThatMeetsNobodyStillLeadsSomewhere()
    {
        // Both now stand on the hero's own slot, so nobody is left ahead to be struck.
        Put(1, 0, 0, EDirection.Right);
        Put(2, 0, 0, EDirection.Right);
        Assert.False(Skill<Marshalan_ChCard_Simplize>(Ahead, 2, 100, 2).WouldDoNothing(Model, new()));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)]
    public void OnlyWhoseTurnItIsIsAskedToBuild(int player, bool isAsked)
    {
        // The wonder belongs to the team of whoever stays there, so both cases gain mana and
        // differ just in the question to build.
        var wonder = new WonderSundry { index = 1, level = 1, ownRace = Player(player).info.belongRace };
        wonder.SetWonder(EWonderType.FinancialCenter, null);
        Model.mapData.runtimeSundryObjects[1] = Model.mapData.runtimeWonderObjects[1] = wonder;
        Model.mapData.getSlot(3, 0)!.slotEffect = new MapSlotEffect_Wonder { linkWonderId = 1 };
        Put(player, 3, 0, EDirection.Up);
        var mana = Player(player).currentMana;
        var stay = new New_PlayerStayAtSlotDA(player, new(3, 0));
        stay.ExcuteOutside(Model);
        Assert.Equal((true, isAsked), (Player(player).currentMana > mana, stay.subActions.OfType<SelectBuildWonderDA>().Any()));
    }
}
