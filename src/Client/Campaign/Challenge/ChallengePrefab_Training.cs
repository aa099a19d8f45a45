namespace ZarnGame.Client;

/// <summary>The way to a training fight. It has no flag of its own: its tag goes with that of the campaign entry.</summary>
public class ChallengePrefab_Training : ChallengePrefabBase
{
    public override int Order => 40;

    public override string ClientFlagKey => nameof(ChallengePrefab_Pirate);

    /// <summary>With the campaign entry gone, nothing could take the tag away.</summary>
    public override bool isShowNewTag => !ChallengePrefab_Pirate.IsAllClear && base.isShowNewTag;

    protected override string TextPrefix => "Training";

    public override void OnClick_Start() => Open();

    protected override void Open()
    {
        Screens.GetPanel<DoubleNewMatchMakingPanel>().SetPanelMode(DoubleNewMatchMakingPanel.MatchMakingPanelMode.Traning);
        Screens.ShowPanel<DoubleNewMatchMakingPanel>();
    }
}
