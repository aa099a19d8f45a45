namespace ZarnGame.Client;

/// <summary>The player at this device, in an online battle.</summary>
public class ConnectSelfBattleInput : LocalBattleInput
{
    /// <summary>Lessons teach the upgrade, so they always ask.</summary>
    protected override bool UpgradesWondersAlone =>
        base.UpgradesWondersAlone && CampaignExcelManager.Instance.GetDataByID(controller.campaignController.campaignID) is not { IsTutorial: true };

    public override void SetData(PlayerBase ownPlayer, BattleController controller)
    {
        base.SetData(ownPlayer, controller);
        handler = new ClientPlayerInputHandler(this);
    }
}
