/*
 * Fills one NPC panel with three kinds of demon in turn, checking that each gets its own title and
 * that the last description has no placeholder left.
 */
namespace ZarnGame;

public sealed class NpcInfoTests : InterfaceFixture
{
    [Fact]
    public void EachDemonIsDescribedAsItself()
    {
        var info = Manager.GetPanel<BattlePopupInfoPanel>(EUIPanelType.Bar).slotInfoPanel.npcPanel;
        GodNPCBase[] demons = [new GodDemonNPC(15, 1), new GodDemonV2NPC(99, 1), new GodDemonV3NPC(100, 1)];
        Assert.Equal(["Demon", "Petty Demon", "Greedy Demon"], demons.Select(demon =>
        {
            info.SetData_NPC(demon);
            return info.titleText.Content;
        }));
        Assert.DoesNotContain('{', info.descText.Content);
    }
}
