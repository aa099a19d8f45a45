/*
 * Checks the two lookups behind table-driven computer players: RuleBaseAI_StateChecker answers
 * whether a condition holds, and SlotChecker turns a target type into a slot. The constructor sets
 * one position for all tests, and the expected values follow from it. Holds and Aim wrap the
 * lookups so that each case fits on one line.
 */
namespace ZarnGame;

using static EAIRuleBaseStateType;
using static EPuzzleAIUseCardType;

/// <summary>The questions and targets of computer players that follow tables. The first player stands at a corner, his enemy at the next.</summary>
public class RuleTests : CardFixture
{
    public RuleTests()
    {
        Put(0, 0, 0, EDirection.Right);
        Put(1, 3, 0, EDirection.Up);
        Put(2, 0, 3, EDirection.Down);
        Player(0).activeSkillCard = new CharacterActiveSkillCardBase();
        // With a maximum of 1000, ten points of life are one percent.
        Player(0).info.forceMaxLife = Player(1).info.forceMaxLife = 1000;
        Model.turnCount = 5;
    }

    private bool Holds(EAIRuleBaseStateType type, int number = 0, string name = "") => RuleBaseAI_StateChecker.Check(type, new(Player(0), Model, number, name));

    /// <summary>
    /// Mana and turn must pass the limit: at turn 5, "larger than 5" fails and "smaller than 6"
    /// holds. Distance includes it, so an enemy three steps away is in range 3. The enemy's corner
    /// has two empty neighbours.
    /// </summary>
    [Theory]
    [InlineData(AlwaysPass, 0, true)]
    [InlineData(ManaMoreThanX, 49, true)]
    [InlineData(ManaMoreThanX, 50, false)]
    [InlineData(CurrentTurnLargerThanX, 5, false)]
    [InlineData(CurrentTurnSmallerThanX, 6, true)]
    [InlineData(EnemyDistanceInRangeX, 2, false)]
    [InlineData(EnemyDistanceInRangeX, 3, true)]
    [InlineData(EnemyDistanceInLineX, 3, true)]
    [InlineData(EnemyHasXEmptyNeighbors, 2, true)]
    [InlineData(EnemyHasXEmptyNeighbors, 3, false)]
    [InlineData(ActiveSkillReady, 0, false)]
    [InlineData(HandsHasX, 1, false)]
    public void StatesCompareStrictly(EAIRuleBaseStateType type, int number, bool holds) => Assert.Equal(holds, Holds(type, number));

    [Fact]
    public void LifeCountsInPercent()
    {
        Player(0).currentLife = Player(1).currentLife = 500;
        // Exactly 50 percent is neither less nor more than 50.
        Assert.False(Holds(SelfHPLessThanX, 50) || Holds(SelfHPMoreThanX, 50) || Holds(EnemyHPLessThanX, 50));
        Assert.True(Holds(EnemyHPLessThanX, 51) && Holds(SelfHPMoreThanX, 49));
    }

    [Fact]
    public void NpcsCountFromThePlayersOwnSlotOn()
    {
        Model.AddNewNPC(3, 2, new RoadBlockNPC());
        // The enemy at 3,0 faces up, so the road block at 3,2 is two steps ahead: a reach of 2
        // finds it, 1 does not. The name is matched by case, and the first player's own two steps
        // along the other side meet nothing.
        Assert.True(Holds(EnemyBetweenFrontXHasNPCY, 2, "Roadblock"));
        Assert.False(Holds(EnemyBetweenFrontXHasNPCY, 1, "Roadblock") || Holds(EnemyBetweenFrontXHasNPCY, 2, "roadblock")
            || Holds(BetweenFrontXHasNPCY, 2, "Roadblock"));
    }

    [Fact]
    public void NothingHoldsOfAnEnemyWhoIsGone()
    {
        Player(1).currentSlot = Player(2).currentSlot = null;
        // Conditions are picked by the start of their name, so a new one beginning with "Enemy" is
        // tested here without being listed.
        foreach (var type in Enum.GetValues<EAIRuleBaseStateType>().Where(static type => type.ToString().StartsWith("Enemy", StringComparison.Ordinal)))
            Assert.False(Holds(type), $"{type}");
    }

    /// <summary>
    /// Gives the slot and the player index as text, with -1 where no player is aimed at, or an
    /// empty string if no target was found. The choosing slot is 1,0.
    /// </summary>
    private string Aim(EPuzzleAIUseCardType type, string param = "", EBattleTargetType target = EBattleTargetType.AnySpace)
    {
        var card = new EmptyCard { cardBaseExcel = new BaseCardExcelEntity { id = 1, targetType = target } };
        var input = SlotChecker.GetTargetSlot(type, new(new(1, 0), Model, card, Player(0), param));
        return input == null ? "" : $"{input.targetSlot.x},{input.targetSlot.y} {input.targetPlayerIndex}";
    }

    /// <summary>
    /// Steps follow the way a player faces and bend around corners: one step behind the enemy at
    /// 3,0, who faces up, lies 2,0. A parameter that is not a number, such as "far", yields no
    /// target, while 0 steps means the own slot.
    /// </summary>
    [Theory]
    [InlineData(OnlyOnChoosingSlot, "", "1,0 -1")]
    [InlineData(OnSelf, "", "0,0 0")]
    [InlineData(OnEnemy, "", "3,0 1")]
    [InlineData(SelfForwardNSlot, "2", "2,0 -1")]
    [InlineData(SelfForwardNSlot, "far", "")]
    [InlineData(EnemyForwardNSlot, "2", "3,2 -1")]
    [InlineData(EnemyRearNSlot, "1", "2,0 -1")]
    [InlineData(SelfRearNSlot, "0", "0,0 -1")]
    [InlineData(BesideEnemyNextStep, "", "")]
    public void TablesNameTargets(EPuzzleAIUseCardType type, string param, string expected) => Assert.Equal(expected, Aim(type, param));

    [Fact]
    public void ATargetMustSuitTheCard()
    {
        Assert.Equal("", Aim(OnSelf, target: EBattleTargetType.EnemyPlayer));
        Assert.Equal("3,0 1", Aim(OnEnemy, target: EBattleTargetType.EnemyPlayer));
        Model.AddNewNPC(1, 0, new RoadBlockNPC());
        // The road block fills 1,0, one of the two slots beside the corner, so a card that needs
        // an empty space is left with 0,1.
        Assert.Equal("0,1 -1", Aim(BesideSelf, target: EBattleTargetType.EmptySpace));
    }
}
