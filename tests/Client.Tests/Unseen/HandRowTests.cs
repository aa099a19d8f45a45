/*
 * Drives the hand row by clicks in a headless host and counts its cards after each step. Backing
 * out of a chosen card keeps all four, `btnUse` takes one away, and a click after `btnSwitch`
 * opens no command view.
 */
using Engine;

namespace ZarnGame;

public class HandRowTests
{
    [Fact]
    public void TheSkillStandsFirstAndOnlyAConfirmedCardLeavesTheRow()
    {
        using var host = new HeadlessHost();
        new HandRowScene().Open();
        host.Wait(1.5);
        Assert.Equal([true, false, false, false], Row().Select(static view => view is PlayerSkillCardUIObj));

        var card = Row()[1];
        host.Click(card.Object);
        host.Wait(0.5);
        host.PressBack();
        host.Wait(0.5);
        Assert.Equal(4, Row().Count);

        host.Click(card.Object);
        host.Wait(0.5);
        host.Click("btnUse");
        host.Wait(0.5);
        Assert.Equal(3, Row().Count);

        host.Click("btnSwitch");
        host.Wait(0.5);
        host.Click(Row()[1].Object);
        host.Wait(0.5);
        Assert.Null(host.World.FindComponent<UIBattleCardCommandBase>());

        // Looks the cards up anew at each call, sorted from left to right, so index 0 is the skill
        // and index 1 the first card after it.
        List<BattleCardUIObj> Row() =>
            [.. host.Find<LineUpBar>().Object.GetComponentsInChildren<BattleCardUIObj>().OrderBy(static view => view.Transform.Position.X)];
    }
}
