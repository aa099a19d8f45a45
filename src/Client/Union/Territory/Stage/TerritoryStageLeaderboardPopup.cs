namespace ZarnGame.Client;

/// <summary>The stage's popup as the union's tab opens it. It reaches up to where that screen has its resource bar.</summary>
public class TerritoryStageLeaderboardPopup : TerritoryObjectPopup
{
    public override void OnShow()
    {
        base.OnShow();
        Screens.HideBar<NewPlayerDataBarPanel>();
    }

    public override void OnHide()
    {
        base.OnHide();
        if (UnionPanel.Shown != null) Screens.ShowBar<NewPlayerDataBarPanel>();
    }
}
