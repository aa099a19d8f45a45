using Engine;

namespace ZarnGame.Client;

/// <summary>Names the player whose turn begins, in the colour of their side. It hides by itself.</summary>
public class ReplayTurnStartEffect : UIBarBase
{
    [Part] public Image turnStartImage = null!;
    [Part] public Text turnText = null!;
    [Part] public Sprite leftSprite = null!;
    [Part] public Sprite rightSprite = null!;

    public void SetPlayerName(string playerName, bool isLeft)
    {
        turnStartImage.Sprite = isLeft ? leftSprite : rightSprite;
        turnText.Content = string.Format(Localizer.GetLocalization("UITurnStartPanel", "NamedTurn"), Text.Escape(playerName));
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        OverlapUIManager.Instance.HideBar<ReplayTurnStartEffect>();
    }
}
