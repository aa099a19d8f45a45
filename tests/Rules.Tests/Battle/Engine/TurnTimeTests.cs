/*
 * Checks how turn time rules turn a setting and a player's history into seconds for the next turn.
 * Take asks the rule named by the setting, and EndTurn writes the finished turn into
 * player.turnTimeData, which the next Take reads. xUnit makes a new instance for each case, so the
 * player is shared only within one test.
 */
using static ZarnGame.EType_PlayerBase_TurnTimeData;

namespace ZarnGame;

public class TurnTimeTests
{
    private readonly PlayerBase player = new(0);

    private float Take(BattleSetting_TurnTimeSetting setting) => setting.GenerateClass().Compute(player);

    private void EndTurn(float given, float left, int cards)
    {
        // Clearing comes first, so that the values of the turn now ending are written afterwards
        // and stay.
        player.turnTimeData.ClearSingleTurnData();
        player.turnTimeData.AddValue(TurnCount_Total, 1);
        player.turnTimeData.SetValue(TurnTime_prevTurn, given);
        player.turnTimeData.SetValue(RemainTime_PrevTurn, left);
        player.turnTimeData.SetValue(PlayCard_Prev, cards);
    }

    [Fact]
    public void TheReserveShrinksWithSlowTurnsAndGrowsWithCards()
    {
        var setting = new BattleSetting_TurnTimeSetting { timeRuleClassName = nameof(BattleSetting_ZorrinMode), basicTurnTime = 20 };
        Assert.Equal(60, Take(setting));
        // 60 - 25 = 35 seconds were used, 15 over the basic 20. A reserve of 40 - 15 + 2 * 5 = 35
        // fits the expected 20 + 35 = 55.
        EndTurn(given: 60, left: 25, cards: 2);
        Assert.Equal(55, Take(setting));
        EndTurn(given: 55, left: 50, cards: 9);
        // The reserve grows to 35 + 9 * 5 = 80, yet the turn stays at 60.
        Assert.Equal(60, Take(setting));
        Assert.Equal(80, player.turnTimeData.GetValue(ReservedTime_Total));

        setting.inputParams = [10, 1];
        player.turnTimeData.ClearAll();
        Assert.Equal(30, Take(setting));
    }

    /// <summary>As the guide says.</summary>
    [Fact]
    public void EachCardPlayedEarnsTimeWhereverTurnsHaveAClock()
    {
        var clocks = GameModeExcelManager.Instance.GetList().ToDictionary(static row => row.gameMode, static row => new BattleSetting_TurnTimeSetting(row));
        Assert.All(clocks.Where(static clock => clock.Value.GenerateClass().AllowServerForceAction()), clock =>
        {
            player.turnTimeData.ClearAll();
            // A turn that uses up its whole time without cards drains the reserve, so the next
            // Take is the floor to which two cards add 2 * 5.
            EndTurn(given: Take(clock.Value), left: 0, cards: 0);
            var withoutReserve = Take(clock.Value);
            EndTurn(given: withoutReserve, left: 0, cards: 2);
            Assert.Equal(withoutReserve + 10, Take(clock.Value));
        });
    }

    [Theory]
    [InlineData(nameof(BattleSetting_FixedValueTurnTime), 15, true)]
    [InlineData(nameof(BattleSetting_UnlimitedTime), 2147483648, false)]
    [InlineData("", 2147483648, false)]
    [InlineData(nameof(BattleSetting_TurnTimeBase), 2147483648, false)]
    public void ARuleIsMadeByItsName(string name, float seconds, bool serverMayAct)
    {
        var setting = new BattleSetting { turnTimeSetting = new() { timeRuleClassName = name, basicTurnTime = 15 } };
        Assert.Equal((seconds, serverMayAct), (setting.turnTimeRule.Compute(player), setting.forceAction));
    }
}
