/// <summary>
/// Checks what slot effects do when a player stays on them. Battle puts two players on a drawn
/// board and sets the stored random value, so that random choices can be foretold. The tests call
/// an effect directly and look at the actions it returns, without running them. The last tests
/// compare the editor's table with the effect classes and check the numbers given to a learner.
/// </summary>
public class SlotEffectTests
{
    /// <summary>Player 0 and his enemy 1 on a board of one ring, whose slots next to (0,0) have the given effects.</summary>
    private static (BattleModel model, PlayerBase player) Battle(FullMapData map, double storeRandomValue = 0)
    {
        // The random value is fixed here: 0 picks the first candidate and 0.99 the last.
        var model = new BattleModel { mapData = map, storeRandomValue = storeRandomValue };
        for (var i = 0; i < 2; i++)
            model.players.Add(new PlayerBase(i)
            {
                info = new BattlePlayerInfo { belongRace = i },
                currentSlot = map.getSlot(0, i),
                currentDirection = EDirection.Right,
                currentClockDirection = EDirection.Counterclockwise,
            });
        return (model, model.players[0]);
    }

    /// <summary>
    /// A target of (9,9) has no slot and (0,0) is the portal the player stands on, so both fall
    /// back to another portal: (2,0) for 0 and (2,2) for 0.99. The new facing follows the player's
    /// counterclockwise sense, Up at (2,0) and Left at (2,2).
    /// </summary>
    [Theory]
    [InlineData(2, 2, 0, "2,2 Left")]
    [InlineData(9, 9, 0, "2,0 Up")]
    [InlineData(0, 0, 0.99, "2,2 Left")]
    public void APortalLeadsToItsTargetOrAnotherPortal(int x, int y, double random, string expected)
    {
        var map = Boards.DrawWith(new()
        {
            ['p'] = () => new MapSlotEffect_Portal { targetSlotX = x, targetSlotY = y },
        }, "##p", "# #", "p#p");
        var (model, player) = Battle(map, random);
        var move = Assert.IsType<TeleportToPosDA>(Assert.Single(player.currentSlot!.SlotEffect!.OnPlayerStayTriggerGrid(player, model)!));
        Assert.Equal(expected, $"{move.x},{move.y} {move.eDirection}");
        Assert.True(move.showSecondEffect && move.ChangeCharSortingLayer && move.shouldShowDest && !move.isSkill);
    }

    [Fact]
    public void ALonePortalWithoutTargetDoesNothing()
    {
        var (model, player) = Battle(Boards.DrawWith(new() { ['p'] = () => new MapSlotEffect_Portal() }, "###", "# #", "p##"));
        // The result is an empty list, not null.
        Assert.Empty(player.currentSlot!.SlotEffect!.OnPlayerStayTriggerGrid(player, model)!);
    }

    [Fact]
    public void ARandomTeleportAvoidsOccupiedAndClosedSlots()
    {
        var map = Boards.DrawWith(new()
        {
            ['t'] = () => new MapSlotEffect_RandomTeleport(), ['g'] = () => new MapSlotEffect_RandomGods(),
        }, "gg#", "# g", "tgg");
        // With an NPC on (0,1) and god slots around, (2,2) is the one place left, whatever the
        // random value.
        map.getSlot(0, 1)!.slotNPC = new GodAngelNPC(null!, 1, 1);
        // Adding 0.1 ten times gives slightly less than 1 in a double, so the last round tests a
        // value just under the upper limit.
        for (double random = 0; random < 1; random += 0.1)
        {
            var (model, player) = Battle(map, random);
            var move = (TeleportToPosDA)player.currentSlot!.SlotEffect!.OnPlayerStayTriggerGrid(player, model)![0];
            Assert.Equal((2, 2), (move.x, move.y));
        }
    }

    [Fact]
    public void SlotsThatGiveManaAndRewards()
    {
        var (model, player) = Battle(Boards.Ring());
        var mana = (ModifyManaDA)new MapSlotEffect_Add50Mana().OnPlayerStayTriggerGrid(player, model)[0];
        Assert.Equal((50, EModifyManaSourceType.StepOnSlot), (mana.displayManaValue, mana.manaSource));

        var reward = (GetRewardFromRewardMapDA)new MapSlotEffect_RewardMap_Gain3CharCard().OnPlayerStayTriggerGrid(player, model)![0];
        Assert.Equal((EWordType.RewardCharCard, 3), (reward.wordType, reward.quantity));
        // Cards are shown with an x before their number, money as the bare number.
        Assert.Equal("x3", new MapSlotEffect_RewardMap_Gain3CharCard().GetStringInGrid());
        Assert.Equal("1000", new MapSlotEffect_RewardMap_Gain1000Money().GetStringInGrid());
    }

    [Fact]
    public void TheEditorsListHoldsEveryEffectOnce()
    {
        var all = typeof(MapSlotEffectBase).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(MapSlotEffectBase)) && !type.IsAbstract);
        var table = MapSlotEffectGetter.Instance.mapTypeEffectsTable;
        // Names are sorted on both sides because neither reflection nor the table promises an
        // order. A new effect class missing from the table fails here.
        Assert.Equal(all.Select(type => type.Name).Order(), table.Keys.Select(type => type.Name).Order());
        Assert.All(table, entry => Assert.IsType(entry.Key, entry.Value));
    }

    [Fact]
    public void ALearnerKnowsThreeEffects()
    {
        Assert.Equal(2, new MapSlotEffect_Add30Mana().getML_Id());
        // A drawn slot answers with the number of its real effect, so a learner sees what the slot
        // does and not how it was made.
        Assert.Equal(3, new MapSlotEffect_PreEffect { realEffect = new MapSlotEffect_Add50Mana() }.getML_Id());
        Assert.Equal(0, new MapSlotEffect_None2().getML_Id());
    }
}
