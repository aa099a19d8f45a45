namespace ZarnGame.Client;

/// <summary>A plain congratulation with an OK button.</summary>
public class LevelUpPanel : UIPopupBase
{
    public void OnClick_OK() => Screens.ClosePopup<LevelUpPanel>();
}
