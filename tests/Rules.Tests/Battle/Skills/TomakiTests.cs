/*
 * Tests a skill that sets off bombs in an area, a passive that alters bombs as they are laid, and
 * one that answers trap cards with dice. Bombs enter the model through CreateNPCAtPosDA, so the
 * passive can act on them there.
 */
namespace ZarnGame;

public class TomakiTests : SkillFixture
{
    private static readonly DistanceStruct Around = new(EDistanceRule.RectangleDistance, 1);

    private static BasicBombNPC Bomb(int damage) => new(new(EDamageSourceType.Bomb) { originValue = damage, casterIndex = 0 }, Around, 3);

    private void Lay(int x, int y, int damage) => Apply([new CreateNPCAtPosDA(new(x, y), Bomb(damage), 0, 1)]);

    /// <summary>
    /// Walks the whole tree of subActions, each action before its parts, because a chained blast
    /// lies below the one that set it off.
    /// </summary>
    private static IEnumerable<DisplayActionBase> WithParts(IEnumerable<DisplayActionBase> actions) =>
        actions.SelectMany(static action => WithParts(action.subActions).Prepend(action));

    [Fact]
    public void EachBombOfTheAreaGoesOffOnceAndStronger()
    {
        Lay(3, 3, 10);
        Lay(3, 2, 30);
        Put(1, 3, 3, EDirection.Left);
        var actions = Use(Skill<Tomaki_ChCard>(Around, 25), x: 3, y: 3);
        // The first one sets off the second.
        Assert.Single(actions.Single().subActions);
        // A bonus of 25 percent turns 10 into 12.5 and 30 into 37.5, both cut down to whole
        // numbers.
        Assert.Equal([12, 37], WithParts(actions).OfType<ReceiveDamageDA>().Select(static hit => hit.damage.originValue).Order());
        Assert.All(Model.mapData, static slot => Assert.Null(slot.slotNPC));
        Assert.Empty(Use(Skill<Tomaki_ChCard>(Around, 25), x: 3, y: 3).Single().subActions);
    }

    [Fact]
    public void HisBombsReachFurtherForLessDamageOnEveryModel()
    {
        Passive<Tomaki_PassiveBuff>(0, 4, 24, 1, 80);
        var creation = new CreateNPCAtPosDA(new(3, 3), Bomb(25), 0, 1);
        for (var model = 0; model < 2; model++)
        {
            // The same action runs twice with an undo between. Range 1 + 1 = 2 and 80 percent of
            // 25 = 20 must come out both times; a change kept in the action's own bomb would add
            // up in the second round.
            Apply([creation]);
            var bomb = (BasicBombNPC)Model.mapData.getSlot(3, 3)!.slotNPC!;
            Assert.Equal((2, 20), (bomb.distanceStruct.range, bomb.damageData.originValue));
            creation.UndoOutside(Model);
        }
    }

    [Theory]
    [InlineData(18, false, 1)]
    [InlineData(18, true, 0)]
    [InlineData(2, false, 0)]
    public void CertainTrapsMakeEnemiesThrowOnes(int card, bool isCastByBless, int faces)
    {
        Passive<Tomaki_TechNinja_PassiveBuff>(1);
        Player(1).cardControl.hands[7] = Model.GetCardDataByID(card, 1);
        Apply(Player(1).buffCarrier.OnUseCard(new() { controlIndex = 7, isCastByBless = isCastByBless }, Model, isFromDeck: true));
        // Player 1 holds the passive, so the die of value 1 goes to player 0, his enemy, and none
        // to player 2 on his own side.
        Assert.Equal([faces, 0, 0], Model.players.Select(static player => player.diceBuffQueue.Count(static dice => dice.diceValue == 1)));
    }
}
