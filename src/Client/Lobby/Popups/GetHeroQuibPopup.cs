using Engine;

namespace ZarnGame.Client;

/// <summary>Presents the hero whom the tutorial gives. The tutorial opens it by name.</summary>
public class GetHeroQuibPopup : PresentationPopup
{
    [Part] private Image hero = null!;
    [Part] private Text txtLabel = null!;

    public override void OnShow()
    {
        base.OnShow();
        var id = GameDefinitions.Instance.TUTORIAL_REWARD_CHAR1_ID;
        hero.Sprite = StaticDataGetter.LoadUIVSChar(id, "", out _);
        txtLabel.Content = string.Format(Localizer.GetLocalization("UIMainPanel", "HeroJoins"), BaseCardExcelManager.Instance.GetDataByID(id)?.cardName);
    }
}
