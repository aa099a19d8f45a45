/*
 * Walks the challenge popup through named steps: the campaign list behind the pirate entry, its
 * success animation, the popup refilled at account level 1, and the pirate flag. Later steps use
 * popups that earlier ones opened, so their order matters.
 */
namespace ZarnGame.Client;

/// <summary>The challenge popup and the campaign panel behind one of its entries.</summary>
public sealed class ChallengeScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        ChallengePopup.Open();
        var entries = Manager.GetPopup<ChallengePopup>().ChallengePrefabList;
        // Single throws unless the list holds exactly one pirate entry.
        Step("campaigns", entries.OfType<ChallengePrefab_Pirate>().Single().OnClick_Start);
        Step("next", () => Manager.GetPopup<BattleCampaignPanel>().ShowSuccessAnim());
        Step("locked", () =>
        {
            Manager.ClosePopupDirectly<BattleCampaignPanel>();
            Player.playerDBEntity!.AccountLevel = 1;
            Manager.GetPopup<ChallengePopup>().Init();
        });
        Step("flag", () => Manager.PopupDirectly<PirateEventPanel>());
    }
}
