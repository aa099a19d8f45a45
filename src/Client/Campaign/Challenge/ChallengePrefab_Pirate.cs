namespace ZarnGame.Client;

/// <summary>The way to the campaign panel. It goes once the three pirate campaigns are cleared.</summary>
public class ChallengePrefab_Pirate : ChallengePrefabBase
{
    private static readonly IReadOnlyList<string> Campaigns = ["Campaign01", "Campaign02", "Campaign03"];

    public static bool IsAllClear => Campaigns.All(Player.hasCompleteCampaign);

    public override int Order => 30;

    public override bool isShowNewTag => !IsAllClear && base.isShowNewTag;

    protected override string TextPrefix => "Pirate";

    public override void SetData()
    {
        Object.Active = !IsAllClear;
        base.SetData();
    }

    protected override void Open()
    {
        Screens.GetPopup<BattleCampaignPanel>().Init();
        Screens.PopupDirectly<BattleCampaignPanel>();
    }
}
