/*
 * Compares the forecast of a walk with the walk itself on boards strewn with traps. Start prepares
 * a battle with traps laid ahead of the first player. For each throw from 1 to 6 the test asks
 * WalkForecast for the way, plays the same throw in a simulation made from that battle, and
 * compares the last slots.
 */
using ZarnGame.MiniMaxAI;

namespace ZarnGame;

public class WalkForecastTests
{
    /// <summary>One slot each ahead of the player: B is a banana, S a spring, R a road block, F a fire, G a bomb.</summary>
    [Theory]
    [InlineData("......")]
    [InlineData(".B.B.B")]
    [InlineData("BB....")]
    [InlineData("..R...")]
    [InlineData(".BR.S.")]
    [InlineData("S.F.G.")]
    public void AThrowEndsWhereItWasForecast(string traps)
    {
        ShippedContent.Load();
        var battle = Start(traps);
        var (model, player) = (battle.dataModel, battle.dataModel.getCurrentPlayer()!);
        for (var steps = 1; steps <= 6; steps++)
        {
            var way = Assert.Single(WalkForecast.WaysOf(model, player.playerIndex, steps));
            // A new simulation for each throw makes all six start from the same place, with all
            // traps still lying.
            var real = new AISimulateBattleController(battle);
            real.EnqueuePlayerInputAction(new RollDicePIAction(player.playerIndex) { diceList = [steps] });
            var end = Assert.IsType<StayAtSlotDA>(real.dataModel.allPastDA.Find(static action => action is StayAtSlotDA));
            // The steps stand on both sides so that a failure shows which throw went wrong.
            Assert.Equal((steps, end.atSlot), (steps, way[^1].GetCoordinate()));
        }
        // Counting the traps at the end proves that all were laid, and that neither forecasts nor
        // simulations used one up in the battle itself.
        Assert.Equal(traps.Count(static trap => trap != '.'), model.mapData.GetAllSlots().Count(static slot => slot.slotNPC != null));
    }

    private static HeadlessBattleController Start(string traps)
    {
        const int TeacupLane = 1, Zephine = 1011;
        var setting = BattleSetting.GetFakeData(TeacupLane);
        foreach (var player in setting.playerInfoList) player.SetFakeChar(Zephine);
        setting.initAsServantServer();
        var battle = new HeadlessBattleController();
        battle.StartWithoutAnswers(setting);
        var (model, walker) = (battle.dataModel, battle.dataModel.players[0]);
        new SomeoneTurnStartDA(walker.playerIndex, 0).ExcuteOutside(model);
        // Slots are emptied after the turn has started and before traps are laid, since anything
        // else standing there would spoil the final count.
        foreach (var slot in model.mapData.GetAllSlots()) slot.slotNPC = null;
        var ahead = MapDistanceComputer.GetAllowPosition(
            model.mapData, walker.Place, walker.currentDirection, new(EDistanceRule.Front_NoSelf, traps.Length));
        // Slots come nearest first, so the first letter lies one step ahead of the player.
        foreach (var (slot, trap) in ahead.Zip(traps))
            if (Make(trap) is { } npc) new CreateNPCAtPosDA(slot.GetCoordinate(), npc, walker.playerIndex, 1).ExcuteOutside(model);
        return battle;
    }

    private static NPCBase? Make(char trap)
    {
        var damage = new DamageData(EDamageSourceType.Other) { originValue = 10 };
        return trap switch
        {
            'B' => new BananaNPC(damage),
            'S' => new SpringNPC(damage, 3),
            'R' => new RoadBlockNPC(),
            'F' => new TrapFireNPC(damage, default, 2),
            'G' => new BasicBombNPC(damage, new(EDistanceRule.RectangleDistance, 1), 2),
            _ => null,
        };
    }
}
