/*
 * Leads the reveal through two preset chests, one with a choice between cards and one with cards
 * to change, by pressing what a player would press.
 */
namespace ZarnGame.Client;

/// <summary>The chests in which the player chooses one of two cards, and changes cards.</summary>
public sealed class ChestChoiceScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var reveal = GetRewardPanel.Instance;
        Drop("select");
        Step("choose", reveal.Onclick_Chest);
        Step("chosen", () => reveal.selectFinalPanel.rightPanel.Onclick_Choose());
        Step("swap chest", () => Drop("change"));
        Step("change page", reveal.OnClick_Skip);
        Step("changed", () => reveal.changeCardFinalPanel.Cards[1].card.OnClick!());

        void Drop(string type)
        {
            var roll = ChestRewardFunction.CreateNewChest_FromPreset(type, 3, Player);
            // Must come before GetEssentialData, which builds the revealed content from what is
            // left in the roll.
            roll.intermediateRewardTable.RemoveAll(static entry => entry.param1 == 0);
            reveal.Begin(roll.chestBaseData);
            reveal.Receive(roll.GetEssentialData(), storeToMain: false);
        }
    }
}
