/*
 * Fills the slot info panel with NPCs or an empty plot and reads the texts it then shows.
 */
namespace ZarnGame;

public sealed class BoardInfoTests : InterfaceFixture
{
    [Fact]
    public void EachDemonIsDescribedAsItself()
    {
        var info = Manager.GetPanel<BattlePopupInfoPanel>(EUIPanelType.Bar).slotInfoPanel.npcPanel;
        GodNPCBase[] demons = [new GodDemonNPC(15, 1), new GodDemonV2NPC(99, 1), new GodDemonV3NPC(100, 1)];
        // One panel is filled three times, so each title must replace the former one.
        Assert.Equal(["Demon", "Petty Demon", "Greedy Demon"], demons.Select(demon =>
        {
            info.SetData_NPC(demon);
            return info.titleText.Content;
        }));
        // The comparison above has run through the whole sequence, so the panel now describes the
        // last demon. A brace left over would be an unfilled placeholder.
        Assert.DoesNotContain('{', info.descText.Content);
    }

    [Fact]
    public void AnEmptyPlotSaysHowToBuildThere()
    {
        var info = Manager.GetPanel<BattlePopupInfoPanel>(EUIPanelType.Bar).slotInfoPanel;
        info.SetData(new WonderSundry { wonderType = EWonderType.Empty }, isAlly: true);
        Assert.Equal("Empty Plot", info.slotPanel.titleText.Content);
        Assert.Contains("build a wonder", info.slotPanel.descText.Content);
    }
}
