/*
 * Tests skills that pin a player to a wonder slot, a shot card and a passive that heals on wonder
 * slots. The tests share one wonder, which MakeWonderSlots has to put on the map before a skill or
 * buff looks for it. Rolls are passed in, which settles the choice between equally distant slots.
 */
namespace ZarnGame;

public class CorvinTests : SkillFixture
{
    private readonly WonderSundry wonder = new() { index = 1 };

    private void MakeWonderSlots(params (int x, int y)[] places)
    {
        // Both tables hold the same object under 1, the id by which the slots link to it.
        Model.mapData.runtimeSundryObjects[1] = Model.mapData.runtimeWonderObjects[1] = wonder;
        foreach (var (x, y) in places) Model.mapData.getSlot(x, y)!.slotEffect = new MapSlotEffect_WonderMulti { linkWonderId = 1 };
    }

    [Fact]
    public void TheTargetIsPinnedToANearOrFarWonder()
    {
        // From (0,0) the first two are equally near, the last two equally far.
        MakeWonderSlots((0, 2), (2, 0), (3, 2), (2, 3));
        void Lands(string slot, CharacterActiveSkillCardBase skill, double chance)
        {
            Use(skill, target: 1, random: [chance, 0]);
            Assert.StartsWith(slot, Place(1));
            Assert.Equal(0, Player(1).diceBuffQueue.Single().diceValue);
        }
        Lands("(0,2)", Skill<Corvin_ChCard>(), 0.49);
        // Two slots tie, so 0.49 still means the first and 0.5 already the second.
        Lands("(2,0)", Skill<Corvin_ChCard>(), 0.5);
        Lands("(2,3)", Skill<Corvin_SpacePolice_ChCard>(), 0);
    }

    [Theory]
    [InlineData(EWonderType.MissileBase, 1, 2)]
    [InlineData(EWonderType.MissileBase, 3, 3)]
    [InlineData(EWonderType.Empty, 0, 0)]
    public void ThePoliceRaisesTheWonderWhoeverOwnsIt(EWonderType type, int level, int raised)
    {
        MakeWonderSlots((3, 3));
        wonder.wonderType = type;
        wonder.level = level;
        wonder.ownRace = 1;
        Use(Skill<Corvin_SpacePolice_V2_ChCard>(), target: 1, random: [0, 0]);
        // Level 1 rises to 2, level 3 stays, and an empty wonder stays at 0.
        Assert.Equal((raised, 1), (wonder.level, wonder.ownRace));
        Assert.StartsWith("(3,3)", Place(1));
    }

    [Fact]
    public void ShotsPassTheTargetSlot()
    {
        Put(2, 2, 0, EDirection.Right);
        Use(Skill<Corvin_ChCard_Simplize>(new DistanceStruct(EDistanceRule.Front, 3), 100));
        // Player 1 still shares the hero's slot, so the shots miss both and hit player 2 two slots
        // ahead.
        Assert.True((Life(0), Life(1)) == (1000, 1000) && Life(2) < 1000);
    }

    [Fact]
    public void WonderSlotsHealHim()
    {
        MakeWonderSlots((3, 3));
        Passive<Corvin_PassiveBuff>(0, 100);
        Apply(Player(0).buffCarrier.OnStaySlot(new(3, 0), Model));
        Assert.Equal(1000, Life(0));
        Apply(Player(0).buffCarrier.OnStaySlot(new(3, 3), Model));
        Assert.True(Life(0) > 1000);
    }
}
